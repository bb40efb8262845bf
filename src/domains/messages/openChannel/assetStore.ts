/*
 * Holds the asset being viewed and whether the viewer is open. `setAsset` and `resetAssetStore`
 * write both fields together, so the flag and the asset do not drift apart.
 */
import { ScreenLeftEvent } from '#/core/navigators';
import { appEvents } from '#/foundation/events';
import { createStore } from '#/foundation/store';
import type { ChatFileKind } from '#/identity/schema.generated';

export type ViewedAsset = {
  id: string;
  name?: string | null;
  streamUrl?: string | null;
  files?: readonly { kind: ChatFileKind; url?: string | null }[] | null;
};

/** While the asset viewer is open, the composer writes comments on its asset. */
export const [assetStore] = createStore<{ isInAssetViewer: boolean; asset?: ViewedAsset }>('useAssetStore', {
  isInAssetViewer: false,
});

export const setAsset = (asset: ViewedAsset) => assetStore.set('setAsset', { asset, isInAssetViewer: true });

export const resetAssetStore = () =>
  assetStore.set('resetUseAssetStore', { asset: undefined, isInAssetViewer: false });

// Subscribed once, when the module is loaded, so the reset works without any mounted component.
appEvents.on(ScreenLeftEvent.ResetAssetViewer, resetAssetStore);
