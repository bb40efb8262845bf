/*
 * Draws one session room as a pressable card with a share button laid over it. Pressing the card
 * hands the room's url to openSessionLink, while the button hands the same url to share.text. Both
 * use one title, so the button's accessibility label names the room that the card shows.
 */
import { StyleSheet, View } from 'react-native';
import { IconPressContainer } from '#/core/rows';
import { palette, showFailure, spacing, StartOutlined, Text, TouchableBackgroundColor } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { share } from '#/platform/share';
import { getRoomPath } from './getRoomPath';
import { useSessionLinkUrl } from './useSessionLinkUrl';
import type { SessionRoom } from './useSessionRooms';

/**
 * Handles its own failures, because the press handler does not wait for the promise: an error is
 * logged and shown here, and nothing is thrown on.
 */
async function shareRoom(url: string) {
  try {
    const { action, activityType } = await share.text(url, getUserSignal());
    // Leaving without sharing arrives as a result, not as an error, so it is only logged and the
    // member sees no failure.
    if (action === 'dismissedAction') log.debug('User dismissed');
    else log.debug(activityType ? 'Share. sharedAction' : 'Share. Other action');
  } catch (error) {
    log.error('Failed to get session room URL', EventIds.GetSessionRoomFailed, error);
    showFailure();
  }
}

/**
 * The lower line shows just the path: a url ending in /rooms/demo?x=1 reads /rooms/demo, and one
 * with nothing after the host reads "No url".
 */
export function Card({ room: { description, url } }: { room: SessionRoom }) {
  const { openSessionLink } = useSessionLinkUrl();
  // An empty description takes the fallback too, which ?? would let through as a blank title.
  const title = description || 'No description';
  return (
    <View style={styles.frame}>
      <TouchableBackgroundColor
        defaultColor={palette.neutral[800]}
        pressedColor={palette.neutral[900]}
        onPress={() => openSessionLink(url)}
        style={styles.card}
      >
        <CardTextContainer title={title} text={getRoomPath(url) || 'No url'} />
      </TouchableBackgroundColor>
      {/* Over the card: inside it, a screen reader could not reach it. */}
      <CardButtonContainer sessionRoomUrl={url} title={title} />
    </View>
  );
}

function CardTextContainer({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.texts}>
      <Text size="md" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text size="sm" contrast="low" numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
}

function CardButtonContainer({ sessionRoomUrl, title }: { sessionRoomUrl: string; title: string }) {
  return (
    <IconPressContainer
      accessibilityLabel={`Share ${title}`}
      pressedColor={palette.neutral[700]}
      onPress={() => shareRoom(sessionRoomUrl)}
      styles={styles.share}
    >
      <StartOutlined size={21} />
    </IconPressContainer>
  );
}

/**
 * The share button is out of the row's flow and centred by the frame, so the texts stop at 80% of
 * the width to leave it room.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'center', marginHorizontal: spacing.md, marginBottom: spacing.sm },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 84,
    padding: spacing.md,
    borderRadius: spacing.xs,
  },
  texts: { width: '80%' },
  title: { marginBottom: spacing.xxs },
  share: { position: 'absolute', right: spacing.md },
});
