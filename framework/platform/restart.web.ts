import type { RestartLoader } from './restart';
import { createElement } from './standIns/dom';

const COLOR_KEY = 'restartLoaderColor';
let overlay: HTMLElement | undefined;

function cover(color: string) {
  overlay?.remove();
  overlay = createElement(
    'div',
    'position:fixed;inset:0;z-index:9999;display:grid;place-items:center;background:#fff',
  );
  overlay.dataset.testid = 'restartLoader';
  const spinner = createElement(
    'div',
    'width:36px;height:36px;border:4px solid;border-top-color:transparent;border-radius:50%',
  );
  spinner.style.color = color;
  spinner.animate({ rotate: ['0turn', '1turn'] }, { duration: 900, iterations: Infinity });
  overlay.append(spinner);
  document.body.append(overlay);
}

const colorBeforeReload = sessionStorage.getItem(COLOR_KEY);
if (colorBeforeReload) cover(colorBeforeReload);

export const restartLoader: RestartLoader = {
  async show(color) {
    sessionStorage.setItem(COLOR_KEY, color);
    cover(color);
  },
  hide() {
    sessionStorage.removeItem(COLOR_KEY);
    overlay?.remove();
  },
};

export const restartApp = async (): Promise<void> => location.reload();
