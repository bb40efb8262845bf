/*
 * Shows the cards as pages of a horizontal scroll view, with a row of dots that act as tabs.
 * Scrolling is the single source of the current page: pressing a dot only scrolls, and the scroll
 * events then move the mark. Pages, offsets and the current index all use one width, which has to
 * equal that of the scroll view for paging to line up.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { palette, spacing, useBreakpoint, useComponentSize } from '#/designsystem';
import { cards } from './cards';
import { GradientCard } from './GradientCard';

/** What a card's content needs. A quarter of a phone that lies on its side is less. */
const LeastHeight = 176;

export function GradientCardSlider() {
  const { width: windowWidth, height, isBreakpointMatch } = useBreakpoint();
  const [size, onLayout] = useComponentSize(false);
  // While the measured width is still 0 the window's width stands in, which also keeps the
  // division in onScroll sound.
  const width = size.width || windowWidth;
  const list = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(0);
  // At a width of 400 the third card, index 2, starts at 800.
  const show = (index: number) => list.current?.scrollTo({ x: index * width, animated: true });
  // A window 800 high gives pages of 200, one 400 high would give 100 and gets 176. Where 'md'
  // does not match, a quarter is left free on either side, so the card fills half the page.
  const page = {
    width,
    height: Math.max(height / 4, LeastHeight),
    paddingHorizontal: isBreakpointMatch('md') ? spacing.xl : width / 4,
  };

  // Rounding moves the mark at the halfway point: at width 400 an offset of 190 is still page 0,
  // 210 is page 1. A new content size scrolls back to the first card, as the old offset may fall
  // between two pages.
  return (
    <View onLayout={onLayout}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
        onContentSizeChange={() => show(0)}
      >
        {cards.map((card) => (
          <View key={card.title} style={page}>
            <GradientCard {...card} />
          </View>
        ))}
      </ScrollView>
      <View role="tablist" style={styles.dots}>
        {cards.map(({ title }, index) => (
          <Pressable
            key={title}
            role="tab"
            aria-label={title}
            aria-selected={index === current}
            onPress={() => show(index)}
            style={styles.dotArea}
          >
            <View style={index === current ? styles.currentDot : styles.dot} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * The touch area is larger than the dot and fixed in size, so the row does not shift when a dot
 * grows from 9 to 10.
 */
const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dotArea: { width: spacing.xl, height: spacing.jb, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: palette.neutral[500] },
  currentDot: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.neutral[0] },
});
