/*
 * Holds the English wording for a live conversation by voice, video or text: connection states,
 * the fallbacks when camera or network fail, and handing over the record as a link, QR code or
 * PDF. It is plain data, keyed by the Chinese source text.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * A key has to match the Chinese text character for character, full-width punctuation included. In
 * the quota entry the percent sign stands outside the braces, so a value of 30 reads “30% left”,
 * and a value that brought its own sign would show two.
 */
export const STORE_CONSOLE_EN: UiDictionary = {
  'PDF 未能生成': 'The PDF could not be made',
  '你仍可以用「分享链接」把网页报告发给对方。': 'You can still send the record as a link.',
  '保存为 PDF 并发送': 'Save as PDF and Send',
  分享网页链接: 'Share the Link',
  回到图文模式: 'Back to Text Mode',
  对话记录二维码: 'QR code of the conversation',
  '用手机相机扫一扫，把记录带走': 'Scan it with your phone’s camera to take the record with you',
  '完整文字记录已生成，7 天内可查看': 'The full record is ready and can be read for 7 days',
  已切换到图文模式: 'Switched to Text Mode',
  已结束: 'Ended',
  '当前网络无法建立实时音视频，已为你切换到图文对话，体验不受影响。':
    'Live voice and video cannot be set up on this network. The conversation goes on in text and pictures.',
  我在听: 'Listening',
  '摄像头不可用，本次只用语音（仍可正常对话）': 'No camera: this conversation is by voice only',
  '本机没有 H264 视频编码，本次只用语音（仍可正常对话）':
    'This device cannot send video (H264): this conversation is by voice only',
  本次对话已结束: 'The conversation has ended',
  本次没有产生可分享的记录: 'There is no record to share this time',
  '正在生成 PDF…': 'Making the PDF…',
  正在说: 'Speaking',
  '正在连接…': 'Connecting…',
  画面关: 'Video Off',
  画面开: 'Video On',
  让我想想: 'Thinking',
  链接已复制: 'Link copied',
  '额度余{percent}%': '{percent}% left',
  魔镜模式: 'Mirror Mode',
  魔镜模式暂时不可用: 'Mirror Mode is not available right now',
};
