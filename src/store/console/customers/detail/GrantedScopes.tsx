import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';
import { useNow } from '@/store/kit/useNow';

import { AUTH_SCOPES } from '../grant/authScopes';
import { SideNote } from './SideNote';

const DAY_MS = 86_400_000;

/** What the customer lets the store read, and for how much longer. */
export function GrantedScopes({
  scopes = [],
  authExpireAt,
}: Pick<VirozaCustomer, 'scopes' | 'authExpireAt'>) {
  const now = useNow().getTime();
  const daysLeft = authExpireAt && Math.max(0, Math.ceil((authExpireAt - now) / DAY_MS));
  return (
    <Card tone="green">
      <View style={styles.head}>
        <ConsoleText size={15} weight="700" style={styles.title}>
          已授权范围
        </ConsoleText>
        {daysLeft !== undefined && <SideNote>{`${daysLeft} 天后到期`}</SideNote>}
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
