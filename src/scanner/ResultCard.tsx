import { StyleSheet, View } from 'react-native';

import type { BodyFindings, ScanResult } from '@/core/images/recognise';
import { isWebAddress, openWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import { getResultIcon } from './resultWords';

type ResultCardProps = {
  result: ScanResult | undefined;
  onAsk: (result: ScanResult) => void;
  onClose: () => void;
};

/** What was recognised, and the way to talk about it. */
export function ResultCard({ result, onAsk, onClose }: ResultCardProps) {
  const { t } = useSettings();
  return (
    <Sheet
      open={!!result}
      title={result?.name || result?.category || t('识别结果')}
      icon={getResultIcon(result?.category)}
      onClose={onClose}
      hasFoot
    >
      {result && (
        <>
          <SheetContent>
            <Text size="detail" weight="600" tone="primaryDeep">
              {[result.category, tpl(t, '置信度 {pct}%', { pct: result.confidence || 0 })]
                .filter(Boolean)
                .join(' · ')}
            </Text>
            {!!result.description && <Text selectable>{result.description}</Text>}
            {isWebAddress(result.description ?? '') && (
              <Button
                kind="quiet"
                icon="open-outline"
                label={t('打开链接')}
                onPress={() => openWebAddress(result.description!)}
              />
            )}
            {result.tcm ? (
              <Looked tcm={result.tcm} framing={result.framing} />
            ) : (
              <Marked title={t('详细信息')} icon="checkmark" items={result.details} />
            )}
          </SheetContent>
          <SheetFoot>
            <Button label={t('发给 AI 继续询问')} onPress={() => onAsk(result)} />
            <Button kind="quiet" label={t('继续扫描')} onPress={onClose} />
          </SheetFoot>
        </>
      )}
    </Sheet>
  );
}

function Looked({ tcm, framing }: { tcm: BodyFindings; framing: ScanResult['framing'] }) {
  const { palette, t } = useSettings();
  const { findings, syndromeDesc, advice, disclaimer } = tcm;
  return (
    <>
      {framing && <Framing {...framing} />}
      <Marked title={t('观察所见')} icon="checkmark" items={findings} />
      {!!syndromeDesc && (
        <View style={[styles.reason, { backgroundColor: palette.primaryLight }]}>
          <Text size="note" weight="600" tone="primaryDeep">
            {t('辨证依据')}
          </Text>
          <Text size="body">{syndromeDesc}</Text>
        </View>
      )}
      <Marked title={t('调养建议')} icon="leaf-outline" items={advice} />
      {!!disclaimer && (
        <Text size="mark" tone="sub">
          {t(disclaimer)}
        </Text>
      )}
    </>
  );
}

const FRAMING_ICONS = {
  near: 'add-circle-outline',
  far: 'remove-circle-outline',
  ok: 'checkmark-circle',
} as const;

function Framing({ distance = 'ok', tip = '' }: NonNullable<ScanResult['framing']>) {
  const { t } = useSettings();
  const isGood = distance === 'ok';
  return (
    <View
      style={[
        styles.framing,
        { backgroundColor: isGood ? hexToRgba(PAINT.emerald, 0.12) : hexToRgba(PAINT.rust, 0.12) },
      ]}
    >
      <Icon
        name={FRAMING_ICONS[distance] ?? FRAMING_ICONS.ok}
        size={18}
        color={isGood ? PAINT.emerald : PAINT.rust}
      />
      <Text size="detail" style={styles.words}>
        {t(tip)}
      </Text>
    </View>
  );
}

type MarkedProps = { title: string; icon: IconName; items?: readonly string[] };

function Marked({ title, icon, items = [] }: MarkedProps) {
  if (!items.length) return null;
  return (
    <View style={styles.list}>
      <Text role="heading" weight="700">
        {title}
      </Text>
      {items.map((item, index) => (
        <View key={index} style={styles.item}>
          <Icon name={icon} size={16} tone="primary" />
          <Text size="body" style={styles.words}>
            {item}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1 },
  reason: { gap: 4, padding: 14, borderRadius: 16 },
  framing: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 14 },
  list: { gap: 8 },
  item: { flexDirection: 'row', gap: 8 },
});
