import { thingNamed } from '../topics/commonThings';
import type { FoundTopic } from '../topics/findTopic';
import type { Topic } from '../topics/topic';

/** What people tell of anything that they have, with what helps them then. */
const TOLD: readonly (readonly [RegExp, (topic: Topic) => string | undefined])[] = [
  [
    /害怕|好怕|怕死|吓人|吓死|吓到|心里慌|好慌|好担心|很担心|崩溃/,
    ({ next }) => next?.worse && `怕是正常的。${next.worse}`,
  ],
  [
    /^[^，。]{0,4}(?:吃|用|打|喷|抹)了[^，。]{0,4}(?:头|脸|胃|肚子|恶心|想吐|难受|不舒服|起疹|痒|晕|没劲)/,
    () => '可能是药引起的。别自己停，今天打电话问开药的医生换不换；起疹子、嘴肿、喘，马上停药去急诊。',
  ],
  [
    /(?:好|轻|松|舒服)(?:了|一|多了?)*[点些](?:了|儿)?$|好多了|见好|有效果|管用了$/,
    () => '那就对路，照这样再做满一周，别一见好就全放开。又重起来，再去看。',
  ],
  [
    /^(?:查|看|问|做)?过?(?:医生|大夫)了?$|^(?:已经)?(?:去过|看过)(?:医院|医生)|医生说没事|查了?(?:都)?没事|都正常$/,
    () => '查过没事，就先放心，按医生说的做两周。出现新的样子，或越来越重，再回去看。',
  ],
  [
    /^[^，。]{0,3}(?:没时间|太忙|走不开)/,
    () => '那就只留一件最小的：每天固定一个钟点，做五分钟。能做到的，比做得全的管用。',
  ],
  [
    /这么走的|去世|过世|走了的/,
    () => '这件事一直压在你心里，换谁都会怕。你知道得早，现在的办法也多，和那时候不一样了。',
  ],
  [
    /不想(?:去医院|打针|吃药|手术|做手术|开刀|住院|做检查)/,
    () => '不想做很正常。先问医生两句：不做会怎样，有没有别的办法；常常还有第二条路。',
  ],
  [
    /劝不[动了]|不听(?!力)|说不听|不肯|不愿意|很倔|固执/,
    () => '别硬劝：先问他怕什么，只请他做一件最小的事。请医生或他信得过的人说一句，常比家里说十句管用。',
  ],
  [
    /爱吃|天天吃|顿顿|戒不[掉了]|离不开|喜欢[吃喝]|口味重|嘴馋/,
    () => '不用一下子断：先减一半，再隔天一次，两三周口味就变了。家里少买一点，比天天劝管用。',
  ],
  [
    /(?:瘦|掉|轻)了[^，。]{0,4}斤|体重[^，。]{0,3}(?:掉|轻|降)|越来越瘦/,
    () => '没刻意减却瘦了，就别等：这周去查血常规、血糖和甲状腺，把这两个月掉了几斤告诉医生。',
  ],
  [
    /才(?:[二三四]十|[234]\d)|(?:[二三]十|[23]\d)(?:多|几)?岁|还年轻|年纪轻轻/,
    ({ replies }) => replies?.why && `年纪轻，大病少见，该查的查一次就放心。${replies.why}`,
  ],
  [
    /^(?:我|也|都|平时|从来|又|一直)*(?:没|不|没有|从不)(?:怎么)?(?:喝酒|抽烟|熬夜|胖|吃辣|喝饮料)/,
    ({ replies }) => replies?.why && `那就少了一样。${replies.why}`,
  ],
  [
    /^(?:都|也|已经|有|断断续续|反反复复)*(?:好?几|[两三四五六七八九]|十来?)天了?$/,
    ({ replies }) => replies?.howLong,
  ],
  [
    /(?:晚上|夜里|早上|下午|天冷|累了|饭后)[^，。]{0,4}(?:更|最|特别|就)?(?:厉害|严重|明显|重|加重)/,
    () => '记三天：几点重、做什么会轻，看病时给他看，比什么都有用。难受得睡不着，就别等，这周去。',
  ],
];

/** Undefined where it is nothing that people tell of everything. Whoever is low is listened to instead. */
export function heardOfAny(
  text: string,
  { topic, ofAll, area, group }: Pick<FoundTopic, 'topic' | 'ofAll' | 'area' | 'group'>,
): string | undefined {
  const ofThese = thingNamed(text, ofAll?.signs)?.text;
  if (ofThese || (area === 'mood' && !group)) return ofThese;
  return TOLD.find(([words]) => words.test(text))?.[1](topic);
}
