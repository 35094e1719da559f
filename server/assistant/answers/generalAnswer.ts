import { isSaid } from './sayOnce';
import { calledByItself, findTopic, nearestTopics } from '../../topics/findTopic';
import type { Draft } from '../../advice/gate';
import { urgentSign } from '../../urgency/urgentSign';
import type { Asked, Question } from './answer';

const ABOUT_HEALTH =
  /[痛疼酸麻胀痒肿伤破咬血尿汗睡醒病药吃喝吞抖晕喘闷泡疹癌瘤炎症孕胎]|不舒服|难受|怎么办|怎么调|调理|养生|身体|检查|正常吗|传染|医生|医院/;

const isUnknown = ({ text, person }: Asked) => ABOUT_HEALTH.test(text) && !findTopic(text, person.group);

/** Whoever was not understood may be in danger. */
const IN_DANGER = '人有危险，别等我，马上打 120；心里过不去，打 12356，没人接也打 120。';

/** For what nobody has written about. */
export const generalAnswer = (question: Question): Draft => ({
  text: textFor(question),
  isForAll: true,
  isOpen: true,
  warning: ABOUT_HEALTH.test(question.text) ? IN_DANGER : undefined,
});

const HAS_DEPRESSION = /抑郁|depress/i;

/** Somebody who is low hears first that they are heard. */
const HEARD = '我在，你慢慢说。心里难受的时候，随时可以打 12356，那头有人听。';

/** Behind the number to call; whoever may not want to live is offered nothing to choose from. */
const NOT_ALONE =
  '现在就告诉身边的人，别一个人待着；有孩子要带，先交给别人。在吃的药别停，今天就打电话给开药的医生。我在，你慢慢说。';

function textFor(question: Question): string {
  if (urgentSign(question)?.say.includes('12356')) return NOT_ALONE;
  const { health = '' } = question.person;
  return [HAS_DEPRESSION.test(health) ? HEARD : undefined, replyTo(question)].filter(Boolean).join('\n\n');
}

/** What a question that was not understood may be about, to choose from. */
function choicesFor({ text, person }: Asked): string | undefined {
  // Nobody is asked whether they mean what they have just said.
  const names = nearestTopics(text, person.group)
    .map(calledByItself)
    .filter((name) => name !== `「${text}」`);
  if (!names.length) return undefined;
  return names.length === 1
    ? `你想问的是${names[0]}吗？是的话说一声；不是，就换个说法再讲一遍。`
    : `你想问的是${names.slice(0, -1).join('、')}，还是${names.at(-1)}？说一声就行；都不是，就换个说法再讲一遍。`;
}

const WHICH = '先说说是哪一样，我才答得准。都不是，就告诉我哪里不舒服、多久了。';

function replyTo({ text, person, earlier: [before], offered = [], heard = [], isCall }: Question): string {
  if (offered.length && !choicesFor({ text, person }) && !isSaid(WHICH, heard)) return WHICH;
  if (before && isUnknown(before)) {
    return `谢谢你说得这么细。我还是拿不准，就不耽误你了：把刚才这些话照原样讲给医生听，已经很够用。不知道挂哪一科，就问分诊台，或先挂全科。${IN_DANGER}`;
  }
  if (!/[\u4e00-\u9fff]/.test(text)) {
    return `这句我没看明白。用几个字说说哪里不舒服就行，比如“睡不着”，或者“孩子咳嗽”。${IN_DANGER}`;
  }
  const choices = choicesFor({ text, person });
  if (choices) return `${choices}\n\n${IN_DANGER}`;
  if (isCall && !ABOUT_HEALTH.test(text))
    return `这个我帮不上忙。身上哪里不舒服，说给我听就行。\n\n${IN_DANGER}`;
  return ABOUT_HEALTH.test(text)
    ? [
        '这件事我手边没有写好的答案，不想随口说。先把情况理清楚，去看医生也用得上。',
        [
          '- **多久了**：哪天开始，是一阵一阵，还是一直在。',
          '- **什么时候重**：饭前饭后、白天夜里、动一动还是躺下。',
          '- **还伴着什么**：发烧、体重变化、睡不好，或别的地方也不对。',
        ].join('\n'),
        `把这三样告诉我，换个说法再问一次也行。要是突然加重、发高烧，或疼得做不了事，就不用问了，直接去医院。${IN_DANGER}`,
      ].join('\n\n')
    : `这个我帮不上忙。睡觉、吃饭、心情、运动，老人和孩子的小毛病，都可以问我；想要一份计划，就说“帮我制定 7 天的调理计划”。\n\n${IN_DANGER}`;
}
