import type { AlertButton, ShowAlert } from './alerts';
import { onBackPress } from './browserBack.web';
import { direction } from './direction';
import { createElement } from './standIns/dom';

const buttonColors = { default: '#1a1a1a', cancel: '#6b6b6b', destructive: '#b3261e' };

export const showAlert: ShowAlert = (title, message, buttons) => {
  const dialog = createElement(
    'dialog',
    `width:300px;max-width:80vw;box-sizing:border-box;padding:24px 24px 12px;border:0;outline:0;
     border-radius:16px;box-shadow:0 12px 40px #0004;font:15px/1.45 system-ui,sans-serif`,
  );
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || (message ?? ''));
  // As on a phone, an alert must be answered: Escape may not close it, nor Back leave the screen below.
  dialog.setAttribute('closedby', 'none');
  const freeBack = onBackPress(() => {});
  dialog.addEventListener('close', () => {
    freeBack();
    dialog.remove();
  });
  // For browsers that don't know `closedby`. This alone would not do, as a second Escape gets past it.
  dialog.addEventListener('cancel', (event) => event.preventDefault());

  const createButton = ({ text, style = 'default', onPress }: AlertButton) => {
    const button = createElement(
      'button',
      `padding:12px;border:0;background:none;font:inherit;font-weight:600;cursor:pointer;
       color:${buttonColors[style]}`,
      text,
    );
    button.addEventListener('click', () => {
      // The close event comes later, and a quick Back before it would be lost.
      freeBack();
      dialog.close();
      onPress?.();
    });
    return button;
  };

  const actions = createElement(
    'div',
    'display:flex;flex-wrap:wrap;justify-content:flex-end;margin:12px -12px 0',
  );
  const confirmation = { text: direction.isRTL() ? 'حسنًا' : 'OK' };
  actions.append(...(buttons?.length ? buttons : [confirmation]).map(createButton));

  dialog.append(createElement('div', 'font-size:18px;font-weight:600', title));
  if (message) dialog.append(createElement('p', 'margin:8px 0 0;white-space:pre-line', message));
  dialog.append(actions);
  document.body.append(dialog);
  dialog.showModal();
  // Otherwise the first button takes the focus and looks chosen.
  dialog.tabIndex = -1;
  dialog.focus();
};
