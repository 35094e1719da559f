import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { isMissing } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useWrites } from '@/core/requests/useWrites';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { SILENCED, unsilence } from '@/social/people/standing';

import { SafetyCard } from '../parts/SafetyCard';

/** Those of whom the user wants to hear no more. */
export function SilencedCard() {
  const { t } = useSettings();
  const silenced = useResource(SILENCED);
  const hearing = useWrites({
    stale: [SILENCED],
    onFailure: (reason) => showAlert(t('操作失败'), t(reason)),
  });
  // Not every service keeps such a list.
  if (isMissing(silenced.error)) return null;
  return (
    <SafetyCard icon="volume-mute-outline" title={t('不再接收的人')}>
      <Loaded
        resource={silenced}
        empty={
          <Text size="detail" tone="sub">
            {t('在对话、主页或评论里可以举报一个人，并不再接收 TA 的消息、来电和评论。')}
          </Text>
        }
      >
        {(people) =>
          people.map(({ id, name, avatar }) => (
            <View key={id} style={styles.row}>
              <UserAvatar uri={avatar} name={name} size={36} />
              <Text style={styles.name} numberOfLines={1}>
                {name || t('澄岚同修')}
              </Text>
              <Button
                kind="quiet"
                label={t('恢复')}
                busy={hearing.busyKeys.has(id)}
                onPress={() => void hearing.run(id, () => unsilence(id))}
              />
            </View>
          ))
        }
      </Loaded>
    </SafetyCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  name: { flex: 1 },
});
