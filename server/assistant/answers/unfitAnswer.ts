import { isFit, unfitFor } from '@/core/unfit/unfitFor';
import type { Answerer } from './answer';
import { mattersIn } from './mattersIn';

const ASKED =
  /(?:能不能|可不可以|可以不可以|能否|可以|能|适合)((?:再|常|多|少量|偶尔|每天)*(?:吃|喝|泡|做|练|去|用|跑|爬|跳|举|蹲|按|打)[^，。！？?]{1,16}?)(?:吗|么|嘛|呢|不|[，。！？?]|$)/;

/** "胃溃疡能喝咖啡吗": somebody who must not have a thing is not told what holds for others. */
export const unfitAnswer: Answerer = (question) => {
  const { text, person } = question;
  const [asks, thing = ''] = ASKED.exec(text) ?? [];
  if (!asks) return undefined;
  for (const told of [text.replace(asks, '，'), person.health ?? '']) {
    const { grounds, foods, strains } = unfitFor({ words: [told] });
    const against = [...foods, ...strains].filter((pattern) => !isFit(thing, [pattern]));
    if (!against.length) continue;
    const says = mattersIn(question)[0]?.topic.says ?? '';
    const isToldThere = against.some((pattern) => new RegExp(pattern).test(says)) && isFit(says, against);
    if (isToldThere) return undefined;
    const named = grounds.map((ground) => `「${ground}」`).join('');
    return {
      text: `照${named}这一条，先不要${thing}。实在想，先问过给你看病的医生，他知道你的检查和用药。`,
    };
  }
};
