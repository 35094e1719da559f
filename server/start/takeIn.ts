import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import { MOST_MB } from '@/core/requests/uploadLimits';
import type { Call, Intake } from '../core/area';
import { presentCaller } from '../core/caller';
import { typeOfBytes, type SentFile } from '../core/fileTypes';
import { openForm } from '../core/openForm';
import { refuse } from '../core/refuse';
import { hasRoomFor, roomOf } from '../core/room';
import { countBeyondRoom, countSent, receive, receiveJson } from './receive';

const MB = 1024 * 1024;
const TEXT_MB = 1;
/** Far more than a screen lets anybody write. */
const LONGEST_TEXT = 20_000;
const DEEPEST = 50;

type Sent = { body: Call['body']; file?: SentFile };

/**
 * The one place where requests are let in. Who calls is known before anything is read, and an endpoint sees nothing that
 * is larger, of another kind or of another shape than it declares.
 */
export async function takeIn(
  c: Context<{ Bindings: HttpBindings }>,
  call: Call,
  intake: Intake = {},
): Promise<Sent> {
  if (c.req.method === 'GET') return { body: {} };
  const { file, from, textMb = TEXT_MB } = intake;
  const contentType = c.req.header('content-type');
  const isForm = !!contentType?.startsWith('multipart/form-data');
  if (!file) {
    if (isForm) refuse(415, '不支持这种文件');
    const text = await receiveJson(c, textMb);
    if (!hasRoomFor(text.length, call.records.of(presentCaller()))) countBeyondRoom(text.length);
    return { body: inShape(parse(text), intake) };
  }
  if (from === 'members') void call.userId;
  else if (from !== 'anybody') void call.visitor;
  if (!isForm) refuse(400, '没有收到文件');
  const form = openForm(contentType);
  const most = file.mostMb ?? Math.max(...Object.values(MOST_MB));
  await receive(c, most + TEXT_MB, form.take);
  const { [file.part ?? 'file']: sent, ...body } = await form.read();
  return { body: inShape(body, intake), file: await fitting(sent, file) };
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
  lookInto(body, textMb ? Infinity : LONGEST_TEXT);
  return body as Call['body'];
}

function lookInto(value: unknown, longestText: number, depth = 0) {
  if (typeof value === 'string' && value.length > longestText) refuse(413, '填写的内容过长，请精简后再保存');
  if (!value || typeof value !== 'object') return;
  const isOdd =
    depth === DEEPEST || (!Array.isArray(value) && OVERRIDES.some((name) => Object.hasOwn(value, name)));
  if (isOdd) refuse(400, '请求内容无法识别');
  for (const inner of Object.values(value)) lookInto(inner, longestText, depth + 1);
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
  countSent(roomOf(file));
  return file;
}
