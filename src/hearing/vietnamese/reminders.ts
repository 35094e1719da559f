import type { ReminderWords } from '../reminders/reminderWords';

export const VIETNAMESE_REMINDERS: ReminderWords = {
  writing: 'vietnamese',
  before: '(?:(?:vào )?lúc |vào )?(?<!(?:mỗi|cứ|trong|sau|cách|khoảng|suốt|đủ|ngủ) )',
  unit: 'giờ(?!\\p{L})|(?<=(?:lúc|vào) [\\d:]{1,5} ?)[hg](?!\\p{L})',
  half: 'rưỡi',
  early: 'sáng|trưa',
  late: 'tối|chiều|đêm',
  daily: '(?:hàng|hằng|mỗi) (?:ngày(?! (?:lễ|rằm|tết|giỗ|mùng|mồng|đi (?:làm|học)))|sáng|trưa|chiều|tối|đêm)',
  notDaily:
    'tuần|tháng|năm|thứ|chủ nhật|trừ|không|trong|đến (?:hết|lúc|cuối)|cho tới|cách ngày|một lần|nếu|khi(?! (?:ăn|ngủ|đi ngủ))|chỉ|hôm nay|ngày mai|chẵn|lẻ|nghỉ|ngưng|ngừng|ngày|cuối' +
    '|lần|đau|sốt|hễ|cách|xen kẽ|thỉnh thoảng|hết|liều|liệu trình|dịp|kinh nguyệt|hành kinh' +
    '|tạm|tùy|mất ngủ|hôm',
  wish: 'nhắc (?:tôi|mình|em|anh)',
  asks: '(?:hãy |xin )?nhắc(?: nhở)?(?: tôi| mình| em| anh| chị)?',
};
