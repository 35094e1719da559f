import type { ReminderWords } from '../reminders/reminderWords';

export const VIETNAMESE_REMINDERS: ReminderWords = {
  before: '(?:(?:vào )?lúc |vào )?(?<!(?:mỗi|cứ|trong|sau|cách|khoảng|suốt|đủ|ngủ) )',
  unit: 'giờ(?!\\p{L})|(?<=(?:lúc|vào) [\\d:]{1,5} ?)[hg](?!\\p{L})',
  half: 'rưỡi',
  early: 'sáng|trưa',
  late: 'tối|chiều|đêm',
  daily: '(?:hàng|hằng|mỗi) (?:ngày|sáng|trưa|chiều|tối|đêm)',
  notDaily:
    'tuần|tháng|năm|thứ |chủ nhật|trừ|không|trong |đến |cho tới|cách ngày|một lần|nếu|khi |chỉ |hôm nay|ngày mai|chẵn|lẻ|nghỉ|ngưng|ngừng|ngày|cuối',
  asks: '(?:hãy |xin )?nhắc(?: nhở)?(?: tôi| mình| em| anh| chị)?',
};
