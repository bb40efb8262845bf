import { createContext, use } from 'react';
import type { ViewedAsset } from '../openChannel';

/** The asset of the viewer around a piece. `assetStore` follows the screen in front, and would redraw those beneath. */
export const ViewedAssetContext = createContext<ViewedAsset | undefined>(undefined);

export const useViewedAsset = () => use(ViewedAssetContext);
