import { useEffect, useEffectEvent, useRef } from 'react';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { screenNamed } from '@/core/navigation/screens';
import { useAuth } from '@/core/session/AuthProvider';
import { readStored, writeStored } from '@/core/storage/kv';

import { keyOfTap, resolveNotifTarget, type NoticeTarget } from './noticeTarget';
import type { NoticeTap } from './systemNotice';
import { onNoticeTap, takeOpeningTap } from './systemNotices';

const CONSUMED = '@chenglan/notif-taps/consumed/v2';
const MOST_CONSUMED = 40;
const MOST_HANDLED = 50;
const AFTER_LOGIN_MS = 600;

/** Opens what a tapped notice names, once somebody is signed in. */
export function NotificationTapHandler() {
  const { isInitialized, user } = useAuth();
  const router = useSafeRouter();
  const handled = useRef(new Set<string>());
  const waiting = useRef<NoticeTarget>(undefined);
  const reader = isInitialized ? user?.id : undefined;

  const open = useEffectEvent(({ pathname, params }: NoticeTarget) =>
    router.push(screenNamed(pathname), params),
  );

  const handle = useEffectEvent((tap: NoticeTap) => {
    const key = keyOfTap(tap);
    if (key && handled.current.has(key)) return;
    if (key) handled.current.add(key);
    if (handled.current.size > MOST_HANDLED) handled.current.clear();
    const target = resolveNotifTarget(tap.data);
    if (!target) return;
    if (reader) open(target);
    else waiting.current = target;
  });

  useEffect(() => {
    // A system that cannot tell how the app was opened opened it without a notice.
    takeNewOpeningTap().then(
      (tap) => tap && handle(tap),
      () => {},
    );
    return onNoticeTap((tap) => handle(tap));
  }, []);

  useEffect(() => {
    const target = waiting.current;
    if (!reader || !target) return;
    waiting.current = undefined;
    const opening = setTimeout(() => open(target), AFTER_LOGIN_MS);
    return () => clearTimeout(opening);
  }, [reader]);

  return null;
}

let hasLooked = false;

/** The tap that opened the app. Systems tell of an old one again at later starts, also of one from before the installation. */
async function takeNewOpeningTap(): Promise<NoticeTap | undefined> {
  if (hasLooked) return undefined;
  hasLooked = true;
  const tap = takeOpeningTap();
  const key = tap && keyOfTap(tap);
  if (!key) return undefined;
  const { ids, init } = (await readStored(CONSUMED, asConsumed)) ?? { ids: [], init: false };
  if (init && ids.includes(key)) return undefined;
  await writeStored(CONSUMED, { ids: [...ids, key].slice(-MOST_CONSUMED), init: true });
  return init ? tap : undefined;
}

function asConsumed(value: unknown) {
  const { ids, init } = (value ?? {}) as { ids?: unknown; init?: unknown };
  const texts = Array.isArray(ids) ? ids.filter((id): id is string => typeof id === 'string') : [];
  return { ids: texts, init: init === true };
}
