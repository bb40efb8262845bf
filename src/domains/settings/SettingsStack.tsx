/*
 * Sets up the settings navigator from a fixed list of screens, followed by those
 * getDeveloperScreens returns.
 */
import { closeModalOptions, NestedStack } from '#/core/navigators';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { getDeveloperScreens } from './developerScreens';
import { SettingsHelpScreen } from './help/SettingsHelpScreen';
import { SettingsScreen } from './list/SettingsScreen';
import { SettingsSubscriptionsScreen } from './plans/SettingsSubscriptionsScreen';

/**
 * Only the first entry takes the modal's closing options; its title follows the spread, so it wins
 * over a title in them.
 */
const screens: ScreenEntry[] = [
  {
    name: ScreenName.Settings,
    component: SettingsScreen,
    options: { ...closeModalOptions, title: 'Settings' },
  },
  {
    name: ScreenName.SettingsSubscriptions,
    component: SettingsSubscriptionsScreen,
    options: { title: 'Plans & credits' },
  },
  { name: ScreenName.SettingsHelp, component: SettingsHelpScreen, options: { title: 'Help' } },
];

/**
 * The developer screens are asked for on each render, whereas the fixed entries keep their
 * identity.
 */
export const SettingsStack = () => <NestedStack screens={[...screens, ...getDeveloperScreens()]} />;
