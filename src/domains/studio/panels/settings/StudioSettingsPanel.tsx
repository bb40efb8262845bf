/*
 * Connects the settings store of one project to the template that shows it.
 */
import { StudioSettingsPanelTemplate } from './StudioSettingsPanelTemplate';
import { useStudioSettingsPanelStore } from './useStudioSettingsPanelStore';

export function StudioSettingsPanel({ projectId }: { projectId: string }) {
  return <StudioSettingsPanelTemplate store={useStudioSettingsPanelStore({ projectId })} />;
}
