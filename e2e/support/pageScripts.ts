// These functions run in the page, before the app does.

import type { DeviceSettings } from '@framework/platform/standIns/state';

declare global {
  function reportRawKey(key: string): void;
}

interface Installation {
  origin: string;
  settings: Record<string, string>;
  storage: Record<string, string>;
  device?: Partial<DeviceSettings>;
}

export function install({ origin, settings, storage, device }: Installation) {
  if (location.origin !== origin) return;
  globalThis.buildConfigOverrides = settings;
  globalThis.devicePreset = device;

  // Once only: after a restart the app must find what it stored itself.
  if (localStorage.getItem('installed')) return;
  for (const [key, value] of Object.entries({ ...storage, installed: 'yes' })) {
    localStorage.setItem(key, value);
  }
}

export function watchForRawKeys(groups: string[]) {
  if (window !== window.top) return;
  const rawKey = new RegExp(
    `(?:^|\\s)((?:${groups.join('|')})(?:\\.[\\w-]+)+)(?:$|\\s)|(\\{\\{\\w+\\}\\})|&#?\\w+;`,
  );

  const inspect = (node: Node) => {
    const texts = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
    for (let text: Node | null = node; text; text = texts.nextNode()) {
      if (!(text instanceof Text) || text.parentElement?.closest('script, style')) continue;
      const found = rawKey.exec(text.data);
      if (found) reportRawKey(found[0].trim());
    }
  };

  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      if (type === 'characterData') inspect(target);
      addedNodes.forEach(inspect);
    }
  }).observe(document, { subtree: true, childList: true, characterData: true });
}

/**
 * A press that follows another in its place within half a second counts as the second of a double press, and
 * a script is quick enough for that. So each `click` sets the clock forward, but the second of a `dblclick`.
 */
export function paceRepeatedPresses() {
  let ahead = 0;
  let paced: typeof Date.now;
  const pace = ({ detail }: MouseEvent) => {
    if (detail > 1) return;
    ahead += 500;
    // Not before the first click, as a test may give the page a clock of its own.
    if (Date.now === paced) return;
    const { now } = Date;
    paced = Date.now = () => now() + ahead;
  };
  addEventListener('mousedown', pace, { capture: true });
}

/** As a phone does whose owner has set large texts. */
export function enlargeTexts() {
  const insert = CSSStyleSheet.prototype.insertRule;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    const enlarged = rule.replace(
      /(font-size|line-height):\s*([\d.]+)px/g,
      (_, name: string, size: string) => `${name}:${Number(size) * 1.3}px`,
    );
    return insert.call(this, enlarged, index);
  };
}
