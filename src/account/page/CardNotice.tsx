import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

type CardNoticeProps = {
  icon: IconName;
  tone: 'primary' | 'danger';
  title: string;
  text: string;
  children: ReactNode;
};

/** Stands in the card in place of a form, with the way on as its children. */
export function CardNotice({ icon, tone, title, text, children }: CardNoticeProps) {
  return (
    <View style={styles.notice}>
      <Icon name={icon} size={36} tone={tone} />
      <Text role="heading" size="heading" weight="600">
        {title}
      </Text>
      <Text tone="sub" style={styles.text}>
        {text}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 14, paddingVertical: 12 },
  text: { textAlign: 'center' },
});
