/*
 * Lists the relatives a user can write to and opens the conversation with the one pressed. The
 * family resource is narrowed to usable entries and passed on to Loaded, which is given a notice
 * for the empty case and a list for the rest. Name and relation come from that first resource,
 * while each row looks up its own picture and unread count. The invitation button appears in both
 * cases, so more relatives can be asked in at any time.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { FAMILY_BOTH_WAYS } from '@/core/profiles/useConsultProfiles';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { CountBadge } from '@/core/screen/marks/CountBadge';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { DM_CONVERSATIONS, memberProfileOf } from '../feed/feedResources';

/** A child's way to those who may write to them and call them. */
export function FamilyChatsScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const family = useResource(FAMILY_BOTH_WAYS);
  // Keeps those who have a communityId and are not the user, since that id is what the chat is
  // opened with. Of the user, a relative without an id and a relative with an id but an empty
  // name, one entry is left, called t('家人'). While there is no data the result stays undefined and
  // not an empty list, so that missing data is not mistaken for a family of none.
  const relatives = family.data?.flatMap(({ communityId, isSelf, name, relation }) =>
    communityId && !isSelf ? [{ id: communityId, name: name || t('家人'), relation }] : [],
  );
  // One element for two places: inside the empty notice and below the last relative.
  const invite = (
    <Button icon="qr-code-outline" label={t('邀请家人')} onPress={router.to('/family-invite')} />
  );
  return (
    <Screen>
      <PageHeader title={t('我的家人')} />
      <Loaded
        resource={{ ...family, data: relatives }}
        empty={
          <Notice
            icon="people-outline"
            title={t('还没有家人加入')}
            text={t('请爸爸妈妈扫一扫邀请码，就能互相写消息、打电话了。')}
          >
            {invite}
          </Notice>
        }
      >
        {(people) => (
          <ScrollView contentContainerStyle={[page.column, styles.list]}>
            {people.map((relative) => (
              <RelativeRow key={relative.id} {...relative} />
            ))}
            {invite}
          </ScrollView>
        )}
      </Loaded>
    </Screen>
  );
}

type Relative = { id: string; name: string; relation?: string | null };

/**
 * The rows share DM_CONVERSATIONS and pick their own entry from it, whereas the profile is asked
 * for by id. Neither is waited for: the row can be pressed before they arrive.
 */
function RelativeRow({ id, name, relation }: Relative) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const { data: profile } = useResource(memberProfileOf(id));
  const { data: conversations } = useResource(DM_CONVERSATIONS);
  // Undefined while the conversations load or when there is none with this relative, and possibly
  // 0 when all is read. The double negation below hides the badge in these cases; a bare 0 would
  // itself be rendered, which React Native does not allow outside a Text.
  const unread = conversations?.find(({ peer }) => peer.id === id)?.unread;
  return (
    <Touch
      onPress={router.to('/zoderer-chat', { peerId: id, peerName: name })}
      style={[styles.row, { backgroundColor: palette.card }]}
    >
      <UserAvatar uri={profile?.avatarUrl} name={name} size={56} />
      <View style={styles.words}>
        <Text size="heading" weight="700" numberOfLines={1}>
          {name}
        </Text>
        {!!relation && (
          <Text size="body" tone="sub" numberOfLines={1}>
            {t(relation)}
          </Text>
        )}
      </View>
      {!!unread && <CountBadge count={unread} />}
      <Icon name="chatbubble-ellipses-outline" size={24} tone="primaryDeep" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 84, padding: 14, borderRadius: 22 },
  words: { flex: 1, minWidth: 0, gap: 2 },
});
