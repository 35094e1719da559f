/*
 * Lists the known people in a sheet and reports the type card of the one tapped. The side prop
 * both opens the sheet and picks its title, and the component keeps no state of its own. Picking
 * doesn't close it: the parent does that by clearing side.
 */
import { StyleSheet, View } from 'react-native';

import { OneOf } from '@/core/form/OneOf';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { codeWithTitle } from '@/persona/typeCaption';

import type { RealArchive, TemperamentTypeCard } from './pairingApi';

type ArchivePickerProps = {
  /** For which side somebody is chosen; closed without one. */
  side?: 'a' | 'b';
  /**
   * Expected to include the user's own archive, so fewer than two means there is nobody else to
   * pair with and the hint to add a friend appears.
   */
  archives: readonly RealArchive[];
  /**
   * Compared with each archive by type code, because a pick yields a card and not a person.
   */
  chosen?: TemperamentTypeCard;
  onPick: (card: TemperamentTypeCard) => void;
  onClose: () => void;
};

/** Chooses among the people whose type is known. */
export function ArchivePicker({ side, archives, chosen, onPick, onClose }: ArchivePickerProps) {
  const { t } = useSettings();
  return (
    <Sheet open={!!side} title={side === 'b' ? t('选择型格乙') : t('选择型格甲')} onClose={onClose}>
      <Text size="detail" tone="sub">
        {t('只能选择真实档案：本人，以及已添加的好友 / 家人档案')}
      </Text>
      <OneOf label={t('配对档案')}>
        {archives.map((archive) => (
          <ArchiveRow
            key={archive.id}
            archive={archive}
            isChosen={archive.card.code === chosen?.code}
            onPress={() => onPick(archive.card)}
          />
        ))}
      </OneOf>
      {archives.length < 2 && (
        <Text size="detail" tone="sub">
          {t('想配对方？先添加好友 / 家人的档案（下方「邀请好友」）')}
        </Text>
      )}
    </Sheet>
  );
}

type ArchiveRowProps = { archive: RealArchive; isChosen: boolean; onPress: () => void };

function ArchiveRow({ archive: { card, owner, isSelf }, isChosen, onPress }: ArchiveRowProps) {
  // The type's own colour marks the chosen row in border, tint and check mark; other rows keep the
  // neutral border.
  const { t, palette } = useSettings();
  // colorHex has to be a six-digit hex colour, since the row's tint appends two alpha digits:
  // #336699 becomes #33669922, about 13% opaque.
  const { colorHex, code, name, title } = card;
  return (
    <Touch
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        styles.row,
        { borderColor: isChosen ? colorHex : palette.border },
        isChosen && { backgroundColor: `${colorHex}22` },
      ]}
    >
      <View style={[styles.dot, { backgroundColor: colorHex }]} />
      <View style={styles.words}>
        <Text weight="600">{isSelf ? `${owner} · ${t('本人')}` : owner}</Text>
        <Text size="detail" tone="sub">
          {codeWithTitle(t, { code, name, title })}
        </Text>
      </View>
      {isChosen && <Icon name="checkmark-circle" color={colorHex} />}
    </Touch>
  );
}

/**
 * The text column takes the free width, which pushes the check mark to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 62,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 16,
    borderWidth: 1,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
  words: { flex: 1 },
});
