/** Keeps a web page's data as JSON for the life of its tab. */
export const SessionStorage = {
  get<Value>(key: string) {
    const text = sessionStorage.getItem(key);
    return text === null ? undefined : (JSON.parse(text) as Value);
  },
  save: (key: string, value: unknown) => sessionStorage.setItem(key, JSON.stringify(value)),
  remove: (key: string) => sessionStorage.removeItem(key),
};
