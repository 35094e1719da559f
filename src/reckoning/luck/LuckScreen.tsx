import { useEffect, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useBackLeaves } from '@/core/screen/layers/useBackLeaves';
import { useToday } from '@/core/screen/presence/useClock';
import { feel } from '@/core/screen/press/feel';
import { Text } from '@/core/screen/Text';
import { pillarsIn } from '@/i18n/pillarWords';
import { tpl } from '@/i18n/tpl';
import { usePlanAdding, type Plan } from '@/reckoning/look/PlanButton';
import { PosterSheet } from '@/reckoning/look/PosterSheet';
import { dayColorsOf, skyOf } from '@/reckoning/look/skies';
import { SkyHeader, SkyPage } from '@/reckoning/look/SkyPage';
import { useCount } from '@/reckoning/look/useCount';

import { DailyFortuneCard } from './DailyFortuneCard';
import { LuckAnalysis } from './LuckAnalysis';
import { LUCK_STAGES, LuckAwakening } from './LuckAwakening';
import { useLuckStreak } from './luckStreak';
import { LuckSummary } from './LuckSummary';
import { luckOn, luckTipOn, type LuckToday } from './luckToday';
import { buildLuckShareText } from './luckWords';

type LuckPhase = 'loading' | 'card' | 'full';

const STAGE_MS = 350;
const REVEAL_MS = 1500;
const BRIEF_LENGTH = 40;

/** What today holds for the user: reckoned before their eyes, then on one page, then in full. */
export function LuckScreen() {
  const { t, resolvedTheme } = useSettings();
  const router = useSafeRouter();
  const day = useToday();
  const { data: today, error } = useResource(luckOn(day));
  const { data: tip, isLoading: isTipPending } = useResource(luckTipOn(day), { enabled: !!today });
  const streakGreeting = useLuckStreak();
  const stagesDone = useCount(LUCK_STAGES.length, STAGE_MS);
  const isRevealed = useCount(1, REVEAL_MS, !!today) > 0;
  const [shown, setShown] = useState<Exclude<LuckPhase, 'loading'>>('card');
  const phase: LuckPhase = isRevealed ? shown : 'loading';
  const [isSharing, setIsSharing] = useState(false);
  const { add, openPlan, state } = usePlanAdding();
  useBackLeaves(() => setShown('card'), phase === 'full');

  useEffect(() => {
    if (isRevealed) feel('medium');
  }, [isRevealed]);

  if (!today || phase === 'loading') {
    return (
      <SkyPage
        view="loading"
        isRevealed={false}
        header={<SkyHeader icon="close" title={t('今日运气')} onPress={() => router.back()} />}
      >
        <LuckAwakening
          stagesDone={stagesDone}
          greeting={today?.isJieqiToday ? '今日节气转换，天地气运更新' : streakGreeting}
          failure={today ? undefined : error}
          onLeave={() => router.back()}
        />
      </SkyPage>
    );
  }

  const addTodayTasks = () => {
    if (state === 'added') return openPlan();
    if (!tip?.tasks?.length && isTipPending) return showAlert(t('请稍候'), t('今日专属方案生成中，马上就好'));
    const tasks = tip?.tasks?.length ? tip.tasks : [taskOf(today, t)];
    const sourceExcerpt = tpl(t, '今日运气专属方案（{date}）', { date: pillarsIn(t, today.ganzhiDate) });
    return add({ tasks, sourceExcerpt }, (n) =>
      tpl(t, '{n} 项今日专属任务已同步到养生日历，可每日打卡', { n }),
    );
  };
  const plan: Plan = { state, addTasks: addTodayTasks };
  const sky = skyOf(resolvedTheme);
  const colors = dayColorsOf(sky, today.luck.bgColors);
  const isFull = phase === 'full';

  return (
    <SkyPage
      colors={colors}
      view={phase}
      isRevealed
      header={
        <SkyHeader
          icon={isFull ? 'chevron-back' : 'close'}
          title={isFull ? t('完整五运六气分析') : t('今日运气')}
          onPress={() => (isFull ? setShown('card') : router.back())}
          right={
            <Text size="mark" weight="600" style={{ textAlign: 'right', maxWidth: 110 }}>
              {pillarsIn(t, today.ganzhiDate)}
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
          onAnalysis={() => setShown('full')}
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
        poster={<DailyFortuneCard today={today} tip={tip} colors={[colors[0], sky.palette.bg!]} />}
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
