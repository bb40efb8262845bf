import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { bin, fail, run } from './shell.mjs';

// The headless shell comes first: without a window for each journey, they take a third less time.
const Names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome-stable',
  'google-chrome',
  'chrome',
];

const onPath = (names) =>
  names
    .flatMap((name) => (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)))
    .find(existsSync);

/** Playwright finds its own browser without a path, so that is the empty text. */
async function playwrightsOwn() {
  const { chromium } = await import('@playwright/test');
  try {
    await (await chromium.launch()).close();
    return '';
  } catch {
    return undefined;
  }
}

async function install() {
  console.log('Getting Chromium for the browser journeys…');
  const quietly = async (command, ...args) => (await run(command, args, { capture: true })).ok;
  if (process.getuid?.() === 0 && onPath(['apt-get'])) {
    await quietly('apt-get', 'update');
    for (const name of ['chromium-headless-shell', 'chromium']) {
      if (await quietly('apt-get', 'install', '-y', '--no-install-recommends', name)) return onPath(Names);
    }
  }
  await quietly(bin('playwright'), 'install', '--only-shell', 'chromium');
  return playwrightsOwn();
}

export async function findChromium() {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen)
    return existsSync(chosen) ? chosen : fail(`CHROMIUM_PATH names ${chosen}, which does not exist.`);
  return (
    onPath(Names) ??
    (await playwrightsOwn()) ??
    (await install()) ??
    fail('No Chromium could be found or installed: install Chromium or Chrome, or set CHROMIUM_PATH to one.')
  );
}
