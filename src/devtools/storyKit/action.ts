import { createStore } from '#/foundation/store';

type RecordedAction = { id: number; name: string; values: string; count: number };

const MostEntries = 100;
const MostCharacters = 500;

export const [actionsStore, useActionsStore] = createStore('catalogueActionsStore', {
  entries: [] as RecordedAction[],
});

const isEvent = (value: object) => 'nativeEvent' in value || 'preventDefault' in value;

/** Events differ at every press and hold the whole page, so only their being one is kept. */
function describe(values: unknown[]) {
  const seen = new Set<object>();
  const text = JSON.stringify(values, (_, value: unknown) => {
    if (typeof value === 'function') return '[function]';
    if (typeof value !== 'object' || !value) return value;
    if (isEvent(value)) return '[event]';
    if (seen.has(value)) return '[repeated]';
    seen.add(value);
    return value;
  });
  return text.length > MostCharacters ? `${text.slice(0, MostCharacters)}…` : text;
}

/** Gives a handler whose calls show in the catalogue's "Actions" panel. */
export const action =
  (name: string) =>
  (...received: unknown[]) =>
    actionsStore.set('record', ({ entries }) => {
      const values = describe(received);
      const [newest, ...older] = entries;
      if (newest?.name === name && newest.values === values) {
        return { entries: [{ ...newest, count: newest.count + 1 }, ...older] };
      }
      const entry = { id: (newest?.id ?? 0) + 1, name, values, count: 1 };
      return { entries: [entry, ...entries].slice(0, MostEntries) };
    });
