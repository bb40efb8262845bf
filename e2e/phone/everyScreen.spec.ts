/*
 * Makes a test for each screen that needs no development build and isn't a web page. The phone
 * opens at the address of the first screen, and the test walks on from there.
 */
import { setTimeout as pause } from 'node:timers/promises';
import type { TestService } from '../../service/src/testing';
import { firstOf, Screens, type Screen } from '../everyScreen/screens';
import { handOn } from './hand';
import { test } from './test';

const isWithinReach = ({ needsDevBuild, isWebPage }: Screen) => !needsDevBuild && !isWebPage;

/**
 * Goes to the earlier screen first: for A, B, C it sees A's sign, steps to B, sees B's sign, and
 * so on.
 */
async function goTo({ way, sign }: Screen, hand: ReturnType<typeof handOn>, service: TestService) {
  if (way) {
    await goTo(way.from, hand, service);
    await way.go(hand, service);
  }
  await hand.see(sign);
}

for (const screen of Screens.filter(isWithinReach))
  test(screen.name, async ({ service, openOnPhone }) => {
    service.control.addStudioProject({ name: 'Sketch', seconds: 8 });
    await goTo(screen, handOn(openOnPhone(firstOf(screen).address!, screen.userId)), service);
    // Some work begins only when a screen has been drawn.
    await pause(500);
  });
