/*
 * Shows the profile of the user whose id stands in the sheet's store. The view inside asks for the
 * card and passes it on together with its action buttons. Until there is a card, a loading
 * indicator or an error notice takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheetModal, LoadingIndicator, palette, spacing, Text, WarningFilled } from '#/designsystem';
import { useProfileBottomSheetStoreValues } from '../openChannel/profileSheetStores';
import { commonBottomSheetModalProps } from '../people/commonBottomSheetModalProps';
import { Actions } from './Actions';
import { ProfileCard } from './ProfileCard';
import { useNetworkUserQuery } from './useNetworkUserQuery';

export function ProfileBottomSheet() {
  // A changed openCount gives the view a new key, so that it mounts and asks anew even for the
  // same user.
  const { sheet, userId, openCount } = useProfileBottomSheetStoreValues();
  return (
    <BottomSheetModal {...sheet} {...commonBottomSheetModalProps}>
      {!!userId && <ProfileBottomSheetView key={openCount} userId={userId} />}
    </BottomSheetModal>
  );
}

function ProfileBottomSheetView({ userId }: { userId: string }) {
  const { card, loading } = useNetworkUserQuery(userId);
  // The card is checked before loading, so one that is there stays in view.
  if (card)
    return (
      <ProfileCard
        card={card}
        actions={<Actions userId={userId} messageThreadId={card.messageThreadId} {...card.permissions} />}
      />
    );
  // No card and no loading means that the query failed or brought neither part of a card.
  return (
    <View style={styles.notice}>
      {loading ? (
        <LoadingIndicator size={36} />
      ) : (
        <>
          <WarningFilled size={36} color={palette.danger[500]} />
          <Text>Oops! Something went wrong!</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { height: 320, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
});
