import { showAlert } from '@/core/dialogs/showAlert';

/** Asks before a session's photos and answers are given up. */
export const confirmLoss = (question: string, onConfirm: () => void) =>
  showAlert(question, '已拍的照片和回答不会保留。', [
    { text: '不了', style: 'cancel' },
    { text: '确定', style: 'destructive', onPress: onConfirm },
  ]);
