/*
 * Makes the builds that the bench measures and works out their download sizes. Each build writes
 * to a folder of its own under `dist/bench`, and the size functions read those folders later, so a
 * build must be there first, from this run or an earlier one.
 */
import { globSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

import { expo } from '../scripts/expo.ts';
import { developmentSettings } from '../scripts/settings.ts';

export const APP = 'dist/bench/app';
export const BLANK = 'dist/bench/blank';
const ANDROID = 'dist/bench/android';

const BLANK_PAGE = `<!doctype html><meta charset="utf-8">
<div id="root" style="display:flex;height:100vh"></div><script src="index.js" defer></script>`;

export const builds = {
  app: () =>
    expo(['export', '-p', 'web', '--source-maps', '--output-dir', APP], developmentSettings()),
  // As in a release, the debug information goes to the source map and not into the bundle.
  android: () =>
    expo(
      ['export', '-p', 'android', '--source-maps', '--output-dir', ANDROID],
      developmentSettings(),
    ),
  // The command bundles the script alone, so the page that loads it is written by hand. The folder
  // comes first, because `writeFileSync` does not create one.
  blank() {
    mkdirSync(BLANK, { recursive: true });
    writeFileSync(`${BLANK}/index.html`, BLANK_PAGE);
    const files = ['--entry-file', 'bench/blank/index.tsx', '--bundle-output', `${BLANK}/index.js`];
    expo(
      ['export:embed', '--platform', 'web', '--dev', 'false', '--minify', 'true', ...files],
      developmentSettings(),
    );
  },
};

/**
 * These are decimal megabytes: files of 800,000 and 500,000 bytes make 1.3.
 */
const megabytes = (files: Buffer[]) => files.reduce((sum, { length }) => sum + length, 0) / 1e6;
const read = (pattern: string) => globSync(pattern).map((file) => readFileSync(file));

/**
 * Counted as the files lie on disk, not gzipped as the web scripts are.
 */
export const hermesSize = () => megabytes(read(`${ANDROID}/**/*.hbc`));

/** The scripts that the page itself names are the ones that home waits for. */
export function webSize() {
  // The page names its scripts from the root, so `/a.js` is read from `dist/bench/app/a.js`.
  const scripts = readFileSync(`${APP}/index.html`, 'utf8').matchAll(/<script src="([^"]+)"/g);
  return megabytes([...scripts].map(([, path]) => gzipSync(readFileSync(`${APP}${path}`))));
}
