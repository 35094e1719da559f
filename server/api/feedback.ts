import { textOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { tellOperator } from '../core/tellOperator';
import { feedbackIn } from '../safety/feedback';

const TYPES = ['bug', 'complaint', 'suggestion', 'other'];

export default {
  /** Also from somebody who cannot sign in: that may be what they write about. */
  'POST /'(call) {
    const { records, header, body } = call;
    const type = TYPES.find((known) => known === body.type) ?? refuse(400, '请选择反馈类型');
    const content = textOf(body.content).trim().slice(0, 500) || refuse(400, '请填写问题描述');
    const [contact, source] = [body.contact, body.source].map((text) => textOf(text).trim().slice(0, 100));
    const userId = header('x-session') ? call.userId : undefined;
    feedbackIn(records).put({ type, content, contact, source, userId });
    // Whoever runs the service reads it where the codes appear.
    tellOperator(`[feedback] ${type}${contact && ` from ${contact}`}: ${content}`);
  },
} satisfies Area;
