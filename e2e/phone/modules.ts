/*
 * Decides what the script finds when it asks for a native module. The Android sources of the
 * installed packages are read once, on import; they tell which Expo modules exist, what these
 * offer, and whether the answers still fit. createModules then builds a module on its first
 * request, keeps it for later ones, and collects what went without an answer.
 */
import { existsSync, readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { SharedObject } from './expo';

export type Native = Record<string, unknown>;

const Root = join(import.meta.dirname, '../..');

const packagesIn = (folder: string): string[] =>
  readdirSync(join(Root, folder))
    .flatMap((name) =>
      name.startsWith('@') ? packagesIn(join(folder, name)) : join(Root, folder, name, 'android/src/main'),
    )
    .filter(existsSync);

const textOf = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.(kt|java)$/.test(name))
    .map((name) => readFileSync(join(folder, name), 'utf8'))
    .join('\n');

/** The Kotlin and Java of each package, our own among them: it tells what a phone really has. */
const nativeCode = ['modules', 'node_modules'].flatMap(packagesIn).map(textOf);

/**
 * A module found nowhere is kept as undefined, which is why `has` and not `get` tells whether the
 * search was done.
 */
const sources = new Map<string, string | undefined>();
function sourceOf(module: string) {
  const declarations = [`Name("${module}"`, `NAME = "${module}"`];
  if (!sources.has(module))
    sources.set(
      module,
      nativeCode.find((text) => declarations.some((each) => text.includes(each))),
    );
  return sources.get(module);
}

/**
 * Never settles, so code that awaits an unanswered call simply stays there, with neither a made-up
 * value nor an error.
 */
const Forever = new Promise(() => {});
/** Without an answer, each has its default. */
const Flags = 'NativeReactNativeFeatureFlagsCxx';

const namesIn = (source: string, pattern: RegExp) => [...source.matchAll(pattern)].map(([, name]) => name!);

function assertUpToDate(answers: Record<string, Native>) {
  for (const [name, known] of Object.entries(answers)) {
    // For a module without known source the chain gives undefined, which isn't false, so its
    // members pass unchecked.
    const gone = Object.keys(known).find((member) => sourceOf(name)?.includes(member) === false);
    if (gone)
      throw new Error(
        `The stand-in for ${name} in answers.ts is out of date: its native code has no "${gone}"`,
      );
  }
}

/** Calls without an answer of their own are taken silently. */
export function createModules(answers: Record<string, Native>) {
  assertUpToDate(answers);
  const modules = new Map<string, Native | null>();
  const unanswered = new Set<string>();

  // Notes the call when it is made, not when the function is merely looked up.
  const silent = (call: string, answer?: object) => () => {
    unanswered.add(call);
    return answer;
  };

  const anything = (name: string, answer?: object) =>
    new Proxy(answers[name] ?? {}, {
      // An invented `then` would make the module look like a promise, and awaiting it would hang.
      // Other invented members are stored, so that a second read gives the same function.
      get: (known, member) =>
        member in known || typeof member === 'symbol' || member === 'then'
          ? Reflect.get(known, member)
          : (known[member] = silent(`${name}.${member}`, member === 'getConstants' ? {} : answer)),
    });

  // Source decides: without it the result is null, even if the answers have an entry.
  function expoModule(name: string): Native | null {
    const source = sourceOf(name);
    if (!source) return null;
    // Matches the end of AsyncFunction("load") as well as Function("load"), and both give load.
    const functions = namesIn(source, /Function(?:<.+>)?\("(\w+)"/g);
    const classes = namesIn(source, /\bClass\("?(\w+)/g);
    return Object.assign(new SharedObject(), {
      ...Object.fromEntries(functions.map((each) => [each, silent(`${name}.${each}`, Forever)])),
      ...Object.fromEntries(classes.map((each) => [each, SharedObject])),
      ...answers[name],
    });
  }

  function remember(name: string, make: () => Native | null) {
    if (!modules.has(name)) modules.set(name, make());
    if (!modules.get(name)) unanswered.add(name);
    return modules.get(name);
  }

  return {
    unanswered,
    anything,
    expo: (name: string) => remember(name, () => expoModule(name)),
    reactNative: (name: string) =>
      remember(name, () => (answers[name] ? anything(name, name === Flags ? undefined : Forever) : null)),
  };
}
