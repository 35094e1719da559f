import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { SolidIcon, TintedIcon } from '../look/SolidIcon';
import type { FubaoHiddenLevel } from '../pointsApi';

type DiscoveryDialogProps = { level: FubaoHiddenLevel | undefined; onClose: () => void };

/** A level that nobody knew of shows itself. */
export function DiscoveryDialog({ level, onClose }: DiscoveryDialogProps) {
  const { t } = useSettings();
  return (
    <Dialog open={!!level} label={t('隐藏等级')} onClose={onClose}>
      {level && <Discovery level={level} onClose={onClose} />}
    </Dialog>
  );
}

function Discovery({ level, onClose }: { level: FubaoHiddenLevel; onClose: () => void }) {
  const { t } = useSettings();
  const { name, icon, color, unlocked, quote, quoteSource, benefits = [], unlockCondition, progress } = level;
  return (
    <>
      <View style={styles.head}>
        <TintedIcon name={icon} color={color} size={84} />
        <Text size="note" weight="600" style={[styles.tag, { color, borderColor: color }]}>
          {t('隐藏等级')}
        </Text>
        <Text role="heading" size="heading" weight="700" style={styles.centred}>
          {tpl(t, unlocked ? '您已达成「{name}」！' : '您发现了隐藏等级「{name}」！', { name: t(name) })}
        </Text>
        <Text size="body" tone="sub" style={styles.centred}>
          {`${quote}\n—— ${quoteSource}`}
        </Text>
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.lines}>
        {benefits.map((benefit) => (
          <Line key={benefit} icon="star" color={color} text={benefit} />
        ))}
        {!unlocked && (
          <Line
            icon="lock"
            color={color}
            text={tpl(t, '{condition}（当前进度 {pct}%）', { condition: unlockCondition, pct: progress })}
          />
        )}
      </ScrollView>
      <Button label={t(unlocked ? '感恩天地' : '继续积福')} onPress={onClose} />
    </>
  );
}

const Line = ({ icon, color, text }: { icon: string; color: string; text: string }) => (
  <View style={styles.line}>
    <SolidIcon name={icon} size={13} color={color} />
    <Text size="body" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12 },
  tag: { paddingVertical: 2, paddingHorizontal: 10, borderRadius: 12, borderWidth: 1 },
  centred: { textAlign: 'center' },
  list: { flexGrow: 0, flexShrink: 1 },
  lines: { gap: 10, paddingHorizontal: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
});
