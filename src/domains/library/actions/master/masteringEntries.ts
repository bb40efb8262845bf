/*
 * Builds the menu entries that lead to mastering, to revising a master and to stems. Each press
 * waits for closeMenu and then navigates, handing over the item's id, and for mastering and stems
 * its name too. The hooks hold no state: they return the same plain functions on each render.
 */
import { SliderOutlined, StemsOutlined } from '#/designsystem';
import type { PlainActionItem } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { MasterFilled } from '../../filters/icons';
import { navigateToMasterPreview } from '../../navigateToMasterPreview';
import { isPreviewReady } from '../../rows/isPreviewReady';
import { closeMenu } from '../closeMenu';
import type { MenuItem } from '../../types';

/**
 * The preview state changes just the label; the press leads to the same call in both cases.
 */
const getMasterBottomSheetOption = ({ id, name, previewState }: MenuItem): PlainActionItem => ({
  text: isPreviewReady(previewState) ? 'Master preview' : 'Master',
  Icon: MasterFilled,
  async onPress() {
    await closeMenu();
    navigateToMasterPreview(id, name);
  },
});

const getReviseMasterBottomSheetOption = (assetId: string): PlainActionItem => ({
  text: 'Revise master',
  Icon: SliderOutlined,
  async onPress() {
    await closeMenu();
    // The screen is named inside its stack, so the params reach the nested screen and not the
    // stack itself.
    navigate(ScreenName.ReviseMasterStack, { screen: ScreenName.ReviseMasterScreen, params: { assetId } });
  },
});

const getStemsBottomSheetOption = ({ id, name }: Pick<MenuItem, 'id' | 'name'>): PlainActionItem => ({
  text: 'Get Stems',
  badgeText: 'New',
  Icon: StemsOutlined,
  async onPress() {
    await closeMenu();
    navigate(ScreenName.LibraryStemsStack, {
      screen: ScreenName.LibraryCreateStemsScreen,
      params: { assetId: id, assetName: name },
    });
  },
});

export const useLibraryItemMasterSheet = () => ({ getMasterBottomSheetOption });
export const useLibraryItemReviseMasterSheet = () => ({ getReviseMasterBottomSheetOption });
export const useLibraryItemGetStemsSheet = () => ({ getStemsBottomSheetOption });
