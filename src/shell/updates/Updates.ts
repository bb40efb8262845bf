import { Config, Updates as UpdateService } from '#/core/config';
import { MockedUpdates } from './MockedUpdates';

export const Updates = Config.isDevBuild ? MockedUpdates : UpdateService;
