import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';

import { money } from '../parts/money';
import { ProductCover } from '../parts/ProductCover';
import type { OrderStatus, ShopOrder } from '../shopApi';
import type { OrderActions } from './useOrderActions';

const GREY = PAINT.grey;
const STATUS_COLORS: Record<OrderStatus, string> = {
  pending_pay: PAINT.vermilion,
  paid: PAINT.honey,
  shipped: PAINT.blue,
  completed: PAINT.emerald,
  cancelled: GREY,
};
/** Only the customer service can take these back. */
const SENT = ['shipped', 'completed'];
/** The service decides about all others. */
const PAST_CANCELLING = [...SENT, 'cancelled'];

type OrderCardProps = { order: ShopOrder; isBusy: boolean; actions: OrderActions };

export function OrderCard({ order, isBusy, actions }: OrderCardProps) {
  const { palette, t } = useSettings();
  const {
    order_no: number,
    status,
    status_text: statusText,
    items = [],
    payable,
    created_at: day = '',
  } = order;
  const color = Object.hasOwn(STATUS_COLORS, status) ? STATUS_COLORS[status as OrderStatus] : GREY;
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.row}>
        <Text size="note" tone="sub" numberOfLines={1} style={styles.fill}>
          {`${t('订单号')} ${number}`}
        </Text>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text size="detail" weight="700" color={color}>
          {t(statusText || status)}
        </Text>
      </View>
      {items.map(({ id, product_name: name, cover, spec, price, quantity = 1 }) => (
        <View key={id} style={styles.row}>
          <ProductCover uri={cover} style={styles.cover} />
          <View style={styles.fill}>
            <Text size="body" weight="600" numberOfLines={2}>
              {name}
            </Text>
            {!!spec && (
              <Text size="note" tone="sub">
                {spec}
              </Text>
            )}
          </View>
          <View style={styles.end}>
            <Text size="body" weight="600">
              {money(price)}
            </Text>
            <Text size="note" tone="sub">
              ×{quantity}
            </Text>
          </View>
        </View>
      ))}
      <View style={[styles.row, styles.sum, { borderColor: palette.border }]}>
        <Text size="note" tone="sub" style={styles.fill}>
          {day.slice(0, 10)}
        </Text>
        <Text size="detail" tone="sub">
          {t('合计')}
        </Text>
        <Text size="heading" weight="700">
          {money(payable)}
        </Text>
      </View>
      <View style={styles.actions}>
        {SENT.includes(status) && <Action label={t('联系客服')} isQuiet onPress={actions.openService} />}
        {!PAST_CANCELLING.includes(status) && (
          <Action label={t('取消订单')} isQuiet onPress={() => actions.askCancel(order)} />
        )}
        {status === 'pending_pay' && (
          <Action
            label={t(isBusy ? '处理中…' : '去支付')}
            disabled={isBusy}
            onPress={() => actions.askPay(order)}
          />
        )}
        {status === 'shipped' && (
          <Action
            label={t(isBusy ? '处理中…' : '确认收货')}
            disabled={isBusy}
            onPress={() => actions.confirm(order)}
          />
        )}
      </View>
    </View>
  );
}

type ActionProps = { label: string; isQuiet?: boolean; disabled?: boolean; onPress: () => void };

function Action({ label, isQuiet, disabled, onPress }: ActionProps) {
  const { palette } = useSettings();
  return (
    <Touch disabled={disabled} onPress={onPress} style={styles.surface}>
      <View
        style={[
          styles.action,
          { borderColor: isQuiet ? palette.dim : palette.primary },
          !isQuiet && { backgroundColor: palette.primaryLight },
        ]}
      >
        <Text size="detail" weight="600" tone={isQuiet ? 'sub' : 'primaryDeep'}>
          {label}
        </Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 12, padding: 14, borderRadius: 20, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  cover: { width: 62, height: 62, borderRadius: 14 },
  end: { alignItems: 'flex-end' },
  sum: { paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8 },
  surface: { minHeight: 44, justifyContent: 'center' },
  action: { paddingVertical: 6, paddingHorizontal: 14, borderRadius: 17, borderWidth: 1 },
});
