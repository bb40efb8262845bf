import { useRef, useState } from 'react';
import { MasteringIntensity, MasteringStyle } from '#/identity/schema.generated';
import type { PreviewData } from './previewSounds';
import { usePreviewABPlayer, type Choices } from './usePreviewABPlayer';

const FirstChoices: Choices = {
  isVolumeMatchChecked: false,
  selectedType: 'Master',
  selectedStyle: MasteringStyle.Ps2,
  selectedLoudness: MasteringIntensity.Medium,
};

export function usePreviewABPlayerView({ asset, previews }: PreviewData) {
  const [choices, setChoices] = useState(FirstChoices);
  // The three controls report their defaults in one go, before any redraw.
  const latest = useRef(FirstChoices);
  const { listenAtOnce, ...player } = usePreviewABPlayer({ previewSounds: previews, ...choices });

  function choose(change: Partial<Choices>) {
    latest.current = { ...latest.current, ...change };
    listenAtOnce(latest.current);
    setChoices(latest.current);
  }

  const existingMaster = asset.assetMastersInfo.find(
    (master) => master?.style === choices.selectedStyle && master.intensity === choices.selectedLoudness,
  );

  return {
    ...player,
    ...choices,
    assetVersionId: existingMaster?.versionId ?? undefined,
    setIsVolumeMatchChecked: (isVolumeMatchChecked: boolean) => choose({ isVolumeMatchChecked }),
    setSelectedType: (selectedType: Choices['selectedType']) => choose({ selectedType }),
    handleSelectStyle: (selectedStyle: MasteringStyle) => choose({ selectedStyle }),
    handleSelectLoudness: (selectedLoudness: MasteringIntensity) => choose({ selectedLoudness }),
  };
}
