/*
 * Wraps an offer in a box and lays a transparent Pressable over the whole of it. The Pressable
 * comes after the children, so it is drawn above them and takes the touch first. A press sets the
 * `opened` state held by useModal, which mounts ProviderPageModal with `infoUri`; the modal's
 * close callback clears that state and unmounts it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { ProviderPageModal } from './ProviderPageModal';

interface ProviderOfferProps extends ViewProps {
  provider: 'tabby' | 'postpay' | 'tamara';
  infoUri: string;
  /**
   * Optional in ViewProps but required here, because the modal's ID is composed from it. It stays
   * in `box`, so the outer View gets it too.
   */
  testID: string;
}

/** An offer whose provider's page opens at a press. The press never reaches a web view inside. */
export function ProviderOffer({
  provider,
  infoUri,
  children,
  ...box
}: ProviderOfferProps): ReactNode {
  const { t } = useLocale();
  const { opened, openModal, closeModal } = useModal();

  return (
    <View {...box}>
      {children}
      <Pressable
        role="button"
        aria-label={t(`instalments.about.${provider}`)}
        style={StyleSheet.absoluteFill}
        onPress={openModal}
      />
      {opened && (
        <ProviderPageModal
          uri={infoUri}
          onClose={closeModal}
          testID={composeTestID(box.testID, 'modal')}
        />
      )}
    </View>
  );
}
