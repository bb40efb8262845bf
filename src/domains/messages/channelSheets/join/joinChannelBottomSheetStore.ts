import { BottomSheetKeys, createSheetStore } from '#/designsystem';
import { createStore } from '#/foundation/store';

type JoinChannelData = {
  channelName?: string;
  description?: string;
  coverUrl?: string;
  owner: { name?: string; avatarUrl?: string };
  onPress: () => unknown;
};

export const [joinChannelBottomSheetStore, useJoinChannelBottomSheetStore] =
  createSheetStore<JoinChannelData>('joinChannelBottomSheetStore', BottomSheetKeys.JOIN_CHANNEL, {
    keepsData: true,
  });

export const openJoinChannelBottomSheet = ({ data }: { data: JoinChannelData }) =>
  joinChannelBottomSheetStore.open(data);

export const closeJoinChannelBottomSheet = joinChannelBottomSheetStore.close;

type Refetches = Partial<
  Record<'refetchChannelRecommendations' | 'refetchChannelsList', () => Promise<unknown>>
>;

/** What the messenger's lists do to catch up with a join. Neither rejects. */
export const [joinRefetchStore] = createStore<Refetches>('joinRefetchStore', {});

export function registerRefetch(refetch: Refetches) {
  joinRefetchStore.set('register', refetch);
}

export function refetchAfterJoining() {
  const { refetchChannelRecommendations, refetchChannelsList } = joinRefetchStore.getState();
  void refetchChannelRecommendations?.();
  void refetchChannelsList?.();
}
