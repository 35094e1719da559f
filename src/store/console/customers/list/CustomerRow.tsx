import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { TYPE } from '@/core/theme/type';
import {
  constitutionOf,
  customerBazi,
  fmtDay,
  type VirozaCustomer,
} from '@/store/customers/archive/customer';
import { writtenTags } from '@/store/customers/archive/toldHealth';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';

import { Avatar } from '../detail/Avatar';
import { personLine } from '../detail/personLine';

type CustomerRowProps = {
  customer: VirozaCustomer;
  isActive: boolean;
  onStart: () => void;
  onDetail: () => void;
};

/** A customer in the list: a tap begins their session. */
export function CustomerRow({ customer, isActive, onStart, onDetail }: CustomerRowProps) {
  const { name, birth, lastVisitAt, bound, reports, source } = customer;
  const dayMaster = birth && `${customerBazi(customer).pillars.day.label}日主`;
  const person = personLine(customer) ?? '真实档案 · 出生信息未提供';
  const nature = [constitutionOf(customer), dayMaster, fmtDay(lastVisitAt)].filter(Boolean).join(' · ');
  const marks: ComponentProps<typeof Pill>[] = [
    bound
      ? { tone: 'green', icon: 'link-outline', text: '已绑定澄岚 APP' }
      : customer.remoteId
        ? { tone: 'mute', icon: 'cloud-outline', text: '无 APP' }
        : { tone: 'mute', icon: 'cloud-offline-outline', text: '本地档案 · 无 APP' },
    ...(reports.length > 0 ? [{ text: `${reports.length} 份报告` }] : []),
    ...(source === 'console' ? [{ tone: 'mute', icon: 'desktop-outline', text: '后台录入' } as const] : []),
    ...writtenTags(customer)
      .slice(0, 2)
      .map((text) => ({ tone: 'mute', text }) as const),
  ];
  const heard = [
    `开始为 ${name} 辨证`,
    ...(isActive ? ['正在接待'] : []),
    person,
    nature,
    ...marks.map(({ text }) => text),
  ];
  return (
    <View style={[styles.row, isActive && styles.active]}>
      <Touch aria-label={heard.join('\n')} onPress={onStart} style={styles.person}>
        <Avatar name={name} isActive={isActive} />
        <View style={styles.words}>
          <View style={styles.line}>
            <ConsoleText size="heading" weight="700" numberOfLines={1} style={styles.name}>
              {name}
            </ConsoleText>
            {isActive && <Pill tone="gold" size={TYPE.note} text="正在接待" />}
          </View>
          <ConsoleText size="detail" tone="sub">
            {person}
          </ConsoleText>
          <ConsoleText size="detail" tone="sub" numberOfLines={1}>
            {nature}
          </ConsoleText>
          <View style={styles.pills}>
            {marks.map((mark) => (
              <Pill key={mark.text} size={TYPE.note} {...mark} />
            ))}
          </View>
        </View>
      </Touch>
      <Touch aria-label={`查看 ${name} 的档案详情`} onPress={onDetail} style={styles.detail}>
        <ConsoleText size="body" weight="600" tone="purple">
          详情
        </ConsoleText>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginBottom: 10 * REACH,
    borderRadius: 20 * REACH,
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.card,
  },
  active: { borderColor: hexToRgba(PAINT.lemon, 0.45) },
  person: {
    flex: 1,
    flexDirection: 'row',
    gap: 14 * REACH,
    paddingVertical: 14 * REACH,
    paddingLeft: 16 * REACH,
  },
  words: { flex: 1, gap: 3 * REACH },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 * REACH },
  name: { flexShrink: 1 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 * REACH, marginTop: 5 * REACH },
  // The whole end of the row, so that nobody starts a session by missing a small button.
  detail: { minWidth: 72 * REACH, alignItems: 'center', justifyContent: 'center' },
});
