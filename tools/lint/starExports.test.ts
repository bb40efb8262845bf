import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const Source = join(__dirname, '../../src');
const read = (path: string) => readFileSync(join(Source, path), 'utf8');

// Tree shaking spells out an `export *`, and overlooks `export const [a, b] = …` as it does. Such a name is
// then undefined in the full browser build, and nowhere else.
test('names that are exported by destructuring are passed on by name', () => {
  const lost = readdirSync(Source, { recursive: true })
    .map(String)
    .filter((path) => /\.tsx?$/.test(path))
    .flatMap((path) =>
      [...read(path).matchAll(/^export \* from '(.+)';/gm)]
        .map(([, source]) => (source!.startsWith('#/') ? source!.slice(2) : join(dirname(path), source!)))
        .flatMap((target) => [`${target}.ts`, `${target}.tsx`])
        .filter((file) => existsSync(join(Source, file)) && /^export const [[{]/m.test(read(file))),
    );
  expect(lost).toEqual([]);
});
