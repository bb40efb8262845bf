type LyricsSection = { title?: string; content: string };

/** A title in square brackets on one line, and all that follows up to the next opening bracket. */
const Section = /\[(.*?)\]([^[]*)/g;

export function parseLyrics(content?: string | null): LyricsSection[] {
  if (!content) return [];
  const sections = Array.from(content.matchAll(Section), ([, title = '', text = '']) => ({
    title: title.trim(),
    content: text.trim(),
  })).filter(({ title }) => title);
  return sections.length > 0 ? sections : [{ content }];
}
