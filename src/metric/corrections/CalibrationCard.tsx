import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from '@/core/form/Field';
import { NumberField } from '@/core/form/NumberField';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { hasBloodUnit } from '@/core/vitals/bloodUnits';
import { BloodUnitChoice } from '@/core/vitals/BloodUnitChoice';
import { useReadersUnits, type Units } from '@/core/vitals/useReadersUnits';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { sayKept } from '@/core/screen/layers/sayKept';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { MetricPanel } from '../cards/MetricPanel';
import { clearCalibration, METRIC, saveCalibration } from '../metricApi';
import type { MetricCalibration, MetricCard } from '../metricCard';

type Asked = { label: string; placeholder: string };

/** What an instrument shows of each metric that the ring cannot sense. */
const ASKED = zh({
  bloodPressure: [
    { label: '最高压（收缩压）mmHg', placeholder: '118' },
    { label: '最低压（舒张压）mmHg', placeholder: '76' },
  ],
  bloodSugar: [{ label: '空腹血糖 mmol/L', placeholder: '5.2' }],
  bloodLipid: [{ label: '总胆固醇 mmol/L', placeholder: '4.2' }],
} satisfies Record<string, Asked[]>);

export type CalibratedMetric = keyof typeof ASKED;

export const isCalibratedMetric = (key: string): key is CalibratedMetric => Object.hasOwn(ASKED, key);

type CalibrationCardProps = { metric: CalibratedMetric; card: MetricCard };

/** A reading of a medical instrument, by which what the ring's signals tell is held true. */
export function CalibrationCard({ metric, card }: CalibrationCardProps) {
  const { t, palette } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  const units = useReadersUnits();
  const { calibration } = card;
  const isConfigured = !!calibration?.configured;
  return (
    <MetricPanel
      icon="options"
      title={t('器械校准基准')}
      aside={
        // What was typed from an instrument is no guess.
        (isConfigured || !card.manualBacked) && (
          <View style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
            <Text size="mark" weight="600" tone={isConfigured ? 'primaryDeep' : 'sub'}>
              {isConfigured ? t('已校准') : t('未校准 · 仅推测')}
            </Text>
          </View>
        )
      }
    >
      <Text size="detail" tone="sub">
        {t(
          '录入医疗器械的读数作为校准基准，之后的推演值以最近一次为准修正；未校准时仅显示推测。若有更精准的专业设备，请以设备实测为准。',
        )}
      </Text>
      {isConfigured && <Text weight="600">{calibrationText(metric, calibration, units)}</Text>}
      {isOpen ? (
        <CalibrationForm metric={metric} card={card} onDone={() => setIsOpen(false)} />
      ) : (
        <Button
          kind="quiet"
          label={isConfigured ? t('修改校准值') : t('录入校准值')}
          onPress={() => setIsOpen(true)}
        />
      )}
    </MetricPanel>
  );
}

function calibrationText(
  metric: CalibratedMetric,
  { value = 0, value2, device }: Omit<MetricCalibration, 'configured'>,
  { figure, unit }: Units,
): string {
  const reading =
    metric === 'bloodPressure'
      ? `${value}/${value2} mmHg`
      : `${figure(value, metric)} ${unit('mmol/L', metric)}`;
  return device ? `${reading} · ${device}` : reading;
}

const NOT_SAVED = zh('保存失败，请重试');

function CalibrationForm({ metric, card, onDone }: CalibrationCardProps & { onDone: () => void }) {
  const { t } = useSettings();
  const units = useReadersUnits();
  const { configured, value, value2, device = '' } = card.calibration ?? {};
  const known = [value, value2].map((reading) =>
    configured && reading ? String(units.figure(reading, metric)) : '',
  );
  const [typed, setTyped] = useState<Readonly<Record<number, string>>>({});
  const shown = { ...known, ...typed };
  const [source, setSource] = useState(configured ? device : '');
  const [isChecked, setIsChecked] = useState(false);

  const asked: readonly Asked[] = ASKED[metric];
  const readings = asked.map((_, index) => Number(shown[index]));
  const isReading = (reading: number) => Number.isFinite(reading) && reading > 0;
  const options = { stale: [METRIC], otherwise: NOT_SAVED };
  const save = useWrite(async () => {
    const derivedValue = Number.parseFloat(card.current);
    const calibration = {
      value: units.kept(readings[0], metric),
      ...(readings.length > 1 && { value2: readings[1] }),
      device: source.trim(),
    };
    await saveCalibration(metric, { ...calibration, ...(derivedValue > 0 && { derivedValue }) });
    onDone();
    void sayKept(t('已校准'), calibrationText(metric, calibration, units));
  }, options);
  const clear = useWrite(async () => {
    await clearCalibration(metric);
    onDone();
  }, options);
  const isBusy = save.isBusy || clear.isBusy;
  const failure = save.failure ?? clear.failure;

  return (
    <View style={styles.form}>
      {hasBloodUnit(metric) && <BloodUnitChoice />}
      {asked.map(({ label, placeholder }, index) => (
        <NumberField
          key={label}
          label={units.unit(t(label), metric)}
          placeholder={String(units.figure(Number(placeholder), metric))}
          value={shown[index]}
          error={isChecked && !isReading(readings[index]) ? t('请输入仪器上的读数') : undefined}
          onChangeText={(text) => setTyped((now) => ({ ...now, [index]: text }))}
        />
      ))}
      <Field
        label={t('器械来源（选填）')}
        placeholder={t('如 欧姆龙电子血压计 / 医院化验')}
        maxLength={60}
        value={source}
        onChangeText={setSource}
      />
      {failure && (
        <Announced size="detail" tone="danger">
          {t(failure)}
        </Announced>
      )}
      <Button
        label={save.isBusy ? t('保存中…') : t('保存校准值')}
        disabled={isBusy}
        onPress={() => {
          setIsChecked(true);
          if (readings.every(isReading)) void save.run();
        }}
      />
      <View style={styles.row}>
        {configured && (
          <View style={styles.fill}>
            <Button kind="danger" label={t('清除校准')} disabled={isBusy} onPress={clear.run} />
          </View>
        )}
        <View style={styles.fill}>
          <Button kind="quiet" label={t('取消')} onPress={onDone} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 11 },
  form: { gap: 12 },
  row: { flexDirection: 'row', gap: 10 },
  fill: { flex: 1 },
});
