import { rememberPickedFile } from '#/platform/files';
import { openPicker } from './openPicker';
import type { PickDocument } from './types';

export const pickDocument: PickDocument = async (mimeTypes) => {
  const picked = await openPicker(mimeTypes);
  if (picked?.webFile) rememberPickedFile(picked.uri, picked.webFile);
  return picked;
};
