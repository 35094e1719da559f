import { termDirective } from '@/i18n/termForms';

import type { ChatMessage } from '../conversation/chatMessage';
import type { Question } from '../conversation/question';

import type { ChatRequestMessage } from './chatRequest';
import { latestSaid } from './latestSaid';

/** How a photo of a person is to be answered. The assistant reads it in any language. */
const INSPECTION = [
  '你是中医望诊分析助手，输出必须完整、不截断，并严格遵守以下结构：',
  '一、望诊辨识（放最前面）：先给出辨识结论（部位、所见特征、中医辨证倾向），再展开分析依据；',
  '二、养生方案：必须完整输出以下六个板块，缺一不可，顺序固定，每板块标题用【】标注，各给 2-4 条具体可执行建议：【饮食搭配】【生活起居】【情志调理】【经络穴位】【武术导引】【呼吸吐纳】；',
  '三、结尾附一句就医提醒。不得省略任何板块，不得以「等」字省略内容；若篇幅长可分条精炼，但六板块必须齐全。',
].join('\n');

type Asked = { question: Question; list: readonly ChatMessage[]; lang: string };

/** The conversation as the assistant is told it, the question last. */
export function requestMessagesOf({ question, list, lang }: Asked): ChatRequestMessage[] {
  const { attached } = question;
  const showsPerson = attached?.msgType === 'image' && attached.imageIsHuman;
  const notes = [lang !== 'zh-CN' && termDirective(lang), showsPerson && INSPECTION, question.systemNote];
  const history = list.filter(
    ({ id, content, unanswered }) => content !== '' && !unanswered && !question.own.includes(id),
  );
  return [
    ...notes.filter((note) => !!note).map((content) => ({ role: 'system', content }) as ChatRequestMessage),
    ...latestSaid(history).map(({ role, content }) => ({ role, content })),
    { role: 'user', content: question.content, ...attached },
  ];
}
