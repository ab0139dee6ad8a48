// Reach this file only through `import()`, or all of it joins the script that home waits for.
import { gatherViews } from './gatherViews';
import * as views from './views';

export const lateTables = gatherViews(Object.values(views));

export const {
  hooksMap,
  moleculesMap,
  organismsMap,
  templateMap,
  moleculesStylesMap,
  organismsStylesMap,
  templatesStylesMap,
} = lateTables;
