/*
 * Lets the user search for people they aren't connected with and pick one. The typed text and its
 * debounced copy live in one search object shared by the input and the list. A pick isn't returned
 * by navigation: it goes out as an app event, and the screen then closes itself.
 */
import { useQuery } from '@apollo/client/react';
import type { SearchText } from '#/core/search/useSearchText';
import { appEvents } from '#/foundation/events';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { MessagesInternalEvent } from '../constants';
import { PeopleRowItem } from '../people/PeopleRowItem';
import type { Contact } from './Contact';
import { NetworkUsersAutocompleteQuery } from './contacts.generated';
import { PeopleList } from './PeopleList';
import { SearchInput } from './SearchInput';
import { UnansweredSearch } from './UnansweredSearch';
import { usePeopleSearch } from './usePeopleSearch';

/**
 * Adds the event's payload to the shared type, so emitters and listeners must agree on one object
 * that holds the user.
 */
declare module '#/foundation/events' {
  interface EventPayloads {
    [MessagesInternalEvent.NetworkUsersListUserSelected]: [{ user: Contact }];
  }
}

export function NetworkUsersListScreen({
  route,
  navigation,
}: ScreenProps<typeof ScreenName.NetworkUsersList>) {
  const search = usePeopleSearch(route.params?.defaultSearchInput);

  function onPressNetworkUser(user: Contact) {
    // A second press while the screen slides out would add a second stranger, and close the picker too.
    if (!navigation.isFocused()) return;
    appEvents.emit(MessagesInternalEvent.NetworkUsersListUserSelected, { user });
    navigation.goBack();
  }

  return (
    <>
      <SearchInput placeholder="Search users" search={search} />
      <NetworkUsersList search={search} onPressNetworkUser={onPressNetworkUser} />
    </>
  );
}

type Props = { search: SearchText; onPressNetworkUser: (user: Contact) => void };

function NetworkUsersList({ search, onPressNetworkUser }: Props) {
  // Follows the debounced text, while SearchInput shows searchValue, so the field can run ahead of
  // the results.
  const { data, error, refetch } = useQuery(NetworkUsersAutocompleteQuery, {
    variables: { query: search.debouncedSearchValue ?? '' },
    // Whoever has been asked since the last look is no stranger any more.
    fetchPolicy: 'cache-and-network',
  });

  if (error || !data) return <UnansweredSearch hasFailed={!!error} refetch={refetch} />;
  // People with any status but "Unconnected" are dropped after the answer arrives, so the list can
  // be empty although the service found someone.
  return (
    <PeopleList
      search={search}
      data={data.networkUsersAutocomplete.users.filter((user) => user.connectionStatus === 'Unconnected')}
      keyExtractor={({ userId }) => userId}
      renderItem={({ item }) => (
        <PeopleRowItem
          title={item.name}
          subtitle={item.occupation}
          avatarUrl={item.avatarUrl}
          onPress={() => onPressNetworkUser(item)}
        />
      )}
    />
  );
}
