/*
 * Renders three sections of the order confirmation: the enrolment row, the points earned and the
 * points redeemed. The first two share SectionProps and end in HoldNotice, which closes them with
 * either a notice or a divider. The third is a single line of the totals. The data shown comes in
 * through props, and the sections fetch nothing themselves.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface SectionProps {
  /** In days; 0 while unknown. */
  ilvoPointsHoldPeriod?: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Draws something in either case, so the row above it sets only a top divider.
 */
function HoldNotice({ ilvoPointsHoldPeriod, testID }: SectionProps): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const Notification = useMolecule('Notification');

  // No value and 0 both give the divider, so nobody reads of a hold of 0 days; 14 gives the
  // notice, with 14 also choosing the plural. The check follows the hooks, which must run in the
  // same order on each render.
  if (!ilvoPointsHoldPeriod) return <Divider />;
  return (
    <Notification
      testID={composeTestID(testID, 'ilvoPointsOnHold')}
      type="informational"
      message={t('orderSummary.ilvoPoints.ilvoPoinstOnHold', {
        ilvoPointsHoldPeriod,
        count: ilvoPointsHoldPeriod,
      })}
    />
  );
}

interface EnrollSectionProps extends SectionProps {
  title: string;
  subtitle?: string;
  /**
   * Turns the row into a mere statement, without an arrow and disabled, even if onPress is given.
   */
  isNewIlvoAccount?: boolean;
  onPress?: () => void;
}

export const OrderConfirmationIlvoEnrollSection = memo(function OrderConfirmationIlvoEnrollSection(
  props: EnrollSectionProps,
): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('orderConfirmationIlvoEnrollStyleCreator');

  // The row and the notice derive their test IDs from the same testID, so their suffixes have to
  // differ.
  return (
    <View testID={props.testID} style={props.containerStyle}>
      <ListItem
        testID={composeTestID(props.testID, 'ilvoPointsListItem')}
        renderLeftElement={<Icon name="Ilvo Logo" size={24} />}
        title={props.title}
        titleStyle={styles.title}
        subtitle={props.subtitle}
        numberOfSubTitleLines={2}
        withTopDivider
        withNavigationIcon={!props.isNewIlvoAccount}
        disabled={props.isNewIlvoAccount}
        onPress={props.onPress}
      />
      <HoldNotice {...props} />
    </View>
  );
});

interface LoyaltySectionProps extends SectionProps {
  /**
   * Shown as given, 0 included, so whoever renders the section decides whether it should appear.
   */
  ilvoPoints: number;
  title?: string;
  /**
   * Applies to the heading; the line with the points takes its style from the sheet.
   */
  titleStyle?: StyleProp<TextStyle>;
}

export const OrderConfirmationIlvoLoyaltySection = memo(
  function OrderConfirmationIlvoLoyaltySection(props: LoyaltySectionProps): ReactNode {
    const { testID, title, ilvoPoints } = props;
    const { t } = useLocale();
    const Icon = useAtom('Icon');
    const ListItem = useMolecule('ListItem');
    const TextSectionTitle = useMolecule('TextSectionTitle');
    const styles = useOrganismStyles('orderConfirmationIlvoLoyaltyStyleCreator');

    // The double negation turns an empty title into false. A bare empty string would become a
    // child of the View, and React Native wants strings inside a Text.
    return (
      <View testID={testID} style={props.containerStyle}>
        {!!title && (
          <TextSectionTitle
            testID={composeTestID(testID, 'header')}
            title={title}
            titleStyle={props.titleStyle}
          />
        )}
        <ListItem
          type="standard"
          testID={composeTestID(testID, 'ilvoPointsListItem')}
          renderLeftElement={<Icon name="Ilvo Logo" size={24} />}
          title={
            <Text style={styles.title}>
              {t('orderSummary.ilvoPoints.earnedIlvoPoints', { ilvoPoints, count: ilvoPoints })}
            </Text>
          }
          withTopDivider
        />
        <HoldNotice {...props} />
      </View>
    );
  },
);

interface RedeemedSectionProps {
  ilvoRedeemedPoints: number;
  /**
   * An amount of money in the given currency, unlike ilvoRedeemedPoints, which is a count.
   */
  redeemedPayment: number;
  currency: string;
  style?: StyleProp<ViewStyle>;
}

export const OrderConfirmationIlvoRedeemedSection = memo(
  function OrderConfirmationIlvoRedeemedSection({
    ilvoRedeemedPoints,
    redeemedPayment,
    currency,
    style,
  }: RedeemedSectionProps): ReactNode {
    const { t } = useLocale();
    const TotalLine = useMolecule('TotalLine');
    const styles = useOrganismStyles('orderConfirmationIlvoRedeemedStyleCreator');

    // The money goes in as the price, styled as a discount, and the points appear only in the
    // description. With 200 points worth 10, the price is 10 and the text speaks of 200. The
    // caller's style comes last, so it can override the padding.
    return (
      <View style={[styles.container, style]}>
        <TotalLine
          type="secondary"
          typePrice="discount"
          isDeliveryPrice
          title={t('orderSummary.ilvoPoints.ilvoPointsRedeemed')}
          price={redeemedPayment}
          currency={currency}
          currencyDescription={t('orderSummary.ilvoPoints.myRedeemedPoint', {
            ilvoRedeemedPoints,
            count: ilvoRedeemedPoints,
          })}
        />
      </View>
    );
  },
);
