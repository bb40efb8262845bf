import type { ChannelScope } from '../session';
import type { Typist } from '../types';

const TellEveryMs = 2500;
const PauseMs = 4000;
/** The end of somebody's typing gets lost when their network does. */
const ForgetAfterMs = 7000;

type Timer = ReturnType<typeof setTimeout>;

export function createTyping({ session, path, dispatch }: ChannelScope) {
  let told: { at: number; parentId?: string } | undefined;
  let pause: Timer | undefined;
  const expiries = new Map<string, Timer>();
  session.signal.addEventListener('abort', () =>
    [pause, ...expiries.values()].forEach((timer) => clearTimeout(timer)),
  );

  // A hint that is worth neither a second try nor a word when it fails.
  const tell = (type: 'typing.start' | 'typing.stop', parent_id?: string) =>
    void session.request('POST', `${path}/event`, { type, parent_id }).catch(() => {});

  function stopTyping() {
    clearTimeout(pause);
    if (told) tell('typing.stop', told.parentId);
    told = undefined;
  }

  function keystroke(parentId?: string) {
    clearTimeout(pause);
    pause = setTimeout(stopTyping, PauseMs);
    if (told && told.parentId === parentId && Date.now() - told.at < TellEveryMs) return;
    told = { at: Date.now(), parentId };
    tell('typing.start', parentId);
  }

  function noteTypist(typist: Typist, isTyping: boolean) {
    clearTimeout(expiries.get(typist.user.id));
    if (isTyping)
      expiries.set(
        typist.user.id,
        setTimeout(() => noteTypist(typist, false), ForgetAfterMs),
      );
    dispatch({ type: 'typingChanged', typist, isTyping });
  }

  return { keystroke, stopTyping, noteTypist };
}
