import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Field } from '@/core/form/Field';
import { REACH } from '@/core/theme/responsive';
import { useStoreSession } from '@/store/account/storeLogin';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';
import { ConsoleSheet } from '@/store/kit/ConsoleSheet';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { useNow } from '@/store/kit/useNow';

import { DeskWord } from '../desk/DeskWord';
import { EMPTY_FORM, secondsToWait, sendCode, submit, type SmsForm } from '../desk/smsForm';
import { TicketCard } from '../desk/TicketCard';
import { useDesk } from '../desk/useDesk';
import { useTicket } from '../desk/useTicket';

type StaffSheetProps = { visible: boolean; onClose: () => void };

/** After a rest the mirror cannot tell who stands before it: the store's code says so, or a colleague's phone. */
export const StaffSheet = ({ visible, onClose }: StaffSheetProps) => (
  <ConsoleSheet
    visible={visible}
    title="请门店的人确认"
    subtitle="镜子休息过，不知道面前是谁"
    onClose={onClose}
  >
    <StaffProof />
  </ConsoleSheet>
);

function StaffProof() {
  const known = useStoreSession()?.account.phone ?? '';
  const desk = useDesk();
  const ticket = useTicket({ onStart: desk.hush });
  const [form, setForm] = useState<SmsForm>({ ...EMPTY_FORM, phone: known });
  const change = (changes: Partial<SmsForm>) => setForm((current) => ({ ...current, ...changes }));
  const seconds = secondsToWait(form, useNow(1000));
  const attempt = (step: typeof submit) =>
    desk.attempt(async () => {
      const { notice, form: changes } = await step(form);
      change(changes);
      return notice;
    });
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {known ? (
        <ConsoleText size="detail" tone="sub">
          {`门店验证码会发到尾号 ${known.slice(-4)} 的门店手机。`}
        </ConsoleText>
      ) : (
        <Field
          label="门店手机号"
          placeholder="11 位手机号"
          inputMode="tel"
          maxLength={11}
          value={form.phone}
          onChangeText={(phone) => change({ phone })}
        />
      )}
      <Field
        label="门店验证码"
        placeholder="6 位验证码"
        inputMode="numeric"
        autoComplete="one-time-code"
        maxLength={6}
        value={form.code}
        onChangeText={(code) => change({ code })}
        right={
          <GhostBtn
            label={seconds > 0 ? `${seconds}s` : '获取验证码'}
            disabled={desk.isBusy || seconds > 0}
            onPress={() => attempt(sendCode)}
          />
        }
      />
      <DeskWord word={desk.word} />
      <SolidBtn label="确认" disabled={desk.isBusy} onPress={() => attempt(submit)} />
      <ConsoleText size="detail" tone="dim" style={styles.or}>
        或请店员用手机确认
      </ConsoleText>
      <TicketCard ticket={ticket} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14 * REACH, paddingHorizontal: 22 * REACH, paddingBottom: 30 * REACH },
  or: { textAlign: 'center' },
});
