// The history holds a spare entry for Back to use up, and never a route or its parameters. Entries
// are numbered, which tells Back from Forward.
const currentEntry = () => (typeof history.state === 'number' ? history.state : 0);
let lastEntry = 0;
const listeners = new Set<() => void>();

/** A frame whose page moves on adds an entry of its own. A spare one on top keeps Back from undoing that. */
export function addSpareEntry(): void {
  lastEntry = currentEntry() + 1;
  history.pushState(lastEntry, '');
}

export function onBackPress(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function onBrowserBack(goBack: () => boolean): () => void {
  const onPopState = () => {
    const isBack = currentEntry() < lastEntry;
    lastEntry = currentEntry();
    if (!isBack) return;
    const listener = [...listeners].at(-1);
    listener?.();
    if (listener || goBack()) addSpareEntry();
    else history.back();
  };

  lastEntry = currentEntry();
  if (!lastEntry) addSpareEntry();
  window.addEventListener('popstate', onPopState);
  return () => window.removeEventListener('popstate', onPopState);
}
