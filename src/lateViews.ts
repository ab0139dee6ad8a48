// The entry of the second script: everything that only this file reaches is loaded after home.
import { lateTables } from '@framework/assembly/lateTables';
import { mergeOverrides } from '@framework/assembly/overrides';

import * as overridesByFeature from './overrides/late';

export const tables = lateTables;
export const overrides = mergeOverrides(Object.values(overridesByFeature));
