import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { PageHeader } from '@/core/screen/PageHeader';
import { useEvery } from '@/core/screen/presence/useEvery';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { withUnit } from '@/i18n/units';

import { GlassLook } from '../look/GlassLook';

import { acceptMatch, HEART_GATES, readMatch, reportMatch, tapHeart, type HeartMatch } from './heartMatch';
import { MatchCard } from './MatchCard';

/** Where two people meet whose hearts are moved at the same moment. */
export function HeartSquareScreen() {
  const { t, fs, isDark, resolvedLanguage } = useSettings();
  const side = Math.min(fs(HEART_SIZE), LARGEST_HEART);
  const { session } = useAuth();
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [gate, setGate] = useState('');
  const [hint, setHint] = useState('');
  const [match, setMatch] = useState<HeartMatch>();
  const isWaiting = secondsLeft > 0;

  useEvery(1000, () => setSecondsLeft((seconds) => Math.max(0, seconds - 1)), isWaiting);

  /** One thing at a time, and a failure in the words for it. */
  const { run, isBusy } = useWrite(async (work: () => Promise<void>, onFailure: (error: unknown) => void) => {
    if (session) await work().catch(onFailure);
  });
  /** A match that the service does not tell of is none. */
  const look = (matchId: string) =>
    readMatch(matchId).then(setMatch, (error) => {
      if (!isRefused(error)) throw error;
    });

  const tap = () =>
    run(
      async () => {
        setHint('');
        const result = await tapHeart();
        if ('matchId' in result) return look(result.matchId);
        setSecondsLeft(result.waitSeconds);
        setHint(t('已进入同频池，正在等另一个也在这一刻心动的人…'));
      },
      (error) => {
        const notice = isRefused(error) && entryIn(HEART_GATES, error.reason);
        if (notice) setGate(notice);
        else showAlert(isRefused(error) ? t('匹配失败') : t('网络异常'), t('请稍后再试'));
      },
    );
  const accept = ({ matchId }: HeartMatch) =>
    run(
      async () => {
        await acceptMatch(matchId);
        await look(matchId);
      },
      () => showAlert(t('操作失败'), t('请稍后再试')),
    );
  const report = ({ matchId }: HeartMatch) =>
    run(
      async () => {
        await reportMatch(matchId);
        setMatch(undefined);
        showAlert(t('已收到举报'), t('对方匹配资格已暂停，感谢你的反馈。'));
      },
      () => showAlert(t('提交失败'), t('请稍后再试')),
    );
  const askToReport = (shown: HeartMatch) =>
    showAlert(t('举报这位用户'), t('举报后，对方不能再参加匹配。'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('举报'), style: 'destructive', onPress: () => void report(shown) },
    ]);

  return (
    <GlassLook>
      <Screen>
        <PageHeader title={t('同频广场')} />
        <View style={styles.page}>
          <Text size="body" tone="sub" style={styles.centred}>
            {t('两个人在同一分钟里各点一次「此刻心动」，才会相遇。单方点击不会产生任何结果。')}
          </Text>
          {!!gate && (
            <View style={[styles.gate, isDark && styles.gateAtNight]}>
              <Icon name="information-circle" color={PAINT.copper} />
              <Announced size="body" style={[styles.gateWords, isDark && styles.light]}>
                {t(gate)}
              </Announced>
            </View>
          )}
          {match ? (
            <MatchCard
              match={match}
              isBusy={isBusy}
              onAccept={() => void accept(match)}
              onNext={() => setMatch(undefined)}
              onReport={() => askToReport(match)}
            />
          ) : (
            <>
              <Touch
                aria-busy={isBusy}
                disabled={isBusy || isWaiting}
                onPress={() => void tap()}
                style={[styles.heart, { width: side, height: side, borderRadius: side / 2 }]}
              >
                <AccentFill />
                {isBusy ? (
                  <ActivityIndicator color={WHITE} size="large" />
                ) : (
                  <>
                    <Icon name="heart" size={38} color={WHITE} />
                    <Text size="title" weight="700" style={[styles.light, styles.centred]}>
                      {isWaiting ? withUnit(secondsLeft, 's', resolvedLanguage) : t('此刻心动')}
                    </Text>
                  </>
                )}
              </Touch>
              {!!hint && (
                <Announced size="body" style={styles.centred}>
                  {hint}
                </Announced>
              )}
              <Text size="note" tone="sub" style={styles.centred}>
                {t('每天 3 次机会；匹配到的任何人都需要双方同意才能继续。')}
              </Text>
            </>
          )}
        </View>
      </Screen>
    </GlassLook>
  );
}

/** It grows with its words, as far as a phone is wide. */
const HEART_SIZE = 188;
const LARGEST_HEART = 280;

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    alignItems: 'center',
    gap: 22,
    padding: 24,
  },
  centred: { textAlign: 'center' },
  gate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    alignSelf: 'stretch',
    padding: 14,
    borderRadius: 16,
    backgroundColor: PAINT.cream,
  },
  gateAtNight: { backgroundColor: hexToRgba(PAINT.copper, 0.2) },
  gateWords: { flex: 1, color: PAINT.bronze },
  heart: {
    marginVertical: 26,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderColor: GOLD_LINE,
  },
  light: { color: WHITE },
});
