import { zh } from '@/i18n/zh';

/** What to beware of in each kind of practice. */
const TASK_TYPE_TABOOS: Readonly<Record<string, string>> = zh({
  养生茶饮: '忌空腹饮用（先饮温水垫胃）；忌与生冷同服；孕期及慢病患者请咨询医师',
  呼吸导引: '忌饱食后立即练习；饭后半小时为宜；头晕即止',
  穴位按揉: '力度适中以酸胀为度；皮肤破损处忌按；孕期忌合谷、三阴交',
  起居作息: '持之以恒循序渐进，勿骤然改变作息；以次日精神为度',
  穿搭指南: '随气温增减，忌汗出当风；材质以透气亲肤为要',
  音乐疗法: '音量以不扰人为度；睡前宜选舒缓慢板',
  运动节律: '量力而行循序渐进；头晕心悸即止；忌大汗伤津',
  饮食调理: '忌生冷油腻；食饮有节，勿过饥过饱',
});

export const tabooOfType = (name = ''): string =>
  Object.hasOwn(TASK_TYPE_TABOOS, name) ? TASK_TYPE_TABOOS[name] : zh('以身体舒适为度，不适即止');
