import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';

export type CastLoadRequest = {
  autoplay: boolean;
  mediaInfo: {
    contentUrl: string;
    contentType: string;
    metadata: { type: 'musicTrack'; title: string; images: { url: string; width: number; height: number }[] };
  };
};

export type ReceiverState = 'buffering' | 'loading' | 'playing' | 'paused' | 'idle';

/** Drives the receiver of one session. Times are in seconds; a listener's result removes it. */
export type CastClient = {
  load(request: CastLoadRequest): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  stop(): Promise<void>;
  seek(position: number): Promise<void>;
  onProgress(listener: (position: number) => void): () => void;
  onEnded(listener: (duration: number | undefined) => void): () => void;
  onState(listener: (state: ReceiverState | undefined) => void): () => void;
};

export type Cast = {
  /** Tells of the client of a session that is already up, and then of every coming and going. */
  watchClient(listener: (client: CastClient | undefined) => void): () => void;
  /** False when there is no dialog to show. */
  showDeviceDialog(): Promise<boolean>;
  endSession(): Promise<void>;
  /** The device dialog opens only while one of these is mounted. */
  NativeButton: ComponentType<{ style: ViewStyle }>;
};
