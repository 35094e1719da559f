import type { EmergencyKind } from '@/core/emergency/emergencyKinds';

export type Emergency = {
  /** Begins with whom to call: it is all that is said on the phone. */
  says: string;
  until: readonly string[];
  inEnglish: string;
};

/** Measured values have words of their own. */
export const EMERGENCIES: Record<Exclude<EmergencyKind, 'reading'>, Emergency> = {
  harmed: {
    says: '现在就打 120，告诉接线员吃了什么、多少，或伤在哪里。不管是不是有意，先把命保住；心里过不去，打 12356，有人听你说。',
    until: [
      '在流血：用干净的布使劲按住，一直按着，别松开看。',
      '吃了药：不催吐，侧躺，药盒留给医生看。',
      '别一个人待着：把门打开，叫离得最近的人过来。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China), and say what was taken and how much, or where the wound is. Press hard on a wound, do not make anybody vomit, and do not stay alone. If it was meant to end it all: 12356 in China or your local helpline will listen.',
  },
  selfHarm: {
    says: '谢谢你告诉我，请现在就拨 12356，那头有人专门听你说；没人接、怕忍不住，或已经伤了自己，马上打 120。你现在的难受是真的，也是会过去的。',
    until: [
      '别一个人待着：给一个信得过的人打电话，说“我现在很难受，你能过来吗”。',
      '把药、刀和高处离远一点：请身边的人帮你收起来。',
      '说这话的是别人：陪着他，听他说，别讲道理，替他打这个电话。',
    ],
    inEnglish:
      'Thank you for telling me. Please call 12356 in China or your local crisis line now; if you have hurt yourself or fear that you will, call your local emergency number (120 in China). Do not stay alone: ask somebody you trust to come, and put pills and blades out of reach. If it is somebody else, stay with them and make this call for them.',
  },
  violence: {
    says: '现在就打 110，说不出话就发短信到 12110；受了伤打 120。先离开他够得着的地方，带上孩子、手机和证件。这不是你的错，也不是家务事。',
    until: [
      '受了伤先别洗澡换衣：去医院，告诉医生是被人打的，留下病历。',
      '想找人商量：打 12338，那里专门帮受了欺负的女性和孩子。',
    ],
    inEnglish:
      'Call the police now (110 in China), and your local emergency number if you are hurt (120 in China). Get out of their reach first, with the children, your phone and your papers. This is not your fault.',
  },
  choking: {
    says: '让旁边的人马上打 120，你站到他身后：拳头抵在肚脐上方两指，向里向上快速冲，直到吐出来。还咳得出声，就让他自己使劲咳。',
    until: [
      '一岁以下：脸朝下趴在前臂上，头低，拍背 5 下，翻过来按胸 5 下。',
      '没了反应：放平，按压胸口正中，一分钟一百到一百二十下。',
      '吐出来以后：仍去医院看一下。',
    ],
    inEnglish:
      'Have somebody call your local emergency number now (120 in China). Stand behind them, put a fist just above the navel and thrust inwards and upwards until it comes out. A baby under one: five blows on the back, face down, then five pushes on the chest. If they can cough, let them cough.',
  },
  allergy: {
    says: '现在就打 120，带着肾上腺素笔就马上扎在大腿外侧。躺平、把脚垫高，喘得厉害就坐着；刚才吃的、用的东西别再碰。',
    until: ['抗过敏药片来不及：吃了也照样打电话。', '好转了也去医院：几个小时里可能再来一次。'],
    inEnglish:
      'Call your local emergency number now (120 in China). If there is an adrenaline pen, use it at once on the outer thigh. Lie down with the legs up, or sit if breathing is hard. Go to hospital even if it gets better: it can come back within hours.',
  },
  electric: {
    says: '先断电，再碰人，马上打 120。拉不了闸，就用干木棍把电线挑开。没有呼吸，就按压胸口正中，一分钟一百到一百二十下，别停。',
    until: ['看着没事也去医院：电会伤到心脏，要做心电图。', '户外的高压线：离开十米以上，等人来断电。'],
    inEnglish:
      'Switch the power off before you touch anybody, and call your local emergency number now (120 in China). Without breathing, press hard on the middle of the chest, 100 to 120 times a minute. Have the heart checked even if all seems well.',
  },
  drowning: {
    says: '马上打 120。没有呼吸，先吹两口气，再按压胸口正中三十下，这样轮着做，别停，也不用倒水。还在呼吸，就让他侧躺。',
    until: ['脱掉湿衣服：擦干，裹上毯子，不搓手脚。', '看着没事也去医院：咳、喘、犯困，可能是肺里进了水。'],
    inEnglish:
      'Call your local emergency number now (120 in China). Without breathing: two breaths, then thirty pushes on the middle of the chest, and on like that. If they breathe, lay them on their side, dry and warm. Go to hospital also when all seems well.',
  },
  seizure: {
    says: '现在打 120，记下几点开始抽的。让他侧躺，移开旁边硬的东西；不按住他，不掐人中，也不往嘴里塞东西。',
    until: [
      '停了以后：看他喘气顺不顺，没全醒就不喂水也不喂药。',
      '孩子发烧时抽：多半几分钟自己会停，停了也马上去医院。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China), and note when it began. Lay them on their side, move hard things away, do not hold them down and put nothing into their mouth.',
  },
  head: {
    says: '现在就打 120，或让人马上送去急诊。摔到头以后吐、犯困、说不清话，或正在吃抗凝药、阿司匹林的人，看着没事也可能在颅内出血。',
    until: [
      '别让他一个人睡：每隔一会儿叫醒，问问名字和日期。',
      '脖子疼、手脚麻：别扶、别动他，等人来。',
      '带上药盒：下一顿吃不吃，让急诊医生定。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China), or have somebody drive to the emergency room. After a knock on the head with vomiting, sleepiness or confusion, or while taking blood thinners, there can be bleeding inside even if all looks well. Do not move somebody whose neck hurts.',
  },
  unconscious: {
    says: '现在打 120，把手机开成免提，照接线员说的做。没有呼吸，就双手按压胸口正中，一分钟一百到一百二十下，别停。',
    until: ['还在呼吸：让他侧躺，别喂水、别喂药。', '有人手就去找 AED：地铁站、商场和学校常有。'],
    inEnglish:
      'Call your local emergency number now (120 in China) and put the phone on speaker. If they do not breathe normally, press hard on the middle of the chest, 100 to 120 times a minute, and do not stop. If they breathe, lay them on their side.',
  },
  chest: {
    says: '现在就打 120。胸口疼先按急事办：停下手里的事坐好，宁可白跑一趟，也别在家等它过去。',
    until: [
      '坐着或半躺：别走动，别自己开车去。',
      '医生给过硝酸甘油的：按医嘱含一片；没有用过的不要借别人的吃。',
      '把门打开：手机放在手边，叫家人来。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China). Treat it as the heart until a doctor says otherwise: sit down, do not walk or drive, unlock the door and have somebody with you.',
  },
  stroke: {
    says: '现在就打 120，记下是几点开始的。这些像是中风的样子，四个半小时以内能做的最多；过一会儿好转了，也要去。',
    until: ['平躺、头偏向一侧：松开领口。', '什么都不喂：水、药和吃的都不给，也别扎手指放血。'],
    inEnglish:
      'Call your local emergency number now (120 in China), and note when it began. This looks like a stroke, and the first hours count, also if it gets better by itself. Give nothing to eat or drink, and no medicine.',
  },
  breath: {
    says: '现在就打 120，喘不上气不能等。坐起来，身子微微前倾，松开衣领，慢慢往外吐气。',
    until: [
      '有哮喘喷雾就用：按平时的量，隔几分钟可以再来一次。',
      '吃了东西或被虫咬之后：可能是严重过敏，带了肾上腺素笔就用上。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China). Sit up, lean forward a little, loosen the collar and breathe out slowly. Use an asthma spray if there is one.',
  },
  birth: {
    says: '现在就去医院产科急诊；血多、头晕、抽搐或孩子要出来了，马上打 120。别在家等，也先别怕，很多人查完，大人孩子都好好的。',
    until: [
      '路上左侧躺：别自己开车；破了水就一直躺着。',
      '垫一片卫生巾：让医生看看颜色和多少。',
      '别自己吃药：保胎药也等医生看过再说。',
    ],
    inEnglish:
      'Go to the maternity emergency room now; for heavy bleeding, fainting, a fit or a baby on its way call your local emergency number (120 in China). Lie on your left side, do not drive, and take no medicine on your own.',
  },
  infant: {
    says: '现在就去医院；叫不醒、不肯吃奶或嘴唇发紫，马上打 120。三个月以下的孩子，到了 38 度就要当天看，先不喂退烧药。',
    until: ['照常喂奶：别多裹。', '路上每隔几分钟看一眼：脸色、呼吸和精神。'],
    inEnglish:
      'Go to hospital now; if the baby is hard to wake, does not drink or has blue lips, call your local emergency number (120 in China). Under three months a fever is always checked the same day. Give no fever medicine first.',
  },
  child: {
    says: '现在就去医院急诊；叫不醒、抽搐或嘴唇发紫，马上打 120。孩子没精神、脖子硬、半天没尿，或出了按不褪的红点，都不能等到明天。',
    until: ['还醒着就小口喂水：吐了就停。', '记下来：几点烧的、多少度、吃过什么药。'],
    inEnglish:
      'Go to the emergency room now; if the child is hard to wake, has a fit or blue lips, call your local emergency number (120 in China). A limp child, a stiff neck, no urine for half a day or red spots that do not fade cannot wait until tomorrow.',
  },
  gas: {
    says: '先到屋外，再打 119；有人头晕、恶心或倒下，马上打 120。别开灯，别打火，也别在屋里打电话，打开门窗，人都出去。',
    until: ['先出去，再救东西：关得到阀门就顺手关上。', '晕倒的人抬到通风处侧躺：松开领口，等人来。'],
    inEnglish:
      'Get everybody out first, then call the fire brigade (119 in China), and your local emergency number if anybody is dizzy, sick or unconscious (120 in China). No lights, no flames, no phone calls inside.',
  },
  poisoned: {
    says: '现在就打 120，说清吃了什么、多少、几点吃的，包装留好。不要催吐，也不要喝牛奶解毒，有些东西吐一次伤两次。',
    until: ['还醒着：侧躺，一口水也先别喝。', '沾在皮肤或眼睛里：脱掉衣服，用清水冲 15 分钟。'],
    inEnglish:
      'Call your local emergency number now (120 in China). Say what was taken, how much and when, and keep the package. Do not make them vomit, and give nothing to drink.',
  },
  snake: {
    says: '马上打 120，坐下别跑。被咬的手脚放低、别乱动，摘掉戒指和手表，能记住蛇的样子就记住，不用去抓它。',
    until: ['不吸、不切、不扎紧：这三样都会伤得更重。', '记下几点被咬的：问清哪家医院有抗蛇毒血清，再出发。'],
    inEnglish:
      'Call your local emergency number now (120 in China). Sit still, keep the bitten limb low and quiet, and take rings off. Do not cut, suck or tie it.',
  },
  swallowed: {
    says: '说不出话、嘴唇发紫，马上打 120。喘气顺，就现在去急诊拍片子，别催吐，也别喂东西，带上一个一样的。',
    until: ['纽扣电池和磁珠：没有不舒服也要马上去，一小时就能烧伤。', '尖的东西：别喂饭团去压，越压越深。'],
    inEnglish:
      'If they cannot speak or breathe, call your local emergency number now (120 in China). Otherwise go to the emergency room at once: a button battery burns within an hour, without any pain at first. Give nothing to eat, and do not make them vomit.',
  },
  burn: {
    says: '叫人马上打 120，同时用流动的凉水冲二十分钟。别用冰，也别抹牙膏和酱油；粘在身上的衣服别撕。',
    until: [
      '身上着火：停下，躺倒，打滚，用厚衣服盖灭。',
      '冲完盖一层保鲜膜：别的地方裹暖，别着凉。',
      '石灰：先用干布扫掉，再冲水。',
    ],
    inEnglish:
      'Have somebody call your local emergency number now (120 in China), and cool the burn under running water for twenty minutes. No ice, no creams, and do not tear off clothes that stick. Keep the rest of the body warm.',
  },
  eye: {
    says: '现在就打 120。眼睛里进了东西，马上撑开眼皮，用流动的清水冲满二十分钟，别等人来才冲。扎伤、撞伤的眼睛不冲、不揉、不按。',
    until: [
      '石灰、水泥：先用干布把粉末擦掉，再冲；隐形眼镜边冲边摘。',
      '扎在里面的别拔：扣一个纸杯挡着，两只眼睛都闭上。',
      '进的是什么：瓶子带去给医生看。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China). If something got into the eye, hold it open under running water at once, for twenty minutes. A wounded eye is not rinsed, rubbed or pressed: leave in what sticks in it, and cover it with a paper cup.',
  },
  bite: {
    says: '喘、头晕、脸肿或血止不住，马上打 120。别的咬伤和抓伤，现在就用肥皂水冲十五分钟，今天去打狂犬疫苗，一天也别拖。',
    until: [
      '冲完别包紧：盖一块干净的布，到医院问清破伤风针要不要打。',
      '被蜇了：刺用卡片刮掉，别挤；海蜇蜇的用海水冲，别用淡水。',
    ],
    inEnglish:
      'For trouble breathing, dizziness, a swollen face or bleeding that does not stop, call your local emergency number now (120 in China). Wash any other bite or scratch with soap and water for fifteen minutes now, and see a doctor today about rabies and tetanus. Scrape a sting out, do not squeeze it.',
  },
  bleeding: {
    says: '现在就打 120，用干净的布使劲按住流血的地方，一直按着，别松手看。人躺下，盖暖。',
    until: [
      '扎在里面的东西别拔：按住它的两边。',
      '断下来的手指：用干净的布包好，装进袋子，袋子外面放冰。',
      '鼻血：坐着低头，捏紧鼻翼，用嘴呼吸。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China). Press a clean cloth hard on the wound and do not let go to look. Lie down, keep warm, and leave in what sticks in the wound.',
  },
  blood: {
    says: '现在就打 120；只有几丝血、人也不晕，今天就去医院。看到血，就不在家里调理了。',
    until: [
      '还在吐血、咳血：侧躺，头偏向一边，别呛着。',
      '先别吃东西：止疼药和活血的药都停一停，带上药盒。',
      '拍张照片：颜色和多少，医生一看就明白。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China); for a few streaks of blood without dizziness, see a doctor today. Whoever vomits or coughs blood lies on their side. Eat nothing and take no painkillers until then.',
  },
  fall: {
    says: '现在打 120，先别扶、别拉。骨头或脊柱可能伤了，就让他照原样躺着，盖件衣服。',
    until: [
      '问三句话：哪里疼、头碰到没有、手脚能不能动，告诉接线员。',
      '弯了的手脚别掰正：照原样垫稳；在流血就用干净的布按住。',
      '先不喂吃喝：到医院可能要手术。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China). Do not pull them up: a bone or the spine may be broken. Let them lie as they are, press on what bleeds, cover them, and give nothing to eat or drink.',
  },
  heat: {
    says: '现在打 120，把人抬到阴凉处，脱掉外衣，用凉水浇身子、对着吹风。先降温，再送医院。',
    until: ['冰袋放在脖子、腋下和大腿根：隔一层布。', '人迷糊就别喂水：侧躺，等人来。'],
    inEnglish:
      'Call your local emergency number now (120 in China). Carry them into the shade, take off clothes, pour cool water over them and fan. Give nothing to drink to somebody who is confused.',
  },
  cold: {
    says: '现在打 120，把人轻轻抬到暖和的地方，脱掉湿衣服，裹上干毯子。不搓手脚，不用热水泡，也不喝酒。',
    until: [
      '清醒就喝温的甜水：迷糊就什么都别喂。',
      '没有呼吸：按压胸口正中，一分钟一百到一百二十下，一直按到医生来。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China). Carry them gently into the warmth, take off wet clothes and wrap them in dry blankets. Do not rub, no hot bath, no alcohol. Without breathing, press hard on the middle of the chest until help comes.',
  },
  lowSugar: {
    says: '现在就打 120。还清醒、咽得下，马上喝半杯糖水或果汁，十五分钟后再测血糖；叫不醒或咽不下，嘴里什么都别喂。',
    until: [
      '叫不醒：让他侧躺，守着他，看他喘气。',
      '好转以后：吃点主食，今天就问医生，降糖药和胰岛素怎么调。',
    ],
    inEnglish:
      'Call your local emergency number now (120 in China). Whoever is awake and can swallow drinks half a glass of juice or sugar water at once, and measures again after fifteen minutes. Give nothing by mouth to somebody who cannot be woken.',
  },
  acute: {
    says: '现在就去医院急诊；站不住、出冷汗、喘或人迷糊，马上打 120。这样的难受不能在家等，也别靠吃药顶过去。',
    until: ['先不吃不喝：到了可能要检查或手术。', '别自己开车：叫人陪着，带上平时吃的药。'],
    inEnglish:
      'Go to the emergency room now; if they cannot stand, sweat coldly, breathe hard or are confused, call your local emergency number (120 in China). Eat and drink nothing until a doctor has looked.',
  },
};
