/*
 * Gathers the features into one ordered list and removes a member from all of them. The account
 * deletion feature is handed forgetEverywhere, which walks the list from its end. So the order is
 * part of the behaviour: invitations stands after identity because its forgetUser still looks up
 * the member's email address in the accounts. The function can be named inside the list because
 * function declarations are hoisted, and it reads the list only when called.
 */
import type { Feature } from '../kit/feature';
import type { World } from '../kit/world';
import { webapp } from './webapp';
import { account } from './account';
import { accountDeletion } from './accountDeletion';
import { demoAudio } from './demoAudio';
import { sitePages } from './sitePages';
import { appVersion } from './appVersion';
import { chat } from './chat';
import { chatAssets } from './chatAssets';
import { members } from './members';
import { projects } from './projects';
import { addressBook } from './addressBook';
import { captcha } from './captcha';
import { invitations } from './invitations';
import { network } from './network';
import { sceneControls } from './control';
import { identity } from './identity';
import { library } from './library';
import { mailbox } from './mailbox';
import { mastering } from './mastering';
import { masteringPages } from './masteringPages';
import { pending } from './pending';
import { sessions } from './sessions';
import { earnings } from './earnings';
import { releases } from './releases';
import { trends } from './trends';
import { storage } from './storage';
import { studio } from './studio';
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
  accountDeletion(forgetEverywhere),
  sitePages,
  demoAudio,
  appVersion,
  storage,
  library,
  pending,
  uploads,
  mastering,
  masteringPages,
  members,
  chat,
  chatAssets,
  projects,
  sessions,
  studio,
  captcha,
  addressBook,
  network,
  invitations,
  releases,
  trends,
  earnings,
  updates,
  telemetry,
  push,
  helpCentre,
] as const;

/** Last first: a feature may still ask those before it who the member was and what they owned. */
async function forgetEverywhere(world: World, userId: string): Promise<void> {
  // Reversing happens in place, so it is done on a copy. The type also makes forgetUser optional
  // for each entry, as not every feature has one.
  const all: Feature[] = [...features];
  // One at a time, so that a feature has finished before those it relies on begin. An error stops
  // the walk before the features nearer the front have run.
  for (const feature of all.reverse()) await feature.forgetUser?.(world, userId);
}
