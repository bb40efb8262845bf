/** What `promise` gives, or what `whenLate` does if that takes longer than `ms`. The work itself goes on. */
export function withinTime<Value>(promise: Promise<Value>, ms: number, whenLate: () => Value) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise((resolve) => (timer = setTimeout(resolve, ms))).then(whenLate);
  return Promise.race([promise, late]).finally(() => clearTimeout(timer));
}
