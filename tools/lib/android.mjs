import { cpSync, existsSync, mkdtempSync, readFileSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bin, root, run } from './shell.mjs';

/** What has no place in a release, each known by a text that stands nowhere else. */
const Stowaways = {
  'the catalogue': 'This story failed to draw',
  stories: 'Fixtures/Journeys',
  'the story kit': 'current-user-id',
  'the developer screens': 'Mismatch between number of items',
  'the model classes': 'obsoletePlanScenario',
  'the mock builders of the models': "doesn't exist for object",
};

const Bundles = join(root, '.build/android/_expo/static/js/android');
const HermesFolders = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };

/** As script, which `e2e/phone` runs. The phone gets it as bytecode, so that must come out of it too. */
export async function bundleAndroid() {
  const options = ['--platform=android', '--no-minify', '--no-bytecode', '--output-dir=.build/android'];
  const result = await run(bin('expo'), ['export', ...options], { capture: true });
  if (!result.ok) return result;
  const [name] = readdirSync(Bundles);
  const bundle = readFileSync(join(Bundles, name));
  const found = Object.keys(Stowaways).filter((each) => bundle.includes(Stowaways[each]));
  if (found.length > 0) return { ok: false, output: `The release bundle holds ${found.join(' and ')}.` };
  const hermes = join(
    root,
    'node_modules/hermes-compiler/hermesc',
    HermesFolders[process.platform],
    'hermesc',
  );
  const bytecode = join(root, '.build/android/index.hbc');
  return run(hermes, ['-w', '-emit-binary', '-out', bytecode, join(Bundles, name)], { capture: true });
}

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
