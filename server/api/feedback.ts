import { textOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { dailyMeasure } from '../core/dailyMeasure';
import { refuse } from '../core/refuse';
import { tellOperator } from '../core/tellOperator';
import { feedbackIn } from '../safety/feedback';

const TYPES = ['bug', 'complaint', 'suggestion', 'other'];

/** A whole clinic has less to say. Among thousands nobody would find the shop's orders. */
const countFeedback = dailyMeasure(100, '请求过于频繁，请稍后再试');

export default {
  /** Also from somebody who cannot sign in: that may be what they write about. */
  'POST /'(call) {
    const { records, header, body } = call;
    const type = TYPES.find((known) => known === body.type) ?? refuse(400, '请选择反馈类型');
    const content = textOf(body.content).trim().slice(0, 500) || refuse(400, '请填写问题描述');
    const [contact, source] = [body.contact, body.source].map((text) => textOf(text).trim().slice(0, 100));
    countFeedback(1);
    const userId = header('x-session') ? call.userId : undefined;
    feedbackIn(records).put({ type, content, contact, source, userId });
    // Whoever runs the service reads it where the codes appear.
    tellOperator(`[feedback] ${type}${contact && ` from ${contact}`}: ${content}`);
  },
} satisfies Area;
