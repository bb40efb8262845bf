import type { AudioBufferSourceNode } from 'react-native-audio-api';
import type { WebAudio } from './types';

const PieceSeconds = 1;
const PiecesScheduled = 3;
/** The library cuts start times down to whole frames, so a rounding error would start a piece one frame early. */
const PartOfAFrame = 1e-4;

/** The library keeps a handler, and all that it can reach, until it is taken off. */
function release(source: AudioBufferSourceNode) {
  source.onEnded = null;
  source.buffer = null;
  source.disconnect();
}

/** A piece that has not begun reports its end only at its start time, when nothing listens to it any more. */
function stopPiece(source: AudioBufferSourceNode, startTime: number, stopTime: number) {
  source.stop(stopTime);
  if (startTime >= stopTime) release(source);
  else source.onEnded = () => release(source);
}

/**
 * On the phone every source node takes a copy of its whole buffer, so a sound is handed over in short pieces.
 * The end of a piece schedules the next: unlike a timer, that event also comes in the background.
 */
export const playInPieces: WebAudio['startPlayback'] = (
  context,
  { buffer, output, fromFrame, atFrame, onEnded },
) => {
  const { sampleRate } = context;
  const pieceFrames = PieceSeconds * sampleRate;
  const startTimes = new Map<AudioBufferSourceNode, number>();
  let nextFrame = fromFrame;
  let isStopped = false;

  const startTimeOf = (frame: number) => (atFrame + frame - fromFrame + PartOfAFrame) / sampleRate;

  function cutPiece(frame: number) {
    const piece = context.createBuffer(
      buffer.numberOfChannels,
      Math.min(pieceFrames, buffer.length - frame),
      sampleRate,
    );
    // The library ignores the offset of a `subarray`, so the copy is asked of the whole buffer.
    for (let channel = 0; channel < buffer.numberOfChannels; channel++) {
      buffer.copyFromChannel(piece.getChannelData(channel), channel, frame);
    }
    return piece;
  }

  function schedule(frame: number) {
    const source = context.createBufferSource();
    source.buffer = cutPiece(frame);
    source.connect(output);
    source.onEnded = () => {
      release(source);
      startTimes.delete(source);
      if (isStopped) return;
      fill();
      if (startTimes.size === 0) onEnded?.();
    };
    source.start(startTimeOf(frame));
    startTimes.set(source, startTimeOf(frame));
  }

  function fill() {
    for (; startTimes.size < PiecesScheduled && nextFrame < buffer.length; nextFrame += pieceFrames) {
      // After a long stall a piece may be overdue. Leaving it out keeps the rest in its place.
      const isOverdue = nextFrame > fromFrame && startTimeOf(nextFrame) < context.currentTime;
      if (!isOverdue) schedule(nextFrame);
    }
  }

  fill();
  return (stopTime) => {
    isStopped = true;
    startTimes.forEach((startTime, source) => stopPiece(source, startTime, stopTime));
  };
};
