import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import { useStoreSession } from '@/store/account/storeLogin';
import { SolidBtn } from '@/store/kit/buttons';
import { ConsoleSheet } from '@/store/kit/ConsoleSheet';
import { ConsoleText } from '@/store/kit/ConsoleText';

import { DeskWord } from '../desk/DeskWord';
import { StoreCodeField, StorePhoneField, takeStep } from '../desk/smsFields';
import { EMPTY_FORM, submit, type SmsForm } from '../desk/smsForm';
import { TicketCard } from '../desk/TicketCard';
import { useDesk } from '../desk/useDesk';
import { useTicket } from '../desk/useTicket';

type StaffSheetProps = { visible: boolean; onClose: () => void };

/** After a rest the mirror cannot tell who stands before it: the store's code says so, or a colleague's phone. */
export const StaffSheet = ({ visible, onClose }: StaffSheetProps) => (
  <ConsoleSheet visible={visible} title="请门店的人确认" subtitle="镜子不知道面前是谁" onClose={onClose}>
    <StaffProof />
  </ConsoleSheet>
);

function StaffProof() {
  const known = useStoreSession()?.account.phone ?? '';
  const desk = useDesk();
  const ticket = useTicket({ onStart: desk.hush });
  const [form, setForm] = useState<SmsForm>({ ...EMPTY_FORM, phone: known });
  const onForm = (change: Partial<SmsForm>) => setForm((current) => ({ ...current, ...change }));
  const proof = { form, onForm, desk };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {known ? (
        <ConsoleText size="detail" tone="sub">
          {`门店验证码会发到尾号 ${known.slice(-4)} 的门店手机。`}
        </ConsoleText>
      ) : (
        <StorePhoneField label="门店手机号" {...proof} />
      )}
      <StoreCodeField label="门店验证码" {...proof} />
      <DeskWord word={desk.word} />
      <SolidBtn label="确认" disabled={desk.isBusy} onPress={() => takeStep(submit, proof)} />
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
