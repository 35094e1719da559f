import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { LongList } from '@/core/screen/lists/LongList';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { useLevels } from '../useLevels';
import { setOccupationSelection } from './occupationSelection';
import { OCCUPATIONS, type OccupationNode } from './occupationsApi';

/** The categories that lead to what is shown, the major one first. */
type OccupationLevel = readonly OccupationNode[];

const DEEPEST = 2;

/** From the major categories down to an occupation: its name goes to whichever screen asked. */
export function OccupationSelectScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const occupations = useResource(OCCUPATIONS);
  const { level: path, enter, goBack } = useLevels<OccupationLevel>([]);

  const choose = (node: OccupationNode) => {
    if (path.length < DEEPEST) return enter([...path, node]);
    setOccupationSelection(node.name);
    router.back();
  };

  return (
    <Screen scrollable>
      <PageHeader title={t('选择职业')} onBack={goBack} />
      {path.length > 0 && <Way path={path} />}
      {occupations.data ? (
        <OccupationList
          key={path.at(-1)?.code ?? ''}
          nodes={path.length ? (path.at(-1)!.children ?? []) : occupations.data}
          leadsOn={path.length < DEEPEST}
          onChoose={choose}
        />
      ) : occupations.isLoading ? (
        <Breath />
      ) : (
        <Notice icon="cloud-offline-outline" title={t('职业分类加载失败')}>
          <Button kind="quiet" icon="refresh" label={t('点击重试')} onPress={occupations.reload} />
        </Notice>
      )}
    </Screen>
  );
}

function Way({ path }: { path: OccupationLevel }) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.column}>
      <View style={[styles.way, { backgroundColor: palette.primaryLight }]}>
        <Text size="note" tone="sub">
          {t('已选')}
        </Text>
        {path.map(({ code, name }, index) => (
          <View key={code} style={styles.step}>
            {index > 0 && <Icon name="chevron-forward" size={13} tone="dim" />}
            <Text size="detail" weight="600" tone="primaryDeep" numberOfLines={1} style={styles.stepName}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

type OccupationListProps = {
  nodes: readonly OccupationNode[];
  leadsOn: boolean;
  onChoose: (node: OccupationNode) => void;
};

function OccupationList({ nodes, leadsOn, onChoose }: OccupationListProps) {
  const { palette } = useSettings();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.column, styles.fill]}>
      <LongList
        data={nodes}
        keyExtractor={({ code }) => code}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: bottom + 32 }}
        renderItem={({ item }) => (
          <Touch onPress={() => onChoose(item)} style={[styles.row, { borderColor: palette.border }]}>
            <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
              <Text size="note" weight="600" tone="primaryDeep" style={styles.code}>
                {item.code}
              </Text>
            </View>
            <Text numberOfLines={2} style={styles.name}>
              {item.name}
            </Text>
            <Icon name={leadsOn ? 'chevron-forward' : 'checkmark-circle-outline'} size={18} tone="dim" />
          </Touch>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 6,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 14,
  },
  step: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  stepName: { flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  badge: { minWidth: 34, alignItems: 'center', paddingVertical: 4, paddingHorizontal: 8, borderRadius: 10 },
  code: { fontVariant: ['tabular-nums'] },
  name: { flex: 1 },
});
