import { rememberPickedFile } from '#/platform/files';
import { openPicker } from './openPicker';
import type { PickDocument, PickDocuments } from './types';

async function pick(mimeTypes: string[] | undefined, multiple: boolean) {
  const picked = await openPicker(mimeTypes, multiple);
  for (const { uri, webFile } of picked) if (webFile) rememberPickedFile(uri, webFile);
  return picked;
}

export const pickDocument: PickDocument = async (mimeTypes) => (await pick(mimeTypes, false))[0];

export const pickDocuments: PickDocuments = (mimeTypes) => pick(mimeTypes, true);
