/*
 * Lists what is on file about a customer: places, body measures and the state of the cloud copy.
 * Missing values get a placeholder and their rows stay, so the card keeps its shape; only the row
 * for the record's source comes and goes. If height or weight is missing, a note below tells staff
 * what the report will do about it.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { REACH } from '@/core/theme/responsive';
import { bmiOf, type VirozaCustomer } from '@/store/customers/archive/customer';
import { syncCaption } from '@/store/customers/cloud/customerCloud';
import { Card } from '@/store/kit/Card';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';

import { SideNote } from './SideNote';

export function BasicFacts({ customer }: { customer: VirozaCustomer }) {
  // Without a birth the calendar note is left out, as there is no date it could speak of. remoteId
  // alone picks the icon and tone of the cloud row, while its words come from syncCaption.
  const { birth, calendar, birthPlace, currentPlace, height, weight, remoteId, source } = customer;
  return (
    <>
      <SectionTitle
        text="基本资料"
        right={
          !!birth && (
            <SideNote>{calendar === 'lunar' ? '按农历录入 · 已换算公历排盘' : '按公历录入'}</SideNote>
          )
        }
      />
      <Card>
        <InfoRow icon="location-outline" label="出生地" value={birthPlace || '未填'} />
        <InfoRow icon="home-outline" label="当前所在地" value={currentPlace || '未填'} />
        <InfoRow icon="body-outline" label="身高 / 体重" value={bodyLine(customer)} />
        <InfoRow
          icon={remoteId ? 'cloud-done-outline' : 'cloud-offline-outline'}
          label="门店云端"
          value={syncCaption(customer)}
          tone={remoteId ? 'green' : 'dim'}
        />
        {source === 'console' && (
          <InfoRow icon="desktop-outline" label="档案来源" value="商家后台录入，本机拉取" />
        )}
      </Card>
      {!(height && weight) && (
        <ConsoleText size="note" tone="dim">
          身高体重留空时，报告里「一般检查」一栏会留白，不编造数值。
        </ConsoleText>
      )}
    </>
  );
}

/**
 * With neither measure the row reads 未填. With one, a dash holds the other's place so the two
 * cannot be confused: height 170 alone gives 170 cm · —. A measure of 0 counts as missing.
 */
function bodyLine(customer: VirozaCustomer): string {
  const { height, weight } = customer;
  if (!height && !weight) return '未填';
  const bmi = bmiOf(customer);
  // The BMI has no dash: a falsy one is filtered out together with its separator.
  const parts = [height ? `${height} cm` : '—', weight ? `${weight} kg` : '—', bmi && `BMI ${bmi}`];
  return parts.filter(Boolean).join(' · ');
}

type InfoRowProps = { icon: IconName; label: string; value: string; tone?: keyof typeof MK };

const InfoRow = ({ icon, label, value, tone }: InfoRowProps) => (
  <View style={styles.row}>
    <Icon name={icon} size={17} color={MK.dim} />
    <ConsoleText size="body" tone="sub" style={styles.label}>
      {label}
    </ConsoleText>
    <ConsoleText size="body" tone={tone} numberOfLines={2} style={styles.value}>
      {value}
    </ConsoleText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 * REACH },
  label: { width: 92 * REACH },
  value: { flex: 1 },
});
