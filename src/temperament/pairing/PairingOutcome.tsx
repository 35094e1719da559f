/*
 * Presents the rating of two types: score and relation first, then the description, newly unlocked
 * figures, advice and a comparison by dimension. The relation selects the icon and colour of the
 * head, and each dimension's verdict selects the colour of its own badge. Everything is drawn from
 * props, without local state. Parts without content are left out, and the two links lead to the
 * figure collection and to the page of type B.
 */
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { FillBar } from '@/core/chart/FillBar';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { PAINT } from '@/core/theme/paints';
import { zh } from '@/i18n/zh';
import { tpl } from '@/i18n/tpl';
import { labelled } from '@/i18n/joined';

import { tintColor } from '../poster/posterColors';

import { OTHER_RELATION, PAIRING_RELATION_STYLES, type PairingResult } from './pairingApi';

type PairingOutcomeProps = {
  result: PairingResult;
  /** New figures, in words. */ unlocked: string;
  /**
   * The user's own type. The button to the details of type B is hidden when B is that same type.
   */
  selfCode: string;
};

/** How two types get on. */
export function PairingOutcome({ result, unlocked, selfCode }: PairingOutcomeProps) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  // dimensions may be absent from a result; the empty default lets the length check below hide the
  // section. Advice lines serve as their own React keys, so they need to differ from one another
  // within a result.
  const { score, relation, a, b, official, desc, advice, dimensions = [] } = result;
  // Looked up by the untranslated relation, with a general style for one that the table doesn't
  // know. The badge background appends 33 to the colour, about 20% opacity, while the text uses
  // the colour as adapted by tintColor.
  const { icon, color } = entryIn(PAIRING_RELATION_STYLES, relation) ?? OTHER_RELATION;
  return (
    <View style={[styles.outcome, { borderTopColor: palette.border }]}>
      <View style={styles.head}>
        <Text size="figure" weight="800" style={{ color: tintColor(color) }}>
          {score}
        </Text>
        <View style={[styles.badge, { backgroundColor: `${color}33` }]}>
          <Icon name={icon} size={16} color={tintColor(color)} />
          <Text size="body" weight="700" style={{ color: tintColor(color) }}>
            {t(relation)}
          </Text>
        </View>
        <Text weight="700">{`${t(a.code)} × ${t(b.code)}`}</Text>
        {official && (
          <Text size="note" style={{ color: PAINT.straw }}>
            {t('命中《澄岚》官方配对表')}
          </Text>
        )}
      </View>
      <Text tone="sub">{desc}</Text>
      {!!unlocked && (
        <View style={[styles.gift, { backgroundColor: palette.primaryLight }]}>
          <Icon name="gift-outline" color={PAINT.straw} />
          <Text size="detail" style={styles.words}>
            {unlocked}
          </Text>
          <TextLink label={t('去图鉴')} size="detail" onPress={router.to('/favorites', { tab: 'avatar' })} />
        </View>
      )}
      {advice.map((line) => (
        <View key={line} style={styles.line}>
          <Icon name="checkmark-circle" size={16} color={PAINT.celadon} />
          <Text size="body" style={styles.words}>
            {line}
          </Text>
        </View>
      ))}
      {dimensions.length > 0 && <Dimensions {...{ a, b, dimensions }} />}
      {b.code !== selfCode && (
        <Button
          kind="quiet"
          label={tpl(t, '查看「{name}」的气质详情', { name: t(`${b.code}·${b.name}`) })}
          onPress={router.to('/five-elements-temperament', { code: b.code })}
        />
      )}
    </View>
  );
}

/**
 * Keyed by the verdict as the result delivers it, so the lookup must come before translation.
 */
const VERDICTS: Record<string, string | undefined> = zh({ 同频: PAINT.celadon, 互补: PAINT.straw });
/**
 * Used for every verdict that isn't in the table above.
 */
const APART = PAINT.coral;

/**
 * Required removes the optional mark from dimensions: the caller has already replaced a missing
 * list and passes only one with entries.
 */
type DimensionsProps = Pick<PairingResult, 'a' | 'b'> & Required<Pick<PairingResult, 'dimensions'>>;

/**
 * Compares the two sides per dimension. The legend gives the code of 甲 and 乙 in their type
 * colours, and the bars below repeat those colours in the same order, which is how a reader tells
 * whose bar is whose.
 */
function Dimensions({ a, b, dimensions }: DimensionsProps) {
  const { t } = useSettings();
  return (
    <View style={styles.dimensions}>
      <Text weight="700">{t('双方各维度详细分析')}</Text>
      <View style={styles.legend}>
        <Text size="detail" weight="600" style={{ color: tintColor(a.colorHex) }}>
          {tpl(t, '{code}（甲）', { code: t(a.code) })}
        </Text>
        <Text size="detail" weight="600" style={{ color: tintColor(b.colorHex) }}>
          {tpl(t, '{code}（乙）', { code: t(b.code) })}
        </Text>
      </View>
      {dimensions.map(({ label, verdict, a: one, b: other, note, weakerNote }) => {
        // Inside this callback a and b are still the two type cards, which supply the bar colours.
        // The dimension's own a and b are numbers and are renamed one and other to avoid shadowing
        // them.
        const color = entryIn(VERDICTS, verdict) ?? APART;
        return (
          <View key={label} style={styles.dimension}>
            <View style={styles.line}>
              <Text size="body" weight="600" style={styles.words}>
                {t(label)}
              </Text>
              <Text
                size="note"
                weight="700"
                style={[styles.verdict, { color, backgroundColor: `${color}26` }]}
              >
                {t(verdict)}
              </Text>
            </View>
            <SideBar value={one} color={a.colorHex} />
            <SideBar value={other} color={b.colorHex} />
            <Text size="detail" tone="sub">
              {note}
            </Text>
            {!!weakerNote && (
              <Text size="detail" tone="sub">
                {labelled(t, t('弱侧提醒'), weakerNote)}
              </Text>
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * One side's value as a bar with its number beside it; the value is handed to the bar directly as
 * a percentage.
 */
function SideBar({ value, color }: { value: number; color: string }) {
  const { palette } = useSettings();
  return (
    <View style={styles.line}>
      <FillBar percent={value} color={color} track={palette.border} style={styles.track} />
      <Text size="note" weight="600" tone="sub" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The fixed width of value gives the flexible tracks equal length, so the two bars of a dimension
 * can be compared by eye whether the number has one digit or two.
 */
const styles = StyleSheet.create({
  outcome: { gap: 12, marginTop: 6, paddingTop: 14, borderTopWidth: StyleSheet.hairlineWidth },
  head: { alignItems: 'center', gap: 6 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderRadius: 16,
  },
  gift: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 14 },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dimensions: { gap: 14, marginTop: 4 },
  legend: { flexDirection: 'row', gap: 16 },
  dimension: { gap: 5 },
  verdict: { paddingHorizontal: 9, paddingVertical: 2, borderRadius: 9, overflow: 'hidden' },
  track: { flex: 1 },
  value: { width: 26, textAlign: 'right' },
});
