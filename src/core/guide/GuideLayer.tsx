import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { PanelLight } from '@/core/screen/layers/Overlay';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { closeHint, type OnboardingState, snoozeRemind } from './onboarding';
import { ONBOARDING_STEPS, type OnboardingStep } from './onboardingSteps';
import { WelcomeDialog } from './WelcomeDialog';

type GuideLayerProps = {
  state: OnboardingState;
  onChange: (change: Partial<OnboardingState>) => void;
};

/** The home's own buttons stay in reach. */
const HOME_BAR = 58;

/** Hints for the steps after the first, one at a time; each goes when its step is done or the user closes it. */
const HINTS = zh([
  {
    key: 'hand',
    closed: 'handHintClosed',
    text: '体验一次「拍照识别手象」，让 AI 读读你的手象',
    action: '去拍照',
  },
  {
    key: 'inquiry',
    closed: 'inquiryHintClosed',
    text: '体验一次「AI 探询」，生成你的生命状态分析',
    action: '去体验',
  },
] as const);

const stepOf = (key: OnboardingStep['key']) => ONBOARDING_STEPS.find((step) => step.key === key)!;

export function GuideLayer({ state, onChange }: GuideLayerProps) {
  const router = useSafeRouter();
  const { top } = useSafeAreaInsets();
  const open = ({ path, params }: OnboardingStep) => router.push(path, params);

  const snooze = (change: Partial<OnboardingState> = {}) => {
    onChange({ ...change, snoozed: true });
    void snoozeRemind();
  };
  const hint = HINTS.find(
    ({ key, closed }) => state.profileDone && !state[stepOf(key).done] && !state[closed],
  );

  return (
    <>
      {state.welcomeShown && (
        <View style={[styles.layer, { top: top + HOME_BAR }]}>
          {!state.profileDone && !state.snoozed && (
            <ProfileReminder
              missing={state.missing.map(({ label }) => label)}
              onOpen={() => open(stepOf('profile'))}
              onSnooze={() => snooze()}
            />
          )}
          {hint && (
            <HintBar
              key={hint.key}
              icon={stepOf(hint.key).icon}
              text={hint.text}
              action={hint.action}
              onOpen={() => open(stepOf(hint.key))}
              onClose={() => {
                onChange({ [hint.closed]: true });
                void closeHint(hint.key);
              }}
            />
          )}
        </View>
      )}
      <WelcomeDialog
        state={state}
        onOpen={open}
        onAnswered={({ isLater }) => (isLater ? snooze : onChange)({ welcomeShown: true })}
      />
    </>
  );
}

type ProfileReminderProps = { missing: string[]; onOpen: () => void; onSnooze: () => void };

function ProfileReminder({ missing, onOpen, onSnooze }: ProfileReminderProps) {
  const { palette, t } = useSettings();
  const text = missing.length
    ? tpl(t, '还有 {fields} 等必填项未填写，档案不完整会影响八字排盘、体质辨识与 AI 探询的准确性。', {
        fields: listed(t, missing.slice(0, 3)),
      })
    : t('建立个人档案后，澄岚才能为你做准确的体质辨识与 AI 探询。');
  return (
    <View
      style={[styles.card, styles.reminder, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <PanelLight />
      <View style={styles.head}>
        <Text role="heading" size="heading" weight="700" style={styles.grow}>
          {t('请先完善个人档案')}
        </Text>
        <Touch onPress={onSnooze} style={styles.link}>
          <Text size="detail" tone="sub">
            {t('今日不再提醒')}
          </Text>
        </Touch>
      </View>
      <Text size="body" tone="sub">
        {text}
      </Text>
      <View style={styles.actions}>
        <View style={styles.action}>
          <Button kind="quiet" label={t('稍后再说')} onPress={onSnooze} />
        </View>
        <View style={styles.action}>
          <Button label={t('去完善档案')} onPress={onOpen} />
        </View>
      </View>
    </View>
  );
}

type HintBarProps = { icon: IconName; text: string; action: string; onOpen: () => void; onClose: () => void };

function HintBar({ icon, text, action, onOpen, onClose }: HintBarProps) {
  const { palette, t, fs } = useSettings();
  return (
    <View style={[styles.card, styles.hint, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
        <Icon name={icon} size={20} tone="primary" />
      </View>
      <Text size="body" style={[styles.grow, { minWidth: fs(150) }]}>
        {t(text)}
      </Text>
      <View style={styles.answers}>
        <Touch onPress={onOpen} style={styles.link}>
          <Text size="body" weight="600" tone="primaryDeep">
            {t(action)}
          </Text>
        </Touch>
        <IconButton icon="close" label={t('关闭')} onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    zIndex: 900,
    left: 12,
    right: 12,
    alignItems: 'center',
    gap: 10,
    pointerEvents: 'box-none',
  },
  card: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    borderRadius: 22,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 12px 40px rgba(40, 24, 110, 0.16)',
  },
  reminder: { paddingTop: 10, paddingBottom: 16, paddingHorizontal: 18, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flex: 1 },
  link: { minHeight: 44, justifyContent: 'center' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 10 },
  action: { flexGrow: 1 },
  // With large type the answers move below the text.
  hint: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingStart: 12,
    paddingEnd: 16,
  },
  answers: { flexDirection: 'row', alignItems: 'center', gap: 12, marginStart: 'auto' },
  seal: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
