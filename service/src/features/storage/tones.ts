const SampleRate = 22_050;
export const ToneSeconds = 30;

/** Every seeded track has a pitch of its own, so that a test can hear which one plays. */
export const pitchOf = (trackNumber: number) => 400 + 40 * trackNumber;

export const toneKey = (trackNumber: number) => `tone-${trackNumber}.wav`;

/** The sound behind a seeded track's key, made when it is first asked for. */
export function renderTone(key: string) {
  const trackNumber = key.match(/^tone-(\d+)\.wav$/)?.[1];
  if (!trackNumber) return undefined;
  const frames = SampleRate * ToneSeconds;
  const wav = Buffer.alloc(44 + frames * 2);
  wav.write('RIFF....WAVEfmt ');
  wav.writeUInt32LE(wav.length - 8, 4);
  [16, 0x10001, SampleRate, SampleRate * 2, 0x100002].forEach((value, index) =>
    wav.writeUInt32LE(value, 16 + index * 4),
  );
  wav.write('data', 36);
  wav.writeUInt32LE(frames * 2, 40);
  const step = (2 * Math.PI * pitchOf(Number(trackNumber))) / SampleRate;
  for (let frame = 0; frame < frames; frame++)
    wav.writeInt16LE(Math.round(6000 * Math.sin(frame * step)), 44 + frame * 2);
  return wav;
}
