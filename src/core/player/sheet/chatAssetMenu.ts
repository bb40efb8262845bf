import { createStore } from '#/foundation/store';
import type { ItemMenus } from './MenuIcon';

type Menu = Pick<ItemMenus, 'displayActionSheetForAsset'>;

const [store, useMenu] = createStore<Menu>('chatAssetMenuStore', {});

/** The library mounts the player sheet and knows nothing of the chat, which hands its menu in here. */
export const offerChatAssetMenu = (displayActionSheetForAsset: Menu['displayActionSheetForAsset']) =>
  store.set('offerChatAssetMenu', { displayActionSheetForAsset });

export const useChatAssetMenu = () => useMenu((menu) => menu);
