/*
 * Shows what was run through a connector and what came of it, in two cards that read the same list
 * of traces. ConnectorTraces draws the runs themselves and, for those that await a return, offers
 * buttons by which the reader says what happened. ConnectorReturns picks out the results and
 * counts the purchases that are still unmarked. Both ask isGranted, so what concerns orders and
 * carts appears only under its scope. Neither sorts the traces: they are shown in the order given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import type { Palette } from '@/core/theme/palettes';
import { momentInFigures } from '@/i18n/dayInFigures';
import { labelled } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { CardTitle } from '../centre/connectorParts';
import type { Connector } from '../connectors/connectorCatalogue';
import { awaitsReturn, type ConnectorTrace, type ConnectorTraceStatus } from '../connectors/connectorTraces';

/**
 * The tone is a key of the palette and not a colour, so it is looked up in whichever palette is in
 * use.
 */
type StatusStyle = { label: string; tone: keyof Palette; icon: IconName };

/**
 * The Record type demands an entry for each status, so a newly added status fails to compile until
 * it has a label, a tone and an icon. The labels are translated where they are drawn.
 */
export const TRACE_STATUS_STYLE: Record<ConnectorTraceStatus, StatusStyle> = zh({
  launched: { label: '已跳转 APP', tone: 'safe', icon: 'open-outline' },
  web: { label: '已打开网页版', tone: 'primary', icon: 'globe-outline' },
  'no-app': { label: '未能打开', tone: 'danger', icon: 'alert-circle-outline' },
  denied: { label: '未授权', tone: 'dim', icon: 'lock-closed-outline' },
  done: { label: '已完成', tone: 'safe', icon: 'checkmark-circle' },
  failed: { label: '失败', tone: 'danger', icon: 'close-circle-outline' },
});

/**
 * Limits the rows, not the count in the heading: with 12 traces the heading says 12 and the first
 * 8 are drawn.
 */
const MOST_SHOWN = 8;
/**
 * The same kind of limit for the results, taken after traces without a result have been dropped.
 */
const MOST_RETURNS = 6;

type ConnectorTracesProps = {
  connector: Connector;
  traces: readonly ConnectorTrace[];
  isGranted: (scope: string) => boolean;
  /**
   * Without a note the trace is marked as ordered; the cart button passes one to say that things
   * were merely put in the cart.
   */
  onConfirm: (traceId: string, note?: string) => Promise<void>;
};

/** What was done through the connector, and what came of it. */
export function ConnectorTraces({ connector, traces, isGranted, onConfirm }: ConnectorTracesProps) {
  // The two buttons hang on separate scopes, 'order-return' and 'cart', so a trace may offer both,
  // one or none. They are handed to Trace as children, which keeps the row itself free of any
  // knowledge of confirming.
  const { t } = useSettings();
  return (
    <Pane>
      <View style={styles.line}>
        <CardTitle>{t('执行留痕')}</CardTitle>
        <Text size="detail" tone="sub">
          {traces.length}
        </Text>
      </View>
      {traces.length === 0 && (
        <View style={styles.none}>
          <Icon name="time-outline" size={24} tone="dim" />
          <Text size="detail" tone="sub" style={styles.centred}>
            {t('暂无执行记录。授权后，可以从「当前状态」「音乐疗愈」或这里打开它。')}
          </Text>
        </View>
      )}
      {traces.slice(0, MOST_SHOWN).map((trace) => (
        <Trace key={trace.id} connector={connector} trace={trace}>
          {awaitsReturn(trace) && (
            <View style={styles.confirm}>
              {isGranted('order-return') && (
                <Button kind="quiet" label={t('我已下单')} onPress={() => onConfirm(trace.id)} />
              )}
              {isGranted('cart') && (
                <Button
                  kind="quiet"
                  label={t('只加购了')}
                  onPress={() => onConfirm(trace.id, t('你标记为已加购'))}
                />
              )}
            </View>
          )}
        </Trace>
      ))}
    </Pane>
  );
}

type TraceProps = { connector: Connector; trace: ConnectorTrace; children: ReactNode };

/**
 * Draws one run: its title and time, its status, the page it was started from and, where there is
 * one, the result. The children come last, below all of these.
 */
function Trace({ connector, trace, children }: TraceProps) {
  const { t } = useSettings();
  const { actionKey, keyword, status, at, source, returned, localNote } = trace;
  const { label, tone, icon } = TRACE_STATUS_STYLE[status];
  // May find nothing if the connector has no action with that key. The title then still has
  // something to show: it takes the keyword first, then the action's label, and the bare key as a
  // last resort.
  const action = connector.actions.find(({ key }) => key === actionKey);
  // The local note is shown for failed runs alone; under any other status it stays unseen even
  // when there is one.
  return (
    <View style={styles.trace}>
      <Icon name={icon} size={18} tone={tone} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text size="body" weight="600" numberOfLines={1} style={styles.words}>
            {t(keyword || (action?.label ?? actionKey))}
          </Text>
          <Text size="note" tone="sub">
            {momentInFigures(new Date(at))}
          </Text>
        </View>
        <Text size="note" weight="600" tone={tone}>
          {t(label)}
        </Text>
        <Text size="note" tone="sub" numberOfLines={1}>
          {labelled(t, t('触发页面'), source)}
        </Text>
        {status === 'failed' && !!localNote && (
          <Text size="note" tone="sub" numberOfLines={2}>
            {t(localNote)}
          </Text>
        )}
        {returned && (
          <Text size="note" tone="safe" numberOfLines={2}>
            {labelled(t, t('结果'), returned.summary)}
          </Text>
        )}
        {children}
      </View>
    </View>
  );
}

/** What has come back from elsewhere. */
export function ConnectorReturns({
  traces,
  isGranted,
}: Omit<ConnectorTracesProps, 'connector' | 'onConfirm'>) {
  const { t } = useSettings();
  // Counts over the whole list, including traces beyond the rows drawn above. Without the scope it
  // is 0 and the reminder disappears, since the button for marking an order is not offered either.
  const orders = isGranted('order-return') ? traces.filter(awaitsReturn).length : 0;
  // Filters and reshapes in one pass: a trace without a result adds an empty list, which flatMap
  // drops. The time is that of the result, or that of the run if the result carries none.
  const returns = traces.flatMap(({ id, at, returned }) =>
    returned ? [{ id, summary: returned.summary, at: returned.at || at }] : [],
  );
  return (
    <Pane>
      <CardTitle>{t('执行结果')}</CardTitle>
      <Text size="detail" tone="sub">
        {t(
          '提醒和搭配的结果会出现在这里。在购物、音乐和视频 APP 里做了什么，澄岚读不到；下了单，可以自己标一下。',
        )}
      </Text>
      {orders > 0 && (
        <Text size="detail" weight="600" tone="primaryDeep">
          {tpl(t, '{n} 次购物还没标记是否下单', { n: orders })}
        </Text>
      )}
      {returns.length === 0 && (
        <Text size="detail" tone="sub">
          {t('还没有结果')}
        </Text>
      )}
      {returns.slice(0, MOST_RETURNS).map(({ id, at, summary }) => (
        <View key={id} style={styles.return}>
          <Icon name="checkmark-done" size={18} tone="safe" />
          <Text size="detail" style={styles.words}>
            {summary}
          </Text>
          <Text size="note" tone="sub">
            {momentInFigures(new Date(at))}
          </Text>
        </View>
      ))}
    </Pane>
  );
}

/**
 * In a row, words takes the width that is left, which keeps the time at the end of the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  none: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  centred: { textAlign: 'center' },
  trace: { flexDirection: 'row', gap: 12 },
  return: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  confirm: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
});
