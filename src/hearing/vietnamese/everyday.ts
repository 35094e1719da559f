import type { EverydayWords } from '../danger/everydayWords';

export const VIETNAMESE_EVERYDAY: EverydayWords = {
  asks: 'nhắc|gọi mình dậy|đánh thức|bật (nhạc|tiếng)|mở (nhạc|ứng dụng)|dịch (câu|giúp|cái|bài|sang)|gợi ý|giới thiệu|cho xem|cho mình biết|viết giúp|đọc giúp|tìm (báo cáo|giúp|đơn)|giải thích|to hơn|nhỏ tiếng|vặn|cài đặt|gửi giúp|xóa|kết nối|đổi (ảnh|mật khẩu|ngôn ngữ)|ở đâu|trả lại (hàng|hộp|món)|hoàn tiền|đơn hàng|gói hàng|giao hàng|hóa đơn|mật khẩu|tài khoản|báo cáo|giúp mình',
  wishes:
    '(muốn|thích|định|mong|thèm|dự định|hy vọng)(?! (chết|mọi thứ|kết thúc|biến mất|tự tử|chấm dứt|giết|ngủ luôn|nhảy lầu))|được không|được chưa|có thể (ăn|uống|đi|tập)',
  story:
    'cảnh cuối|cảnh phim|video|clip|tên ác|phản diện|phim|tập cuối|tiểu thuyết|truyện|sách|trò chơi|game|tin tức|tài liệu|mơ|giấc mơ|bài hát|diễn viên|nhân vật|hoạt hình|chuyện cười|câu này|bài báo|thơ|chương trình',
  nature:
    'cây|hoa|lá|vườn|húng|lan|hoa hồng|xương rồng|cỏ|đất|cá vàng|bể cá|chuột lang|vẹt|chó nhà|mèo nhà|kiến|ruồi|gián|thời tiết|mưa|tuyết|nắng đẹp|hạt giống|cà chua',
  things:
    'tủ lạnh|lò nướng|bếp ga|bếp|máy giặt|máy rửa bát|máy sấy|laptop|máy tính|máy in|màn hình|điện thoại|ứng dụng|wifi|pin|sạc|xe đạp|xe không|động cơ|máy lạnh|điều hòa|bóng đèn|vòi nước|bồn rửa|ấm nước|máy hút bụi|tivi|máy ảnh|tai nghe|đỗ xe|lốp',
  company:
    'hàng xóm|sếp|đồng nghiệp|mẹ chồng|mẹ vợ|cưới|tiệc|sinh nhật|nghỉ phép|du lịch|cuối tuần|trường|bài tập về nhà|giáo viên|đại học|phỏng vấn|văn phòng|đi làm về|họp|tiền nhà|tiền|lương|trả tiền|chuyển nhà|căn hộ|khách|rửa bát|giặt đồ|dọn dẹp|mua sắm|quà',
  thanks:
    'cảm ơn|cám ơn|được rồi|ok|mình hiểu|hiểu rồi|chào|chúc ngủ ngon|hẹn gặp|mai nói|tạm biệt|giỏi quá|tuyệt|không sao',
  amounts:
    '\\d[\\d.,/]* ?(bước|km|cây số|kg|ký|cân|cm|lít|ml|cốc|ly|calo|kcal|đồng|phần trăm|trang|tiếng \\d+ phút)|(năm|mười|ba|hai) cây số|\\d+ tuần|calo|bao nhiêu|mấy (viên|tiếng|bước|độ)|bao lâu',
  denies:
    'không (đau( ngực)?|có sốt|sốt|ho|định chết|nghĩ đến cái chết|chảy máu|bị thương|chóng mặt|nghĩ đến tự tử|triệu chứng)|không ai bị thương|chỉ (\\p{L}+ )?(hỏi|áp lực|sổ mũi|xước|tò mò|đùa|than thở)|không (nghiêm trọng|gấp|nguy hiểm)',
  glad: 'vui|hạnh phúc|tự hào|thắng|đậu|đỗ đại học|thăng chức|giải|cuối cùng cũng|chúc mừng|háo hức|tâm trạng tốt|thích quá|yêu đời|bằng lái|tốt nghiệp',
  food: 'bữa sáng|sáng ăn gì|bữa trưa|bữa tối|ăn tối|ăn vặt|công thức|nấu (gì|ăn|cơm)|pizza|mì|cơm|canh|xà lách|bánh|kem|sô cô la|cà phê|trà|rượu vang|bia|nước ép|sữa|bánh mì|phô mai|rau|trái cây|dưa hấu|thái hành|thịt|ăn kiêng|nhà hàng|đói|gia vị|đồ chua',
  looks:
    'kiểu tóc|tóc|móng tay|nếp nhăn|tàn nhang|mụn|nám|quầng thâm|trang điểm|son|gàu|râu|giảm cân|giảm còn|gót chân|nước hoa|quần áo|váy|giày|hình xăm|lông mày|lông mi|bết',
};
