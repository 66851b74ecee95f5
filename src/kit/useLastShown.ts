import { useState } from 'react';

/** What there was last. A sheet still shows what it was opened for while it slides away. */
export function useLastShown<Value>(value: Value) {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value || last;
}
