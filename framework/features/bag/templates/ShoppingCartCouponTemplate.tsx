/*
 * Draws the coupon screen: a heading and one text field that scroll, and a bar with the apply
 * button below them. The field's value and error come from the surrounding Formik context, while
 * the loading state and the submit handler come in as props. It therefore has to be rendered
 * inside a `FormikProvider`, as `ShoppingCartCouponScreen` does.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { NO_EMOJI_KEYBOARD_TYPE } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import { Text } from '@framework/ui/atoms/Text';

/**
 * None of these concern the field: all three go to the apply button.
 */
interface ShoppingCartCouponTemplateProps {
  isLoading: boolean;
  applyButtonDisabled: boolean;
  onApplyPress: () => void;
}

/** Binds to the field `coupon` of the enclosing form. */
export function ShoppingCartCouponTemplate({
  isLoading,
  applyButtonDisabled,
  onApplyPress,
}: ShoppingCartCouponTemplateProps): ReactNode {
  const { t } = useLocale();
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const BottomBar = useMolecule('BottomBar');
  const styles = useTemplateStyles('shoppingCartCouponTemplateStylesCreator');

  // The bar is a sibling of the scroll view, not its child, so it does not scroll away with the
  // content. The keyboard's "done" key has no submit handler here; applying goes through the
  // button.
  return (
    <View style={styles.container}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>{t('shopping_cart.addCouponHeader')}</Text>
        <WithFormikInput name="coupon">
          {({ value, error, messageText, onChange, onBlur }) => (
            <TextInput
              label={t('shopping_cart.addCouponTitle')}
              value={value}
              error={error}
              messageText={messageText}
              onChangeText={onChange}
              onBlur={onBlur}
              returnKeyType="done"
              keyboardType={NO_EMOJI_KEYBOARD_TYPE}
            />
          )}
        </WithFormikInput>
      </KeyboardScrollView>
      <BottomBar
        primaryButtonProps={{
          testID: 'bottomBarButton',
          text: t('button.apply'),
          loading: isLoading,
          disabled: applyButtonDisabled,
          onPress: onApplyPress,
        }}
      />
    </View>
  );
}
