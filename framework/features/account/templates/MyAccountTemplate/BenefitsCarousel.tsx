/*
 * Shows a titled row of benefit cards with a link to view them all. The benefits, the refreshing
 * flag and both press handlers come from the parent, and nothing is kept in state here. The child
 * components come from the registry, and their test IDs are built from the one passed in.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import type { Benefit } from '@framework/features/plendor/model/benefits';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { MyAccountTemplateProps } from './types';

interface BenefitsCarouselProps extends Pick<
  MyAccountTemplateProps,
  'onViewAllPress' | 'onCardPress'
> {
  /**
   * Shown as given, in this order. An empty array would still leave the title and the link on
   * screen, so the caller decides whether to mount the carousel at all.
   */
  data: Benefit[];
  refreshing: boolean;
  testID: string;
}

/**
 * Codes have to be unique within the list, as equal codes would give equal keys. The code `A1`
 * gives `img-A1`.
 */
const keyOf = ({ code }: Benefit) => `img-${code}`;

/**
 * Cards are keyed by code, but their test IDs follow the position: the first is always
 * `benefitCard0`, whichever benefit that is.
 */
export function BenefitsCarousel({
  data,
  refreshing,
  onViewAllPress,
  onCardPress,
  testID,
}: BenefitsCarouselProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const Carousel = useMolecule('Carousel');
  const BenefitCard = useOrganism('BenefitCard');
  const styles = useTemplateStyles('myAccountStylesCreator');
  const { t } = useLocale();

  return (
    <View testID={testID} style={styles.benefits}>
      <View style={styles.benefitsHeader}>
        <Text testID={composeTestID(testID, 'title')} role="heading" style={styles.benefitsTitle}>
          {t('myBenefits.newBenefits')}
        </Text>
        <Hyperlink
          testID={composeTestID(testID, 'hyperlink')}
          size="S"
          text={t('myBenefits.viewAll')}
          onPress={onViewAllPress}
        />
      </View>
      <Carousel
        testID={composeTestID(testID, 'carousel')}
        items={data}
        listProps={{ contentContainerStyle: styles.benefitCards }}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <BenefitCard
            testID={composeTestID(testID, `benefitCard${index}`)}
            type="carousel"
            benefitItem={item}
            refreshing={refreshing}
            onCardPress={onCardPress}
          />
        )}
      />
    </View>
  );
}
