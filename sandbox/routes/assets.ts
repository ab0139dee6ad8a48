/*
 * Serves a fixed set of files, whole or in part, so that a player can fetch a film piece by piece.
 */
import { readFile } from 'node:fs/promises';

import { createRoutes } from '../http/context.ts';

const ASSETS = { 'film.mp4': 'video/mp4', 'jquery-2.2.4.min.js': 'text/javascript' };

export const assetRoutes = createRoutes();

for (const [file, type] of Object.entries(ASSETS)) {
  assetRoutes.get(`/assets/${file}`, async (c) => {
    // Relative to the project's root, where the sandbox and the tests are started.
    const bytes = new Uint8Array(await readFile(`sandbox/assets/${file}`));
    const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' };
    // Other forms, such as "bytes=-500", do not match and get the whole file.
    const range = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '');
    if (!range) return c.body(bytes, 200, headers);

    const start = Number(range[1]);
    // The range includes its end but slice does not: 0-99 becomes slice(0, 100), which is 100
    // bytes.
    const part = bytes.slice(start, range[2] ? Number(range[2]) + 1 : undefined);
    const position = `bytes ${start}-${start + part.length - 1}/${bytes.length}`;
    return c.body(part, 206, { ...headers, 'Content-Range': position });
  });
}
