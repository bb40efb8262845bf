import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing, Text } from '#/designsystem';
import { Checkbox } from '../annotations/Checkbox';
import { TimestampAnnotateButton } from '../annotations/TimestampAnnotateButton';
import { useViewedAsset } from '../annotations/ViewedAssetContext';
import { useComposer } from './ComposerProvider';
import { CustomSendButton } from './CustomSendButton';
import { changeDraft, useDraft } from './drafts';

const AlsoSendToChannel = 'Also send to channel';

function ShowInChannelButton() {
  const { draftKey } = useComposer();
  const isChecked = useDraft(draftKey, (draft) => draft.showInChannel);
  return (
    <Checkbox
      isChecked={isChecked}
      onChange={(showInChannel) => changeDraft(draftKey, { showInChannel })}
      accessibilityLabel={AlsoSendToChannel}
    >
      <Text size="sm" contrast="low">
        {AlsoSendToChannel}
      </Text>
    </Checkbox>
  );
}

type Props = { attachButton: ReactNode; isEditing: boolean };

export function ComposerControls({ attachButton, isEditing }: Props) {
  const isInThread = Boolean(useComposer().parentId);
  const isInAssetViewer = Boolean(useViewedAsset());
  return (
    <View style={styles.row}>
      {isInThread && !isEditing && <ShowInChannelButton />}
      {attachButton}
      {isInAssetViewer && !isEditing && <TimestampAnnotateButton />}
      <View style={styles.end}>
        <CustomSendButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  end: { marginLeft: 'auto' },
});
