import { showAlert } from '@/core/dialogs/showAlert';
import { isRefused } from '@/core/requests/callServer';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

const WORDS = zh({
  image: { refused: '图片上传失败，请重试', lost: '图片上传失败，请检查网络后重试' },
  file: { refused: '文件上传失败，请重试', lost: '文件上传失败，请检查网络后重试' },
});

/** Says why something did not reach the server: for the reason that it gave, or because of the network. */
export function tellUploadFailure(kind: keyof typeof WORDS, error: unknown): void {
  const { refused, lost } = WORDS[kind];
  if (isRefused(error)) return showAlert(tg('上传失败'), error.reason ?? tg(refused));
  console.error('upload error:', error);
  showAlert(tg('提示'), tg(lost));
}
