import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';

import { useFloatingReward } from '../look/FloatingReward';
import { PointsPage } from '../look/PointsPage';
import { checkIn, POINTS, POINTS_NEWS, POINTS_OVERVIEW, TASK_BOARD, type FubaoTask } from '../pointsApi';
import { DiscoveryDialog } from './DiscoveryDialog';
import { Entries } from './Entries';
import { InviterCard } from './InviterCard';
import { LevelSheet } from './LevelSheet';
import { NewsCard } from './NewsCard';
import { PointsSummary } from './PointsSummary';
import { RulesSheet } from './RulesSheet';
import { TodayCard } from './TodayCard';
import { useDiscovery } from './useDiscovery';

/** The user's points at a glance, and the ways to earn and to spend them. */
export function FubaoScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const overview = useResource(POINTS_OVERVIEW);
  const board = useResource(TASK_BOARD);
  const news = useResource(POINTS_NEWS);
  const { discovered, isLast, close } = useDiscovery(overview.data?.hiddenLevels);
  const [sheet, setSheet] = useState<'levels' | 'rules'>();
  const { floating, playFloatAnimation } = useFloatingReward();

  const checkingIn = useWrite(async () => playFloatAnimation((await checkIn()).reward), {
    stale: [POINTS],
    otherwise: '签到失败',
    onFailure(reason) {
      // It may have been done on another phone: that the figures tell.
      void markStale(POINTS);
      showAlert(t('提示'), t(reason));
    },
  });
  const handleTaskAction = ({ key, completed }: FubaoTask) => {
    if (completed) return;
    if (key === 'sign_in') void checkingIn.run();
    else router.push(key === 'practice' ? '/cultivation' : '/fubao-tasks');
  };
  const closeDiscovery = () => {
    if (isLast && !discovered?.unlocked) setSheet('levels');
    close();
  };

  return (
    <PointsPage
      title="dadu"
      right={
        <IconButton icon="ellipsis-horizontal" label={t('规则说明')} onPress={() => setSheet('rules')} />
      }
      above={
        <>
          {overview.data && (
            <LevelSheet
              open={sheet === 'levels'}
              overview={overview.data}
              onClose={() => setSheet(undefined)}
            />
          )}
          <RulesSheet open={sheet === 'rules'} onClose={() => setSheet(undefined)} />
          <DiscoveryDialog level={discovered} onClose={closeDiscovery} />
          {floating}
        </>
      }
    >
      <Loaded resource={overview}>
        {(data) => (
          <PointsSummary
            overview={data}
            isCheckingIn={checkingIn.isBusy}
            onCheckIn={() => void checkingIn.run()}
            onLevel={() => setSheet('levels')}
          />
        )}
      </Loaded>
      <Entries />
      <InviterCard />
      {board.data && (
        <TodayCard board={board.data} isCheckingIn={checkingIn.isBusy} onAct={handleTaskAction} />
      )}
      {!!news.data?.length && <NewsCard news={news.data} />}
      <Text size="note" tone="sub" style={styles.tip}>
        {t('完成「灵境」修炼计划可获得福气')}
      </Text>
    </PointsPage>
  );
}

const styles = StyleSheet.create({ tip: { textAlign: 'center', paddingVertical: 4 } });
