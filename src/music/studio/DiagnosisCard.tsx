import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { SealWord } from '@/core/screen/marks/SealWord';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { tpl } from '@/i18n/tpl';
import { withUnit } from '@/i18n/units';

import type { HealingDiagnosis, ToneNote } from '../healingRecords';

import { Facts } from './Facts';

const NOTES: readonly ToneNote[] = ['角', '徵', '宫', '商', '羽'];

export function DiagnosisCard({ diagnosis }: { diagnosis: HealingDiagnosis }) {
  const { t, palette, resolvedLanguage } = useSettings();
  const { primary, secondary, jqsUsed } = diagnosis;
  const tint = useElementTint()(primary.element);
  return (
    <View style={[styles.card, { borderColor: tint.strong, backgroundColor: palette.card }]}>
      <View style={styles.head}>
        <View style={[styles.seal, { backgroundColor: tint.ground }]}>
          <SealWord word={primary.note} size={20} room={38} color={tint.ink} />
        </View>
        <View style={styles.words}>
          <Text weight="700">
            {tpl(t, '{note}音入{organ}', { note: t(primary.note), organ: t(primary.organ) })}
            <Text size="note" weight="600" color={tint.strong}>
              {`  ${tpl(t, '契合度 {pct}%', { pct: Math.round(primary.confidence * 100) })}`}
            </Text>
          </Text>
          <Text
            size="note"
            tone="sub"
          >{`${primary.virtue} · ${withUnit(primary.freqHz, 'Hz', resolvedLanguage)}`}</Text>
        </View>
        {secondary && (
          <TintedBadge element={secondary.element}>
            {tpl(t, '辅{note}音', { note: t(secondary.note) })}
          </TintedBadge>
        )}
      </View>
      <Facts
        scene={diagnosis.scene?.label}
        instrument={diagnosis.instrumentDetail?.label}
        style={diagnosis.styleDetail?.label}
      />
      <Text size="body">{diagnosis.principle}</Text>
      {jqsUsed && (
        <Text size="note" tone="sub">
          {tpl(t, '精气神（自动取档）：精 {jing} · 气 {qi} · 神 {shen}', {
            jing: Math.round(jqsUsed.jing),
            qi: Math.round(jqsUsed.qi),
            shen: Math.round(jqsUsed.shen),
          })}
        </Text>
      )}
      <Text size="note" tone="sub">
        {diagnosis.tempoHint}
      </Text>
      <Text size="detail" weight="600" color={tint.strong}>
        {tpl(t, '建议聆听 {min} 分钟 · {time}', {
          min: diagnosis.recommendedMinutes,
          time: t(diagnosis.recommendedTime),
        })}
      </Text>
      <Scores diagnosis={diagnosis} />
    </View>
  );
}

function Scores({ diagnosis: { primary, secondary, scores } }: { diagnosis: HealingDiagnosis }) {
  const { t, palette } = useSettings();
  const tint = useElementTint()(primary.element);
  return (
    <View style={styles.scores}>
      {NOTES.map((note) => {
        const score = scores[note] ?? 0;
        const isPrimary = note === primary.note;
        const color = isPrimary ? tint.strong : palette.sub;
        return (
          <View key={note} style={styles.score}>
            <Text size="note" weight={isPrimary ? '700' : '400'} color={color} style={styles.note}>
              {t(note)}
            </Text>
            <FillBar
              percent={score * 100}
              color={isPrimary ? tint.strong : palette.dim}
              style={styles.track}
            />
            <Text size="note" weight={isPrimary ? '700' : '400'} color={color} style={styles.value}>
              {score.toFixed(2)}
            </Text>
          </View>
        );
      })}
      <Text size="mark" tone="sub">
        {t('四源加权：症状 0.5 / 情绪 0.4 / 精气神 0.3 / 五行 0.2')}
        {secondary && tpl(t, ' · {n1}音主导，相生辅{n2}音', { n1: t(primary.note), n2: t(secondary.note) })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 18, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  seal: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  scores: { gap: 6 },
  score: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  note: { minWidth: 28 },
  track: { flex: 1 },
  value: { minWidth: 32, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
