import { useState } from 'react';
import { useSelector } from 'react-redux';

import { selectShoppingCartPromoCode } from '../model/selectors';

/** The code that the bag's present one has taken the place of, which "Undo" brings back. */
export function useReplacedPromoCode() {
  const code = useSelector(selectShoppingCartPromoCode)?.code;
  const [codes, setCodes] = useState<{ present?: string; replaced?: string }>({ present: code });
  if (code?.toUpperCase() !== codes.present?.toUpperCase())
    setCodes({ present: code, replaced: codes.present });
  return codes.replaced;
}
