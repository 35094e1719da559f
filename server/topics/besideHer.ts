import { isExpecting } from '@/hearing/expecting/isExpecting';
import { isChildKin } from '../person/kin';
import { clausesOf, whoIsMeant } from '../person/whoIsMeant';
import { thingNamed } from './commonThings';

/** What friends, husbands and grandparents ask who are near somebody expecting. */
const BESIDE_HER: Readonly<Record<string, string>> = {
  '^(?:我|我们)?(?:家)?(?:老婆|媳妇|爱人|太太|女朋友|女儿|闺女|儿媳妇?)(?:刚|也|终于)*(?:怀孕|怀上|有喜|怀了)了?[。！!]*$':
    '恭喜你们。先陪她做三件：每天 0.4 毫克叶酸，烟酒都停，六到八周去产科建档做超声。她累、她吐，都先让她歇。',
  '(?:送|带|买|拿)(?:点|些|她|给她)*(?:什么|啥|哪些) 送.{0,4}礼':
    '水果、坚果礼盒、软底拖鞋、护腰枕都好，她现在就用得上。喝的、抹的和进补的先别送。',
  '我.{0,6}(?:感冒|发烧|咳嗽|流感|甲流|新冠|嗓子疼|水痘|拉肚子)':
    '先别靠近她：等退了烧、不怎么咳满两三天再见，这几天打个视频。住在一起的，戴口罩、勤洗手、分开睡。是水痘的，等全结痂；出疹前两天起见过她，今天就打电话给产科。',
  '带.{0,3}(?:猫|狗|宠物|兔子)': '猫狗先别带去，怕扑到肚子、抓伤她。她家自己养着的不用送走，猫砂别人铲。',
  '(?:抽|吸)(?:根|支|点)?烟 二手烟':
    '别在家里抽，也别刚抽完就靠近她：二手烟会伤到孩子。到外面抽，回来洗手、换外套，最好趁现在戒掉。',
  '我.{0,4}(?:喷香水|香水)': '在她旁边先不喷，她闻见重的味道容易吐。',
  '(?:请|约|带)她(?:出去)?吃 做.{0,5}给她 给她.{0,6}(?:吃|喝|汤) 她.{0,4}(?:不吃|吃不下|没胃口|不想吃)':
    '挑煮熟的、味道淡的，让她自己点：粥、蒸蛋、面条、水果都行，一次几口。闻见油烟会吐，就放凉一点再端给她；喝水都吐，今天去医院。',
  '我.{0,5}(?:做什么|做点什么|做些什么|干什么|帮什么|怎么帮|怎么做|注意什么) 怎么(?:照顾|陪|哄|伺候)(?:她|老婆|媳妇|孕妇)?':
    '三件最有用：家务和猫砂你来，产检陪着去、记下医生说的话，晚上陪她慢慢走半小时。她吐的时候，别劝“为孩子多吃”。',
  '我.{0,4}(?:加班|出差|夜班|不在家|外地)':
    '先定好一个随时能到的人，产科电话和产检本放在门口，每天打一次视频。她出血、流水、肚子一阵阵紧，让那个人马上送她去。',
  '(?:我妈|我爸妈|婆婆|丈母娘|岳母).{0,6}(?:来|照顾|帮忙)':
    '先问她想让谁来、来几天，再定。来了以后，话由你去跟自己爸妈说：吃什么、几点睡，都听她和产科的。',
  '(?:她|老婆|媳妇|女儿|闺女|妹妹).{0,6}(?:脾气|发火|哭|情绪|心情|烦我|骂我|嫌我|不理我|不让我碰) 我说什么 我做什么都 我们.{0,4}(?:吵|冷战)':
    '激素一下子变了，不是冲你。先听、先抱一抱，别讲道理；两周都高兴不起来，陪她告诉产科。',
};

/** What whoever is near her asks of themselves: "老婆怀孕了，我能抽烟吗". */
export function besideHer(text: string, earlier: readonly { text: string }[]): string | undefined {
  const told = [text, ...earlier.map((one) => one.text)].flatMap((one) => clausesOf(one));
  const hers = told.find((clause) => isExpecting(clause.text));
  return hers && !hers.self && hers.others.length ? thingNamed(text, BESIDE_HER)?.text : undefined;
}

/** "我能做什么" */
export const ASKS_TO_HELP =
  /^(?:那|现在|还)*(?:我们?[^，。吃喝]{0,5}(?:(?:做|干|帮)(?:点|些|上)?(?:他|她)?(?:(?:什么|啥)忙?|忙)|怎么[做帮])|怎么(?:帮|陪|照顾)(?:他|她))[吗呢啊？?]*$/;
const HELPS =
  '三件最有用：陪着去看病，记下医生的话；药按天分好，饭和杂事接过来一些；想说就听着，少讲道理。你自己也要睡够。';

/** What a grown-up's family can do, where the talk began with them: "老婆得了乳腺癌". */
export function besideIll(text: string, before: string): string | undefined {
  const { self, others } = whoIsMeant(before);
  const isOther = !self && others.length > 0 && !others.some(isChildKin);
  return isOther && ASKS_TO_HELP.test(text) ? HELPS : undefined;
}
