import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { DIGITAL_AVATAR_COUNT, digitalAvatarDisplayName } from '@/persona/avatarNames';
import { DIGITAL_AVATARS, picturesOf, type DigitalAvatar } from '@/persona/avatars';
import { syncSelfAvatar } from '@/persona/avatarUnlocks';
import { useOwnType } from '@/persona/useOwnType';
import { useProfile } from '@/core/profiles/profileApi';
import { PictureView } from '@/core/screen/PictureView';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { AvatarDialog } from './AvatarDialog';

/** The twenty-five figures, of which each is seen once its type was met. */
export function DigitalAvatarGallery() {
  const { palette, t } = useSettings();
  const [unlocked, setUnlocked] = useState<ReadonlySet<string>>(new Set());
  const ownType = useOwnType();
  const { gender } = useProfile().data ?? {};
  const [selected, setSelected] = useState<DigitalAvatar>();

  useFocusEffect(
    useCallback(() => {
      let isSeen = true;
      void syncSelfAvatar(ownType).then((keys) => isSeen && setUnlocked(new Set(keys)));
      return () => void (isSeen = false);
    }, [ownType]),
  );

  return (
    <>
      <View style={styles.heading}>
        <View style={styles.words}>
          <Text role="heading" size="heading" weight="700">
            {t('气质图鉴')}
          </Text>
          <Text size="detail" tone="sub">
            {t('建档测先天 · AI 辨证 · 五行配对，逐步解锁气质形象')}
          </Text>
        </View>
        <View style={[styles.count, { backgroundColor: palette.primaryLight }]}>
          <Text size="detail" weight="700" tone="primaryDeep">
            {`${unlocked.size} / ${DIGITAL_AVATAR_COUNT}`}
          </Text>
        </View>
      </View>
      <View style={styles.grid}>
        {DIGITAL_AVATARS.map((avatar) =>
          unlocked.has(avatar.key) ? (
            <Touch key={avatar.key} onPress={() => setSelected(avatar)} style={styles.card}>
              <PictureView
                source={picturesOf(avatar, gender).card}
                contentFit="cover"
                style={StyleSheet.absoluteFill}
              />
              <Label text={digitalAvatarDisplayName(t, avatar)} />
            </Touch>
          ) : (
            <View key={avatar.key} style={[styles.card, styles.locked]}>
              <PictureView
                source={picturesOf(avatar, gender).card}
                contentFit="cover"
                style={[StyleSheet.absoluteFill, styles.hidden]}
              />
              <View style={styles.lock}>
                <Icon name="lock-closed" size={20} color={hexToRgba(WHITE, 0.72)} />
              </View>
              <Label text={t('待解锁')} />
            </View>
          ),
        )}
      </View>
      <AvatarDialog avatar={selected} onClose={() => setSelected(undefined)} />
    </>
  );
}

const Label = ({ text }: { text: string }) => (
  <View style={styles.label}>
    <Text size="mark" weight="600" numberOfLines={1} style={styles.light}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  count: { paddingVertical: 5, paddingHorizontal: 12, borderRadius: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  card: { width: '31.6%', aspectRatio: 2 / 3, borderRadius: 16, overflow: 'hidden' },
  locked: { backgroundColor: PAINT.aubergine },
  hidden: { opacity: 0.05 },
  lock: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 24 },
  label: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingVertical: 5,
    paddingHorizontal: 4,
    backgroundColor: hexToRgba(PAINT.dusk, 0.55),
  },
  light: { color: WHITE },
});
