import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { Icon } from '@/core/screen/Icon';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';
import type { VirozaAuthTicket } from '@/store/account/virozaTickets';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';
import { Card } from '@/store/kit/Card';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';
import { useNow } from '@/store/kit/useNow';
import { Waiting } from '@/store/kit/Waiting';

import type { Ticket } from './useTicket';

type TicketCardProps = { ticket: Ticket; storeName?: string };

export function TicketCard({ ticket: { state, start }, storeName }: TicketCardProps) {
  switch (state.step) {
    case 'idle':
      return (
        <Card>
          <ConsoleText size="detail" tone="sub">
            {
              '请门店运营人员打开手机上的澄岚 APP 扫一下，确认后就把这台镜子授权登录到门店。二维码只是一次性票号，不含登录态、也不读客户档案。'
            }
          </ConsoleText>
          <SolidBtn icon="qr-code-outline" label="生成二维码" onPress={start} />
        </Card>
      );
    case 'loading':
      return (
        <Card>
          <Waiting text="正在生成…" />
        </Card>
      );
    case 'ready':
    case 'exchanging':
      return (
        <Card>
          <Code ticket={state.ticket} isConfirmed={state.step === 'exchanging'} />
          {state.step === 'ready' && <GhostBtn tone="mute" icon="refresh" label="重新生成" onPress={start} />}
        </Card>
      );
    case 'done':
      return (
        <Card tone="green">
          <Result icon="checkmark-circle" tone="green" title="已登录本镜">
            {storeName ? `${storeName} · 本机已就绪` : '本机已就绪'}
          </Result>
        </Card>
      );
    case 'error':
      return (
        <Card>
          <Result icon="alert-circle" tone="red">
            {state.text}
          </Result>
          <GhostBtn icon="refresh" label="重试" onPress={start} />
        </Card>
      );
  }
}

function Code({ ticket, isConfirmed }: { ticket: VirozaAuthTicket; isConfirmed: boolean }) {
  const now = useNow(1000);
  const secondsLeft = Math.max(0, Math.ceil((ticket.expiresAt - now.getTime()) / 1000));
  const { hint, note } = ticket.bindRequired
    ? { hint: '请在 APP 里选择要绑定的门店', note: '确认后这台镜子会绑定到该门店并自动登录' }
    : { hint: '请店员用澄岚 APP 扫一扫并确认', note: '此码只用于登录本镜，不读取客户健康档案' };
  return (
    <View style={styles.centred}>
      <View accessible role="img" aria-label="授权登录二维码" style={styles.paper}>
        <QRCode value={ticket.qr} size={158 * REACH} color={PAINT.ink} backgroundColor={WHITE} />
      </View>
      {isConfirmed ? (
        <Pill tone="green" text="APP 已确认，正在登录…" />
      ) : (
        <Pill tone={secondsLeft > 30 ? 'green' : 'red'} text={`${secondsLeft}s 后失效`} />
      )}
      <ConsoleText weight="600">{hint}</ConsoleText>
      <ConsoleText size="detail" tone="dim" style={styles.words}>
        {note}
      </ConsoleText>
    </View>
  );
}

type ResultProps = {
  icon: 'checkmark-circle' | 'alert-circle';
  tone: 'green' | 'red';
  title?: string;
  children: string;
};

const Result = ({ icon, tone, title, children }: ResultProps) => (
  <View style={styles.centred}>
    <Icon name={icon} size={40} color={MK[tone]} />
    {title && (
      <ConsoleText size="heading" weight="700">
        {title}
      </ConsoleText>
    )}
    <ConsoleNews size="body" tone="sub" style={styles.words}>
      {children}
    </ConsoleNews>
  </View>
);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: 8 * REACH, paddingVertical: 4 * REACH },
  paper: { padding: 14 * REACH, borderRadius: 18 * REACH, backgroundColor: WHITE },
  words: { textAlign: 'center' },
});
