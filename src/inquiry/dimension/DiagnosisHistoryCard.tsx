import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';

import { FindingCard } from '../findings/FindingCard';
import { fmtRelative } from '../findings/recordTime';
import { EmptyLine } from './EmptyLine';
import type { DiagnosisSource } from './wwqDimensions';

/** The latest diagnoses of a dimension, and the way to all of them. */
export function DiagnosisHistoryCard({ source }: { source: DiagnosisSource }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const history = useResource(source.history);
  const openAll = () => router.push(source.records);
  return (
    <FindingCard
      icon={source.icon}
      title={t(source.title)}
      extra={<TextLink size="detail" label={t('查看全部')} onPress={openAll} />}
    >
      <Loaded
        resource={history}
        empty={
          <EmptyLine
            icon={source.icon}
            text={t('暂无测量记录，点击下方「开始测量」完成首次辨证后将自动留存')}
          />
        }
      >
        {(rows) =>
          rows.map(({ id, title, measuredAt, level, score }) => (
            <Touch key={id} onPress={openAll} style={styles.row}>
              <Icon name={source.icon} size={20} tone="primary" />
              <View style={styles.fill}>
                <Text size="body" weight="600" numberOfLines={1}>
                  {title}
                </Text>
                <Text size="note" tone="sub">
                  {`${fmtRelative(measuredAt, t)} · ${t(level)}`}
                </Text>
              </View>
              <Text size="heading" weight="700" tone="primaryDeep">
                {score}
              </Text>
            </Touch>
          ))
        }
      </Loaded>
    </FindingCard>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
});
