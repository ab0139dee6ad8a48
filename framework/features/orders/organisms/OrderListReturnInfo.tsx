/*
 * Shows one list row about an order's return, with the translated label joined straight to the
 * title, so no space stands between them but what the strings bring, and the description below in
 * two lines at most.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export interface OrderListReturnInfoProps {
  id: string;
  title?: string;
  description?: string;
}

export function OrderListReturnInfo({
  id,
  title = '',
  description,
}: OrderListReturnInfoProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');

  return (
    <ListItem
      testID={`OrderSummary_${id}`}
      title={t('returns') + title}
      titleVariant="bold"
      subtitle={description}
      numberOfSubTitleLines={2}
      renderLeftElement={<Icon name="Icon Left" size={24} />}
      withTopDivider
    />
  );
}
