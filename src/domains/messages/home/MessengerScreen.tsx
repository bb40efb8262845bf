/*
 * Shows the same list component under two tabs, once for messages and once for channels.
 */
import { ScreenWithTabs, type TopTab } from '#/core/navigators/ScreenWithTabs';
import { ScreenName } from '#/foundation/navigation';
import { Messages } from './Messages';

/**
 * Defined outside the component, so each Component keeps its identity; a new function per render
 * would remount the list.
 */
const Tabs: TopTab[] = [
  { name: ScreenName.MessengerMessagesTab, title: 'Messages', Component: () => <Messages show="messages" /> },
  { name: ScreenName.MessengerChannelsTab, title: 'Channels', Component: () => <Messages show="channels" /> },
];

export function MessengerScreen() {
  return <ScreenWithTabs tabs={Tabs} />;
}
