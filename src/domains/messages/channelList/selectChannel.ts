import { delayPromise } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { keyboard } from '#/platform/keyboard';
import type { Channel } from '../client/types';

const KeyboardLeavesMs = 150;

export async function keyboardAsyncDismiss() {
  const wasVisible = keyboard.isVisible();
  keyboard.dismiss();
  if (wasVisible) await delayPromise(KeyboardLeavesMs);
  return true;
}

export async function selectChannel({ id, type }: Channel) {
  await keyboardAsyncDismiss();
  if (id) navigate(ScreenName.MessagesChannel, { channelType: type, channelId: id });
  else log.warn('Channel without ID for custom channel list', EventIds.ChannelWithoutId);
}
