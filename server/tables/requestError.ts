/** A refusal, told in the form that the official client hands on to its caller. */
export class RequestError extends Error {
  readonly status: 400 | 401 | 403 | 404 | 406 | 409;
  readonly code: string;

  constructor(status: RequestError['status'], code: string, message: string) {
    super(message);
    this.status = status;
    this.code = code;
  }
}

/** Whatever it would bring, others would wait for it. */
export const tooMuch = () => new RequestError(400, '54001', 'This asks for too much at once');

/** By the number that the database gives to a broken constraint. */
const BROKEN = new Map<unknown, [409 | 400, string, string]>([
  // The statement is made of what was asked: too many columns, or a key that is none.
  [1, [400, '42601', 'A table cannot be asked for this']],
  [20, [400, '22P02', 'A limit or offset is no number']],
  [787, [409, '23503', 'The row refers to one that does not exist']],
  [2067, [409, '23505', 'There is such a row already']],
  [3091, [400, '22P02', 'A value does not fit its column']],
]);

/** The request's own fault as a refusal; any other stays what it is. */
export function refusalOf(error: unknown): unknown {
  const broken = BROKEN.get((error as { errcode?: number }).errcode);
  return broken ? new RequestError(...broken) : error;
}
