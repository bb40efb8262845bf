import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import type { Browser } from '@playwright/test';

function residentKilobytes(pid: number) {
  try {
    if (!existsSync('/proc')) return Number(execFileSync('ps', ['-o', 'rss=', '-p', String(pid)]));
    return Number(/^VmRSS:\s*(\d+)/m.exec(readFileSync(`/proc/${pid}/status`, 'utf8'))?.[1] ?? 0);
  } catch {
    // The process has ended meanwhile.
    return 0;
  }
}

/** Gives the function that ends the watch and tells the most, in megabytes, that they grew together. */
function watchGrowth(pids: number[]) {
  const megabytes = () => pids.reduce((sum, pid) => sum + residentKilobytes(pid), 0) / 1000;
  const start = megabytes();
  let peak = start;
  const timer = setInterval(() => (peak = Math.max(peak, megabytes())), 50).unref();
  return () => {
    clearInterval(timer);
    return Math.max(peak, megabytes()) - start;
  };
}

/** A page's memory lies in several of the browser's processes. The service runs in the test's own. */
export async function memoryGrowthDuring(browser: Browser, work: () => Promise<void>) {
  const { processInfo } = await (await browser.newBrowserCDPSession()).send('SystemInfo.getProcessInfo');
  const page = watchGrowth(processInfo.map(({ id }) => id));
  const service = watchGrowth([process.pid]);
  await work();
  return { page: page(), service: service() };
}
