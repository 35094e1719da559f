import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

export const PERIODS = zh([
  { key: 'all', label: '全部时间' },
  { key: 'today', label: '今日' },
  { key: 'week', label: '本周' },
  { key: 'month', label: '本月' },
]);

type PeriodDialogProps = {
  open: boolean;
  period: string;
  onChoose: (period: string) => void;
  onClose: () => void;
};

/** How far back the ledger is read. */
export function PeriodDialog({ open, period, onChoose, onClose }: PeriodDialogProps) {
  const { palette, t } = useSettings();
  return (
    <Dialog open={open} label={t('时间')} onClose={onClose}>
      <View role="radiogroup" aria-label={t('时间')}>
        {PERIODS.map(({ key, label }) => {
          const isChosen = key === period;
          return (
            <Touch
              key={key}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(key)}
              style={[styles.row, isChosen && { backgroundColor: palette.primaryLight }]}
            >
              <Text weight={isChosen ? '700' : '400'} tone={isChosen ? 'primaryDeep' : 'text'}>
                {t(label)}
              </Text>
              {isChosen && <Icon name="checkmark" size={18} tone="primaryDeep" />}
            </Touch>
          );
        })}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderRadius: 14,
  },
});
