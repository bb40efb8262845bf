import { setTimeout as pause } from 'node:timers/promises';
import { firstOf, Screens, type Screen } from '../everyScreen/screens';
import { handOn } from './hand';
import type { Phone } from './phone';
import { test } from './test';

const isWithinReach = ({ needsDevBuild, isWebPage }: Screen) => !needsDevBuild && !isWebPage;

async function goTo(phone: Phone, { way, sign }: Screen) {
  const hand = handOn(phone);
  if (way) {
    await goTo(phone, way.from);
    await way.go(hand, phone.service);
  }
  await hand.see(sign);
}

for (const screen of Screens.filter(isWithinReach))
  test(screen.name, async ({ openOnPhone }) => {
    const phone = await openOnPhone(firstOf(screen).address!, screen.userId);
    phone.service.control.addStudioProject({ name: 'Sketch', seconds: 8 });
    await goTo(phone, screen);
    // Some work begins only when a screen has been drawn.
    await pause(500);
  });
