import { useEffect, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { feel } from '@/core/screen/feel';
import { useSessionToken } from '@/core/session/useSessionToken';
import { personalKv } from '@/core/storage/personalKv';
import { trackSignal } from '@/core/telemetry/signals';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { unlockByCode } from '@/persona/avatarUnlocks';
import { usePlanAdding } from '@/reckoning/look/PlanButton';
import { PosterSheet } from '@/reckoning/look/PosterSheet';
import { skyOf } from '@/reckoning/look/skies';
import { SkyButton, SkyHeader, SkyPage } from '@/reckoning/look/SkyPage';
import { useCount } from '@/reckoning/look/useCount';
import { copyShareText } from '@/social/sharing/shareText';
import { defaultWellnessTasks } from '@/temperament/wellness/elementWellness';

import { BirthReport } from './BirthReport';
import { INNATE_STEPS, InnateAwakening } from './InnateAwakening';
import { INNATE_READING, type InnateReading } from './innateChart';
import { InnateComparison, type InnatePlan } from './InnateComparison';
import { InnatePoster } from './InnatePoster';
import { InnateSummary } from './InnateSummary';
import { comparisonShareText, innateShareText } from './innateWords';
import { PairingSection, usePairing } from './pairing';

const STEP_MS = 260;
const REVEAL_MS = 1500;
const RARE_MATCH = 40;

const TITLES = zh({ card: '天生气质', compare: '先天 vs 当下', report: '完整先天命理报告' });
type View = keyof typeof TITLES;

/** What the user was born as: read from their birth before their eyes, then on one page, compared, and in full. */
export function InnateScreen() {
  const router = useSafeRouter();
  const { data: reading, error } = useResource(INNATE_READING);
  const isFirstVisit = useFirstVisit();
  const stepsDone = useCount(INNATE_STEPS.length, STEP_MS, !!reading);
  const isRevealed = useCount(1, REVEAL_MS, !!reading) > 0;

  const code = reading?.innateConstitution.code;
  useEffect(() => {
    if (code) void unlockByCode(code);
  }, [code]);
  useEffect(() => {
    if (isRevealed) feel('medium');
  }, [isRevealed]);

  if (reading && isRevealed) return <InnateViews reading={reading} />;
  const isRare = (reading?.comparison?.matchScore ?? RARE_MATCH) < RARE_MATCH;
  return (
    <SkyPage
      arrival="awaken"
      header={<SkyHeader icon="close" title="" testID="innate-back-btn" onPress={() => router.back()} />}
    >
      <InnateAwakening
        reading={reading}
        stepsDone={stepsDone}
        surprise={isRare ? SURPRISES.rare : isFirstVisit ? SURPRISES.first : ''}
        failure={reading ? undefined : error}
      />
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

function InnateViews({ reading }: { reading: InnateReading }) {
  const { t, resolvedTheme } = useSettings();
  const router = useSafeRouter();
  const token = useSessionToken();
  const [view, setView] = useState<View>('card');
  const [isSharing, setIsSharing] = useState(false);
  const { add, openPlan, ...planState } = usePlanAdding();
  const { link, isPairing, pair } = usePairing();
  const { comparison, innateConstitution } = reading;
  const { code, element, title } = innateConstitution;

  const addPlan = () => {
    if (planState.isAdded) return openPlan();
    const el = t(element);
    const sourceExcerpt = tpl(t, '天生气质·{title}（{el}行先天调养方案）', { title: t(title), el });
    return add({ tasks: defaultWellnessTasks(element), sourceExcerpt }, (n) => {
      trackSignal('calendar_add', { source: 'innate', element, count: n }, token);
      return tpl(t, '{n} 项{el}行调养任务已同步到养生日历，可每日打卡', { n, el });
    });
  };
  const plan: InnatePlan = { ...planState, addPlan };

  const openComparison = () => {
    setView('compare');
    if (!token) return;
    const path = '/fubao/tasks/innate_constitution/complete';
    // It earns points once a day; being told again it refuses.
    callServer(path, { method: 'POST', session: token }).catch(() => {});
  };
  const copyComparison = async () => {
    if (await copyShareText(comparisonShareText(t, reading)))
      showAlert(t('对比卡已复制'), t('粘贴到微信/朋友圈即可分享'));
  };

  const { gradient, palette } = skyOf(resolvedTheme);
  return (
    <SkyPage
      arrival={view}
      header={
        <SkyHeader
          icon={view === 'card' ? 'close' : 'chevron-back'}
          title={t(TITLES[view])}
          testID="innate-back-btn"
          onPress={() => (view === 'card' ? router.back() : setView('card'))}
          right={
            <SkyButton
              icon="share-social-outline"
              label={t('分享')}
              testID="innate-share-btn"
              onPress={() => setIsSharing(true)}
            />
          }
        />
      }
    >
      {view === 'card' && (
        <InnateSummary
          reading={reading}
          isPairing={isPairing}
          onCompare={openComparison}
          onReport={() => setView('report')}
          onShare={() => setIsSharing(true)}
          onPair={() => pair(reading)}
        />
      )}
      {view === 'compare' && comparison && (
        <InnateComparison reading={reading} comparison={comparison} plan={plan} onShare={copyComparison} />
      )}
      {view === 'report' && <BirthReport reading={reading} plan={plan} />}

      <PosterSheet
        open={isSharing}
        label={t('分享命理卡')}
        name="innate"
        message={innateShareText(t, reading)}
        saved={t('先天命理卡图片已保存，快去分享给好友吧')}
        copied={{ title: t('命理卡已复制'), text: t('粘贴到微信/朋友圈即可分享你的先天命理卡') }}
        poster={<InnatePoster reading={reading} colors={[gradient[1], palette.bg!]} />}
        onSaved={() => trackSignal('quick_feature', { feature: 'innate_save_card', code }, token)}
        onShared={() => trackSignal('quick_feature', { feature: 'innate_share_card', code }, token)}
        onClose={() => setIsSharing(false)}
      >
        <PairingSection link={link} isPairing={isPairing} onPair={() => pair(reading)} />
      </PosterSheet>
    </SkyPage>
  );
}
