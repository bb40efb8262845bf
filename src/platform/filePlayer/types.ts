export type FilePlayerStatus = { isLoaded: boolean; isBuffering: boolean; isPlaying: boolean };

export type FilePlayer = {
  getStatus(): FilePlayerStatus;
  /** From the beginning, when the file has played to its end. */
  play(): Promise<void>;
  pause(): void;
  /** For good; no report follows. */
  unload(): void;
};

/** Opens a picked document, paused and at full volume. Fails for a file that it can't play. */
export type CreateFilePlayer = (
  uri: string,
  onStatus: (status: FilePlayerStatus) => void,
) => Promise<FilePlayer>;
