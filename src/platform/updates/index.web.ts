import { buildInfo } from '#/platform/buildInfo';
import type { UpdateService } from './types';

// A page always gets the newest code, so all that a fetch keeps is the update's name.
const FetchedKey = 'Updates_FetchedGroup';
const updateGroupId = sessionStorage.getItem(FetchedKey) ?? undefined;

async function askForNewGroup(step: 'latest' | 'download') {
  const response = await fetch(`${buildInfo.deployment.shared.updatesUrl}/${step}`);
  if (!response.ok) throw new Error(`The update service answered ${response.status}`);
  if (response.status === 204) return undefined;
  const { updateGroup } = (await response.json()) as { updateGroup: string };
  return updateGroup === updateGroupId ? undefined : updateGroup;
}

export const Updates: UpdateService = {
  updateGroupId,
  check: async () => ({ isAvailable: Boolean(await askForNewGroup('latest')) }),
  async fetch() {
    const group = await askForNewGroup('download');
    if (group) sessionStorage.setItem(FetchedKey, group);
    return { isNew: Boolean(group) };
  },
  reload: async (address) => (address ? location.replace(address) : location.reload()),
};
