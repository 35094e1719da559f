type Element = '木' | '火' | '土' | '金' | '水';

/** In the order in which they are tried. */
const ELEMENTS: readonly { element: Element; words: string[]; colors: [string, string] }[] = [
  { element: '木', words: ['木', '春', '青', '肝', '筋', '雷', '生发'], colors: ['#0E9F76', '#7ED9B5'] },
  { element: '火', words: ['火', '夏', '红', '心', '神', '阳', '暑'], colors: ['#FF543A', '#FFB199'] },
  { element: '土', words: ['土', '长夏', '黄', '脾', '肉', '湿', '化'], colors: ['#C9A96E', '#EBD9A9'] },
  { element: '金', words: ['金', '秋', '白', '肺', '皮', '燥', '收'], colors: ['#B8C4D9', '#E8EEF7'] },
  { element: '水', words: ['水', '冬', '黑', '肾', '骨', '寒', '藏'], colors: ['#3B6FD4', '#A8C8F0'] },
];
const EARTH = ELEMENTS[2];

const evokedBy = (text: string) =>
  ELEMENTS.find(({ words }) => words.some((word) => text.includes(word))) ?? EARTH;

/** The phase that a text evokes. */
export const wuxingOfPrompt = (text: string): Element => evokedBy(text).element;

/** Draws a small card for a text, in the colours of its phase: the same text gives the same card. */
export function aiComposeArt(prompt: string): string {
  // The cut may leave half an emoji, which no address can hold.
  const caption = prompt.slice(0, 24).replace(/[\ud800-\udfff]/gu, '') || '养生意境';
  const { element, colors } = evokedBy(prompt);
  const seed = hash(prompt || 'default');
  const [x, y, r] = [120 + (seed % 80), 90 + ((seed >> 3) % 60), 26 + ((seed >> 6) % 22)];
  const dots = Array.from({ length: 14 }, (_, i) => {
    const radius = 0.6 + (hash(`${prompt}-r${i}`) % 12) / 10;
    const opacity = 0.25 + ((seed >> i) % 5) / 12;
    return (
      `<circle cx="${hash(`${prompt}-s${i}`) % 320}" cy="${hash(`${prompt}-y${i}`) % 200}" ` +
      `r="${radius.toFixed(1)}" fill="#FFFFFF" opacity="${opacity.toFixed(2)}"/>`
    );
  });
  const svg = [
    '<svg xmlns="http://www.w3.org/2000/svg" width="320" height="200" viewBox="0 0 320 200">',
    '<defs>',
    `<linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${colors[0]}"/>`,
    `<stop offset="1" stop-color="${colors[1]}"/></linearGradient>`,
    '<radialGradient id="m" cx="0.5" cy="0.5"><stop offset="0" stop-color="#FFFFFF" stop-opacity="0.85"/>',
    '<stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></radialGradient>',
    '<linearGradient id="d" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#1B2440" stop-opacity="0"/>',
    '<stop offset="1" stop-color="#1B2440" stop-opacity="0.5"/></linearGradient>',
    '</defs>',
    '<rect width="320" height="200" fill="url(#g)"/>',
    ...dots,
    `<circle cx="${x}" cy="${y}" r="${r + 16}" fill="url(#m)"/>`,
    `<circle cx="${x}" cy="${y}" r="${r}" fill="#FFFFFF" opacity="0.92"/>`,
    // The halo may lie behind the caption: dusk at its foot keeps the white letters readable.
    '<rect y="80" width="320" height="120" fill="url(#d)"/>',
    '<text x="160" y="182" font-size="13" text-anchor="middle" fill="#FFFFFF" opacity="0.95" font-family="serif">',
    `${escapeXml(caption)} · ${element}行意境</text>`,
    '</svg>',
  ];
  return `data:image/svg+xml;utf8,${encodeURIComponent(svg.join(''))}`;
}

/** 32-bit FNV-1a over the text's UTF-16 units. */
function hash(text: string): number {
  let value = 2166136261;
  for (let i = 0; i < text.length; i += 1) value = Math.imul(value ^ text.charCodeAt(i), 16777619);
  return Math.abs(value);
}

const XML_ESCAPES: Record<string, string> = {
  '<': '&lt;',
  '>': '&gt;',
  '&': '&amp;',
  "'": '&apos;',
  '"': '&quot;',
};

const escapeXml = (text: string) => text.replace(/[<>&'"]/g, (sign) => XML_ESCAPES[sign]);
