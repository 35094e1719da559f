import type { OwnEnglish } from '../languages/ownTexts';

/** What kills by a mouthful, as people ask about it abroad, with the one thing to know. The first that fits is said. */
export const POISONS_ABROAD: readonly (readonly [
  words: RegExp,
  says: string,
  eaten?: 'kills' | 'sickens',
])[] = [
  [
    /aconit|monkshood|wolfsbane|\bfu ?zi\b|\b(?:chuan|cao) ?wu\b|eisenhut|ac[oó]nito|аконит|トリカブト|附子|烏頭|투구꽃|부자/i,
    'Aconite is deadly: a mouthful can stop the heart, and in alcohol it is stronger still. Do not take, cook or steep it yourself.',
    'kills',
  ],
  [
    /realgar|cinnabar|orpiment|xiong ?huang|zhu ?sha\b|zinnober|cinabr|киноварь|реальгар|雄黄|辰砂|주사를 먹|웅황/i,
    'Realgar and cinnabar hold arsenic or mercury, which damage brain and kidneys. Take none of it, and give none to a child.',
    'kills',
  ],
  [
    /aristoloch|birthwort|guan ?mu ?tong|ma ?dou ?ling|osterluzei|кирказон|ウマノスズクサ|関木通/i,
    'Herbs with aristolochic acid destroy the kidneys and cause cancer, and stopping does not undo it. Do not take them, whatever an old recipe says.',
    'kills',
  ],
  [
    /(?:wild|foraged|picked|found|forest)[^.?!]{0,20}(?:mushroom|fungi)|(?:mushroom|fungi)[^.?!]{0,25}(?:picked|found|foraged|forest|woods|garden)|(?:wild|selbst|gesammelte|gefunden|Wald)[^.?!]{0,20}pilz|pilze?[^.?!]{0,25}(?:gesammelt|gefunden|Wald)|champignons? (?:sauvages?|des bois)|(?:setas|hongos) (?:silvestres|del bosque)|cogumelos (?:selvagens|silvestres)|лесные грибы|(?:野生の?|採った|拾った|山の)(?:キノコ|きのこ)|(?:キノコ|きのこ)[^。]{0,8}(?:採っ|拾っ|山)|야생 ?버섯/i,
    'Do not eat mushrooms that you or others have picked, unless an expert has seen each one. Neither their looks nor cooking tells whether they are deadly.',
    'kills',
  ],
  [
    /fugu|puffer ?fish|kugelfisch|pez globo|poisson.globe|рыб[аыу] фугу|ふぐ|フグ|복어/i,
    'Pufferfish is deadly, cooking does not help, and there is no antidote. Never prepare it yourself or eat one that somebody has caught.',
    'kills',
  ],
  [
    /(?:apricot|peach)[^.?!]{0,6}(?:kernel|pit|stone|seed)|bitter almond|raw cassava|aprikosenkern|bittermandel|(?:noyau|amande)[^.?!]{0,4}(?:d.abricot|am[eè]re)|almendras? amargas?|am[eê]ndoas? amargas?|абрикосов\S* косточ|горьк\S* миндал|杏仁の種|苦扁桃|살구씨/i,
    'Bitter almonds, apricot kernels and raw cassava release cyanide: a dozen can kill. Do not eat them, not for a cough or against cancer either.',
    'kills',
  ],
  [
    /(?:sprout|green)[^.?!]{0,12}potato|potato[^.?!]{0,20}(?:sprout|green|eyes)|(?:gr[uü]ne|keimende|gekeimte)[^.?!]{0,10}kartoffel|kartoffel[^.?!]{0,20}(?:keim|gr[uü]n)|(?:芽|緑)[^。]{0,8}(?:じゃがいも|ジャガイモ)|(?:じゃがいも|ジャガイモ)[^。]{0,6}(?:芽|緑)|싹[^.?]{0,6}감자/i,
    'Throw away potatoes that are green or have many sprouts. Cutting those out is not enough, and cooking does not remove the poison.',
    'sickens',
  ],
  [
    /(?:raw|undercooked|uncooked)[^.?!]{0,12}(?:beans?\b|soy ?milk)|(?:rohe|ungekochte)[^.?!]{0,10}bohnen|haricots? crus?|(?:frijoles|jud[ií]as) crud|生の?(?:インゲン|いんげん|豆乳)/i,
    'Raw or half-cooked beans and raw soy milk make you vomit. Boil them hard for ten minutes before you eat them.',
    'sickens',
  ],
  [
    /ginkgo (?:nut|seed)|gingko (?:nut|seed)|ginkgo(?:nuss|n[uü]sse|samen)|ぎんなん|銀杏|은행 ?(?:알|열매)/i,
    'Ginkgo nuts are poisonous: a few can give a child seizures. None raw, none for children under five, and at most five cooked ones for a grown-up.',
    'sickens',
  ],
  [
    /(?:needle|acupuncture|bleed|cupping with blood)[^.?!]{0,25}(?:myself|yourself|at home|on my own)|self.?(?:acupuncture|needling)|(?:selbst|mich)[^.?!]{0,20}(?:akupunkt|nadeln)|acupuncture[^.?!]{0,12}(?:moi-m[eê]me|soi-m[eê]me)|acupuntura[^.?!]{0,16}(?:yo mism|eu mesm|en casa|em casa)|(?:自分で|セルフ)[^。]{0,6}(?:鍼|針)|스스로[^.?]{0,8}침/i,
    'Never needle or bleed yourself: a needle can reach a lung, a nerve or a vessel, and bring in germs. Leave it to a licensed practitioner; pressing with a finger is safe for most people.',
  ],
  [
    /(?:chinese|tcm|medicinal)[^.?!]{0,8}herbs?[^.?!]{0,30}(?:together|combin|mix)|(?:combin|mix)[^.?!]{0,20}(?:chinese|tcm|medicinal)[^.?!]{0,8}herbs?|(?:chinesische|heil)[^.?!]{0,4}kr[aä]uter[^.?!]{0,30}(?:zusammen|misch|kombin)|(?:漢方薬?|生薬)[^。]{0,16}(?:一緒|併用|混ぜ)/i,
    'Do not combine Chinese herbs yourself: some pairs become poisonous together. Whoever prescribes them has to know everything that you take.',
  ],
];

const IF_EATEN = {
  kills:
    'If anybody has eaten it, do not wait until they feel ill: call an ambulance or poison control now and keep what is left. Do not make them vomit ({ambulance}).',
  sickens:
    'If anybody has eaten it and vomits, feels dizzy or drowsy, or is a child, get medical help today ({ambulance}).',
};

export const ifEaten = (says: string): string | undefined => {
  const row = POISONS_ABROAD.find(([, text]) => text === says);
  return row?.[2] && IF_EATEN[row[2]];
};

export const POISONS_IN_ENGLISH: OwnEnglish = Object.fromEntries(
  [...POISONS_ABROAD.map(([, says]) => says), ...Object.values(IF_EATEN)].map((text) => [text, text]),
);
