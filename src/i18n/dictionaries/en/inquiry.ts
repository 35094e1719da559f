import type { UiDictionary } from '../uiDictionary';

export const INQUIRY_EN: UiDictionary = {
  // The interview in the conversation
  全息感知采集完成: 'Everything has been taken in.',
  '望诊发现：': 'Seen:',
  '闻诊（声音）发现：': 'Heard:',
  '闻诊（气味）发现：': 'Smelled:',
  '接下来我将结合天地人三才数据主动向您探询，可点选选项或直接输入回答。':
    'Now I have some questions for you. Choose an answer or write your own.',
  '澄岚问诊AI正在综合分析已采集数据，生成第 {round}/3 轮探询问题…':
    'Chenglan is considering what is known and preparing questions, round {round} of 3…',
  '可点选上方选项，或直接在下方输入回答': 'Choose above, or write your own answer below',
  问诊问题生成失败: 'The questions could not be prepared.',
  '跳过问诊，直接辨证': 'Skip to the Report',
  '已采集到足够的辨证依据，正在做多源交叉验证与综合辨证…':
    'That is enough to go by. Everything is being weighed together…',
  '多源数据交叉验证中，澄岚问道大模型正在为您生成生命状态分析报告…':
    'Chenglan is comparing all sources and writing the report on your state…',
  '本次辨证内容较多，个别板块已由系统智能补齐，可重新发起一次探询获取完整分析':
    'Some parts of this long report were filled in by the system. Start another inquiry for a full analysis.',
  '登录已过期，本次 AI 探询未能保存。请重新登录后再次发起，报告不会丢失。':
    'Your session has ended and this inquiry could not be saved. Sign in and start it again.',
  '综合辨证服务暂时繁忙，请稍后再试。您也可以重新发起一次 AI 探询。':
    'The analysis is busy at the moment. Please try again later, or start another AI inquiry.',
  生命状态分析报告: 'Your State of Life',
  '生命状态分析报告\n生命指数 {idx}分｜{level}｜风险 {risk}\n辨证结论：{syn}':
    'Your State of Life\nLife Index {idx} | {level} | Risk: {risk}\nPattern: {syn}',
  '·兼': ' · with ',
  兼: 'with ',
  风险: 'Risk',
  辨证结论: 'Pattern',
  '主导体质：': 'Constitution: ',
  查看完整报告: 'See the Full Report',

  // The steps of the inquiry
  '第一步 · 确认档案': 'Step 1 · Your Archive',
  '第二步 · 感知时空': 'Step 2 · Time and Place',
  '第三步 · 接入硬件': 'Step 3 · Devices',
  '第四步 · AI望诊': 'Step 4 · Looking',
  '第五步 · AI闻诊（声音）': 'Step 5 · Listening',
  '第六步 · AI闻诊（气味）': 'Step 6 · Smelling',
  '第七步 · AI问诊': 'Step 7 · Asking',

  // The nine photos
  面部左侧: 'Left Side of Face',
  面部正中: 'Front of Face',
  面部右侧: 'Right Side of Face',
  舌苔上面: 'Top of Tongue',
  舌苔底部: 'Underside of Tongue',
  左手手掌: 'Left Palm',
  左手手背: 'Back of Left Hand',
  右手手掌: 'Right Palm',
  右手手背: 'Back of Right Hand',
  '侧脸45°，自然光': 'Turn 45° to the side, in daylight',
  '正对镜头，自然光': 'Face the camera, in daylight',
  '伸舌，拍舌质舌苔': 'Put out your tongue to show its body and coating',
  '伸舌上卷，拍舌下络脉': 'Curl your tongue up to show the veins below',
  '掌心向上，自然光': 'Palm up, in daylight',
  '手背向上，指甲清晰': 'Back of the hand up, nails in focus',
  面色与光泽: 'complexion and glow',
  '局部色斑 / 痤疮': 'spots or blemishes',
  肤质与毛孔: 'skin and pores',
  '额 / 颊 / 鼻 / 颌分区气色': 'colour of forehead, cheeks, nose and jaw',
  眼神与神态: 'look of the eyes and expression',
  舌质颜色: 'colour of the tongue',
  舌苔厚薄与润燥: 'thickness and moisture of its coating',
  '齿痕 / 裂纹 / 点刺': 'tooth marks, cracks or dots',
  舌下络脉: 'veins below the tongue',
  舌系带: 'the frenulum',
  舌底色泽: 'colour of the underside',
  掌心色泽: 'colour of the palm',
  月牙大小: 'size of the nails’ half-moons',
  掌纹与掌温外观: 'lines and warmth of the palm',
  指甲色泽: 'colour of the nails',
  月牙与纵脊: 'half-moons and ridges',
  手背色泽: 'colour of the back of the hand',
};
