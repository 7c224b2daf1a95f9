import { AppState } from 'react-native';

/** Calls back each time the app comes back to the front; gives the function that ends it. */
export function onForeground(listener: () => void): () => void {
  // An iPhone also says "active" after a glance at its notices, or at the face that fills in a card.
  let wasAway = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') wasAway = true;
    if (state !== 'active' || !wasAway) return;
    wasAway = false;
    listener();
  });
  return () => subscription.remove();
}
