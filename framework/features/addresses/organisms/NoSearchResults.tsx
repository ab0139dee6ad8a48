/*
 * Shows a card in place of search results, either for a search that found nothing or for one that
 * failed. Without an error, the text repeats the query in bold.
 */
import type { ReactNode } from 'react';

import { useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

interface NoSearchResultsProps {
  query: string;
  error?: ErrorTexts | null;
}

export function NoSearchResults({ query, error }: NoSearchResultsProps): ReactNode {
  const { t } = useLocale();
  const ContentCard = useOrganism('ContentCard');
  const styles = useOrganismStyles('alphabeticalSearchStylesCreator');

  // Title and text are chosen separately: an error without a text keeps its own title, but the
  // usual text with the query follows.
  return (
    <ContentCard
      testID="contentCard"
      title={error ? error.title : t('no_search_results.title')}
      containerStyle={styles.noResultsCard}
    >
      <Text style={styles.noResults}>
        {error?.text ?? (
          <>
            {t('no_search_results.text')} <Text style={styles.match}>‘{query}’</Text>
          </>
        )}
      </Text>
    </ContentCard>
  );
}
