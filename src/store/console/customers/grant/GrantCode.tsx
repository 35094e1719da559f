/*
 * Draws the card around the authorisation code from the state that `useGrant` keeps: the live QR
 * code at `ready`, a touchable message at `error`, and a waiting text at the other steps. It sends
 * no requests itself. Retrying after an error and refreshing a code that has run down both go
 * through the same `onRenew`, which starts a new attempt in the hook.
 */
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import type { VirozaAuthTicket } from '@/store/account/virozaTickets';
import { Card } from '@/store/kit/Card';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';
import { useNow } from '@/store/kit/useNow';
import { Waiting } from '@/store/kit/Waiting';

import type { useGrant } from './useGrant';

/**
 * Derived from the hook, as `GrantState` is not exported there. A step added to that union would
 * fall into the waiting branch below and show the text meant for `reading`.
 */
type GrantCodeProps = { state: ReturnType<typeof useGrant>['state']; onRenew: () => void };

export function GrantCode({ state, onRenew }: GrantCodeProps) {
  return (
    <Card tone="purple">
      <View style={styles.centred}>
        <ConsoleText size="heading" weight="700">
          请客户用澄岚 APP 扫一扫
        </ConsoleText>
        {state.step === 'ready' ? (
          <LiveCode ticket={state.ticket} onRenew={onRenew} />
        ) : (
          <View style={styles.place}>
            {state.step === 'error' ? (
              <Touch onPress={onRenew} style={[styles.centred, styles.failed]}>
                <Icon name="alert-circle-outline" size={34} color={MK.red} />
                <ConsoleNews size="body" tone="red" style={styles.words}>
                  {state.text}
                </ConsoleNews>
                <ConsoleText weight="700" tone="red">
                  点击重试
                </ConsoleText>
              </Touch>
            ) : (
              <Waiting text={state.step === 'loading' ? '正在生成授权码…' : '客户已确认，正在读取档案…'} />
            )}
          </View>
        )}
        <ConsoleText size="detail" tone="sub" style={styles.words}>
          客户扫码后，需在手机上逐项确认授权范围，镜面才能读取对应数据。
        </ConsoleText>
      </View>
    </Card>
  );
}

type LiveCodeProps = { ticket: VirozaAuthTicket; onRenew: () => void };

/** The countdown is for the eye: the service alone decides when the code has expired. */
function LiveCode({ ticket: { ticket, qr, expiresAt }, onRenew }: LiveCodeProps) {
  // The ticking clock lives in this component rather than in `GrantCode`, so a tick renders the
  // code and its facts again but not the card around them.
  const now = useNow(1000);
  // Rounded up, so 12,400 ms left reads as 13 and the last part of a second still as 1; zero
  // appears only once `expiresAt` is reached. The lower bound keeps the count from going negative
  // after that.
  const secondsLeft = Math.max(0, Math.ceil((expiresAt - now.getTime()) / 1000));
  // The prefix has to go before the cut, or each prefixed ticket would show the same six letters:
  // `clmirror:v1:ab12cd34` gives `AB12CD`. A ticket without the prefix is cut as it stands.
  const pairingCode = ticket
    .replace(/^clmirror:v1:/i, '')
    .slice(0, 6)
    .toUpperCase();
  // The pill is green down to 21 seconds and red from 20 on. At zero the refresh overlay covers
  // the code until staff renew it or the hook moves to another step.
  return (
    <>
      <View style={styles.paper}>
        <View accessible role="img" aria-label="授权二维码">
          <QRCode value={qr} size={CODE_SIZE} color={PAINT.ink} backgroundColor={WHITE} />
        </View>
        {secondsLeft === 0 && (
          <Touch onPress={onRenew} style={[StyleSheet.absoluteFill, styles.expired]}>
            <Icon name="refresh" size={34} color={MK.purple} />
            <ConsoleText weight="700">已过期，点击刷新</ConsoleText>
          </Touch>
        )}
      </View>
      <View style={styles.facts}>
        <Pill icon="time-outline" tone={secondsLeft > 20 ? 'green' : 'red'} text={`${secondsLeft}s 后失效`} />
        <Pill tone="mute" text={`配对码 ${pairingCode}`} />
      </View>
    </>
  );
}

const CODE_SIZE = 160 * REACH;
/**
 * The code plus the paper's padding of 14 on either side, which makes 188 before scaling. `place`
 * takes it as its least height, so the waiting and error views are no lower than the paper; change
 * the padding and this sum together.
 */
const PAPER_SIZE = CODE_SIZE + 28 * REACH;

/**
 * `overflow: 'hidden'` on `paper` clips the overlay, which fills it absolutely, to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: 14 * REACH },
  words: { textAlign: 'center' },
  place: { minHeight: PAPER_SIZE, justifyContent: 'center' },
  failed: { gap: 8 * REACH, padding: 20 * REACH, borderRadius: 18 * REACH, backgroundColor: MK.redSoft },
  paper: {
    width: PAPER_SIZE,
    padding: 14 * REACH,
    borderRadius: 18 * REACH,
    backgroundColor: MK.white,
    overflow: 'hidden',
  },
  expired: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8 * REACH,
    backgroundColor: hexToRgba(PAINT.midnight, 0.92),
  },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 10 * REACH },
});
