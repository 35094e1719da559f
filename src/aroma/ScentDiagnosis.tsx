import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { SealWord } from '@/core/screen/marks/SealWord';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { AROMA_NOTE_LABELS } from './aromaNotes';
import type { AromaDiagnosis, AromaDiagnosisFormula, AromaOil, AromaSymptomGroup } from './aromaRecords';
import { Box } from './BlendBody';
import { OilCaution } from './OilCaution';
import { StarRater } from './StarRater';

type ScentDiagnosisProps = { diagnosis: AromaDiagnosis; groups: readonly AromaSymptomGroup[] };

/** Which organ asks for what scent, with a formula and the oils for it. */
export function ScentDiagnosis({ diagnosis, groups }: ScentDiagnosisProps) {
  const { t, palette } = useSettings();
  const { dominantElement, dominantZangfu, dominantQi, qiMeaning, confidence, principle } = diagnosis;
  const tint = useElementTint()(dominantElement);
  return (
    <>
      <View style={[styles.head, { backgroundColor: tint.light }]}>
        <View style={[styles.seal, { backgroundColor: tint.ground }]}>
          <SealWord word={dominantZangfu} size={18} room={34} color={tint.ink} />
        </View>
        <View style={styles.words}>
          <Text weight="700" color={tint.strong}>
            {tpl(t, '{zf} · {el}行 · {qi}气', {
              zf: t(dominantZangfu),
              el: t(dominantElement),
              qi: t(dominantQi),
            })}
          </Text>
          <Text size="note" numberOfLines={2}>
            {qiMeaning}
          </Text>
        </View>
        <View style={styles.match}>
          <Text size="heading" weight="700" color={tint.strong}>
            {`${Math.round(confidence * 100)}%`}
          </Text>
          <Text size="mark" tone="sub">
            {t('契合')}
          </Text>
        </View>
      </View>
      <OrganScores scores={diagnosis.zangfuScores} groups={groups} />
      <Box color={palette.primaryLight}>
        <Text size="detail">{principle}</Text>
      </Box>
      <FormulaCard formula={diagnosis.formula} />
      <Text weight="700">
        {t('对症精油')}
        {diagnosis.profile?.feedbackCount > 0 && (
          <Text size="note" weight="400" tone="sub">
            {t(' · 已按你的气味偏好重排')}
          </Text>
        )}
      </Text>
      {diagnosis.recommended.map((oil) => (
        <RecommendedOil key={oil.id} oil={oil} />
      ))}
    </>
  );
}

const ORGANS = ['肝', '心', '脾', '肺', '肾'];
const LEAST = 2;

function OrganScores({
  scores,
  groups,
}: {
  scores: AromaDiagnosis['zangfuScores'];
  groups: readonly AromaSymptomGroup[];
}) {
  const { t } = useSettings();
  const tintOf = useElementTint();
  return (
    <View style={styles.scores}>
      {ORGANS.map((organ) => {
        const score = (entryIn(scores, organ) ?? 0) * 100;
        const element = groups.find((group) => group.organ === organ)?.element ?? '土';
        return (
          <View key={organ} style={styles.score}>
            <Text size="note" style={styles.organ}>
              {t(organ)}
            </Text>
            <FillBar percent={score} least={LEAST} color={tintOf(element).strong} style={styles.track} />
            <Text size="note" tone="sub" style={styles.value}>
              {Math.round(score)}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/** The ranks of a classical formula. */
const ROLE_COLORS: Partial<Record<string, string>> = { 君: PAINT.purple, 臣: PAINT.green, 佐使: PAINT.brass };

function FormulaCard({ formula }: { formula: AromaDiagnosisFormula }) {
  const { t, palette } = useSettings();
  const { formulaName, narrativeBy, narrative, items, description, structureTips, cautions = [] } = formula;
  return (
    <View style={[styles.formula, { borderColor: palette.border }]}>
      <View style={styles.line}>
        <Text size="heading" weight="700">
          {formulaName}
        </Text>
        {narrativeBy === 'llm' && <TintedBadge>{t('大模型赋名')}</TintedBadge>}
      </View>
      {!!narrative && (
        <Text size="detail" tone="sub">
          {narrative}
        </Text>
      )}
      {items.map(({ id, role, name, note, qiType, effect, drops }) => (
        <View key={id} style={styles.line}>
          <View style={[styles.role, { backgroundColor: entryIn(ROLE_COLORS, role) ?? PAINT.brass }]}>
            <Text size="note" weight="700" style={styles.onSeal}>
              {t(role)}
            </Text>
          </View>
          <View style={styles.words}>
            <Text size="body" weight="600">
              {t(name)}
              <Text size="note" weight="400" tone="sub">
                {`  ${t(AROMA_NOTE_LABELS[note])} · ${tpl(t, '{v}气', { v: t(qiType) })}`}
              </Text>
            </Text>
            <Text size="note" tone="sub">
              {t(effect)}
            </Text>
          </View>
          <Text size="body" weight="600">
            {tpl(t, '{n}滴', { n: drops })}
          </Text>
        </View>
      ))}
      <Text size="detail">{description}</Text>
      {structureTips?.length > 0 && (
        <Text size="note" tone="sub">
          {tpl(t, '调香提示：{v}', { v: structureTips.map(t).join(t('；')) })}
        </Text>
      )}
      <Text size="note" tone="sub">
        {tpl(t, '基底：{oil} · 共 {n} 滴', { oil: t(formula.baseOil), n: formula.totalDrops })}
      </Text>
      {cautions.map((caution) => (
        <OilCaution key={caution}>{caution}</OilCaution>
      ))}
    </View>
  );
}

function RecommendedOil({ oil }: { oil: AromaOil }) {
  const { t, palette } = useSettings();
  const { id, element, name, zangfu, qiType, scentType, effects, caution } = oil;
  return (
    <View style={[styles.oil, { borderColor: palette.border }]}>
      <View style={styles.line}>
        <TintedBadge element={element}>{t(element)}</TintedBadge>
        <Text size="body" weight="600" style={styles.words}>
          {name}
          <Text size="note" weight="400" tone="sub">
            {`  ${tpl(t, '{zf}经 · {qi}气 · {st}', { zf: t(zangfu), qi: t(qiType), st: t(scentType) })}`}
          </Text>
        </Text>
      </View>
      <Text size="note" tone="sub" numberOfLines={1}>
        {effects.map(t).join(t('、'))}
      </Text>
      {caution && <OilCaution>{caution}</OilCaution>}
      <StarRater oilId={id} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 16 },
  seal: { width: 42, height: 42, borderRadius: 21, alignItems: 'center', justifyContent: 'center' },
  onSeal: { color: WHITE },
  words: { flex: 1 },
  match: { alignItems: 'center' },
  scores: { gap: 6 },
  score: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  organ: { minWidth: 24 },
  track: { flex: 1 },
  value: { minWidth: 24, textAlign: 'right' },
  formula: { gap: 10, padding: 14, borderRadius: 16, borderWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  role: { minWidth: 38, alignItems: 'center', paddingVertical: 3, paddingHorizontal: 6, borderRadius: 8 },
  oil: { paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth },
});
