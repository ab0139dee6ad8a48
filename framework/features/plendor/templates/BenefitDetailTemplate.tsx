/*
 * Lays out one benefit, with a possible warning on top, a scrolling banner with conditions, and
 * the buttons at the bottom. The benefit's tag and url decide which buttons exist, while the
 * applied, invalid, blocked and loading props decide how the online button behaves. Conditions
 * arrive as HTML and are drawn in a web view inside the scroll area. Presses leave through the
 * handlers in the props.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import {
  useAtom,
  useHook,
  useMolecule,
  useOrganism,
  useTemplate,
  useTemplateStyles,
} from '@framework/core/registry';
import { useCommonCssStyles } from '@framework/features/content/shared/useCommonCssStyles';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import type { Translate } from '@framework/services/locale/LocaleService';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { BenefitDetails } from '../hooks/benefits/useBenefitDetails';
import { useExpiryText } from '../hooks/useExpiryText';
import type { Benefit } from '../model/benefits';

/**
 * The screen deals with loading, errors and retry before it draws this template, so they are left
 * out and the benefit is required.
 */
interface BenefitDetailTemplateProps extends Omit<
  BenefitDetails,
  'loading' | 'errorTexts' | 'onTryAgainPress'
> {
  benefitDetails: Benefit;
}

/** The tags of the benefits that are used on a web page, with the words of their button. */
const LINK_LABELS: Partial<Record<string, string>> = {
  I: 'learnMore',
  ER: 'redeemNow',
  ES: 'shopNow',
  EB: 'bookNow',
  C: 'enterNow',
};

/**
 * Tag 'ER' with a url gives one redeemNow button, 'S' only the store button and 'E' only the
 * online one. Another tag without a link label, or no tag, gives both, store first.
 */
function describeButtons(props: BenefitDetailTemplateProps, t: Translate): ButtonProps[] {
  const { tag, benefitUrl } = props.benefitDetails;
  const linkLabel = LINK_LABELS[tag ?? ''];
  if (linkLabel) {
    const onPress = () => props.handleBenefitUrl(benefitUrl);
    // A linked benefit without a url gets no button at all; it does not fall back to the store and
    // online buttons.
    return benefitUrl ? [{ text: t(`benefitDetails.${linkLabel}`), onPress }] : [];
  }

  const inStore: ButtonProps = {
    type: 'secondary',
    text: t('benefitDetails.redeemInStore'),
    onPress: props.onViewQrCodePress,
  };
  // An applied benefit keeps its button, but with another label and disabled, so it cannot be
  // added twice from here.
  const online: ButtonProps = {
    text: t(props.isBenefitApplied ? 'benefitDetails.addedToBag' : 'benefitDetails.addToBag'),
    loading: props.applyBenefitLoading,
    disabled: props.isBenefitApplied || props.isBenefitInvalid || props.isBenefitBlocked,
    onPress: props.onApplyBenefit,
  };
  if (tag === 'S') return [inStore];
  return tag === 'E' ? [online] : [inStore, online];
}

function Conditions({ html }: { html: string }): ReactNode {
  const WebViewTemplate = useTemplate('WebViewTemplate');
  const styles = useTemplateStyles('benefitDetailTemplateStylesCreator');
  // Read from the window on each render, so the web view follows a rotation or a resized window.
  const width = useWindowDimensions().width - useTheme().spacing.x10;
  const { isRTL } = useLocale();
  const rightToLeft = useHook('useDirectionSupport')();
  // The brackets matter: without them a right-to-left page would lose the common styles, and their
  // hook would run only for left-to-right languages. The common rules come last, so they win over
  // equally specific direction rules.
  const css = (isRTL ? rightToLeft : '') + useCommonCssStyles();

  // The web view's own scrolling is off because the ScrollView around it moves the banner and the
  // conditions together.
  return (
    <WebViewTemplate
      source={{ html: `<div>${html}</div>` }}
      customStyle={css}
      scrollEnabled={false}
      webviewContainerStyle={[styles.conditions, { width }]}
    />
  );
}

export function BenefitDetailTemplate(props: BenefitDetailTemplateProps): ReactNode {
  const { benefitDetails: benefit, notificationMessage } = props;
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const ButtonsSet = useMolecule('ButtonsSet');
  const Notification = useMolecule('Notification');
  const Snackbar = useMolecule('Snackbar');
  const BannerCard = useOrganism('BannerCard');
  const styles = useTemplateStyles('benefitDetailTemplateStylesCreator');
  const expiry = useExpiryText(benefit, 'benefitDetails.expires');
  // Gives each button the compact look here, so describeButtons deals only with content and
  // behaviour.
  const buttons = describeButtons(props, t).map((button) => ({
    ...button,
    textStyle: styles.buttonText,
    containerStyle: styles.button,
  }));

  // The notification and the snackbars sit outside the ScrollView and stay in place while the
  // content moves. With no buttons the whole set is left out, along with its padding.
  return (
    <SafeAreaView edges={['bottom']} style={styles.fill}>
      {!!notificationMessage && (
        <Notification
          type="negative"
          iconName="Warning"
          alignItems="center"
          message={notificationMessage}
        />
      )}
      <View style={styles.fill}>
        <ScrollView>
          <BannerCard
            item={benefit}
            mediaUrl={benefit.largeImage}
            tagline={benefit.categoryName}
            header={benefit.description}
            description={expiry}
            containerStyle={styles.banner}
          />
          {!!benefit.appliedConditions && <Conditions html={benefit.appliedConditions} />}
        </ScrollView>
        <Snackbar testID="benefit-snack-bar" {...props.snackbarProps} />
        <Snackbar testID="benefit-error-snack-bar" {...props.errorSnackbarProps} />
      </View>
      <Divider />
      {buttons.length > 0 && (
        <ButtonsSet alignment="horizontal" buttons={buttons} style={styles.buttons} />
      )}
    </SafeAreaView>
  );
}
