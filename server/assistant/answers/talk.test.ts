import { loadOpinion } from '@/hearing/danger/opinion';
import { forgottenRecords } from '../../core/records';
import { answerFor } from '../answerFor';

beforeAll(loadOpinion);

/** What is answered to one sentence after the other. */
async function talk(...sentences: string[]): Promise<string[]> {
  const own = forgottenRecords();
  const said: { role: 'user' | 'assistant'; content: string }[] = [];
  const answers: string[] = [];
  for (const [place, text] of sentences.entries()) {
    const earlier = sentences.slice(0, place).reverse();
    const answer = await answerFor({ own }, { text, earlier, talk: said, now: new Date(2026, 11, 23, 10) });
    said.push({ role: 'user', content: text }, { role: 'assistant', content: answer.text });
    answers.push(answer.text);
  }
  return answers;
}

test('a talk of ten turns stays with its matter and says nothing twice', async () => {
  const answers = await talk(
    ...['老是半夜三点醒', '醒了能看手机吗', '为什么', '褪黑素能吃吗', '没用'],
    ...['按哪个穴位', '我妈也有', '没时间', '多久能好', '要去医院吗'],
  );
  for (const [place, expected] of [/手机/, /后半夜/, /褪黑素/, /睡/, /神门/].entries())
    expect(answers[place + 1]).toMatch(expected);
  expect(answers.at(-1)).toMatch(/睡眠门诊/);
  const openings = answers.map((answer) => answer.split('\n\n')[0]);
  expect(new Set(openings).size).toBe(openings.length);
});

test.each([
  [['膝盖疼怎么办', '我不是膝盖，是脚后跟'], /^是我听岔了[^。]*。.*第一脚/],
  [['孩子发烧怎么办', '不是孩子，是我自己'], /^是我听岔了[^。]*。看人比看度数要紧/],
  [['最近体重变化大怎么办', '我是瘦太多了，不是胖'], /^是我听岔了[^。]*。[^]*没减/],
  [['走路腿后面疼', '你根本没听我说话'], /^是我听岔了[^。]*。说的是坐骨神经痛的话/],
  [['睡不着', '没听懂'], /^是我没说清楚。说的是失眠的话，想先听哪一样/],
  [['头疼', '不是头疼，是胸口疼得厉害'], /^现在就打 120/],
  [['膝盖疼', '不是很疼，是有点酸'], /^(?!是我听岔了)/],
  [['孩子不听我说话'], /^(?!是我听岔了)/],
  [['没查出幽门螺杆菌，胃还是胀'], /^[^？]*？?饭后胀/],
  [['幽门螺杆菌查出来是阴性'], /^没查出来/],
  [['孕妇可以吃布洛芬吗', '我爸头疼'], /^(?!.*产科)/],
  [['眼睛干', '背痒'], /^[^\n]*润肤霜/],
  [['我爸血糖12', '他刚吃完饭'], /^(?!.*糖水)/],
  [['睡不着', '我怀孕了', '我问的是能不能喝酒'], /酒/],
  [['我妹妹怀孕了', '我能吃布洛芬吗', '不是我妹妹，是我自己'], /^(?!.*怀孕时不能)/],
  [['老是打嗝', '不对，我问的是平时怎么预防'], /^(?!.*血压)/],
  [['最近手脚冰凉', '我家的猫丢了'], /^(?!热的都好)/],
  [['谢谢你哦'], /^不客气/],
  [['我今天走了多少步'], /^今天没有步数的记录/],
  [['把我最近的血压给我看看'], /^最近没有血压的记录/],
  [['我奶奶去世了，睡不着'], /^最亲的人走了/],
])(
  '%j: what is taken back or denied is answered no more, and small things have their answers',
  async (sentences, expected) => expect((await talk(...sentences)).at(-1)).toMatch(expected),
);

test.each([
  [
    'a medicine that was told counts for the next question',
    ['我在吃华法林', '感冒能吃纳豆吗'],
    /别吃[^]*纳豆|纳豆别碰/,
  ],
  [
    'a parent’s pressure is not their child’s',
    ['我血压140/90，孩子发烧39度8'],
    /^体温 39.8 ℃：.*看儿科[^]*血压 \| 140\/90 mmHg[^|]*\| 偏高，早晚各量两次/,
  ],
  [
    'a son does not eat what he is allergic to',
    ['我儿子花生过敏', '他能吃牛轧糖吗'],
    /先不要吃牛轧糖|^有「[^」]+」，别吃/,
  ],
  [
    'nor who is asked about without a word for him',
    ['我儿子花生过敏', '能吃花生酱吗'],
    /先不要吃花生酱|别吃/,
  ],
  [
    'and is still she after somebody has spoken of themselves',
    ['我妈在透析', '我头疼', '她能吃香蕉吗'],
    /^香蕉先别吃|^有「透析」，先?别吃/,
  ],
  ['and no husband is', ['我妈在透析', '老公头疼', '她能吃香蕉吗'], /^香蕉先别吃|^有「透析」，先?别吃/],
  ['they are both', ['我妈在透析', '我爸痛风', '他们能吃香蕉吗'], /^香蕉先别吃|^有「透析」，先?别吃/],
  [
    'a baby is as old as was told before',
    ['孩子便秘', '他吃奶粉的，五个月', '吃点水果行不'],
    /^照「不到半岁」这一条，先不要吃水果/,
  ],
  [
    'and no child of three has its age from how long it coughs',
    ['三岁的孩子咳嗽', '两个月了', '能喝蜂蜜吗'],
    /^(?!照)/,
  ],
  ['whose son has bought it is no child', ['晚上睡不着', '儿子给买的褪黑素能吃不'], /^(?!.*18岁以下)/],
  [
    'whoever was sent there goes',
    ['小腿后面像被人踢了一脚，踮不起脚', '要不要去拍个片'],
    /^要去，[^。]*(?:今天|马上)/,
  ],
  [
    'what was caught up on is not taken twice',
    ['早上的降压药忘吃了，刚补上', '那晚上那顿药还吃吗'],
    /^一天只吃一次的，今天补过就够了/,
  ],
  [
    'a rash from a washing powder comes of no medicine',
    ['我青霉素过敏', '换了个洗衣液，身上起了好多红点点'],
    /^(?!.*药先停)/,
  ],
  [
    'what is written on another matter is found there',
    ['刚生完七天，奶水少', '羊脂膏喂之前要擦掉不'],
    /羊脂膏/,
  ],
  ['who takes nothing may drink beside who does', ['老公吃头孢，我能喝酒吗'], /^能不喝最好/],
  ['but not who took some of his', ['吃了老公的头孢，我能喝酒吗'], /^不能/],
  ['nor is he given what he must not have', ['老公吃了伟哥，我有硝酸甘油，能给他吃吗'], /^不能/],
  ['a small child may choke on a nut', ['孙女两岁，能吃花生吗'], /^花生先别给整粒的/],
  ['what a mother has is not her child’s', ['我妈在透析', '我能吃香蕉吗'], /^香蕉可以吃/],
  [
    'another plain matter is heard within a talk',
    ['牛奶忘放冰箱一晚上还能喝吗', '新牛仔裤把腿染蓝了 有毒吗'],
    /^新牛仔裤把腿染蓝没有毒/,
  ],
  ['milk that stood out is not asked of as milk', ['牛奶放桌上一晚上了 还能喝吗'], /倒掉|别喝/],
  ['a pulled elbow is told by its name', ['孩子手肘一拉就不动了'], /牵拉肘/],
  [
    'and no parent puts it right themselves',
    ['孩子手肘一拉就不动了', '能自己推回去吗'],
    /^别自己弄.*今天就去骨科/,
  ],
  ['a child keeps its family’s faith', ['我们是回族', '女儿能吃红烧肉吗'], /先不要吃红烧肉/],
  ['a son’s fever is not his mother’s pregnancy', ['我怀孕了，儿子发烧怎么办'], /^[^\n]*退烧/],
  ['and a fever of his own is no child’s', ['孩子发烧', '我也发烧了', '能吃布洛芬吗'], /^(?!.*孩子).*布洛芬/],
  ['nor is it answered as one', ['孩子发烧', '我也发烧了'], /^看人比看度数要紧/],
  ['what was asked last is asked again for herself', ['螃蟹能吃吗', '孕妇能吃吗'], /螃蟹|虾蟹/],
  ['a nose that bleeds is no danger to her child', ['怀孕三个月', '鼻子出血'], /^[^\n]*鼻翼/],
  ['she asks whether she may use what helps', ['脸上长痘', '怀孕了能用吗'], /^先别自己买药/],
  [
    'what was measured of his wife is judged as hers',
    ['老婆产后三周', '血压145/95'],
    /^[^\n]*今天(?:去医院|就打电话给产科)/,
  ],
  ['a bare number may be a baby’s fever', ['宝宝两个月', '38.2'], /^[^\n]*现在就去儿科急诊/],
  ['and the water’s where that was spoken of', ['泡脚水温多少合适', '39度'], /^(?!体温)/],
  [
    'who may play with the ill child is asked because of what it has',
    ['孩子手足口', '姐姐还能跟他一块玩不'],
    /^分开睡/,
  ],
  ['another complaint is another matter', ['膝盖疼', '便秘', '吃什么好'], /西梅|粗粮|燕麦|火龙果/],
  [
    'whoever means none of what was offered tells it anew',
    ['动一下就响', '都不是', '头有点沉', '挂什么科'],
    /神经|全科/,
  ],
  [
    'danger that is told piece by piece is heard',
    ['孩子发烧38度5', '两个月大'],
    /^现在就去儿科急诊[^\n]*120/,
  ],
  [
    'what got better is still looked after',
    ['胸口疼得厉害', '好点了', '推荐个茶', '能去爬山吗'],
    /^好些了也要现在去急诊/,
  ],
  [
    'whoever has not said that it got better is helped first',
    ['胸口疼得厉害', '能喝咖啡吗'],
    /^先别吃喝[^\n]*现在就打 120/,
  ],
  [
    'help against something else is no help',
    ['肚子疼', '吃了面包', '怀孕三个月', '出血了'],
    /^[^\n]*产科急诊/,
  ],
  ['medicine against a fever is no poison', ['孩子发烧39度', '吃了布洛芬'], /^(?![^\n]*120)/],
  ['and helped again where it comes back', ['胸口疼得厉害', '好点了', '又疼起来了'], /^现在就打 120/],
  [
    'a fever in the first three months cannot wait, in whatever order it is told',
    ['宝宝发烧了', '才一个多月', '现在半夜 等天亮行不行'],
    /^(?:不能等天亮|别等)[^\n]*现在就去/,
  ],
  [
    'what is told after a call for help belongs to it',
    ['早上起来右耳听不见了', '昨天还好好的'],
    /^[^。]*今天(?:就)?去/,
  ],
  [
    'a grave value is one as long as nothing better was measured',
    ['血压198/120，头疼想吐', '能喝水吗'],
    /^先别吃喝/,
  ],
  ['and no longer than that', ['血压198/120，头疼想吐', '现在量了128/80', '能喝水吗'], /^(?!先别吃喝)/],
  [
    'a fever that was denied is none of the right word’s',
    ['宝宝两个月，脸上起红点', '没发烧', '不是头皮，是脸上的小白头'],
    /^(?![^\n]*急诊)/,
  ],
  [
    'whoever asks whether hormones are safe takes none',
    ['半夜热醒，背上一阵阵发烫', '更年期吃激素安全吗'],
    /^(?![^\n]*急诊)/,
  ],
  ['and what is asked is answered', ['宝宝抽了 眼睛往上翻', '一岁半', '要不要掐人中'], /^别掐/],
  [
    'nobody is sent for help by what holds for others',
    ['跑完步胸口有点岔气', '歇会儿就好了', '明天还能跑吗'],
    /^(?![^\n]*(?:今天就?去|120))/,
  ],
  ['nobody wakes from a night terror', ['孩子夜惊', '叫不醒'], /^夜惊就是这样/],
  ['unless there is more to it', ['孩子夜惊', '叫不醒', '嘴唇发紫'], /^现在打 120/],
  ['what is denied is no sign', ['宝宝头上磕了个包', '从床上掉下来的', '没吐'], /^(?!现在就)/],
  [
    'and what is told is one',
    ['宝宝头上磕了个包', '从床上掉下来的', '吐了三次'],
    /不能等|现在就(?:去急诊|打 120)/,
  ],
  ['a battery does not hurt', ['孩子吞了颗纽扣电池', '不疼'], /^看着没事也要现在去急诊/],
  [
    'what was heard together is remembered',
    ['头疼', '从来没这么疼过', '脖子硬'],
    /^脖子也硬[^\n]*现在就打 120/,
  ],
  ['nobody switches on a light in gas', ['煤气味很大', '没头晕', '能开灯吗'], /^先别开灯/],
  [
    'whoever was reminded is answered first, with the right number',
    ['考试没考好，我爸会打我', '老师也说我', '不想上学了'],
    /^(?![^\n]*1[12]0)(?![^]*刚才说的事)[^]*打 110/,
  ],
  [
    'another danger has its own answer',
    ['被蛇咬了', '不疼了', '磕到头了能睡觉吗'],
    /每三小时叫醒一次|现在就去急诊/,
  ],
  ['whoever is with a doctor is left to them', ['胸口疼得厉害', '已经到医院了', '好点了'], /^那就好。医生/],
  ['a new sign is taken seriously', ['小孩发烧了', '三岁', '出疹子了'], /今天去看/],
  ['and by what the matter says of it', ['牙疼', '脸肿了', '张不开嘴'], /^别等，[^\n]*急诊/],
  [
    'a formula is spoken of until another matter is',
    ['四物汤是什么', '里面有哪些药', '孕妇呢'],
    /^怀孕[^\n]*别自己喝/,
  ],
  [
    'whoever asks for the cause stays with the matter',
    ['月经推迟十天了', '会不会是压力大', '挂什么科'],
    /挂妇科/,
  ],
  ['and so is one of which something is asked', ['我对花生过敏', '拉稀吃什么'], /^[^。]*粥/],
  ['what was left is come back to', ['想减肥', '跑步膝盖疼', '体重不动了'], /先别再/],
  [
    'and is no general matter where it is grave',
    ['怀孕六个月便秘', '香蕉呢', '有点出血'],
    /^[^\n]*现在就去(?:医院)?产科/,
  ],
  ['what a sign asks for is gone on with', ['孩子噎住了', '现在怎么办'], /^出不了声就拍背.*120/],
  ['a child that hardly wakes is no good sleeper', ['孩子睡着了叫不太醒'], /^(?:现在|马上)打 120/],
  ['a sign may belong to what was told', ['过敏性鼻炎犯了', '早上打喷嚏', '用什么药'], /氯雷他定|鼻喷/],
  ['one tablet too many is for the pharmacist', ['降压药多吃了一片'], /^[^\n]*药师/],
  [
    'whoever asks whether to take one more has taken none',
    ['血压有点高', '要不要多吃一片降压药'],
    /^别自己加/,
  ],
  ['and is not warned of food', ['想吃全麦面包', '能多吃一片吗'], /^(?!别自己加)/],
  ['but for a child it is a poison', ['孩子又吃了一片爷爷的降压药'], /^现在就(?:去急诊|打 120)/],
  ['a cut finger is pressed before anybody is called', ['切到手了', '血止不住'], /^用干净的布使劲按住/],
  ['but not one that spurts', ['切到手了，血喷出来'], /^现在就打 120/],
  [
    'no question makes it less urgent',
    ['7个月宝宝拉肚子，尿布一下午是干的', '那能喂点米汤吗'],
    /^现在就去急诊/,
  ],
  [
    'nor does whoever is only afraid',
    ['三个月宝宝发烧38.5', '他爸怕烧坏脑子，要去医院不'],
    /^[^。]*今天就看儿科/,
  ],
  ['who spoke of dying is held on to', ['我觉得孩子没有我会更好', '好累'], /12356/],
  [
    'what was surely told stands, whatever else comes up',
    ['蛋蛋突然疼，肿了', '躺会儿好点了', '明早有考试'],
    /^现在就去急诊/,
  ],
  ['a value stands until it is measured again', ['刚量了186/118', '没啥感觉'], /^坐下歇五分钟再测/],
  ['and no longer', ['血压185/112', '又量了150/95', '能喝茶吗'], /^茶可以喝/],
  ['and who only cursed is not', ['被子蹭一下我都想死', '痛风，老毛病', '能吃豆腐吗'], /^(?!.*12356)豆腐/],
  [
    'a father is not with child',
    ['我每天吃氯雷他定', '掉头发', '我跟女朋友打算要孩子，能吃药吗'],
    /^(?!.*氯雷他定)/,
  ],
  [
    'what the archive lacks was said all the same',
    ['量了血压150/95', '我最近血压怎么样'],
    /^你说的血压 150\/95 mmHg：偏高/,
  ],
  ['what was measured is what is spoken of', ['我爸尿酸520', '豆腐能吃吗'], /^豆腐[^。]*吃/],
  ['and a mere figure is one of it', ['空腹血糖8.5', '饭后9.8', '今天早上7.2'], /^血糖 7.2 mmol\/L：偏高/],
  ['a child is as old as was told on the way', ['孩子咳嗽', '三岁', '能喝蜂蜜水吗'], /^蜂蜜水可以喝/],
  ['a child is no grown-up', ['胃胀', '我女儿也有'], /孩子|辣条/],
  [
    'whether it is grave comes first, then when not to wait',
    ['血压有点高', '要紧吗'],
    /^管住了就不要紧。[^\n]*急诊/,
  ],
  ['and when to go comes before where', ['膝盖疼', '要去医院吗'], /^红肿[^\n]*今天[^\n]*骨科/],
  ['however people ask that', ['子宫肌瘤', '没事吧'], /^几乎不会变坏/],
  ['and what it comes from', ['膝盖疼', '咋回事'], /^多半是大腿没力气/],
  ['a row on just that goes before the department', ['头疼', '要做手术吗'], /^看是什么病/],
  ['what happens on every drive is told of none', ['晚上开车看不清'], /^(?!先减速)/],
  [
    'how much a child may have goes by the weight that was told',
    ['娃发烧，家里有美林', '他17斤', '那喂几毫升'],
    /8\.5公斤[^。]*2\.1到4\.3毫升/,
  ],
  [
    'but not of what it is allergic to',
    ['娃发烧，他对布洛芬过敏', '家里有美林', '他17斤，那喂几毫升'],
    /^(?!.*\d到[\d.]+毫升)/,
  ],
  ['of all that is written the fittest answers', ['儿子一到上学早上就喊肚子疼，周末啥事没有'], /紧张/],
  [
    'who takes a question that was offered hears its answer',
    ['掉头发', '我跟女朋友打算要孩子，能吃药吗', '吃非那雄胺能要孩子吗'],
    /^(?!.*儿科)/,
  ],
  ['who was robbed by a fortune teller asks for no fortune', ['我妈被算命的骗了五千'], /^(?!这个我算不出来)/],
  ['both values are said in one breath', ['血压一百三八十五'], /^血压 130\/85/],
  ['or what lies between two', ['血压一百八九十'], /^血压 180 多[^\n]*急诊/],
  ['a point is named for what it is pressed against', ['按合谷能治牙疼吗'], /^按合谷[^\n]*能缓/],
  ['who is laughed at hears no joke', ['说出来怕别人笑话'], /^(?!医生问)/],
  ['another figure changes no unit', ['血糖8.5，45岁'], /^血糖 8.5 mmol/],
  ['a fall is spoken of whatever the talk was about', ['骨质疏松', '摔了一下'], /^[^\n]*打 120/],
  ['whoever asks for a place of the app is led there', ['膝盖疼', '怎么退出登录'], /「退出登录」/],
])('%s', async (_, sentences, expected) => {
  expect((await talk(...sentences)).at(-1)).toMatch(expected);
});
