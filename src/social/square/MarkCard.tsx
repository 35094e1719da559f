import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { addDays } from '@/almanac/calendarDays';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { useToday } from '@/core/screen/presence/useClock';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { CHECKIN_ITEMS, publishCheckin, type CheckinItem } from '../feed/checkins';
import type { PlaceNames, ZodererIdentity } from '../feed/feedRecords';
import { MARK_STATS, postsAreStale } from '../feed/feedResources';
import { FeedChip } from '../look/FeedChip';
import { FeedText } from '../look/FeedLook';
import { feedStyles, useFeedColors, useQcStyles } from '../look/feedColors';
import { REFUSALS } from '../publish/publishDraft';

type MarkCardProps = { me: ZodererIdentity; place: PlaceNames | null };

/** The user's own check-ins, and a tap for today's. */
export function MarkCard({ me, place }: MarkCardProps) {
  const qcStyles = useQcStyles();
  const styles = useStyles();
  const colors = useFeedColors();
  const { t } = useSettings();
  const { data: stats } = useResource(MARK_STATS);
  const [publishing, setPublishing] = useState<string>();

  const checkIn = async (item: CheckinItem) => {
    setPublishing(item.key);
    const result = await publishCheckin(item, me, place);
    if (result.ok) await postsAreStale();
    setPublishing(undefined);
    if (!result.ok) showAlert(t('无法发布'), t(REFUSALS[result.reason]));
  };

  return (
    <View style={qcStyles.card}>
      <View style={qcStyles.cardHead}>
        <Icon name="checkmark-done-circle-outline" size={20} tone="primaryDeep" />
        <FeedText look="nickname" role="heading" style={styles.fill}>
          {t('我的印记')}
        </FeedText>
        {stats && (
          <FeedText look="tag" style={!stats.todayDone && styles.undone}>
            {stats.todayDone ? t('今日已打卡') : t('今日未打卡')}
          </FeedText>
        )}
      </View>
      <View style={styles.figures}>
        <Figure days={stats?.streak} label={t('连续打卡')} />
        <Figure days={stats?.total} label={t('累计打卡')} />
      </View>
      <DayStrip done={stats?.days ?? []} />
      <View style={styles.items}>
        {CHECKIN_ITEMS.map((item) => (
          <FeedChip
            key={item.key}
            icon={item.icon}
            iconColor={colors.accentDeep}
            label={publishing === item.key ? '…' : t(item.label)}
            disabled={!!publishing}
            onPress={() => void checkIn(item)}
          />
        ))}
      </View>
      <FeedText look="metaText">{t('打卡即发布一条「印记」动态，同修可为你的坚持点赞')}</FeedText>
    </View>
  );
}

function Figure({ days, label }: { days?: number; label: string }) {
  const styles = useStyles();
  const { t } = useSettings();
  return (
    <View style={styles.figure}>
      <FeedText look="headerTitle">{tpl(t, '{n} 天', { n: days ?? '–' })}</FeedText>
      <FeedText look="actionText">{label}</FeedText>
    </View>
  );
}

const SHOWN_DAYS = 14;

function DayStrip({ done }: { done: readonly string[] }) {
  const styles = useStyles();
  const today = useToday();
  const days = Array.from({ length: SHOWN_DAYS }, (_, place) => addDays(today, place + 1 - SHOWN_DAYS));
  return (
    <View style={styles.strip}>
      {days.map((day) => {
        const isDone = done.includes(day);
        return (
          <View key={day} style={styles.day}>
            <View style={[styles.dot, isDone && styles.dotDone, day === today && styles.dotToday]}>
              {isDone && <Icon name="checkmark" size={11} color={WHITE} />}
            </View>
            <FeedText look="metaText" maxFontSizeMultiplier={1}>
              {Number(day.slice(-2))}
            </FeedText>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    fill: { flex: 1 },
    undone: { color: colors.sub, backgroundColor: colors.wash },
    figures: { flexDirection: 'row', gap: 28, marginVertical: 6 },
    figure: { gap: 1 },
    strip: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 10 },
    day: { alignItems: 'center', gap: 3 },
    dot: {
      width: 19,
      height: 19,
      borderRadius: 10,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.wash,
    },
    dotDone: { backgroundColor: colors.accent },
    dotToday: { borderWidth: 1.5, borderColor: colors.accentDeep },
    items: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  }),
);
