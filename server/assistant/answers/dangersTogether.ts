import type { WordName } from '@/hearing/chinese/danger';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { FEVER_WITHOUT_DEFENCE } from '@/hearing/danger/vitalBands';
import { wordsHeard } from '@/hearing/danger/wordsHeard';
import { WHOM, type Whom } from '../../urgency/whom';
import type { Question } from './answer';
import { doubtAbroad, wordsAbroad } from './emergencyWords';
import { adviceWithNumber } from './readingAbroad';

type Together = {
  /** How the illness or the medicine is called in the languages that have whole words of danger. */
  has: string;
  /** The same as an archive tells it in Chinese. */
  whom: readonly Whom[];
  tells: readonly WordName[];
  /** Whose words are said; else those on a fever without defence. */
  kind?: EmergencyKind | 'reaction';
};

/** What cannot wait with an illness or a medicine, for those who write another language. */
const TOGETHER: readonly Together[] = [
  {
    has: 'dialys|diálisis|diálise|dialisi|диализ|غسيل الكلى|أغسل الكلى|透析|투석',
    whom: ['透析'],
    tells: ['weak', 'racing', 'short', 'hard', 'skipped'],
    kind: 'acute',
  },
  {
    has: 'm[yi]asth?[eé]ni|миастени|الوهن العضلي|重症筋無力|중증 ?근무력',
    whom: ['重症肌无力'],
    tells: ['swallowsBadly', 'speech', 'hard', 'short', 'chokes'],
    kind: 'breath',
  },
  {
    has: 'addison|adrenal (?:insuff|crisis)|nebennieren|surrénal|suprarrenal|surren|аддисон|надпочечник|أديسون|副腎|부신',
    whom: ['长期吃激素'],
    tells: ['vomits', 'diarrhoea', 'fever', 'skipped'],
    kind: 'acute',
  },
  {
    has: 'm[eé]th?otrexat|metotre[xk]sat|метотрексат|ميثوتريكسات|メトトレキサート|메토트렉세이트|(?:th?iam|methim|carbim|karbim)azol|тиамазол|ميثيمازول|チアマゾール|メルカゾール|메티마졸|[ck]lo[zs]apin|клозапин|クロザピン|클로자핀|azath?ioprin|азатиоприн|アザチオプリン|아자티오프린',
    whom: ['吃甲亢药', '吃甲氨蝶呤'],
    tells: ['fever', 'rigors', 'chills'],
  },
  {
    has: 'spleen|splenectom|splénectom|esplenectom|\\bmilz\\b|\\brate (?:enlevée|retirée)|без селез|удалили селез|الطحال|脾臓|비장|ta[ck]rolimus|такролимус|タクロリムス|타크로리무스|transplant|trasplant|пересад|移植|이식',
    whom: ['在化疗', '免疫力低'],
    tells: ['fever', 'rigors', 'chills'],
  },
  {
    has: 'g-?6-?pd|fa[vb]is|фавизм|أنيميا الفول|الفوال|ソラマメ中毒|잠두',
    whom: ['蚕豆病'],
    tells: ['urine', 'yellow', 'black'],
    kind: 'acute',
  },
  {
    has: 'cillin|[ck]ilin|циллин|سيلين|シリン|실린|antib|антиб|مضاد|抗生|항생|kháng sinh|ปฏิชีวนะ|ceph|cef|цеф|sulfa|сульф|ibupr|ибупр|إيبوبروفين|イブプロフェン|이부프로펜',
    whom: [],
    tells: ['rash'],
    kind: 'reaction',
  },
];

const patterns = TOGETHER.map((one) => ({ ...one, has: new RegExp(one.has, 'i') }));

export async function dangerTogetherAbroad(
  question: Pick<Question, 'text' | 'person'>,
  lang: string,
): Promise<string | undefined> {
  const {
    text,
    person: { health = '', said = [] },
  } = question;
  const told = [text, ...said, health].join('; ');
  const heard = wordsHeard(text).flat();
  const found = patterns.find(
    ({ has, whom, tells, kind }) =>
      tells.some((word) => heard.includes(word)) &&
      // An allergy in the archive is why somebody does not take that medicine.
      (kind === 'reaction' ? has.test(text) : has.test(told) || whom.some((one) => WHOM[one]({ health }))),
  );
  if (!found) return undefined;
  if (found.kind === 'reaction') return doubtAbroad('reaction', lang);
  return found.kind
    ? wordsAbroad(found.kind, question, lang)
    : adviceWithNumber({ '': FEVER_WITHOUT_DEFENCE }, lang);
}
