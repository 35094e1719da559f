import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { useIsSomethingUrgent } from '@/core/dialogs/urgentDialogs';
import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';

import { markStep, type OnboardingState } from './onboarding';
import { ONBOARDING_STEPS, type OnboardingStep } from './onboardingSteps';

type WelcomeDialogProps = {
  state: OnboardingState;
  onOpen: (step: OnboardingStep) => void;
  /** Whoever looks around first is reminded of the same another day. */
  onAnswered: (answer: { isLater: boolean }) => void;
};

/** Greets a new user and shows the three steps; it comes back until the server knows that it was answered. */
export function WelcomeDialog({ state, onOpen, onAnswered }: WelcomeDialogProps) {
  const { palette, t } = useSettings();
  const [current, setCurrent] = useState(0);
  const mustWait = useIsSomethingUrgent();
  const step = ONBOARDING_STEPS[current]!;

  const answer = (isLater: boolean) => {
    onAnswered({ isLater });
    void markStep('welcome');
  };
  const later = () => answer(true);

  return (
    <Dialog open={!state.welcomeShown && !mustWait} label={t('欢迎来到澄岚')} onClose={later}>
      <View style={styles.head}>
        <Image source={require('../../../assets/brand/logo.png')} style={styles.logo} aria-hidden />
        <Text role="heading" size="title" weight="700">
          {t('欢迎来到澄岚')}
        </Text>
        <Text size="body" tone="sub" style={styles.centred}>
          {t('跟着三步走，让澄岚真正认识你')}
        </Text>
        <View style={styles.dots}>
          {ONBOARDING_STEPS.map(({ key }, index) => (
            <View
              key={key}
              style={[
                styles.dot,
                { backgroundColor: palette.border },
                index === current && { width: 22, backgroundColor: palette.primary },
              ]}
            />
          ))}
        </View>
      </View>
      <ScrollView style={styles.steps} contentContainerStyle={styles.stepsContent}>
        {ONBOARDING_STEPS.map((item, index) => (
          <StepRow
            key={item.key}
            step={item}
            isDone={!!state[item.done]}
            isCurrent={index === current}
            onPress={() => setCurrent(index)}
          />
        ))}
      </ScrollView>
      <Button
        label={t(step.action)}
        onPress={() => {
          answer(false);
          onOpen(step);
        }}
      />
      <View style={styles.footer}>
        <TextLink label={t('稍后自己逛逛')} tone="sub" onPress={later} />
        {current < ONBOARDING_STEPS.length - 1 && (
          <TextLink label={t('下一步')} tone="sub" onPress={() => setCurrent(current + 1)} />
        )}
      </View>
    </Dialog>
  );
}

type StepRowProps = { step: OnboardingStep; isDone: boolean; isCurrent: boolean; onPress: () => void };

function StepRow({ step, isDone, isCurrent, onPress }: StepRowProps) {
  const { palette, t } = useSettings();
  const readsPhotos = useRemoteConfig().flag('READS_PHOTOS', true);
  return (
    <Touch
      onPress={onPress}
      aria-expanded={isCurrent}
      style={[styles.step, isCurrent && { backgroundColor: palette.primaryLight }]}
    >
      <View style={[styles.seal, { backgroundColor: isCurrent ? palette.card : palette.primaryLight }]}>
        <Icon name={step.icon} size={20} tone={isCurrent ? 'primary' : 'sub'} />
      </View>
      <View style={styles.stepText}>
        <Text weight="600" tone={isCurrent ? 'primaryDeep' : 'text'}>
          {t(step.title) + (isDone ? '  ✓' : '')}
        </Text>
        {isCurrent && (
          <Text size="detail" tone="sub">
            {t((!readsPhotos && step.unread) || step.desc)}
          </Text>
        )}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4 },
  logo: { width: 64, height: 64, marginBottom: 10 },
  centred: { textAlign: 'center' },
  dots: { flexDirection: 'row', gap: 6, marginTop: 12 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  // The ring around the focused step needs room inside what scrolls.
  steps: { flexGrow: 0, flexShrink: 1, maxHeight: 308, margin: -4 },
  stepsContent: { gap: 4, padding: 4 },
  step: { flexDirection: 'row', gap: 12, padding: 10, borderRadius: 18 },
  seal: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  stepText: { flex: 1, minHeight: 40, justifyContent: 'center', gap: 2 },
  footer: { flexDirection: 'row', justifyContent: 'space-around' },
});
