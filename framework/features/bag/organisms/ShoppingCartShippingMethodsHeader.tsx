/*
 * Builds the notice above the bag that says how it can be delivered, with a progress bar towards
 * free delivery where that applies. The props settle two things: whether the bar shows, and
 * whether the sentence is the member one or is composed from the available methods. The sentence
 * carries Bold tags as plain text, which Trans swaps for styled elements. Without methods data or
 * a sentence, nothing is rendered.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ShippingMethodsCodes } from '@framework/core/constants/delivery';
import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ShippingMethod } from '@framework/services/api/cart.types';
import { useLocale } from '@framework/services/hooks';
import type { Translate } from '@framework/services/locale/LocaleService';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { FreeDeliveryData } from '../model/types';

export interface ShippingMethodsHeaderProps {
  /** Empty while no address is known. */
  shippingMethods?: ShippingMethod[] | null;
  freeDeliveryData?: FreeDeliveryData | null;
  /** A member of the top tier has "" as her next one. */
  plendorDetailsData?: { nextTier?: string } | null;
  testID?: string;
}

/** The sentence about the bag's delivery speeds, with tags; none without standard delivery. */
function describeSpeeds(methods: ShippingMethod[], t: Translate) {
  // A method counts only if it is listed and available, so a listed but unavailable express method
  // adds nothing.
  const offers = (code: string) =>
    methods.some(({ method_code, available }) => method_code === code && available);
  // An empty list passes this guard and ends as the standard delivery sentence with its hint.
  if (methods.length > 0 && !offers(ShippingMethodsCodes.standard)) return undefined;

  const word = (key: string) => t(`shopping_cart.${key}`);
  const bold = (key: string) => `<Bold>${word(key)}</Bold>`;
  const faster = [
    offers(ShippingMethodsCodes.express) && bold('expressDelivery'),
    offers(ShippingMethodsCodes.someDay) && bold('sameDayDelivery'),
  ].filter(Boolean);
  const hint = ['canCheck', 'otherDelivery', 'byProceeding'].map(word).join(' ');

  // Joining no faster speeds gives an empty, falsy string, which selects the standard wording.
  // With express and same day both offered, the two bold words are joined by "and" and the hint is
  // dropped.
  const speeds = faster.join(` ${word('and')} `) || `${bold('standardDelivery')}. ${hint}`;
  return `${word('deliveryEligible')} ${speeds}`;
}

export function ShoppingCartShippingMethodsHeader({
  shippingMethods,
  freeDeliveryData,
  plendorDetailsData,
  testID,
}: ShippingMethodsHeaderProps): ReactNode {
  const { t } = useLocale();
  const Notification = useMolecule('Notification');
  const FreeDeliveryBar = useOrganism('FreeDeliveryBar');
  const styles = useOrganismStyles('filledShoppingCartStylesCreator');
  // This return must stay below the hooks, which have to run in the same order on every render.
  if (!shippingMethods) return null;

  const isAlwaysFree = freeDeliveryData?.isAvailable && plendorDetailsData?.nextTier === '';
  const showsBar = freeDeliveryData?.isAvailable && !isAlwaysFree;
  const sentence = isAlwaysFree
    ? t('shopping_cart.asPlusMember')
    : describeSpeeds(shippingMethods, t);
  if (!sentence) return null;

  const tags = {
    Bold: <Text style={styles.boldText} />,
    ColoredBold: <Text style={styles.coloredBoldText} />,
  };

  return (
    <Notification
      testID={testID}
      type="informational"
      iconName="Information"
      alignItems={showsBar ? 'flex-start' : 'center'}
      message={
        <View style={showsBar && styles.notificationPadding}>
          <Text testID={composeTestID(testID, 'notificationText')} style={styles.text}>
            <Trans defaults={sentence} components={tags} />
          </Text>
          {showsBar && (
            <FreeDeliveryBar
              testID={composeTestID(testID, 'freeDeliveryBar')}
              data={freeDeliveryData}
            />
          )}
        </View>
      }
    />
  );
}
