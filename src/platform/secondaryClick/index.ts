import type { OnSecondaryClick } from './types';

export const onSecondaryClick: OnSecondaryClick = () => ({});
