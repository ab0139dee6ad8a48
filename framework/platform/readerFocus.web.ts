export const pressedAsOne = {};

function focusOn(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
}

/** The focus goes back only from what has come up: the shopper may have gone on to a field outside it. */
export function moveReaderTo(element: HTMLElement | null): () => void {
  const before = document.activeElement;
  if (element) element.tabIndex = -1;
  focusOn(element);

  let cover: Element | null = element;
  while (cover?.parentElement && !cover.parentElement.contains(before)) cover = cover.parentElement;
  return () => {
    if (cover?.contains(document.activeElement)) focusOn(before);
  };
}
