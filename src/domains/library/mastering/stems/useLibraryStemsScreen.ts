import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { InteractionSource } from '#/foundation/analytics';
import { EventIds, log } from '#/foundation/logging';
import type { StemType } from '#/identity/schema.generated';
import { useUploadLibraryFile } from '../../upload';
import { useCloseModal } from '../useCloseModal';
import { isLibraryItemParams, isNewFileParams, type StemsParams } from './stemsParams';
import { useCreateStems } from './useCreateStems';

/** The set keeps the order of choosing, which is the order in which the stems are asked for. */
function useSelectAndCreateStems() {
  const [selectedVariants, setSelectedVariants] = useState<ReadonlySet<StemType>>(new Set());
  const toggleStemVariant = (type: StemType) =>
    setSelectedVariants((selected) => {
      const next = new Set(selected);
      if (!next.delete(type)) next.add(type);
      return next;
    });
  return { selectedVariants, toggleStemVariant };
}

function trackNameOf(params?: StemsParams) {
  if (isLibraryItemParams(params)) return params.assetName;
  return isNewFileParams(params) ? params.fileName : '';
}

export function useLibraryStemsScreen(params?: StemsParams) {
  const selection = useSelectAndCreateStems();
  const { createStemsFromLibraryItem, isLoading } = useCreateStems();
  const { uploadLibraryFile } = useUploadLibraryFile();
  const closeModal = useCloseModal();
  const navigation = useNavigation();

  async function createStems() {
    // The button can still be pressed while the screen slides away.
    if (!navigation.isFocused()) return;
    const stems = [...selection.selectedVariants];
    if (isLibraryItemParams(params)) {
      await createStemsFromLibraryItem({ audioId: params.assetId, stems });
    } else if (isNewFileParams(params)) {
      void uploadLibraryFile(
        { uri: params.fileUri, size: params.fileSize, name: params.fileName, mimeType: params.fileMimeType },
        { shouldMasterAutomatically: false, interactionSource: InteractionSource.NewActionStems, stems },
      );
      closeModal();
    } else {
      log.error('Invalid route params for LibraryStemsScreen', EventIds.InputPropsError, undefined, {
        routeParams: params,
      });
    }
  }
  return { ...selection, trackName: trackNameOf(params), isLoading, createStems };
}

export type LibraryStemsState = ReturnType<typeof useLibraryStemsScreen>;
