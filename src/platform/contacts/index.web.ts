// A browser has no address book. The local service plays the phone's, with its permission and its settings page.
import { buildInfo } from '#/platform/buildInfo';
import { openURL } from '#/platform/links';
import type { DeviceContacts } from './types';

const DeviceUrl = `${buildInfo.deployment.environments.production.webappUrl}/device`;
const AnswerWithinMs = 30_000;

async function ask<Answer>(path: string) {
  const response = await fetch(`${DeviceUrl}${path}`, { signal: AbortSignal.timeout(AnswerWithinMs) });
  if (!response.ok) throw new Error(`The address book answered ${response.status}`);
  return (await response.json()) as Answer;
}

export const deviceContacts: DeviceContacts = {
  requestPermission: () => ask('/contacts/permission'),
  readAll: () => ask('/contacts'),
  openSettings: () => openURL(`${DeviceUrl}/settings`),
};
