import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import { MOST_MB } from '@/core/requests/uploadLimits';
import type { Call } from '../core/area';
import { presentCaller } from '../core/caller';
import { typeOfBytes, type SentFile } from '../core/fileTypes';
import type { Intake } from '../core/intake';
import { inTurns } from '../core/inTurns';
import { readForm } from '../core/readForm';
import { refuse } from '../core/refuse';
import { roomOf } from '../core/uploads';

const MB = 1024 * 1024;
const TEXT_MB = 1;
/** Far more than a screen lets anybody write. */
const LONGEST_TEXT = 20_000;
const DEEPEST = 50;

/** A file is in memory while it is taken in, which lasts as long as its sender's line is slow: nobody waits for another. */
const filesInTurn = inTurns({ placesEach: 5 });

/** In bytes. A guest can always call themselves another one, so files are also counted by where they come from. */
const MOST_A_DAY = 4 * 1024 ** 3;
const sentFrom = { day: 0, bytes: new Map<string, number>() };

function countBytes(file: SentFile) {
  const day = Math.floor(Date.now() / 86_400_000);
  if (day !== sentFrom.day) Object.assign(sentFrom, { day, bytes: new Map() });
  const sent = (sentFrom.bytes.get(presentCaller()) ?? 0) + roomOf(file);
  if (sent > MOST_A_DAY) refuse(429, '今天上传的文件太多了，请明天再试');
  sentFrom.bytes.set(presentCaller(), sent);
}

type Sent = { body: Call['body']; file?: SentFile };

/**
 * The one place where requests are let in. Who calls is known before anything is read, and an endpoint sees nothing that
 * is larger, of another kind or of another shape than it declares.
 */
export async function takeIn(c: Context, call: Call, intake: Intake = {}): Promise<Sent> {
  if (c.req.method === 'GET') return { body: {} };
  const { file, from, textMb = TEXT_MB } = intake;
  const contentType = c.req.header('content-type');
  const isForm = !!contentType?.startsWith('multipart/form-data');
  if (!file) {
    if (isForm) refuse(415, '不支持这种文件');
    const text = (await readAll(c, textMb)).toString();
    return { body: inShape(parse(text), intake) };
  }
  if (from === 'members') void call.userId;
  else if (from !== 'anybody') void call.visitor;
  if (!isForm) refuse(400, '没有收到文件');
  return filesInTurn(async () => {
    const most = file.mostMb ?? Math.max(...Object.values(MOST_MB));
    const { [file.part ?? 'file']: sent, ...body } = readForm(await readAll(c, most + TEXT_MB), contentType);
    return { body: inShape(body, intake), file: await fitting(sent, file) };
  });
}

/** Piece by piece into its place: to put a large whole together at the end would hold everybody up. */
async function readAll({ env }: Context<{ Bindings: HttpBindings }>, mostMb: number) {
  const { 'content-length': length = 0, 'transfer-encoding': encoding } = env.incoming.headers;
  if (encoding) refuse(411, '请求内容无法识别');
  if (Number(length) > mostMb * MB) refuse(413, '内容太大，无法上传');
  const bytes = Buffer.allocUnsafeSlow(Number(length));
  let at = 0;
  for await (const piece of env.incoming as AsyncIterable<Buffer>) at += piece.copy(bytes, at);
  return bytes;
}

function parse(text: string): unknown {
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    return refuse(400, '请求内容无法识别');
  }
}

/** A record that says itself how it becomes a text or a number fails wherever that is tried. */
const OVERRIDES = ['toString', 'valueOf', '__proto__'];

function inShape(body: unknown, { textMb }: Intake): Call['body'] {
  const isRecord = body && typeof body === 'object' && !Array.isArray(body);
  if (!isRecord) refuse(400, '请求内容无法识别');
  const parts: { value: unknown; depth: number }[] = [{ value: body, depth: 0 }];
  // What is inside a part is added behind it, so that no depth is too much for the loop itself.
  for (const { value, depth } of parts) {
    if (typeof value === 'string' && value.length > LONGEST_TEXT && !textMb) {
      refuse(413, '填写的内容过长，请精简后再保存');
    }
    if (!value || typeof value !== 'object') continue;
    const isOdd = depth === DEEPEST || OVERRIDES.some((name) => Object.hasOwn(value, name));
    if (isOdd) refuse(400, '请求内容无法识别');
    for (const inner of Object.values(value)) parts.push({ value: inner, depth: depth + 1 });
  }
  return body as Call['body'];
}

async function fitting(
  file: string | SentFile | undefined,
  { only, mostMb }: NonNullable<Intake['file']>,
): Promise<SentFile> {
  if (typeof file !== 'object' || !file.size) return refuse(400, '没有收到文件');
  const { category } = typeOfBytes(await file.bytes());
  const isPhoto = only?.join() === 'image';
  if (only && !only.includes(category)) refuse(415, isPhoto ? '这不是一张照片，请重拍' : '不支持这种文件');
  const most = mostMb ?? MOST_MB[category];
  if (file.size > most * MB) refuse(413, `${isPhoto ? '照片' : '文件'}不能超过 ${most} MB`);
  countBytes(file);
  return file;
}
