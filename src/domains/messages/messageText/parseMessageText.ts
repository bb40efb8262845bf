import MarkdownIt from 'markdown-it';
import { toRuns, type Mentioned, type Run } from './runs';

export type Block = {
  kind: 'paragraph' | 'heading' | 'code';
  runs: Run[];
  isQuoted: boolean;
  listDepth: number;
  /** The bullet or number, on the first block of a list item. */
  marker?: string;
};

// Tables take seconds on hostile text. The other rules would swallow or restyle what people type in passing.
const markdown = new MarkdownIt({ linkify: true, maxNesting: 20 }).disable([
  'table',
  'reference',
  'lheading',
  'code',
  'hr',
]);
markdown.linkify.set({ fuzzyLink: true });

export function parseMessageText(text: string, mentioned: readonly Mentioned[] = []): Block[] {
  const blocks: Block[] = [];
  let quoteDepth = 0;
  let listDepth = 0;
  let marker: string | undefined;
  let isHeading = false;

  function add(kind: Block['kind'], runs: Run[]) {
    if (runs.length) blocks.push({ kind, runs, isQuoted: quoteDepth > 0, listDepth, marker });
    marker = undefined;
  }

  for (const token of markdown.parse(text, {})) {
    if (token.tag === 'blockquote') quoteDepth += token.nesting;
    if (token.tag === 'li') listDepth += token.nesting;
    if (token.type === 'list_item_open') marker = token.info ? `${token.info}${token.markup}` : '•';
    if (token.type.startsWith('heading_')) isHeading = token.nesting > 0;
    if (token.type === 'fence' && token.content.trim()) add('code', [{ text: token.content.trimEnd() }]);
    if (token.type === 'inline')
      add(isHeading ? 'heading' : 'paragraph', toRuns(token.children ?? [], mentioned));
  }
  if (blocks.length || !text.trim()) return blocks;
  // Markup around nothing, or nested too deeply to be read, is shown as it was typed.
  return [{ kind: 'paragraph', runs: [{ text: text.trim() }], isQuoted: false, listDepth: 0 }];
}
