import { StyleSheet, View } from 'react-native';

import { fieldsOf, recordsOf } from '@/core/requests/replyFields';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { BRAND } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import type { TaskDetail } from '../cultivationTask';
import { str } from '../day/detailText';

import { pointImageOf } from './practiceImages';
import { vizStyles } from './vizStyles';

const MOST_POINTS = 2;

/** The part of the body that is pressed, with the first point marked on it where it really lies. */
export function AcupointMap({ detail }: { detail: TaskDetail }) {
  const { t } = useSettings();
  const points = recordsOf(fieldsOf(detail.acuSpec).points);
  const name = str(points[0]?.name) || zh('穴位');
  const image = pointImageOf(name);
  return (
    <View style={vizStyles.row}>
      <View style={[vizStyles.picture, styles.figure]}>
        {image ? (
          <PictureView source={image} contentFit="contain" alt={t(name)} style={styles.image} />
        ) : (
          <Icon name="hand-left-outline" size={40} color={BRAND} />
        )}
        <Text size="mark" weight="700" style={[vizStyles.dark, styles.name]}>
          {t(name)}
        </Text>
        {!image && (
          <Text size="mark" style={vizStyles.dark}>
            {t('定位见下')}
          </Text>
        )}
      </View>
      <View style={[vizStyles.words, styles.points]}>
        {points.slice(0, MOST_POINTS).map((point, index) => (
          <View key={index}>
            <Text weight="700" numberOfLines={1}>
              {t(str(point.name))}
            </Text>
            <Text size="note" numberOfLines={2}>
              {t(str(point.location))}
            </Text>
            <Text size="note" tone="sub" numberOfLines={1}>
              {[str(point.technique), str(point.duration)].filter(Boolean).map(t).join(' · ')}
            </Text>
          </View>
        ))}
        {!points.length && (
          <Text size="note" tone="sub">
            {t('未提供穴位定位')}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { width: 124, height: 132, alignItems: 'center', justifyContent: 'center' },
  image: { width: 112, height: 106 },
  name: { marginTop: 2 },
  points: { gap: 8 },
});
