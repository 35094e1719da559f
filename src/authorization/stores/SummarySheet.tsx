import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { apart } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { scopeLabels } from '../grants/grants';
import type { AuthorizedSummary } from './authorizedSummary';

type SummarySheetProps = { summary: AuthorizedSummary | undefined; onClose: () => void };

/** What the store sees, before the user's own eyes. */
export function SummarySheet({ summary, onClose }: SummarySheetProps) {
  const { t } = useSettings();
  return (
    <Sheet
      open={!!summary}
      title={tpl(t, '{store}可见摘要', { store: summary?.storeName ?? '' })}
      onClose={onClose}
    >
      {summary && <Summary summary={summary} />}
      <Text size="note" tone="sub">
        {t('本预览与门店端所见一致；生产环境由连接器经授权通道同步。')}
      </Text>
    </Sheet>
  );
}

function Summary({ summary }: { summary: AuthorizedSummary }) {
  const { t } = useSettings();
  const { scopes, wuxing, wangzhen, tizheng } = summary;
  const labels = apart(t, scopeLabels('store', scopes).map(t));
  return (
    <>
      <Text size="body">{tpl(t, '授权范围：{scopes}', { scopes: labels || t('无') })}</Text>
      {wuxing && (
        <Block
          title={t('五行气质 / 体质摘要')}
          text={`${t(wuxing.temperament)} · ${t(wuxing.constitution)}`}
        />
      )}
      {wangzhen && (
        <Block title={t('望诊结论摘要')} text={wangzhen.conclusion}>
          <Text size="note" tone="sub">
            {wangzhen.date}
          </Text>
        </Block>
      )}
      {tizheng && (
        <Block
          title={t('体征趋势（曜衡戒指）')}
          text={tpl(t, '静息心率 {hr} bpm · HRV {hrv} ms · 血氧 {spo2}%', {
            hr: tizheng.restingHr ?? '—',
            hrv: tizheng.hrv ?? '—',
            spo2: tizheng.spo2 ?? '—',
          })}
        />
      )}
      {!scopes.includes('yuanwen') && (
        <Text size="detail" tone="sub">
          {t('原始影像未授权，门店不可见。')}
        </Text>
      )}
      {!wuxing && !wangzhen && !tizheng && (
        <Text size="body" tone="sub">
          {t('授权范围内的数据尚未生成（如尚未完成气质测评或最近无望诊记录）。')}
        </Text>
      )}
    </>
  );
}

type BlockProps = { title: string; text: string; children?: React.ReactNode };

const Block = ({ title, text, children }: BlockProps) => (
  <View style={styles.block}>
    <Text size="detail" weight="700" tone="primaryDeep">
      {title}
    </Text>
    <Text size="body">{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ block: { gap: 2 } });
