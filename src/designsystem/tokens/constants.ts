export const CommonHitSlopProps = { top: 5, bottom: 5, left: 5, right: 5 } as const;

export const CommonBorderRadius = { sm: 2, md: 16 } as const;

/** A paged list asks for more when less than this share of its visible height is left to scroll. */
export const OnEndReachedThreshold = 0.3;

export const ScrollEventThrottle = 16;

export const LibraryIconSize = 36;
