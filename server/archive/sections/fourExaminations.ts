import { textOf } from '@/core/requests/replyFields';
import type { OwnRecords } from '../../core/records';
import type { Say } from '../../core/sayTo';
import { inquiriesOf } from '../inquiries';

type Found = { at: string; text: string };

const findingsOf =
  (signs: RegExp) =>
  (own: OwnRecords): Found[] =>
    inquiriesOf(own)
      .list()
      .flatMap(({ created_at, report }) => {
        const text = report.sensing.vision.items.find((item) => signs.test(item));
        return text ? [{ at: created_at, text }] : [];
      });

const listeningOf =
  (kind: 'voice' | 'smell') =>
  (own: OwnRecords): Found[] =>
    own
      .many<Record<string, unknown>>('wen-diagnoses')
      .list()
      .filter(({ type }) => type === kind)
      .map(({ created_at, syndrome }) => ({ at: created_at, text: textOf(syndrome) }));

const pulseOf = (own: OwnRecords): Found[] =>
  own
    .many<Record<string, unknown>>('pulse-diagnoses')
    .list()
    .map(({ created_at, primaryPulse, syndrome }) => ({
      at: created_at,
      text: textOf(primaryPulse) || textOf(syndrome),
    }));

const DIMENSIONS = [
  { key: 'qise', icon: 'happy-outline', title: '气色', read: findingsOf(/面|唇|肤/) },
  { key: 'shexiang', icon: 'water-outline', title: '舌象', read: findingsOf(/舌|苔/) },
  { key: 'yanxiang', icon: 'eye-outline', title: '眼象', read: findingsOf(/眼|目|睑/) },
  { key: 'shouxiang', icon: 'hand-left-outline', title: '手象', read: findingsOf(/手|掌|甲/) },
  { key: 'taitai', icon: 'body-outline', title: '体态', read: findingsOf(/体态|肩|身形|腰背/) },
  { key: 'shengyin', icon: 'mic-outline', title: '声音', read: listeningOf('voice') },
  { key: 'qiwei', icon: 'flower-outline', title: '气味', read: listeningOf('smell') },
  { key: 'maixiang', icon: 'pulse-outline', title: '脉象', read: pulseOf },
] as const;

/** Words that ask for a second look. */
const WORTH_A_LOOK = /痕|黄|青|红|暗|紫|裂|肿|虚|郁|瘀|热|寒/;

/** What the last look, listening, question and touch have found of somebody. */
export const fourExaminationsOf = (own: OwnRecords, say: Say) =>
  DIMENSIONS.map(({ key, icon, title, read }) => {
    const [last, before] = read(own);
    const day = last && new Date(last.at);
    return {
      key,
      icon,
      title,
      value: last?.text ?? '未采集',
      sub: day ? say('{month}月{day}日采集', { month: day.getMonth() + 1, day: day.getDate() }) : '暂无记录',
      status: last && WORTH_A_LOOK.test(last.text) ? 'warn' : 'normal',
      trend: !last
        ? '点击采集'
        : !before
          ? '首次记录'
          : before.text === last.text
            ? '与上次相同'
            : '较上次有变化',
    };
  });
