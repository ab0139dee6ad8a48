/*
 * Offers a shopper two ways into the checkout as radio rows: sign in or register, or go on as a
 * guest with an email. The parent holds the chosen row and gets each tap through callbacks;
 * nothing is stored here. The active row opens its own content beneath it, either the benefits
 * with two buttons or the email form. Child components and styles come from the registry by name,
 * so a renamed entry breaks the lookup.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { LogInType, SignInKind } from '../model/types';

/**
 * The keys are translation keys; `as const` keeps them and the icon names as literal types rather
 * than plain strings.
 */
const BENEFITS = [
  { key: 'signIn.list.line1', icon: 'Discount' },
  { key: 'signIn.list.line2', icon: 'Bag' },
  { key: 'signIn.list.line3', icon: 'PinPoint' },
] as const;

export interface AuthOptionsProps {
  activeRowType: LogInType;
  /**
   * Shown as the loading state of the guest form's button.
   */
  isCheckingEmail: boolean;
  /**
   * Passed to ListItem as it is, so it relies on being called back with the row's `item`, which is
   * the row type.
   */
  onRowPress: (type: LogInType) => void;
  /**
   * Tells the parent which of the two buttons was pressed; going to the right screen is left to
   * it.
   */
  onSignInRegisterPress: (kind: SignInKind) => void;
  onEmailFieldFocus: () => void;
}

/**
 * Content of the sign-in row: what an account brings, then the buttons, stacked on a narrow screen
 * and side by side otherwise.
 */
function AuthOptionsSignInElement({ onPress }: { onPress: (kind: SignInKind) => void }): ReactNode {
  const ButtonsSet = useMolecule('ButtonsSet');
  const ListItems = useOrganism('ListItems');
  const styles = useOrganismStyles('authOptionsStylesCreator');
  const { t } = useLocale();

  // Translations mark their bold part with a BoldText tag, which is swapped for the styled Text
  // here.
  const list = BENEFITS.map(({ key, icon }) => ({
    icon,
    styleContainer: styles.benefit,
    text: [
      { subText: <Trans i18nKey={key} components={{ BoldText: <Text style={styles.bold} /> }} /> },
    ],
  }));

  return (
    <View style={styles.signIn}>
      <ListItems list={list} />
      <ButtonsSet
        alignment={IS_NARROW_SCREEN ? 'vertical' : 'horizontal'}
        style={styles.buttons}
        buttons={[
          { text: t('myAccount.signIn'), onPress: () => onPress('signIn') },
          { type: 'secondary', text: t('myAccount.register'), onPress: () => onPress('register') },
        ]}
      />
    </View>
  );
}

/**
 * Returns an array of rows without a wrapper, so the layout around them is up to the parent. The
 * email form reads the Formik context, so this must be rendered inside a form.
 */
export function AuthOptions(props: AuthOptionsProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const EmailForm = useOrganism('EmailForm');
  const styles = useOrganismStyles('authOptionsStylesCreator');
  const { t } = useLocale();

  // Both elements are created on each render, but an element costs little until it is mounted,
  // which happens for the active row alone.
  const rows = [
    {
      type: 'signIn',
      title: t('secureCheckout.signInSignUp'),
      subtitle: t('secureCheckout.signInSignUpSubTitle'),
      element: <AuthOptionsSignInElement onPress={props.onSignInRegisterPress} />,
    },
    {
      type: 'guest',
      title: t('secureCheckout.guestCheckout'),
      subtitle: t('secureCheckout.guestCheckoutSubtitle'),
      element: (
        <EmailForm isLoading={props.isCheckingEmail} onFieldFocus={props.onEmailFieldFocus} />
      ),
    },
  ] as const;

  // Switching rows unmounts the content of the one left; the typed email survives because the form
  // around it holds the value.
  return rows.map(({ type, title, subtitle, element }) => (
    <ListItem
      key={type}
      testID={composeTestID('authOptions', type)}
      type="radio"
      item={type}
      title={title}
      titleVariant="bold"
      numberOfTitleLines={2}
      subtitle={<Text style={styles.subtitle}>{subtitle}</Text>}
      containerStyle={styles.row}
      active={type === props.activeRowType}
      bottomElement={type === props.activeRowType && element}
      withDivider
      onPress={props.onRowPress}
    />
  ));
}
