/*
 * Picks the update service once, at module load: the mock for development builds, else the
 * configured one.
 */
import type { UpdateService as Service } from '#/platform/updates/types';
import { Config, Updates as UpdateService } from '#/foundation/config';
import { MockedUpdates } from './MockedUpdates';

export const Updates: Service = Config.isDevBuild ? MockedUpdates : UpdateService;
