/*
 * Passes the result of `useAddressesSearchScreenLogic` straight to the template, so the two must
 * agree on their props.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function AddressesSearchScreen(): ReactNode {
  const AlphabeticalSearchTemplate = useTemplate('AlphabeticalSearchTemplate');
  const logic = useHook('useAddressesSearchScreenLogic')();

  return <AlphabeticalSearchTemplate {...logic} />;
}
