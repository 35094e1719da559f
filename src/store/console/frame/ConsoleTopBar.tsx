import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { useTypeSize } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { isGranted } from '@/store/customers/archive/endedGrant';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

import { Avatar } from '../customers/detail/Avatar';

type TopBarProps = {
  /** Who is being received. */
  customer?: VirozaCustomer;
  /** Absent while nobody else can be received. */
  onCustomer?: () => void;
  /** Opens the conversation with the mirror; absent while a session has the camera. */
  onTalk?: () => void;
  onStore: () => void;
  onRest: () => void;
};

export function ConsoleTopBar({ customer, onCustomer, onTalk, onStore, onRest }: TopBarProps) {
  const type = useTypeSize();
  return (
    <View style={styles.bar}>
      <View style={styles.dot} />
      <View style={[styles.brand, { height: 1.5 * type('heading') }]}>
        <ConsoleText size="heading" weight="700">
          澄岚澈影
        </ConsoleText>
        <ConsoleText size="note" tone="sub">
          商家版
        </ConsoleText>
      </View>
      <Pressable role="button" onPress={onCustomer} disabled={!onCustomer} style={styles.customer}>
        {/* A phone's bar has room for the name alone. */}
        {customer && REACH > 1 && <Avatar name={customer.name} size={28} />}
        <ConsoleText size="body" weight="600" numberOfLines={1} style={styles.name}>
          {customer?.name ?? '选择档案'}
        </ConsoleText>
        {customer && isGranted(customer) && <Icon name="shield-checkmark" size={14} color={MK.green} />}
      </Pressable>
      <BarButton icon="videocam-outline" label="魔镜模式" onPress={onTalk} />
      <BarButton icon="storefront-outline" label="门店" onPress={onStore} />
      <BarButton icon="power-outline" label="回到待机" onPress={onRest} />
    </View>
  );
}

type BarButtonProps = { icon: IconName; label: string; onPress?: () => void };

const BarButton = ({ icon, label, onPress }: BarButtonProps) => (
  <Touch aria-label={label} onPress={onPress} disabled={!onPress} style={styles.button}>
    <Icon name={icon} size={20} color={MK.text} />
  </Touch>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 * REACH },
  dot: { width: 8 * REACH, height: 8 * REACH, borderRadius: 4 * REACH, backgroundColor: MK.green },
  // Where there is no room for the edition, it wraps out of sight.
  brand: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8 * REACH,
    overflow: 'hidden',
  },
  customer: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44 * REACH,
    paddingHorizontal: 8 * REACH,
    borderRadius: 22 * REACH,
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.card,
  },
  name: { flexShrink: 1, marginHorizontal: 7 * REACH },
  button: {
    width: 44 * REACH,
    height: 44 * REACH,
    borderRadius: 22 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.card,
  },
});
