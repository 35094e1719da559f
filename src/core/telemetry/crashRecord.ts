import { Platform } from 'react-native';

import { EFFECTIVE_VERSION_NAME } from '@/core/config/variant';

const MAX_STACK = 8000;
const UNCLEAN_EXIT_COUNTS_MS = 24 * 60 * 60 * 1000;

export type CrashSource = 'js-exception' | 'unhandled-rejection' | 'native-crash' | 'unclean-exit';

/** One report, as it is stored and sent. */
export interface CrashRecord {
  message: string | undefined;
  stack: string;
  source: CrashSource;
  platform: string;
  appVersion: string;
  occurredAt: number;
}

/** What a run left in the store, from which the next one tells how it ended. */
export interface RunMarkers {
  stage: string | null;
  clean: string | null;
}

type Happening = Pick<CrashRecord, 'message' | 'stack' | 'source' | 'occurredAt'>;

export function crashRecordOf({ message, stack, source, occurredAt }: Happening): CrashRecord {
  return {
    message,
    stack: stack.slice(0, MAX_STACK),
    source,
    platform: `${Platform.OS} ${Platform.Version ?? ''}`,
    appVersion: EFFECTIVE_VERSION_NAME,
    occurredAt,
  };
}

/** Message and stack of anything that was thrown. */
export function describeThrown(thrown: unknown): Pick<CrashRecord, 'message' | 'stack'> {
  const isError = thrown instanceof Error;
  return {
    message: isError
      ? `${thrown.name}: ${thrown.message}`
      : typeof thrown === 'string'
        ? thrown
        : jsonOf(thrown),
    stack: (isError && thrown.stack) || new Error('at-report-site').stack || '',
  };
}

function jsonOf(value: unknown): string | undefined {
  try {
    return JSON.stringify(value);
  } catch {
    return 'unserializable';
  }
}

/** A run that was last seen in front, in the middle of something, did not end by itself. */
export function uncleanExitOf(markers: RunMarkers, now: number): CrashRecord | undefined {
  if (markers.clean === '1' || !markers.stage) return undefined;
  const marker: { stage?: string; at?: unknown } = JSON.parse(markers.stage);
  const stage = marker.stage || 'unknown';
  const at = Number(marker.at) || now;
  if (stage === 'app:boot' || now - at > UNCLEAN_EXIT_COUNTS_MS) return undefined;
  return crashRecordOf({
    message: `[UN-EXIT] 上个会话未正常结束，最后阶段：${stage}`,
    stack: [
      `stage=${stage}`,
      `at=${new Date(at).toISOString()}`,
      '（可能原因：原生崩溃 / 系统回收 / 用户强制结束）',
    ].join('\n'),
    source: 'unclean-exit',
    occurredAt: at,
  });
}
