/**
 * Adds script elements to the page and keeps their promises on the global object, keyed by
 * address, so that separate `ScriptLoader` instances share them.
 */
type Page = { __tavroCoreLoadedScripts?: Record<string, Promise<void>> };

const insertScript = (src: string) =>
  new Promise<void>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src, async: true });
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`The script ${src} could not be loaded`));
    const first = document.querySelector('script');
    if (first) first.before(script);
    else document.head.append(script);
  });

/** Adds each script to the page once, however many loaders ask for it. */
export class ScriptLoader {
  loadScript(src: string) {
    const loaded = ((globalThis as Page).__tavroCoreLoadedScripts ??= {});
    // Stores the promise, not the outcome, so a request made during the load waits for the same
    // element.
    return (loaded[src] ??= insertScript(src));
  }

  loadScripts(sources: string[]) {
    return Promise.all(sources.map((src) => this.loadScript(src)));
  }
}
