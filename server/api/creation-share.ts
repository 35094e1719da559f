import { fieldsOf, numberOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { sanitizeContent, validatePublish, type PublishRefusal } from '@/social/feed/contentRules';
import { constitutionLabel } from '../archive/constitution';
import type { Area, Call } from '../core/area';
import { HERE, isKeptHere } from '../core/ownAddress';
import { refuse } from '../core/refuse';
import { publishPost } from '../tables/feedPosts';

/** What a post made of a text may be; the others are made of what their service knows. */
const KINDS = ['checkin', 'plan', 'diagnosis', 'solar', 'help', 'chat', 'persona', 'comic'];

const REFUSALS: Record<PublishRefusal, string> = {
  'content-empty': '内容为空，先写点什么吧',
  'content-too-long': '内容太长了，请控制在 2000 字以内',
  'too-many-images': '最多分享 9 张图片',
  'topic-too-long': '话题太长了，请控制在 30 字以内',
};

type Creation = Omit<Parameters<typeof publishPost>[2], 'constitution' | 'isPrivate'>;

function share(call: Call, creation: Creation) {
  const { db, userId, mine, body } = call;
  const refusal = validatePublish({ images: [], ...creation });
  if (refusal) refuse(400, REFUSALS[refusal]);
  const content =
    sanitizeContent(creation.content) ?? refuse(400, '内容含有违规或医疗宣称词汇，请调整后重试');
  const isPrivate = body.visibility === 'private';
  const constitution = constitutionLabel(mine);
  return { id: publishPost(db, userId, { ...creation, content, constitution, isPrivate }) };
}

type Track = { title: string; url: string; durationSec: number };

export default {
  'POST /text'(call) {
    const { body, origin } = call;
    const kind = textOf(body.kind);
    return share(call, {
      content: textOf(body.content),
      kind: KINDS.includes(kind) ? kind : 'chat',
      topic: textOf(body.topic) || undefined,
      images: textsOf(body.images)
        .map((url) => url.replace(origin, HERE))
        .filter(isKeptHere),
      tags: textsOf(body.tags),
    });
  },

  'POST /music'(call) {
    const track = call.mine.many<Track>('healing-tracks').get(String(numberOf(call.body.trackId)));
    return share(call, {
      content: textOf(call.body.caption).trim() || `正在听「${track.title}」`,
      kind: 'music',
      tags: ['五音疗愈'],
      voice: { url: HERE + new URL(track.url).pathname, durationMs: track.durationSec * 1000 },
    });
  },

  'POST /aroma'(call) {
    const { caption, purposeLabel, blend } = call.body;
    const { name, oils, baseOil, cautions } = fieldsOf(blend);
    const drops = recordsOf(oils).map((oil) => `${textOf(oil.name)} ${numberOf(oil.drops) ?? 1} 滴`);
    if (!textOf(name) || drops.length === 0) refuse(400, '这份香方不完整');
    const recipe = [drops.join('、'), textOf(baseOil) && `基底：${textOf(baseOil)}`, ...textsOf(cautions)];
    return share(call, {
      content: [textOf(caption).trim() || `调了一方「${textOf(name)}」`, ...recipe]
        .filter(Boolean)
        .join('\n'),
      kind: 'aroma',
      tags: ['香方', textOf(purposeLabel)].filter(Boolean),
    });
  },
} satisfies Area;
