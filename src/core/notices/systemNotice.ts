/** What a notice carries for the moment when it is tapped. */
export interface BarNoticeData {
  /** The inbox notice that it shows. */
  notifId?: string;
  /** The screen that a tap opens. */
  route?: string;
  [field: string]: unknown;
}

/** A notice that the device itself shows, also over other apps. */
export interface SystemNotice {
  title: string;
  body: string;
  data?: BarNoticeData;
  sound?: boolean;
  isUrgent?: boolean;
}

/** Android lets people judge notices by their kind. */
export interface NoticeChannel {
  id: string;
  name: string;
}

/** Every day at a time on the device's clock, or once. */
export type NoticeTime = { hour: number; minute: number } | Date;

export interface NoticeTap {
  /** The notice's own id; a daily reminder keeps it. */
  id: string;
  /** When it was shown, in milliseconds. */
  at?: number;
  data: unknown;
}
