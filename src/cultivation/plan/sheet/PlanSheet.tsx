import { use, useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import {
  Animated,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutRectangle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showAlert } from '@/core/dialogs/showAlert';
import { toggled } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { ResourceOwner } from '@/core/requests/queryClient';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { IconButton } from '@/core/screen/IconButton';
import { Overlay } from '@/core/screen/layers/Overlay';
import { Breath } from '@/core/screen/motion/Breath';
import { prefersStillness } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { MistBackdrop } from '../../MistBackdrop';
import { AgentRunPanel } from '../AgentRunPanel';
import type { CultivationPlanRecord, PlanId } from '../cultivationPlan';
import { applyPlan, archivePlan, fetchCurrentPlan } from '../planApi';
import { keepPlanChoices, PLAN_CHOICE_DEFAULTS, PLAN_CHOICES, type PlanChoices } from '../planChoices';
import { detectPlanIntent } from '../planIntent';
import { DEFAULT_PLAN_APPLY_MODE, planDaysOf, planScheduleFor, planSettingInstruction } from '../planOptions';
import { usePlanRunner } from '../usePlanRunner';

import { CurrentPlanCard } from './CurrentPlanCard';
import { WholePlanCard } from './WholePlanCard';
import { PlanPanel } from './PlanPanel';
import { PlanRequestCard } from './PlanRequestCard';
import { allTicksOf, selectionOf, type Tick } from './planTicks';

type PlanSheetProps = {
  visible: boolean;
  /** A sentence that asked for a plan: it is made at once. */
  initialInstruction: string;
  onClose: () => void;
};

/** Where plans are asked for, watched in the making, chosen from, applied and ended. */
export function PlanSheet({ visible, onClose, initialInstruction }: PlanSheetProps) {
  const { palette, t } = useSettings();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <Overlay open={visible} label={t('AI 养生修炼计划')} onClose={onClose}>
      {(presence) => (
        <Animated.View
          style={[
            styles.sheet,
            { backgroundColor: palette.bg, paddingTop: top },
            {
              transform: [
                { translateY: presence.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
              ],
            },
          ]}
        >
          <MistBackdrop />
          <View style={styles.head}>
            <IconButton icon="chevron-down" label={t('关闭')} onPress={onClose} />
            <Text role="heading" size="heading" weight="700">
              {t('AI 养生修炼计划')}
            </Text>
            <View style={styles.counterweight} />
          </View>
          <PlanSheetContent instruction={initialInstruction} />
        </Animated.View>
      )}
    </Overlay>
  );
}

const CURRENT_PLAN = ownResource(['cultivation', 'current-plan'], fetchCurrentPlan);

function PlanSheetContent({ instruction }: { instruction: string }) {
  const { t, resolvedLanguage } = useSettings();
  const isGuest = use(ResourceOwner) === null;
  const { run, made, words, type, start, resume, settle } = usePlanRunner();
  const current = useResource(CURRENT_PLAN, { enabled: !isGuest });
  const stored = useResource(PLAN_CHOICES);
  const [changed, setChanged] = useState<Partial<PlanChoices>>({});
  const choices = { ...PLAN_CHOICE_DEFAULTS, ...stored.data, ...changed };
  const [applyMode, setApplyMode] = useState(DEFAULT_PLAN_APPLY_MODE);
  const [ticked, setTicked] = useState<{ planId?: PlanId; ticks: readonly Tick[] }>();
  const [applied, setApplied] = useState<PlanId>();
  // One that was just taken off the calendar stays to be looked at, and can be put back.
  const [changedRecord, setChangedRecord] = useState<CultivationPlanRecord>();

  const record = changedRecord ?? current.data ?? undefined;
  const isRunning = !!run?.stop;
  // What is shown, ticked, revised and applied is always the same plan.
  const fresh = run?.plan && { plan: run.plan, planId: run.planId };
  const held = fresh ?? made ?? (record && { plan: record.plan, planId: record.id });
  const ticks = held && (ticked && ticked.planId === held.planId ? ticked.ticks : allTicksOf(held.plan));

  const generate = (said: string) => {
    const text = said.trim();
    if (!text || isRunning) return;
    setApplied(undefined);
    setTicked(undefined);
    const { basis, schedule, cycle, customDays } = choices;
    const isGone = held?.planId === record?.id && record?.status === 'archived';
    // Words that ask for no plan change the one that is shown: it stays as long as it was.
    const { hit, days } = detectPlanIntent(text);
    const asBefore = !hit && !changed.cycle ? held?.plan.days : undefined;
    const request = {
      instruction: `${text}。${planSettingInstruction(basis, schedule)}`,
      days: days ?? asBefore ?? planDaysOf(cycle, customDays),
      planBasis: basis,
      schedule: planScheduleFor(schedule),
      planId: isGone ? undefined : held?.planId,
      lang: resolvedLanguage,
    };
    void start(request, text);
  };

  const [isResumed, setIsResumed] = useState(false);
  useEffect(() => {
    void resume(!!instruction).then(() => setIsResumed(true));
  }, [resume, instruction]);

  // The choices of last time and the plan in effect are part of the request.
  const isReady = isResumed && !stored.isLoading && (isGuest || !current.isLoading);
  const hasBegun = useRef(false);
  const begin = useEffectEvent(() => {
    if (isRunning) type(instruction);
    else generate(instruction);
  });
  useEffect(() => {
    if (!isReady || !instruction || hasBegun.current) return;
    hasBegun.current = true;
    begin();
  }, [isReady, instruction]);

  const applying = useWrite(
    async () => {
      if (isGuest) return showAlert(t('请先登录'));
      if (held?.planId === undefined || !ticks?.length) return;
      setChangedRecord(await applyPlan(held.planId, { selected: ticks.map(selectionOf), mode: applyMode }));
      setApplied(held.planId);
      settle();
    },
    { otherwise: '请检查网络后重试', onFailure: (reason) => showAlert(t('添加失败'), t(reason)) },
  );
  const removing = useWrite(
    async () => {
      if (!record) return;
      await archivePlan(record.id);
      setChangedRecord({ ...record, status: 'archived' });
      setApplied(undefined);
    },
    { onFailure: () => showAlert(t('移除失败，请检查网络后重试')) },
  );

  const { height } = useWindowDimensions();
  const { list, followRequest } = useRunInView(isRunning);
  return (
    <ScrollView
      ref={list}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: useSafeAreaInsets().bottom + 32 }]}
    >
      <View onLayout={({ nativeEvent }) => followRequest(nativeEvent.layout)}>
        <PlanRequestCard
          words={words}
          onWords={type}
          choices={choices}
          onChoices={(next) => {
            setChanged({ ...changed, ...next });
            void keepPlanChoices(next);
          }}
          applyMode={applyMode}
          onApplyMode={setApplyMode}
          isBusy={isRunning}
          onSend={() => generate(words)}
        />
      </View>
      {current.isLoading && !isGuest && <Breath />}
      {record?.status === 'active' && !isRunning && (
        <CurrentPlanCard record={record} onRemove={() => void removing.run()} />
      )}
      {run && (
        // There is room below, so that the run can come to the top of the screen before it has grown.
        <View style={isRunning && { minHeight: height }}>
          <PlanPanel>
            <AgentRunPanel run={run} />
          </PlanPanel>
        </View>
      )}
      {held && ticks && !isRunning && (
        <WholePlanCard
          key={held.planId}
          plan={held.plan}
          ticks={ticks}
          onTick={(tick) => {
            setApplied(undefined);
            setTicked({ planId: held.planId, ticks: toggled(ticks, tick) });
          }}
          isKept={held.planId !== undefined}
          isApplied={applied !== undefined && applied === held.planId}
          onApply={applying.run}
        />
      )}
    </ScrollView>
  );
}

/** Brings the run into view as it begins, or as the sheet opens on it: the request above fills the screen. */
function useRunInView(isRunning: boolean) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const requestEnd = useRef(0);
  const show = () => list.current?.scrollTo({ y: requestEnd.current, animated: !prefersStillness() });
  useEffect(() => {
    if (isRunning && requestEnd.current) show();
  }, [isRunning]);
  const followRequest = ({ y, height }: LayoutRectangle) => {
    const isFirst = !requestEnd.current;
    requestEnd.current = y + height;
    if (isFirst && isRunning) show();
  };
  return { list, followRequest };
}

const column = { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  head: {
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
    paddingVertical: 10,
  },
  counterweight: { width: 34 },
  content: { ...column, gap: 14, paddingHorizontal: 16, paddingTop: 6 },
});
