import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { bin, fail, run } from './shell.mjs';

const Names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];

const onPath = (names) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync);

async function playwrightsOwn() {
  const { chromium } = await import('@playwright/test');
  const executablePath = chromium.executablePath();
  try {
    await (await chromium.launch({ executablePath })).close();
    return executablePath;
  } catch {
    return undefined;
  }
}

async function install() {
  console.log('Getting Chromium for the browser journeys…');
  const quietly = async (command, ...args) => (await run(command, args, { capture: true })).ok;
  if (process.getuid?.() === 0 && onPath(['apt-get'])) {
    await quietly('apt-get', 'update');
    if (await quietly('apt-get', 'install', '-y', '--no-install-recommends', 'chromium'))
      return onPath(Names);
  }
  await quietly(bin('playwright'), 'install', '--no-shell', 'chromium');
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
