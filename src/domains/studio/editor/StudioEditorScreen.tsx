import type { ScreenProps } from '#/foundation/navigation';
import { StudioLyricsPanel } from '../panels/lyrics/StudioLyricsPanel';
import { StudioSettingsPanel } from '../panels/settings/StudioSettingsPanel';
import { StudioEditorScreenTemplate } from './StudioEditorScreenTemplate';
import { useStudioEditorScreenStore } from './useStudioEditorScreenStore';

function Editor({ projectId }: { projectId: string }) {
  const store = useStudioEditorScreenStore({ projectId });
  return (
    <StudioEditorScreenTemplate
      store={store}
      settingsPanelComponent={<StudioSettingsPanel projectId={projectId} />}
      lyricsPanelComponent={<StudioLyricsPanel lyrics={store.state.project?.content.lyrics} />}
    />
  );
}

/** A route that is given another project begins anew, or that project would get this one's tracks. */
export const StudioEditorScreen = ({ route: { params } }: ScreenProps<'StudioEditor'>) => (
  <Editor key={params.id} projectId={params.id} />
);
