// Reach this file only through `import()`, or all of it joins the script that home waits for.
// The bag needs Formik as it opens. Evaluated here, the library does not hold up the press on the bag.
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
