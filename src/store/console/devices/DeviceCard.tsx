import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { REACH } from '@/core/theme/responsive';
import { Card } from '@/store/kit/Card';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

type DeviceCardProps = {
  icon: IconName;
  title: string;
  status: string;
  /** Green is ready, gold on its way, dim not there. */
  tone: 'green' | 'gold' | 'dim';
  /** What stands beside the name. */
  end: ReactNode;
  children: ReactNode;
};

export const DeviceCard = ({ icon, title, status, tone, end, children }: DeviceCardProps) => (
  <Card tone={tone === 'green' ? 'green' : 'plain'}>
    <View style={styles.head}>
      <View style={styles.icon}>
        <Icon name={icon} size={22} color={MK[tone]} />
      </View>
      <View style={styles.names}>
        <ConsoleText size="heading" weight="700">
          {title}
        </ConsoleText>
        <ConsoleText size="detail" tone="sub">
          {status}
        </ConsoleText>
      </View>
      {end}
    </View>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 * REACH },
  icon: {
    width: 46 * REACH,
    height: 46 * REACH,
    borderRadius: 23 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MK.card,
  },
  names: { flex: 1, gap: 2 },
});
