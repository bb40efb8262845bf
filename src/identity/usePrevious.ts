import { useState } from 'react';

/** What `value` was before its last change. */
export function usePrevious<Value>(value: Value) {
  const [seen, setSeen] = useState<{ current: Value; previous?: Value }>({ current: value });
  if (!Object.is(seen.current, value)) setSeen({ current: value, previous: seen.current });
  return seen.previous;
}
