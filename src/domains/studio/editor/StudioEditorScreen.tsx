import { useEffect, useState } from 'react';
import { ScreenName, type ScreenProps } from '#/foundation/navigation';
import { useStudioNavigation } from '../components/useStudioNavigation';
import { StudioLyricsPanel } from '../panels/lyrics/StudioLyricsPanel';
import { StudioSettingsPanel } from '../panels/settings/StudioSettingsPanel';
import { StudioEditorScreenTemplate } from './StudioEditorScreenTemplate';
import { useStudioEditorScreenStore } from './useStudioEditorScreenStore';

/**
 * Opening a project while an editor lies below only gives that route another id. This turns it into leaving
 * the editor for a new one, so that unsaved work is asked about and the new project gets its own tracks.
 */
function useOwnProjectId(wantedId: string) {
  const navigation = useStudioNavigation();
  const [id] = useState(wantedId);
  useEffect(() => {
    if (wantedId === id) return;
    navigation.setParams({ id });
    navigation.replace(ScreenName.StudioEditor, { id: wantedId });
  }, [wantedId, id, navigation]);
  return id;
}

export function StudioEditorScreen({ route }: ScreenProps<'StudioEditor'>) {
  const projectId = useOwnProjectId(route.params.id);
  const store = useStudioEditorScreenStore({ projectId });
  return (
    <StudioEditorScreenTemplate
      store={store}
      settingsPanelComponent={<StudioSettingsPanel projectId={projectId} />}
      lyricsPanelComponent={<StudioLyricsPanel lyrics={store.state.project?.content.lyrics} />}
    />
  );
}
