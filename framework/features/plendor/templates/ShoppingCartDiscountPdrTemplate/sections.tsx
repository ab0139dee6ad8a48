/*
 * Draws the two parts of the cart's discount screen: a field for a code with its add button, and
 * the member benefits under tabs. The code lives in the enclosing form and the tab index in the
 * caller's logic, so neither part keeps state of its own. Both use the style creator of the
 * template around them.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { HIT_SLOP_12, NO_EMOJI_KEYBOARD_TYPE } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { DiscountTemplateProps } from './types';

/**
 * `isAddBtnDisabled` both blocks the press and picks the style of the button's text, so the two
 * cannot disagree.
 */
export function DiscountCodeField({
  isAddBtnDisabled,
  ...props
}: DiscountTemplateProps): ReactNode {
  const { t } = useLocale();
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const styles = useTemplateStyles('shoppingCartDiscountTemplateStylesCreator');

  // `WithFormikInput` hands the form's value, error and handlers to the input. Whether the right
  // icon shows depends on the current value through `showCloseBtn`, and pressing it calls
  // `onRemoveDiscountCart` instead of changing the field here.
  return (
    <View style={styles.codeRow}>
      <View style={styles.fill}>
        <WithFormikInput name="coupon">
          {({ value, error, messageText, onChange, onBlur }) => (
            <TextInput
              testID="discountCode"
              label={t('shopping_cart_pdr.addDiscountTitle')}
              returnKeyType="done"
              keyboardType={NO_EMOJI_KEYBOARD_TYPE}
              value={value}
              iconRight={props.showCloseBtn(value)}
              onRightIconPress={props.onRemoveDiscountCart}
              error={error}
              messageText={messageText}
              onChangeText={onChange}
              onBlur={onBlur}
            />
          )}
        </WithFormikInput>
      </View>
      <Pressable
        role="button"
        hitSlop={HIT_SLOP_12}
        disabled={isAddBtnDisabled}
        style={styles.add}
        onPress={props.onAddPress}
      >
        <Text style={isAddBtnDisabled ? styles.disabledAddText : styles.addText}>
          {t('shopping_cart_pdr.add')}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * Has three outcomes, tested in order: a warning during a loyalty downtime, nothing for a
 * non-participant or without a tab, and otherwise the tabs with their check list.
 */
export function MemberBenefits({
  selectedTab,
  isLoyaltyDowntime,
  ...props
}: DiscountTemplateProps): ReactNode {
  const { t } = useLocale();
  const Notification = useMolecule('Notification');
  const TabCarousel = useMolecule('TabCarousel');
  const BenefitsCheckList = useOrganism('BenefitsCheckList');
  const styles = useTemplateStyles('shoppingCartDiscountTemplateStylesCreator');
  const { colors } = useTheme();
  // Built before the branches because the warning and the list share it; the empty outcome leaves
  // it out.
  const title = (
    <Text role="heading" style={styles.sectionTitle}>
      {t('shopping_cart_pdr.memberBenefits')}
    </Text>
  );

  // Tested before membership, so the warning also shows to those who are not participants.
  if (isLoyaltyDowntime) {
    return (
      <>
        {title}
        <Notification
          type="warning"
          iconName="Warning"
          iconColor={colors.icons.default}
          message={t('common.messages.loyaltyApiDown')}
        />
      </>
    );
  }
  // Also narrows `selectedTab`, whose options and limits are read below.
  if (!props.isLoyaltyParticipant || !selectedTab) return null;

  return (
    <>
      {title}
      <TabCarousel
        items={props.tabNames}
        selectedTabIndex={props.benefitsTabIndex}
        onTabIndexChange={props.setBenefitsTabIndex}
      />
      <BenefitsCheckList
        testID="benefitsCheckList"
        data={selectedTab.options}
        radio={selectedTab.radio}
        maxSelected={selectedTab.maxSelected}
        preSelected={props.preSelected}
        onSelect={props.onSelect}
      />
    </>
  );
}
