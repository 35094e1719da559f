import { fieldsOf } from '@/core/requests/replyFields';
import { zh } from '@/i18n/zh';

import {
  idIn,
  numberIn,
  textOrNull,
  type Delivery,
  type ZodererAuthor,
  type ZodererIdentity,
} from '../feed/feedRecords';

export type DmKind = 'text' | 'emoji' | 'image' | 'voice' | 'file' | 'location' | 'art' | 'call' | 'system';

/** A message between two people; both are named by their ids in the community. */
export interface DmMessage {
  id: string;
  delivery?: Delivery;
  senderId: string;
  receiverId: string;
  content: string;
  msgType: DmKind;
  mediaUrl: string | null;
  durationMs: number | null;
  fileName: string | null;
  fileSize: number | null;
  latitude: number | null;
  longitude: number | null;
  placeName: string | null;
  /** Only a health alert has one: its text is in the sender's language, and tells the time of where they are. */
  alert: HealthAlert | null;
  read: boolean;
  createdAt: number;
}

/** Why the service refuses what somebody sends to a stranger. */
export const ONE_TEXT = zh('回复或互相关注之前，只能发送一条文字消息');

/** What a sender's ring has measured, by which the reader's app says it in its own words. */
export interface HealthAlert {
  metric: string;
  level: string;
  direction: string;
  value: number;
  /** The bound that was crossed. */
  threshold: number;
  /** When it was measured. */
  at: number;
  /** Nobody measured it. */
  isTest: boolean;
}

/** A message on the device, with the name under which it goes out. */
export type KeptDm = DmMessage & {
  sender?: ZodererIdentity;
  /** The user has cleared the chat since. */
  isHidden?: boolean;
};

export type DmDraft = Pick<DmMessage, 'receiverId'> &
  Partial<Omit<DmMessage, 'id' | 'delivery' | 'senderId' | 'receiverId' | 'read' | 'createdAt'>>;

/** One row of the list of conversations. */
export interface DmConversation {
  peer: ZodererAuthor;
  lastMessage: string;
  lastMsgType: DmKind;
  lastTime: number;
  unread: number;
}

const numberOrNull = (value: unknown) => (typeof value === 'number' ? value : null);

export function mapDmMessage(row: unknown): DmMessage {
  const fields = fieldsOf(row);
  return {
    id: idIn(fields.id),
    senderId: idIn(fields.sender_id),
    receiverId: idIn(fields.receiver_id),
    content: String(fields.content ?? ''),
    msgType: (fields.msg_type ?? 'text') as DmKind,
    mediaUrl: textOrNull(fields.media_url),
    durationMs: numberOrNull(fields.duration_ms),
    fileName: textOrNull(fields.file_name),
    fileSize: numberOrNull(fields.file_size),
    latitude: numberOrNull(fields.latitude),
    longitude: numberOrNull(fields.longitude),
    placeName: textOrNull(fields.place_name),
    alert: alertIn(fields),
    read: !!fields.read,
    createdAt: numberIn(fields.created_at, Date.now()),
  };
}

function alertIn(fields: Record<string, unknown>): HealthAlert | null {
  const metric = textOrNull(fields.alert_metric);
  if (!metric) return null;
  return {
    metric,
    level: String(fields.alert_level),
    direction: String(fields.alert_direction),
    value: numberIn(fields.alert_value, 0),
    threshold: numberIn(fields.alert_threshold, 0),
    at: numberIn(fields.alert_at, 0),
    isTest: !!fields.alert_is_test,
  };
}

export const messageRow = (message: DmMessage, senderId: string) => ({
  id: message.id,
  sender_id: senderId,
  receiver_id: message.receiverId,
  content: message.content,
  msg_type: message.msgType,
  media_url: message.mediaUrl,
  duration_ms: message.durationMs,
  file_name: message.fileName,
  file_size: message.fileSize,
  latitude: message.latitude,
  longitude: message.longitude,
  place_name: message.placeName,
  ...(message.alert && {
    alert_metric: message.alert.metric,
    alert_level: message.alert.level,
    alert_direction: message.alert.direction,
    alert_value: message.alert.value,
    alert_threshold: message.alert.threshold,
    alert_at: message.alert.at,
    alert_is_test: message.alert.isTest,
  }),
  created_at: message.createdAt,
});

/** What stands for a message that has no words of its own. */
export const DM_PREVIEWS: Partial<Record<DmKind, string>> = zh({
  image: '[图片]',
  voice: '[语音消息]',
  file: '[文件]',
  location: '[位置]',
  art: '[意境图]',
  call: '[语音通话]',
});

/** What a list shows of a message. */
export function dmPreview({ msgType, content, fileName }: DmMessage): string {
  const kind = DM_PREVIEWS[msgType];
  return msgType === 'file' ? `${kind} ${fileName ?? ''}`.trim() : (kind ?? content);
}
