import { useEffect, useEffectEvent, useRef } from 'react';
import { Loading, showFailure } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { getUserSignal } from '#/foundation/store';
import { useLeaveScreen } from '../newMessage/useLeaveScreen';

type Props = {
  text: string;
  /** Does what the invitation asks for, and gives the id of the channel that it leads to. */
  follow: () => Promise<string>;
  failureToast: string;
  logFailure: (error: unknown) => void;
};

/** Follows an invitation once, and then gives way to its channel, or to the Messages tab when that fails. */
export function Transit({ text, follow, failureToast, logFailure }: Props) {
  const leave = useLeaveScreen();
  const hasStarted = useRef(false);

  const start = useEffectEvent(() => {
    const member = getUserSignal();
    follow().then(
      (channelId) => leave((navigation) => navigation.popTo(ScreenName.MessagesChannel, { channelId })),
      (error: unknown) => {
        if (member.aborted) return;
        logFailure(error);
        showFailure(failureToast);
        leave(() => navigate(ScreenName.Home, { screen: ScreenName.Messages }));
      },
    );
  });
  useEffect(() => {
    if (!hasStarted.current) start();
    hasStarted.current = true;
  }, []);

  return <Loading text={text} />;
}
