import { useEffect, useState } from 'react';
import { Animated, Easing, Keyboard, StyleSheet, TextInput, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { prefersStillness } from '@/core/screen/motion/motion';
import { Text, useTypeSize } from '@/core/screen/Text';
import { useTextAlign } from '@/core/screen/text/readingDirection';
import { useHint } from '@/core/screen/text/readingOrder';
import { Touch } from '@/core/screen/Touch';
import { MAX_FONT_SCALE, useResponsive } from '@/core/theme/responsive';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';

import type { CultivationSettings, WorkSchedule } from '../cultivationSettings';
import type { InputBarMode } from '../settings/inputBarMode';
import { detectPlanIntent } from '../plan/planIntent';

import { AiCard } from './AiCard';
import { requestText, type AiBarBasis } from './requestText';
import { SendButton } from './SendButton';
import { TimeSettingModal } from './WorkScheduleModals';

const ROUND = 52;
const FOLD_MS = 260;

type AIBottomBarProps = {
  mode: InputBarMode;
  /** Folds the bar of the mode "auto". */
  collapsed: boolean;
  settings: CultivationSettings;
  onExpand: () => void;
  onSubmit: (text: string, asksForPlan: boolean) => void;
  onOpenPlan: () => void;
  onFocusChange: (focused: boolean) => void;
  onPressDown: () => void;
};

/** Where one asks for another day than the one that is planned. */
export function AIBottomBar(props: AIBottomBarProps) {
  const { mode, collapsed, settings, onExpand, onSubmit, onOpenPlan, onFocusChange, onPressDown } = props;
  const { palette, t } = useSettings();
  const { contentW } = useResponsive();
  const [words, setWords] = useState('');
  const [cardWords, setCardWords] = useState('');
  const [bases, setBases] = useState<readonly AiBarBasis[]>([]);
  const [schedule, setSchedule] = useState<WorkSchedule>();
  const [open, setOpen] = useState<'card' | 'time'>();
  const isRound = mode === 'tap' || collapsed;
  const { progress, isFolding } = useFolding(isRound);

  const submit = (said: string) => {
    const request = { words: said, bases, schedule };
    const text = requestText(request, t);
    if (!text) return;
    setWords('');
    setCardWords('');
    setSchedule(undefined);
    setOpen(undefined);
    Keyboard.dismiss();
    // What stands around the words counts as long as it is in Chinese, whatever room it takes in other languages.
    onSubmit(text, detectPlanIntent(requestText(request, (source) => source)).hit);
  };

  const width = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [Math.max(contentW - 32, 120), ROUND],
  });
  const rowOpacity = progress.interpolate({
    inputRange: [0, 0.55],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  const roundOpacity = progress.interpolate({
    inputRange: [0.45, 1],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <>
      <Animated.View
        style={[styles.bar, { width, backgroundColor: palette.card, borderColor: GOLD_LINE }]}
        onTouchStart={() => !isRound && onPressDown()}
      >
        {(!isRound || isFolding) && (
          <Animated.View
            aria-hidden={isRound}
            style={[styles.row, isRound && styles.still, { opacity: rowOpacity }]}
          >
            <Icon name="sparkles" size={20} tone="primary" />
            <View style={styles.field}>
              {schedule && (
                <View style={[styles.hours, { backgroundColor: palette.primaryLight }]}>
                  <Text size="note" weight="600" tone="primaryDeep">
                    {`${schedule.workStart}-${schedule.workEnd}`}
                  </Text>
                  <Touch
                    aria-label={t('清除')}
                    hitSlop={12}
                    onPress={() => setSchedule(undefined)}
                    style={styles.clear}
                  >
                    <Icon name="close-circle" size={16} tone="primaryDeep" />
                  </Touch>
                </View>
              )}
              <BarField
                value={words}
                placeholder={schedule ? t('可补充说明（可选）') : t('说说你的状态，AI 帮你调整养生计划')}
                onChangeText={setWords}
                onSubmit={() => submit(words)}
                onFocusChange={(focused) => {
                  onFocusChange(focused);
                  if (focused) onExpand();
                }}
              />
            </View>
            {!schedule && (
              <>
                <BarButton icon="time-outline" label={t('时间安排设置')} onPress={() => setOpen('time')} />
                <BarButton icon="color-wand-outline" label={t('AI 养生计划')} onPress={onOpenPlan} />
              </>
            )}
            {(!!words.trim() || schedule) && <SendButton onPress={() => submit(words)} />}
          </Animated.View>
        )}
        {(isRound || isFolding) && (
          <Animated.View
            aria-hidden={!isRound}
            style={[StyleSheet.absoluteFill, !isRound && styles.still, { opacity: roundOpacity }]}
          >
            <Touch
              aria-label={t('AI 养生计划')}
              onPress={() => (mode === 'tap' ? setOpen('card') : onExpand())}
              style={styles.round}
            >
              <AccentFill />
              <Icon name="sparkles" size={24} color={WHITE} />
            </Touch>
          </Animated.View>
        )}
      </Animated.View>
      <AiCard
        visible={open === 'card'}
        words={cardWords}
        onWords={setCardWords}
        bases={bases}
        onBases={setBases}
        onClose={() => setOpen(undefined)}
        onSubmit={submit}
      />
      <TimeSettingModal
        visible={open === 'time'}
        settings={settings}
        onClose={() => setOpen(undefined)}
        onConfirm={(chosen) => {
          setSchedule(chosen);
          setOpen(undefined);
        }}
      />
    </>
  );
}

/** `progress` is 0 while the bar is open, 1 once it is round; on the way both faces are there. */
function useFolding(isRound: boolean) {
  const [progress] = useState(() => new Animated.Value(isRound ? 1 : 0));
  const [wasRound, setWasRound] = useState(isRound);
  useEffect(() => {
    Animated.timing(progress, {
      toValue: isRound ? 1 : 0,
      duration: prefersStillness() ? 0 : FOLD_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start(({ finished }) => finished && setWasRound(isRound));
  }, [isRound, progress]);
  return { progress, isFolding: wasRound !== isRound };
}

type BarFieldProps = {
  value: string;
  placeholder: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  onFocusChange?: (focused: boolean) => void;
};

function BarField({ value, placeholder, onChangeText, onSubmit, onFocusChange }: BarFieldProps) {
  const { palette } = useSettings();
  // The hint is longer than what is mostly typed: it is set smaller, not cut.
  const fontSize = useTypeSize()(value ? 'reading' : 'note');
  const align = useTextAlign();
  const hint = useHint();
  return (
    <TextInput
      value={value}
      {...hint(placeholder)}
      aria-label={placeholder}
      selectionColor={palette.primary}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      returnKeyType="send"
      onChangeText={onChangeText}
      onSubmitEditing={onSubmit}
      onFocus={() => onFocusChange?.(true)}
      onBlur={() => onFocusChange?.(false)}
      style={[styles.input, { color: palette.text, fontSize }, align]}
    />
  );
}

const BarButton = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Touch aria-label={label} onPress={onPress} style={styles.button}>
    <Icon name={icon} size={21} tone="sub" />
  </Touch>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: ROUND,
    alignSelf: 'flex-end',
    borderRadius: ROUND / 2,
    borderWidth: 1,
    overflow: 'hidden',
    boxShadow: '0 8px 28px rgba(60, 34, 140, 0.22)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: ROUND - 2,
    paddingStart: 16,
    paddingEnd: 6,
  },
  still: { pointerEvents: 'none' },
  field: { flex: 1, minWidth: 0, marginStart: 6 },
  input: { height: 44, outlineWidth: 0, padding: 0 },
  hours: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 6,
    marginTop: 8,
    paddingStart: 10,
    paddingEnd: 6,
    borderRadius: 12,
  },
  clear: { paddingVertical: 4 },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  round: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
