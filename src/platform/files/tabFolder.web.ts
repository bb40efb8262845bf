import { randomUUID } from '#/platform/crypto';
import { firstScreen } from '#/platform/firstScreen';

const NameKey = 'Files_TabFolder';
/** After a reload, the browser may take a moment to let go of the former page's lock. */
const PatienceMs = 1000;

const lockOf = (folder: string) => `folder ${folder}`;

/** Ends when the folder is ours. The lock ends with the page, however that ends. */
const claim = (folder: string, signal?: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    const holdForEver = () => new Promise<never>(() => resolve());
    navigator.locks.request(lockOf(folder), { signal }, holdForEver).catch(reject);
  });

async function chooseFolder() {
  const former = sessionStorage.getItem(NameKey);
  try {
    if (former) {
      await claim(former, AbortSignal.timeout(PatienceMs));
      return former;
    }
  } catch {
    // A duplicated tab begins with a copy of the other one's session storage.
  }
  const folder = randomUUID();
  await claim(folder);
  sessionStorage.setItem(NameKey, folder);
  return folder;
}

let choice: Promise<string> | undefined;

/**
 * All tabs share one private file system, but each has a session of its own. So each has its own folder, and what
 * one member leaves or deletes never touches another's.
 */
export async function openTabFolder() {
  const root = await navigator.storage.getDirectory();
  return root.getDirectoryHandle(await (choice ??= chooseFolder()), { create: true });
}

/** A session ends with its tab, so nobody will ask for these files again. */
async function removeFoldersOfClosedTabs() {
  const root = (await navigator.storage.getDirectory()) as FileSystemDirectoryHandle & {
    keys(): AsyncIterable<string>;
  };
  for await (const folder of root.keys())
    await navigator.locks.request(
      lockOf(folder),
      { ifAvailable: true },
      (lock) => lock && root.removeEntry(folder, { recursive: true }),
    );
}

openTabFolder()
  .then(firstScreen.whenDrawn)
  .then(removeFoldersOfClosedTabs)
  .catch((error: unknown) => console.warn('The files of closed tabs could not be removed.', error));
