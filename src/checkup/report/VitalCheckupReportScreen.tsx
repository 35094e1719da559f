import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { UrgentNote } from '@/core/screen/UrgentNote';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { useReadAloud } from '@/core/voice/readAloud/readAloud';
import { useSaidInCar } from '@/core/voice/sayAloud';
import { inUnits } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { deviceNameIn } from '@/core/devices/deviceRecords';
import { inReadersFigures, momentInFull } from '@/i18n/dayInFigures';

import { checkupReport, LATEST_CHECKUP } from '../checkupApi';
import { countBacked, countMeasured, type VitalCheckupReport } from './checkupReport';
import { REPORT_FAILURES } from './reportFailures';
import { ReportItemCard } from './ReportItemCard';
import { CHECKUP_DISCLAIMER, headlineOf, spokenReport, urgentIn } from './spokenReport';

/**
 * What the service and this device make of a checkup's readings. Without the name of one it is the latest, which is read
 * out: whoever asks so has no eyes for it.
 */
export function VitalCheckupReportScreen() {
  const { t } = useSettings();
  const { id: named } = useSafeSearchParams<'/vital-checkup-report'>();
  const latest = useResource(LATEST_CHECKUP, { enabled: !named });
  const id = named ?? latest.data?.id ?? '';
  const { data, ...loading } = useResource(checkupReport(id), { enabled: !!id });
  const report = useReadersUnits().asRead(data);
  const isLoading = latest.isLoading || loading.isLoading;
  const error = latest.error ?? loading.error;
  useReadOut(report && !named ? spokenReport(report, t) : undefined);
  const failure = () => {
    if (latest.data === null) return REPORT_FAILURES.noCheckup;
    if (!error) return REPORT_FAILURES.none;
    return isRefused(error) ? reasonOf(error, REPORT_FAILURES.refused) : REPORT_FAILURES.unreached;
  };
  useSaidInCar(isLoading || report ? undefined : t(failure()));

  return (
    <Screen>
      <PageHeader title={t('微体检报告')} />
      {isLoading && <Breath />}
      {!isLoading && (report ? <Report report={report} /> : <NoReport reason={failure()} />)}
    </Screen>
  );
}

function useReadOut(words: string | undefined) {
  useEffect(() => {
    if (!words) return;
    const { speakMessage, release } = useReadAloud.getState();
    void speakMessage('checkup-report', words);
    return release;
  }, [words]);
}

function NoReport({ reason }: { reason: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Notice icon="document-text-outline" title={t(reason)}>
      <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
    </Notice>
  );
}

function Report({ report }: { report: VitalCheckupReport }) {
  const { palette, t } = useSettings();
  const { summary, sections = [], measuredAt, deviceName } = report;
  const { totalCount } = summary;
  const card = [styles.card, { backgroundColor: palette.card, borderColor: palette.border }];
  return (
    <View style={styles.page}>
      {urgentIn(report).map((item) => (
        <UrgentNote
          key={item.key}
          title={`${t(item.name)} ${inUnits(t, inReadersFigures(item.value), item.unit)}`}
          text={t(item.urgent)}
        />
      ))}
      <View style={card}>
        <View style={styles.head}>
          <Icon name="pulse" size={24} tone="primaryDeep" />
          <Text weight="700" style={styles.words}>
            {headlineOf(report, t)}
          </Text>
        </View>
        {countMeasured(report) < totalCount && (
          <Text size="detail" tone="sub">
            {tpl(t, '本次实测 {m} 项，近期仪器读数 {k} 项，推算 {n} 项', {
              m: countMeasured(report),
              k: countBacked(report),
              n: totalCount - countMeasured(report) - countBacked(report),
            })}
          </Text>
        )}
        <Text size="detail" tone="sub">
          {`${t('检测时间：')}${momentInFull(measuredAt)}`}
        </Text>
        {!!deviceName && (
          <Text size="detail" tone="sub">{`${t('数据来源：')}${deviceNameIn(t, deviceName)}`}</Text>
        )}
        <Text size="note" tone="sub">
          {t('标注「未监测」的指标需血压计、血糖仪等外部设备录入，智能戒指无对应传感器')}
        </Text>
      </View>
      {sections
        .filter(({ key }) => key !== 'blood')
        .map(({ key, title, subtitle, note, items = [] }) => (
          <View key={key} style={styles.section}>
            <View style={styles.title}>
              <Text role="heading" size="heading" weight="700">
                {t(title)}
              </Text>
              {!!subtitle && (
                <Text size="detail" tone="sub">
                  {t(subtitle)}
                </Text>
              )}
            </View>
            {items.map((item) => (
              <ReportItemCard key={item.key} item={item} />
            ))}
            {!!note && (
              <View style={[styles.head, styles.note, { backgroundColor: palette.primaryLight }]}>
                <Icon name="information-circle-outline" size={18} tone="primaryDeep" />
                <Text size="detail" tone="sub" style={styles.words}>
                  {t(note)}
                </Text>
              </View>
            )}
          </View>
        ))}
      <Text size="note" tone="sub" style={styles.centred}>
        {t(CHECKUP_DISCLAIMER)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 16, gap: 20 },
  card: { gap: 6, padding: 18, borderRadius: 22, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  section: { gap: 10 },
  title: { marginHorizontal: 4 },
  note: { padding: 14, borderRadius: 16 },
  centred: { textAlign: 'center' },
});
