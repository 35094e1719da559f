import { zh } from '@/i18n/zh';

/** Said wherever a newcomer is sent to the inquiry. */
export const INQUIRY_NEEDS = zh('约 5 分钟，需要出生日期和时辰；拍照和录音可以跳过。');
