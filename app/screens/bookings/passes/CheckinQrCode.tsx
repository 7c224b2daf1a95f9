import { Image } from 'react-native';

interface Props {
  /** A PNG picture as base64 text. */
  qrValue: string;
  size?: number;
}

/** What is scanned at the gate, as the airline has drawn it. */
export const CheckinQrCode = ({ qrValue, size = 168 }: Props) => (
  <Image
    source={qrValue ? { uri: `data:image/png;base64,${qrValue}` } : undefined}
    style={{ width: size, height: size }}
    // The scanner doesn't read white on black.
    accessibilityIgnoresInvertColors
    testID="qr-code"
  />
);
