import type { WishWords } from '../wishes/wishWords';

export const VIETNAMESE_WISHES: WishWords = {
  writing: 'vietnamese',
  makes:
    'lập|tạo|soạn|làm (cho|giúp|một|hộ)|thiết kế|xây dựng|lên (cho|kế|một|lịch)|viết|đưa ra|sắp xếp|xếp|điều chỉnh|chỉnh|thay đổi|đổi|cho (tôi|mình|em)',
  wants: 'muốn|cần|giúp|xin',
  plan: 'kế hoạch|lịch trình|chương trình|thời gian biểu|lộ trình|thực đơn|lịch (tập|ăn|ngủ|sinh hoạt)|thời gian rảnh',
  wonders:
    'là gì|tại sao|vì sao|(cách|làm sao để|làm thế nào để) (lập|làm|tạo)|(xóa|xoá|hủy|huỷ|dừng|xem|giải thích)( cái| bản)? kế hoạch',
  elsewhere:
    'du lịch|chuyến đi|nghỉ mát|kinh doanh|tài chính|tiết kiệm|ngân sách|nghỉ hưu|bảo hiểm|đám cưới|học tập|học bài|học tiếng|ôn thi|marketing|điện thoại|thành phố|sơ tán|dự án|máy tính|sinh nhật',
  treatment:
    '(kế hoạch|phác đồ|lịch|lịch trình|chương trình) (điều trị|hóa trị|xạ trị|phẫu thuật|mổ|uống thuốc|dùng thuốc|chạy thận|tiêm chủng|tiêm|thụ tinh)|(bác sĩ|bệnh viện) (cho|đổi|lập|viết|đưa|vừa|đã)',
  units: ['ngày(?! (trước|nay))', 'tuần(?! (trước|nay))', 'tháng(?! (trước|nay))'],
  lengths: {
    3: 'ba ngày',
    5: 'năm ngày',
    7: 'một tuần|bảy ngày',
    10: 'mười ngày',
    14: 'hai tuần',
    21: 'ba tuần',
    30: 'một tháng',
    60: 'hai tháng',
    90: 'ba tháng',
  },
  matters: {
    sleep: 'ngủ|mất ngủ|giấc',
    food: 'tiêu hóa|tiêu hoá|dạ dày|bao tử|bụng|đường ruột|ăn uống|dinh dưỡng|táo bón|chế độ ăn|bữa ăn|đầy hơi',
    mood: 'căng thẳng|tâm trạng|lo âu|lo lắng|cảm xúc|buồn bã|thư giãn|tinh thần|áp lực',
    movement: 'vận động|tập luyện|thể dục|thể thao|chạy bộ|đi bộ|cơ bắp|giãn cơ|thể lực|rèn luyện',
  },
  gentler: 'nhẹ|(dễ|ít|đơn giản) (hơn|thôi|lại)|giảm|chậm (lại|hơn)|quá (khó|nặng|nhiều|mệt|sức|dài)|bớt',
  harder: '(nặng|khó|nhiều|mạnh) (hơn|lên)|tăng|quá (dễ|nhẹ|ít|ngắn)|thêm (nữa|bài|một)',
};
