import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { INQUIRY_NEEDS } from '@/core/guide/inquiryNeeds';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf, takesLogin } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Further } from '@/core/screen/frame/Further';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Plaque } from '@/core/screen/Plaque';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { useServerText } from '@/home/life/stateText';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { Quotation } from '@/reckoning/look/Lines';

import { Balance } from './Balance';
import { Dimensions } from './Dimensions';
import { Contribution, EnergyOfThree } from './EnergyOfThree';
import { HourAndNature } from './HourAndNature';
import { LifeAdvice } from './LifeAdvice';
import { LIFE_INDEX_PALETTE } from './lifeIndexPalette';
import { LIFE_INDEX, type LifeIndexReport } from './lifeIndexReport';
import { formatUpdatedAt, type TrendPeriod } from './lifeIndexRules';
import { PeriodCard } from './PeriodCard';
import { RingProgress } from './RingProgress';
import { ShichenDetailPanel } from './ShichenDetailPanel';
import { TrendChart } from './TrendChart';

/** The status with which the service says that nobody has examined the user yet. */
const NOTHING_FOUND = 404;

/** The user's life index in full: now, over time, and what stands behind it. */
export const LifeIndexPage = () => (
  <PaletteScope light={LIFE_INDEX_PALETTE} dark={{}}>
    <LoadedPage />
  </PaletteScope>
);

function LoadedPage() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { data: report, error, isLoading, reload } = useResource(LIFE_INDEX);
  const isNewcomer = isRefused(error) && error.status === NOTHING_FOUND;
  return (
    <Screen>
      <PageHeader title={t('生命指数')} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
        {report && <Report report={report} />}
        {!report && isLoading && (
          <View>
            <Breath />
            <Text tone="sub" style={styles.centred}>
              {t('正在推演您的生命指数…')}
            </Text>
          </View>
        )}
        {!report && takesLogin(error) && <SignInFirst />}
        {!report && isNewcomer && (
          <Notice
            icon="sparkles-outline"
            title={t('完成一次 AI 探询后，即可查看你的生命指数')}
            text={t(INQUIRY_NEEDS)}
          >
            <Button label={t('开始 AI 探询')} onPress={router.to('/ai-inquiry')} />
          </Notice>
        )}
        {!report && error && !isNewcomer && !takesLogin(error) && (
          <Notice
            icon="thunderstorm-outline"
            title={t(reasonOf(error, isRefused(error) ? '获取生命指数失败' : '网络异常，请稍后重试'))}
          >
            <Button kind="quiet" icon="refresh" label={t('重试')} onPress={reload} />
          </Notice>
        )}
      </ScrollView>
    </Screen>
  );
}

function Report({ report }: { report: LifeIndexReport }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const serverText = useServerText();
  const [period, setPeriod] = useState<TrendPeriod>('今日');
  /** By its place in the day, so that a newer report shows its own numbers. */
  const [opened, setOpened] = useState<number>();

  const updated = formatUpdatedAt(report.updatedAt, t);
  const source = t(report.sourceDevices.join(' + '));
  const change = report.trendVsYesterday;
  const explore = () => {
    setOpened(undefined);
    router.push('/cultivation-search');
  };

  return (
    <>
      <Plaque>
        <View style={styles.core}>
          <RingProgress score={report.lifeIndex} size={130} />
          <View style={styles.words}>
            <Text size="detail" tone="sub">
              {t('生命指数')}
            </Text>
            <Text size="display" weight="700" tone="primaryDeep">
              {t(report.level)}
            </Text>
            {!!change && (
              <Text size="detail" weight="600" tone={change.startsWith('-') ? 'danger' : 'safe'}>
                {tpl(t, '较昨日 {trend}', { trend: change })}
              </Text>
            )}
            <Text size="detail" tone="sub">
              {serverText(report.stateText)}
            </Text>
          </View>
        </View>
      </Plaque>
      <Text size="note" tone="sub" style={styles.centred}>
        {`${tpl(t, '数据更新：{text}', { text: updated })} ｜ ${source}`}
      </Text>
      <PeriodCard report={report} period={period} onPeriod={setPeriod} onHour={setOpened} />

      <Block title={t('当前时空 · 气质联动')}>
        <HourAndNature report={report} />
      </Block>

      <Further>
        <Block title={t('三值能量')}>
          <EnergyOfThree report={report} />
        </Block>
        <Block title={t(TREND_TITLES[period])}>
          <TrendChart report={report} period={period} onHour={setOpened} />
        </Block>
        <Block title={t('三才贡献分析')}>
          <Contribution report={report} />
        </Block>
        <Block title={t('维度详情')}>
          <Dimensions report={report} />
        </Block>
        <Block title={t('精气神平衡分析')}>
          <Balance report={report} />
        </Block>
        <Block title={t('行动建议')}>
          <LifeAdvice report={report} />
        </Block>

        <View style={styles.foot}>
          <Text size="note" tone="sub" style={styles.centred}>
            {tpl(t, '数据更新时间：{text}', { text: updated })}
          </Text>
          <Text size="note" tone="sub" style={styles.centred}>
            {tpl(t, '数据来源：{text}', { text: source })}
          </Text>
          <Quotation centred>{t(CLASSIC)}</Quotation>
          <Text size="note" tone="sub" style={styles.centred}>
            {t('——《灵枢·营卫生会》')}
          </Text>
        </View>
      </Further>

      <ShichenDetailPanel
        visible={opened !== undefined}
        shichen={report.shichen[opened ?? -1]}
        prev={report.shichen[(opened ?? 0) - 1]}
        constitution={report.constitution}
        onClose={() => setOpened(undefined)}
        onExplore={explore}
      />
    </>
  );
}

const TREND_TITLES: Record<TrendPeriod, string> = zh({
  今日: '今日生命指数 · 时辰走势',
  周: '周生命指数 · 趋势走势',
  月: '月生命指数 · 趋势走势',
  年: '年生命指数 · 趋势走势',
});

const CLASSIC = zh('"营在脉中，卫在脉外，营周不休，五十而复大会，阴阳相贯，如环无端。"');

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text role="heading" size="heading" weight="700" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    gap: 12,
  },
  centred: { textAlign: 'center' },
  core: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  words: { flex: 1, gap: 2 },
  block: { gap: 10, marginTop: 10 },
  title: { marginHorizontal: 4 },
  foot: { gap: 6, marginTop: 18 },
});
