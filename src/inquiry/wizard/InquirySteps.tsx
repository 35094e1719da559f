/*
 * Runs the inquiry from confirming the archive to the hand-over to the chat, showing one step at a
 * time. The wizard's store holds the current step, the photos and the findings; the steps report
 * back through callbacks, which write to that store and then move on. The archive context is
 * loaded separately and passed along whenever questions are prepared. From the listening step
 * onwards questions are written in the background, and again as findings arrive. A guard asks
 * before begun work is left, and is released just before the chat replaces this screen.
 */
import { usePreventRemove } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useStore } from 'zustand';

import { agreed } from '@/core/consent/agreed';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PageHeader } from '@/core/screen/PageHeader';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { useRingConnection } from '@/ring/link/ringLink';

import { useInquiryContext } from '../context/useInquiryContext';
import { AuscultationStep } from '../listening/AuscultationStep';
import { SmellStep } from '../listening/SmellStep';
import { WenDiagnosisApi } from '../listening/wenDiagnosisApi';
import { GlassCard } from '../look/GlassCard';
import { ScoreBar } from '../look/ScoreBar';
import { takeBackPhoto } from '../photos/examinePhoto';
import { enterVision } from '../photos/visionPhotos';
import { VisionStep } from '../photos/VisionStep';

import { HardwareStep } from './HardwareStep';
import { INQUIRY_STEPS, type CollectedFindings, type InquiryStep } from './inquiryState';
import { collectedCount, createInquiryWizard, isBegun, type WizardState } from './inquiryWizard';
import { PrefetchRow } from './PrefetchRow';
import { ProfileStep } from './ProfileStep';
import { collectRealtimeVitals } from './realtimeVitals';
import { SpacetimeStep } from './SpacetimeStep';
import { StartScreen } from './StartScreen';

/** From the archive over photos, voice and odour to the conversation, which asks the rest. */
export function InquirySteps() {
  const { t, resolvedLanguage: lang } = useSettings();
  const router = useSafeRouter();
  // The function is passed, not called, so React creates one wizard on mounting and keeps it. A
  // wizard created on each render would lose the step and the findings.
  const [wizard] = useState(createInquiryWizard);
  // Fixed on mounting, so that an age computed from it stays the same however often the screen
  // renders.
  const [openedAt] = useState(Date.now);
  const state = useStore(wizard.state);
  const { step, vision, questions } = state;
  const loading = useInquiryContext({ isShown: step === 'profile' });
  const { context } = loading;
  const ringLink = useRingConnection();

  // Hands back the photos known to this render without waiting for the calls, then empties the
  // map. The updater changes `photos` alone and leaves the rest of the vision state as it is.
  const takeBackPhotos = () => {
    for (const photo of Object.values(vision.photos)) void takeBackPhoto(photo);
    // One that is still on its way finds no place, and is taken back, too.
    wizard.changeVision((now) => ({ ...now, photos: {} }));
  };
  // Leaving is held up only once something is begun and before the interview step. Confirming
  // gives back the photos first and then repeats the navigation that was held up; cancelling does
  // neither.
  const letGo = usePreventRemove(step !== 'interview' && isBegun(state), ({ repeat }) =>
    showAlert(t('退出本次探询？'), t('已拍的照片和已采集的所见不会保留。'), [
      { text: t('继续采集'), style: 'cancel' },
      {
        text: t('退出'),
        style: 'destructive',
        onPress() {
          takeBackPhotos();
          repeat();
        },
      },
    ]),
  );

  const page = useRef<ScrollViewInstance>(null);
  // A ref, because the flag must survive renders without causing one.
  const hasReadRing = useRef(false);
  const readRing = useEffectEvent(async () => {
    if (hasReadRing.current) return;
    // Set before the await: if the link drops and returns while the ring is still being read, the
    // second call ends at the check above instead of starting another reading.
    hasReadRing.current = true;
    const vitals = await collectRealtimeVitals();
    if (vitals) wizard.state.setState({ vitals });
  });
  // Depends on both values, so the reading starts whether the ring connects during the hardware
  // step or was connected before it. `readRing` is an effect event and therefore stays out of the
  // dependencies.
  useEffect(() => {
    if (step === 'hardware' && ringLink === 'connected') void readRing();
  }, [step, ringLink]);

  const prepareQuestions = () => {
    if (context) void wizard.prepareQuestions({ context, lang });
  };
  // Reached after the photos as well as by refusing consent to them, so the questions get started
  // on either path. They are written while the user is busy with the voice recording.
  const listen = () => {
    wizard.goTo('auscultation');
    prepareQuestions();
  };
  const begin = () =>
    void agreed('healthUse').then(
      () => wizard.goTo('spacetime'),
      () => {}, // Whoever says no stays where they can leave.
    );
  // The vision state is prepared before the step changes, so `VisionStep` does not start from the
  // state that was there before entering.
  const look = () => {
    wizard.changeVision(enterVision);
    wizard.goTo('vision');
  };
  // The findings go into the store first: `prepareQuestions` passes on only the context and the
  // language, so the wizard has no other way here to learn of them. `kind` is also the key in the
  // state, hence the name must match the field.
  const collect = (kind: 'voice' | 'smell') => (collected: CollectedFindings) => {
    wizard.state.setState({ [kind]: collected });
    prepareQuestions();
  };
  // Serves for going on and for skipping alike; whether findings exist decides the title, not
  // which button was pressed. The step changes only on confirmation, so "later" leaves the user in
  // the voice step.
  const smell = () =>
    showAlert(
      t(state.voice.findings.length ? '闻诊声音采集完成' : '已跳过声音采集'),
      t('下一步将采集气味（五臭）信息：手机无气味传感器，需由您如实点选。是否进入气味采集？'),
      [
        { text: t('稍后再说'), style: 'cancel' },
        { text: t('进入气味采集'), onPress: () => wizard.goTo('smell') },
      ],
    );
  const interview = () =>
    showAlert(...wordsAfterSmelling(t, state), [
      { text: t('稍后再说'), style: 'cancel' },
      {
        text: t('进入问诊'),
        // The order matters. The condition of the guard turns false only with the next render, but
        // the replacement happens now, so `letGo` has to come before it. Without a context there
        // is nothing to hand over, and the step stays as it is.
        onPress() {
          if (!context) return;
          wizard.goTo('interview');
          letGo();
          router.replace('/chat', wizard.handOver({ context, lang }));
        },
      },
    ]);

  // Stands after all hooks, as React requires the same hooks on each render. A failed load passes
  // this point and is dealt with by `ProfileStep`.
  if (loading.status === 'loading') {
    return (
      <ScrollView contentContainerStyle={styles.start}>
        <StartScreen />
      </ScrollView>
    );
  }
  // One element shared by the voice and the odour step, so both show the same progress of the
  // questions.
  const prefetch = (
    <PrefetchRow
      collected={collectedCount(state)}
      questions={questions}
      onWriteAnew={() => context && void wizard.writeAnew({ context, lang })}
    />
  );
  // The step is the key of the scroll view: a new step mounts a new one and so begins at the top
  // instead of at the old scroll position.
  return (
    <>
      <StepHeader step={step} />
      <ScrollView key={step} ref={page} contentContainerStyle={styles.content}>
        {step === 'profile' && <ProfileStep loading={loading} openedAt={openedAt} onContinue={begin} />}
        {step === 'spacetime' && context && (
          <SpacetimeStep context={context} onContinue={() => wizard.goTo('hardware')} />
        )}
        {step === 'hardware' && context && (
          <HardwareStep
            context={context}
            ringLink={ringLink}
            // Whoever wants no photos goes on without them.
            onContinue={() => void agreed('photoUse').then(look, listen)}
          />
        )}
        {step === 'vision' && (
          <VisionStep
            page={page}
            vision={vision}
            change={wizard.changeVision}
            onFinding={prepareQuestions}
            onContinue={listen}
          />
        )}
        {step === 'auscultation' && (
          <>
            {prefetch}
            <AuscultationStep
              analyzeVoice={(request) => orNothing(WenDiagnosisApi.measureVoice(request))}
              onCollected={collect('voice')}
              onContinue={smell}
              onSkip={smell}
            />
          </>
        )}
        {step === 'smell' && (
          <>
            {prefetch}
            <SmellStep
              analyzeSmell={(request) => orNothing(WenDiagnosisApi.measureSmell(request))}
              onCollected={collect('smell')}
              onContinue={interview}
              onSkip={interview}
            />
          </>
        )}
        {step === 'interview' && (
          <GlassCard style={styles.leaving}>
            <ActivityIndicator />
            <Text>{t('正在返回对话页，澄岚问诊AI将主动向您探询...')}</Text>
          </GlassCard>
        )}
      </ScrollView>
    </>
  );
}

/**
 * Returns title and text as a tuple. `as const` fixes its length at two, which lets the caller
 * spread it in front of the buttons.
 */
const wordsAfterSmelling = (t: (text: string) => string, { smell }: WizardState) =>
  smell.findings.length
    ? ([t('气味采集完成'), t('五臭信息已并入本次辨证，是否进入AI问诊？')] as const)
    : ([t('已跳过气味采集'), t('这一步没有采集，不计入本次辨证。是否进入AI问诊？')] as const);

/** A diagnosis that failed, in whichever way, is none: the step itself says so. */
const orNothing = <T,>(diagnosis: Promise<T | null>): Promise<T | undefined> =>
  diagnosis.then(
    (result) => result ?? undefined,
    (error) => {
      // The error ends here, so the step receives `undefined` for a rejected call just as for a
      // `null` result and needs no handler of its own.
      console.warn('[inquiry] no diagnosis', error);
      return undefined;
    },
  );

function StepHeader({ step }: { step: InquiryStep }) {
  const { palette, t } = useSettings();
  // The assertion holds because `InquiryStep` is derived from the keys of this very list, so each
  // step has an entry.
  const { title, progress } = INQUIRY_STEPS.find(({ key }) => key === step)!;
  // Rounding is needed for the display: 0.58 * 100 comes out slightly below 58 in floating point.
  const percent = Math.round(progress * 100);
  return (
    <View style={styles.header}>
      <PageHeader
        title={t(title)}
        right={
          <Text size="detail" tone="sub" style={styles.percent}>
            {`${percent}%`}
          </Text>
        }
      />
      <ScoreBar percent={percent} color={palette.primary} height={3} />
    </View>
  );
}

const styles = StyleSheet.create({
  start: { flexGrow: 1 },
  header: { paddingHorizontal: 16 },
  percent: { width: 44, textAlign: 'center' },
  content: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    padding: 16,
    gap: 14,
  },
  leaving: { alignItems: 'center', paddingVertical: 40 },
});
