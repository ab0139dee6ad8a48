/*
 * Shows a QR code under a title and a readable form of its value, with an optional description
 * below. The title also serves as the label of the code.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';
import { QrCodeView } from '@framework/platform/QrCodeView';
import { Text } from '@framework/ui/atoms/Text';

interface QrCodeProps {
  title: string;
  /**
   * The text put into the code. Do not pass it through `leftToRight`, as the invisible marks would
   * become part of what a scanner reads.
   */
  qrCodeValue: string;
  /**
   * For display only. It is shown as given, so a caller who needs the direction marks has to add
   * them first.
   */
  qrCodeValueText?: string;
  qrCodeSize: number;
  description?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const QR_CODE_SIZE = 140;

/** Keeps the groups of an id in their order amid Arabic text. */
export const leftToRight = (text: string) => `\u202A${text}\u202C`;

export function QrCode({
  title,
  qrCodeValue,
  qrCodeValueText,
  qrCodeSize,
  description,
  style,
  testID = 'QrCode',
}: QrCodeProps): ReactNode {
  const styles = useOrganismStyles('QRCodeTemplateStylesCreator');

  return (
    <View testID={testID} style={[styles.container, style]}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.value}>{qrCodeValueText}</Text>
      <View style={styles.code}>
        <QrCodeView value={qrCodeValue} size={qrCodeSize} label={title} />
      </View>
      {!!description && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}
