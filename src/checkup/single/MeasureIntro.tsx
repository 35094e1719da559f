import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NumberField } from '@/core/form/NumberField';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { hasBloodUnit } from '@/core/vitals/bloodUnits';
import { BloodUnitChoice } from '@/core/vitals/BloodUnitChoice';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { useRingStatus, type BoundRing } from '../ring/boundRing';
import type { MeasureMetricConfig } from './measureMetrics';
import type { createSingleMeasurement } from './singleMeasurement';
import type { Typed } from './singleReading';

type MeasurementState = ReturnType<ReturnType<typeof createSingleMeasurement>['state']['getState']>;

type MeasureIntroProps = {
  config: MeasureMetricConfig;
  bound: BoundRing;
  state: MeasurementState;
  typed: Typed;
  onType: (field: string, text: string) => void;
  onStart: () => void;
  onSave: () => void;
  onSendAgain: () => Promise<void>;
};

const STATUS = zh({
  checking: '正在检测设备…',
  unbound: '未连接智能设备',
  connected: '已连接 {name}，测量将实时采集真实数据',
});

/** How to measure well, and where it begins. */
export function MeasureIntro(props: MeasureIntroProps) {
  const { config, bound, state, typed, onType, onStart, onSave, onSendAgain } = props;
  const { t } = useSettings();
  const units = useReadersUnits();
  const { title, icon, color, tips, durationSec, ringAction, manualFields = [] } = config;
  const { failure, need, isStarting, isSubmitting, unsent } = state;
  return (
    <>
      <View style={styles.head}>
        <View style={[styles.glow, { backgroundColor: hexToRgba(color, 0.12) }]}>
          <View style={[styles.disc, { backgroundColor: color }]}>
            <Icon name={icon} size={36} color={WHITE} />
          </View>
        </View>
        <Text role="heading" size="title" weight="700">
          {t(title)}
        </Text>
        <Text size="body" tone="sub">
          {ringAction ? tpl(t, '单项深度测量 · 约 {sec} 秒', { sec: durationSec }) : t('专业设备读数录入')}
        </Text>
        {ringAction && <RingStatus bound={bound} />}
      </View>
      <MeasureCard title={t('测量要点')}>
        {tips.map((tip) => (
          <View key={tip} style={styles.tip}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text size="body" tone="sub" style={styles.words}>
              {t(tip)}
            </Text>
          </View>
        ))}
      </MeasureCard>
      {!ringAction && (
        <MeasureCard title={t('录入专业设备读数')}>
          {manualFields.some(({ key }) => hasBloodUnit(key)) && <BloodUnitChoice />}
          {manualFields.map(({ key, label, unit, placeholder }) => (
            <NumberField
              key={key}
              label={t(label)}
              placeholder={exampleAs(t(placeholder), (value) => units.figure(value, key))}
              value={typed[key] ?? ''}
              onChangeText={(text) => onType(key, text)}
              right={
                <Text size="detail" tone="sub">
                  {units.unit(unit, key)}
                </Text>
              }
            />
          ))}
          <Text size="note" tone="sub">
            {t('生产环境数据真实化：无实测来源不会生成参考数据')}
          </Text>
        </MeasureCard>
      )}
      {need && <Need need={need} isLinkLost={bound.link === 'disconnected'} onAgain={onStart} />}
      <Text size="note" tone="sub">
        {t('本页为单项深度测量；如需心率/血氧/压力等多项指标的整体评估，请使用「微体检」。')}
      </Text>
      {!!failure && (
        <Announced size="body" tone="danger">
          {t(failure)}
        </Announced>
      )}
      <View style={styles.foot}>
        {(unsent || (ringAction && isSubmitting)) && (
          <Button icon="checkmark" busy={isSubmitting} label={t('重新提交')} onPress={onSendAgain} />
        )}
        {ringAction ? (
          <Button
            kind={unsent ? 'quiet' : 'primary'}
            icon="play"
            busy={isStarting}
            label={isStarting ? t('正在连接戒指…') : t('开始测量')}
            onPress={onStart}
          />
        ) : (
          <Button icon="checkmark" busy={isSubmitting} label={t('保存实测读数')} onPress={onSave} />
        )}
      </View>
    </>
  );
}

/** "z. B. 5,2" as a meter of the chosen unit shows it. */
const exampleAs = (example: string, figure: (value: number) => number): string =>
  example.replace(/\d+(?:[.,]\d+)?/, (value) => String(figure(Number(value.replace(',', '.')))));

function RingStatus({ bound }: { bound: BoundRing }) {
  const isLit = !!bound.ring && bound.link === 'connected';
  const status = useRingStatus(bound, STATUS);
  return (
    <View style={styles.status}>
      <Icon
        name={isLit ? 'hardware-chip' : 'hardware-chip-outline'}
        size={15}
        tone={isLit ? 'safe' : 'dim'}
      />
      <Announced isStanding size="detail" tone={isLit ? 'safe' : 'sub'} style={styles.shrink}>
        {status}
      </Announced>
    </View>
  );
}

type NeedProps = { need: 'unbound' | 'not-captured'; isLinkLost: boolean; onAgain: () => void };

/** Why there is no value, and what to do about it. */
function Need({ need, isLinkLost, onAgain }: NeedProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  if (need === 'unbound') {
    return (
      <MeasureCard title={t('暂无真实数据源')}>
        <Text size="body" tone="sub">
          {t('未接入智能戒指等可穿戴设备时，不会生成虚拟测量结果。绑定设备后即可采集真实体征数据。')}
        </Text>
        <Button kind="quiet" label={t('去绑定智能设备')} onPress={router.to('/device-add')} />
      </MeasureCard>
    );
  }
  return (
    <MeasureCard title={t('未采集到有效数据')}>
      <Text size="body" tone="sub">
        {isLinkLost
          ? t('戒指连接已断开，请确认戒指已佩戴并靠近手机，然后重新测量。')
          : t('戒指已连接但未读到有效读数，请确认戒指已正确佩戴（贴合指腹、测量时保持静止），然后重新测量。')}
      </Text>
      <Button kind="quiet" label={t('重新测量')} onPress={onAgain} />
    </MeasureCard>
  );
}

export function MeasureCard({ title, children }: { title: string; children: ReactNode }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Text role="heading" weight="700">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 6, paddingVertical: 8 },
  glow: { width: 112, height: 112, borderRadius: 56, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 80, height: 80, borderRadius: 40, alignItems: 'center', justifyContent: 'center' },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  card: { gap: 12, padding: 18, borderRadius: 22, borderWidth: 1 },
  tip: { flexDirection: 'row', gap: 10 },
  dot: { width: 6, height: 6, marginTop: 8, borderRadius: 3 },
  words: { flex: 1 },
  foot: { gap: 10, marginTop: 'auto' },
});
