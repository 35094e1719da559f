import type { ExpectingWords } from '../expecting/expectingWords';

export const VIETNAMESE_EXPECTING: ExpectingWords = {
  writing: 'vietnamese',
  expects:
    'mang thai|có thai|có bầu|mang bầu|bầu (bí|\\d+ (tuần|tháng)|tháng)|bà bầu|mẹ bầu|thai kỳ|thai \\d+ tuần|có em bé trong bụng|(sắp|dự) sinh|tháng \\p{L}+ (em|tôi|mình|vợ( tôi)?) (sẽ )?sinh',
  notYet:
    '(không|chưa|muốn|mong|sợ|chuẩn bị|định|dễ|khó|liệu|nếu|để|kế hoạch|hồi|trước đây|từng)( \\p{L}+){0,2} (mang thai|có thai|có bầu|mang bầu)|(que )?thử thai|tránh thai',
  isOver: '(mới|đã|vừa) sinh( con| em bé| xong)?|sau (khi )?sinh|sảy thai',
};
