/*
 * The frames that hold the page's content: a heading for a part of the page, a plain card, a card
 * that unfolds, and a dialog for explanations. All take ready-made titles, and the first three
 * share one head of icon tile and title, tinted by the caller's accent. Only FoldingCard keeps
 * state of its own; the dialog is opened and closed by whoever renders it.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Dialog } from '@/core/screen/Dialog';
import { Icon, type IconName } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

/**
 * accent must be a six-digit hex colour, as IconTile builds a lighter shade from it by appending
 * digits.
 */
type HeadProps = { icon: IconName; title: string; accent: string };

/**
 * The ground is the icon's own colour at about a tenth of its strength: 1A is 26 of 255, so
 * '#7954FF' becomes '#7954FF1A'.
 */
const IconTile = ({ icon, accent }: Pick<HeadProps, 'icon' | 'accent'>) => (
  <View style={[styles.tile, { backgroundColor: `${accent}1A` }]}>
    <Icon name={icon} size={16} color={accent} />
  </View>
);

/** Opens a part of the page. */
export function SectionHeader({ icon, title, accent }: HeadProps) {
  const { palette } = useSettings();
  return (
    <View style={styles.section}>
      <IconTile icon={icon} accent={accent} />
      <Text role="heading" size="heading" weight="700">
        {title}
      </Text>
      <View style={[styles.line, { backgroundColor: palette.border }]} />
    </View>
  );
}

type SectionCardProps = HeadProps & {
  /** Of its heading: most stand in a section. */
  level?: 2 | 3;
  children: ReactNode;
  /**
   * Applied last, so it can override the card's own padding, gap and background.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * level changes only what assistive technology is told, not the look. RadarCard passes 2 because
 * it stands as a heading of its own rank; other cards keep 3.
 */
export function SectionCard({ icon, title, accent, level = 3, children, style }: SectionCardProps) {
  const { palette } = useSettings();
  return (
    <View style={[styles.card, { backgroundColor: palette.card }, style]}>
      <View style={styles.head}>
        <IconTile icon={icon} accent={accent} />
        <Text role="heading" aria-level={level} weight="700" style={styles.grow}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

/**
 * Both hints are needed from the start, since each press swaps one for the other.
 */
type FoldingCardProps = HeadProps & { openHint: string; closeHint: string; children: ReactNode };

/** A card that shows what it holds once somebody asks. */
export function FoldingCard({ icon, title, accent, openHint, closeHint, children }: FoldingCardProps) {
  const { palette } = useSettings();
  // Starts closed, and the children are mounted only while it is open. Folding the card therefore
  // drops any state they hold, and unmounting the card itself forgets that it was open.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={[styles.card, { backgroundColor: palette.card }]}>
      <Touch aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={[styles.head, styles.fold]}>
        <IconTile icon={icon} accent={accent} />
        <Text weight="700" style={styles.grow}>
          {title}
        </Text>
        <Text size="detail" tone="sub">
          {isOpen ? closeHint : openHint}
        </Text>
      </Touch>
      {isOpen && children}
    </View>
  );
}

/**
 * The dialog's own closing and the close button both end in onClose, which must turn visible to
 * false; the modal keeps no copy of it.
 */
type InfoModalProps = { visible: boolean; title: string; onClose: () => void; children: ReactNode };

/** Explains something in the middle of the screen. */
export function InfoModal({ visible, title, onClose, children }: InfoModalProps) {
  const { t } = useSettings();
  return (
    <Dialog open={visible} label={title} onClose={onClose}>
      <View style={styles.head}>
        <Text role="heading" size="heading" weight="700" style={styles.grow}>
          {title}
        </Text>
        <IconButton icon="close" label={t('关闭')} onPress={onClose} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.body}>
        {children}
      </ScrollView>
    </Dialog>
  );
}

/**
 * The fold row is 44 high to be easy to press, but its -6 margins let it take up only 32, close to
 * the 30 of the tile in a plain head. In body, flexGrow 0 lets the dialog fit short text, and
 * beyond 420 the text scrolls.
 */
const styles = StyleSheet.create({
  grow: { flex: 1 },
  section: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
  line: { flex: 1, height: 1 },
  tile: { width: 30, height: 30, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 20,
    boxShadow: '0 4px 18px rgba(60, 40, 120, 0.06)',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fold: { minHeight: 44, marginVertical: -6 },
  body: { maxHeight: 420, flexGrow: 0 },
});
