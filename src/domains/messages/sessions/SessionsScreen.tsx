/*
 * Shows the member's session rooms, or an error or loading view in their place. The hook supplies
 * all state and the template only picks what to draw from it. The start button below the list
 * appears only with rooms, as the empty list brings its own.
 */
import { StyleSheet, View } from 'react-native';
import { Button, GenericErrorView, Loading, spacing } from '#/designsystem';
import { SessionRoomsList, StartSessionTitle } from './SessionRoomsList';
import { useSessionsScreen, type SessionsScreenState } from './useSessionsScreen';

export function SessionsScreen() {
  return <SessionsTemplate {...useSessionsScreen()} />;
}

/**
 * The error is tested first, so a failed refetch replaces even rooms that had already loaded,
 * until a retry clears it.
 */
function SessionsTemplate(state: SessionsScreenState) {
  const { rooms, refetch, startSession } = state;
  if (state.hasError) return <GenericErrorView onPressRetry={refetch} />;
  if (state.isLoading) return <Loading />;
  return (
    <View style={styles.screen}>
      <SessionRoomsList
        rooms={rooms}
        isRefetching={state.isRefetching}
        refetch={refetch}
        onStartNewRoom={startSession}
      />
      {rooms.length > 0 && (
        <View style={styles.footer}>
          <Button
            isRounded
            variant="secondary"
            title={StartSessionTitle}
            isLoading={state.isStarting}
            onPress={startSession}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  footer: { alignSelf: 'center', width: '100%', maxWidth: 512, padding: spacing.md },
});
