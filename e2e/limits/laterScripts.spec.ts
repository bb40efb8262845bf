import { readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { expect, test } from '../support/test';

const root = join(import.meta.dirname, '../..');

// A file that another later script imports as well, as a story does, moves into the shared script, and the bundler
// drops its own. Its `import()` then has nothing to load and fails.
test('every file that a domain loads later has a script of its own', () => {
  const sources = readdirSync(join(root, 'src/domains'), { recursive: true, encoding: 'utf8' }).filter(
    (path) => /(?<!\.test)\.tsx?$/.test(path),
  );
  const targets = new Set(
    sources.flatMap((path) =>
      [
        ...readFileSync(join(root, 'src/domains', path), 'utf8').matchAll(
          /(?<!typeof )import\('(\.[^']+)'\)/g,
        ),
      ].map(([, target]) => join(dirname(path), target!)),
    ),
  );
  expect(targets.size).toBeGreaterThan(0);

  const unclaimed = readdirSync(join(root, 'dist/_expo/static/js/web'));
  const withoutScript = [...targets].filter((target) => {
    const at = unclaimed.findIndex((script) => script.startsWith(`${basename(target)}-`));
    if (at >= 0) unclaimed.splice(at, 1);
    return at < 0;
  });
  expect(withoutScript).toEqual([]);
});
