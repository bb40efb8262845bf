import type { OnSecondaryClick, SwallowRelease } from './types';

export const onSecondaryClick: OnSecondaryClick = () => ({});

export const swallowRelease: SwallowRelease = () => {};
