const { posix } = require('node:path');

/** From the ground up. A file may import from its own floor and from those below. */
const Floors = [
  ['platform'],
  ['core'],
  ['designsystem'],
  ['identity'],
  ['core/player', 'core/download', 'core/components', 'core/navigators'],
  ['domains'],
  ['devtools'],
  ['shell'],
  ['testing'],
];

/** Packages that reach into the phone or the browser. What only draws (images, gradients) is free to use. */
const DevicePackage =
  /^(expo-(?!image$|linear-gradient$)|@bugsnag\/|@segment\/|@react-native-(async-storage|community)\/|react-native-(onesignal|google-cast|audio-api|webview|keyboard-controller))/;

const isIn = (path, folder) => path === folder || path.startsWith(`${folder}/`);
const floorOf = (path) => Floors.findLastIndex((folders) => folders.some((folder) => isIn(path, folder)));
const roomOf = (path) => path.match(/^(domains|platform)\/[^/]+/)?.[0];

/** Why `file` (a path below `src/`) may not import `source`, or nothing when it may. */
function objectionTo(file, source) {
  if (/\.test\.tsx?$/.test(file) || isIn(file, 'testing')) return undefined;
  if (DevicePackage.test(source) && !isIn(file, 'platform')) {
    return `Reach ${source} through a folder of src/platform, which also has a version for the browser.`;
  }
  if (!/^[.#]/.test(source)) return undefined;

  const target = source.startsWith('#/') ? source.slice(2) : posix.join(posix.dirname(file), source);
  if (floorOf(target) > floorOf(file)) {
    return `${target} lies on a higher floor. Let this floor own a type or a registry, and the higher one fill it.`;
  }
  const room = roomOf(target);
  if (room && room !== roomOf(file) && target !== room && target !== `${room}/types`) {
    return `Import ${room} through '#/${room}', which lists what it offers.`;
  }
  return undefined;
}

module.exports = { objectionTo };
