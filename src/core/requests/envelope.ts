import type { Reply } from './exchange';
import { fieldsOf, type Fields } from './replyFields';

/** What every reply of our service says beside its data. An HTTP failure, any code but 0 and `success: false` are all the same refusal. */
export function openEnvelope({ ok, json }: Pick<Reply, 'ok' | 'json'>) {
  const fields = fieldsOf(json);
  const { code, success, data } = fields;
  const reason = reasonIn(fields);
  return { isRefused: !ok || success === false || saysNo(fields, reason), code, reason, data };
}

/** A record may have a code of its own, such as the one that names a type: a refusal has only words beside it. */
function saysNo({ code, ...others }: Fields, reason: string | undefined): boolean {
  if (typeof code !== 'string') return (code ?? 0) !== 0;
  return !!reason && Object.keys(others).every((field) => BESIDE_CODE.includes(field));
}

const BESIDE_CODE = ['success', 'msg', 'message', 'error', 'data'];

function reasonIn({ msg, message, error }: Fields): string | undefined {
  const nested = fieldsOf(error).message;
  return [msg, message, error, nested].find(
    (text): text is string => typeof text === 'string' && text !== '',
  );
}
