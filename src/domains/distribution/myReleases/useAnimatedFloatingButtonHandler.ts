import { AddReleaseOutlined, openActionsBottomSheet, spacing, UploadOutlined } from '#/designsystem';
import { openReleaseMigrationBottomSheet } from '../import/releaseMigrationBottomSheetStore';
import { useStartRelease } from '../wizard/openWizard';

const Large = { iconSize: spacing.xxl, style: { paddingVertical: 0 } };

export function useAnimatedFloatingButtonHandler({ onSuccess }: { onSuccess?: () => void }) {
  const startRelease = useStartRelease();

  async function create() {
    if (await startRelease()) onSuccess?.();
  }

  const onPress = () =>
    openActionsBottomSheet([
      { ...Large, text: 'Create a new release', Icon: AddReleaseOutlined, onPress: create },
      {
        ...Large,
        text: 'Import a release',
        Icon: UploadOutlined,
        onPress: () => openReleaseMigrationBottomSheet(),
      },
    ]);
  return { onPress };
}
