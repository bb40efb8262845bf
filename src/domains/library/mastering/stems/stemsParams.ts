type LibraryItemParams = { assetId: string; assetName: string };
type NewFileParams = { fileName: string; fileUri: string; fileSize?: number; fileMimeType?: string };

export type StemsParams = LibraryItemParams | NewFileParams;

export const isLibraryItemParams = (params?: StemsParams): params is LibraryItemParams =>
  !!params && 'assetId' in params && !!params.assetId;

export const isNewFileParams = (params?: StemsParams): params is NewFileParams =>
  !!params && 'fileName' in params && !!params.fileName;
