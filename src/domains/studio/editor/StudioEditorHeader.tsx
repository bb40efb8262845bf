/*
 * Draws the bar above the editor: exit and save on the left, the project's name in the middle, the
 * side panel toggles on the right. It owns no state: the project and its saving flags come from
 * the store, the open panel from the parent, and presses are passed back to them. The toggles show
 * only while `loadingProgress` is undefined, so no panel can be opened from here during loading.
 */
import { StyleSheet, View } from 'react-native';
import { BackOutlined } from '#/core/navigators';
import { Button, CloseOutlined, Settings, spacing, Text, TouchableIcon } from '#/designsystem';
import { CloudUploadOutlined, FeatherOutlined } from '../components/icons';
import { SidePanelType } from './SidePanelType';
import type { StudioEditorScreenStore } from './useStudioEditorScreenStore';

/**
 * `name` is the key, the panel's id and the button's title at once, so renaming a panel changes
 * the text on screen.
 */
const Toggles = [
  { name: SidePanelType.Settings, Icon: Settings },
  { name: SidePanelType.Lyrics, Icon: FeatherOutlined },
];

type Props = {
  store: StudioEditorScreenStore;
  isCloseIcon: boolean;
  /**
   * Undefined while no panel is open; then neither toggle is highlighted.
   */
  activeSidePanel?: SidePanelType;
  /**
   * Also called with the panel that is already open, which the parent takes as a request to close
   * it.
   */
  onTogglePanel: (name: SidePanelType) => void;
};

export function StudioEditorHeader({
  store: { state, actions },
  isCloseIcon,
  activeSidePanel,
  onTogglePanel,
}: Props) {
  // The name gets the heading role only once there is a project, so a screen reader doesn't meet
  // an empty heading.
  return (
    <View style={styles.header}>
      <View style={styles.group}>
        <TouchableIcon
          Icon={isCloseIcon ? CloseOutlined : BackOutlined}
          size={24}
          accessibilityLabel={isCloseIcon ? 'Close' : 'Back'}
          onPress={() => actions.goBack()}
          style={styles.exit}
        />
        <Button
          title="Save"
          variant="ghost"
          size="sm"
          isRounded
          icon={{ Element: CloudUploadOutlined, position: 'left' }}
          isLoading={state.isProjectSaving}
          isDisabled={!state.isProjectUnsaved}
          onPress={actions.saveProject}
          style={styles.save}
        />
      </View>
      <Text role={state.project && 'heading'} numberOfLines={1} style={styles.title}>
        {state.project?.name}
      </Text>
      {state.loadingProgress === undefined && (
        <View style={styles.group}>
          {Toggles.map(({ name, Icon }) => (
            <Button
              key={name}
              title={name}
              variant={name === activeSidePanel ? 'secondary' : 'ghost'}
              size="sm"
              isRounded
              icon={{ Element: Icon, position: 'left' }}
              onPress={() => onTogglePanel(name)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The title keeps at least 30% of the width; when that and both button groups don't fit in one
 * line, the bar wraps.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    padding: spacing.xs,
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  exit: { padding: spacing.xs },
  // The spinner is smaller than the title it stands in for.
  save: { minWidth: 88, minHeight: 36 },
  title: { flex: 1, minWidth: '30%', textAlign: 'center', fontWeight: '600' },
});
