import { cpSync, existsSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bin, root, run } from './shell.mjs';

export const bundleAndroid = () =>
  run(bin('expo'), ['export', '--platform=android', '--output-dir=.build/android'], { capture: true });

/** `expo prebuild` rewrites package.json and leaves a native project behind, so it runs on a copy. */
export async function prebuildAndroid() {
  const cwd = mkdtempSync(join(tmpdir(), 'tavro-prebuild-'));
  try {
    for (const name of [
      'package.json',
      'app.config.ts',
      'deployment.generated.json',
      'assets',
      'modules',
      'plugins',
    ]) {
      if (existsSync(join(root, name))) cpSync(join(root, name), join(cwd, name), { recursive: true });
    }
    symlinkSync(join(root, 'node_modules'), join(cwd, 'node_modules'), 'junction');
    return await run(bin('expo'), ['prebuild', '--platform=android', '--no-install'], {
      capture: true,
      cwd,
      env: { CI: '1' },
    });
  } finally {
    rmSync(cwd, { recursive: true });
  }
}
