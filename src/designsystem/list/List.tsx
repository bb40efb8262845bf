import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { createContext, Fragment, use, useState, type ReactNode, type Ref } from 'react';
import Animated, {
  useAnimatedScrollHandler,
  useComposedEventHandler,
  useSharedValue,
  type ScrollHandlerProcessed,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { RestWhileCovered } from '#/platform/scrolling';
import { OnEndReachedThreshold, ScrollEventThrottle } from '../tokens';
import { ListCell } from './ListCell';
import { pullToRefresh, type PullToRefreshProps } from './pullToRefresh';

export type ListRef<Item> = FlashListRef<Item>;

export type ListProps<Item> = Omit<
  FlashListProps<Item>,
  'onScroll' | 'keyExtractor' | keyof PullToRefreshProps
> &
  PullToRefreshProps & {
    ref?: Ref<ListRef<Item>>;
    keyExtractor: (item: Item, index: number) => string;
    /** From `useAnimatedScrollHandler`. */
    onScroll?: ScrollHandlerProcessed;
  };

/** True for a screen that stays in view although another one has the focus. */
export const BesideFocusedScreenContext = createContext(false);

const AnimatedList = Animated.createAnimatedComponent(FlashList) as unknown as <Item>(
  props: ListProps<Item>,
) => ReactNode;

/** Left alone, the list draws and measures its first screen two rows at a time. */
const ScreenfulAtOnce = { initialDrawBatchSize: 12 };

function useIsAtTop() {
  const [isAtTop, setAtTop] = useState(true);
  const lastReported = useSharedValue(true);
  const watchTop = useAnimatedScrollHandler(({ contentOffset }) => {
    const isAtTopNow = contentOffset.y <= 0;
    if (isAtTopNow === lastReported.get()) return;
    lastReported.set(isAtTopNow);
    scheduleOnRN(setAtTop, isAtTopNow);
  });
  return { isAtTop, watchTop };
}

/** The virtualised list of a screen. A row's state ends when it scrolls out of view: what must last belongs in a store. */
export function List<Item>({ renderItem, onScroll, onRefresh, refreshing, ...props }: ListProps<Item>) {
  const { keyExtractor, bounces } = props;
  const { isAtTop, watchTop } = useIsAtTop();
  const handleScroll = useComposedEventHandler([watchTop, onScroll ?? null]);

  return (
    <RestWhileCovered isBesideFocusedScreen={use(BesideFocusedScreenContext)} isEmpty={!props.data?.length}>
      <AnimatedList
        onEndReachedThreshold={OnEndReachedThreshold}
        scrollEventThrottle={ScrollEventThrottle}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        overScrollMode={bounces === false ? 'never' : 'auto'}
        // At the top a new first row must come into view; further down the rows in view must hold still.
        maintainVisibleContentPosition={{ disabled: isAtTop }}
        refreshControl={pullToRefresh({ onRefresh, refreshing, bounces })}
        onScroll={handleScroll}
        overrideProps={ScreenfulAtOnce}
        CellRendererComponent={ListCell}
        // Cells are recycled, and without the key one item's state would show up on another.
        renderItem={(row) => <Fragment key={keyExtractor(row.item, row.index)}>{renderItem?.(row)}</Fragment>}
        {...props}
      />
    </RestWhileCovered>
  );
}
