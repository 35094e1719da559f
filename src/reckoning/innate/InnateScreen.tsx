import { useEffect, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useBackLeaves } from '@/core/screen/layers/useBackLeaves';
import { feel } from '@/core/screen/press/feel';
import { useSessionToken } from '@/core/session/useSessionToken';
import { copyShareText } from '@/core/sharing/shareText';
import { personalKv } from '@/core/storage/personalKv';
import { trackSignal } from '@/core/telemetry/signals';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { unlockByCode } from '@/persona/avatarUnlocks';
import { usePlanAdding, type Plan } from '@/reckoning/look/PlanButton';
import { skyOf } from '@/reckoning/look/skies';
import { SkyButton, SkyHeader, SkyPage } from '@/reckoning/look/SkyPage';
import { useCount } from '@/reckoning/look/useCount';
import { defaultWellnessTasks } from '@/temperament/wellness/elementWellness';

import { BirthReport } from './BirthReport';
import { INNATE_STEPS, InnateAwakening } from './InnateAwakening';
import { INNATE_CHART, type InnateBirthChart } from './innateChart';
import { InnateComparison } from './InnateComparison';
import { InnateShareSheet } from './InnateShareSheet';
import { InnateSummary } from './InnateSummary';
import { comparisonShareText } from './innateWords';
import { usePairing } from './pairing';

const STEP_MS = 260;
const REVEAL_MS = 1500;
const RARE_MATCH = 40;

const TITLES = zh({
  awaken: '天生气质',
  card: '天生气质',
  compare: '先天 vs 当下',
  report: '完整先天命理报告',
});
type Stage = keyof typeof TITLES;
type View = Exclude<Stage, 'awaken'>;

/** What the user was born as: read from their birth before their eyes, then on one page, compared, and in full. */
export function InnateScreen() {
  const { t, resolvedTheme } = useSettings();
  const router = useSafeRouter();
  const { data: reading, error, reload } = useResource(INNATE_CHART);
  const isFirstVisit = useFirstVisit();
  const stepsDone = useCount(INNATE_STEPS.length, STEP_MS, !!reading);
  const isRevealed = useCount(1, REVEAL_MS, !!reading) > 0;
  const [view, setView] = useState<View>('card');
  const stage: Stage = isRevealed ? view : 'awaken';
  useBackLeaves(() => setView('card'), view !== 'card');
  const [isSharing, setIsSharing] = useState(false);
  const pairing = usePairing();

  const code = reading?.innateConstitution.code;
  useEffect(() => {
    if (code) void unlockByCode(code);
  }, [code]);
  useEffect(() => {
    if (isRevealed) feel('medium');
  }, [isRevealed]);

  const isRare = (reading?.comparison?.matchScore ?? RARE_MATCH) < RARE_MATCH;
  const share = () => setIsSharing(true);
  const { gradient, palette } = skyOf(resolvedTheme);
  return (
    <SkyPage
      view={stage}
      isRevealed={isRevealed}
      header={
        <SkyHeader
          icon={view === 'card' ? 'close' : 'chevron-back'}
          title={t(TITLES[stage])}
          testID="innate-back-btn"
          onPress={() => (view === 'card' ? router.back() : setView('card'))}
          right={
            reading && (
              <SkyButton
                icon="share-social-outline"
                label={t('分享')}
                testID="innate-share-btn"
                onPress={share}
              />
            )
          }
        />
      }
    >
      {reading && isRevealed ? (
        <InnateViews reading={reading} view={view} onView={setView} onShare={share} pairing={pairing} />
      ) : (
        <InnateAwakening
          reading={reading}
          stepsDone={stepsDone}
          surprise={isRare ? SURPRISES.rare : isFirstVisit ? SURPRISES.first : ''}
          failure={reading ? undefined : error}
          onRetry={reload}
        />
      )}
      {reading && (
        <InnateShareSheet
          reading={reading}
          colors={[gradient[1], palette.bg!]}
          open={isSharing}
          onClose={() => setIsSharing(false)}
          pairing={pairing}
        />
      )}
    </SkyPage>
  );
}

const SURPRISES = zh({ first: '天命启封，你的先天命格正在觉醒', rare: '逆天改命者，正在觉醒' });
const SEEN_KEY = 'innate_first_seen';

function useFirstVisit(): boolean {
  const [isFirst, setIsFirst] = useState(false);
  useEffect(() => {
    const look = async () => {
      if ((await personalKv.get(SEEN_KEY)) !== null) return;
      setIsFirst(true);
      await personalKv.set(SEEN_KEY, '1');
    };
    // Whoever is greeted twice does not mind.
    look().catch(() => {});
  }, []);
  return isFirst;
}

type InnateViewsProps = {
  reading: InnateBirthChart;
  view: View;
  onView: (view: View) => void;
  onShare: () => void;
  pairing: ReturnType<typeof usePairing>;
};

function InnateViews({ reading, view, onView, onShare, pairing }: InnateViewsProps) {
  const { t } = useSettings();
  const token = useSessionToken();
  const { add, openPlan, state } = usePlanAdding();
  const { comparison, innateConstitution } = reading;
  const { element, title } = innateConstitution;

  const addTasks = () => {
    if (state === 'added') return openPlan();
    const el = t(element);
    const sourceExcerpt = tpl(t, '天生气质·{title}（{el}行先天调养方案）', { title: t(title), el });
    return add({ tasks: defaultWellnessTasks(element), sourceExcerpt }, (n) => {
      trackSignal('calendar_add', { source: 'innate', element, count: n }, token);
      return tpl(t, '{n} 项{el}行调养任务已同步到养生日历，可每日打卡', { n, el });
    });
  };
  const plan: Plan = { state, addTasks };

  const openComparison = () => {
    onView('compare');
    if (!token) return;
    const path = '/fubao/tasks/innate_constitution/complete';
    // It earns points once a day; being told again it refuses.
    callServer(path, { method: 'POST', session: token }).catch(() => {});
  };
  const copyComparison = async () => {
    if (await copyShareText(comparisonShareText(t, reading)))
      showAlert(t('对比卡已复制'), t('粘贴到微信/朋友圈即可分享'));
  };

  if (view === 'report') return <BirthReport reading={reading} plan={plan} />;
  if (view === 'compare' && comparison)
    return (
      <InnateComparison reading={reading} comparison={comparison} plan={plan} onShare={copyComparison} />
    );
  return (
    <InnateSummary
      reading={reading}
      isPairing={pairing.isPairing}
      onCompare={openComparison}
      onReport={() => onView('report')}
      onShare={onShare}
      onPair={() => pairing.pair(reading)}
    />
  );
}
