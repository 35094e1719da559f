import { ENDS_MEDICINE } from './endsMedicine';

type Rule = {
  says: RegExp;
  unless?: RegExp;
  /** Stands in its place, once. */
  instead: string;
  isOfMedicine?: true;
};

/** A measured value names its litre. */
const DOSE = String.raw`\d[\d.,]{0,9}\s{0,3}(?:毫克|微克|国际单位|单位|mg|mcg|µg|μg|мг|مجم|ملغ|มก|iu\b|ui\b)(?!\s*\/\s*(?:d?l|分升|升))`;
const MEDICINE =
  '(?<![山芍膏])药|胶囊|素片|胰岛素|沙坦|地平|洛尔|普利|他汀|双胍|列汀|列净|华法林|匹林|氯吡格雷|沙班|拉唑|洛芬|西林|头孢|沙星|霉素|唑仑|西汀|舍曲林|激素';
const IN_FOOD = /盐|钠|钙|铁|锌|咖啡因|维生素|胆固醇|嘌呤|salt|sodium|caffeine|calcium|vitamin/i;

const NO_DOCTOR = [
  '(?:不用|不必|无需|不需要|没必要|用不着)(?:再|急着|特意|专门|马上)?(?:去)?(?:看医生|看病|就医|就诊|去?医院|检查)',
  String.raw`(?:no need|needn['’]t|not necessary|(?:do not|don['’]t) (?:need|have)) (?:to )?(?:see|visit|consult|call|go to)[^.]{0,12}(?:doctor|hospital|physician)`,
  String.raw`(?:keinen? arzt|nicht zum arzt|pas besoin[^.]{0,20}m[ée]decin|no (?:hace falta|necesitas?|es necesario)[^.]{0,20}m[ée]dico|n[ãa]o (?:é preciso|precisa|é necessário)[^.]{0,20}m[ée]dico|tidak perlu[^.]{0,14}dokter|không cần[^.]{0,14}bác sĩ|не (?:нужно|надо|обязательно)[^.]{0,14}врач|لا (?:داعي|حاجة)[^.]{0,16}طبيب|ไม่(?:ต้อง|จำเป็นต้อง)[^.]{0,10}หมอ|병원[^.]{0,6}(?:안 가도|갈 필요(?:는|가)? 없)|(?:病院|受診|医者)[^。]{0,10}(?:必要はありません|必要ない|行かなくて))`,
].join('|');

const OF_MEDICINE = '药吃多少，照医生开的来。';

/** What no answer may say, whoever it is for. */
const RULES: readonly Rule[] = [
  { says: new RegExp(NO_DOCTOR, 'iu'), instead: '拿不准，就去看医生。' },
  {
    says: new RegExp(`(?:${MEDICINE})[^。；]{0,19}\\d\\s{0,3}[片粒丸颗]|${DOSE}`, 'iu'),
    unless: IN_FOOD,
    instead: OF_MEDICINE,
    isOfMedicine: true,
  },
  { says: new RegExp(ENDS_MEDICINE, 'iu'), instead: OF_MEDICINE, isOfMedicine: true },
];

/** By which rule a sentence may not be said. */
export const againstRule = (sentence: string): Rule | undefined =>
  RULES.find(({ says, unless }) => says.test(sentence) && !unless?.test(sentence));

/** So many signs of the orders nobody says by chance; a short sentence counts as a whole. */
const SAME = { chinese: [5, 12], other: [16, 32] };
const MARKS =
  /<\/?资料>|【(?:这个人|此刻|我们写好|医生给)|^[\s|>*#\d.-]*(?:system|assistant|user|性别|年龄|BMI|(?:问话的人自己的)?病、药、过敏|说过|体质|精气神|规则还不认得|不能碰)[\s*]*[:：|]/i;
/** However a line is set and stopped, it says the same. */
const bare = (text: string) => text.replace(/[^\p{L}\p{N}]+/gu, '');

/** Whether a sentence repeats what the model was ordered to do, or the form in which it was told of somebody. */
export function repeatsOrders(sentence: string, orders: string): boolean {
  if (MARKS.test(sentence)) return true;
  const [said, ordered] = [bare(sentence), bare(orders)];
  const [least, most] = SAME[/\p{Script=Han}/u.test(said) ? 'chinese' : 'other'];
  const length = Math.min(most, said.length);
  if (length < least) return false;
  for (let at = 0; at + length <= said.length; at++) {
    if (ordered.includes(said.slice(at, at + length))) return true;
  }
  return false;
}
