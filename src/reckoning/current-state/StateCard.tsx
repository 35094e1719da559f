import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { LifeOverview } from '@/home/life/lifeOverview';
import { useServerText } from '@/home/life/stateText';
import { isZhLang } from '@/i18n/languageGroups';

import { CARE_FOR, parseYiJi, stripEmoji, weakestDimension } from './stateLine';

type StateCardProps = { stateText: string; state?: LifeOverview['jingQiShen'] };

/** The state in a sentence, with one thing to do and one to leave. */
export function StateCard({ stateText, state }: StateCardProps) {
  const { t, resolvedLanguage } = useSettings();
  const serverText = useServerText();
  const line = stripEmoji(serverText(stateText));
  // Only the Chinese sentence can be taken apart.
  const asked = isZhLang(resolvedLanguage) ? parseYiJi(stateText) : { yi: '', ji: '' };
  const care = CARE_FOR[weakestDimension(state)];
  return (
    <Plaque>
      {!!line && <Text>{line}</Text>}
      <View style={styles.columns}>
        <Advice icon="checkmark" tone="safe" tag={t('建议')} text={t(asked.yi || care.yi)} />
        <Advice icon="close" tone="danger" tag={t('避免')} text={t(asked.ji || care.ji)} />
      </View>
      <AskAssistant />
    </Plaque>
  );
}

type AdviceProps = { icon: IconName; tone: 'safe' | 'danger'; tag: string; text: string };

const Advice = ({ icon, tone, tag, text }: AdviceProps) => (
  <View style={styles.column}>
    <View style={styles.tag}>
      <Icon name={icon} size={14} tone={tone} />
      <Text size="note" weight="700" tone={tone}>
        {tag}
      </Text>
    </View>
    <Text size="heading" weight="600">
      {text}
    </Text>
  </View>
);

/** Leads from what the page tells into a talk about it. */
function AskAssistant() {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const question = t('根据你当前的生命状态，需要让我进一步帮你主动探询全息感知生命深度吗？');
  return (
    <Touch
      aria-label={`${question} ${t('去探询')}`}
      onPress={router.to('/ai-inquiry')}
      style={[styles.ask, { borderTopColor: palette.border }]}
    >
      <Text size="detail" tone="sub" style={styles.column}>
        {question}
      </Text>
      <View style={[styles.spark, { backgroundColor: palette.primaryLight }]}>
        <Icon name="sparkles" size={18} tone="primaryDeep" />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16, paddingVertical: 2 },
  column: { flex: 1 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  ask: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  spark: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
