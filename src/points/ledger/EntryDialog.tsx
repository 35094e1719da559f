import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { momentInFull } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';

import type { FubaoLedgerEntry } from '../pointsApi';
import { signedAmount } from './EntryRow';
import { getSourceMeta } from './entrySources';

type EntryDialogProps = { entry: FubaoLedgerEntry | undefined; onClose: () => void };

/** One movement with all that is known of it. */
export function EntryDialog({ entry, onClose }: EntryDialogProps) {
  const { t } = useSettings();
  return (
    <Dialog open={!!entry} label={t('流水详情')} onClose={onClose}>
      <View style={styles.head}>
        <Text role="heading" size="heading" weight="700">
          {t('流水详情')}
        </Text>
        <IconButton icon="close" label={t('关闭')} onPress={onClose} />
      </View>
      {entry && <Facts entry={entry} />}
      <Button label={t('知道了')} onPress={onClose} />
    </Dialog>
  );
}

function Facts({ entry }: { entry: FubaoLedgerEntry }) {
  const { palette, t } = useSettings();
  const { text, ink } = signedAmount(entry);
  const rows = [
    [t('类型'), t(entry.type === 'income' ? '收入' : '支出')],
    [t('来源'), t(getSourceMeta(entry.source).label)],
    [t('说明'), entry.description ? t(entry.description) : '—'],
    [t('时间'), momentInFull(entry.created_at)],
  ];
  return (
    <>
      <Text size="display" weight="700" color={ink} style={styles.amount}>
        {tpl(t, '{amount} 福气', { amount: text })}
      </Text>
      <View>
        {rows.map(([label, value]) => (
          <View key={label} style={[styles.row, { borderColor: palette.border }]}>
            <Text size="body" tone="sub">
              {label}
            </Text>
            <Text size="body" style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  amount: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 10, borderTopWidth: StyleSheet.hairlineWidth },
  value: { flex: 1, textAlign: 'right' },
});
