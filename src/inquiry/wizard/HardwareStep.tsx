/*
 * Draws the wizard step that shows which devices are bound, what the latest check-up measured and
 * which kinds of data enter the inquiry. It fetches nothing itself: bindings and measurements come
 * from `context`, while `ringLink` carries the state of the ring connection and can overrule the
 * stored status of a ring. The data kinds are worked out once per render by `dimensionsOf`, so the
 * chips and the count below them cannot disagree. Cards without content fall back to the same
 * placeholder. Going on is left to the parent through `onContinue`.
 */
import { StyleSheet, View } from 'react-native';

import { deviceNameIn } from '@/core/devices/deviceRecords';
import { isRingDevice } from '@/core/devices/ringDevices';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { momentInFull } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import type { RingLinkState } from '@/ring/link/ringLink';
import { labelled, bracketed } from '@/i18n/joined';

import type { InquiryContext, InquiryDevice } from '../context/inquiryContext';
import { CheckRow } from '../look/CheckRow';
import { GlassCard } from '../look/GlassCard';
import { OutlineBtn, PrimaryBtn } from '../look/inquiryButtons';
import { DATA_SOURCE_COLORS } from '../look/inquiryPalette';

import { SourceHead } from '../look/SourceHead';

type HardwareStepProps = { context: InquiryContext; ringLink: RingLinkState; onContinue: () => void };

/**
 * One string per displayed line: `Nothing` translates them singly and joins them with a line
 * break, so each has to remain a translatable text of its own.
 */
const NO_DEVICES = zh(['未检测到已绑定的硬件设备', '将使用档案数据与采集数据进行辨证']);
const NOT_MEASURED = zh(['无实测数据', '体征评分与七情五志将按先天禀赋推估']);

/** What has been measured, by what, and what of it the inquiry goes by. */
export function HardwareStep({ context, ringLink, onContinue }: HardwareStepProps) {
  const { t } = useSettings();
  const { u } = useUnits();
  const router = useSafeRouter();
  // A context without a device list is treated like one with an empty list, so the placeholder
  // appears and the mapping below needs no check.
  const { devices = [], realtime } = context;
  const { checkup, vitalScore } = realtime;
  const dimensions = dimensionsOf(context);
  return (
    <>
      <GlassCard>
        <SourceHead title="智能硬件设备检测" source="曜衡设备" color={DATA_SOURCE_COLORS.device} />
        {devices.map((device) => (
          <DeviceRow key={device.id} device={device} ringLink={ringLink} />
        ))}
        {!devices.length && <Nothing icon="watch-outline" lines={NO_DEVICES} />}
      </GlassCard>

      <GlassCard>
        <SourceHead
          title="微体检实测数据"
          source={checkup?.hasData ? zh('实测') : zh('无实测')}
          color={DATA_SOURCE_COLORS.device}
        />
        {checkup?.hasData ? (
          <>
            <CheckRow
              done
              label="最近一次微体检"
              detail={[
                checkup.measuredAt && momentInFull(checkup.measuredAt),
                vitalScore?.source === 'checkup' &&
                  bracketed(t, `${t('体征评分')} ${vitalScore.score}`, t('实测合成')),
              ]
                .filter(Boolean)
                .join(' ｜ ')}
            />
            {!!checkup.summary && <CheckRow done label="实测指标" detail={u(checkup.summary)} />}
          </>
        ) : (
          <Nothing icon="pulse-outline" lines={NOT_MEASURED} />
        )}
      </GlassCard>

      <GlassCard>
        <SourceHead title="本次辨证接入的数据维度" />
        <View style={styles.chips}>
          {dimensions.map((dimension) => (
            <View key={dimension} style={styles.chip}>
              <Text size="detail">{t(dimension)}</Text>
            </View>
          ))}
        </View>
        <Text size="detail" tone="sub">
          {tpl(t, '共接入 {n} 项实时/档案数据维度', { n: dimensions.length })}
        </Text>
      </GlassCard>

      <PrimaryBtn label="继续（已接入数据）" onPress={onContinue} />
      <OutlineBtn label="去管理设备" onPress={router.to('/life-archive-devices')} />
    </>
  );
}

function DeviceRow({ device, ringLink }: { device: InquiryDevice; ringLink: RingLinkState }) {
  const { t } = useSettings();
  const { name, model, status, last_sync_at: syncedAt } = device;
  const called = deviceNameIn(t, name);
  // For a ring the link state decides as soon as it is known, and the stored status only while it
  // is 'unknown'. A ring stored as 'connected' whose link is known but not 'connected' is
  // therefore shown as not connected. Other devices go by their stored status alone.
  const isLinked =
    isRingDevice(device) && ringLink !== 'unknown' ? ringLink === 'connected' : status === 'connected';
  const state = labelled(t, t('状态'), t(isLinked ? '已连接' : '未连接'));
  // The model is added to the label only if the stored name does not contain it already: a name
  // "Ring A1" with model "A1" stays as it is, a name "Ring" gets " · A1" appended. Without a sync
  // time the detail is the state alone.
  return (
    <CheckRow
      done={isLinked}
      label={model && !name.includes(model) ? `${called} · ${model}` : called}
      detail={syncedAt ? `${state} ｜ ${labelled(t, t('最近同步'), momentInFull(syncedAt))}` : state}
    />
  );
}

function Nothing({ icon, lines }: { icon: IconName; lines: readonly string[] }) {
  const { t } = useSettings();
  return (
    <View style={styles.nothing}>
      <Icon name={icon} size={28} tone="dim" />
      <Text size="detail" tone="sub" style={styles.centred}>
        {lines.map((line) => t(line)).join('\n')}
      </Text>
    </View>
  );
}

/** Whoever was never examined has none of these. */
const EXAMINED = zh(['生命指数', '精气神', '七情五志']);
/**
 * These need nothing from the user, so the list of dimensions has at least these two entries.
 */
const ALWAYS = zh(['五运六气', '节气气象']);

/**
 * Builds the names behind the chips. They also serve as React keys, so no name may occur twice
 * across the three groups.
 */
function dimensionsOf({ profile, realtime, devices = [] }: InquiryContext): string[] {
  // Each pair holds a name and whether its data is there. A family history with an empty disease
  // list does not count, because there is no illness to go by.
  const further: readonly (readonly [string, boolean])[] = [
    [zh('体征评分（微体检实测）'), !!realtime.checkup?.hasData],
    [zh('命理八字'), !!profile.birthInfo],
    [zh('五行能量'), !!profile.birthInfo],
    [zh('基因数据'), !!profile.genetic],
    [zh('家族病史'), !!profile.familyHistory?.diseases?.length],
    // One that is only registered has sent nothing.
    [zh('硬件监测'), devices.some(({ status, last_sync_at }) => status === 'connected' || !!last_sync_at)],
  ];
  const examined = realtime.jingQiShen.length ? EXAMINED : [];
  // The order is fixed: examined, constant, then further ones whose flag is true. With a filled
  // `jingQiShen`, a check-up and birth info but nothing else, that makes 3 + 2 + 3 = 8, since
  // birth info alone brings two entries.
  return [...examined, ...ALWAYS, ...further.filter(([, isThere]) => isThere).map(([name]) => name)];
}

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  centred: { textAlign: 'center' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: hexToRgba(PAINT.amethyst, 0.2),
  },
});
