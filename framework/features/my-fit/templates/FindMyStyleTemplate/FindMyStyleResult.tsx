/*
 * Shows the saved style in a card and, when there are products to suggest, a recommendation list
 * below it. Everything comes from the data returned by useFindMyStyleData, which the caller passes
 * in whole; the hook is not run here but only gives the props their type. The main button leads to
 * onShopByStylePress, and the snackbar is the one for favourites.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useFindMyStyleData } from '../../hooks/style/useFindMyStyleData';
import { StyleAttributes } from '../../molecules/StyleAttributes';
import { Recommendations } from '../parts/Recommendations';
import { Step } from '../parts/Step';

export function FindMyStyleResult(props: ReturnType<typeof useFindMyStyleData>): ReactNode {
  const { lastStepValues, recommendations } = props;
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('findMyStyleTemplateStylesCreator');
  const { t } = useLocale();
  const testID = 'findMyStyleResult';

  // The double negation matters in React Native: a bare length of 0 or an empty title would be
  // rendered as a raw value outside Text, whereas false renders nothing. Missing recommendations
  // and an empty product list both hide the section. In the spreads, fields of recommendations
  // override same-named props, and testID comes last so neither can replace it.
  return (
    <Step
      testID={testID}
      snackBarProps={props.favoritesSnackBarProps}
      button={{ text: t('findMySize.shopMyStyle'), onPress: props.onShopByStylePress }}
    >
      <ContentCard
        testID={composeTestID(testID, 'contentCard')}
        icon="My Fit"
        iconSize={64}
        title={t('myStyle.savedStyleTitle')}
        titleStyle={styles.cardTitle}
        containerStyle={styles.card}
        contentContainerStyle={styles.cardContent}
      >
        <View style={styles.result}>
          {!!lastStepValues.title && <Text style={styles.resultTitle}>{lastStepValues.title}</Text>}
          <StyleAttributes attributes={lastStepValues.attributes} colors={lastStepValues.colors} />
        </View>
      </ContentCard>
      {!!recommendations?.products.length && (
        <>
          {!!recommendations.description && (
            <Text style={styles.noMatch}>{recommendations.description}</Text>
          )}
          <Recommendations
            {...props}
            {...recommendations}
            testID={composeTestID(testID, 'carousel')}
          />
        </>
      )}
    </Step>
  );
}
