import { webapp } from './webapp';
import { account } from './account';
import { appVersion } from './appVersion';
import { chat } from './chat';
import { members } from './members';
import { projects } from './projects';
import { sceneControls } from './control';
import { identity } from './identity';
import { library } from './library';
import { mailbox } from './mailbox';
import { mastering } from './mastering';
import { masteringPages } from './masteringPages';
import { pending } from './pending';
import { storage } from './storage';
import { uploads } from './uploads';
import { helpCentre } from './helpCentre';
import { push } from './push';
import { telemetry } from './telemetry';
import { updates } from './updates';

/** Everything the service can do. A new feature is a folder beside these and a line here. */
export const features = [
  sceneControls,
  webapp,
  identity,
  account,
  mailbox,
  appVersion,
  storage,
  library,
  pending,
  uploads,
  mastering,
  masteringPages,
  members,
  chat,
  projects,
  updates,
  telemetry,
  push,
  helpCentre,
] as const;
