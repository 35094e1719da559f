import { StyleSheet, View } from 'react-native';

import { buildLiuchiModel, QI_NAMES } from '@/almanac/movementsAndQi';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { useResponsive } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { LiuchiChart } from '@/reckoning/charts/LiuchiChart';
import { WuyunChart } from '@/reckoning/charts/WuyunChart';
import { WuyunLiuchiChart } from '@/reckoning/charts/WuyunLiuchiChart';
import { Quotation } from '@/reckoning/look/Lines';
import { AddButton, PlanButton, type Plan } from '@/reckoning/look/PlanButton';
import { pillarsIn } from '@/i18n/pillarWords';

import type { LuckToday } from './luckToday';

/** Beyond this the rings say no more. */
const LARGEST_CHART = 460;
/** The margins of the page and of a plaque around a chart. */
const AROUND_CHART = 2 * (16 + 9);

/** The year's movements and qi, and what they mean for the user. */
export function LuckAnalysis({ today, plan }: { today: LuckToday; plan: Plan }) {
  const { t } = useSettings();
  const { contentW } = useResponsive();
  const router = useSafeRouter();
  const { wuyun, bazi, match, luck, ganzhiDate, date } = today;
  const chart = {
    yearGanzhi: wuyun.yearGanzhi,
    size: Math.min(LARGEST_CHART, contentW - AROUND_CHART),
  };
  const { steps, currentQi } = buildLiuchiModel(wuyun.yearGanzhi);
  const step = steps[currentQi];
  const year = { gz: t(wuyun.yearGanzhi), sy: t(wuyun.suiYun) };
  return (
    <>
      <Plaque>
        <Text size="detail" tone="sub" style={styles.centred}>
          {tpl(t, '分析时间：{gz}（{date}）', { gz: pillarsIn(t, ganzhiDate), date })}
        </Text>
      </Plaque>

      <Plaque title={t('五运六气总图')} icon="planet-outline" style={styles.chart}>
        <WuyunLiuchiChart {...chart} />
      </Plaque>

      <Plaque title={t('五运分析')} icon="sync-outline" style={styles.chart}>
        <WuyunChart {...chart} />
        <View style={styles.facts}>
          <Text size="body" weight="600">
            {tpl(t, '岁运：{gz}年 · {sy}', year)}
          </Text>
          {!!bazi.constitution && (
            <Text size="body" tone="warning">
              {tpl(t, '运与体质：您为{con}，{sy}', { ...year, con: t(bazi.constitution) })}
            </Text>
          )}
          {!!wuyun.healthImpact && (
            <Text size="body" tone="safe">
              {tpl(t, '岁运健康提示：{v}', { v: t(wuyun.healthImpact) })}
            </Text>
          )}
        </View>
      </Plaque>

      <Plaque title={t('六气分析')} icon="cloudy-outline" style={styles.chart}>
        <LiuchiChart {...chart} />
        <View style={styles.facts}>
          {[
            tpl(t, '司天：{v}（上半年主令）', { v: t(wuyun.siTian) }),
            tpl(t, '在泉：{v}（下半年主令）', { v: t(wuyun.zaiQuan) }),
            tpl(t, '当前气步：{qi}（{time}）· 主气{zhu}，客气{ke}临之', {
              qi: t(QI_NAMES[currentQi]),
              time: step.timeText,
              zhu: t(step.zhuQi),
              ke: t(step.keQi),
            }),
            t('客主加临：客气加于主气之上，观当下气候之偏盛'),
          ].map((line) => (
            <Text key={line} size="body" tone="sub">
              {line}
            </Text>
          ))}
        </View>
      </Plaque>

      <Plaque title={t('运命交会对您的影响')} icon="git-merge-outline" edge={hexToRgba(luck.levelColor, 0.4)}>
        <Text>{t(match.influence)}</Text>
        <Text size="detail" tone="sub">
          {tpl(t, '匹配类型：{type} · {desc}', { type: t(match.type), desc: t(match.desc) })}
        </Text>
      </Plaque>

      <Plaque title={t('典籍依据')} icon="book-outline">
        <Quotation>{t(luck.classicRef)}</Quotation>
        <Quotation>{t('《素问·五运行大论》：“子午之上，少阴主之；丑未之上，太阴主之……”')}</Quotation>
      </Plaque>

      <View style={styles.row}>
        <PlanButton
          kind="primary"
          icon="trending-up"
          label={t('查看全年气运趋势')}
          onPress={router.to('/life-archive-module', { key: 'wuyun' })}
        />
      </View>
      <View style={styles.row}>
        <AddButton plan={plan} label={t('添加到养生日历')} added={t('已加入 · 查看养生日历')} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  chart: { paddingHorizontal: 8 },
  facts: { gap: 5, paddingHorizontal: 8 },
  row: { flexDirection: 'row' },
});
