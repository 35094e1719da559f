import { useEffect, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { feel } from '@/core/screen/feel';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { usePlanAdding } from '@/reckoning/look/PlanButton';
import { PosterSheet } from '@/reckoning/look/PosterSheet';
import { skyOf } from '@/reckoning/look/skies';
import { SkyHeader, SkyPage } from '@/reckoning/look/SkyPage';
import { useCount } from '@/reckoning/look/useCount';

import { DailyFortuneCard } from './DailyFortuneCard';
import { LuckAnalysis } from './LuckAnalysis';
import { LUCK_STAGES, LuckAwakening } from './LuckAwakening';
import { useLuckStreak } from './luckStreak';
import { LuckSummary, type PlanState } from './LuckSummary';
import { LUCK_TIP, LUCK_TODAY, type LuckToday } from './luckToday';
import { buildLuckShareText } from './luckWords';

const STAGE_MS = 350;
const REVEAL_MS = 1500;
const BRIEF_LENGTH = 40;

/** What today holds for the user: reckoned before their eyes, then on one page, then in full. */
export function LuckScreen() {
  const { t, resolvedTheme } = useSettings();
  const router = useSafeRouter();
  const luck = useResource(LUCK_TODAY);
  const today = luck.data;
  const { data: tip, isLoading: isTipPending } = useResource(LUCK_TIP, { enabled: !!today });
  const streakGreeting = useLuckStreak();
  const stagesDone = useCount(LUCK_STAGES.length, STAGE_MS);
  const isRevealed = useCount(1, REVEAL_MS, !!today) > 0;
  const [isFull, setIsFull] = useState(false);
  const [isSharing, setIsSharing] = useState(false);
  const { add, openPlan, ...planState } = usePlanAdding();

  useEffect(() => {
    if (isRevealed) feel('medium');
  }, [isRevealed]);

  if (!today || !isRevealed) {
    return (
      <SkyPage arrival="awakening" header={null}>
        <LuckAwakening
          stagesDone={stagesDone}
          greeting={today?.isJieqiToday ? '今日节气转换，天地气运更新' : streakGreeting}
          failure={!today && luck.error ? t(reasonOf(luck.error, '天命感知失败')) : undefined}
          onLeave={() => router.back()}
        />
      </SkyPage>
    );
  }

  const addTodayTasks = () => {
    if (planState.isAdded) return openPlan();
    if (!tip?.tasks?.length && isTipPending) return showAlert(t('请稍候'), t('今日专属方案生成中，马上就好'));
    const tasks = tip?.tasks?.length ? tip.tasks : [taskOf(today, t)];
    const sourceExcerpt = tpl(t, '今日运气专属方案（{date}）', { date: today.ganzhiDate });
    return add({ tasks, sourceExcerpt }, (n) =>
      tpl(t, '{n} 项今日专属任务已同步到养生日历，可每日打卡', { n }),
    );
  };
  const plan: PlanState = { ...planState, addTodayTasks };
  const { bgColors = [] } = today.luck;
  const { isLight, gradient, palette } = skyOf(resolvedTheme);
  const posterTop = !isLight && bgColors.length > 1 ? bgColors[0] : gradient[1];

  return (
    <SkyPage
      colors={bgColors}
      arrival={isFull ? 'full' : 'card'}
      header={
        <SkyHeader
          icon={isFull ? 'chevron-back' : 'close'}
          title={isFull ? t('完整五运六气分析') : t('今日运气')}
          onPress={() => (isFull ? setIsFull(false) : router.back())}
          right={
            <Text size={11} weight="600" tone="primaryDeep" style={{ textAlign: 'right' }}>
              {today.ganzhiDate}
            </Text>
          }
        />
      }
    >
      {isFull ? (
        <LuckAnalysis today={today} plan={plan} />
      ) : (
        <LuckSummary
          today={today}
          tip={tip}
          isTipPending={isTipPending}
          plan={plan}
          onShare={() => setIsSharing(true)}
          onAnalysis={() => setIsFull(true)}
        />
      )}
      <PosterSheet
        open={isSharing}
        label={t('分享日签')}
        onClose={() => setIsSharing(false)}
        onShared={() => setIsSharing(false)}
        name="luck"
        message={buildLuckShareText(t, today, tip)}
        saved={t('天命日签图片已保存，快去分享给好友吧')}
        copied={{ title: t('日签已复制'), text: t('粘贴到微信/朋友圈即可分享你的天命日签') }}
        poster={<DailyFortuneCard today={today} tip={tip} colors={[posterTop, palette.bg!]} />}
      />
    </SkyPage>
  );
}

/** The day's own tip as a task, while there is no better one. */
const taskOf = ({ luck }: LuckToday, t: (text: string) => string) => ({
  taskName: tpl(t, '今日{wx}运调护', { wx: t(luck.dominantWuxing) }),
  taskBrief: luck.healthTip.slice(0, BRIEF_LENGTH),
  taskType: t('起居作息'),
  practiceTime: luck.lucky.time,
  effectLabel: t('顺时'),
});
