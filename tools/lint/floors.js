const { posix } = require('node:path');

/** From the ground up. A file may import from its own floor and from those below. */
const Floors = [
  'platform',
  'foundation',
  'designsystem',
  'identity',
  'core',
  'domains',
  'devtools',
  'shell',
  'webPages',
  'testing',
];

/** A domain may use those before it, so no two use each other. What both of two need moves down to `core`. */
const Domains = ['library', 'messages', 'distribution', 'studio', 'onboarding', 'settings'];

/** Packages that reach into the phone or the browser. What only draws (images, gradients) is free to use. */
const DevicePackage =
  /^(expo-(?!image$|linear-gradient$|video$)|@bugsnag\/|@segment\/|@react-native-(async-storage|community)\/|react-native-(onesignal|google-cast|audio-api|webview|keyboard-controller))/;

const isIn = (path, folder) => path === folder || path.startsWith(`${folder}/`);
const isStory = (path) => /\.stories(\.tsx)?$|(^|\/)stories\//.test(path);
const floorOf = (path) => Floors.findIndex((floor) => isIn(isStory(path) ? 'devtools' : path, floor));
const rankOf = (path) => Domains.findIndex((domain) => isIn(path, `domains/${domain}`));
const roomOf = (path) => path.match(/^(domains|platform)\/[^/]+/)?.[0];

/** Why `file` (a path below `src/`) may not import `source`, or nothing when it may. */
function objectionTo(file, source) {
  if (/\.test\.tsx?$/.test(file) || isIn(file, 'testing')) return undefined;
  if (DevicePackage.test(source) && !isIn(file, 'platform')) {
    return `Reach ${source} through a folder of src/platform, which also has a version for the browser.`;
  }
  if (source === '@tavro/models' && floorOf(file) !== Floors.indexOf('devtools')) {
    return "The index takes every model class and mock into the phone's bundle. Import from '@tavro/models/enums/<subject>'.";
  }
  if (!/^[.#]/.test(source)) return undefined;

  const target = source.startsWith('#/') ? source.slice(2) : posix.join(posix.dirname(file), source);
  if (floorOf(target) > floorOf(file)) {
    return `${target} lies on a higher floor. Let this floor own a type or a registry, and the higher one fill it.`;
  }
  // The developer tools show a domain's insides.
  if (floorOf(file) === Floors.indexOf('devtools') && isIn(target, 'domains')) return undefined;
  if (isIn(file, 'domains') && rankOf(target) > rankOf(file)) {
    return `${roomOf(target)} may use ${roomOf(file)}, so not the other way round. Move what both need down to core.`;
  }
  const room = roomOf(target);
  if (room && room !== roomOf(file) && target !== room && target !== `${room}/types`) {
    return `Import ${room} through '#/${room}', which lists what it offers.`;
  }
  return undefined;
}

module.exports = { objectionTo };
