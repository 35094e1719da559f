import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { momentInFull } from '@/i18n/dayInFigures';

import type { DiagnosisRecord, RecordsKind } from './recordsKind';

type DetailModalProps<R extends DiagnosisRecord> = {
  kind: RecordsKind<R>;
  record: R | undefined;
  onClose: () => void;
};

/** All of one record, to be read. */
export function DetailModal<R extends DiagnosisRecord>({ kind, record, onClose }: DetailModalProps<R>) {
  const { t } = useSettings();
  const { Detail } = kind;
  return (
    <Dialog open={!!record} label={t(kind.title)} onClose={onClose}>
      {record && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
          <Detail record={record} />
          <Text size="note" tone="sub" style={styles.centred}>
            {t('* 本记录仅供参考，不构成医疗诊断 *')}
          </Text>
        </ScrollView>
      )}
      <Button kind="quiet" label={t('关闭')} onPress={onClose} />
    </Dialog>
  );
}

type RecordHeroProps = { record: DiagnosisRecord; badge: string; title: string; text: string };

export function RecordHero({ record, badge, title, text }: RecordHeroProps) {
  const { t } = useSettings();
  return (
    <View style={styles.hero}>
      <AccentFill />
      <View style={styles.badge}>
        <Text size="title" weight="700" numberOfLines={1} style={styles.white}>
          {badge}
        </Text>
      </View>
      <View style={styles.words}>
        <Text role="heading" size="heading" weight="700" style={styles.white}>
          {title}
        </Text>
        <Text size="note" style={styles.white}>
          {text}
        </Text>
        <Text size="note" style={styles.white}>
          {momentInFull(record.measuredAt)}
        </Text>
      </View>
      <View style={styles.score}>
        <Text size="title" weight="700" style={styles.white}>
          {record.healthScore}
        </Text>
        <Text size="mark" numberOfLines={1} style={styles.white}>
          {t(record.healthLevel)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  centred: { textAlign: 'center' },
  hero: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 18,
    overflow: 'hidden',
  },
  badge: {
    minWidth: 46,
    height: 46,
    paddingHorizontal: 6,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.2),
  },
  words: { flex: 1, gap: 2 },
  white: { color: WHITE },
  score: { alignItems: 'center' },
});
