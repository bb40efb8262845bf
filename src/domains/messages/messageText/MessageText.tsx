/*
 * Turns a message's text into styled, pressable text. Text of a few emojis is drawn large and
 * skips parsing. Anything else goes through parseMessageText, whose blocks become TextBlocks, and
 * their runs become TextRuns nested in one Text per block.
 */
import { StyleSheet, View } from 'react-native';
import { fontSizes, palette, spacing, Text } from '#/designsystem';
import { isWebOrMailAddress, openOutside } from '#/foundation/web/openOutside';
import { parseMessageText, type Block } from './parseMessageText';
import type { Mentioned, Run } from './runs';

type Presses = { onLongPress?: () => void; onPressMention?: (userId: string) => void };

type Props = Presses & { text: string; mentioned?: readonly Mentioned[] };

const DeepestIndent = 4;
/**
 * Matches UTF-16 units: one to four symbols, each optionally followed by variation selectors,
 * joiners or spaces. A flag consists of two symbols, so two flags reach the limit, and a leading
 * space or a letter rules the text out.
 */
const FewEmojis = /^(?:(?:[\u2600-\u27BF]|[\uD83C-\uD83E][\uDC00-\uDFFF])(?:\uFE0F|\u200D| )*){1,4}$/;

export function MessageText({ text, mentioned, ...presses }: Props) {
  if (FewEmojis.test(text))
    return (
      <Text size="xxl" selectable={false} style={styles.emojis}>
        {text}
      </Text>
    );
  return (
    <View style={styles.blocks}>
      {parseMessageText(text, mentioned).map((block, position) => (
        <TextBlock key={position} block={block} {...presses} />
      ))}
    </View>
  );
}

function TextBlock({ block, ...presses }: Presses & { block: Block }) {
  const { kind, runs, isQuoted, listDepth, marker } = block;
  const line = (
    <Text selectable={false} style={[styles.paragraph, kind !== 'paragraph' && styles[kind]]}>
      {runs.map((run, position) => (
        <TextRun key={position} run={run} {...presses} />
      ))}
    </Text>
  );
  // Only quotes and list items need the surrounding row, for their border, marker or indent.
  if (!isQuoted && !listDepth) return line;

  // The first level isn't indented: depth 1 gives 0 steps, depth 3 gives 2, and depth 6 is held at
  // 4. A quote outside a list has depth 0, which the lower bound keeps from going negative.
  const indent = Math.min(Math.max(listDepth - 1, 0), DeepestIndent) * spacing.sm;
  return (
    <View style={[styles.row, isQuoted && styles.quote, { marginLeft: indent }]}>
      {listDepth > 0 && <Text style={styles.marker}>{marker}</Text>}
      {line}
    </View>
  );
}

function TextRun({ run, onLongPress, onPressMention }: Presses & { run: Run }) {
  const { text, href, mentionedUserId } = run;
  const look = [
    run.isBold && styles.bold,
    run.isItalic && styles.italic,
    run.isStruck && styles.struck,
    run.isCode && styles.code,
    !!mentionedUserId && styles.mention,
    !!href && styles.link,
  ];
  // A bare string takes its look from the Text around it, so TextRun may only be used inside one.
  if (!look.some(Boolean)) return text;

  // An address comes first, though the two don't meet: splitAtMentions leaves runs with an address
  // alone. The check given to openOutside is the one that toRuns applied to the address.
  const onPress = href
    ? () => void openOutside(href, isWebOrMailAddress)
    : mentionedUserId && onPressMention
      ? () => onPressMention(mentionedUserId)
      : undefined;
  // The long press is handed on only with a press. A run that reacts to presses takes the touch
  // from its surroundings, while other runs leave it to them.
  return (
    <Text isLink={!!href} onPress={onPress} onLongPress={onPress && onLongPress} style={look}>
      {text}
    </Text>
  );
}

/**
 * Shared by paragraphs and markers, so that a bullet stands level with the first line of its text.
 */
const LineHeight = 21;

/**
 * TextBlock looks styles up by block kind, so a kind other than paragraph needs an entry of the
 * same name. The code entry serves both whole blocks and inline runs.
 */
const styles = StyleSheet.create({
  blocks: { marginVertical: spacing.xs, gap: spacing.xs },
  emojis: { marginVertical: spacing.xxs },
  paragraph: { flexShrink: 1, lineHeight: LineHeight },
  heading: { fontSize: fontSizes.lg, lineHeight: 24, fontWeight: '700' },
  code: { fontFamily: 'monospace', fontSize: fontSizes.sm, backgroundColor: 'rgba(12, 27, 43, 0.4)' },
  row: { flexDirection: 'row' },
  quote: { borderLeftWidth: 2, borderLeftColor: palette.neutral[400], paddingLeft: spacing.xs },
  marker: { minWidth: spacing.md, paddingRight: spacing.xxs, lineHeight: LineHeight },
  bold: { fontWeight: '700' },
  italic: { fontStyle: 'italic' },
  struck: { textDecorationLine: 'line-through' },
  mention: { color: palette.neutral[50], fontWeight: '400', textDecorationLine: 'underline' },
  // Lighter than other links, to be read on the blue of one's own messages too.
  link: { color: palette.primary[200] },
});
