import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { Ink } from './type';

type QrCodeBoxProps = {
  value?: string;
  label: string;
  size?: number;
  /** Said in place of the label while there is nothing to scan. */
  emptyLabel?: string;
};

export const QrCodeBox = ({ value, label, size = 92, emptyLabel = label }: QrCodeBoxProps) =>
  value ? (
    <View style={styles.column}>
      <View aria-label={label} role="img" style={styles.frame}>
        <QRCode value={value} size={size * REACH} color="#101820" backgroundColor="#fff" />
      </View>
      <Label text={label} />
    </View>
  ) : (
    <QrHint label={emptyLabel} size={size} />
  );

const QrHint = ({ label, size }: { label: string; size: number }) => (
  <View style={styles.column}>
    <View aria-hidden style={[styles.hint, { width: size * REACH, height: size * REACH }]}>
      <Ink size="title" color={P.brand} style={styles.glyph}>
        ▣
      </Ink>
    </View>
    <Label text={label} />
  </View>
);

const Label = ({ text }: { text: string }) => (
  <Ink size="mark" color={P.tick} style={styles.label}>
    {text}
  </Ink>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  frame: {
    padding: 5 * REACH,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 4,
    borderColor: P.line,
    backgroundColor: P.paper,
  },
  hint: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 6,
    borderColor: P.line,
    backgroundColor: P.wash,
  },
  glyph: { opacity: 0.55 },
  label: { marginTop: 4 * REACH, textAlign: 'center' },
});
