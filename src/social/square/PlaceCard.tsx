import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';

import type { PlaceNames } from '../feed/feedRecords';
import { FeedChip } from '../look/FeedChip';
import { FeedText } from '../look/FeedLook';
import { useQcStyles } from '../look/feedColors';

export type PlaceScope = 'town' | 'city';

type PlaceCardProps = {
  place: PlaceNames | null;
  scope: PlaceScope;
  onScope: (scope: PlaceScope) => void;
  onRefresh: () => void;
};

/** Says whose posts the local stream shows. */
export function PlaceCard({ place, scope, onScope, onRefresh }: PlaceCardProps) {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const isTown = scope === 'town';
  const reach = isTown ? t('同镇街道的养生动态与印记') : `${place?.city} · ${t('同城动态')}`;
  return (
    <View style={[qcStyles.card, styles.card]}>
      <Icon name="navigate-outline" size={22} tone="primaryDeep" />
      <View style={styles.words}>
        <FeedText look="nickname">{place?.town ?? t('定位未开启')}</FeedText>
        <FeedText look="actionText">{place ? reach : t('开启定位后可看到本地同修的动态')}</FeedText>
      </View>
      {!!place?.city && place.city !== place.town && (
        <FeedChip
          label={isTown ? t('看同城') : t('看同镇')}
          onPress={() => onScope(isTown ? 'city' : 'town')}
        />
      )}
      <IconButton icon="refresh" label={t('重新定位')} onPress={onRefresh} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
});
