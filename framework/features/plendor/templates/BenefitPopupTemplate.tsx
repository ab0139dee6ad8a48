/*
 * Shows a benefit in a modal with an image, texts and two buttons, to redeem it now or later. It
 * keeps no state of its own: visibility comes in as a prop, and presses go out through the
 * callbacks. Errors appear in a snackbar beside the modal.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';

import { useExpiryText } from '../hooks/useExpiryText';
import type { Benefit } from '../model/benefits';

interface BenefitPopupTemplateProps {
  data: Benefit;
  visible: boolean;
  /** Replaces the benefit's own. */
  description?: string;
  /**
   * Called by the modal's close press and by the "later" button alike, so both have the same
   * effect.
   */
  onClose: () => void;
  onApply: () => void;
  /**
   * Kept apart from onClose: that one asks for the popup to close, this one follows the modal's
   * hiding.
   */
  onModalHide: () => void;
  errorSnackbarProps: SnackbarProps;
}

/**
 * The default applies only when no description is passed; an empty string is kept and replaces the
 * benefit's own text.
 */
export function BenefitPopupTemplate({
  data,
  description = data.description,
  ...props
}: BenefitPopupTemplateProps): ReactNode {
  const { t } = useLocale();
  const Button = useAtom('Button');
  const ImageContainer = useMolecule('ImageContainer');
  const Modal = useMolecule('Modal');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('benefitPopupTemplateStyleCreator');
  // May be empty, in which case the expiry line is left out below.
  const expiry = useExpiryText(data);

  // The snackbar is a sibling of the modal, not a child, so an error can still be shown once the
  // modal is hidden.
  return (
    <>
      <Modal
        testID="benefitPopup"
        hideHeader
        visible={props.visible}
        contentStyle={styles.modal}
        onClosePress={props.onClose}
        onModalHide={props.onModalHide}
      >
        <ScrollView>
          <ImageContainer source={{ uri: data.smallImage }} style={styles.image} />
          <View style={styles.content}>
            <Text role="heading" style={styles.title}>
              {data.categoryName}
            </Text>
            <Text style={styles.description}>{description}</Text>
            <Button
              testID="benefitPopup_redeem"
              text={t('benefitDetails.redeemIt')}
              onPress={props.onApply}
            />
            <Button
              testID="benefitPopup_later"
              type="secondary"
              text={t('benefitDetails.later')}
              onPress={props.onClose}
            />
            {!!expiry && <Text style={styles.expiry}>{expiry}</Text>}
          </View>
        </ScrollView>
      </Modal>
      <View style={styles.snackbar}>
        <Snackbar testID="benefitPopup_snackbar" {...props.errorSnackbarProps} />
      </View>
    </>
  );
}
