import type { ReactNode } from 'react';

import { useAtom, useMolecule } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useLocale } from '@framework/services/hooks';

import { useTheme } from '../../theme/useTheme';

interface FailedLoadRowProps {
  error: ErrorTexts | null;
  onTryAgainPress: () => void;
}

/** Stands in for a part that the shopper can do without, when that part could not be loaded. */
export function FailedLoadRow({ error, onTryAgainPress }: FailedLoadRowProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const ListItem = useMolecule('ListItem');
  const { t } = useLocale();
  const color = useTheme().colors.text.secondary;

  if (!error) return null;
  return (
    <ListItem
      title={error.text}
      titleStyle={{ color }}
      renderRightElement={
        <Hyperlink size="S" text={t('error_view.try_again')} onPress={onTryAgainPress} />
      }
    />
  );
}
