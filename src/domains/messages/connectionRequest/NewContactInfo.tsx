/*
 * Draws a card about the other member of a chat between two people and, while their request waits,
 * the buttons that answer it. NewContactInfo decides whether a card fits the channel, ContactCard
 * draws the person, and RequestLine reads the connection state for itself. The buttons call
 * useRespondToInvitation, which finds the member through the channel too, so the id is not passed
 * down to them.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar, Button, CheckIcon, CloseOutlined, Loading, palette, spacing, Text } from '#/designsystem';
import { openOutside } from '#/foundation/web/openOutside';
import type { ChatUser } from '../client/types';
import { useNetworkChannelData, useOwnChannel } from '../openChannel';
import { getOccupationsText } from '../people/occupations';
import { openProfileBottomSheet } from '../openChannel/profileSheetStores';
import { InputDisabledReason, useDisableInputReason } from './useDisableInputReason';
import { useRespondToInvitation } from './useRespondToInvitation';

/**
 * Drops undefined and empty parts before joining, so no separator is left hanging beside a gap.
 */
const join = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator);

/**
 * With an occupation text of "Producer", the city "Oslo" and no country this gives "Producer -
 * Oslo"; without the occupation it gives just "Oslo".
 */
const getOccupationLine = ({ primaryOccupation, city, country }: ChatUser) =>
  join([primaryOccupation && getOccupationsText(primaryOccupation), join([city, country], ', ')], ' - ');

/** Introduces the other person above the first message of a chat of two, with their request if one waits. */
export function NewContactInfo() {
  const { isUserType, isOneChannelForNUsers, firstMember } = useOwnChannel();
  if (!isUserType || isOneChannelForNUsers) return null;
  // The other member may still be absent in a chat of two, and a spinner holds the place until
  // then.
  return firstMember ? <ContactCard member={firstMember} /> : <Loading />;
}

function ContactCard({ member }: { member: ChatUser }) {
  const { id, name = '', avatarUrl, permalink } = member;
  // The avatar is keyed by its URL, so a new picture mounts a fresh Avatar. The name acts as a
  // link only when there is a permalink.
  return (
    <View style={styles.card}>
      <ProfileViewWrapper userId={id} label={`Profile of ${name}`}>
        <Avatar key={avatarUrl} name={name} avatarUrl={avatarUrl} size={spacing.mg} isRound />
      </ProfileViewWrapper>
      <Text
        size="lg"
        isLink={!!permalink}
        onPress={permalink ? () => openOutside(permalink) : undefined}
        style={styles.name}
      >
        {name}
      </Text>
      <ProfileViewWrapper userId={id}>
        <Text contrast="low" style={styles.centred}>
          {getOccupationLine(member)}
        </Text>
      </ProfileViewWrapper>
      <RequestLine name={name} />
    </View>
  );
}

/**
 * With a label the wrapper has the role of a button; without one it still opens the profile but is
 * given no role.
 */
type WrapperProps = PropsWithChildren<{ userId: string; label?: string }>;

/** Beside the name, not around it: a screen reader can't reach a link inside a button. */
const ProfileViewWrapper = ({ userId, label, children }: WrapperProps) => (
  <TouchableOpacity
    role={label ? 'button' : undefined}
    aria-label={label}
    onPress={() => openProfileBottomSheet(userId)}
  >
    {children}
  </TouchableOpacity>
);

function RequestLine({ name }: { name: string }) {
  const { acceptInvitation, declineInvitation, isResponding } = useRespondToInvitation();
  const { channelConnectionState } = useNetworkChannelData();
  // While a request waits the channel says "Pending" to both; only the service knows whose turn it is.
  const reason = useDisableInputReason({ isDisabled: channelConnectionState === 'Pending' });
  // An answer on its way replaces both buttons, so neither can be pressed again until it settles.
  if (isResponding) return <Loading />;
  // Either sign brings the buttons: the service's answer, which arrives here as NotConnected, or a
  // channel that says "Requested" itself.
  if (reason !== InputDisabledReason.NotConnected && channelConnectionState !== 'Requested') return null;
  return (
    <>
      <Text size="sm" style={styles.request}>
        {name} wants to connect with you on the TAVRO Network
      </Text>
      <View style={styles.answers}>
        <Button
          title="Decline"
          variant="ghost"
          size="sm"
          isRounded
          icon={{ Element: CloseOutlined, position: 'left' }}
          onPress={declineInvitation}
        />
        <Button
          title="Accept"
          size="sm"
          isRounded
          icon={{ Element: CheckIcon, position: 'left' }}
          onPress={acceptInvitation}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', margin: spacing.md, padding: 20, backgroundColor: palette.neutral[1000] },
  name: { marginTop: spacing.md, textAlign: 'center' },
  centred: { textAlign: 'center' },
  request: { marginTop: spacing.sm, textAlign: 'center' },
  answers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.md,
    marginTop: spacing.md,
  },
});
