// Builds the browser app against the sandbox, into dist/web. `--quick` keeps it readable.
import { expo } from './expo.ts';
import { developmentSettings } from './settings.ts';

const quick = process.argv.includes('--quick') ? ['--no-minify', '--max-workers', '4'] : [];
expo(['export', '--platform', 'web', '--output-dir', 'dist/web', ...quick], developmentSettings());
console.log('Built dist/web');
