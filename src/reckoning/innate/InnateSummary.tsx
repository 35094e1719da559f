import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { EnergyBar } from '@/reckoning/look/EnergyBar';
import { Points, Quotation } from '@/reckoning/look/Lines';
import { GOLD, PlanButton } from '@/reckoning/look/PlanButton';
import { bracketed, listed, said } from '@/i18n/joined';

import { currentCycleOf, type InnateBirthChart } from './innateChart';
import { dayMasterWords, favourText } from './innateWords';
import { MingPan } from './MingPan';
import { xiYongWangShuai } from './xiYong';

type InnateSummaryProps = {
  reading: InnateBirthChart;
  isPairing: boolean;
  onCompare: () => void;
  onReport: () => void;
  onShare: () => void;
  onPair: () => unknown;
};

/** What the user was born as, on one page. */
export function InnateSummary({ reading, isPairing, ...on }: InnateSummaryProps) {
  const { t, palette, resolvedLanguage } = useSettings();
  const router = useSafeRouter();
  const {
    bazi,
    riZhu,
    innateConstitution: innate,
    innateFeatures,
    innateWuxingEnergy,
    dominantWuxing,
  } = reading;
  const type = [tpl(t, '{el}型', { el: t(innate.element) }), t(innate.yinyang)].join(' · ');
  return (
    <>
      <Plaque edge={hexToRgba(palette.primaryDeep, 0.5)} style={styles.identity}>
        <MingPan pillars={bazi.pillars} color={palette.primaryDeep} />
        <Text size="display" weight="800" style={styles.title}>
          {t(innate.title)}
        </Text>
        <Text size="body" weight="600" tone="primaryDeep" style={styles.centred}>
          {`${t(innate.fullName)} ｜ ${type}`}
        </Text>
        <Text size="body" tone="warning" style={styles.centred}>
          {said(t, t(innate.verse))}
        </Text>
        <Text size="note" tone="sub">{`—— ${t(innate.verseSource)}`}</Text>
        <Touch role="link" onPress={router.to('/favorites', { tab: 'avatar' })} style={styles.collected}>
          <Text size="detail" tone="sub" style={styles.centred}>
            {t('先天气质形象已收录至「气质图鉴」（真我 · 收藏） · 点击查看 →')}
          </Text>
        </Touch>
      </Plaque>

      <Plaque title={t('先天五行能量（出生那一刻的天地之气）')} icon="color-filter-outline">
        {innateWuxingEnergy.map(({ element, value, color }, index) => (
          <EnergyBar
            key={element}
            label={t(element)}
            value={value}
            color={color}
            delay={120 * index}
            boost={element === dominantWuxing}
          />
        ))}
        <Text size="detail" tone="sub">
          {tpl(t, '{wx}气最旺 · 您生来就是{el}行之格', { wx: t(dominantWuxing), el: t(innate.element) })}
        </Text>
      </Plaque>

      <Plaque title={t('先天体质特征')} icon="body-outline">
        <Points
          lines={[
            tpl(t, '体质类型：{el}型（{ls}之人 · {yy}）', {
              el: t(innate.element),
              ls: t(innate.deruDazName),
              yy: t(innate.yinyang),
            }),
            `${t('日主五行：')}${dayMasterWords(t, riZhu)} · ${xiYongWangShuai(resolvedLanguage, riZhu.wangShuai, t)}`,
            favourText(t, riZhu),
            tpl(t, '先天优势：{list}', { list: listed(t, innateFeatures.advantages, '，') }),
            tpl(t, '先天短板：{list}', { list: listed(t, innateFeatures.weaknesses, '，') }),
          ]}
        />
      </Plaque>

      <ComparisonCard reading={reading} onCompare={on.onCompare} />
      {bazi.dayun && <CycleCard bazi={bazi} onPress={on.onReport} />}

      <Plaque title={t('命理启示')} icon="bulb-outline">
        <Quotation>{t(reading.wisdom)}</Quotation>
      </Plaque>
      <Plaque title={t('典籍依据')} icon="book-outline">
        <Quotation>{reading.classicFull}</Quotation>
      </Plaque>

      <View style={styles.row}>
        <PlanButton
          kind="gold"
          icon="people"
          label={isPairing ? t('生成配对链接…') : t('分享配对 · 邀好友测契合度')}
          isBusy={isPairing}
          onPress={on.onPair}
        />
      </View>
      <View style={styles.row}>
        <PlanButton icon="share-social" label={t('分享命理卡')} onPress={on.onShare} />
        <PlanButton kind="primary" icon="document-text" label={t('完整命理报告')} onPress={on.onReport} />
      </View>
    </>
  );
}

type ComparisonCardProps = Pick<InnateSummaryProps, 'reading' | 'onCompare'>;

function ComparisonCard({ reading: { comparison, innateConstitution }, onCompare }: ComparisonCardProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const title = t('先天 vs 当下 · 命与运的交汇');
  if (!comparison) {
    return (
      <Plaque title={title} icon="git-compare-outline" tone="warning" edge={hexToRgba(GOLD, 0.33)}>
        <Text size="body" tone="sub">
          {t('完成 AI 探询后可查看先天与当下对比')}
        </Text>
        <Way label={t('开始 AI 探询')} onPress={router.to('/ai-inquiry')} />
      </Plaque>
    );
  }
  return (
    <Plaque title={title} icon="git-compare-outline" tone="warning" edge={hexToRgba(GOLD, 0.4)}>
      <View style={styles.sides}>
        <Side label={t('先天体质')} name={t(innateConstitution.title)} tone="primaryDeep" />
        <Icon name="arrow-forward" size={18} tone="dim" />
        <Side label={t('当下气质')} name={t(comparison.currentConstitution.title)} tone="safe" />
      </View>
      <MatchLine comparison={comparison} />
      <Text style={styles.centred}>{said(t, t(comparison.matchComment))}</Text>
      <Way label={t('查看详细对比')} onPress={onCompare} />
    </Plaque>
  );
}

/** How well what somebody is goes with what they were born as. */
export function MatchLine({ comparison }: { comparison: NonNullable<InnateBirthChart['comparison']> }) {
  const { t } = useSettings();
  return (
    <View style={styles.match}>
      <Text size="body">{t('吻合度：')}</Text>
      <Text size="title" weight="800" tone="warning">
        {`${comparison.matchScore}%`}
      </Text>
      <Text size="body">{tpl(t, '｜ 状态：{level}', { level: t(comparison.matchLevel) })}</Text>
    </View>
  );
}

type SideProps = { label: string; name: string; tone: 'primaryDeep' | 'safe' };

function Side({ label, name, tone }: SideProps) {
  const { palette } = useSettings();
  return (
    <View style={[styles.side, { borderColor: palette[tone] }]}>
      <Text size="note" tone="sub">
        {label}
      </Text>
      <Text weight="700" tone={tone} style={styles.centred}>
        {name}
      </Text>
    </View>
  );
}

const Way = ({ label, onPress }: { label: string; onPress: () => void }): ReactNode => (
  <Touch role="link" onPress={onPress} style={styles.way}>
    <Text size="body" weight="700" tone="primaryDeep">
      {label}
    </Text>
    <Icon name="chevron-forward" size={15} tone="primaryDeep" />
  </Touch>
);

function CycleCard({ bazi, onPress }: { bazi: InnateBirthChart['bazi']; onPress: () => void }) {
  const { t } = useSettings();
  const { liunian, climate, luckyDirections = [] } = bazi;
  const cycle = currentCycleOf(bazi);
  return (
    <Plaque
      testID="innate-bazi-peek"
      title={t('大运 · 流年 · 调候')}
      icon="time-outline"
      tone="warning"
      edge={hexToRgba(GOLD, 0.33)}
      onPress={onPress}
    >
      <View style={styles.match}>
        <Text size="body">{t('当前大运：')}</Text>
        <Text size="heading" weight="800" tone="warning">
          {cycle ? bracketed(t, t(cycle.ganZhi), `${cycle.startYear}-${cycle.endYear}`) : '—'}
        </Text>
        {liunian && (
          <Text size="body">{tpl(t, '流年 {year} {gz}', { year: liunian.year, gz: t(liunian.ganZhi) })}</Text>
        )}
      </View>
      {climate && (
        <Text size="body" tone="sub">
          {[
            tpl(t, '调候：{a} · {b}', { a: t(climate.assessment), b: t(climate.dryWet) }),
            luckyDirections.length > 0 && tpl(t, '喜用方位 {dirs}', { dirs: listed(t, luckyDirections) }),
          ]
            .filter(Boolean)
            .join(' ｜ ')}
        </Text>
      )}
      <Text size="detail" weight="600" tone="primaryDeep">
        {t('查看四柱十神 · 八步大运 · 真太阳时校正 ›')}
      </Text>
    </Plaque>
  );
}

const styles = StyleSheet.create({
  identity: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  title: { letterSpacing: 4, textAlign: 'center' },
  centred: { textAlign: 'center' },
  collected: { minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 10 },
  sides: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  side: { flex: 1, alignItems: 'center', borderWidth: 1, borderRadius: 14, padding: 10, gap: 2 },
  match: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 6 },
  way: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
});
