/*
 * Covers the page with a spinner while the app restarts. `show` keeps the colour in
 * `sessionStorage`, which outlives a reload, so `resume` can redraw the cover on the new page
 * until `hide` clears both.
 */
import type { RestartLoader } from '../restart';
import { createElement } from './dom';

const COLOR_KEY = 'restartLoaderColor';
let overlay: HTMLElement | undefined;

function cover(color: string) {
  // A second call replaces the cover instead of stacking another that `hide` could not reach.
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
  // The border names no colour of its own and takes this one.
  spinner.style.color = color;
  spinner.animate({ rotate: ['0turn', '1turn'] }, { duration: 900, iterations: Infinity });
  overlay.append(spinner);
  document.body.append(overlay);
}

export const restartOverlay = {
  async show(color: string) {
    sessionStorage.setItem(COLOR_KEY, color);
    cover(color);
  },
  hide() {
    sessionStorage.removeItem(COLOR_KEY);
    overlay?.remove();
  },
  /** Covers the page again after the reload of a restart. */
  resume() {
    const color = sessionStorage.getItem(COLOR_KEY);
    if (color) cover(color);
  },
} satisfies RestartLoader & { resume(): void };
