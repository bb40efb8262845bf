import type { ScreenEntry } from '#/foundation/navigation';

let developerScreens: readonly ScreenEntry[] = [];

/** The developer tools lie above this floor, so the shell hands their screens in. A release build has none. */
export function registerDeveloperScreens(screens: readonly ScreenEntry[]) {
  developerScreens = screens;
}

export const getDeveloperScreens = () => developerScreens;
