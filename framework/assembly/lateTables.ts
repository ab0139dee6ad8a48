// Reach this file only through `import()`, or all of it joins the script that home waits for.
// The bag needs this library as it opens. Evaluated here, it does not hold up that press.
import 'formik';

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
