/*
 * Lists the member's contacts for a search text, followed if wanted by rows that lead to other
 * ways of finding people. The query's users go through toSections, which takes out those already
 * chosen and puts marker strings where a row isn't a person. ContactsListRow then picks the
 * component for each contact or marker, and presses go back to the parent through the callbacks in
 * the props.
 */
import { useQuery } from '@apollo/client/react';
import { SectionList, StyleSheet } from 'react-native';
import { MailOutlined, spacing, Text, UserPlusOutlined } from '#/designsystem';
import { EmailRegExp } from '#/identity';
import { PeopleRowItem } from '../people/PeopleRowItem';
import type { Contact } from './Contact';
import { ContactsAutocompleteQuery } from './contacts.generated';
import { RowItem } from './RowItem';
import { UnansweredSearch } from './UnansweredSearch';

type RowType = 'EmptyContact' | 'SearchNetwork' | 'SearchPhoneContacts';
/**
 * Rows that aren't people are plain strings, so typeof is enough to tell the two apart.
 */
type Row = Contact | RowType;

type Props = {
  searchInput?: string;
  alreadySelectedUsers?: readonly { userId: string }[];
  listOfProjectCollaboratorIds?: readonly { userId: string }[];
  displayMorePeopleSection?: boolean;
  canDisplayEmailLink?: boolean;
  onPressContact: (contact: Contact) => void;
  onPressSearchNetwork: () => void;
  onPressInvitePhoneContacts?: () => void;
  onPressInviteEmail?: (email: string) => void;
};

const isValidEmail = (text: string) => EmailRegExp.test(text);
/**
 * A marker can be its own key because toSections puts each one in the list at most once.
 */
const keyOf = (row: Row) => (typeof row === 'string' ? row : row.userId);

/**
 * With contacts A, B and C, A already selected and B a project collaborator, only C is shown. If C
 * were left out as well, the section would hold the single EmptyContact marker, so its heading
 * never stands above nothing.
 */
function toSections(contacts: readonly Contact[], props: Props): { title: string; data: Row[] }[] {
  const { alreadySelectedUsers = [], listOfProjectCollaboratorIds = [] } = props;
  const leftOut = new Set(
    [...alreadySelectedUsers, ...listOfProjectCollaboratorIds].map(({ userId }) => userId),
  );
  const shown = contacts.filter(({ userId }) => !leftOut.has(userId));
  // The phone's contacts are offered only if the parent can handle the press.
  const morePeople: Row[] = props.onPressInvitePhoneContacts
    ? ['SearchNetwork', 'SearchPhoneContacts']
    : ['SearchNetwork'];
  return [
    { title: 'CONTACTS', data: shown.length > 0 ? shown : ['EmptyContact'] },
    ...(props.displayMorePeopleSection ? [{ title: 'MORE PEOPLE', data: morePeople }] : []),
  ];
}

/** The member's connections that match the text, and the ways to reach others. */
export function ContactsList(props: Props) {
  const { data, error, refetch } = useQuery(ContactsAutocompleteQuery, {
    variables: { query: props.searchInput },
    // Someone may have accepted a request since the last look.
    fetchPolicy: 'cache-and-network',
  });

  // An error takes the place of the list even when cached people are at hand; hasFailed tells it
  // apart from a first answer still on its way.
  if (error || !data) return <UnansweredSearch hasFailed={!!error} refetch={refetch} />;
  return (
    <SectionList
      sections={toSections(data.connectionsAutocomplete.users, props)}
      keyExtractor={keyOf}
      renderItem={({ item }) => <ContactsListRow {...props} row={item} />}
      renderSectionHeader={({ section }) => (
        <Text role="heading" size="sm" contrast="low" style={styles.header}>
          {section.title}
        </Text>
      )}
      initialNumToRender={16}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
    />
  );
}

function ContactsListRow({ row, ...props }: Props & { row: Row }) {
  switch (row) {
    case 'EmptyContact':
      return <EmptyContactRow {...props} />;
    case 'SearchNetwork':
      return (
        <RowItem
          Icon={UserPlusOutlined}
          title="Browse TAVRO Network"
          subtitle="Connect with thousands of artists"
          onPress={props.onPressSearchNetwork}
        />
      );
    case 'SearchPhoneContacts':
      return (
        <RowItem
          Icon={MailOutlined}
          title="Invite from my contact list"
          subtitle="Browse your phone contacts to invite them"
          onPress={props.onPressInvitePhoneContacts}
        />
      );
    // The markers are all handled above, so TypeScript knows that the row is a Contact here.
    default:
      return (
        <PeopleRowItem
          title={row.name}
          subtitle={row.occupation}
          avatarUrl={row.avatarUrl}
          onPress={() => props.onPressContact(row)}
        />
      );
  }
}

function EmptyContactRow({ searchInput = '', canDisplayEmailLink, onPressInviteEmail }: Props) {
  // A phone's keyboard puts a blank after an address that it has completed.
  const email = searchInput.trim();
  // The invitation gets the trimmed text, the same that was tested.
  if (onPressInviteEmail && canDisplayEmailLink && isValidEmail(email))
    return (
      <RowItem
        Icon={MailOutlined}
        title={email}
        subtitle="Send invite by email"
        onPress={() => onPressInviteEmail(email)}
      />
    );
  // Also reached when people matched but were all left out. It quotes the text as typed,
  // untrimmed.
  return <RowItem title={searchInput ? `No contacts found for "${searchInput}"` : 'No contacts found'} />;
}

const styles = StyleSheet.create({
  header: { paddingLeft: spacing.md, paddingTop: spacing.sm, paddingBottom: spacing.xs },
});
