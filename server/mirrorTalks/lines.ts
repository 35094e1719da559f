import { shichen } from '@/almanac/doubleHours';

/** What the mirror says when no language model stands behind it: one quiet rest, step by step. */
export function linesAt(now: Date): string[] {
  const { branch, meridian, hint } = shichen(now);
  return [
    '你好，我在镜子这边。请坐稳，我们一起歇一会儿。',
    `现在是${branch}时，${meridian}当令，${hint}。`,
    '先把肩膀放下来，慢慢吸一口气。',
    '停一停，再缓缓呼出去，比吸气更长一些。',
    '舌尖轻轻抵住上颚，眉心松开。',
    '再来一次：吸气，停住，慢慢呼出。',
    '很好。今晚早一点睡，睡前用温水泡泡脚。',
    '今天就到这里。想歇一歇的时候，再来镜前坐坐。',
  ];
}

export const CANNOT_UNDERSTAND =
  '我听见你在说话，只是这台机器上的我听不懂内容，只会念写好的句子。身体突然不舒服，请马上告诉店员，或拨打 120。';
