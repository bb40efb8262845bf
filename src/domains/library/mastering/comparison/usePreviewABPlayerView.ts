import { useState } from 'react';
import { MasteringIntensity, MasteringStyle } from '#/identity/schema.generated';
import type { PreviewData, Selection } from './previewSounds';
import { usePreviewABPlayer } from './usePreviewABPlayer';

export function usePreviewABPlayerView({ asset, previews }: PreviewData) {
  const [isVolumeMatchChecked, setIsVolumeMatchChecked] = useState(false);
  const [selectedType, setSelectedType] = useState<Selection['selectedType']>('Master');
  const [selectedStyle, handleSelectStyle] = useState<MasteringStyle>(MasteringStyle.Ps2);
  const [selectedLoudness, handleSelectLoudness] = useState<MasteringIntensity>(MasteringIntensity.Medium);
  const choices = { isVolumeMatchChecked, selectedType, selectedStyle, selectedLoudness };
  const player = usePreviewABPlayer({ previewSounds: previews, ...choices });

  const existingMaster = asset.assetMastersInfo.find(
    (master) => master?.style === selectedStyle && master.intensity === selectedLoudness,
  );

  return {
    ...player,
    ...choices,
    assetVersionId: existingMaster?.versionId ?? undefined,
    setIsVolumeMatchChecked,
    setSelectedType,
    handleSelectStyle,
    handleSelectLoudness,
  };
}
