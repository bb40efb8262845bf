const Separator = /[/\\]/;

export const basenameFromPath = (path: string) => path.split(Separator).at(-1) ?? '';

export function dirnameFromPath(path: string) {
  const separator = path.includes('\\') ? '\\' : '/';
  return path === separator ? path : path.split(Separator).slice(0, -1).join(separator);
}

export const joinPath = (...pieces: string[]) => pieces.filter(Boolean).join('/');

/** Whether a name from outside names one entry of a folder, and nothing beside or above it. */
export const isSafeName = (name: string) =>
  !['', '.', '..'].includes(name) && !Separator.test(name) && !name.includes('\0');

export function assertSafeName(name: string) {
  if (!isSafeName(name)) throw new Error(`${JSON.stringify(name)} can not name a file or a folder`);
}

/** The address of an entry below a folder. Every name that becomes part of an address passes here. */
export function uriInside(folderUri: string, ...names: string[]) {
  names.forEach(assertSafeName);
  return joinPath(folderUri.replace(/\/$/, ''), ...names.map(encodeURIComponent));
}
