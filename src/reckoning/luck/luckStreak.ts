import { useEffect, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { readPersonal, writePersonal } from '@/core/storage/personalKv';
import { zh } from '@/i18n/zh';

/** Days in a row on which somebody looked at their luck, up to `last`, such as "2026-03-09". */
export type LuckStreak = { count: number; last: string };

const KEY = 'luck_streak';
const DAY_MS = 86_400_000;
const GOAL = 7;
const TELL_AFTER_MS = 1600;

/** Days are those of UTC. */
const utcDay = (moment: number) => new Date(moment).toISOString().slice(0, 10);

/** The streak with today in it; nothing when today was counted already. */
export function streakWith(now: number, { count, last }: LuckStreak): LuckStreak | undefined {
  const today = utcDay(now);
  if (last === today) return undefined;
  return { count: last === utcDay(now - DAY_MS) ? count + 1 : 1, last: today };
}

const streakOfEntry = (value: unknown): LuckStreak | undefined => {
  const { count, last } = (value ?? {}) as Partial<LuckStreak>;
  return typeof count === 'number' && typeof last === 'string' ? { count, last } : undefined;
};

const GREETINGS = zh({ first: '今日第一签，天地为您开路', goal: '天命相随 · 七日签到成就达成' });

/** Counts today's look, and greets its first. */
export function useLuckStreak(): string {
  const { t } = useSettings();
  const [greeting, setGreeting] = useState('');
  useEffect(() => {
    let isLeft = false;
    void (async () => {
      const streak = streakWith(
        Date.now(),
        (await readPersonal(KEY, streakOfEntry)) ?? { count: 0, last: '' },
      );
      if (!streak || isLeft) return;
      void writePersonal(KEY, streak);
      setGreeting(streak.count >= GOAL ? GREETINGS.goal : GREETINGS.first);
      if (streak.count !== GOAL) return;
      setTimeout(
        () => showAlert(t('成就达成'), t('天命相随 · 您已连续 7 天查看今日运气，福气 +10')),
        TELL_AFTER_MS,
      );
    })();
    return () => {
      isLeft = true;
    };
    // A change of language is no second look.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return greeting;
}
