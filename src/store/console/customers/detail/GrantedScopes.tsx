/*
 * Shows the state of a customer's grant: either a notice that it has ended, or the scopes with the
 * days that remain. Scopes that were not granted are listed too, in a muted tone, so staff see
 * what they cannot read.
 */
import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { hasGrantEnded } from '@/store/customers/archive/endedGrant';
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';
import { useNow } from '@/store/kit/useNow';

import { AUTH_SCOPES } from '../grant/authScopes';
import { SideNote } from './SideNote';

const DAY_MS = 86_400_000;

/** What the customer lets the store read, and for how much longer. */
export function GrantedScopes({ customer }: { customer: VirozaCustomer }) {
  // A record without scopes shows them all as not granted. Without an expiry time the countdown is
  // left out.
  const { scopes = [], authExpireAt } = customer;
  // One reading of the clock serves both the check for an ended grant and the countdown, so the
  // two cannot disagree. Days are rounded up: 36 hours left is 1.5 and reads 2, and the last
  // minutes still read 1.
  const now = useNow().getTime();
  if (hasGrantEnded(customer, now)) {
    return (
      <Card>
        <ConsoleText size="body" tone="sub">
          授权已结束，从 APP 档案读到的健康数据已从本机移除。请客户重新扫码授权，即可补回。
        </ConsoleText>
      </Card>
    );
  }
  return (
    <Card tone="green">
      <View style={styles.head}>
        <ConsoleText weight="700" style={styles.title}>
          已授权范围
        </ConsoleText>
        {authExpireAt && <SideNote>{`${Math.ceil((authExpireAt - now) / DAY_MS)} 天后到期`}</SideNote>}
      </View>
      <View style={styles.scopes}>
        {AUTH_SCOPES.map(({ key, label }) =>
          scopes.includes(key) ? (
            <Pill key={key} tone="green" icon="checkmark-circle-outline" text={label} />
          ) : (
            <Pill key={key} tone="mute" icon="close-circle-outline" text={label} />
          ),
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  scopes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 * REACH },
});
