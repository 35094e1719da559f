import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { apart } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { POINTS_OVERVIEW } from '@/points/pointsApi';

import { PAY_CHANNELS, type PayChannel } from '../shopApi';

type PayChannelsProps = { chosen: PayChannel; onChoose: (channel: PayChannel) => void };

export function PayChannels({ chosen, onChoose }: PayChannelsProps) {
  const { t } = useSettings();
  const points = useResource(POINTS_OVERVIEW).data?.consumableZeri;
  return (
    <View role="radiogroup" aria-label={t('支付方式')}>
      {PAY_CHANNELS.map(({ key, label, desc }) => (
        <Touch
          key={key}
          role="radio"
          aria-checked={key === chosen}
          onPress={() => onChoose(key)}
          style={styles.row}
        >
          <Icon
            name={key === chosen ? 'radio-button-on' : 'radio-button-off'}
            size={22}
            tone={key === chosen ? 'primary' : 'dim'}
          />
          <View style={styles.words}>
            <Text weight="600">{t(label)}</Text>
            <Text size="note" tone="sub">
              {key === 'fubao' && points !== undefined
                ? apart(t, [t(desc), tpl(t, '现有 {n} 福气', { n: points })], '，')
                : t(desc)}
            </Text>
          </View>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
