/*
 * Sums up the blend that was just mixed, with its oils, carrier and cautions, and offers to save
 * it. It keeps no state: CustomBlender tells it whether the blend is saved and what a press on the
 * button does.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { MadeBlend } from './aromaRecords';
import { OilCaution } from './OilCaution';

/**
 * onSave opens the sheet for a name and does not save by itself, so isSaved turns true later, once
 * that sheet has reported back. The button is then disabled, which keeps the same result from
 * being saved twice from here.
 */
type BlenderResultProps = { made: MadeBlend; isSaved: boolean; onSave: () => void };

/** What the blender has made last. */
export function BlenderResult({ made: { blend, purpose }, isSaved, onSave }: BlenderResultProps) {
  const { t, palette } = useSettings();
  // Two oils with 2 and 3 drops read 薰衣草2滴、乳香3滴. The separator goes through t as well, so each
  // language can have its own.
  const oils = blend.oils.map(({ name, drops }) => t(name) + tpl(t, '{n}滴', { n: drops })).join(t('、'));
  return (
    <View style={[styles.box, { backgroundColor: palette.primaryLight }]}>
      <View style={styles.head}>
        <Icon name="flask" size={20} tone="primaryDeep" />
        <Announced weight="700">{blend.name}</Announced>
        <TintedBadge>{purpose.label}</TintedBadge>
      </View>
      <Text size="detail">{blend.narrative}</Text>
      <Text size="note" tone="sub">
        {`${oils} · ${tpl(t, '基底{oil}', { oil: t(blend.baseOil) })}`}
      </Text>
      {blend.cautions.map((caution) => (
        <OilCaution key={caution}>{caution}</OilCaution>
      ))}
      <Button
        kind="quiet"
        icon={isSaved ? 'checkmark-circle' : 'bookmark-outline'}
        label={isSaved ? t('已保存到我的香方') : t('保存到我的香方')}
        disabled={isSaved}
        onPress={onSave}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 14, borderRadius: 16 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
