/*
 * Turns named actions into events on the phone's views. Each action polls until a fitting view is
 * there or 30 seconds have passed, so a test needn't wait for drawing by itself.
 */
import { expect } from '@playwright/test';
import type { Hand } from '../everyScreen/screens';
import type { Phone } from './phone';
import { namesOf, withAll, type View } from './views';

type Name = string | RegExp;

const isNamed = (name: Name) => (view: View) =>
  namesOf(view).some((each) => (name instanceof RegExp ? name.test(each) : each === name));

export const canBePressed = ({ props }: View) => !!props.onClick && !props.accessibilityState?.disabled;

/** As a screen reader acts: it needs no place on the screen. */
export function handOn({ views, errors, send }: Phone): Hand & { see(sign: Name): Promise<void> } {
  const within = (message: string, act: () => boolean) =>
    expect
      .poll(
        () => {
          // Checked before each attempt, so that a failure tells what the script threw and not
          // just that a view is missing.
          if (errors.length) throw new Error(errors[0]);
          return act();
        },
        { message, timeout: 30_000, intervals: [50] },
      )
      .toBe(true);

  // A name inside the view counts too: a button that holds the text Save is found as Save. The
  // event goes out once, since the true that follows it ends the polling.
  const sendTo = (name: Name, event: string, accepts: (view: View) => boolean, payload?: object) =>
    within(`${event} to ${name}`, () => {
      // The newest screen comes last, and what holds a view comes before it.
      const view = views().findLast((each) => accepts(each) && withAll(each).some(isNamed(name)));
      if (view) send(view, event, payload);
      return !!view;
    });
  const press = (name: Name) => sendTo(name, 'topClick', canBePressed);

  return {
    press,
    async choose(opener, entry) {
      await press(opener);
      await press(entry);
    },
    pressInChat: press,
    // The whole text arrives as one change. `name` is the native component's, while `field` is
    // matched with labels and placeholders.
    write: (field, text) =>
      sendTo(field, 'topChange', ({ name }) => name === 'AndroidTextInput', { text, eventCount: 1 }),
    see: (sign) => within(`${sign} on the screen`, () => views().some(isNamed(sign))),
  };
}
