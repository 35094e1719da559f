import { acupointCard } from '../../topics/acupoints';
import { moveBlocks } from '../moves';
import { HERE } from '../../core/ownAddress';
import { adviceText } from './adviceText';
import type { Answerer } from './answer';

/** Everything that an answer can carry, for those who test how it is drawn. */
export const allBlocksAnswer: Answerer = async ({ text }) =>
  /^演练[：:]\s*所有卡片/.test(text)
    ? {
        text: adviceText({
          opening: '舌象分析\n这是一份演练用的回答：文字、表格、图和卡片各有一样，内容不针对任何人。',
          more: ['| 看哪里 | 样子 |\n|---|---|\n| 舌尖 | 略红 |\n| 舌苔 | 薄白 |'],
          care: {
            diet: ['百合小米粥：晚饭当主食喝一小碗。'],
            lifestyle: ['固定起床：前后不差半小时。'],
            acupoint: ['按揉足三里：每侧 2 分钟。'],
            exercise: ['八段锦一遍：每天 12 分钟。'],
          },
          doctor: '真有不舒服，请当面看医生。',
        }),
        blocks: [
          {
            type: 'annotated-image',
            imageType: 'tongue',
            anchor: 'FIGURE',
            annotations: [
              { zone: 'tip', status: 'attention', finding: '略红，睡少了几晚' },
              { zone: 'coating', status: 'normal', finding: '薄白' },
            ],
          },
          {
            type: 'annotated-image',
            imageType: 'face',
            annotations: [{ zone: 'nose', status: 'normal', finding: '明润' }],
          },
          {
            type: 'annotated-image',
            imageType: 'hand',
            annotations: [{ zone: 'thenar', status: 'normal', finding: '饱满' }],
          },
          { type: 'acupoint', category: 'acupoint', acupoint: await acupointCard('st36') },
          { type: 'acupoint', acupoint: await acupointCard('pc6') },
          ...moveBlocks('ex_baduanjin_01'),
          {
            type: 'image',
            url: `${HERE}/api/v1/assets/app-logo.png`,
            caption: '正文后的图片',
            source: 'web',
          },
          { type: 'image', url: `${HERE}/api/v1/assets/none.png`, caption: '加载不出来的图片' },
          { type: 'video', url: `${HERE}/download`, title: '网页里的视频', platform: '网页' },
          {
            type: 'product',
            category: 'lifestyle',
            name: '真丝遮光眼罩',
            reason: '遮光不压眼，午睡和出差都用得上',
            links: [
              { platform: 'taobao', url: 'https://s.taobao.com/search?q=%E7%9C%BC%E7%BD%A9' },
              { platform: 'jd', url: 'https://search.jd.com/Search?keyword=%E7%9C%BC%E7%BD%A9' },
            ],
          },
          { type: 'action', action: 'further-analysis', missing: ['舌象', '面象'] },
        ],
      }
    : undefined;
