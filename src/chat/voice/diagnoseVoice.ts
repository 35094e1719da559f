import { callServer } from '@/core/requests/callServer';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import type { ChatMessage } from '../conversation/chatMessage';
import type { Conversation } from '../conversation/conversation';
import { nextMsgId } from '../conversation/messageIds';

/** What listening to a voice has found. */
export type VoiceFindings = {
  dominantZangfu: string;
  healthScore: number;
  healthLevel: string;
  syndrome: string;
  feature?: { wuyinDominant?: string } | null;
  evidence?: readonly string[] | null;
  fusion?: { syndrome?: string } | null;
  recommendations?: readonly string[] | null;
};

/** With which the ids of these reports begin. */
export const VOICE_REPORT = 'wen';

let isListening = false;

/** Has the voice of a spoken message diagnosed, one at a time; the report becomes part of the conversation. */
export async function diagnoseVoiceMessage(conversation: Conversation, message: ChatMessage): Promise<void> {
  if (isListening) return;
  isListening = true;
  const id = nextMsgId(VOICE_REPORT);
  conversation.add({ id, role: 'assistant', content: tg('正在聆听这段语音，推演五音五脏……') });
  try {
    const found = await callServer<VoiceFindings | null>('/wen-diagnosis/voice-measure', {
      body: { emotion: '平静', ...paceOf(message) },
    });
    if (!found) throw new Error('The reply has no findings.');
    conversation.patch(id, { content: reportOf(found) });
  } catch (error) {
    console.error('voice diagnosis error:', error);
    conversation.patch(id, {
      content: tg('声音闻诊暂时失败，请稍后长按语音重试，或前往「生命档案 → 闻·声音」进行完整测量。'),
    });
  } finally {
    isListening = false;
  }
}

/** How long and how fast somebody spoke, in characters a minute. */
export function paceOf({ content, audioDuration = 0 }: Pick<ChatMessage, 'content' | 'audioDuration'>) {
  const durationSec = Math.max(1, Math.round(audioDuration / 1000));
  const characters = content.replace(/\s/g, '').length;
  const pace = Math.round((characters / durationSec) * 60);
  return {
    ...(characters > 0 && { speakingRate: Math.min(350, Math.max(50, pace)) }),
    recording: { durationSec },
  };
}

export function reportOf(found: VoiceFindings): string {
  const { dominantZangfu, healthScore, healthLevel, syndrome, feature, evidence, fusion, recommendations } =
    found;
  const section = (title: string, items: readonly string[] | null | undefined, most: number) =>
    items?.length ? [`\n${tg(title)}`, ...items.slice(0, most).map((item) => `· ${item}`)] : [];
  return [
    tg('**声音闻诊 · 辨证报告**\n'),
    tpl(tg, '主导脏腑：**{organ}** | 健康评分：**{score}** 分（{level}）', {
      organ: dominantZangfu,
      score: healthScore,
      level: healthLevel,
    }),
    `${tg('辨证结论：')}${syndrome}`,
    ...(feature?.wuyinDominant ? [tpl(tg, '五音主导：{tone}音', { tone: feature.wuyinDominant })] : []),
    ...section(zh('**辨证依据**'), evidence, 4),
    ...(fusion?.syndrome ? [`\n${tg('**声气融合辨证**：')}${fusion.syndrome}`] : []),
    ...section(zh('**调养建议**'), recommendations, 3),
    `\n${tg('已存入闻诊记录，完整五音能量与脏腑分析请前往「生命档案 → 闻·声音」')}`,
  ].join('\n');
}
