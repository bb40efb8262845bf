import { readdirSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';

const Domains = join(__dirname, '../../src/domains');

/** For each folder of the domain, the other folders that it imports from. */
function usesIn(domain: string) {
  const entries = readdirSync(join(Domains, domain), { withFileTypes: true });
  const uses = new Map(
    entries.filter((entry) => entry.isDirectory()).map(({ name }) => [name, new Set<string>()]),
  );
  const files = readdirSync(join(Domains, domain), { recursive: true }).map((path) =>
    String(path).replaceAll('\\', '/'),
  );
  for (const file of files.filter((path) => /\.tsx?$/.test(path) && !/stories|\.test\./.test(path))) {
    const own = file.split('/')[0]!;
    for (const [, source] of readFileSync(join(Domains, domain, file), 'utf8').matchAll(
      /from '(\.[^']*)'/g,
    )) {
      const other = posix.join(posix.dirname(file), source!).split('/')[0]!;
      if (other !== own && uses.has(other)) uses.get(own)?.add(other);
    }
  }
  return uses;
}

function findCircle(uses: Map<string, Set<string>>) {
  const cleared = new Set<string>();
  function follow(folder: string, path: string[]): string | undefined {
    if (path.includes(folder)) return [...path.slice(path.indexOf(folder)), folder].join(' → ');
    if (cleared.has(folder)) return undefined;
    for (const next of uses.get(folder)!) {
      const circle = follow(next, [...path, folder]);
      if (circle) return circle;
    }
    cleared.add(folder);
    return undefined;
  }
  return [...uses.keys()].map((folder) => follow(folder, [])).find(Boolean);
}

test.each(readdirSync(Domains))('the folders of %s use each other in one direction', (domain) => {
  expect(findCircle(usesIn(domain))).toBeUndefined();
});
