import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { useVitalAlert } from '../vitalAlerts';

import { POSSIBLE_RECIPIENTS } from './possibleRecipients';
import { RecipientPortrait } from './RecipientPortrait';

type RecipientPickerProps = { open: boolean; onClose: () => void };

/** Chooses one more to be told. */
export function RecipientPicker({ open, onClose }: RecipientPickerProps) {
  const { t } = useSettings();
  return (
    <Sheet open={open} title={t('添加接收人')} onClose={onClose}>
      <People onPicked={onClose} />
    </Sheet>
  );
}

function People({ onPicked }: { onPicked: () => void }) {
  const { t } = useSettings();
  const { contacts, addContact } = useVitalAlert();
  return (
    <Loaded
      resource={useResource(POSSIBLE_RECIPIENTS)}
      empty={<Notice icon="people-outline" title={t('暂无可添加的接收人')} />}
    >
      {(people) =>
        people.map((person) => {
          const { userId: id, nickname, avatarUrl } = person;
          const isPicked = contacts.some(({ userId }) => userId === id);
          const pick = () => {
            void addContact(person);
            onPicked();
          };
          return (
            <Touch
              key={id}
              role="checkbox"
              aria-checked={isPicked}
              disabled={isPicked}
              onPress={pick}
              style={styles.person}
            >
              <RecipientPortrait name={nickname} uri={avatarUrl} size={40} />
              <Text weight="600" numberOfLines={1} style={styles.nickname}>
                {nickname}
              </Text>
              {isPicked && <Icon name="checkmark" tone="primaryDeep" />}
            </Touch>
          );
        })
      }
    </Loaded>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  nickname: { flex: 1 },
});
