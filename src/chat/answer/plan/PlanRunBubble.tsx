import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { TextLink } from '@/core/screen/TextLink';
import { AgentRunPanel } from '@/cultivation/plan/AgentRunPanel';
import { isUnderWay } from '@/cultivation/plan/cultivationPlan';
import { applyPlan, fetchPlanList } from '@/cultivation/plan/planApi';
import type { PlanRun } from '@/cultivation/plan/planRun';

import { FULL_WIDTH } from '../fullWidth';

import { PlanOutline } from './PlanOutline';

/** A plan in the making, then the plan and its way into the calendar. */
export function PlanRunBubble({ run }: { run: PlanRun }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  return (
    <View style={styles.bubble}>
      <AgentRunPanel run={run} compact />
      {run.plan && (
        <View style={[styles.plan, { borderColor: palette.border }]}>
          <PlanOutline plan={run.plan} />
          <ApplyButton planId={run.planId} />
          <TextLink label={t('去养生日历查看')} onPress={router.to('/cultivation')} />
        </View>
      )}
    </View>
  );
}

const PLANS = ownResource(['cultivation', 'plans'], fetchPlanList);

/** A plan can be applied once the server keeps it. One that is under way would begin anew. */
function ApplyButton({ planId }: { planId: PlanRun['planId'] }) {
  const { t } = useSettings();
  const { data: plans = [] } = useResource(PLANS, { enabled: planId !== undefined });
  const isApplied = plans.some((plan) => plan.id === planId && isUnderWay(plan, new Date()));
  const apply = async () => {
    try {
      await applyPlan(planId!);
      await markStale(PLANS);
    } catch {
      // The button stays as it was and offers it again.
    }
  };
  return (
    <Button
      icon={isApplied ? 'checkmark-circle' : 'calendar-outline'}
      label={t(isApplied ? '已应用到养生日历' : '应用到养生日历')}
      disabled={isApplied || planId === undefined}
      onPress={apply}
    />
  );
}

const styles = StyleSheet.create({
  bubble: { ...FULL_WIDTH, gap: 14 },
  plan: { gap: 12, paddingTop: 14, borderTopWidth: StyleSheet.hairlineWidth },
});
