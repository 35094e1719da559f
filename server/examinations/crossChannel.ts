import type { CrossChannelRecord } from '@/inquiry/dimension/wwqCard';
import { inquiriesOf } from '../archive/inquiries';
import { conversationsOf, messagesOf } from '../core/conversations';
import type { OwnRecords } from '../core/records';
import { DIMENSIONS } from './dimensions';
import { pair, type Pair, type Telling } from './pairs';

type Said = { id: string; at: string; title: string; summary?: string };

const MOST = 6;
/** What was said further back no longer belongs to a day. */
const MOST_TALKS = 50;
const MOST_FINDINGS = 50;

type Channel = {
  label: Pair;
  own?: readonly string[];
  /** What people wrote stays in their words. */
  isWritten?: boolean;
  said: (own: OwnRecords, wanted: { words: readonly string[]; until: number }) => Said[];
};
const CHANNELS: readonly Channel[] = [
  {
    label: pair('对话'),
    isWritten: true,
    said: (own, { words, until }) =>
      conversationsOf(own)
        .list({ sortedBy: 'updated_at', before: until + 1, limit: MOST_TALKS })
        .flatMap(({ id, title }) =>
          messagesOf(own, id)
            // What a conversation is called says what all of it is about.
            .list({
              with: { role: 'user' },
              holding: words.some((word) => title.includes(word)) ? undefined : words,
            })
            .filter(({ content }) => !!content)
            .map((message) => ({
              id: message.id,
              at: message.created_at,
              title: message.content ?? '',
              summary: title,
            })),
        ),
  },
  {
    label: pair('AI 探询'),
    said: (own, { until }) =>
      inquiriesOf(own)
        .list({ before: until + 1, limit: MOST_FINDINGS })
        .map(({ id, created_at, report }) => ({
          id,
          at: created_at,
          title: report.syndromeMain,
          summary: report.sensing.vision.items.join('；'),
        })),
  },
  ...examinationChannel(pair('拍照识别'), ['qise', 'shexiang', 'yanxiang', 'shouxiang', 'taitai']),
  ...examinationChannel(pair('闻诊'), ['shengyin', 'qiwei']),
  ...examinationChannel(pair('脉诊'), ['maixiang']),
];

function examinationChannel(label: Pair, keys: readonly string[]) {
  return keys.map((key) => ({
    label,
    own: [key],
    said: (own: OwnRecords, { until }: { until: number }): Said[] =>
      DIMENSIONS.get(key)!
        .examined(own, { before: until + 1, limit: MOST_FINDINGS })
        // What a constitution usually shows was found by nobody.
        .filter(({ origin }) => origin !== 'derived')
        .map(({ id, at, syndrome, findings }) => ({
          id,
          at: new Date(at).toISOString(),
          title: syndrome,
          summary: findings.map(({ value }) => (typeof value === 'string' ? value : value.zh)).join('；'),
        })),
  }));
}

/** What was said or found elsewhere up to the end of a day, by the dimension's words; nothing is rewritten. */
export function saidElsewhere(
  own: OwnRecords,
  { key, until, isChinese, told }: { key: string; until: number } & Telling,
): CrossChannelRecord[] {
  const words = DIMENSIONS.get(key)?.words ?? [];
  return CHANNELS.filter((channel) => !channel.own?.includes(key))
    .flatMap(({ label, isWritten, said }) =>
      said(own, { words, until }).map((one) => ({
        ...one,
        isWritten,
        channelLabel: label,
        matched: words.filter((word) => `${one.title} ${one.summary ?? ''}`.includes(word)),
      })),
    )
    .filter(({ at, matched }) => matched.length > 0 && Date.parse(at) <= until)
    .sort((one, other) => other.at.localeCompare(one.at))
    .slice(0, MOST)
    .map(({ isWritten, ...record }) =>
      isWritten || isChinese
        ? record
        : {
            ...record,
            title: told(record.title),
            summary: record.summary && told(record.summary),
            // The words serve the search; not each has one in every language.
            matched: record.matched.flatMap((word) => (told(word) === word ? [] : told(word))),
          },
    );
}
