import { View } from 'react-native';
import { Alert, OrderedList, spacing } from '#/designsystem';
import type { EditAsRevisionPermissionReason } from '#/identity/schema.generated';

const Steps = [
  'Go through all the steps apply your changes',
  'Submit your changes to our distribution specialists',
  'Processing time will depends on your plan',
  'It then usually takes 2-4 weeks to reflect on platforms',
];

export function ReleaseEditLiveBody({
  permissionReason,
}: {
  permissionReason?: EditAsRevisionPermissionReason | null;
}) {
  return (
    <View style={{ gap: spacing.xs, marginTop: spacing.xs }}>
      <OrderedList data={Steps} />
      {permissionReason === 'AllowedOldReleases' && (
        <Alert
          palette="warning"
          content="If a previous update was already made for this release and is not reflected now, make sure to include it in this new update."
        />
      )}
    </View>
  );
}
