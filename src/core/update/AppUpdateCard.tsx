import { ActivityIndicator, Image, ScrollView, StyleSheet, View } from 'react-native';

import { EFFECTIVE_VERSION_NAME } from '@/core/config/variant';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { GOLD_LINE } from '@/core/theme/tokens';

import { fmtSize, type UpdateManifest } from './updateManifest';
import { useInstallation } from './useInstallation';

/** What is new in a version, and the way to it. */
export function AppUpdateCard({ info, onClose }: { info: UpdateManifest; onClose: () => void }) {
  const { palette, t } = useSettings();
  const { step, percent, install, permit, openPage } = useInstallation(info, onClose);
  const wasReturned = step === 'needPermission' || step === 'permitting';
  const size = fmtSize(info.sizeBytes);
  const notes = info.notes?.length ? info.notes : [t('本次更新优化了使用体验，建议及时更新')];

  return (
    <>
      <View style={styles.head}>
        <Image source={require('../../../assets/brand/logo.png')} style={styles.logo} aria-hidden />
        <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
          <Text size="note" weight="600" tone="primaryDeep">
            {t('新版本')}
          </Text>
        </View>
        <Text role="heading" size="display" weight="700">
          {`v${info.versionName}`}
        </Text>
        <Text size="detail" tone="sub">
          {`${t('当前版本')} v${EFFECTIVE_VERSION_NAME}${size && ` · ${size}`}`}
        </Text>
      </View>
      <ScrollView style={styles.notes} contentContainerStyle={styles.notesContent}>
        {notes.map((note, index) => (
          <View key={index} style={styles.note}>
            <View style={styles.sparkle}>
              <Icon name="sparkles" size={13} color={GOLD_LINE} />
            </View>
            <Text size="body" style={styles.noteText}>
              {note}
            </Text>
          </View>
        ))}
      </ScrollView>
      {step === 'downloading' ? (
        <DownloadBar label={t('下载中') + (percent > 0 ? ` ${percent}%` : '')} percent={percent} />
      ) : (
        <Button
          icon={wasReturned ? 'refresh' : 'download-outline'}
          label={wasReturned ? t('继续安装') : t('立即更新')}
          busy={step === 'leaving'}
          onPress={install}
        />
      )}
      {wasReturned && (
        <View style={styles.hint}>
          <Text size="note" tone="sub">
            {t(
              '安装未完成。若系统提示「不允许安装未知应用」，请先允许后再点「继续安装」——安装包已下载好，不会重新下载。',
            )}
          </Text>
          <TextLink label={t('去允许安装')} onPress={permit} />
        </View>
      )}
      {!info.force && (
        <View style={styles.footer}>
          <TextLink label={t('稍后')} tone="sub" onPress={onClose} />
          <TextLink label={t('下载页')} tone="sub" onPress={openPage} />
        </View>
      )}
    </>
  );
}

function DownloadBar({ label, percent }: { label: string; percent: number }) {
  const { palette } = useSettings();
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuenow={percent}
      style={[styles.bar, { backgroundColor: palette.primaryLight }]}
    >
      <View style={[styles.barFill, { width: `${percent}%`, backgroundColor: palette.primaryLight }]} />
      <ActivityIndicator size="small" color={palette.primaryDeep} />
      <Text weight="600" tone="primaryDeep">
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 2 },
  logo: { width: 72, height: 72 },
  badge: { marginTop: 12, paddingHorizontal: 10, paddingVertical: 2, borderRadius: 12 },
  notes: { flexGrow: 0, flexShrink: 1 },
  notesContent: { gap: 8 },
  note: { flexDirection: 'row', gap: 8 },
  sparkle: { paddingTop: 4 },
  noteText: { flex: 1 },
  bar: {
    minHeight: 50,
    borderRadius: 25,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    overflow: 'hidden',
  },
  barFill: { position: 'absolute', start: 0, top: 0, bottom: 0 },
  hint: { gap: 14 },
  footer: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 2 },
});
