export const SmallestTarget = 44;

/** The `hitSlop` that gives a control of this size a touch area that every finger hits. */
export const hitSlopFor = (size: number) => Math.max(Math.ceil((SmallestTarget - size) / 2), 0);
