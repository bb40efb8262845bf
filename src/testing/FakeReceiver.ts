/*
 * Plays the part of a cast device for the tests. Commands change its state before their promise is
 * returned, and listeners are told within the same call. No clock runs, so the position moves only
 * through load and seek, and a track ends only through playToEnd.
 */
import type { CastClient, CastLoadRequest, ReceiverState } from '#/platform/cast/types';
import { FakeTrackSeconds } from './FakeAudioElement';

/**
 * Adds the listener and gives back the function that removes it.
 */
function listening<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** A cast receiver that does at once what it is told. */
export class FakeReceiver implements CastClient {
  request: CastLoadRequest | undefined;
  position = 0;
  private state: ReceiverState = 'idle';
  private readonly progressListeners = new Set<(position: number) => void>();
  private readonly endListeners = new Set<(duration: number) => void>();
  private readonly stateListeners = new Set<(state: ReceiverState) => void>();

  /** The address that can be heard now. */
  get sounding() {
    return this.state === 'playing' ? this.request?.mediaInfo.contentUrl : undefined;
  }

  /**
   * A loaded track waits in paused; it can't be heard until play is called.
   */
  load = async (request: CastLoadRequest) => {
    this.request = request;
    this.position = 0;
    this.become('paused');
  };
  /**
   * Without a loaded track there is nothing to play, so idle stays idle.
   */
  play = async () => this.become(this.state === 'idle' ? 'idle' : 'playing');
  pause = async () => this.become(this.state === 'idle' ? 'idle' : 'paused');
  stop = async () => this.become('idle');
  /**
   * Seeking reports the new position but leaves the state as it was.
   */
  seek = async (position: number) => {
    this.position = position;
    this.progressListeners.forEach((listener) => listener(position));
  };
  onProgress: CastClient['onProgress'] = (listener) => listening(this.progressListeners, listener);
  onEnded: CastClient['onEnded'] = (listener) => listening(this.endListeners, listener);
  onState: CastClient['onState'] = (listener) => listening(this.stateListeners, listener);

  playToEnd() {
    if (!this.sounding) return;
    // The end is reported with the full 30 seconds before the state turns idle.
    this.endListeners.forEach((listener) => listener(FakeTrackSeconds));
    this.become('idle');
  }

  /**
   * Listeners are told even when the state is the same as before.
   */
  private become(state: ReceiverState) {
    this.state = state;
    this.stateListeners.forEach((listener) => listener(state));
  }
}
