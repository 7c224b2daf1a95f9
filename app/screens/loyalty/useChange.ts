import { useEffect, useRef } from 'react';

/** Reacts to each new value. The one that is there at first is no news. */
export function useChange<Value>(value: Value, react: (value: Value) => void) {
  const known = useRef(value);
  useEffect(() => {
    if (known.current === value) return;
    known.current = value;
    react(value);
  });
}
