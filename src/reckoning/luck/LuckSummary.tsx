import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { breakInEqualShares } from '@/core/screen/text/longWords';
import { PAINT } from '@/core/theme/paints';
import type { Palette } from '@/core/theme/palettes';
import { hexToRgba } from '@/core/theme/skins';
import { said } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { EnergyBar } from '@/reckoning/look/EnergyBar';
import { Quotation } from '@/reckoning/look/Lines';
import { AddButton, PlanButton, type Plan } from '@/reckoning/look/PlanButton';
import { TaijiRing } from '@/reckoning/look/TaijiRing';

import { LuckLevelRow } from './LuckLevelRow';
import type { LuckPersonalTip, LuckToday } from './luckToday';
import { luckyWords } from './luckWords';

type LuckSummaryProps = {
  today: LuckToday;
  tip?: LuckPersonalTip;
  isTipPending: boolean;
  plan: Plan;
  onShare: () => void;
  onAnalysis: () => void;
};

/** The day on one page. */
export function LuckSummary({ today, tip, isTipPending, plan, onShare, onAnalysis }: LuckSummaryProps) {
  const { t, fontScale } = useSettings();
  const router = useSafeRouter();
  const { luck, jieqi, wuyun, match } = today;
  const isWordy = breakInEqualShares([t('宜'), t('忌'), t('幸运')], fontScale * CARD_EDGES);
  const lucky = luckyWords(t, luck.lucky);
  return (
    <>
      <Plaque edge={hexToRgba(luck.levelColor, 0.4)} style={styles.verdict}>
        <TaijiRing color={luck.levelColor} />
        <LuckLevelRow luck={luck} />
        <Text size="heading" weight="600" style={styles.centred}>
          {said(t, t(luck.mainComment))}
        </Text>
        {today.needsBirth && <Button label={t('去补全生日')} onPress={router.to('/life-archive-profile')} />}
        <Text size="detail" tone="sub" style={styles.centred}>
          {tpl(t, '{name} · {feature} ｜ 距{next}{days}天', {
            name: t(jieqi.name),
            feature: t(jieqi.feature),
            next: t(jieqi.next.name),
            days: jieqi.next.days,
          })}
        </Text>
      </Plaque>

      {!!luck.wuxingEnergy?.length && (
        <Plaque title={t('今日五行能量')} icon="color-filter-outline">
          {luck.wuxingEnergy.map(({ element, ...energy }, index) => (
            <EnergyBar key={element} label={t(element)} delay={120 * index} {...energy} />
          ))}
          <Text size="detail" tone="sub">
            {tpl(t, '今日{wx}运当令 · {desc}', { wx: t(luck.dominantWuxing), desc: t(match.desc) })}
          </Text>
        </Plaque>
      )}

      {!!wuyun.healthImpact && (
        <Plaque
          testID="luck-suiyun-peek"
          icon="pulse"
          tone="safe"
          edge={hexToRgba(PAINT.meadow, 0.5)}
          title={tpl(t, '岁运 · {gz}年 {sy}', { gz: t(wuyun.yearGanzhi), sy: t(wuyun.suiYun) })}
          onPress={onAnalysis}
        >
          <Text size="body" tone="safe">
            {tpl(t, '岁运健康提示：{v}', { v: t(wuyun.healthImpact) })}
          </Text>
        </Plaque>
      )}

      <View style={isWordy ? styles.column : styles.row}>
        <Column
          isWide={isWordy}
          title={t('宜')}
          icon="checkmark-circle"
          tone="safe"
          lines={luck.yi.map((item) => t(item))}
        />
        <Column
          isWide={isWordy}
          title={t('忌')}
          icon="close-circle"
          tone="danger"
          lines={luck.ji.map((item) => t(item))}
        />
        <Column
          isWide={isWordy}
          title={t('幸运')}
          icon="leaf"
          tone="warning"
          lines={[
            tpl(t, '色：{v}', { v: lucky.color }),
            tpl(t, '方：{v}', { v: lucky.dir }),
            tpl(t, '时：{v}', { v: lucky.time }),
          ]}
        />
      </View>

      <Plaque
        title={t('今日专属养生提示')}
        icon="bulb-outline"
        aside={
          <View style={styles.badge}>
            <Icon name="person" size={11} tone="warning" />
            <Text size="mark" weight="600" tone="warning">
              {t('为你定制')}
            </Text>
          </View>
        }
      >
        {tip ? (
          <>
            <FocusChip text={t(tip.stateFocus)} />
            <Text>{t(tip.tip)}</Text>
          </>
        ) : isTipPending ? (
          <View style={styles.badge}>
            <ActivityIndicator size="small" />
            <Text size="body" tone="sub">
              {t('正在结合您今日的状态生成专属提示…')}
            </Text>
          </View>
        ) : (
          <Text>{t(luck.healthTip)}</Text>
        )}
      </Plaque>

      <Plaque title={t('典籍依据')} icon="book-outline">
        <Quotation>{t(luck.classicRef)}</Quotation>
      </Plaque>

      <View style={styles.row}>
        <PlanButton icon="share-social" label={t('分享日签')} testID="luck-share-btn" onPress={onShare} />
        <PlanButton icon="analytics" label={t('完整运气分析')} onPress={onAnalysis} />
        <AddButton
          kind="primary"
          testID="luck-add-plan-btn"
          plan={plan}
          label={t('加入养生计划')}
          added={t('已加入·查看')}
        />
      </View>
    </>
  );
}

/** What today's state calls for, in a word. */
export function FocusChip({ text }: { text: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
      <Icon name="pulse" size={13} tone="primaryDeep" />
      <Text size="detail" weight="700" tone="primaryDeep" numberOfLines={2}>
        {text}
      </Text>
    </View>
  );
}

/** By how much the edges and the icon of a card make a word longer. */
const CARD_EDGES = 1.5;

type ColumnProps = {
  title: string;
  icon: IconName;
  tone: keyof Palette;
  lines: readonly string[];
  isWide: boolean;
};

const Column = ({ title, icon, tone, lines, isWide }: ColumnProps) => (
  <Plaque style={[styles.card, !isWide && styles.third]}>
    <View style={styles.badge}>
      <Icon name={icon} size={15} tone={tone} />
      <Text role="heading" size="body" weight="700" tone={tone}>
        {title}
      </Text>
    </View>
    {lines.map((line) => (
      <Text key={line} size="detail">
        {line}
      </Text>
    ))}
  </Plaque>
);

const styles = StyleSheet.create({
  verdict: { alignItems: 'center', gap: 12, paddingVertical: 22 },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 10 },
  column: { gap: 10 },
  card: { padding: 12, gap: 5 },
  third: { flex: 1 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingHorizontal: 11,
    paddingVertical: 4,
    borderRadius: 13,
  },
});
