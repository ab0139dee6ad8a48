export const pressedAsOne = {};

function focusOn(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
}

export function moveReaderTo(element: HTMLElement | null): () => void {
  const before = document.activeElement;
  if (element) element.tabIndex = -1;
  focusOn(element);
  return () => focusOn(before);
}
