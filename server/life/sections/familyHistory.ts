import { recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { OwnRecords } from '../../core/records';
import { toldBy } from '../../archive/told';

type Kind = { signs: RegExp; hereditary: string; prevention: string };

/** What runs in families in which way. The first that fits the whole history tells it. */
const KINDS: readonly Kind[] = [
  {
    signs: /癌|瘤|白血病/,
    hereditary: '部分肿瘤有家族倾向，亲属发病越早，越值得留意',
    prevention: '按医生建议提前开始筛查，把家族史告诉体检医生',
  },
  {
    signs: /高血压|冠心|心脏|心梗|中风|脑梗|脑卒中|脑出血/,
    hereditary: '心脑血管问题常有家族倾向，生活习惯能改变一大半',
    prevention: '少盐、常走路，每周量一次血压，血脂每年查一次',
  },
  {
    signs: /糖尿|血糖|血脂|痛风|尿酸|肥胖|甲状腺/,
    hereditary: '代谢类问题常在一家人里先后出现，饮食相近是原因之一',
    prevention: '主食减一点，饭后走一走，空腹血糖每年查一次',
  },
  {
    signs: /哮喘|过敏|鼻炎|湿疹/,
    hereditary: '过敏体质容易遗传，发作与环境关系很大',
    prevention: '记下诱因，换季时提前护好口鼻和皮肤',
  },
];
const ANY: Omit<Kind, 'signs'> = {
  hereditary: '有些病有家族倾向，并不等于一定会发生',
  prevention: '规律作息，每年体检一次，把家族史告诉医生',
};

/** What somebody has told of their family's illnesses, the relatives each with theirs. */
export function familyHistoryOf(own: OwnRecords) {
  const told = toldBy(own, 'family').read() ?? {};
  if (told.hasFamilyDisease === false) return {};
  const named = recordsOf(told.customFamilyDiseases).map((one) => ({
    relation: textOf(one.relation) || '家人',
    condition: textOf(one.name),
  }));
  const ticked = textsOf(told.familyDiseaseList).map((condition) => ({ relation: '家人', condition }));
  const all = [...ticked, ...named].filter(({ condition }) => condition);
  if (!all.length) return {};
  const familyHistory = [...Map.groupBy(all, ({ relation }) => relation)].map(([relation, of]) => ({
    relation,
    conditions: [...new Set(of.map(({ condition }) => condition))],
  }));
  const text = all.map(({ condition }) => condition).join('、');
  const { hereditary, prevention } = KINDS.find(({ signs }) => signs.test(text)) ?? ANY;
  const counts = Map.groupBy(all, ({ condition }) => condition);
  const isClustered = [...counts.values()].some((of) => new Set(of.map(({ relation }) => relation)).size > 1);
  return {
    familyHistory,
    familySummary: {
      clustering: isClustered ? '同一种病见于多位家人，值得提前留意' : '目前没有同一种病见于多位家人',
      hereditary,
      prevention,
    },
  };
}
