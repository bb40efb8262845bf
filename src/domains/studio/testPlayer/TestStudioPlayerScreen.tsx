/*
 * Draws a plain screen for trying the audio engine, with all state and actions coming from
 * `useTestPlayer`. Without tracks it offers the button that picks files; once there are tracks it
 * lists their ids and offers play or pause instead. An error takes the place of all of this.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, spacing, Text } from '#/designsystem';
import { useTestPlayer } from './useTestPlayer';

export function TestStudioPlayerScreen() {
  const { state, actions } = useTestPlayer();
  const { isPlaying, tracks, error, version } = state;
  // Compared with undefined rather than tested for truth, since an error whose message is empty
  // must still be shown.
  if (error !== undefined)
    return <Text style={styles.error}>{error} - if you are running on web, probably expected ;)</Text>;

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      {tracks.length === 0 && (
        <Button title="Add Tracks (reset player)" onPress={actions.addTracks} style={styles.add} />
      )}
      {tracks.map(({ id }) => (
        <Text key={id} style={styles.track}>
          {id}
        </Text>
      ))}
      {tracks.length > 0 && (
        <Button title={isPlaying ? 'Pause' : 'Play'} onPress={() => actions.play(!isPlaying)} />
      )}
      <Text contrast="low" style={styles.version}>
        Player version: {version}
      </Text>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.md, padding: spacing.md },
  add: { marginBottom: spacing.xxl },
  track: { textAlign: 'center' },
  version: { marginTop: spacing.lg },
  error: { padding: spacing.md },
});
