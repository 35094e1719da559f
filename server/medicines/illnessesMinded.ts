import { isAffirmed } from '@/hearing/unfit/isAffirmed';
import { CHEMOTHERAPY } from './ofKinds';

/** In which words people tell of an illness, and medicines' rows name it. */
const ILLNESSES: readonly RegExp[] = [
  /肾(?!上腺|结石)|肌酐|eGFR|尿毒|透析/gi,
  /肾结石/g,
  /(?<!甲型)肝(?!素)|转氨酶/g,
  /心衰|心力衰竭|心功能不全/g,
  /冠心病|心梗|心绞痛|心肌缺血|支架|搭桥|心脏病|心脏不(?:太|大|怎么)?好/g,
  /心律|房颤|QT|传导阻滞|病窦|早搏|室速/gi,
  /高血压|血压[^，。；不]{0,3}高/g,
  /低血压|血压(?:很|偏)?低/g,
  /中风|脑梗|脑出血|卒中/g,
  /血栓|肺栓塞/g,
  /哮喘|喘过/g,
  /慢阻肺|肺气肿|呼吸衰竭/g,
  /睡眠呼吸暂停/g,
  /胃炎|胃病|胃不(?:太|大|怎么)?好|反流|胃糜烂|切[了过]?胃|胃切除/g,
  /胃溃疡|十二指肠溃疡|胃出血|胃肠出血|活动性溃疡|溃疡(?:正犯|或出血)|^溃疡|有过[^，。口]{0,3}溃疡/g,
  /血友病|血小板(?:减少|低)|易出血|出血病/g,
  /癫痫|抽搐过/g,
  /青光眼/g,
  /前列腺(?:增生|肥大|大)|尿不出|[尿能](?:尿|得)?[^，。尿]{0,4}(?:细(?!菌)|费劲|不痛快|等半天)/g,
  /痛风|尿酸高/g,
  /甲亢/g,
  /抑郁/g,
  /躁狂|双相/g,
  /蚕豆病/g,
  /重症肌无力/g,
  /帕金森/g,
  /胰腺炎/g,
  /胆结石|胆囊/g,
  /乳腺癌/g,
  /主动脉瘤/g,
  /肠梗阻/g,
  /溃疡性结肠炎|炎症性肠病|克罗恩/g,
  /痴呆/g,
  /移植/g,
  /结核/g,
  /红斑狼疮|狼疮/g,
  /磺胺过敏/g,
  /青霉素(?:过敏|休克)/g,
  /头孢过敏/g,
  /血钾高|高钾/g,
  /血钾低|低钾|低血钾/g,
  /地中海贫血|地贫/g,
  /苯丙酮尿/g,
  /骨质疏松/g,
  /常喝酒|酒瘾|酗酒|酒精依赖|(?:天天|每[天晚]|顿顿)[^，。]{0,3}喝[^，。]{0,3}[酒两杯]/g,
  /来月经|来例假|来大?姨妈|经期|痛经/g,
  /(?<!没|无|搭桥|做完肠)手术(?!史)|术后/g,
  /肠[^，。；]{0,4}(?:手术|术后|切除)/g,
  new RegExp(`化疗|${CHEMOTHERAPY}`, 'g'),
  /偏头痛/g,
  /老人|[七八九]十[多几]?岁/g,
  /太瘦|偏瘦|体重过轻/g,
  /进食障碍|厌食|贪食|暴食/g,
];

/** Rows name them together: what minds one of them need not mind another. */
const AUTOIMMUNE =
  /自身免疫|类风湿|狼疮|干燥综合征|强直性脊柱炎|硬皮病|皮肌炎|血管炎|白塞|多发性硬化|重症肌无力|银屑病|桥本|溃疡性结肠炎|克罗恩/g;

/** What somebody has told of, as far as rows of medicines mind it. */
export const illnessesTold = (told: string): readonly RegExp[] => [
  ...ILLNESSES.filter((words) => isAffirmed(told, words)).map((words) => new RegExp(words.source, 'i')),
  ...(isAffirmed(told, AUTOIMMUNE) ? [/自身免疫病/] : []),
];
