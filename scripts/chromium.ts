import { existsSync } from 'node:fs';
import path from 'node:path';

import { chromium } from '@playwright/test';

// The headless shell comes first: it has no browser interface to draw, and runs the journeys faster.
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'chrome.exe',
];

export function findChromium(): string | undefined {
  const folders = String(process.env.PATH).split(path.delimiter);
  return [
    process.env.CHROMIUM_PATH,
    ...NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name))),
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    chromium.executablePath(),
  ].find((file) => file && existsSync(file));
}
