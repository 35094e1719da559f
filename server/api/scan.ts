import type { NineType } from '@/almanac/nineTypes';
import { isChildForm, type UserPrefs } from '@/core/preferences/userPrefs';
import { textOf } from '@/core/requests/replyFields';
import type { ScannedKind } from '@/points/scan/scannedKinds';
import { judgedConstitution } from '../archive/inquiries';
import type { Area, Call } from '../core/area';
import { INSPECTED, usualSigns, type InspectedPart } from '../inspection/inspection';
import { regimenOf } from '../assistant/regimen';
import { HERE } from '../core/ownAddress';
import { dropLooking, keepLooking, lookingsAt, toldLooking } from '../examinations/lookings';
import { SCANS_IN_ENGLISH } from '../english/scans';
import { SIGNS_IN_ENGLISH } from '../english/signs';
import { CARE } from '../inquiry/care';
import { languageOf, speakerOf, type Say } from '../core/speaker';
import { showsPerson } from '../core/pictureContents';
import type { SentFile } from '../core/fileTypes';
import { taking } from '../core/intake';
import { refuse } from '../core/refuse';
import { dropFile, keepFile, uploadsOf } from '../core/uploads';
import { thingShown } from '../model/thingShown';
import { earnByScan } from '../points/scanning';
import { keepVisitPhoto } from '../stores/visitPhotos';

const DISCLAIMER = '照片内容不在本机识别；以上按档案中的体质列出，仅供参考，不能代替面诊。';

export default {
  /** The reply comes without ours around it. */
  'POST /recognize': taking({ file: { only: ['image'] } }, async (call) => {
    const { file } = call;
    const own = call.visitor;
    const part = await partShown(file, textOf(call.body.mode));
    // All customers of a store's mirror are one guest, who keeps nothing.
    const key = own.isGuest
      ? await keepVisitPhoto(call, '', file)
      : (await keepFile(call.uploads, own, file, { part })).key;
    const recognised = (result: object) => {
      const picture = {
        imageKey: key,
        imageUrl: call.uploads.addressOf(key, { origin: call.origin, hours: 24 }),
      };
      return Response.json({ success: true, result: { ...result, ...picture }, message: '' });
    };
    if (!part) {
      const thing = own.isGuest ? undefined : await thingIn(call, key);
      return recognised(thing ?? OTHER);
    }
    const constitution = judgedConstitution(own);
    if (!constitution) return recognised(unknownTo(speakerOf(call).say));
    const seen = inspected(part, constitution);
    const { findings, syndrome, syndromeDesc, advice } = seen.tcm;
    const imageUrl = `${HERE}/uploads/${key}`;
    const { confidence } = seen;
    keepLooking(call.own, { part, imageUrl, confidence, findings, syndrome, syndromeDesc, advice });
    const tcm = { ...seen.tcm, findings: toldTo(call, findings) };
    return recognised({ ...seen, tcm, framing: framingOf(call.header('x-cl-short-edge')) });
  }),

  /** The photos of one part of the body, the newest first. */
  'GET /wang-history': (call) => ({
    records: lookingsAt(call.own, call.query.part ?? '')
      .map(toldLooking)
      .map((looking) => ({ ...looking, findings: toldTo(call, looking.findings ?? []) })),
  }),

  /** A photo that its user refuses goes with all that was said of it. */
  async 'DELETE /wang-history/:key'({ own, uploads, params: { key } }) {
    const isInHistory = dropLooking(own, `${HERE}/uploads/${key}`);
    // Of whoever has no constitution yet nothing was said: then there is the photo alone.
    if (!isInHistory && !uploadsOf(own).find(key)) return refuse(404, '照片不存在');
    await dropFile(uploads, own, key);
  },
} satisfies Area;

const CATEGORIES: Record<ScannedKind, string> = {
  plant: '花草',
  animal: '动物',
  object: '物品',
  food: '食物',
};

/** What the photo is of, and what that earns. Children are told nothing that nobody has written before. */
async function thingIn(call: Call, key: string) {
  const { visitor: own, uploads, signal } = call;
  if (isChildForm(own.one<UserPrefs>('preferences').read() ?? {})) return undefined;
  const thing = await thingShown({ own, uploads, key, lang: languageOf(call), signal });
  if (!thing) return undefined;
  const { say } = speakerOf(call, SCANS_IN_ENGLISH);
  const points = earnByScan(own, thing);
  return {
    category: CATEGORIES[thing.kind],
    name: thing.name,
    confidence: thing.confidence,
    description: thing.description,
    details: [
      ...(points ? [say('+{n} 福气', { n: points })] : []),
      say('名称由 AI 认出，可能有误。不认识的植物和菌子不要入口。'),
    ],
  };
}

const toldTo = (call: Call, findings: readonly string[]) => speakerOf(call, SIGNS_IN_ENGLISH).all(findings);

/** What the camera was set to; by itself it tells people from things. */
async function partShown(file: SentFile, mode: string): Promise<InspectedPart | undefined> {
  if (Object.hasOwn(INSPECTED, mode)) return mode as InspectedPart;
  return (await showsPerson(file)) ? 'face' : undefined;
}

function inspected(part: InspectedPart, constitution: NineType) {
  const { label } = INSPECTED[part];
  const { main, reason } = CARE[constitution];
  const signs = usualSigns(part, constitution);
  const { diet, lifestyle } = regimenOf(constitution);
  return {
    category: '中医望诊',
    name: `${label}：${constitution === '平和质' ? '大体平和' : `偏${constitution}`}`,
    confidence: 50,
    description: `照你档案里的体质，${label}常见的样子如下，请对着镜子核一核。`,
    isUnseen: true,
    details: [],
    tcm: {
      partLabel: label,
      findings: signs.map(({ said, hint }) => `${said}：${hint}`),
      syndrome: main,
      syndromeDesc: reason,
      advice: [diet[0], ...lifestyle.slice(0, 2)],
      disclaimer: DISCLAIMER,
    },
  };
}

/** Of whoever was never examined there is nothing to tell. */
const unknownTo = (say: Say) => ({
  category: say('中医望诊'),
  name: say('照片已收到'),
  confidence: 0,
  description: say(
    '照片内容不在本机识别，档案里也还没有体质。完成一次 AI 探询后，这里会列出你这类体质常见的样子。',
  ),
  isUnseen: true,
  details: [],
});

/** Pixels below which the fine lines of a tongue or a hand run together. */
const FINE_ENOUGH = 720;

/** How far away something was held nobody can tell here, but whether the photo is fine enough to look at. */
function framingOf(shortEdge: string | undefined) {
  if (!Number(shortEdge)) return undefined;
  return Number(shortEdge) < FINE_ENOUGH
    ? { distance: 'far', tip: '画面偏小，靠近一些再拍，细处看得更清' }
    : { distance: 'ok', tip: '画面够清楚' };
}

const OTHER = {
  category: '其他',
  name: '一张照片',
  confidence: 0,
  description: '本机服务认不出画面里的东西。发给澄岚，用一句话说明是什么、想问什么，就能接着聊。',
  details: [],
};
