export type PickedFile = {
  name: string;
  /** Where the document lies; the picker makes no copy. */
  uri: string;
  mimeType?: string;
  size?: number;
  /** Only in a browser. */
  webFile?: File;
};

/** Lets the user choose one document. Gives nothing when they cancel. */
export type PickDocument = (mimeTypes?: string[]) => Promise<PickedFile | undefined>;

/** Lets the user choose several. Gives none when they cancel. */
export type PickDocuments = (mimeTypes?: string[]) => Promise<PickedFile[]>;
