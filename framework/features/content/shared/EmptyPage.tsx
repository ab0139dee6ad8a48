/*
 * Fills a screen that has nothing to show with the ErrorView organism and translated texts,
 * without a retry.
 */
import type { ReactNode } from 'react';

import { useOrganism } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function EmptyPage(): ReactNode {
  const ErrorView = useOrganism('ErrorView');
  const { t } = useLocale();

  return <ErrorView testID="emptyPage" title={t('emptyPage.title')} text={t('emptyPage.text')} />;
}
