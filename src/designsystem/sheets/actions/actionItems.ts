import type { StyleProp, ViewStyle } from 'react-native';
import type { IconComponent } from '../../icons';

/** What an action may answer to change its row until the sheet closes. */
export type ActionLook = { Icon?: IconComponent; text?: string };
type ActionResult = ActionLook | boolean | void;

/** Never closes the sheet by itself: an action that leaves the menu dismisses it, or opens another sheet. */
export type ActionHandler = () => ActionResult | Promise<ActionResult>;

type DividerActionItem = { isDivider: true };
type HeaderActionItem = { isHeader: true; item: object };
export type CTAActionItem = {
  isCTA: true;
  text: string;
  Icon?: IconComponent;
  onPress: ActionHandler;
  isDisabled?: boolean;
};
export type PlainActionItem = {
  text: string;
  Icon: IconComponent;
  onPress?: ActionHandler;
  subtext?: string;
  badgeText?: string;
  iconSize?: number;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};
export type ActionItem = DividerActionItem | HeaderActionItem | CTAActionItem | PlainActionItem;

export const isDividerTypeGuard = (item: ActionItem): item is DividerActionItem =>
  'isDivider' in item && item.isDivider;
export const isHeaderTypeGuard = (item: ActionItem): item is HeaderActionItem =>
  'isHeader' in item && item.isHeader;
export const isCTATypeGuard = (item: ActionItem): item is CTAActionItem => 'isCTA' in item && item.isCTA;

export const useBottomActionSheetItems = (items: readonly ActionItem[]) => ({
  headerItem: items.findLast(isHeaderTypeGuard)?.item,
  itemsWithoutHeader: items.filter((item) => !isHeaderTypeGuard(item)),
});
