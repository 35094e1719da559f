import { showAlert } from '@/core/dialogs/showAlert';
import { wayToAllow } from '@/core/dialogs/tellToAllow';
import { MicrophoneRefused } from '@/core/voice/voiceTakes';
import { tg } from '@/i18n/translate';

/** Says why nothing is recorded, and offers to go by the answers alone. */
export function tellNoRecording(error: unknown, onAnswersOnly: () => void): void {
  const cancel = { text: tg('取消'), style: 'cancel' } as const;
  if (error instanceof MicrophoneRefused) {
    showAlert(tg('需要麦克风权限'), wayToAllow(tg('请在系统设置中允许澄岚访问麦克风')), [
      cancel,
      { text: tg('跳过录音直接问答'), onPress: onAnswersOnly },
    ]);
    return;
  }
  showAlert(tg('录音启动失败'), tg('当前环境不支持录音，可跳过录音直接进行状态问答'), [
    cancel,
    { text: tg('直接问答'), onPress: onAnswersOnly },
  ]);
}
