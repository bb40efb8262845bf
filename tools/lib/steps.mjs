import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { listLaterScripts } from './laterScripts.mjs';
import { bin, fail, requireNode, root, run } from './shell.mjs';

function filesOf(path) {
  const full = join(root, path);
  if (!existsSync(full)) return [];
  if (!statSync(full).isDirectory()) return [full];
  return readdirSync(full, { recursive: true })
    .map((name) => join(full, name))
    .filter((file) => statSync(file).isFile());
}

function fingerprint(files) {
  const hash = createHash('sha1');
  for (const file of files.sort()) hash.update(relative(root, file)).update(readFileSync(file));
  return hash.digest('hex');
}

/** Runs a command unless its inputs are what they were at its last success. */
async function step(title, { stamp, inputs, output = stamp }, command, args, env = {}) {
  const stampFile = join(root, stamp);
  const current = fingerprint(inputs) + Object.keys(env).join();
  const isDone = existsSync(stampFile) && existsSync(join(root, output));
  if (isDone && readFileSync(stampFile, 'utf8') === current) return;

  console.log(`${title}…`);
  rmSync(stampFile, { force: true });
  const result = await run(command, args, { capture: true, env });
  if (!result.ok) fail(`${result.output}\n${title} failed.`);
  mkdirSync(dirname(stampFile), { recursive: true });
  writeFileSync(stampFile, current);
}

/** Installs and generates: after this, everything can be type-checked, tested and bundled. */
export async function prepare() {
  requireNode();
  await step(
    'Installing packages',
    { stamp: 'node_modules/.installed', inputs: filesOf('package-lock.json') },
    'npm',
    ['ci', '--no-audit', '--no-fund'],
  );
  const inputs = [
    ...['schema', 'src'].flatMap(filesOf).filter((file) => file.endsWith('.graphql')),
    ...['tools/generate.mts', 'service/src/deployment.ts', 'package-lock.json'].flatMap(filesOf),
    ...['service/src/features/webapp/browser', 'src/webPages', 'src/identity/webview/protocol.ts'].flatMap(
      filesOf,
    ),
  ];
  await step(
    'Generating types from the schema',
    { stamp: '.build/generated', inputs, output: 'src/identity/schema.generated.ts' },
    'node',
    ['--import', 'tsx', 'tools/generate.mts'],
  );
}

// Takes a sixth off the first script, and most of the build's time.
const TreeShaking = {
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
};

export async function buildWeb({ isQuick = false } = {}) {
  const inputs = [
    'src',
    'assets',
    'public',
    'index.ts',
    'app.config.ts',
    'babel.config.js',
    'metro.config.js',
    'packages/models/src',
    'tools/babel',
    'tools/metro',
    'package-lock.json',
  ]
    .flatMap(filesOf)
    .filter((file) => !/\.test\.tsx?$/.test(file));
  await step(
    'Building for the browser',
    { stamp: '.build/web', inputs, output: 'dist/index.html' },
    bin('expo'),
    ['export', '--platform=web', '--output-dir=dist'],
    isQuick ? {} : TreeShaking,
  );
  listLaterScripts(join(root, 'dist'));
}
