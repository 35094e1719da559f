/*
 * Shows which inputs went into the meridian energies. Three badges light up or stay dim by source,
 * and below them come sentences for the inspection and the device, or one note if neither is
 * available. The parts of dataSources arrive as separate props, spread by MeridianScreen.
 */
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { MeridianArchive } from './meridianRecords';

/**
 * Fallback names, translated where they are used because t is only at hand inside the component.
 */
const RING = zh('智能戒指');
const HEARD = zh('声闻');

/** What the energies were reckoned from. */
export function MeridianSourcesCard({
  ziwu,
  wenDiagnosis,
  vitalMonitor,
}: NonNullable<MeridianArchive['dataSources']>) {
  const { t } = useSettings();
  const device = t(vitalMonitor.source ?? RING);
  // The device's own name appears on the badge only while its data are available; otherwise the
  // badge names the ring in general. Confidence is a fraction: 0.856 becomes 86%, and a missing
  // one 0%. Missing metrics count as 0. The closing note depends on the inspection and the device
  // alone, not on ziwu.
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="layers-outline" title={t('数据来源')} />
      <View style={styles.content}>
        <View style={styles.badges}>
          <SourceBadge icon="time-outline" label={t('时辰流注')} isOn={ziwu} />
          <SourceBadge icon="eye-outline" label={t('中医望诊')} isOn={wenDiagnosis.available} />
          <SourceBadge
            icon="hardware-chip-outline"
            label={vitalMonitor.available ? device : t(RING)}
            isOn={vitalMonitor.available}
          />
        </View>
        {wenDiagnosis.available && (
          <Text size="detail">
            {tpl(t, '望诊（{type}）：{zangfu}气偏盛 · 置信度 {pct}%', {
              type: t(wenDiagnosis.type ?? HEARD),
              zangfu: t(wenDiagnosis.dominantZangfu ?? ''),
              pct: Math.round((wenDiagnosis.confidence ?? 0) * 100),
            })}
          </Text>
        )}
        {vitalMonitor.available && (
          <Text size="detail">
            {tpl(t, '{source}实测已接入：{count} 项体征参与藏象调权', {
              source: device,
              count: vitalMonitor.metrics?.length ?? 0,
            })}
          </Text>
        )}
        {!wenDiagnosis.available && !vitalMonitor.available && (
          <Text size="detail" tone="sub">
            {t('尚未接入望诊与智能戒指数据，当前仅按子午流注时辰推演')}
          </Text>
        )}
      </View>
    </ArchiveCard>
  );
}

function SourceBadge({ icon, label, isOn }: { icon: IconName; label: string; isOn: boolean }) {
  const { palette } = useSettings();
  // One flag drives icon, text and background together, so a badge cannot look half on. When on,
  // the background is the text's colour at 12% opacity.
  const color = isOn ? palette.safe : palette.dim;
  return (
    <View
      style={[styles.badge, { backgroundColor: isOn ? hexToRgba(palette.safe, 0.12) : palette.primaryLight }]}
    >
      <Icon name={icon} size={14} color={color} />
      <Text size="note" weight="600" color={color}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 13,
  },
});
