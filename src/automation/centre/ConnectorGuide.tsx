import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { breakInEqualShares } from '@/core/screen/text/longWords';
import { Touch } from '@/core/screen/Touch';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { ConnectorTrace } from '../connectors/connectorTraces';
import { useOpenKinds } from '../useOpenKinds';
import { CardTitle } from './connectorParts';

/** The way of a task, from the plan to what comes back. */
export const CONNECTOR_CHAIN_STEPS: readonly string[] = zh([
  '方案 Agent 产出任务',
  '编排 Agent 派发',
  '授权中心校验',
  '调用连接器',
  '打开 APP，留下记录',
]);

export const CONNECTOR_PRINCIPLES: readonly string[] = zh([
  'OAuth 最小授权',
  '逐项能力勾选',
  '一键解绑',
  '跨端执行留痕',
]);

/** What it is good for to let the assistant into other apps, and what is still awaited from them. */
export function ConnectorGuide({ awaited }: { awaited: readonly ConnectorTrace[] }) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const isOpen = useOpenKinds();
  return (
    <Pane>
      <CardTitle>{t('授权后能做什么')}</CardTitle>
      {isOpen('ecommerce') && (
        <Text size="detail" tone="sub">
          {t(
            '授权后，澄岚可以替你打开这些 APP：去电商找食材香品，去音乐 APP 听五音疗疾，去抖音 / 小红书 / B站 跟练。你在那里做了什么，澄岚读不到。',
          )}
        </Text>
      )}
      <Chain />
      <View style={styles.chips}>
        {CONNECTOR_PRINCIPLES.map((principle) => (
          <View key={principle} style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
            <Text size="note" tone="primaryDeep">
              {t(principle)}
            </Text>
          </View>
        ))}
      </View>
      {awaited.length > 0 && (
        <Touch
          onPress={router.to('/connector-detail', { key: awaited[0].connectorKey })}
          style={[styles.awaited, { backgroundColor: palette.primaryLight }]}
        >
          <Icon name="sync-outline" size={18} tone="primaryDeep" />
          <Text size="detail" weight="600" tone="primaryDeep" style={styles.words}>
            {tpl(t, '有 {n} 次购物还没标记是否下单，点击查看', { n: awaited.length })}
          </Text>
          <Icon name="chevron-forward" size={16} tone="primaryDeep" />
        </Touch>
      )}
    </Pane>
  );
}

/** More letters of the smallest type have room. */
const SMALL = 0.75;

/** Below one another where the words would break side by side. */
function Chain() {
  const { t, palette, fontScale } = useSettings();
  const isWordy = breakInEqualShares(CONNECTOR_CHAIN_STEPS.map(t), fontScale * SMALL);
  const last = CONNECTOR_CHAIN_STEPS.length - 1;
  const line = (isThere: boolean) =>
    !isWordy && <View style={[styles.line, isThere && { backgroundColor: palette.border }]} />;
  return (
    <View style={isWordy ? styles.list : styles.chain}>
      {CONNECTOR_CHAIN_STEPS.map((step, index) => (
        <View key={step} style={isWordy ? styles.listed : styles.step}>
          <View style={styles.rail}>
            {line(index > 0)}
            <View
              style={[
                styles.dot,
                { backgroundColor: index === last ? fillOf(palette.primary) : palette.primaryLight },
              ]}
            >
              <Text size="mark" weight="700" tone="primaryDeep" style={index === last && styles.lastNumber}>
                {index + 1}
              </Text>
            </View>
            {line(index < last)}
          </View>
          <Text size="mark" tone="sub" style={!isWordy && styles.stepName}>
            {t(step)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chain: { flexDirection: 'row', marginHorizontal: -8 },
  step: { flex: 1, gap: 6 },
  list: { gap: 8 },
  listed: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  rail: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1.5 },
  dot: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  lastNumber: { color: WHITE },
  stepName: { textAlign: 'center', paddingHorizontal: 2 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 },
  awaited: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 14,
  },
  words: { flex: 1 },
});
