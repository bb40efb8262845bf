/**
 * Makes lookups from codes to display texts; the Map knows only the table's own keys, so null,
 * undefined and unknown codes, even 'constructor', give an empty string.
 */
const textsOf = (table: Record<string, string>) => {
  const texts = new Map(Object.entries(table));
  return (value?: string | null) => texts.get(value ?? '') ?? '';
};

export const getMasterProductCodeText = textsOf({
  mp3watermark: 'Watermarked MP3',
  lomp3: 'LO-MP3',
  himp3: 'MP3',
  mp3: 'MP3',
  wav: 'WAV',
  hdwav: 'HD-WAV',
  ogg: 'OGG',
});

export const getMasterStyleText = textsOf({ PS1: 'Warm', PS2: 'Balanced', PS3: 'Open' });

export const getMasterIntensityText = textsOf({
  Low: 'Low',
  Medium: 'Medium',
  High: 'High',
  Loud: 'Too Loud',
});
