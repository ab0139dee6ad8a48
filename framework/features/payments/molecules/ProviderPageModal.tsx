/*
 * Shows a web page in an overlay that slides in, under a header with a title and a close button.
 * It holds no open or closed state: the overlay's close request, a press on the title and the
 * button all call `onClose`, and the parent has to stop rendering it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMoleculeStyles } from '@framework/core/registry';
import { WebView } from '@framework/platform/webView/WebView';
import { useLocale } from '@framework/services/hooks';
import { Overlay } from '@framework/ui/atoms/Overlay';
import { Text } from '@framework/ui/atoms/Text';
import { CloseButton } from '@framework/ui/molecules/sheets/CloseButton';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface ProviderPageModalProps {
  uri: string;
  /**
   * Has to lead to unmounting, since nothing in here hides the overlay.
   */
  onClose: () => void;
  testID: string;
}

export function ProviderPageModal({ uri, onClose, testID }: ProviderPageModalProps): ReactNode {
  const { t } = useLocale();
  const styles = useMoleculeStyles('providerPageModalStylesCreator');
  // Applied as padding on the container, so that the header stays below a status bar or notch and
  // the page ends above the bottom inset.
  const { top, bottom } = useSafeAreaInsets();

  return (
    <Overlay animationType="slide" onRequestClose={onClose}>
      <View testID={testID} style={[styles.container, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <Text
            role="heading"
            testID={composeTestID(testID, 'modalTitle')}
            style={styles.title}
            onPress={onClose}
          >
            {t('paymentInfo')}
          </Text>
          <CloseButton
            size={16}
            onPress={onClose}
            testID={composeTestID(testID, 'closeButton')}
            iconTestID={composeTestID(testID, 'closeIcon')}
          />
        </View>
        <WebView testID={composeTestID(testID, 'webView')} source={{ uri }} />
      </View>
    </Overlay>
  );
}
