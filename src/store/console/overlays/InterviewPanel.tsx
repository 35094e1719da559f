import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { FillBar } from '@/core/chart/FillBar';
import { glide } from '@/core/screen/motion/motion';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { TYPE } from '@/core/theme/type';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';

import type { Inquiry } from '../session/inquiry';
import type { InterviewQuestion } from '../session/inquiryApi';
import { TOTAL_ROUNDS, type PendingQuestion } from '../session/inquiryState';
import { FAR } from './farType';
import { StageButton } from './StageButton';
import { VoiceButton, type VoiceSwitch } from './VoiceButton';

type InterviewPanelProps = {
  inquiry: Inquiry;
  pending: PendingQuestion;
  confidence: number;
  voice: VoiceSwitch;
};

/** One question, answered by a tap, or by some where several things can be so. Every question gets a card of its own. */
export function InterviewPanel({ inquiry, pending, confidence, voice }: InterviewPanelProps) {
  const { questions, index, round } = pending;
  const question = questions[index];
  const [presence] = useState(() => new Animated.Value(0));
  const [isReady, setIsReady] = useState(false);
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const heights = useRef({ room: Infinity, content: 0 });
  // On a low mirror four answers stand in a row: nobody looks for those below the edge.
  const [isTight, setIsTight] = useState(false);
  const measure = (measured: Partial<typeof heights.current>) => {
    const { room, content } = Object.assign(heights.current, measured);
    if (content > room + 1) setIsTight(true);
  };
  // A second tap on the last question must not answer this one.
  useEffect(() => glide(presence, 1, 240, () => setIsReady(true)), [presence]);

  const choose = (option: string) => {
    if (!question.isMultiple || option === question.none) return inquiry.answer(option);
    setChosen(chosen.includes(option) ? chosen.filter((one) => one !== option) : [...chosen, option]);
  };

  const done = (round - 1 + index / questions.length) / TOTAL_ROUNDS;
  return (
    <View style={styles.area}>
      <Animated.View style={[styles.card, { opacity: presence, pointerEvents: isReady ? 'auto' : 'none' }]}>
        <View style={styles.head}>
          <ConsoleText size="detail" weight="600" tone="gold" style={styles.place}>
            {`第 ${round} 轮 · 第 ${index + 1}/${questions.length} 问`}
          </ConsoleText>
          {confidence > 0 && (
            <Pill tone="green" size={TYPE.note} icon="analytics-outline" text={`把握 ${confidence}%`} />
          )}
          <VoiceButton {...voice} />
        </View>
        <FillBar percent={done * 100} least={2} color={MK.purple} track={MK.lineSoft} height={4 * REACH} />
        <ScrollView
          style={styles.content}
          contentContainerStyle={styles.contents}
          onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.height })}
          onContentSizeChange={(_, content) => measure({ content })}
        >
          <ConsoleText role="heading" size={TYPE.title * FAR} weight="700">
            {question.text}
          </ConsoleText>
          <English of={question.text} in={question} size={TYPE.heading * FAR} />
          {!!question.hint && (
            <ConsoleText size={TYPE.detail * FAR} tone="sub">
              {question.hint}
            </ConsoleText>
          )}
          <English of={question.hint} in={question} size={TYPE.detail * FAR} />
          <View role="group" aria-label={question.text} style={styles.options}>
            {question.options.map((option) => (
              <Touch
                key={option}
                onPress={() => choose(option)}
                aria-pressed={question.isMultiple && chosen.includes(option)}
                style={[styles.option, isTight && styles.narrow, chosen.includes(option) && styles.chosen]}
              >
                <ConsoleText size={TYPE.reading * FAR} weight="600" numberOfLines={2} style={styles.answer}>
                  {option}
                </ConsoleText>
                <English of={option} in={question} size={TYPE.detail * FAR} isCentred />
              </Touch>
            ))}
          </View>
        </ScrollView>
        <View style={styles.foot}>
          <ConsoleText size="note" tone="dim" style={styles.note}>
            {question.isMultiple ? '可以点选几项，再按「选好了」' : '点选一项即可作答 · 无需输入文字'}
          </ConsoleText>
          <View style={styles.ways}>
            {index > 0 && <StageButton icon="arrow-undo-outline" label="上一题" onPress={inquiry.goBack} />}
            <StageButton
              icon="play-skip-forward-outline"
              label={question.english ? '这题先过 Skip' : '这题先过'}
              onPress={inquiry.skip}
            />
            {chosen.length > 0 && (
              <StageButton
                icon="checkmark"
                label={question.english ? '选好了 Done' : '选好了'}
                tone="green"
                onPress={() => inquiry.answer(chosen.join('；'))}
              />
            )}
          </View>
        </View>
      </Animated.View>
    </View>
  );
}

type EnglishProps = { of: string; in: InterviewQuestion; size: number; isCentred?: boolean };

/** Nothing where a question has none. */
const English = ({ of: text, in: { english }, size, isCentred }: EnglishProps) => {
  const said = entryIn(english, text);
  return said ? (
    <ConsoleText size={size} tone="sub" style={isCentred && styles.answer}>
      {said}
    </ConsoleText>
  ) : null;
};

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    paddingTop: 54 * REACH,
    padding: 10 * REACH,
    pointerEvents: 'box-none',
  },
  card: {
    flexShrink: 1,
    gap: 12 * REACH,
    padding: 16 * REACH,
    borderRadius: 26 * REACH,
    borderWidth: 1,
    borderColor: MK.line,
    backgroundColor: hexToRgba(PAINT.midnight, 0.92),
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 * REACH },
  place: { flex: 1 },
  content: { flexShrink: 1 },
  contents: { gap: 8 * REACH },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 * REACH, marginTop: 8 * REACH },
  option: {
    flexGrow: 1,
    flexBasis: '47%',
    minHeight: 56 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10 * REACH,
    paddingHorizontal: 12 * REACH,
    borderRadius: 18 * REACH,
    borderWidth: 1,
    borderColor: MK.line,
    backgroundColor: hexToRgba(PAINT.crocus, 0.1),
  },
  narrow: { flexBasis: '22%', paddingHorizontal: 6 * REACH },
  chosen: { borderColor: MK.green, backgroundColor: hexToRgba(PAINT.meadow, 0.2) },
  answer: { textAlign: 'center' },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8 * REACH,
  },
  note: { flex: 1, minWidth: 120 * REACH },
  ways: { flexDirection: 'row', gap: 8 * REACH },
});
