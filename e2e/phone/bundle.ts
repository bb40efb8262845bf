/*
 * Reads the built Android script, patches a few of its functions as text and compiles it. The
 * patch has to come first, since a compiled Script can't be changed but can be run in as many
 * contexts as needed.
 */
import { existsSync, readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';

const Folder = join(import.meta.dirname, '../../.build/android/_expo/static/js/android');

/** A phone animates in a second runtime. Here one stands for both: what is sent to the other is simply called. */
const OneRuntime = {
  'function installRNBindingsOnUIRuntime() {': 'return;',
  'function scheduleOnUI(worklet, ...args) {':
    'return void queueMicrotask(() => onUIRuntime(worklet, args));',
  'function runOnUISync(worklet, ...args) {': 'return onUIRuntime(worklet, args);',
  'function runOnUIAsync(worklet, ...args) {':
    'return Promise.resolve().then(() => onUIRuntime(worklet, args));',
  'function makeMutableNative(initial) {': 'return makeMutableWeb(initial);',
};

function withOneRuntime(source: string) {
  return Object.entries(OneRuntime).reduce((changed, [head, body]) => {
    // Without this check, replace would leave the text as it is and the fault would show up much
    // later.
    if (!changed.includes(head))
      throw new Error(`react-native-worklets or -reanimated has changed: the bundle has no "${head}".`);
    // The new body goes right behind the opening brace, so its return keeps the function's former
    // statements from being reached.
    return changed.replace(head, `${head} ${body}`);
  }, source);
}

export function loadBundle() {
  if (!existsSync(Folder)) throw new Error("The phone's bundle is missing: npm run build -- --android");
  // Takes the folder's first entry, so the script must be that one. In an empty folder the name is
  // undefined and join throws.
  const [name] = readdirSync(Folder);
  return new Script(withOneRuntime(readFileSync(join(Folder, name!), 'utf8')), { filename: 'bundle.js' });
}
