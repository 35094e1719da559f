/*
 * Lets the user put two known types side by side, has the pair rated and shows the outcome below.
 * Saved friend profiles are loaded on mount and, joined with the catalogue, become the archives
 * that the picker offers. Chips and the picker set the two sides, while the dialog adds a friend
 * who then becomes side B. A run first fetches the rating, then tries to unlock figures for the
 * pair, and the outcome is shown in between so that it needn't wait for the second step.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf } from '@/core/requests/callServer';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { loadProfiles, removeFriendProfile, type AvatarProfile } from '@/persona/avatarUnlocks';
import { tpl } from '@/i18n/tpl';

import { tintColor } from '../poster/posterColors';

import { AddFriendDialog } from './AddFriendDialog';
import { ArchivePicker } from './ArchivePicker';
import {
  fetchPairing,
  realArchives,
  type PairingCatalog,
  type PairingResult,
  type TemperamentTypeCard,
} from './pairingApi';
import { PairingOutcome } from './PairingOutcome';
import { unlockPair } from './unlockPair';

type Side = 'a' | 'b';
/**
 * The rating, together with the words about newly unlocked figures.
 */
type Outcome = { result: PairingResult; unlocked: string };

/** Pairs any two people whose type is known. */
export function FreePairing({ catalog }: { catalog: PairingCatalog }) {
  const { t, resolvedLanguage } = useSettings();
  const [profiles, setProfiles] = useState<readonly AvatarProfile[]>([]);
  const [a, setA] = useState(catalog.self);
  // Stays undefined until somebody is chosen, which lets b follow the friends list meanwhile.
  const [chosenB, setB] = useState<TemperamentTypeCard>();
  // The side whose picker is open; undefined keeps the sheet closed.
  const [picking, setPicking] = useState<Side>();
  const [isAdding, setIsAdding] = useState(false);
  const [isMatching, setIsMatching] = useState(false);
  const [outcome, setOutcome] = useState<Outcome>();

  useEffect(() => {
    // Cleared on unmount, so profiles that arrive late are ignored.
    let isWanted = true;
    void loadProfiles().then((found) => isWanted && setProfiles(found));
    return () => {
      isWanted = false;
    };
  }, []);

  // Derived on each render, so a change to profiles reaches the picker and the default partner
  // without further syncing.
  const archives = realArchives(catalog, profiles, t('我的档案'));
  // Counts on the user's own archive being first in the list.
  const friends = archives.slice(1);
  // With no explicit choice the first friend stands in. With no friends either, b is undefined and
  // the start button is disabled.
  const b = chosenB ?? friends.at(0)?.card;
  // A profile stores only a type code. A code that the catalogue lacks falls back to the user's
  // own card, so a card is always returned.
  const cardOf = (code: string) => catalog.catalog.find((type) => type.code === code) ?? catalog.self;

  const choose = (side: Side, card: TemperamentTypeCard) => {
    if (side === 'a') setA(card);
    else setB(card);
    // The rating on display belonged to the previous pair.
    setOutcome(undefined);
  };
  // Runs after the dialog has saved a friend. The new friend is set as side B explicitly, since
  // the default would be the first friend in the list, and this happens before the reload so that
  // the side doesn't wait for storage.
  const added = async (profile: AvatarProfile) => {
    setIsAdding(false);
    choose('b', cardOf(profile.code));
    setProfiles(await loadProfiles());
  };
  const askToRemove = ({ id, name }: AvatarProfile) =>
    showAlert(t('移除'), tpl(t, '移除「{name}」的配对档案？', { name }), [
      { text: t('取消'), style: 'cancel' },
      {
        text: t('移除'),
        style: 'destructive',
        // The list that the removal yields replaces the state, so the chip and the archive
        // disappear together.
        onPress: async () => setProfiles(await removeFriendProfile(id)),
      },
    ]);
  const runMatch = async () => {
    // The check on b also narrows its type for the calls below; the one on isMatching stops a
    // second run from starting while one is under way.
    if (!b || isMatching) return;
    setIsMatching(true);
    setOutcome(undefined);
    // On failure the alert is shown and void turns the value into undefined, so the block below is
    // skipped and the busy state still ends.
    const result = await fetchPairing(a.code, b.code).catch(
      (error) => void showAlert(t('加载失败'), t(reasonOf(error, '请稍后重试'))),
    );
    if (result) {
      // Shows the rating at once, without unlock words. The second setOutcome repeats the same
      // result and adds them.
      setOutcome({ result, unlocked: '' });
      // The pair stands also where a figure could not be kept.
      const unlocked = await unlockPair(result, { t, language: resolvedLanguage }).catch(() => '');
      setOutcome({ result, unlocked });
    }
    // Reached after success and failure alike. The button stays busy through the unlocking too,
    // not just the fetch.
    setIsMatching(false);
  };

  return (
    <Plaque style={styles.panel}>
      <Text size="detail" weight="600" tone="sub">
        {t('配对档案')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        <ProfileChip icon="person" label={t('我的档案')} onPress={() => setA(catalog.self)} />
        {profiles.map((profile) => (
          <ProfileChip
            key={profile.id}
            label={`${profile.name} · ${t(profile.code)}`}
            onPress={() => choose('b', cardOf(profile.code))}
            onLongPress={() => askToRemove(profile)}
          />
        ))}
        <ProfileChip icon="add" label={t('邀请好友')} onPress={() => setIsAdding(true)} />
      </ScrollView>
      <Text size="note" tone="sub">
        {t('点选好友档案可直接设为型格乙，长按可移除')}
      </Text>
      <View style={styles.sides}>
        <PickChip card={a} placeholder={t('选择型格甲')} onPress={() => setPicking('a')} />
        <Icon name="flash" size={22} color={PAINT.straw} />
        <PickChip card={b} placeholder={t('选择型格乙')} onPress={() => setPicking('b')} />
      </View>
      {friends.length === 0 && (
        <View style={styles.hint}>
          <TextLink
            size="detail"
            label={t('还没有好友 / 家人档案，添加后才能做对比测算')}
            onPress={() => setIsAdding(true)}
          />
        </View>
      )}
      <Button icon="sparkles" label={t('开始测算')} disabled={!b} busy={isMatching} onPress={runMatch} />
      {outcome && <PairingOutcome {...outcome} selfCode={catalog.self.code} />}

      <ArchivePicker
        side={picking}
        archives={archives}
        chosen={picking === 'a' ? a : b}
        onPick={(card) => {
          // Narrows picking from optional to a Side, which choose requires. The sheet is closed
          // right after.
          if (picking) choose(picking, card);
          setPicking(undefined);
        }}
        onClose={() => setPicking(undefined)}
      />
      <AddFriendDialog
        open={isAdding}
        catalog={catalog.catalog}
        onAdded={added}
        onClose={() => setIsAdding(false)}
      />
    </Plaque>
  );
}

type ProfileChipProps = { icon?: IconName; label: string; onPress: () => void; onLongPress?: () => void };

/**
 * The press handlers are passed on as a group, so a chip without onLongPress, such as the one that
 * adds a friend, simply has no long press.
 */
function ProfileChip({ icon, label, ...touch }: ProfileChipProps) {
  const { palette } = useSettings();
  return (
    <Touch {...touch} style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
      {icon && <Icon name={icon} size={14} tone="primaryDeep" />}
      <Text size="detail" weight="600">
        {label}
      </Text>
    </Touch>
  );
}

type PickChipProps = { card?: TemperamentTypeCard; placeholder: string; onPress: () => void };

/** One side of a pair, or the place where it is chosen. */
export function PickChip({ card, placeholder, onPress }: PickChipProps) {
  const { t, palette } = useSettings();
  // Undefined without a card. It serves both as the visible second line and as part of the spoken
  // label, where the placeholder comes first to say which side this is.
  const kind = card && tpl(t, '{name} · {el}行', { name: t(card.name), el: t(card.element) });
  return (
    <Touch
      aria-label={card ? `${placeholder} ${t(card.code)} ${kind}` : placeholder}
      onPress={onPress}
      style={[
        styles.pick,
        { borderColor: card ? card.colorHex : palette.border },
        card && { backgroundColor: `${card.colorHex}26` },
      ]}
    >
      {card ? (
        <>
          <Text size="title" weight="800" style={{ color: tintColor(card.colorHex) }}>
            {t(card.code)}
          </Text>
          <Text size="detail" tone="sub" numberOfLines={1}>
            {kind}
          </Text>
        </>
      ) : (
        <>
          <Icon name="add" size={22} tone="dim" />
          <Text size="detail" tone="sub">
            {placeholder}
          </Text>
        </>
      )}
    </Touch>
  );
}

/**
 * Both sides share the row equally through flex 1, and minWidth 0 lets a long type name be cut
 * instead of pushing the other side away.
 */
const styles = StyleSheet.create({
  panel: { gap: 12 },
  chips: { gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  hint: { paddingVertical: 6 },
  sides: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pick: {
    flex: 1,
    minWidth: 0,
    minHeight: 76,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 10,
    borderRadius: 18,
    borderWidth: 1,
  },
});
