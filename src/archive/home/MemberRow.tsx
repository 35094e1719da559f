import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { memberKey, type ArchiveMember } from '@/core/profiles/lifeRecords';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { buildAssetUrl } from '@/core/requests/assetUrl';
import { IconButton } from '@/core/screen/IconButton';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { fillOf, hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';

type MemberRowProps = {
  members: readonly ArchiveMember[];
  selected: string;
  /** The user's own picture. */
  avatarUrl?: string;
  onSelect: (key: string) => void;
};

/** Whose archive is shown, and who else's can be. */
export function MemberRow({ members, selected, avatarUrl, onSelect }: MemberRowProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={t('家庭成员')}
        showsHorizontalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.pills}
      >
        {members.map((member) => {
          const key = memberKey(member);
          return (
            <MemberPill
              key={key}
              id={key}
              active={key === selected}
              isSelf={member.isSelf === true}
              name={t(member.isSelf ? '本人' : member.relation || member.name || '')}
              avatarUrl={member.isSelf ? avatarUrl : undefined}
              color={member.constitutionColor}
              onPress={() => onSelect(key)}
            />
          );
        })}
        <View testID="member-add-btn" style={styles.add}>
          <IconButton icon="add" label={t('添加家人')} onPress={router.to('/life-archive-family-add')} />
        </View>
      </ScrollView>
      <View testID="family-overview-btn">
        <IconButton icon="people" label={t('家庭档案')} onPress={router.to('/life-archive-family')} />
      </View>
    </View>
  );
}

type MemberPillProps = {
  id: string;
  active: boolean;
  isSelf: boolean;
  name: string;
  avatarUrl?: string;
  color?: string;
  onPress: () => void;
};

function MemberPill({ id, active, isSelf, name, avatarUrl, color = T.gold, onPress }: MemberPillProps) {
  const { palette, isDark } = useSettings();
  const [width, setWidth] = useState(0);
  const glass = isDark ? hexToRgba(palette.card, 0.7) : hexToRgba(WHITE, 0.55);
  return (
    <Touch
      testID={`member-pill-${id}`}
      role="radio"
      aria-checked={active}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.touch}
    >
      {active && width > 0 && <PillBubble isSelf={isSelf} width={width} />}
      <View style={[styles.pill, !active && { backgroundColor: glass }]}>
        <View aria-hidden style={[styles.avatar, { backgroundColor: fillOf(color) }]}>
          <Text size="note" weight="700" style={styles.white}>
            {[...name][0]}
          </Text>
          {avatarUrl && <PictureView source={avatarUrl} contentFit="cover" style={StyleSheet.absoluteFill} />}
        </View>
        <Text size="detail" weight={active ? '700' : '500'} numberOfLines={1} style={active && styles.white}>
          {name}
        </Text>
      </View>
    </Touch>
  );
}

const BUBBLE_HEIGHT = 41;

/** Without a network there is at least its colour. */
function PillBubble({ isSelf, width }: { isSelf: boolean; width: number }) {
  const { palette } = useSettings();
  const name = isSelf ? 'pill_bubble_self' : 'pill_bubble_member';
  return (
    <View style={[styles.bubble, { width, height: BUBBLE_HEIGHT }]}>
      <View style={[styles.ground, { backgroundColor: fillOf(palette.primary) }]} />
      <PictureView
        source={buildAssetUrl(`/api/v1/assets/${name}.png`)}
        contentFit="fill"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
    paddingBottom: 4,
  },
  scroll: { flex: 1 },
  pills: { alignItems: 'center', gap: 6, paddingVertical: 1 },
  // A finger reaches around it.
  add: { marginStart: 2 },
  touch: { height: 44, maxWidth: 140, justifyContent: 'center' },
  bubble: { position: 'absolute', start: 0, top: 1.5, padding: 4 },
  ground: { flex: 1, borderRadius: 17 },
  pill: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingStart: 5,
    paddingEnd: 13,
    borderRadius: 17,
  },
  avatar: {
    width: 24,
    height: 24,
    borderRadius: 12,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  white: { color: WHITE },
});
