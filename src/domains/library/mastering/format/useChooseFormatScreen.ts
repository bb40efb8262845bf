import { useState } from 'react';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { useCloseModal } from '../useCloseModal';
import type { PurchaseFormat } from './formatTexts';
import { useCreateNewMaster } from './useCreateNewMaster';
import { useLoadPurchaseFormats, type MasterSetup } from './useLoadPurchaseFormats';

export function useChooseFormatScreen(setup: MasterSetup) {
  const { isLoading, gqlError, purchaseFormats, defaultPurchaseFormat } = useLoadPurchaseFormats(setup);
  const { isLoading: isSubmitting, createNewMaster } = useCreateNewMaster();
  const [chosenFormat, onSelectFormat] = useState<PurchaseFormat>();
  const closeModal = useCloseModal();
  const selectedFormat = chosenFormat ?? defaultPurchaseFormat;

  async function handleOnChooseFormat() {
    if (!selectedFormat?.token) {
      const error = new Error('Trying to choose a format without any master token - Should not be there');
      log.error('Failed to create master', EventIds.ChooseModalSubmitFailed, error, {
        assetId: setup.assetId,
        selectedFormat,
      });
      showFailure('Failed to create master');
      return;
    }
    await createNewMaster({ masterFormatToken: selectedFormat.token });
    closeModal();
  }

  return {
    isLoading,
    gqlError,
    purchaseFormats,
    selectedFormat,
    isBusy: isLoading || isSubmitting,
    onSelectFormat,
    handleOnChooseFormat,
  };
}

export type ChooseFormatState = ReturnType<typeof useChooseFormatScreen>;
