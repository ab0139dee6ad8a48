/*
 * Draws `value` as a QR code that a screen reader meets as a single image, named by `label`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

interface QrCodeViewProps {
  value: string;
  size: number;
  label: string;
}

export function QrCodeView({ value, size, label }: QrCodeViewProps): ReactNode {
  return (
    <View accessible role="img" aria-label={label}>
      <QRCode value={value} size={size} />
    </View>
  );
}
