import type { RichBlock } from '@/chat/conversation/chatMessage';
import type { NineType } from '@/almanac/nineTypes';
import { CARE } from '../../inquiry/care';
import {
  INSPECTED,
  partNamed,
  usualSigns,
  type Inspected,
  type InspectedPart,
} from '../../inspection/inspection';
import { regimenOf } from '../regimen';
import { adviceText } from './adviceText';
import type { Answerer, Question } from './answer';

/** A photo of a person, or a wish to see how a tongue, a face or a hand is read. */
export const photoAnswer: Answerer = (question) => {
  const part = partAsked(question);
  if (!part) return undefined;
  const { label, map }: Inspected = INSPECTED[part];
  const type: NineType = question.person.constitution ?? '平和质';
  const signs = usualSigns(part, type);
  const figure: RichBlock[] = map
    ? [
        {
          type: 'annotated-image',
          imageType: map.type,
          anchor: 'FIGURE',
          annotations: signs.map(({ aspect, said, isNormal }) => ({
            zone: map.zones[aspect] ?? aspect,
            status: isNormal ? 'normal' : 'attention',
            finding: said,
          })),
        },
      ]
    : [];
  return {
    text: adviceText({
      opening: [
        `${label}分析`,
        `${type === '平和质' ? '身体平和' : `偏${type}`}的人，${signs[0].aspect}多半${signs[0].seen}：${CARE[type].reason}。`,
        question.person.constitution
          ? '本机服务看不见照片的内容，下面是照你档案里的体质写的常见样子，请对着镜子自己核一核。'
          : '本机服务看不见照片的内容，档案里也还没有你的体质，下面是身体平和的人常见的样子，请对着镜子自己核一核。',
      ].join('\n'),
      more: [
        [
          '| 看哪里 | 常见的样子 | 说明什么 |',
          '|---|---|---|',
          ...signs.map(({ aspect, seen, hint }) => `| ${aspect} | ${seen} | ${hint} |`),
        ].join('\n'),
      ],
      care: regimenOf(type),
      doctor: '颜色突然变了、有溃烂或硬块两周不好，或者人本来就不舒服，照片不能代替面诊，请去医院当面看。',
    }),
    blocks: [...figure, { type: 'action', action: 'further-analysis', missing: ['问诊', '脉象'] }],
  };
};

/** Any other photo, when the words beside it ask for nothing that is known. */
export const otherPhotoAnswer: Answerer = ({ photo }) =>
  photo && {
    text: '照片收好了。本机服务看不见画面，请用一句话告诉我拍的是什么、想问哪一点，比如“这是今天的午饭，糖尿病能吃吗”。',
  };

const ASKS_TO_SEE =
  /(舌|脸(?![红肿麻痒疼热烫])|面|气色|手掌|手相).{0,6}(怎么看|分区|标注|图|辨识|分析|说明什么|正常)|看看.{0,4}(舌|脸|气色|手掌)/;

/** "这是我的舌头，怎么样" beside a photo. Of "这是治眼睛的药" it shows no eye. */
const SHOWS =
  /(这|里|上|拍的?|照的?)(就|都)?是[^，。？?]{0,6}?(舌[头苔]?|脸|面色|气色|手掌|手心|眼睛?|皮肤|体态|站姿)(?![头苔睛上里的])/;

function partAsked({ text, photo }: Question): InspectedPart | undefined {
  if (photo?.part) return partNamed(photo.part);
  const named = ASKS_TO_SEE.test(text) ? partNamed(text) : undefined;
  if (named || !photo) return named;
  const shown = SHOWS.exec(text);
  if (shown) return partNamed(shown[0]);
  // The words beside a photo of food or of a letter name parts of the body too.
  return photo.isHuman ? (partNamed(text) ?? 'face') : partNamed(/^\[(.+)照片\]/.exec(text)?.[1] ?? '');
}
