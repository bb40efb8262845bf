/**
 * Declares the params of each messaging route and merges them into React Navigation's global list,
 * so that navigation calls are type-checked without naming a param list. Params that can come from
 * a link may arrive as text.
 */
export type MessagesChannelParams = {
  channelId: string;
  /** In the chat's spelling, "project", or in the schema's, "Project". */
  channelType?: string;
  isUserJoiningCommunityChannel?: boolean;
};

export type AssetViewerParams = {
  channelId: string;
  channelType: string;
  chatAssetId: string;
  chatAssetTitle: string;
};

export type MessengerHomeTabsParamList = { Messages: undefined };

export type MessagesAppStackParamList = {
  MessagesChannel: MessagesChannelParams;
  ProjectsSearch: undefined;
  /**
   * The value may be the text "false", which is truthy, so a plain truth test would misread it.
   */
  ChannelNewMessage: { allowInvitePhoneContacts?: boolean | string } | undefined;
  NetworkUsersList: { defaultSearchInput: string };
  PhoneContactsList: { defaultSearchInput?: string };
  AssetViewer: AssetViewerParams;
  InviteContact: { name: string; email: string; avatarUrl?: string };
  /** A link gives `doNotAutoAccept` as a text. */
  UserAcceptInvitation: { userId: string; doNotAutoAccept?: boolean | string };
  InviteUsersToProject: { projectId: string };
  RedirectProjectToChannel: { projectId: string; publicToken?: string; privateToken?: string };
  Thread: undefined;
};

export type MessagesAppStackSlideFromBottomModalParamList = {
  ImageViewer: { imageUrl: string };
  VideoViewer: { videoUrl: string };
};

/**
 * A route name used in more than one of these lists needs compatible params, or the interface
 * fails to compile.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList
      extends
        MessengerHomeTabsParamList,
        MessagesAppStackParamList,
        MessagesAppStackSlideFromBottomModalParamList {}
  }
}
