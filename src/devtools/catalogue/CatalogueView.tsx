import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OsKeyboardAvoidingView, palette } from '#/designsystem';
import { ActionsPanel } from './ActionsPanel';
import { ControlsPanel } from './controls/ControlsPanel';
import { useStoryArgs } from './controls/useStoryArgs';
import { PanelTabs, type PanelName } from './PanelTabs';
import type { Story } from './storiesOf';
import { StoryArea } from './StoryArea';
import { StoryTree } from './StoryTree';

const WideFrom = 1000;

type Props = { stories: Story[]; story: Story; onSelect(id: string): void };

/** A wide window shows everything side by side; a phone shows one panel at a time under the story. */
export function CatalogueView({ stories, story, onSelect }: Props) {
  const isWide = useWindowDimensions().width >= WideFrom;
  const { bottom } = useSafeAreaInsets();
  const [panel, setPanel] = useState<PanelName>();
  const controls = useStoryArgs(story);

  function select(id: string) {
    setPanel(undefined);
    onSelect(id);
  }
  const panels = {
    Stories: <StoryTree stories={stories} selected={story} onSelect={select} />,
    Controls: <ControlsPanel key={story.id} story={story} {...controls} />,
    Actions: <ActionsPanel />,
  };

  return (
    <OsKeyboardAvoidingView>
      <View style={[styles.page, isWide && styles.sideBySide, { paddingBottom: bottom }]}>
        {isWide && <View style={styles.tree}>{panels.Stories}</View>}
        <StoryArea key={`${story.id} ${controls.edition}`} story={story} args={controls.args} />
        {isWide ? (
          <View style={styles.side}>
            {panels.Controls}
            {panels.Actions}
          </View>
        ) : (
          <>
            {panel && <View style={[styles.below, panel === 'Stories' && styles.tall]}>{panels[panel]}</View>}
            <PanelTabs open={panel} onOpen={setPanel} />
          </>
        )}
      </View>
    </OsKeyboardAvoidingView>
  );
}

const panel = { backgroundColor: palette.neutral[900], borderColor: palette.neutral[800] };

const styles = StyleSheet.create({
  page: { flex: 1 },
  sideBySide: { flexDirection: 'row' },
  tree: { ...panel, width: 280, borderRightWidth: 1 },
  side: { ...panel, width: 320, borderLeftWidth: 1 },
  below: { ...panel, height: '42%', borderTopWidth: 1 },
  tall: { height: '75%' },
});
