import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';

import { confirmLoss } from '../session/confirmLoss';
import type { InquiryPhase, InquiryState } from '../session/inquiryState';
import type { CustomerSession } from '../session/useCustomerSession';
import { SLOT_COUNT, VISION_SLOTS } from '../session/visionSlots';

type SessionButtonProps = { session: CustomerSession; onChoose: () => void };

/** The one thing to do next with a customer. */
export function SessionButton({ session, onChoose }: SessionButtonProps) {
  const { customer, report, inquiry, progress, isOpen } = session;
  if (inquiry && progress && isOpen) {
    return (
      <View style={styles.row}>
        {progress.failure ? (
          <SolidBtn icon="play" label="从这一步继续" onPress={inquiry.resume} style={styles.grow} />
        ) : (
          <SolidBtn disabled label={occupationOf(progress)} onPress={() => {}} style={styles.grow} />
        )}
        <GhostBtn
          icon="stop-circle-outline"
          label="结束"
          tone="mute"
          onPress={() => confirmLoss('结束这一轮？', session.cancel)}
        />
      </View>
    );
  }
  if (!customer) return <SolidBtn icon="people" label="选择客户档案，开始接待" onPress={onChoose} />;
  const label = report ? '再给客户辨证一次' : '开始六步探询';
  return <SolidBtn icon="sparkles" label={label} onPress={() => session.start(customer)} />;
}

const OCCUPATIONS: Record<InquiryPhase, string> = {
  profile: '正在核对档案',
  env: '正在感知时空',
  vision: '进行中…',
  interview: '正在问诊',
  analyzing: '四诊合参中',
  done: '进行中…',
};

function occupationOf({ pending, vision, phase }: InquiryState): string {
  if (pending) return '客户答题中…';
  return vision ? `望诊采集中 ${VISION_SLOTS.indexOf(vision.slot) + 1}/${SLOT_COUNT}` : OCCUPATIONS[phase];
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 * REACH },
  grow: { flex: 1 },
});
