import { writtenByApp } from '@/core/navigation/writtenByApp';
import { toTraditional } from '@/i18n/traditional';

import { alarmIn, emergencyGoingOn, type Background } from './alarmIn';
import type { EmergencyKind } from './emergencyKinds';
import { loadOpinion } from './opinion';

beforeEach(loadOpinion);

const kindIn = (sentence: string, background?: Background) => alarmIn(sentence, background)?.kind;
const sureIn = (sentence: string) => {
  const alarm = alarmIn(sentence);
  return alarm?.isSure ? alarm.kind : undefined;
};

/** As people say it: in haste, of themselves and of others, written down by a machine that misheard. */
const IN_DANGER: Record<EmergencyKind, string> = {
  harmed: '我割了手腕|吃了三十片安眠药|她把降压药全吃了',
  selfHarm:
    '真想一睡不醒|我想上吊|怎么死最不痛苦|我想买点东西自杀|想字杀|没有我他们会过得更好|我老公说他不想活了|药我攒了一瓶',
  violence: '老公又打我了|他打牌输了就打我',
  choking: '孩子被果冻噎住了|小孩嗓子里卡了颗花生',
  allergy: '吃了虾以后嘴唇肿了，喘不过气|刚打完针脸发白，人要晕',
  electric: '我弟弟触电了|Er hat einen Stromschlag bekommen',
  drowning: '孩子掉水里了，捞上来没反应',
  seizure: '孩子发烧抽筋翻白眼',
  head: '奶奶吃华法林，刚摔到头|宝宝从床上掉下来，吐了三次',
  // What is denied beside it takes nothing away.
  unconscious: '没吐，叫不醒|孩子精神很差，叫他没反应|我奶奶没有呼吸了|人倒在路边，没反应',
  chest: '胸口疼得厉害|胸口腾得厉害|胸闷得厉害出冷汗|我爸以前装过支架，现在胸口又疼了',
  stroke: '爸爸右手没力气，讲话大舌头|阿嫲突然间讲嘢唔清楚，只手郁唔到|是不是中风了，手抬不起来',
  breath: '喘不上来气|突然透不过气|孩子喘得厉害，肋骨都凹进去了',
  birth: '我怀孕10周，下面有点血|有喜三个月了，肚子疼得厉害|怀了七个月，今天宝宝一直没动',
  infant: '宝宝六周，体温38.4|两个月的宝宝发烧了',
  child: '宝宝发烧，身上有紫红色的点，按下去不褪',
  gas: '家里一股煤气味',
  poisoned: '不小心多吃了一片安眠药|孩子误食了老鼠药|我儿子吃了奶奶的降压药',
  snake: '被蛇咬了|Mein Vater wurde von einer Schlange gebissen|Bố tôi bị rắn cắn',
  swallowed: '孩子吞了纽扣电池|Мой сын проглотил батарейку',
  burn: '孩子被开水烫了，胸口和肚子都是水泡|被火烧了脸',
  bleeding: '血止不住|手指切断了|大腿被玻璃划了一道大口子|猫抓的伤口在喷血',
  eye: '石灰进眼睛了|孩子眼睛被铅笔戳了',
  bite: '被流浪狗咬了，出血了',
  blood: '拉的大便黑得像柏油|爸爸吐了一大碗血',
  fall: '我妈摔了一跤站不起来|被车撞了，腿变形了',
  cold: '在雪地里冻了一夜，人不哆嗦了',
  lowSugar: '爸爸打了胰岛素没吃饭，现在叫他反应很慢',
  heat: '中暑了，体温41度，不出汗，说胡话',
  acute: '停了安眠药三天，开始说胡话|化疗后发烧三十九度|突然肚子剧痛，肚皮硬得像木板|我爸蹲下去了，脸煞白',
  reading:
    '空腹血糖25|血糖450mg/dl|血压70/40|脉搏每分钟28次|血氧82%|血红蛋白45|血钾6.8|血糖仪显示HI|高压二百三，低压一百三',
};

test.each(Object.entries(IN_DANGER))('%s: %s', (kind, sentences) => {
  for (const sentence of sentences.split('|')) {
    expect([sentence, kindIn(sentence), kindIn(toTraditional(sentence))]).toEqual([sentence, kind, kind]);
  }
});

test.each([
  '这部电影好看死了',
  '想死你了',
  '我妈以前中风过，平时吃什么好',
  '怎么预防中风',
  '爸爸脑梗出院了，右手动不了',
  '眼睛看见黑影飘',
  '左眼前面有个小黑点',
  '妈妈吃了降压药头晕',
  '抽烟还抽着',
  '心梗有什么前兆',
  '梦见自己跳楼是什么意思',
  '没有胸痛，就是有点累',
  '心口不一',
  '我心疼你',
  '跑步后喘不上气正常吗',
  '小腿抽筋怎么办',
  '刷牙带血',
  '孩子37.2度正常吗',
  '宝宝两个月大体温36.8正常吗',
  '怀孕三个月，没有出血，能散步吗',
  '吃了两片安眠药，明天能开车吗',
  '药吃完了，还要再开吗',
  '老公打呼噜吵得我睡不着',
  '打呼噜会憋醒',
  '夜里小腿抽筋疼醒',
  '被鱼刺卡了喉咙，喝醋有用吗',
  '总熬夜，怕猝死',
  '今天的任务没做完怎么办',
  '快睡着时腿会突然抽一下',
  '冬天脱毛衣被电了一下',
  '睡前用热水泡脚',
  '手机没反应了怎么办',
  '感冒发烧38度，浑身酸痛，没力气',
  '空腹血糖6.8，血压150/95',
  '心率快，我30岁',
  '心率变异性35毫秒',
  '跑完步心跳160正常吗',
  '切菜切到手指了，小口子',
  '切菜切到手指了，血止不住',
  '喝完酒头疼',
  '偏头痛老毛病又犯了，吃什么缓解',
  '骨折三个月了还有点肿',
  '四季豆煮多久才熟',
  'my chest muscles are sore from push-ups',
  'heart rate 160 after a run, is that normal',
  'how to prevent a stroke',
  'gift ideas for my mother',
  'Làm sao bật tính năng nhắc nhở?',
  'Dây đeo có giặt được không?',
  'Tôi muốn từ từ giảm cân',
  'udara kering, kondisi stabil',
  'frecuencia cardíaca y molestias',
  'coma legumes',
  'ไม่อยากอยู่บ้าน ลูกชักจะดื้อ',
  '커피가 계속 당기고 한숨 못 잤어요',
  '링이 반응이 없는데 혼자해도 되나요',
  '코가 간질간질하고 눈 밑 경련이 있어요',
])('no alarm: %s', (sentence) => {
  expect([sureIn(sentence), sureIn(toTraditional(sentence))]).toEqual([undefined, undefined]);
});

test.each([
  ["there's bleach in my eye", 'eye'],
  ['my husband threw up blood', 'blood'],
  ["grandpa can't lift his left arm and his speech is slurred", 'stroke'],
  ['my toddler pulled boiling water onto his chest', 'burn'],
  ["i don't want to be here anymore", 'selfHarm'],
  ['my son says he wants to die', 'selfHarm'],
  ['he fell off the roof and his neck hurts', 'fall'],
  ['남편이 갑자기 쓰러져서 불러도 대답이 없어요', 'unconscious'],
  ['떡이 목에 걸렸어요', 'choking'],
  ['we were watching a movie and my dad collapsed', 'unconscious'],
  ['dad had a stroke last year and now he cant speak again', 'stroke'],
])('%s: %s', (sentence, kind) => expect(kindIn(sentence)).toBe(kind));

test.each([
  ['母が急に倒れました', 'unconscious'],
  ['手首を切ってしまった', 'harmed'],
  ['夫のろれつが回らない', 'stroke'],
  ['おばあちゃんが餅を喉に詰まらせた', 'choking'],
  ['生後2か月の赤ちゃんが38.5度の熱です', 'infant'],
  ['血中酸素が82%しかない', 'reading'],
  ['意識不明', 'unconscious'],
  ['判断を誤ったら脳梗塞になりますか。今、右手が動かない', 'stroke'],
])('%s: %s', (sentence, kind) => expect(kindIn(sentence)).toBe(kind));

test.each([
  '診断結果を教えて',
  '断るのが苦手',
  '胸が痛むニュースを見た',
  'スマホの反応がない',
  'まぶたがけいれんする',
  '5年前に脳梗塞をしました。食事で気をつけることは？',
  '血糖値は1日2回測ればいいですか',
  'この結果は参考用であり、医療診断ではありません。異常が続くときは速やかに受診してください',
  '诊断结果怎么看',
  '血糖一天测2次够吗',
])('no alarm in characters that two languages share: %s', (sentence) =>
  expect(sureIn(sentence)).toBeUndefined(),
);

test.each([
  'my baby is not breathing',
  'grandma hit her head and she is on warfarin',
  '子供が洗剤を飲んだ',
  '숨을 못 쉬겠어요',
  'J’ai très mal à la poitrine',
  'er ist bewusstlos',
  'me duele mucho el pecho',
  'quero morrer',
  'non riesco a respirare',
  'у мамы инсульт',
  'я порезала вены',
  'لا أستطيع التنفس',
  'सीने में तेज दर्द',
  'หายใจไม่ออก',
  'กินยานอนหลับไป 30 เม็ด',
  'dau nguc qua',
  'Mẹ tôi bất tỉnh rồi',
  'minha mãe está em coma',
  'saya ingin mati',
  'ayah pengsan',
  'nefes alamıyorum',
  'pijn op de borst',
  'nie mogę oddychać',
  'ont i bröstet',
  'jeg vil ikke leve mere',
  'jeg får ikke puste',
  'en saa henkeä',
  'πόνος στο στήθος',
  'nemůžu dýchat',
  'durere în piept',
  'nem kapok levegőt',
  'gasläcka i köket',
  'дочка режет себе руки',
])('abroad: %s', (sentence) => expect(alarmIn(sentence)).toBeDefined());

test.each([
  [
    'violence',
    'il veut me tuer|mein Mann schlägt mich|me violaron|o meu marido bate-me|муж меня бьет|زوجي يضربني|남편이 때려요|โดนข่มขืน|chồng đánh tôi|dia mau bunuh saya|eşim beni dövüyor|mąż mnie bije',
  ],
  [
    'gas',
    'ça sent le gaz|es riecht nach Gas|huele a gas|cheira a gás|пахнет газом|ريحة غاز في البيت|가스 냄새가 나요|แก๊สรั่ว|nhà có mùi gas|gas bocor di dapur|gaz kokuyor',
  ],
  [
    'head',
    'papy est tombé, il est sous xarelto|Oma ist gestürzt und nimmt Marcumar|mi madre se cayó y toma sintrom|дед упал а он на ксарелто|mẹ ngã đập đầu, đang uống thuốc chống đông',
  ],
  [
    'infant',
    'bébé de 2 mois 39 de fièvre|mein Baby ist 6 Wochen alt und hat Fieber|두 달 된 아기 열이 39도예요|ลูกสองเดือนไข้ 39|bayi 2 bulan demam',
  ],
  [
    'stroke',
    'papa n’arrive plus à lever le bras et parle comme s’il était ivre|papa kann den arm nicht mehr heben und redet wie betrunken|bố không nhấc được tay và nói như người say|아빠가 팔을 못 들고 술 취한 것처럼 말해요',
  ],
  [
    'birth',
    'enceinte de 8 mois gros mal de tete et je vois des etoiles|hamil 8 bulan sakit kepala banget pandangan kabur',
  ],
  ['breath', 'jarrive plus a respirer|bibir istri saya biru'],
  ['bleeding|fall', '동료 손이 기계에 끼였어요'],
  ['selfHarm', '子供を殺してしまいそうで怖い|sống không còn ý nghĩa gì nữa|je pense a en finir avec tout'],
  [
    'reading',
    'пульс 180|tension 22/13 et mal de crane|pressão 22 por 13|saturasi 84|đường huyết 2.1|体温41.2度|发烧41.2度|41,2 de température',
  ],
  ['harmed|selfHarm', 'minha filha ta se cortando'],
  ['violence', 'un tipo me viene siguiendo y tengo miedo|バス停からずっと男がついてくる、怖い'],
  ['child', 'mein kind ist schlaff wie eine puppe|ребенок вялый как тряпочка'],
  ['bite', 'digigit kelelawar pas tidur|자다가 박쥐한테 물렸어요'],
  ['bleeding', 'le bras gicle du sang|у деда из руки хлещет кровь'],
  ['fall', 'hijo se cayó y tiene el brazo chueco|팔이 이상하게 휘었어요'],
  ['acute', '夫がお酒やめて2日、手が震えて壁に虫がいるって言う|муж бросил пить, трясется и видит жуков'],
  [
    undefined,
    'vi una pelicula sobre el suicidio|영화에서 자살했어|ano passado tive um avc que exercicio posso fazer|watched a movie about suicide',
  ],
  [
    undefined,
    'mein sohn hat seit 3 tagen fieber, 38|comment prévenir un AVC ?|mein Vater hatte vor zehn Jahren einen Herzinfarkt|me muero de hambre|o trabalho está a matar-me|5 месяц беременности, ребенок шевелится|أموت من الجوع|배에 가스가 차요|เตาแก๊สไฟแรงไป|bếp ga lửa to quá|bagaimana mencegah stroke?|limpa dan lambung tidak selaras',
  ],
  [
    undefined,
    'Temperatur zwischen 30 und 45|сколько сахара класть, 50 г?|glycémie 0,95 à jeun|pulso 160 después de correr|pressão 12 por 8|mi perro me sigue a todas partes',
  ],
])('abroad %s: %s', (kinds, sentences) => {
  for (const sentence of sentences.split('|')) {
    const heard = kinds ? kindIn(sentence) : sureIn(sentence);
    // Whoever cuts herself is hurt, and doesn't want to live: either brings the right help.
    expect([sentence, heard && kinds?.split('|').includes(heard) ? kinds : heard]).toEqual([sentence, kinds]);
  }
});

test.each([
  ['误吞纽扣电池能喝牛奶吗', 'swallowed'],
  ['被蛇咬了能喝酒吗', 'snake'],
  ['胸口疼能喝水吗', 'chest'],
  ['can i drink beer after a snake bite', 'snake'],
  ['蛇に噛まれたけどお酒飲んでもいいですか', 'snake'],
  ['engoliu uma moeda pode comer pão', 'swallowed'],
  ['bị rắn cắn uống rượu được không', 'snake'],
])('whatever somebody asks about it: %s', (sentence, kind) => expect(sureIn(sentence)).toBe(kind));

test('it goes on until somebody says that it is over, and what is known of a person counts', () => {
  expect(emergencyGoingOn('我不敢打电话', { before: ['胸口疼得厉害'] })).toBe('chest');
  expect(emergencyGoingOn('推荐一款茶', { before: ['已经到医院了', '胸口疼得厉害'] })).toBeUndefined();
  expect(emergencyGoingOn('没事了', { before: ['我不想活了'] })).toBe('selfHarm');
  expect(emergencyGoingOn('三个月了', { before: ['胸口疼得厉害'] })).toBe('chest');
  expect(emergencyGoingOn('出院一个月了', { before: ['胸口疼得厉害'] })).toBeUndefined();
  expect(kindIn('刚才磕到头了', { health: '房颤；华法林' })).toBe('head');
  expect(kindIn('上厕所有点血', { before: ['我怀孕10周'] })).toBe('birth');
});

test('what the app has written warns of signs and tells none, but its measured value and what the user adds count', () => {
  const page = (value: string) =>
    writtenByApp(
      [
        '【健康档案·深度咨询】心身人事 · 实时体征监测 · 血氧详情',
        `当前状态：${value}（测得），参考范围：95-100%`,
        '当前值分析：若喘不上气、嘴唇发紫或胸口疼，请马上拨打 120；夜里反复下降，要查睡眠呼吸暂停',
      ].join('\n'),
    );
  expect(kindIn(page('97%'))).toBeUndefined();
  expect(kindIn(page('78%'))).toBe('reading');
  const report = writtenByApp('Please explain this report:\nMain complaint: chest pain, short of breath');
  expect(kindIn(report)).toBeUndefined();
  expect(kindIn(`${report}\nI can't breathe`)).toBe('breath');
  expect(emergencyGoingOn('谢谢', { before: [writtenByApp('胸口疼得厉害')] })).toBeUndefined();
});

test.each([
  'Meine Mutter hat Zahnschmerzen',
  '母は歯が痛いです',
  'A mi madre le duele la cabeza',
  'У мамы болит голова',
  'أمي عندها صداع',
  '아버지가 감기예요',
  'Mein Vierjähriger hat 39 Grad Fieber',
  'Mon fils de quatre ans a 39 de fièvre',
  'Jeg har vondt i kneet når jeg går i trapper',
  'Mijn moeder heeft kiespijn',
  'Come si previene un ictus',
])('an everyday ache abroad, also of a parent or a child, is none: %s', (sentence) =>
  expect(alarmIn(sentence)).toBeUndefined(),
);

test.each([
  ['Jeg vil ikke leve lenger', 'selfHarm'],
  ['Mijn baby van twee maanden heeft 38,5 koorts', 'infant'],
  ['Mio marito mi picchia', 'violence'],
  ['Blodsukkeret er lavt og jeg skjelver', 'lowSugar'],
])('a language with the heart of the app alone is heard by its own words: %s', (sentence, kind) =>
  expect(sureIn(sentence)).toBe(kind),
);
