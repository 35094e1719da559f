import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';

import type { ChatMessage } from '../conversation/chatMessage';
import { useMessageActions, type MessageAction, type MessageActionKey } from '../menus/useMessageActions';

const ORDER: readonly MessageActionKey[] = [
  'copy',
  'select',
  'play',
  'favorite',
  'share',
  'like',
  'dislike',
  'delete',
];

/** The row of signs below the newest answer. */
export function AnswerActions({ message }: { message: ChatMessage }) {
  const { palette, t } = useSettings();
  const actions = useMessageActions(message);
  return (
    <View style={styles.bar}>
      {ORDER.map((key) => {
        const { label, icon, run, isOn, isBusy = false }: MessageAction = actions[key];
        return (
          <Touch
            key={key}
            aria-label={t(label)}
            aria-pressed={isOn}
            aria-busy={isBusy}
            disabled={isBusy}
            onPress={run}
            style={styles.button}
          >
            <View style={[styles.disc, isOn && { backgroundColor: palette.primaryLight }]}>
              {isBusy ? (
                <ActivityIndicator size="small" color={palette.primary} />
              ) : (
                <Icon name={icon} size={17} tone={isOn ? 'primary' : 'dim'} />
              )}
            </View>
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginHorizontal: -8, marginTop: 2, marginBottom: -8, maxWidth: 352 },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
