import type { FeelingWords } from '../danger/feelingWords';

export const CHINESE_FEELINGS: FeelingWords = {
  unwell:
    '汗|晕|胸|喘|憋|恶心|吐|麻|眼花|看不清|模糊|迷糊|昏|嗜睡|没有?力|没劲|乏力|心慌|头[很好特]?[疼痛]|肚子[^，。]{0,3}[疼痛]|发抖|手抖|难受|出血',
  denied: '没有?(什么|任何)?(不舒服|症状|感觉|难受)|不(晕|难受|喘|吐|疼|痛|麻)|没(晕|吐|出汗)',
  exerted: '(跑|爬|骑|游|(?<!心)跳|[运活]动|练|打球|上楼|健身)[^，。]{0,6}(步|完|后|操|绳|楼|时候|心)',
};
