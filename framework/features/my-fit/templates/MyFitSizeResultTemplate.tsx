/*
 * Presents the user's saved size in a card, explains its availability and lists recommended
 * products. The availability status selects the explanation, and secondaryButtonProps decides
 * where the action goes: inside the card when given, otherwise as the step's own shop button. The
 * screen holds no state; presses go back through the callbacks in the props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';

import type { FavouritesProps } from '../hooks/useRecommendedProducts';
import type { BraSizeStatus, SavedSize } from '../model/types';
import { Recommendations } from './parts/Recommendations';
import { Step } from './parts/Step';

export interface MyFitSizeResultTemplateProps extends FavouritesProps {
  mySize: SavedSize | null;
  braSizeStatus: BraSizeStatus;
  /**
   * Null means the default shop button is used. An object replaces that button with one inside the
   * card, so the two do not appear together.
   */
  secondaryButtonProps: { title: string; onPress: () => void } | null;
  recommendations: PlpProduct[];
  recommendationsTitle: string;
  onShopBySelectedSize: () => void;
  onRecommendationProductPress: (product: PlpProduct) => void;
}

/**
 * Maps each stock status to a translation key; 'not-support', for example, leads to the text about
 * the nearest size. A status added to BraSizeStatus needs an entry here, since the lookup has no
 * fallback.
 */
const DESCRIPTIONS = {
  'in-stock': 'findMySize.resultStep.recommendationsDescription',
  'out-of-stock': 'findMySize.resultStep.outOfStockSizeDescription',
  'not-support': 'findMySize.resultStep.nearestSizeDescription',
};

export function MyFitSizeResultTemplate(props: MyFitSizeResultTemplateProps): ReactNode {
  const { secondaryButtonProps } = props;
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('myFitSizeResultTemplateStylesCreator');
  const { t } = useLocale();
  const shopButton = {
    testID: 'button',
    text: t('findMySize.shopMySize'),
    onPress: props.onShopBySelectedSize,
  };

  // A null mySize leaves the size text empty, while the rest of the card still renders. Trans
  // receives a Bold component so that translations can emphasise part of the sentence without
  // splitting the key. Recommendations gets all the props for its favourites handling, then title
  // and products explicitly, because they have other names in the template's props. It is rendered
  // even for an empty list, so that case is left to the component.
  return (
    <Step
      testID="myFitSizeResult"
      snackBarProps={props.favoritesSnackBarProps}
      button={secondaryButtonProps ? undefined : shopButton}
    >
      <ContentCard
        testID="contentCard"
        icon="ZUR Measure"
        iconSize={64}
        title={t('findMySize.resultStep.title')}
        titleStyle={styles.cardTitle}
        containerStyle={styles.card}
        contentContainerStyle={styles.cardContent}
        secondaryButtonText={secondaryButtonProps?.title}
        onSecondaryButtonPress={secondaryButtonProps?.onPress}
      >
        <View>
          <Text style={styles.size}>{props.mySize?.bra_size}</Text>
          <Text style={styles.description}>
            <Trans
              i18nKey={DESCRIPTIONS[props.braSizeStatus]}
              components={{ Bold: <Text style={styles.bold} /> }}
            />
          </Text>
        </View>
      </ContentCard>
      <Recommendations
        {...props}
        testID="carousel"
        title={props.recommendationsTitle}
        products={props.recommendations}
      />
    </Step>
  );
}
