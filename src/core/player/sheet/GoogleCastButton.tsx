import { StyleSheet } from 'react-native';
import { palette, showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { cast } from '#/platform/cast';
import { GoogleCastIcon } from '../icons';
import { usePlayerStore } from '../store/playerStore';
import { MenuButton } from './MenuButton';

async function chooseDevice() {
  const isShown = await cast
    .showDeviceDialog()
    .catch((error) => log.warn('[Google cast] Failed to show the devices', EventIds.GoogleCastError, error));
  if (!isShown) showFailure('No cast devices available');
}

const HiddenCastButton = () => <cast.NativeButton style={styles.hidden} />;

export function GoogleCastButton() {
  const isConnected = usePlayerStore((state) => state.isGoogleCastConnected);
  return (
    <>
      <HiddenCastButton />
      <MenuButton
        accessibilityLabel={isConnected ? 'Cast: connected' : 'Cast'}
        Icon={GoogleCastIcon}
        iconColor={isConnected ? palette.secondary[400] : palette.neutral[50]}
        onPress={chooseDevice}
      />
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 10, height: 10, transform: [{ scale: 0 }] },
});
