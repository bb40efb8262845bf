/*
 * Shows the phone's contacts with a search field, or explains why they can't be read. The hook
 * supplies the state and the actions, and PhoneContactsList chooses the view in order: an access
 * error first, then loading, then the list.
 */
import {
  GenericErrorView,
  GenericStateView,
  Loading,
  palette,
  ProductNetworkOutlined,
  spacing,
} from '#/designsystem';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { PeopleRowItem } from '../people/PeopleRowItem';
import { PeopleList } from './PeopleList';
import { SearchInput } from './SearchInput';
import { usePhoneContactsListScreen } from './usePhoneContactsListScreen';

export function PhoneContactsListScreen({ route }: ScreenProps<typeof ScreenName.PhoneContactsList>) {
  return <PhoneContactsList {...usePhoneContactsListScreen(route.params?.defaultSearchInput)} />;
}

function PhoneContactsList(state: ReturnType<typeof usePhoneContactsListScreen>) {
  const { search, contacts, accessError, onSelectPhoneContact } = state;
  if (accessError === 'unknown') return <GenericErrorView />;
  // Of the errors left, only 'not-granted-can-ask' gets a Retry button; the others lead to the
  // settings.
  if (accessError)
    return (
      <GenericStateView
        icon={{ Component: ProductNetworkOutlined, color: palette.neutral[500] }}
        title="Cannot access contacts"
        subtitle="Enable contacts in your phone settings"
        button={{
          primary:
            accessError === 'not-granted-can-ask'
              ? { title: 'Retry', onPress: state.retry }
              : { title: 'Go to settings', onPress: state.redirectToSettings },
        }}
        containerStyles={{ marginBottom: spacing.md }}
      />
    );
  // An empty array passes this test and reaches PeopleList, which shows its no-results view; only
  // missing contacts count as loading.
  if (!contacts) return <Loading />;
  return (
    <>
      <SearchInput placeholder="Search contact" search={search} />
      <PeopleList
        search={search}
        data={contacts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <PeopleRowItem
            title={item.name}
            subtitle={item.email}
            avatarUrl={item.avatarUrl}
            onPress={() => onSelectPhoneContact(item)}
          />
        )}
      />
    </>
  );
}
