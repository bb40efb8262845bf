import { useEffect, useState } from 'react';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { useCloseModal } from '../useCloseModal';
import type { PurchaseFormat } from './formatTexts';
import { useCreateNewMaster } from './useCreateNewMaster';
import { useLoadPurchaseFormats, type MasterSetup } from './useLoadPurchaseFormats';

const DoubleTapMs = 500;

/** "Continue" comes to lie where "Create master" was, so the second half of a double tap would spend a credit. */
function useIsArriving() {
  const [isArriving, setIsArriving] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsArriving(false), DoubleTapMs);
    return () => clearTimeout(timer);
  }, []);
  return isArriving;
}

export function useChooseFormatScreen(setup: MasterSetup) {
  const { isLoading, gqlError, purchaseFormats, defaultPurchaseFormat } = useLoadPurchaseFormats(setup);
  const { isLoading: isSubmitting, createNewMaster } = useCreateNewMaster();
  const [chosenFormat, onSelectFormat] = useState<PurchaseFormat>();
  const isArriving = useIsArriving();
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
    isBusy: isLoading || isArriving || isSubmitting,
    onSelectFormat,
    handleOnChooseFormat,
  };
}

export type ChooseFormatState = ReturnType<typeof useChooseFormatScreen>;
