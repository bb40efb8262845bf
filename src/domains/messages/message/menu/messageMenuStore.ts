/*
 * Creates the store through which a message list opens the menu and the hook through which the
 * menu reads what to show.
 */
import { BottomSheetKeys, createSheetStore, type IconComponent } from '#/designsystem';
import type { ChatMessage } from '../../client/types';

/**
 * The title is also the row's React key, so it must be unique within a menu.
 */
export type MenuEntry = { title: string; Icon: IconComponent; isDestructive?: boolean; action(): unknown };

export type MessageMenuData = {
  message: ChatMessage;
  /** Without them the menu lists who has reacted. */
  entries?: MenuEntry[];
  currentUserId: string | undefined;
  /**
   * Left out for a member who can't write; the menu then has no picker.
   */
  onReact?: (type: string) => void;
};

export const [messageMenuStore, useMessageMenuSheet] = createSheetStore<MessageMenuData>(
  'messageMenuStore',
  BottomSheetKeys.MESSAGE_MENU,
);
