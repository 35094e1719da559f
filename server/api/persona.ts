import type { Constitution25 } from '@/almanac/constitutions25';
import { textOf } from '@/core/requests/replyFields';
import type { PersonaGenEvent, PersonaImage, PersonaMe } from '@/persona/generation/personaApi';
import { currentType } from '../archive/constitution';
import { elementColor, personaOf } from '../reckoning/persona';
import type { Profile } from '../archive/profile';
import type { Area, Call } from '../core/area';
import { eventStream } from '../core/eventStream';
import { HERE, reachable } from '../core/ownAddress';
import type { Kept, OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { dropFile, keepFile } from '../core/uploads';
import { painter } from '../stories/painter';
import { paintingNamed, PAINTINGS, type Painting } from '../stories/paintings';
import { wishIn } from '../stories/storyTexts';
import { changePostVisibility, publishPost } from '../tables/feedPosts';

type Figure = { key: string; style: Painting; isPreset: boolean; postId?: string };

const figuresOf = (own: OwnRecords) => own.many<Figure>('persona-figures');
const activeOf = (own: OwnRecords) => own.one<{ id: string }>('persona-active');

const shown = (own: OwnRecords, { id, key }: Kept<Figure>): PersonaImage => ({
  id,
  url: `${HERE}/uploads/${key}`,
  source: 'ai',
  isActive: activeOf(own).read()?.id === id,
});

const STAGES = [
  { id: 'type', title: '读取气质' },
  { id: 'paint', title: '落笔作画' },
  { id: 'finish', title: '润色装裱' },
];

/** As high as the app's stage for it. */
const SHAPE = 1 / 0.72;

const knownType = ({ mine }: Pick<Call, 'mine'>) =>
  currentType(mine) ?? refuse(409, '完成一次 AI 探询后，即可生成你的五行气质数字人');

function paint(call: Call, { note = '', isPreset }: { note?: string; isPreset: boolean }): Response {
  const type = knownType(call);
  return eventStream(painted(call, { type, note, isPreset }));
}

/** What somebody asks for, one by one. */
const wishesIn = (note: string) =>
  note
    .split(/[，,、；;。.!！\n]|和|\band\b/)
    .map((part) => part.trim())
    .filter(Boolean);

type Wanted = { type: Constitution25; note: string; isPreset: boolean };

async function* painted(call: Call, { type, note, isPreset }: Wanted): AsyncGenerator<PersonaGenEvent> {
  const { mine, uploads, origin, body } = call;
  const { key: avatar, name, code } = personaOf(type);
  const [style, wish] = [paintingNamed(textOf(body.style)), wishIn(note)];
  const { gender } = mine.one<Profile>('profile').read() ?? {};
  const { say } = speakerOf(call);
  try {
    yield { type: 'stages', stages: STAGES };
    yield { type: 'log', text: say('你是{code}·{name}', { code: say(code), name: say(name) }) };
    if (wish) yield { type: 'log', text: say('照你的描述，画里有{wish}', { wish: say(wish.words) }) };
    yield { type: 'progress', percent: 20 };
    const { paintPanel } = await painter();
    const picture = await paintPanel(
      {
        framing: 'alone',
        land: type.element,
        air: wish?.air ?? 'clear',
        people: [{ key: avatar, gender }],
        shape: SHAPE,
      },
      style,
    );
    yield { type: 'progress', percent: 80 };
    const { key } = await keepFile(uploads, mine, new File([new Uint8Array(picture)], 'figure.jpg'));
    const figure = figuresOf(mine).put({ key, style, isPreset });
    yield { type: 'progress', percent: 100 };
    const missing = wishesIn(note).filter((one) => !wish?.said.test(one));
    yield {
      type: 'result',
      image: reachable(shown(mine, figure), origin),
      ...(missing.length && { missing }),
    };
  } catch (error) {
    console.error(error);
    yield { type: 'error', message: '画到一半停住了，请再试一次' };
  }
}

/** Head and shoulders, as they stand in a picture of this shape. */
const HEAD = { left: 150, top: 100, width: 420, height: 420 };

export default {
  'GET /me'({ own }) {
    const type = currentType(own);
    const figures = figuresOf(own).list();
    const active = figures.find(({ id }) => id === activeOf(own).read()?.id);
    const styles = Object.entries(PAINTINGS).map(([id, { label }]) => ({ id, label }));
    const persona = type && personaOf(type);
    return Response.json({
      constitution: persona
        ? {
            code: persona.code,
            name: persona.name,
            label: persona.title,
            yinyang: persona.yinyang,
            oneLiner: persona.oneLiner,
            color: elementColor(persona.element),
          }
        : null,
      current: active ? shown(own, active) : null,
      presets: styles.map(({ id: style }) => {
        const preset = figures.find((figure) => figure.isPreset && figure.style === style);
        return { style, ready: !!preset, ...(preset && { image: shown(own, preset) }) };
      }),
      styles,
      gallery: figures.filter(({ isPreset }) => !isPreset).map((figure) => shown(own, figure)),
      needInquiry: !type,
    } satisfies PersonaMe);
  },

  'POST /preset/generate': (call) => paint(call, { isPreset: true }),
  'POST /generate': (call) => paint(call, { note: textOf(call.body.note), isPreset: false }),

  /** The figure in use looks out of the user's profile, too. */
  async 'POST /active'({ mine, uploads, body }) {
    const { id, key } = figuresOf(mine).get(textOf(body.id));
    const picture = (await uploads.read(key)) ?? refuse(404, '这张形象已经不在了');
    const { default: sharp } = await import('sharp');
    const head = await sharp(picture.bytes).extract(HEAD).resize(320).jpeg({ quality: 84 }).toBuffer();
    const avatar = await keepFile(uploads, mine, new File([new Uint8Array(head)], 'avatar.jpg'));
    mine.one<Profile>('profile').merge({ avatar: `${HERE}/uploads/${avatar.key}` });
    activeOf(mine).write({ id });
    return Response.json({ id });
  },

  'POST /publish'({ db, userId, mine, body }) {
    const figures = figuresOf(mine);
    const { id, key, postId } = figures.get(textOf(body.id));
    const isPrivate = body.visibility !== 'public';
    const isChanged = !!postId && changePostVisibility(db, userId, postId, isPrivate);
    if (!isChanged && !isPrivate) {
      const { code, name, oneLiner } = personaOf(knownType({ mine }));
      const post = publishPost(db, userId, {
        content: `我的五行形象：${code}·${name}\n${oneLiner}`,
        kind: 'persona',
        topic: '数字人形象',
        images: [`${HERE}/uploads/${key}`],
      });
      figures.patch(id, { postId: post });
    }
    return Response.json({ id });
  },

  async 'DELETE /:id'({ mine, params, uploads }) {
    const figures = figuresOf(mine);
    const { id, key, postId } = figures.get(params.id);
    figures.remove(id);
    // A post keeps its picture.
    if (!postId) await dropFile(uploads, mine, key);
    return Response.json({ id });
  },
} satisfies Area;
