import { StyleSheet, View } from 'react-native';

import { fieldsOf, textsOf } from '@/core/requests/replyFields';
import { Text } from '@/core/screen/Text';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { tpl } from '@/i18n/tpl';

import type { TaskDetail } from '../cultivationTask';
import { str } from '../day/detailText';

import { moveImageOf, STANDING_IMAGE } from './practiceImages';
import { vizStyles } from './vizStyles';

const MOST_MOVES = 3;

/** The first movements of a form, each shown by somebody who does it. */
export function MoveDeck({ detail }: { detail: TaskDetail }) {
  const { t } = useSettings();
  const { form, moves: all, rounds: many } = fieldsOf(detail.formSpec);
  const name = str(form).trim();
  const moves = textsOf(all).slice(0, MOST_MOVES);
  const rounds = Number(many) || 0;
  return (
    <View style={styles.frame}>
      {!!name && <Text weight="700">{name}</Text>}
      <View style={styles.deck}>
        {moves.map((move, index) => (
          <View key={index} style={styles.move}>
            <View style={vizStyles.picture}>
              <PictureView
                source={moveImageOf(move) ?? STANDING_IMAGE}
                contentFit="cover"
                alt=""
                style={styles.person}
              />
            </View>
            <Text size="mark" numberOfLines={1} style={styles.centred}>
              {move}
            </Text>
          </View>
        ))}
      </View>
      {!moves.length && (
        <Text size="note" tone="sub">
          {t('未提供动作分解')}
        </Text>
      )}
      {rounds > 0 && (
        <Text size="note" tone="sub">
          {tpl(t, '建议 {n} 轮', { n: rounds })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 8 },
  deck: { flexDirection: 'row', gap: 8 },
  move: { flex: 1, minWidth: 0, maxWidth: 130, gap: 4 },
  person: { width: '100%', aspectRatio: 0.92 },
  centred: { textAlign: 'center' },
});
