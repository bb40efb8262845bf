/*
 * Chooses what the viewer shows for each state of the track: a spinner, a deletion note, an error
 * with retry, or the player above the comments. The early returns narrow the state, so the last
 * branch can rely on the channel and the asset.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  BarGround,
  GenericErrorView,
  GenericStateView,
  Loading,
  palette,
  useIsRoomScarce,
} from '#/designsystem';
import { ChatLoadingAndErrorView } from '../connection';
import { AssetHeader } from './AssetHeader';
import { AssetMessagesList } from './AssetMessagesList';
import { UnplayableNote } from './UnplayableNote';
import type { AssetViewerState } from './useAssetViewerScreen';

export function AssetViewerTemplate({ state }: { state: AssetViewerState }) {
  const isRoomScarce = useIsRoomScarce();
  if (state.status === 'loading') return <Loading />;
  if (state.status === 'deleted') return <GenericStateView title="This file was deleted" />;
  if (state.status === 'failed') return <GenericErrorView onPressRetry={state.retry} />;
  // When room is scarce the header is hidden, not unmounted: mounting `AssetHeader` again would
  // make it prepare the player anew. The chat's loading and error view wraps only the comments, so
  // the header stays up while the chat isn't ready.
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <View style={[styles.header, isRoomScarce && styles.hidden]}>
        <BarGround height="100%" />
        {state.isUnplayable ? <UnplayableNote /> : <AssetHeader playerItem={state.playerItem} />}
      </View>
      <ChatLoadingAndErrorView>
        <AssetMessagesList channel={state.channel} asset={state.asset} />
      </ChatLoadingAndErrorView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[1000] },
  header: { borderBottomWidth: 1, borderColor: palette.neutral[800] },
  hidden: { display: 'none' },
});
