import type { ImageStyle } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';

import { API } from '@/core/config/deployment';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { PictureView } from '@/core/screen/PictureView';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';
import { RingApi } from '@/ring/link/ringApi';

import { useBoundRing, useRingStatus } from '../ring/boundRing';
import { useTicking } from '../useTicking';
import { CheckupDialogs } from './CheckupDialogs';
import { tellCheckup } from './checkupNotices';
import { MeasuringView } from './MeasuringView';
import { createVitalCheckup } from './vitalCheckup';

/** On a lower screen the time and the readings need the room. */
const TALL = 760;
const STATUS = zh({ checking: '正在检查设备…', unbound: '未连接设备', connected: '已连接 {name}' });

/** Has the ring measure for two minutes or more, and leads to what came of it. */
export function VitalCheckupScreen() {
  const { t } = useSettings();
  const bound = useBoundRing();
  const status = useRingStatus(bound, STATUS);
  const { ring, link } = bound;
  const [checkup] = useState(createVitalCheckup);
  const { phase, countsFrom, endedAfter, readings, progress, isStarting, isFinishing, dialog } = useStore(
    checkup.state,
  );
  const isTall = useWindowDimensions().height >= TALL;
  const isMeasuring = phase === 'measuring';
  const isGoingOn = isMeasuring && endedAfter === null;
  const now = useTicking(isGoingOn);

  useEffect(() => void checkup.resume(), [checkup]);
  useEffect(() => {
    if (!isGoingOn || !ring || !RingApi.isRingSupported()) return;
    const end = new AbortController();
    void checkup.collect(ring, end.signal);
    return () => end.abort();
  }, [isGoingOn, ring, checkup]);

  const isLossTold = useRef(false);
  useEffect(() => {
    if (!isGoingOn) isLossTold.current = false;
    else if (link === 'disconnected' && !isLossTold.current) {
      tellCheckup('linkLost');
      isLossTold.current = true;
    }
  }, [isGoingOn, link]);

  const seconds = endedAfter ?? Math.max(0, Math.floor((now - countsFrom) / 1000));
  return (
    <>
      {/* Each view begins at its top. */}
      <Screen key={phase}>
        <PageHeader title={t('微体检')} />
        <View style={styles.page}>
          <StatusLine isLit={isMeasuring || (!!ring && link === 'connected')}>
            {isMeasuring ? t('测量中…') : status}
          </StatusLine>
          {isMeasuring ? (
            <>
              {isTall && <Hero style={styles.glance} />}
              <MeasuringView
                seconds={seconds}
                deviceName={ring?.name}
                progress={progress}
                readings={readings}
              />
              <Button
                busy={isFinishing}
                label={isFinishing ? t('正在生成报告…') : t('结束测量')}
                onPress={checkup.end}
              />
            </>
          ) : (
            <>
              <Intro />
              <Button
                busy={isStarting}
                label={isStarting ? t('正在启动…') : t('开始测量')}
                onPress={() => void checkup.start(ring)}
              />
            </>
          )}
        </View>
      </Screen>
      <CheckupDialogs checkup={checkup} open={dialog} />
    </>
  );
}

function StatusLine({ isLit, children }: { isLit: boolean; children: string }) {
  const { palette } = useSettings();
  return (
    <View style={styles.status}>
      <View style={[styles.dot, { backgroundColor: isLit ? palette.safe : palette.dim }]} />
      <Announced isStanding size="body" tone="sub" style={styles.words}>
        {children}
      </Announced>
    </View>
  );
}

const Hero = ({ style }: { style: ImageStyle }) => (
  <PictureView source={{ uri: `${API}/assets/vital-checkup-hero.png` }} contentFit="contain" style={style} />
);

function Intro() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const card = { backgroundColor: palette.card, borderColor: palette.border };
  return (
    <View style={styles.intro}>
      <Hero style={styles.hero} />
      <Touch onPress={router.to('/vital-checkup-records')} style={[styles.card, styles.row, card]}>
        <Icon name="document-text-outline" tone="primaryDeep" />
        <Text weight="600" style={styles.words}>
          {t('测量记录')}
        </Text>
        <Icon name="chevron-forward" size={16} tone="dim" />
      </Touch>
      <View style={[styles.card, card]}>
        <Text role="heading" weight="700">
          {t('关于微体检')}
        </Text>
        <Text size="body" tone="sub">
          {t(
            '是测量时间超过2分钟的心理生理健康测量，通过佩戴且连接好设备后由App端发起。测量结果可以反映您实时的情绪状态。',
          )}
        </Text>
        <Text size="body" tone="sub">
          {t('1.微体检过程至少持续2分钟，App端可随时结束')}
        </Text>
        <Text size="body" tone="sub">
          {t('2.测量结束后得到心率、血氧等实测值，以及由此推算的压力、情绪等参考值')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 20,
    gap: 16,
  },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  words: { flexShrink: 1 },
  intro: { flexGrow: 1, gap: 14 },
  hero: { flexGrow: 1, minHeight: 140, maxHeight: 300 },
  glance: { height: 110 },
  card: { gap: 8, padding: 16, borderRadius: 20, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
});
