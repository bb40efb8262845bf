/*
 * Frames the editor screen: the header on top, and below it the main panel with the settings and
 * lyrics beside it. It reads the store it is given and loads nothing itself. Its one piece of
 * state is the open side panel, kept here because the header's toggles and the panel view both
 * need it.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, GenericErrorView, Loading, palette, SidePanelView, spacing } from '#/designsystem';
import { EditorView } from './EditorView';
import { SidePanelType } from './SidePanelType';
import { StudioEditorHeader } from './StudioEditorHeader';
import type { StudioEditorScreenStore } from './useStudioEditorScreenStore';

type Props = {
  store: StudioEditorScreenStore;
  /**
   * Panels come in as ready elements, so the real screen can pass connected ones and the stories
   * can pass mocks.
   */
  settingsPanelComponent: ReactNode;
  lyricsPanelComponent: ReactNode;
};

/**
 * The order matters: an error is shown even if progress is still set. Loaded means `undefined`,
 * not 1, so a progress of 0 counts as loading.
 */
function MainContent({ store }: Pick<Props, 'store'>) {
  const { error, loadingProgress } = store.state;
  if (error) return <GenericErrorView />;
  if (loadingProgress === undefined) return <EditorView store={store} />;
  // Progress is a fraction: 0.456 shows as 46%.
  return (
    <View style={styles.loading}>
      <Loading text={`Loading editor - ${Math.round(loadingProgress * 100)}%`} style={styles.spinner} />
      <Button
        title="Cancel"
        variant="ghost"
        size="sm"
        isRounded
        onPress={store.actions.cancelProjectLoading}
      />
    </View>
  );
}

export function StudioEditorScreenTemplate({ store, settingsPanelComponent, lyricsPanelComponent }: Props) {
  // Pressing the open panel's toggle closes it, and pressing the other one switches: from
  // Settings, "Lyrics" gives Lyrics, and "Lyrics" again gives undefined.
  const [activeSidePanel, setActiveSidePanel] = useState<SidePanelType>();
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <StudioEditorHeader
        store={store}
        isCloseIcon={store.state.isScreenRoot}
        activeSidePanel={activeSidePanel}
        onTogglePanel={(name) => setActiveSidePanel((active) => (active === name ? undefined : name))}
      />
      <SidePanelView
        widthFactor={0.3}
        minWidth={370}
        activeSidePanel={activeSidePanel}
        onCloseSidePanel={() => setActiveSidePanel(undefined)}
      >
        <SidePanelView.MainPanel style={styles.panel}>
          <MainContent store={store} />
        </SidePanelView.MainPanel>
        <SidePanelView.SidePanel name={SidePanelType.Settings} title="Settings" style={styles.panel}>
          {settingsPanelComponent}
        </SidePanelView.SidePanel>
        <SidePanelView.SidePanel name={SidePanelType.Lyrics} title="Lyrics" style={styles.panel}>
          {lyricsPanelComponent}
        </SidePanelView.SidePanel>
      </SidePanelView>
    </SafeAreaView>
  );
}

/**
 * The spinner's flex values keep it from taking the free space, so that it and the Cancel button
 * stay together in the centre.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch', backgroundColor: palette.neutral[1000] },
  panel: { paddingHorizontal: spacing.xs },
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.lg,
    paddingVertical: spacing.md,
  },
  spinner: { flexGrow: 0, flexBasis: 'auto', padding: 0 },
});
