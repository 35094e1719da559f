import { parseBirthText } from '@/almanac/birthText';
import { fieldsOf, textOf } from '@/core/requests/replyFields';
import type { ComicStory, PersonaGenEvent, StoryMatchOptions } from '@/persona/generation/personaApi';
import { sanitizeContent } from '@/social/feed/contentRules';
import { bornTypeOf } from '../../archive/bornType';
import { constitutionLabel, currentType } from '../../archive/constitution';
import { codeOf, officialPairsOf, typeOfCode } from '../../archive/officialPairs';
import { elementColor } from '../../reckoning/persona';
import type { Profile } from '../../archive/profile';
import { sayOfTypes } from '../../archive/temperaments/sayOfTypes';
import type { Area, Call } from '../../core/area';
import { eventStream } from '../../core/eventStream';
import { HERE, reachable } from '../../core/ownAddress';
import type { Kept } from '../../core/records';
import { refuse } from '../../core/refuse';
import { dropFile, keepFile } from '../../core/uploads';
import { comparePair } from '../../reckoning/comparePair';
import { painter } from '../../stories/painter';
import { paintingNamed, PAINTINGS, type Painting } from '../../stories/paintings';
import { fellowNamed, fellowsOf, storiesOf, type Story } from '../../stories/stories';
import { THEMES, type ThemeName } from '../../stories/storyTexts';
import { writeStory, type Character } from '../../stories/writeStory';
import { changePostVisibility, publishPost } from '../../tables/feedPosts';

const LONGEST_NAME = 20;

const labelled = (table: Record<string, { label: string }>) =>
  Object.entries(table).map(([id, { label }]) => ({ id, label }));

/** The app reads these replies without an envelope. */
const bare = (reply: object) => Response.json(reply);

function shown(story: Kept<Story>): ComicStory {
  const { id, title, subtitle, logline, coverUrl, panels, ending, visibility, postId } = story;
  return { id, title, subtitle, logline, coverUrl, panels, ending, visibility, postId };
}

/** With whom the story is, or why not in words for the user. */
function partnerIn(call: Call): Character | string {
  const { code, profileId, birth, name } = fieldsOf(call.body.partner);
  if (profileId) {
    const fellow = fellowNamed(call, textOf(profileId));
    return fellow ? { type: fellow.type, name: fellow.nickname } : '没有找到这位同修';
  }
  if (birth) {
    const born = parseBirthText(textOf(birth));
    if (!born) return '这个生辰无法识别，请检查日期';
    const { type } = bornTypeOf(new Date(born.iso), { hasHour: born.hasTime });
    return { type, name: textOf(name).trim().slice(0, LONGEST_NAME) || '好友' };
  }
  const type = typeOfCode(textOf(code));
  return type ? { type, name: type.name } : '请先选一位和你同行的人';
}

const STAGES = [
  { id: 'write', title: '写故事' },
  { id: 'cover', title: '画封面' },
  { id: 'panels', title: '画四格' },
  { id: 'bind', title: '装订成册' },
];

type Plan = ReturnType<typeof writeStory> & { partnerName: string; painting: Painting };

async function* painted(call: Call, plan: Plan): AsyncGenerator<PersonaGenEvent> {
  const { title, subtitle, logline, ending, partnerName, painting } = plan;
  const pictureKeys: string[] = [];
  const paint = async (panel: Plan['cover'] | Plan['panels'][number]['panel']) => {
    const { paintPanel } = await painter();
    const picture = await paintPanel(panel, painting);
    const { key } = await keepFile(call.uploads, call.mine, new File([new Uint8Array(picture)], 'story.jpg'));
    pictureKeys.push(key);
    return `${HERE}/uploads/${key}`;
  };
  try {
    yield { type: 'stages', stages: STAGES };
    yield { type: 'log', text: `写好了：${title}` };
    yield { type: 'progress', percent: 12 };
    const coverUrl = await paint(plan.cover);
    yield { type: 'log', text: '封面画好了' };
    yield { type: 'progress', percent: 28 };
    const panels: Story['panels'][number][] = [];
    for (const [place, { caption, dialogue, panel }] of plan.panels.entries()) {
      panels.push({ index: place + 1, url: await paint(panel), caption, dialogue });
      yield { type: 'log', text: `第 ${place + 1} 格：${caption}` };
      yield { type: 'progress', percent: 28 + 17 * (place + 1) };
    }
    const story = storiesOf(call.mine).put({
      title,
      subtitle,
      logline,
      coverUrl,
      panels,
      ending,
      partnerName,
      pictureKeys,
      visibility: 'private',
    });
    yield { type: 'progress', percent: 100 };
    yield { type: 'result', story: reachable(shown(story), call.origin) };
  } catch (error) {
    console.error(error);
    for (const key of pictureKeys) await dropFile(call.uploads, call.mine, key);
    yield { type: 'error', message: '画到一半停住了，请再试一次' };
  }
}

function publish({ db, userId, mine }: Call, story: Kept<Story>, isPrivate: boolean): string | undefined {
  if (story.postId && changePostVisibility(db, userId, story.postId, isPrivate)) return story.postId;
  if (isPrivate) return undefined;
  const { title, logline, ending, coverUrl, panels } = story;
  const lines = [`【${title}】`, logline, ...panels.map(({ caption }) => caption), `—— ${ending}`];
  const content =
    sanitizeContent(lines.join('\n')) ?? refuse(400, '内容含有违规或医疗宣称词汇，请调整后重试');
  const images = [coverUrl, ...panels.map(({ url }) => url)].filter((url) => url !== undefined);
  return publishPost(db, userId, {
    content,
    kind: 'comic',
    topic: 'AI 漫画',
    tags: ['气质故事'],
    images,
    constitution: constitutionLabel(mine),
  });
}

export default {
  /** With whom the user can be in a story, and how it can be told. */
  'GET /match'(call) {
    const type = currentType(call.own);
    const options: StoryMatchOptions = { themes: labelled(THEMES), styles: labelled(PAINTINGS) };
    if (!type) return bare({ ...options, self: null, official: [], people: [] });
    const official = Object.entries(officialPairsOf(type, sayOfTypes(call))).map(
      ([role, { code, name, reason }]) => {
        const other = typeOfCode(code)!;
        return { role, code, name, element: other.element, reason, score: comparePair(type, other).score };
      },
    );
    const people = fellowsOf(call, call.userId).map(({ id, nickname, constitution, type: other }) => {
      const { level, score } = comparePair(type, other, sayOfTypes(call));
      return { profileId: id, nickname, constitution, level, score };
    });
    const self = {
      code: codeOf(type),
      name: type.name,
      constitutionLabel: constitutionLabel(call.own) ?? '',
      color: elementColor(type.element),
    };
    return bare({ ...options, self, official, people } satisfies StoryMatchOptions);
  },

  'GET /': ({ mine }) =>
    bare({
      items: storiesOf(mine)
        .list()
        .map(({ id, title, coverUrl, partnerName, panels, visibility, postId }) => ({
          id,
          title,
          coverUrl,
          partnerName,
          panelCount: panels.length,
          visibility,
          postId,
        })),
    }),

  'GET /:id': ({ mine, params }) => bare(shown(storiesOf(mine).get(params.id))),

  'POST /generate'(call) {
    const { mine, body } = call;
    const type = currentType(mine) ?? refuse(409, '完成一次 AI 探询后，即可生成你的五行气质故事');
    const partner = partnerIn(call);
    // Of a refused stream the app would only know its status.
    if (typeof partner === 'string') return eventStream([{ type: 'error', message: partner }]);
    const [theme, style] = [textOf(body.theme), textOf(body.style)];
    const { gender } = mine.one<Profile>('profile').read() ?? {};
    const written = writeStory({ type, name: type.name, gender }, partner, {
      theme: Object.hasOwn(THEMES, theme) ? (theme as ThemeName) : 'meet',
      note: textOf(body.note),
    });
    const painting = paintingNamed(style);
    return eventStream(painted(call, { ...written, partnerName: partner.name, painting }));
  },

  'POST /:id/publish'(call) {
    const stories = storiesOf(call.mine);
    const story = stories.get(call.params.id);
    const visibility = call.body.visibility === 'public' ? 'public' : 'private';
    const postId = publish(call, story, visibility === 'private');
    stories.patch(story.id, { visibility, postId });
    return bare({ visibility, postId });
  },

  async 'DELETE /:id'({ mine, params, uploads }) {
    const stories = storiesOf(mine);
    const { id, postId, pictureKeys } = stories.get(params.id);
    stories.remove(id);
    // A post keeps its pictures.
    if (!postId) await Promise.all(pictureKeys.map((key) => dropFile(uploads, mine, key)));
    return bare({ id });
  },
} satisfies Area;
