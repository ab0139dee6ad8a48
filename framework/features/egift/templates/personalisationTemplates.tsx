/*
 * Draws the three pages on which a gift card is personalised: the choice between a gift and a card
 * for oneself, and a details form for each. The choice page has no form; it gets the current
 * option and a press handler from its hook. The two forms render their fields by name and share
 * one save button, whose state follows the validity of the surrounding Formik form.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FREE_TEXT_KEYBOARD_TYPE } from '@framework/core/constants/layout';
import { GIFT_CARD_PERSONALISATION_VALUES } from '@framework/core/constants/shopping';
import { useAtom, useMolecule, useTemplateStyles, type Hooks } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { FormPage } from '@framework/ui/forms/FormPage';
import { noEmojiesRegex } from '@framework/ui/forms/patterns';
import { EMAIL_INPUT, FormField } from '@framework/ui/forms/FormField';

import { MAX_MESSAGE_LENGTH } from '../hooks/purchase/personalisation';

/**
 * The order here is the order on screen. Each id is also the end of a translation key, so a new
 * option needs a text under giftCardPersonalisationOptions as well as an icon.
 */
const OPTIONS = [
  { id: GIFT_CARD_PERSONALISATION_VALUES.gift, icon: 'GiftUser' },
  { id: GIFT_CARD_PERSONALISATION_VALUES.forMe, icon: 'GiftMe' },
] as const;

/**
 * Shared by the fields of the gift form, so that they use the same keyboard and the same pattern
 * of characters to refuse.
 */
const WITHOUT_EMOJI = {
  returnKeyType: 'done',
  keyboardType: FREE_TEXT_KEYBOARD_TYPE,
  invalidChars: noEmojiesRegex,
} as const;

/**
 * The row whose id equals personalisationOption is drawn as active; if none matches, no row is.
 * The divider is left out above the first row, so two options have a single line between them.
 */
export function GiftCardPersonalisationOptionsTemplate({
  personalisationOption,
  onPress,
}: ReturnType<Hooks['useGiftCardPersonalisationOptionsScreenLogic']>): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('giftCardPersonalisationOptionsTemplateStylesCreator');
  const { t } = useLocale();

  return (
    <View style={styles.container}>
      <TextSectionTitle testID="title" title={t('giftCardPersonalisationOptions.selectOption')} />
      <View testID="optionsList" role="radiogroup">
        {OPTIONS.map(({ id, icon }, index) => (
          <ListItem
            key={id}
            testID="giftCardListItem"
            type="radio"
            item={id}
            title={t(`giftCardPersonalisationOptions.${id}`)}
            titleVariant="bold"
            active={id === personalisationOption}
            withTopDivider={index > 0}
            renderLeftElement={<Icon name={icon} size={30} />}
            onPress={onPress}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Calls hooks itself, so it has to run on each render of a component that sits below a Formik
 * provider. Both forms call it directly in their JSX, which keeps to this because FormPage is
 * rendered without a condition.
 */
function useSaveButton() {
  const { t } = useLocale();
  return {
    testID: 'bottomBarButton',
    text: t('button.save'),
    disabled: !useFormikContext().isValid,
  };
}

/**
 * For the email field the order of the spreads matters: EMAIL_INPUT comes second, so its settings
 * win over the general ones where both set the same property, while the emoji pattern still
 * applies unless it is overridden. The sender's name and the message carry no star. The message
 * limit is imported from the personalisation hook's module, which keeps the number in one place.
 */
export function GiftCardPersonalisationOtherTemplate(): ReactNode {
  const styles = useTemplateStyles('giftCardPersonalisationOtherStylesCreator');
  const { t } = useLocale();

  return (
    <FormPage styles={styles} button={useSaveButton()}>
      <Text style={styles.title}>{t('giftCardPersonalisationOther.title')}</Text>
      <FormField {...WITHOUT_EMOJI} name="from" label={t('giftCardPersonalisationOther.from')} />
      <FormField
        {...WITHOUT_EMOJI}
        name="recipientName"
        labelWithStar
        label={t('giftCardPersonalisationOther.name')}
      />
      <FormField
        {...WITHOUT_EMOJI}
        {...EMAIL_INPUT}
        name="recipientEmail"
        labelWithStar
        label={t('giftCardPersonalisationOther.email')}
      />
      <FormField
        {...WITHOUT_EMOJI}
        name="message"
        label={t('giftCardPersonalisationOther.message')}
        multiline
        maxLength={MAX_MESSAGE_LENGTH}
      />
    </FormPage>
  );
}

/**
 * Asks only for a name and an email address. In the email field returnKeyType follows the spread,
 * so it holds whatever EMAIL_INPUT sets for it.
 */
export function GiftCardPersonalisationForMeTemplate(): ReactNode {
  const styles = useTemplateStyles('giftCardPersonalisationForMeStylesCreator');
  const { t } = useLocale();

  return (
    <FormPage styles={styles} button={useSaveButton()}>
      <Text style={styles.title}>{t('giftCardPersonalisationForMe.title')}</Text>
      <FormField
        name="name"
        labelWithStar
        label={t('giftCardPersonalisationForMe.name')}
        returnKeyType="done"
      />
      <FormField
        {...EMAIL_INPUT}
        name="email"
        labelWithStar
        label={t('input.email')}
        returnKeyType="done"
      />
    </FormPage>
  );
}
