import { openPicker } from './openPicker';
import type { PickDocument, PickDocuments } from './types';

export const pickDocument: PickDocument = async (mimeTypes) => (await openPicker(mimeTypes, false))[0];

export const pickDocuments: PickDocuments = (mimeTypes) => openPicker(mimeTypes, true);
