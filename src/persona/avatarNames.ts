import type { Translate } from '@/i18n/tpl';

const ELEMENTS = { 土: 'tu', 木: 'mu', 水: 'shui', 火: 'huo', 金: 'jin' } as const;
const FORMS = { 君: 'Jun', 岳: 'Yue', 渊: 'Yuan', 雷: 'Lei', 风: 'Feng' } as const;

type Element = keyof typeof ELEMENTS;
type Form = keyof typeof FORMS;
export type AvatarKey = `${(typeof ELEMENTS)[Element]}${(typeof FORMS)[Form]}`;

/** What one of the twenty-five types is called. */
export type AvatarNames = {
  key: AvatarKey;
  code: `${Element}${Form}`;
  element: Element;
  form: Form;
  name: string;
  title: string;
  /** In the old chapter of the twenty-five kinds of people. */
  tone: string;
};

/** The classical tones do not follow one rule: each type has its own. */
const TYPES: readonly [
  code: AvatarNames['code'],
  name: string,
  title: string,
  tone: string,
  toneAlias: string,
][] = [
  ['土君', '厚载', '厚载君子', '上宫', 'taigong'],
  ['土岳', '嘉禾', '嘉禾隐者', '大宫', 'zhenggong'],
  ['土渊', '磐石', '磐石君子', '左宫', 'pangong'],
  ['土雷', '陶朱', '陶朱公', '少宫', 'shaogong'],
  ['土风', '坎宫', '坎宫居士', '加宫', 'jiagong'],
  ['木君', '灵均', '灵均君子', '上角', 'taijue'],
  ['木岳', '扶光', '扶光少年', '大角', 'zhengjue'],
  ['木渊', '劲节', '劲节君子', '判角', 'panjue'],
  ['木雷', '青阳', '青阳骑士', '釱角', 'jiajue'],
  ['木风', '葛覃', '葛覃隐者', '左角', 'shaojue'],
  ['水君', '玄渊', '玄渊谋主', '上羽', 'taiyu'],
  ['水岳', '渊珠', '渊珠隐者', '大羽', 'zhengyu'],
  ['水渊', '安澜', '安澜居士', '桎羽', 'panyu'],
  ['水雷', '涵虚', '涵虚仙人', '众羽', 'jiayu'],
  ['水风', '渊流', '渊流居士', '少羽', 'shaoyu'],
  ['火君', '丹霄', '丹霄君子', '上徵', 'taizhi'],
  ['火岳', '朱华', '朱华仙子', '质徵', 'zhengzhi'],
  ['火渊', '和光', '和光居士', '质判', 'panzhi'],
  ['火雷', '赤羽', '赤羽剑客', '右徵', 'jiazhi'],
  ['火风', '丹若', '丹若佳人', '少徵', 'shaozhi'],
  ['金君', '白圭', '白圭君子', '上商', 'taishang'],
  ['金岳', '瑾瑜', '瑾瑜君子', '（釱）商', 'zhengshang'],
  ['金渊', '凝肃', '凝肃将军', '少商', 'shaoshang'],
  ['金雷', '鉴微', '鉴微御史', '左商', 'jiashang'],
  ['金风', '清商', '秋散人', '右商', 'panshang'],
];

const keyOf = (element: Element, form: Form): AvatarKey => `${ELEMENTS[element]}${FORMS[form]}`;
const capital = (text: string) => text[0].toUpperCase() + text.slice(1).toLowerCase();

export const AVATAR_NAMES: readonly AvatarNames[] = TYPES.map(([code, name, title, tone]) => {
  const [element, form] = [...code] as [Element, Form];
  return {
    key: keyOf(element, form),
    code,
    element,
    form,
    name,
    title,
    tone: tone.replace(/[（）]/g, ''),
  };
});

export const DIGITAL_AVATAR_COUNT = AVATAR_NAMES.length;
export const DIGITAL_AVATAR_KEYS: readonly string[] = AVATAR_NAMES.map(({ key }) => key);
export const DIGITAL_AVATAR_UNLOCK_KEY = 'digital_avatar_unlocked_v1';

/** What some of them were called before; favorites and old posts still say so. */
const FORMER_NAMES: Readonly<Record<string, AvatarKey>> = {
  岱丰: 'tuLei',
  岱丰公: 'tuLei',
  松筠: 'muJun',
  松筠君子: 'muJun',
  素璋: 'jinJun',
  素璋君子: 'jinJun',
  钛角: 'muLei',
};

const KEY_OF_ALIAS = new Map([
  ...Object.entries(FORMER_NAMES),
  ...TYPES.flatMap(([code, name, title, tone, toneAlias], index) =>
    [toneAlias, tone, code + name, title].map((alias) => [alias, AVATAR_NAMES[index].key] as const),
  ),
]);

const WOMEN: ReadonlySet<AvatarKey> = new Set([
  'muFeng',
  'shuiYue',
  'shuiYuan',
  'huoYue',
  'huoYuan',
  'huoFeng',
]);

/** Whether somebody ("男" or "女") is of the other sex than the one as which their type is known. */
export const isCounterpart = (key: AvatarKey, gender: string | undefined): boolean =>
  gender === (WOMEN.has(key) ? '男' : '女');

/** Whatever stands for a type somewhere: a record may lack it. */
export type Named = string | null | undefined;

/** The key of the type that a text names: by its code, key, name, title or classical tone. */
export function digitalAvatarKey(text: Named): AvatarKey | undefined {
  const plain = text?.trim() ?? '';
  const compact = plain.replace(/[（）()·「」《》"'、,，\s]/g, '');
  const alias = KEY_OF_ALIAS.get(plain) ?? KEY_OF_ALIAS.get(compact);
  if (alias) return alias;

  const code = /([木火土金水])([君岳风雷渊])/.exec(plain);
  if (code) return keyOf(code[1] as Element, code[2] as Form);
  const latin = /^(mu|huo|tu|jin|shui)(jun|yue|feng|lei|yuan)$/i.exec(plain);
  if (latin) return (latin[1].toLowerCase() + capital(latin[2])) as AvatarKey;
  return AVATAR_NAMES.find(({ name }) => name === plain)?.key;
}

export function digitalAvatarTitle(text: Named): string | undefined {
  const key = digitalAvatarKey(text);
  return AVATAR_NAMES.find((avatar) => avatar.key === key)?.title;
}

/** A type by its code and its name: 土渊 · 磐石. */
export const digitalAvatarDisplayName = (t: Translate, { code, name }: AvatarNames): string =>
  `${t(code)} · ${t(name)}`;
