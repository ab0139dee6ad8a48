/*
 * Shows the button on an order card that starts writing a review. While loading, the button stays
 * in place but is disabled, and a loader covers it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface OrderCardWriteReviewSectionProps {
  onWriteReviewPress: () => void;
  /**
   * Left out, it counts as not loading.
   */
  loading?: boolean;
  testID?: string;
}

/**
 * The loader is positioned absolutely with a width of 100%, so the container takes its size from
 * the button alone. Rendering the loader in place of the button would leave it nothing to cover.
 */
export function OrderCardWriteReviewSection({
  onWriteReviewPress,
  loading,
  testID,
}: OrderCardWriteReviewSectionProps): ReactNode {
  const { t } = useLocale();
  const Button = useAtom('Button');
  const RectangleLoader = useAtom('RectangleLoader');
  const styles = useOrganismStyles('orderCardWriteReviewSectionStylesCreator');

  return (
    <View testID={testID} style={styles.container}>
      <Button
        testID={composeTestID(testID, 'button')}
        type="secondary"
        size="small"
        text={t('orderSummary.writeReview')}
        disabled={loading}
        onPress={onWriteReviewPress}
      />
      {loading && <RectangleLoader width="100%" height={32} style={styles.loader} />}
    </View>
  );
}
