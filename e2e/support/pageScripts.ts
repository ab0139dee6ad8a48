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
 * A button drops a press that follows another within half a second, which a script is quick enough
 * to do. Marking it as disabled for that long makes the next `click` wait; `dblclick` still does not.
 */
export function paceRepeatedPresses() {
  addEventListener(
    'click',
    ({ target }) => {
      const button = target instanceof Element ? target.closest('button') : null;
      if (!button) return;
      button.setAttribute('aria-disabled', 'true');
      // A button that is busy for a moment takes the mark off when it is ready again.
      const keeper = new MutationObserver(() => {
        if (!button.hasAttribute('aria-disabled')) button.setAttribute('aria-disabled', 'true');
      });
      keeper.observe(button, { attributeFilter: ['aria-disabled'] });
      const release = () => {
        keeper.disconnect();
        if (!button.disabled) button.removeAttribute('aria-disabled');
      };
      setTimeout(() => setTimeout(release, 520));
    },
    { capture: true },
  );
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
