/*
 * Draws cards with a change pill, a large figure and a caption, singly or as a pair for streams
 * and downloads. The figure comes as finished text, while the change comes as a raw number that is
 * shortened and coloured here. A card measures its own width and shrinks the figure to fit, so it
 * needs no width from its parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CaretDownOutlined,
  CaretUpOutlined,
  fontSizes,
  fontSpacing,
  LoadingIndicator,
  palette,
  spacing,
  Text,
  useComponentSize,
  type TextProps,
} from '#/designsystem';
import { truncate } from './numbers';

export type HighlightCardData = {
  /**
   * Without it the card shows a spinner while loading, and "n/a" otherwise.
   */
  title?: string;
  subtitle: string;
  /** The change against the period before, in percent. */
  value?: number | null;
  isLoading?: boolean;
};

const Normal = { pillHeight: 30, pillText: 'md', caretSize: 20 } as const;
/**
 * Goes with size 'xxxl' only; all others use `Normal`.
 */
const Compact = { pillHeight: 16, pillText: 'xs', caretSize: 16 } as const;

/**
 * The pill drops the minus, so the caret, its title and the colour are what tell a rise from a
 * fall.
 */
const Up = {
  Caret: CaretUpOutlined,
  word: 'up',
  color: palette.primary[300],
  backgroundColor: 'rgba(50, 203, 203, 0.32)',
};
const Down = {
  Caret: CaretDownOutlined,
  word: 'down',
  color: palette.danger[300],
  backgroundColor: 'rgba(225, 21, 52, 0.32)',
};
/**
 * `Caret` is spelled out as undefined so that all three looks can be destructured alike.
 */
const Level = {
  Caret: undefined,
  word: '',
  color: palette.neutral[50],
  backgroundColor: 'rgba(67, 82, 97, 0.48)',
};

/** The width of the longest figure, "888.8M", in font sizes. All cards of a row shrink alike to hold it. */
const LongestFigure = 3.7;

/**
 * A change of -12.5 picks `Down` and reads "12.5%", and 1500 picks `Up` and reads "1.5K%".
 */
function ChangePill({ value, shape }: { value?: number | null; shape: typeof Normal | typeof Compact }) {
  const minHeight = shape.pillHeight;
  // The empty view holds the pill's height, so figures in a row stay level when one card has no
  // change. NaN has to be caught here: it is neither 0 nor above 0, so it would come out as `Down`
  // with the text "undefined%".
  if (typeof value !== 'number' || Number.isNaN(value)) return <View style={{ minHeight }} />;
  const { Caret, word, color, backgroundColor } = value === 0 ? Level : value > 0 ? Up : Down;
  return (
    <View style={[styles.pill, { minHeight, backgroundColor }]}>
      {Caret && <Caret size={shape.caretSize} color={color} title={word} />}
      <Text size={shape.pillText} color={color} numberOfLines={1}>
        {value === 0 ? ' - 0%' : `${truncate({ input: value, shouldRemoveMinus: true })}%`}
      </Text>
    </View>
  );
}

function Card({
  title,
  subtitle,
  value,
  isLoading,
  size = 'jb',
}: HighlightCardData & Pick<TextProps, 'size'>) {
  const shape = size === 'xxxl' ? Compact : Normal;
  const [{ width }, onLayout] = useComponentSize(false);
  // Until the first layout there is no width, and Infinity lets the nominal size win. With 111
  // left after the spacing, 111 / 3.7 gives 30, so a larger font shrinks to 30 and a smaller one
  // stays.
  const fontSize = Math.min(fontSizes[size], width ? (width - spacing.md) / LongestFigure : Infinity);
  // `accessible` makes a screen reader treat the card as one element. The figure's box takes its
  // height from the nominal size, not the shrunk one, so captions line up. Font scaling is off
  // because the system's scale would undo the fitted width.
  return (
    <View accessible testID="highlight-card" onLayout={onLayout} style={styles.card}>
      <ChangePill value={value} shape={shape} />
      <View style={[styles.figure, { height: fontSpacing[size] }]}>
        {isLoading && !title ? (
          <LoadingIndicator size={shape.pillHeight} />
        ) : (
          <Text size={size} numberOfLines={1} allowFontScaling={false} style={{ fontSize }}>
            {title || 'n/a'}
          </Text>
        )}
      </View>
      <Text size="sm" contrast="low">
        {subtitle}
      </Text>
    </View>
  );
}

/**
 * The pair spreads its objects into plain props, so a new object with equal values doesn't render
 * the card again.
 */
export const ReleaseTrendsHighlightCard = memo(Card);

export const StreamsAndDownloads = ({
  streams,
  downloads,
}: Record<'streams' | 'downloads', HighlightCardData>) => (
  <View style={styles.pair}>
    <ReleaseTrendsHighlightCard {...streams} />
    <ReleaseTrendsHighlightCard {...downloads} />
  </View>
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 20 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.xxs,
    paddingVertical: spacing.md,
    borderRadius: spacing.xs,
    backgroundColor: palette.neutral[900],
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingLeft: spacing.xxs,
    paddingRight: spacing.xs,
    borderRadius: 15,
  },
  figure: { justifyContent: 'center' },
});
