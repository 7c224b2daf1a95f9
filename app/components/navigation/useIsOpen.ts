import { useEffect, useRef } from 'react';

/** Whether the screen is still there, in front or not: asked after an answer that may have come too late. */
export function useIsOpen(): () => boolean {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useRef(() => isOpen.current).current;
}
