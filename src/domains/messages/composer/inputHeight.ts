export const MIN_INPUT_HEIGHT = 50;
export const MAX_INPUT_HEIGHT = 185;
export const MAX_INPUT_HEIGHT_ASSET_VIEWER_PAGE = 150;

/** The asset viewer shares the window with its player. */
export function getMaxInputHeight(isAssetViewer: boolean, windowHeight: number) {
  if (!isAssetViewer) return MAX_INPUT_HEIGHT;
  if (windowHeight <= 667) return MAX_INPUT_HEIGHT_ASSET_VIEWER_PAGE - 80;
  return MAX_INPUT_HEIGHT_ASSET_VIEWER_PAGE - (windowHeight <= 812 ? 50 : 10);
}

export function withinBounds(height: number, maxHeight: number) {
  'worklet';
  return Math.min(Math.max(Math.floor(height), MIN_INPUT_HEIGHT), maxHeight);
}
