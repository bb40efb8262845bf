const TopZone = 60;

type FloatingButtonScroll = { lastContentOffset: number; isScrolling: boolean; isHidden: boolean };

/** The button follows the finger, not the momentum after it; near the top it always shows. */
export function followScroll(state: FloatingButtonScroll, offset: number): FloatingButtonScroll {
  'worklet';
  if (offset < TopZone) return { ...state, isHidden: false };
  const isDragged = state.isScrolling && offset !== state.lastContentOffset;
  return {
    ...state,
    lastContentOffset: offset,
    isHidden: isDragged ? offset > state.lastContentOffset : state.isHidden,
  };
}
