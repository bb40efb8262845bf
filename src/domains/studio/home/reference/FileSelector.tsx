/*
 * Shows either a button that picks an audio file, or a row with the file's name, a playback
 * control and a remove icon. The state and the player live in `useFileSelector`: the name it
 * returns chooses between the two views, and its status drives the playback control.
 */
import { StyleSheet, View } from 'react-native';
import { PauseFilled } from '#/core/player';
import { IconPressContainer } from '#/core/rows';
import {
  Button,
  CloseOutlined,
  LoadingIndicator,
  PlayFilled,
  spacing,
  Text,
  TouchableIcon,
} from '#/designsystem';
import type { PickedFile } from '#/platform/documentPicker/types';
import type { FilePlayerStatus } from '#/platform/filePlayer/types';
import { useFileSelector } from './useFileSelector';

function PlaybackControl({ status, onPress }: { status?: FilePlayerStatus; onPress: () => unknown }) {
  // No status yet, a player that isn't loaded and buffering all give the spinner, so there is
  // nothing to press until playback can respond.
  if (!status?.isLoaded || status.isBuffering) {
    return (
      <View style={styles.waiting}>
        <LoadingIndicator size={24} />
      </View>
    );
  }
  return (
    <IconPressContainer accessibilityLabel={status.isPlaying ? 'Pause' : 'Play'} onPress={onPress}>
      {status.isPlaying ? <PauseFilled size={24} /> : <PlayFilled size={24} />}
    </IconPressContainer>
  );
}

/** `onFileSelected` gets nothing when the user removes the file. */
export function FileSelector({ onFileSelected }: { onFileSelected: (file?: PickedFile) => void }) {
  const { isPicking, name, status, select, remove, togglePlayback } = useFileSelector(onFileSelected);
  // The test is for undefined, not for a falsy name, so a file with an empty name still gets the
  // row and can be removed.
  if (name === undefined)
    return (
      <Button
        title="Select audio reference file"
        variant="ghost"
        size="sm"
        isLoading={isPicking}
        onPress={select}
      />
    );
  return (
    <View style={styles.row}>
      <PlaybackControl status={status} onPress={togglePlayback} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <TouchableIcon
        accessibilityLabel="Remove audio reference file"
        Icon={CloseOutlined}
        size={24}
        onPress={remove}
      />
    </View>
  );
}

/**
 * `name` takes the width that the two controls leave, so a long file name is cut to one line and
 * the remove icon keeps its place.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  waiting: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1 },
});
