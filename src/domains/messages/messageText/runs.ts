import type { Token } from 'markdown-it';
import { isWebOrMailAddress } from '#/foundation/web/openOutside';

export type Mentioned = { id: string; name?: string };

/** A stretch of text that looks the same throughout. */
export type Run = {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  isStruck?: boolean;
  isCode?: boolean;
  href?: string;
  mentionedUserId?: string;
};

const escapeForPattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

function splitAtMentions(run: Run, mentioned: readonly Mentioned[]): Run[] {
  if (run.href || !run.text.includes('@')) return [run];
  const idByMention = new Map(mentioned.map(({ id, name }) => [`@${name || id}`, id]));
  if (!idByMention.size) return [run];
  // The longest first, so that "@Ann" doesn't take the beginning of "@Ann Sommer".
  const mentions = [...idByMention.keys()].sort((a, b) => b.length - a.length).map(escapeForPattern);
  return run.text
    .split(new RegExp(`(${mentions.join('|')})(?!\\w)`))
    .filter(Boolean)
    .map((text) => ({ ...run, text, mentionedUserId: idByMention.get(text) }));
}

function allowedAddress(token: Token, attribute: string) {
  const address = String(token.attrGet(attribute) ?? '');
  return isWebOrMailAddress(address) ? address : undefined;
}

/** A loop with counters, not a tree: emphasis can be nested deeper than the stack allows. */
export function toRuns(tokens: readonly Token[], mentioned: readonly Mentioned[]): Run[] {
  const open: Record<string, number> = { strong: 0, em: 0, s: 0 };
  let href: string | undefined;
  const run = (text: string): Run => ({
    text,
    isBold: !!open.strong,
    isItalic: !!open.em,
    isStruck: !!open.s,
    href,
  });

  return tokens.flatMap((token) => {
    if (token.tag in open) open[token.tag]! += token.nesting;
    if (token.tag === 'a') href = allowedAddress(token, 'href');
    if (token.tag === 'br') return run('\n');
    if (token.type === 'code_inline') return { ...run(token.content), isCode: true };
    // Never fetched: a picture's address would tell its writer who has read the message.
    if (token.type === 'image')
      return { ...run(token.content || String(token.attrGet('src'))), href: allowedAddress(token, 'src') };
    return token.content ? splitAtMentions(run(token.content), mentioned) : [];
  });
}
