import { getDocumentAsync } from 'expo-document-picker';
import type { PickedFile } from './types';

export async function openPicker(mimeTypes: string[] | undefined, multiple: boolean): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({
    type: mimeTypes ?? '*/*',
    multiple,
    copyToCacheDirectory: false,
    base64: false,
  });
  return (assets ?? []).map(({ name, uri, mimeType, size, file }) => ({
    name,
    uri,
    mimeType,
    size,
    webFile: file,
  }));
}
