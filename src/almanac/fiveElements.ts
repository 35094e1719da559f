/** What belongs to each element, in the order that every list and every tie follows. */
export const FIVE_ELEMENTS = {
  木: { color: '#5F8D7E', direction: '东', season: '春', organ: '肝', emotion: '怒' },
  火: { color: '#C8102E', direction: '南', season: '夏', organ: '心', emotion: '喜' },
  土: { color: '#B8860B', direction: '中', season: '长夏', organ: '脾', emotion: '思' },
  金: { color: '#C0C0C0', direction: '西', season: '秋', organ: '肺', emotion: '悲' },
  水: { color: '#1A1A2E', direction: '北', season: '冬', organ: '肾', emotion: '恐' },
} as const;

export type FiveElement = keyof typeof FIVE_ELEMENTS;

export const ELEMENTS = Object.keys(FIVE_ELEMENTS) as readonly FiveElement[];

export const isElement = (text: unknown): text is FiveElement => ELEMENTS.includes(text as FiveElement);

/** The element that a text names first, such as 火 of "火形人". */
export const elementIn = (text: string | null | undefined): FiveElement | undefined =>
  [...(text ?? '')].find(isElement);

/** The pair of organs with the tissue that shows how they are. */
export const ELEMENT_ORGAN: Record<FiveElement, string> = {
  木: '肝胆 · 筋目',
  火: '心与小肠 · 血脉',
  土: '脾胃 · 肌肉',
  金: '肺与大肠 · 皮毛',
  水: '肾与膀胱 · 骨髓',
};

export const GENERATES: Readonly<Record<FiveElement, FiveElement>> = {
  木: '火',
  火: '土',
  土: '金',
  金: '水',
  水: '木',
};

export const CONTROLS: Readonly<Record<FiveElement, FiveElement>> = {
  木: '土',
  土: '水',
  水: '火',
  火: '金',
  金: '木',
};
