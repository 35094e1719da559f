/*
 * Loads a stored report by its id and shows it, with the start screen in its place until the data
 * is there. A failure appears inside that start screen, with a way to retry or to go back. Once
 * loaded, two effects follow from the data: the view is noted, and the persona matching the
 * constitution code is unlocked. Neither is awaited, so they do not delay the report.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackOnboarding } from '@/core/guide/onboarding';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useResource } from '@/core/requests/useResource';
import { KeyboardAwareScrollView } from '@/core/screen/frame/keyboard';
import { useAuth } from '@/core/session/AuthProvider';
import { trackSignal } from '@/core/telemetry/signals';
import { unlockByCode } from '@/persona/avatarUnlocks';

import { inquiryReportOf, loadFailureHint } from '../context/inquiryResources';
import { OutlineBtn, PrimaryBtn } from '../look/inquiryButtons';
import { InquiryReportView } from '../report/InquiryReportView';

import { StartScreen } from './StartScreen';
import { StepNotice } from './StepNotice';

type StoredReportProps = { reportId: string; onRestart: () => void };

/** The report of an earlier inquiry. */
export function StoredReport({ reportId, onRestart }: StoredReportProps) {
  const router = useSafeRouter();
  const { session } = useAuth();
  const { data, error, isTrying, reload } = useResource(inquiryReportOf(reportId));
  const isLoaded = data !== undefined;
  // An effect event reads the current session without making it a dependency; a renewed access
  // token would otherwise note the same view again.
  const noteView = useEffectEvent(() => {
    void trackOnboarding('inquiry.done');
    trackSignal('report_view', { reportId }, session?.access_token);
  });
  // `reportId` is listed although the effect does not read it, so that another report is noted too
  // when `isLoaded` stays true across the change.
  useEffect(() => {
    if (isLoaded) noteView();
  }, [isLoaded, reportId]);
  // Reduced to the code, so that reloaded data with the same code does not run the unlocking
  // again. A report without a constitution unlocks nothing.
  const code = data?.constitution?.code;
  useEffect(() => {
    if (code) void unlockByCode(code);
  }, [code]);

  // Data goes before the error: a report that is there stays visible even if an error is set.
  if (data) return <InquiryReportView {...data} reportId={reportId} onRestart={onRestart} />;
  // The failure is hidden while a new attempt runs. The start screen then has no children and
  // shows its ticks again.
  return (
    <KeyboardAwareScrollView contentContainerStyle={styles.start}>
      <StartScreen>
        {error && !isTrying && (
          <View style={styles.failure}>
            <StepNotice
              icon="cloud-offline-outline"
              tone="danger"
              title="报告加载失败"
              lines={[loadFailureHint(error)]}
            />
            <PrimaryBtn label="重新加载报告" onPress={reload} />
            <OutlineBtn label="返回" onPress={() => router.back()} />
          </View>
        )}
      </StartScreen>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  start: { flexGrow: 1 },
  failure: { alignSelf: 'stretch', gap: 12 },
});
