import type { ReactNode } from 'react';

import { useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

export function NoSearchResults({ query }: { query: string }): ReactNode {
  const { t } = useLocale();
  const ContentCard = useOrganism('ContentCard');
  const styles = useOrganismStyles('alphabeticalSearchStylesCreator');

  return (
    <ContentCard
      testID="contentCard"
      title={t('no_search_results.title')}
      containerStyle={styles.noResultsCard}
    >
      <Text style={styles.noResults}>
        {t('no_search_results.text')} <Text style={styles.match}>‘{query}’</Text>
      </Text>
    </ContentCard>
  );
}
