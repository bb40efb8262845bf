import { readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const Folder = '/_expo/static/js/web';
const SharedTag = /<script src="([^"]+\/__common-[^"]+)" defer><\/script>/;
/** Their scripts load only when opened. A script is named after the file that `import()` names. */
const DeveloperTools = /^(Catalogue|devScreens)/;

/**
 * Expo puts what two later scripts share into one more, and has the page start with it. This takes it out of
 * the start and lists the later scripts in the page, for `src/platform/laterScripts`.
 */
export function listLaterScripts(dist) {
  const page = join(dist, 'index.html');
  const html = readFileSync(page, 'utf8');
  if (html.includes('name="later-scripts"')) return;
  const [sharedTag = '', shared = ''] = SharedTag.exec(html) ?? [];
  const start = html.replace(sharedTag, '');
  const later = readdirSync(join(dist, Folder))
    .filter((name) => name.endsWith('.js') && !start.includes(name) && !DeveloperTools.test(name))
    .map((name) => `${Folder}/${name}`);
  const lists = `<meta name="shared-script" content="${shared}"><meta name="later-scripts" content="${later.join(' ')}">`;
  writeFileSync(page, start.replace('</head>', `${lists}</head>`));
}
