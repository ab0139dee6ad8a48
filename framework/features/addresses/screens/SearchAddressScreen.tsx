/*
 * Passes the result of `useSearchAddress` straight to the template, which does the drawing.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function SearchAddressScreen(): ReactNode {
  const SearchAddressTemplate = useTemplate('SearchAddressTemplate');
  const logic = useHook('useSearchAddress')();

  return <SearchAddressTemplate {...logic} />;
}
