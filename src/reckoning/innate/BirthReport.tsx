import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { pressedState } from '@/core/screen/press/pressedState';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { Points, Quotation } from '@/reckoning/look/Lines';
import { AddButton, GOLD, PlanButton, type Plan } from '@/reckoning/look/PlanButton';

import { currentCycleOf, patternPartsOf, type InnatePillar, type InnateBirthChart } from './innateChart';
import { dayMasterWords, favourText } from './innateWords';
import { xiYongBasis, xiYongBasisTitle, xiYongPattern } from './xiYong';

/** The birth chart in full. */
export function BirthReport({ reading, plan }: { reading: InnateBirthChart; plan: Plan }) {
  const { t, resolvedLanguage } = useSettings();
  const router = useSafeRouter();
  const { bazi, riZhu, innateConstitution: innate, innateFeatures } = reading;
  const { climate, luckyDirections = [], avoidDirections = [] } = bazi;
  const parts = patternPartsOf(reading);
  return (
    <>
      <Plaque>
        <Text size="body" tone="sub" style={styles.centred}>
          {tpl(t, '基于您的先天命盘 · {year}', { year: t(reading.wuyunYear) })}
        </Text>
      </Plaque>

      <Plaque title={t('四柱八字')} icon="apps-outline">
        <View style={styles.pillars}>
          {bazi.pillars.map((pillar) => (
            <PillarColumn key={pillar.label} pillar={pillar} />
          ))}
        </View>
        {!!bazi.trueSolarNote && (
          <Text size="note" tone="sub">
            {bazi.trueSolarNote}
          </Text>
        )}
      </Plaque>

      {bazi.dayun && <Cycles bazi={bazi} dayun={bazi.dayun} />}

      {(climate || luckyDirections.length > 0) && (
        <Plaque title={t('调候 · 方位')} icon="thermometer-outline">
          <Points
            lines={[
              climate && tpl(t, '寒暖燥湿：{a} · {b}', { a: t(climate.assessment), b: t(climate.dryWet) }),
              luckyDirections.length > 0 && tpl(t, '喜用方位：{dirs}', { dirs: listed(t, luckyDirections) }),
              avoidDirections.length > 0 && tpl(t, '避讳方位：{dirs}', { dirs: listed(t, avoidDirections) }),
            ]}
          />
        </Plaque>
      )}

      <Plaque title={t('日主分析')} icon="contrast-outline">
        <Points
          lines={[
            t('日主：') + dayMasterWords(t, riZhu),
            tpl(t, '旺衰：{v}', { v: t(bazi.dayAnalysis) }),
            tpl(t, '格局：{v}', { v: xiYongPattern(resolvedLanguage, parts, t, bazi.pattern) }),
            favourText(t, riZhu),
          ]}
        />
      </Plaque>

      {bazi.patternParts && (
        <Plaque title={xiYongBasisTitle(resolvedLanguage, t)} icon="library-outline">
          <Text size="body" tone="sub">
            {xiYongBasis(resolvedLanguage, parts, bazi.xiYongSources, t, bazi.xiYongReason)}
          </Text>
        </Plaque>
      )}

      <Plaque title={t('先天体质与脏腑')} icon="leaf-outline" tone="safe">
        <Text>
          {tpl(t, '{stem}{wx}日主，{el}气最旺，{title}之格（{yy}）', {
            stem: t(riZhu.stem),
            wx: t(riZhu.wuxing),
            el: t(innate.element),
            title: t(innate.title),
            yy: t(innate.yinyang),
          })}
        </Text>
        <Points
          lines={[
            tpl(t, '先天优势：{list}', { list: listed(t, innateFeatures.advantages, '，') }),
            tpl(t, '先天短板：{list}', { list: listed(t, innateFeatures.weaknesses, '，') }),
            tpl(t, '易感倾向：{list}', { list: listed(t, innateFeatures.healthTendency) }),
          ]}
        />
        <Text size="body" weight="600" tone="primaryDeep">
          {tpl(t, '判词：{v}', { v: t(innate.oneLiner) })}
        </Text>
      </Plaque>

      <Plaque title={t('典籍依据')} icon="book-outline">
        <Quotation>{reading.classicFull}</Quotation>
        <Quotation>{t('《灵枢·本神》：“生之来谓之精，两精相搏谓之神。”')}</Quotation>
      </Plaque>

      <View style={styles.row}>
        <PlanButton
          kind="primary"
          testID="innate-bazi-archive-btn"
          icon="albums"
          label={t('查看命盘档案')}
          onPress={router.to('/life-archive-module', { key: 'bazi' })}
        />
      </View>
      <View style={styles.row}>
        <AddButton plan={plan} label={t('加入养生计划')} added={t('已加入 · 查看养生日历')} />
      </View>
    </>
  );
}

function PillarColumn({ pillar }: { pillar: InnatePillar }) {
  const { t, palette } = useSettings();
  const { label, gan, zhi, wuxing, shishen, colors } = pillar;
  return (
    <View
      accessible
      aria-label={[t(label), t(gan + zhi), t(shishen ?? '')].filter(Boolean).join(' ')}
      style={styles.pillar}
    >
      <Text size="note" tone="sub">
        {t(label)}
      </Text>
      <View style={[styles.box, { borderColor: colors[0], backgroundColor: palette.primaryLight }]}>
        {[gan, zhi].map((character, index) => (
          <Text
            key={index}
            size={t(character) === character ? 'display' : 'title'}
            weight="800"
            color={colors[index]}
          >
            {t(character)}
          </Text>
        ))}
      </View>
      <Text size="note" tone="sub">
        {[...wuxing].map((element) => t(element)).join(' ')}
      </Text>
      {!!shishen && (
        <Text size="detail" weight="600" tone="primaryDeep">
          {t(shishen)}
        </Text>
      )}
    </View>
  );
}

type CyclesProps = { bazi: InnateBirthChart['bazi']; dayun: NonNullable<InnateBirthChart['bazi']['dayun']> };

/** The decades of a life, with the one that is being lived. */
function Cycles({ bazi, dayun }: CyclesProps) {
  const { t, palette } = useSettings();
  const { liunian } = bazi;
  const current = currentCycleOf(bazi);
  return (
    <Plaque title={t('大运 · 流年')} icon="time-outline" tone="warning">
      <Text size="detail" tone="sub">
        {[
          tpl(t, '{way} · {start}起运（{date}）', {
            way: dayun.forward ? t('顺排') : t('逆排'),
            start: dayun.startDesc,
            date: dayun.startDate,
          }),
          liunian && tpl(t, '流年 {year} {gz}', { year: liunian.year, gz: t(liunian.ganZhi) }),
        ]
          .filter(Boolean)
          .join(' ｜ ')}
      </Text>
      <View style={styles.cycles}>
        {dayun.list.map((cycle) => {
          const isNow = cycle === current;
          return (
            <View
              key={cycle.startYear}
              accessible
              aria-current={isNow}
              {...pressedState({ 'aria-current': isNow })}
              style={[
                styles.cycle,
                { borderColor: palette.border, backgroundColor: palette.primaryLight },
                isNow && { borderColor: GOLD, backgroundColor: hexToRgba(GOLD, 0.14) },
              ]}
            >
              <Text size="heading" weight="700" tone={isNow ? 'warning' : 'text'}>
                {t(cycle.ganZhi)}
              </Text>
              <Text size="mark" tone="sub">
                {tpl(t, '{a}-{b}岁', { a: cycle.startAge, b: cycle.endAge })}
              </Text>
            </View>
          );
        })}
      </View>
    </Plaque>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row' },
  pillars: { flexDirection: 'row', gap: 8 },
  pillar: { flex: 1, alignItems: 'center', gap: 4 },
  box: { alignSelf: 'stretch', alignItems: 'center', borderWidth: 1.4, borderRadius: 16, paddingVertical: 8 },
  cycles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cycle: {
    flexGrow: 1,
    flexBasis: '22%',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 14,
    paddingVertical: 8,
  },
});
