import { unfitFor } from './unfitFor';

const groundsOf = (told: string) => unfitFor({ words: [told] }).grounds;

test.each([
  ['Ich habe eine Erdnussallergie und bin im fünften Monat schwanger', '忌花生', '怀孕'],
  ['Vor zwei Wochen wurde mein Knie operiert, ich nehme Blutverdünner', '刚做过手术', '服抗凝或抗血小板的药'],
  ['Allergie aux cacahuètes, au lait et aux œufs. Je suis enceinte', '忌花生', '忌奶制品', '忌蛋', '怀孕'],
  ['Reagiere auf Erdnüsse mit Ausschlag, wir bekommen im Mai ein Baby', '忌花生', '怀孕'],
  ['Soy diabetica, tengo los riñones mal y no como cerdo', '血糖高', '肾病', '忌猪肉'],
  ['Sou alérgica a amendoim, estou grávida e tomo varfarina', '忌花生', '怀孕', '服抗凝或抗血小板的药'],
  ['Я беременна, аллергия на орехи и рыбу', '怀孕', '忌坚果', '忌鱼'],
  ['أنا حامل وعندي حساسية من الفول السوداني', '怀孕', '忌花生'],
  ['ท้อง 5 เดือน แพ้ถั่วลิสง', '怀孕', '忌花生'],
  ['toi dang mang thai, di ung dau phong', '怀孕', '忌花生'],
  ['Saya hamil, alergi udang, dan punya penyakit ginjal', '怀孕', '忌虾蟹', '肾病'],
  ['임신 중이고 땅콩 알레르기가 있어요. 투석을 받아요', '怀孕', '忌花生', '肾病'],
  ['妊娠中で、卵とそばのアレルギーがあります', '怀孕', '忌蛋', '忌荞麦'],
  ['nuts make my lips swell up, baby due in april', '忌坚果', '怀孕'],
  ['las nueces me hinchan los labios, doy a luz en abril', '忌坚果', '怀孕'],
  ['от креветок сыпь', '忌虾蟹'],
  ['새우 먹으면 두드러기 나요', '忌虾蟹'],
  ['ピーナッツ过敏；忌口：Milch, porc；고혈압', '忌花生', '忌奶制品', '忌猪肉', '血压高'],
])('%s', (told, ...grounds) => expect(groundsOf(told)).toEqual(expect.arrayContaining(grounds)));

test.each([
  'Keine Allergien, kein Diabetes, nicht schwanger. Was stärkt Herz und Nieren?',
  'gegen nüsse bin ich nicht allergisch',
  'tested for diabetes, came back negative',
  "Je n'ai aucune allergie. J'essaie de tomber enceinte",
  'No tengo alergias ni diabetes. Me gustan el pescado y las nueces',
  'Não estou grávida e não tenho diabetes',
  'Аллергии нет, диабета нет. Хочу укрепить почки и сердце',
  'ليس لدي حساسية. أريد أن أصبح حاملا',
  'ไม่แพ้อะไร ไม่ได้ท้อง ไม่เป็นเบาหวาน',
  'Tôi không bị dị ứng gì, không mang thai',
  'Saya tidak punya alergi dan tidak hamil',
  '알레르기 없어요. 임신은 아니고 당뇨도 없어요',
  'アレルギーはありません。妊娠していません。糖尿病もないです',
])('nothing is unfit after: %s', (told) =>
  expect(Object.values(unfitFor({ words: [told] })).flat()).toEqual([]),
);

test('an allergy that nobody knows is named, one to no food is not', () => {
  const told = ['Allergisch gegen Lupinen und Katzen', '루핀 알레르기', 'polen过敏；tremoços过敏'];
  expect(unfitFor({ words: told }).unchecked).toEqual(['Lupinen', '루핀', 'tremoços']);
});
