/*
 * Shows how many findings have been gathered and how far the background writing of the questions
 * is. It keeps no state: the parent passes both values, and the button, offered only when writing
 * is 'slow', calls back to have the questions written anew.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { OutlineBtn } from '../look/inquiryButtons';

import type { QuestionsState } from './inquiryWizard';

/**
 * Typed as a record over `QuestionsState`, so a state added there fails to compile until it has a
 * text here. For the dot, only 'ready' counts as settled; 'writing' and 'slow' share the warning
 * colour.
 */
const STATES: Record<QuestionsState, string> = zh({
  writing: '正在预生成主动问询问题',
  ready: '主动问询问题已就绪',
  slow: '主动问询问题生成较慢，进入对话后自动重试',
});

type PrefetchRowProps = { collected: number; questions: QuestionsState; onWriteAnew: () => void };

/** How far the first questions are that the interview will ask. */
export function PrefetchRow({ collected, questions, onWriteAnew }: PrefetchRowProps) {
  const { palette, t } = useSettings();
  return (
    <>
      <View style={styles.row}>
        <View
          style={[styles.dot, { backgroundColor: questions === 'ready' ? palette.safe : palette.warning }]}
        />
        <Announced isStanding size="detail" tone="sub" style={styles.words}>
          {tpl(t, '后台已归集 {n} 项采集数据 · {state}', { n: collected, state: t(STATES[questions]) })}
        </Announced>
      </View>
      {questions === 'slow' && <OutlineBtn label="重新生成主动问询问题" onPress={onWriteAnew} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  words: { flexShrink: 1 },
});
