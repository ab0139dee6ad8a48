// The history holds one spare entry for Back to use up, and never a route or its parameters.
const SPARE_ENTRY = 'app';

export function onBrowserBack(goBack: () => boolean): () => void {
  const addSpareEntry = () => history.pushState(SPARE_ENTRY, '');
  const onPopState = () => {
    if (history.state === SPARE_ENTRY) return;
    if (goBack()) addSpareEntry();
    else history.back();
  };

  if (history.state !== SPARE_ENTRY) addSpareEntry();
  window.addEventListener('popstate', onPopState);
  return () => window.removeEventListener('popstate', onPopState);
}
