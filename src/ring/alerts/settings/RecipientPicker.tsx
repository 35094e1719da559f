import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Breath } from '@/core/screen/Breath';
import { Icon } from '@/core/screen/Icon';
import { Notice } from '@/core/screen/Notice';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { getMyProfileId } from '@/social/feed/feedClient';
import type { ZodererAuthor } from '@/social/feed/feedRecords';
import { fetchFollowList } from '@/social/feed/people';

import { useVitalAlert } from '../vitalAlerts';

import { RecipientPortrait } from './RecipientPortrait';

type RecipientPickerProps = { open: boolean; onClose: () => void };

/** Chooses one more to be told, of those whom the user follows. */
export function RecipientPicker({ open, onClose }: RecipientPickerProps) {
  const { t } = useSettings();
  return (
    <Sheet open={open} title={t('从关注的人中选择')} onClose={onClose}>
      <People onPicked={onClose} />
    </Sheet>
  );
}

async function loadFollowed(): Promise<ZodererAuthor[]> {
  const me = await getMyProfileId();
  return me ? fetchFollowList(me, 'following') : [];
}

/** Stands only while the sheet is open, and so reads them afresh each time. */
function People({ onPicked }: { onPicked: () => void }) {
  const { t } = useSettings();
  const { user } = useAuth();
  const { contacts, addContact } = useVitalAlert();
  const [people, setPeople] = useState<ZodererAuthor[]>();
  const isKnown = !!user;
  useEffect(() => {
    let isWanted = true;
    void (isKnown ? loadFollowed() : Promise.resolve([])).then((found) => isWanted && setPeople(found));
    return () => {
      isWanted = false;
    };
  }, [isKnown]);

  if (!people) return <Breath />;
  if (!people.length) return <Notice icon="people-outline" title={t('暂无可添加的接收人')} />;
  return people.map(({ id, nickname, avatarUrl }) => {
    const isPicked = contacts.some(({ userId }) => userId === id);
    const pick = () => {
      void addContact({ userId: id, nickname, avatarUrl });
      onPicked();
    };
    return (
      <Touch key={id} aria-selected={isPicked} disabled={isPicked} onPress={pick} style={styles.person}>
        <RecipientPortrait name={nickname} uri={avatarUrl} size={40} />
        <Text weight="600" numberOfLines={1} style={styles.nickname}>
          {nickname}
        </Text>
        {isPicked && <Icon name="checkmark" tone="primaryDeep" />}
      </Touch>
    );
  });
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  nickname: { flex: 1 },
});
