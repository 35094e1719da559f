import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';

import type { HealingPick } from '../healingRecords';

import { Facts } from './Facts';

/** What the constitution asks for; a diagnosis of today says it better. */
export function PickCard({ pick, isOutdone }: { pick: HealingPick; isOutdone: boolean }) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const { constitution, scene, instrument, style } = pick;
  const isExamined = constitution.source === 'inquiry';
  return (
    <View style={[styles.card, { borderColor: palette.border }]}>
      <View style={styles.head}>
        <Icon name="person-circle-outline" size={24} tone="primaryDeep" />
        <Text weight="700" style={styles.name}>
          {t(constitution.name)}
        </Text>
        <TintedBadge>{isExamined ? t('AI 体质辨证') : t('默认气质')}</TintedBadge>
      </View>
      {!!constitution.tendency && (
        <Text size="detail" tone="sub">
          {tpl(t, '易患倾向：{v}', { v: t(constitution.tendency) })}
        </Text>
      )}
      {!isOutdone && (
        <>
          <Facts scene={scene?.label} instrument={instrument.label} style={style.label} />
          <Text size="body">{pick.pick.principle}</Text>
        </>
      )}
      {!isExamined && (
        <TextLink label={t('完成 AI 探询辨证，获得更精准的音疗配置')} onPress={router.to('/ai-inquiry')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderRadius: 18, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
