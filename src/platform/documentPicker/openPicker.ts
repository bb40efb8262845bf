import { getDocumentAsync } from 'expo-document-picker';
import type { PickDocument } from './types';

export const openPicker: PickDocument = async (mimeTypes) => {
  const { assets } = await getDocumentAsync({
    type: mimeTypes ?? '*/*',
    multiple: false,
    copyToCacheDirectory: false,
    base64: false,
  });
  const picked = assets?.[0];
  if (!picked) return undefined;
  const { name, uri, mimeType, size, file } = picked;
  return { name, uri, mimeType, size, webFile: file };
};
