import { StyleSheet, View } from 'react-native';

import { Field } from '@/core/form/Field';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { SolidBtn } from '@/store/kit/buttons';
import { Card } from '@/store/kit/Card';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Waiting } from '@/store/kit/Waiting';

import { DeskWord } from './DeskWord';
import { StoreCodeField, StorePhoneField, takeStep, type SmsFormProps } from './smsFields';
import { submit } from './smsForm';
import { TicketCard } from './TicketCard';
import { UpdateRow } from './UpdateRow';
import type { Ticket } from './useTicket';

/** The two ways in: a store member's phone app, or a code by SMS. */
export function SignIn({ ticket, ...form }: SmsFormProps & { ticket: Ticket }) {
  return (
    <>
      {ticket.state.step === 'idle' ? (
        <>
          <Card tone="purple">
            <ConsoleText size="heading" weight="700">
              门店运营人员用澄岚 APP 扫码授权登录
            </ConsoleText>
            <ConsoleText size="detail" tone="sub">
              店员打开澄岚 APP 扫一下，选门店确认即可；之后可直接扫码登录
            </ConsoleText>
            <SolidBtn icon="qr-code-outline" label="生成授权登录二维码" onPress={ticket.start} />
          </Card>
          <ConsoleText size="detail" tone="dim" style={styles.or}>
            或用手机号验证码登录
          </ConsoleText>
          <SmsFields {...form} />
        </>
      ) : (
        <TicketCard ticket={ticket} />
      )}
      <UpdateRow compact />
      <ConsoleText size="note" tone="dim">
        {
          '商家版只支持「手机号 + 短信验证码」登录和「澄岚 APP 扫码授权登录」，不提供邮箱 / 密码登录。门店账号用于绑定镜子与脉诊仪、连通门店业务系统；客户健康档案由客户本人在澄岚 APP 内授权，门店不能代授权。'
        }
      </ConsoleText>
      <ConsoleText size="note" tone="dim">
        手机号注册与扫码已打通：注册后店员用「同一手机号」登录澄岚
        APP，即可直接扫码管理这家门店，无需再建一次门店。
      </ConsoleText>
    </>
  );
}

const MODES = {
  login: { tab: '登录', submit: '登录门店账号' },
  register: { tab: '注册门店', submit: '创建门店账号' },
};

function SmsFields(props: SmsFormProps) {
  const { form, onForm, desk } = props;
  return (
    <>
      <View role="tablist" style={styles.tabs}>
        {(['login', 'register'] as const).map((mode) => {
          const isChosen = mode === form.mode;
          return (
            <Touch
              key={mode}
              role="tab"
              aria-selected={isChosen}
              onPress={() => {
                desk.hush();
                onForm({ mode, codeSentAt: 0 });
              }}
              style={[styles.tab, isChosen && styles.chosen]}
            >
              <ConsoleText weight="600" tone={isChosen ? 'text' : 'sub'}>
                {MODES[mode].tab}
              </ConsoleText>
            </Touch>
          );
        })}
      </View>
      {form.mode === 'register' && (
        <Field
          label="门店名称"
          placeholder="如：澄岚堂 · 静安店"
          value={form.storeName}
          onChangeText={(storeName) => onForm({ storeName })}
        />
      )}
      <StorePhoneField label="手机号" {...props} />
      <StoreCodeField label="验证码" {...props} />
      <DeskWord word={desk.word} />
      {desk.isBusy ? (
        <Waiting text="正在提交…" />
      ) : (
        <SolidBtn label={MODES[form.mode].submit} onPress={() => takeStep(submit, props)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  or: { textAlign: 'center' },
  tabs: {
    flexDirection: 'row',
    padding: 4,
    borderRadius: 999,
    backgroundColor: MK.card,
  },
  tab: { flex: 1, minHeight: 44 * REACH, alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
  chosen: { backgroundColor: hexToRgba(PAINT.crocus, 0.22) },
});
