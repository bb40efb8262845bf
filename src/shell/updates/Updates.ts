import { Config, Updates as UpdateService } from '#/foundation/config';
import { MockedUpdates } from './MockedUpdates';

export const Updates = Config.isDevBuild ? MockedUpdates : UpdateService;
