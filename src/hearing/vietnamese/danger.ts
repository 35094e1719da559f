import type { DangerHeard, DangerWords, MeasureWords } from '../danger/dangerWords';

const WORDS: DangerWords = {
  child: 'con (tôi|em|trai|gái|mình|bị|nhỏ)|bé|cháu|em bé|trẻ sơ sinh',
  baby: 'bé|em bé|trẻ sơ sinh',
  underThreeMonths: 'sơ sinh|mới sinh|mới đẻ',
  old: 'ông (nội|ngoại|tôi|em|cụ)|bà (nội|ngoại|tôi|em|cụ)|ông|bà|người già|cụ',
  afterBirth:
    '(sau|mới|vừa) (khi )?(sinh|đẻ)( con| em bé| mổ)?|sinh mổ|sảy thai|nạo thai|sinh (được|con) \\d+ (ngày|tuần)|đẻ được \\d+ (ngày|tuần)',
  attacker:
    'chồng( cũ)?|vợ|bạn trai|bố dượng|cha dượng|hắn|nó|anh ta|chú|người yêu|có người|ai đó|anh( trai)?',
  sudden: 'đột nhiên|tự nhiên|tự dưng|bỗng|vừa mới|bây giờ',
  longTime: 'cả (tiếng|ngày|đêm)|(mấy|hai|ba|\\d) (tiếng|giờ)( rồi)?|từ hôm qua',
  head: '(?!\\u0111au)đầu(?! gối| tiên| năm| tháng| tuần| óc)|trán|gáy',
  eye: 'mắt(?! cá| kính| lưới)',
  face: 'mặt|miệng|môi|má|mồm',
  throat: 'họng|lưỡi|cổ họng',
  neck: 'cổ(?! phiếu| tay| chân| họng| điển| truyền)|gáy',
  chest: 'ngực',
  belly: 'bụng',
  back: 'lưng',
  limb: 'tay|chân|cổ tay|đùi',
  finger: 'ngón( tay| chân)?',
  oneSide: 'trái|phải|một bên|nửa (người|mặt)',
  allOver: 'khắp người|toàn thân|nửa lưng|cả (lưng|tay|chân)',
  groin: 'tinh hoàn|bìu',
  spreads: 'tay trái|hàm|lan',
  strokeName: 'đột quỵ|tai biến|xuất huyết não|nhồi máu não',
  noBreath: '(không|ngừng|ngưng|hết) thở|(không có|mất) mạch|tim ngừng|ngừng tim',
  chestPain:
    '(đau|tức|nặng|nhói|thắt|ép|bóp)( \\p{L}+)? (ngực|tim|xương ức|lồng ngực)|ngực( \\p{L}+)? (đau|tức|nặng|thắt|bị thắt|bị ép)|tim( tôi| em)? đau|đau thắt',
  pain: 'đau|nhói|buốt',
  writhes: 'quằn quại|lăn lộn|gập người|không đứng thẳng( được)?|la hét vì đau',
  severe: 'dữ dội|kinh khủng|không chịu (nổi|được)|quá trời|rất nhiều|to (lắm|quá|đùng)|dữ( lắm| quá)?|quá',
  tearing: 'xé|nổ tung|sét đánh|như dao đâm|muốn nổ',
  neverSo: 'chưa (bao giờ|từng)|nhất (trong )?đời',
  pressed: 'đè nặng|đè|bóp nghẹt|thắt',
  tight: 'tức|nặng|đè|thắt|nghẹn|ép|bóp|rát',
  sweat: 'vã mồ hôi|toát mồ hôi|mồ hôi lạnh',
  pale: 'tái (mét|nhợt|đi)|trắng bệch|mặt tái',
  blue: '(mặt|môi|người) tím( tái| lại| ngắt)?|tím tái|(mặt|môi)( \\S+){1,2} tím( tái| ngắt)?|(miệng|môi|mặt)( \\S+){0,3} tím( tím| tái)?|tím quanh (miệng|môi)|móng( tay| chân)? tím( tái)?',
  cold: 'lạnh (ngắt|toát|cóng)',
  swells: 'sưng|phù|(càng lúc càng|ngày càng|càng ngày càng) to|to (lên|ra)',
  black: 'đen|hắc ín|bã cà phê',
  weak: 'liệt|không (nhấc|cử động|giơ|nâng)( được)?|yếu hẳn|mất sức',
  drops: '(cầm|giữ)( \\S+){0,2} (không (được|nổi|chắc))|rớt (đũa|muỗng|chén|ly)',
  numb: 'tê (liệt|cứng)|mất cảm giác|không (có|còn) cảm giác|không cảm thấy|tê rần|tê (hai|2) tay|tê bì',
  stands: 'không (đi|đứng|dậy|đứng dậy) (được|nổi)|(đứng dậy|đứng|dậy|đi) không (nổi|được)',
  crooked: 'méo|lệch|xệ|trễ',
  speech: 'nói (ngọng|đớ|líu|khó|không (ra|rõ))|không nói được|nói như (người )?say',
  sight:
    'không (nhìn thấy( gì)?|thấy gì)|mắt (mờ|mù|tối)|nhìn (đôi|mờ|một thành hai)|bị mù|không đọc được( \\S+)?|đọc không được',
  hearing: 'không nghe( \\S+)?|điếc|thủng màng nhĩ',
  staggers:
    'đi (loạng choạng|xiêu vẹo|lảo đảo|không vững)|loạng choạng|lảo đảo|mất thăng bằng|đụng (đồ|vào)( \\S+){0,3} (hoài|liên tục|suốt)',
  drools: 'chảy (nước )?dãi|chảy nước miếng',
  swallowsBadly: 'không nuốt (được|nổi)|nuốt không (được|nổi|trôi)',
  incontinent:
    'tê( \\S+){0,2} (giữa hai chân|háng|bẹn)|không cảm giác( \\S+)? (giữa hai chân|háng)|(tiểu|ị|đái) (ra quần|không tự chủ)',
  noResponse:
    'gọi (khó|không|mãi không) (dậy|tỉnh)|lay không (dậy|tỉnh)|bất tỉnh|hôn mê|(kêu|gọi|lay|đánh thức)( \\S+)? (không|hổng|hông|ko|k|chẳng) (dậy|tỉnh|trả lời|nghe|phản ứng)|không (chịu )?(dậy|tỉnh) nữa',
  faints:
    '(sắp|muốn) ngất|tối sầm|(mẹ|bố|ông|bà|con|vợ|chồng) (bị )?ngất|xỉu (rồi|luôn|đi|xuống|ngang)|(ba|má|mẹ|bà|ông|em|con|chồng|vợ|bị|muốn|sắp) xỉu|té xỉu|gục( xuống)?|tối sầm( mắt)?',
  confused:
    'lú lẫn|mê sảng|không nhận ra|nói nhảm|nói (sảng|lảm nhảm|nhảm|linh tinh|lung tung)|mê sảng|nói năng( \\S+)? (lộn xộn|lung tung|linh tinh)|thấy (bọ|côn trùng|kiến|ma|người lạ)( \\S+)?|lẩm bẩm|lơ mơ|mất phương hướng',
  sleepy:
    'li bì|lờ đờ|lơ mơ|lừ đừ|ngủ (suốt|li bì|mê mệt)|mềm (nhũn|oặt|èo)( như \\S+)?|như búp bê( vải)?|buồn ngủ (lắm|quá|hoài)|ngủ li bì',
  dizzy: 'chóng mặt|choáng|sắp ngất|tối sầm',
  sick: 'buồn nôn|nôn nao|khó chịu',
  racing:
    'tim đập (rất )?(nhanh|loạn|mạnh) quá|tim đập (loạn|lung tung|không đều)|tim đập (loạn xạ|như điên)',
  heartAttack: 'máy khử rung( \\S+)? (giật|sốc)( \\S+)?',
  seizure: 'co giật',
  rigors: 'rét run|run lập cập',
  twitches: 'run( rẩy| bần bật| dữ( lắm)?| tay| lẩy bẩy| lắm)?|co rút',
  breathing: 'thở',
  hard: 'không( \\p{L}+)? thở( \\p{L}+)?( được| nổi| ra)|ngạt thở|nghẹt thở|không đủ hơi|rất khó|rít|khò khè|hổn hển',
  short:
    'thở (gấp|dốc|hổn hển|nhanh)|hụt hơi|khó thở|nói không (hết|ra|trọn) câu|thở không kịp|hụt hơi|thở dốc',
  foam: 'bọt (hồng|máu|mép)|sùi bọt',
  barks: 'ho (ông ổng|như chó sủa)',
  asthma: 'hen( suyễn)?|suyễn|thuốc xịt|copd',
  attack: 'lên cơn|(?!con)cơn|không (đỡ|ăn thua|hết|tác dụng)|hết thuốc|không (đỡ|khỏi|bớt|ăn thua)',
  fever: 'sốt|(?<!\\d)3[89](.\\d)?|40 độ|nóng ran',
  chills: 'rét run|ớn lạnh|run cầm cập',
  retention: 'không (tiểu|đi tiểu|đái)( được| ra)?|bí tiểu',
  noUrine: 'không (đi )?(tiểu|tè|đái)( được)?|tã (khô|không ướt)|bí tiểu|chưa (đi )?(tiểu|tè)',
  dried: 'không có nước mắt|khóc không (ra )?nước mắt|mắt trũng|thóp|mất nước',
  refuses: '(không (chịu )?|bỏ )(bú|ăn|uống|sữa)( gì)?',
  vomits: 'nôn|ói',
  keepsVomiting:
    '(nôn|ói) (liên tục|suốt|cả (ngày|đêm)|mãi|hoài|nhiều lần|ra mật|xanh)|ăn gì (cũng )?(nôn|ói)',
  diarrhoea: 'tiêu chảy|đi ngoài|ỉa chảy',
  staysRed: 'không (mất|lặn|biến)',
  redSpots: '(nốt|chấm|đốm|ban|vết) (đỏ|tím|xuất huyết)|phát ban',
  stiffNeck: '(cứng|cổ) (cổ|cứng|gáy)|không cúi (được )?(đầu|cổ)|sợ ánh sáng',
  yellow: 'vàng (da|mắt)|(da|mắt) vàng',
  blood: 'ra máu|chảy máu|máu (chảy|phun|ra)|ra (nhiều |ít |chút |cục )?(máu|huyết)',
  bleedsMuch:
    'máu.{0,20}(không (cầm|ngừng|dừng)|phun|xối xả|lênh láng)|máu (vẫn |cứ |còn )?ra (rất )?nhiều|ra (rất )?nhiều máu|(phun|trào|xịt) máu',
  coughs: 'ho|khạc|ho (hoài|không ngừng|sặc sụa|liên tục|quá)',
  stool: 'phân|đi (cầu|ngoài|ị|đại tiện)|ị|nước tiểu|đi tiểu',
  urine: 'nước tiểu|tiểu',
  cuts: 'đứt|cắt (vào|phải)|vết thương|rách',
  severed:
    'đứt (lìa|rời)|cụt|dập nát|đứt (ngón|tay|chân)|(mất|đứt|bay)( \\S+)? ngón (tay|chân|cái|út|rồi)|đầu ngón( \\S+)? (lủng lẳng|gần đứt|sắp rớt)',
  deep: 'sâu|to (lắm|quá)|thấy xương|hở',
  stabs:
    '(dao|đinh|sắt|kéo|kính|mảnh)( \\S+){0,2} (đâm|cắm|xuyên)( vào| qua)?|bị (đâm|bắn|chém)|(cây sắt|thanh sắt|sắt|cọc|cây|móc|hàng rào)( \\S+){0,2} (đâm|cắm|xuyên|ghim)( vào| vô| qua)?|(đâm|ghim|cắm) (vào|vô) (bụng|ngực|cổ|chân|đùi)',
  boneOut:
    '(lòi|thấy|gãy) xương( ra| hở)?|xương (lòi|đâm|chìa)( ra)?|(chân|tay) (bị )?(biến dạng|vẹo|gập)|(tay|chân)( \\S+)? (cong|vẹo|gập)( \\S+){0,2}',
  machine: 'máy (cuốn|ép|cưa|nghiền|cắt|xay|dập)|cưa máy|máy (cày|kéo|xúc)',
  crushed:
    'bị (đè|kẹp|nghiền|cuốn)( \\S+)?|dập nát|cán qua|máy (cuốn|nghiền)|cuốn|(kẹt|bị đè|đè)( \\S+)? (dưới|bởi)( \\S+){0,2}|sập( xuống)? đè',
  crash:
    '(bị )?tai nạn( xe| giao thông)?|(bị )?(xe|ô tô|xe tải|xe máy|xe buýt)( \\S+)? (tông|đâm|cán|đụng|húc)|tông xe',
  falls:
    '(bị |vừa )?ngã|bị té|trượt chân|rơi|(bà|ông|mẹ|bé|mới|vừa) té|té (xuống|lên|ngã|xe|cầu thang|đập|trúng)|nhảy xuống( nước)?',
  fromHeight:
    '(rơi|ngã|té|nhảy)( \\S+){0,2} (từ|xuống|khỏi)( \\S+){0,2} (mái nhà|ban công|cửa sổ|cây|tầng|lầu|ngựa|giàn giáo|vách|nóc)( \\S+)?|(rơi|ngã|té) (lầu|cây|giàn giáo)',
  knocks: 'đập (đầu|mạnh)|va (đầu|mạnh)|bị đụng|(sóng|xe)( \\S+)? (đập|quật|tông)|đập xuống',
  afterKnock: 'không nhớ( gì)?|đồng tử',
  leaks: '(máu|nước|dịch)( \\S+){0,3} (tai|mũi)|(tai|mũi) chảy (máu|dịch|nước trong)',
  artery: 'động mạch',
  scar: 'vết (mổ|khâu)',
  opens: '(bung|hở|toác)( ra| chỉ)?',
  injured: 'đau háng|chân( \\S+)? ngắn hơn|gãy cổ xương đùi|háng|cổ xương đùi|rắc một tiếng',
  thinner: 'chống đông|loãng máu|warfarin|xarelto|sintrom',
  operated: 'mổ|phẫu thuật|vết khâu|stent|đặt (ống|máy)',
  bites: 'cắn|cào|tấn công|mổ|cạp|nhai',
  animal: 'chó|mèo|chuột|con khỉ|dơi|ngựa|lợn|heo',
  openWound: 'máu|mặt|sâu|má|vết thương|dại|hoang|tay|chân|dơi|khỉ',
  stings:
    '(bị )?ong( vò vẽ)?( đốt| chích)?|(bị|con) (sứa|bọ cạp|rết)( đốt| chích| cắn)?|con ong( đốt| chích)?',
  many: 'nhiều|khắp|đàn|tổ|\\d\\d|mấy chục|mặt|cổ|miệng|chục( con)?',
  snake: 'rắn',
  hot: 'nước sôi|nóng|sôi|lửa',
  burns: 'bỏng|phỏng|đổ (vào|lên)',
  scalds: 'bỏng|phỏng',
  explodes: 'nổ( \\S+){0,2} (tay|mặt|trong tay)|phát nổ|pháo nổ',
  blisters: 'phồng rộp|bóng nước',
  burnt: '(tuột|lột|phồng) da|da (tuột|lột|phồng)( \\S+)?',
  tender: 'mặt|bé|con|người|bụng|ngực|tay|lưng|đùi|chân',
  gadget: 'điện thoại|chìa khóa|đồng hồ|nhẫn',
  onFire:
    'cháy (tóc|quần áo|nhà|bếp|phòng|xe|áo)|(nhà|bếp|tóc|quần áo|phòng|xe)( \\S+)? cháy|hỏa hoạn|nhà( \\S+){0,2} cháy',
  smoke: 'khói (nhiều|đen|dày|đầy)|ngạt khói|hít( phải)? khói|đầy khói',
  acid: 'axit(?! (uric|folic|amin|lactic))|xút|vôi|xi măng|nước thông cống',
  splashes: 'văng|đổ|bắn|tạt',
  current:
    '(bị )?(điện giật|giật điện)|(ngón tay|nĩa|chìa khóa)( \\S+){0,3} ổ (điện|cắm)|sét đánh|dây điện (đứt|hở)|sét đánh',
  inWater:
    'đuối nước|chết đuối|chìm dưới (nước|hồ|sông)|(rơi|ngã|té|vớt|lọt) (xuống|dưới|từ dưới|trong|từ)( \\S+)? (hồ|ao|sông|giếng|bể|biển|mương|nước)|(vớt|kéo|cứu)( \\S+){0,4} (hồ|ao|sông|giếng|bể|biển|mương|nước)( bơi)?( lên)?|(vớt|kéo|cứu)( \\S+){0,4} (hồ|ao|sông|giếng|bể|biển|mương|nước)( bơi)?( lên)?',
  frozen:
    'hạ thân nhiệt|bỏng lạnh|(chết|lạnh) cóng|(hết|không còn|ngừng) run( \\S+)?|ngoài (trời lạnh|tuyết)( \\S+){0,2}|hố băng|băng (nứt|vỡ)',
  lockedInCar: '(kẹt|nhốt|khóa|quên|bỏ)( \\S+){0,3} trong( \\S+)? (xe|ô tô|xe hơi)',
  sun: 'say nắng|trúng nắng|say nóng|ngoài nắng|sốc nhiệt|nắng nóng|xông hơi',
  noSweat: 'không (ra|đổ|có) mồ hôi|nóng (ran|hầm hập|rực|như lửa)|4[12] độ',
  takes: 'uống|nuốt|ăn|nhai|liếm',
  drug: 'thuốc( ngủ)?|viên|paracetamol|insulin|methadone|morphin|tramadol|codein|fentanyl',
  handfuls:
    'cả (vỉ|lọ|hộp)|hết (vỉ|lọ|hộp)|[1-9]\\d viên|rất nhiều|cả tuần|(cùng )?một lúc|cùng lúc|(cả|một) nắm|hết (sạch )?thuốc|hết cả',
  tooMuch: '(hai|ba|2|3) lần|gấp đôi|nhầm( liều| thuốc)?|quá (liều|nhiều)|lộn thuốc',
  othersDrug: 'thuốc (của )?(bà|ông|bố|mẹ|huyết áp|tiểu đường)|thuốc( [^ ]+)? của (ông|bà|bố|mẹ)',
  poison:
    'nước (tẩy|lau sàn|rửa (chén|bát|bồn cầu))|thuốc (sâu|chuột|diệt)|pin|xăng|dầu hỏa|javel|bột giặt|nước hoa|long não|dầu gió|axit|(nước )?thông cống|phân bón|acetone|keo|thuốc tẩy|nước (lau|rửa|chùi) (bồn cầu|toilet|nhà tắm)|nước thông cống|gel rửa tay|nước rửa tay|viên rửa (chén|bát)|cồn (y tế|90|sát trùng)',
  washes: 'rửa (rau|chén)|giặt|lau nhà',
  badFood: 'nấm|quả lạ|lá ngón|cá nóc',
  alcohol: 'rượu|say|bia|(?!con)cồn|nhậu (quá|say|nhiều|xỉn|về)|đi nhậu',
  drunkDeep: 'không (dậy|tỉnh)|gọi|nôn|ói|tím|lạnh ngắt|thở',
  drugged:
    'bị (bỏ|cho uống) thuốc( mê)?|bỏ thuốc vào|(chơi|hút|chích|sốc) (ma túy|đá|heroin|thuốc lắc|ke|hàng)|bỏ (gì|cái gì|thuốc)( đó)? vào (ly|cốc|nước|đồ uống|rượu)|(thuốc|viên)( \\S+){0,4} (tiệc|bar|vũ trường)',
  mixes: 'trộn|pha( chung| lẫn)?|lẫn với',
  gas: '(mùi|hơi) gas|xì gas|khí co\\b|carbon monoxide|rò rỉ( khí)? gas?|rò( khí)? gas?|máy báo (khí|co|gas?)( \\S+)? (kêu|reo|hú)',
  closedFire: 'than|bếp than|lò sưởi|máy phát điện|bình nóng lạnh',
  sharpThing: 'pin|nam châm|đồng xu|đinh|kim|ghim|mảnh (kính|thủy tinh)|viên bi|ốc vít|dao lam|bông tai',
  swallowed: 'nuốt( phải)?',
  fishbone: 'xương cá|hóc xương',
  stuck: 'hóc|mắc (cổ|họng)|nghẹn|(mắc|kẹt)( \\S+){1,3} (cổ|họng)',
  morsel: 'kẹo|lạc|nho|thạch|thịt|đồ chơi|hạt',
  lump: 'kẹo|đậu phộng|nho|đồng xu|hạt|đồ chơi|thạch',
  mute: 'không (ra|có) tiếng|ôm cổ|không (ho|khóc|la) được',
  chokes: 'tím|thở|ho|ho không ra|không ho được',
  allergen: 'ong|đốt|dị ứng|tôm|lạc|cua|tiêm|kháng sinh|vắc.?xin|cây cảnh|đậu phộng|hải sản|mề đay',
  mistaken: 'nhầm|không biết|lỡ',
  injected: 'chích|tiêm|truyền dịch|vắc.?xin|kháng sinh',
  throatCloses:
    '(họng|lưỡi|môi) (bị )?(sưng|phù|thắt)|sưng (họng|lưỡi|môi)|sưng miệng|miệng sưng|nghẹn (cổ|họng)|(cổ|họng)( \\S+)? (nghẹn|thắt|siết)( lại)?|cổ họng (nghẹn|thắt)',
  rash: 'mề đay|nổi (mẩn|ban|mẩn đỏ)|phát ban',
  shock: 'thở|choáng|nôn|tái|ngất',
  diabetic: 'tiểu đường|đái tháo đường|insulin|đường huyết',
  sugarLow: 'run|mồ hôi|lú|lạ|phản ứng|tỉnh|gọi|tái|ngất|lơ mơ',
  hypo: 'hạ đường( huyết)?|tụt đường( huyết)?|đường huyết( \\p{L}+){0,3} (thấp|tụt|xuống)( quá)?|hạ đường',
  fasted: 'hạ đường( huyết)?|tụt đường|(chưa|không) ăn( gì)?|bỏ bữa|tiêm quá|nhịn (ăn|đói)|thấp',
  ketones: 'mùi (táo|trái cây|axeton)|xeton|nôn|thở nhanh|mùi (trái cây|táo)( \\S+)?|thở sâu',
  seriouslyIll:
    'hóa trị|ghép (thận|gan|tủy)|chạy thận|lọc máu|ung thư|bạch cầu|suy (tim|thận|gan)|xơ gan|miễn dịch',
  skipped: 'bỏ (buổi|thuốc|lọc)|quên|ngưng thuốc',
  bellyHard: 'bụng (cứng|căng)( như gỗ| như đá| cứng)?',
  rightLow: 'bụng( dưới)?( bên)? phải|hố chậu phải|ruột thừa|dưới bên phải',
  hernia: 'thoát vị',
  spreading:
    '(vết|đường|vệt|sọc) đỏ( chạy| lan| kéo)?|lan (rộng|lên)|mưng mủ|hoại tử|đen (thui|sì|lại)|bị đen',
  tightBand: 'bó bột|nẹp|băng chặt|garô',
  coldLimb: '(ngón|bàn) (chân|tay)( \\S+){0,2} (tím|lạnh|trắng bệch)( \\S+)?',
  clotted: '(bắp chân|bắp chuối|chân)( \\S+){0,2} sưng( \\S+)?|sưng (bắp chân|bắp chuối)|huyết khối',
  longTrip: 'đi máy bay|ngồi xe lâu|bay đường dài',
  lockjaw: 'cứng hàm|không (há|mở) (được )?miệng|uốn ván',
  withdrawal: '(bỏ|cai|ngưng|ngừng|nghỉ) (uống )?(rượu|nhậu|bia)',
  ascending:
    '(không|mất|hết)( \\S+)? (cảm giác|cảm nhận)( \\S+){0,2} chân|chân( \\S+){0,3} (không|mất|hết)( \\S+)? cảm giác|liệt (hai|2) chân|hai chân (yếu|tê|liệt)( \\S+)?',
  mountain: '\\d000 ?(m|mét)|say độ cao',
  diving: 'lặn( biển| xuống| lên| sâu)',
  glaucoma: 'quầng sáng|cầu vồng|tăng nhãn áp',
  harmsEye: 'keo|mạt sắt|kim loại|vôi|xi măng|hóa chất|axit|xịt|ớt|pháo|tẩy|dung môi|xăng|thuốc tẩy',
  entersEye: '(vào|vô|trúng) mắt|bắn (vào|vô)|văng',
  woundsEye: '(đâm|chọc|đấm|trúng)( vào)? mắt|mắt chảy máu|vỡ',
  stuffed: '(nhét|kẹt)( \\S+){0,3} (mũi|tai)',
  signsOfBirth:
    'ra máu|chảy máu|ra nước|co giật|ra (nhiều |ít |chút |cục )?(máu|huyết)|nước( \\S+)? (chảy|ra|tuôn|ào)( \\S+){0,2}|rỉ ối|vỡ ối',
  toxaemia:
    'mắt (mờ|hoa|nhòe|nổ đom đóm)|hoa mắt|nhìn (mờ|nhòe|đôi|thấy (đốm|chớp))|mờ mắt|nhức đầu (quá|dữ dội|kinh khủng|nhiều)|đau đầu (quá|dữ dội|kinh khủng|nhiều)|(mặt|tay) (bị )?(sưng|phù)',
  lowerBelly: 'đau bụng (dữ dội|quá|từng cơn)|bụng cứng',
  lessMoving: 'không (thấy )?(con |bé |em bé |thai )?(đạp|máy)|(đạp|máy) ít',
  noKicks: 'không( thấy)?( \\S+){0,2} đạp|đạp (ít|yếu)',
  wantsToDie:
    'chết sao cho|cách chết|thòng lọng|treo cổ|muốn chết|tự tử|chết (đi )?cho (xong|rồi)|không có (tôi|em|con|mình)( \\S+){0,5} (nhẹ gánh|nhẹ nhõm|tốt hơn|khỏe hơn|vui hơn|đỡ khổ)|kết thúc (tất cả|mọi (thứ|chuyện)|hết|cho rồi)|ngủ (luôn )?(và )?không (bao giờ )?(dậy|tỉnh)( lại)? nữa',
  labour: 'đau từng cơn|vỡ ối|đau đẻ|chuyển dạ|thấy đầu( \\S+){0,2}|đang (đẻ|sinh|rặn)|lòi đầu',
  beatsMe:
    '(đánh|đập|tát|đá|đẩy|sờ soạng|sờ mó|sàm sỡ|túm) (tôi|em|con|mình|chúng)|(đấm|đánh|đá) vào (mặt|người|đầu) (tôi|em|con)|(xô|đẩy|quăng|ném|đập|kéo) (tôi|em|con|mình)( \\S+)?',
  chokesMe: 'bóp cổ (tôi|em|con)',
  beaten: 'bị đánh( đập| hội đồng)?',
  mild: 'hơi|nhẹ|thỉnh thoảng|một chút|không sao|đôi khi|bầm|trầy|xước',
  usually: 'thường|luôn|mỗi ngày|hay bị',
  jokes: 'haha|hihi|đùa|kkk',
  smallThing: 'bụi|lông mi|dầu gội|cát|hành|kính áp tròng|muỗi',
  period: 'kinh nguyệt|hành kinh|kỳ kinh',
  piles: 'trĩ|táo bón|sắt|đánh răng|nướu|lợi|thanh long',
  device: 'điện thoại|app|ứng dụng|nhẫn|đồng hồ|màn hình|máy tính',
  everyday:
    'cảm lạnh|sổ mũi|cảm cúm|nhức mỏi|bị cảm|răng|vai|đầu gối|mắt cá|lưng|tai|hắt hơi|ợ nóng|ợ chua|táo bón|ngứa|rôm sảy|hăm|ngáy|phấn hoa|trẹo|trật|nghẹt mũi|trầy|gút|nấc|tã|chấy|móng|đầy bụng|đầy hơi|khản tiếng|mất tiếng|khàn|phồng chân|gàu|kính|giảm cân|tăng cân|béo|mệt mỏi|mệt cả ngày|ngáp|giãn tĩnh mạch|chuột rút|vẹo cổ|lạnh (chân|tay)|(chân|tay) lạnh|khô mắt|mắt khô|da khô|mụn|rau|tè dầm|đái dầm|ngủ|cà phê|hay quên|lãng tai|nặng tai|mọc răng|đầu gối|lít nước|cốc nước|cứt trâu|ác mộng|cháy nắng|bầm',
  asksAround: 'được không|nên|ăn gì|uống gì|làm sao|thế nào|có bình thường',
  effort: 'chạy( bộ)?|tập( thể dục| gym)?|leo cầu thang|đạp xe|thể thao',
  stress: 'căng thẳng|công việc|thi cử|sếp|cà phê',
  soaks:
    '(nửa|một|1|mỗi) (tiếng|giờ)( \\S+){0,5} (băng|miếng|bỉm)|(băng|miếng|bỉm)( \\S+){0,4} (tiếng|giờ)|ướt đẫm( \\S+){0,3} băng',
  missedPeriod: '(trễ|chậm|mất) (kinh|tháng|kỳ)|(kinh|kinh nguyệt) (trễ|chậm|chưa tới)',
  armed:
    'cầm (búa|dao|rìu|gậy)|đuổi theo (tôi|em)|cầm (dao|súng|búa)( \\S+)? (dọa|đòi|rượt)( \\S+)?|dí dao|kề dao|(đe )?(dọa|doạ)( sẽ| đòi)? (bắn|giết|đâm|chém)|chĩa súng|dí súng',
  afraid: 'sợ|không dám|hoảng( loạn| sợ)?',
  stranger: 'thằng( \\S+)?|người lạ|ai đó|gã|ông nào|người đàn ông|có người|xe lạ',
  follows: '(đi theo|bám theo|theo dõi|theo sau|rượt( theo)?) (tôi|em|mình|chị|con)',
  cries:
    '(gọi|cho) (xe )?cấp cứu|cứu (tôi|với)|cứu (tôi|em|với|mẹ|bố|con)|(gọi|cần|đi) cấp cứu|gọi (xe )?cứu thương|(sắp|đang) chết( rồi)?|hấp hối',
  life: 'cuộc sống|cuộc đời|sống',
  needless:
    '(không|chẳng|chả) (có )?ai (\\p{L}+ )?(cần|thương|yêu|nhớ|quan tâm)( đến| tới)? (tôi|mình|em|con|tao)|(tôi|mình|em|con) (\\p{L}+ )?(vô dụng|là gánh nặng|thừa thãi|vô giá trị|là đồ bỏ)|không có (tôi|mình|em|con)( \\p{L}+){0,4} (tốt|nhẹ|hạnh phúc|sướng)',
  despair:
    'vô nghĩa|mọi thứ kết thúc|vô dụng|(không|hết|chẳng|mất)( còn)?( có)? ý nghĩa( gì)?( nữa)?|vô vọng',
  farewell: 'thư tuyệt mệnh|ngày cuối( cùng)? của (tôi|em)',
  bye: 'xin lỗi (mọi người|cả nhà|tất cả)|vĩnh biệt|cảm ơn vì tất cả|tạm biệt mọi người|(thư|di chúc)( \\S+){0,2} viết( \\S+)?|viết( \\S+)? thư( \\S+)?|viết xong( \\S+)?|(tối nay|hôm nay|ngày mai)( \\S+)? (kết thúc|xong hết)',
  unreachable: 'tắt máy|không (nghe máy|bắt máy|trả lời)|không liên lạc được|mất tích',
  brink:
    '(đứng|ngồi|ở|đang|leo)( \\S+)? (trên|mép|ngoài) (cầu|sân thượng|nóc nhà|lan can|ban công|đường ray|vách đá|nóc tòa nhà)|(đứng|ngồi) trên (thành )?cầu',
  enjoys: 'chụp|ngắm|đẹp|dạo|câu cá|ăn tối|du lịch|kẹt xe|làm việc|sửa|cà phê|tưới|phơi|tiệc|tập',
  jumps: 'nhảy( xuống| lầu)?',
  means: 'thuốc|dây|dao|dao lam|súng',
  hoards: 'gom thuốc|giấu thuốc|tích thuốc',
  prepared:
    '(để|sẵn)( \\S+)? (đầu giường|bên giường|trước mặt|sẵn)|chuẩn bị sẵn|cầm sẵn|trên tay|chuẩn bị xong',
  hurtsSelf:
    '(tự )?(rạch|cứa|cắt|cào) (tay|đùi|cổ tay|chân|da)( mình)?|tự (làm đau|hành hạ|rạch|cắt|làm tổn thương|đánh mình)|vết rạch|(vết|vệt|sẹo) (cắt|rạch|cứa|dao)( \\S+){0,3} (tay|cổ tay|đùi)|tự làm đau( mình)?|làm đau (chính )?mình',
  urges:
    'sợ|muốn|ý nghĩ|suy nghĩ|thôi thúc|không (kìm|kiềm|kiểm soát) (được|nổi)|nghĩ đến|định|nói (sẽ|là sẽ)|dọa',
  harmsOthers:
    '(làm hại|giết|bóp cổ|bóp chết|lắc|ném|dìm|đâm|làm đau) (con|chồng|vợ|mẹ|bố|người khác|mọi người|nó|bé|em bé|cả nhà)|(quăng|ném|giết|dìm|bóp cổ) (nó|con|bé)( \\S+)?|giết( \\S+)? (bạn|thầy|cô|cả lớp|hàng xóm)( \\S+)?',
  voices:
    '(tiếng|giọng) nói( \\S+)? (trong đầu|bảo|xúi|ra lệnh|sai)|ảo thanh|tôi bị theo dõi|bị (bỏ độc|ma nhập)|(hàng xóm|người ta|mọi người|ai đó|có người)( \\S+){0,2} (bỏ (độc|thuốc)|theo dõi|đầu độc|hại|rình)( \\S+)?|(con|bé)( \\S+){0,3} (quỷ|ma nhập|ác quỷ)',
  depressed: 'trầm cảm|tuyệt vọng|khóc suốt',
  locked: 'khóa (cửa|trái)( \\S+){0,3}|nhốt mình|khóa mình( \\S+)?',
  abused:
    'hiếp( dâm)?|cưỡng hiếp|xâm hại|cướp có vũ khí|(cạy|phá) cửa|đột nhập|trộm vào nhà|bị (bắt cóc|theo dõi về nhà)|(nhốt|giam)( (tôi|em|con|mình))?( \\S+){0,2}|không cho (tôi|em|mình) (ra|đi)|(tìm cách|cố|đang) (vô|vào|xông vào|đột nhập)( \\S+)? nhà( \\S+)?|(giấu|đập) điện thoại( \\S+)?|không cho (em|tôi|mình) (ra|đi)( \\S+)?',
};

const MEASURES: MeasureWords = {
  pulse: 'nhịp tim|(?<!ich |mal )mạch',
  oxygen: 'oxy(?= ?\\d)',
  pressure: 'huyết áp',
  glucose: 'đường huyết',
  temperature: 'nhiệt độ',
  fever: 'sốt',
};

const OVER =
  '(đã |thấy )?(đỡ|khỏe|ổn|khỏi)( hơn| lại)? rồi|hết (đau|khó thở|chóng mặt) rồi|(ở|đến|tới) bệnh viện|xe cấp cứu (đến|tới)|nói đùa|báo động nhầm';

export const VIETNAMESE_DANGER: DangerHeard = {
  writing: 'vietnamese',
  words: WORDS,
  measures: MEASURES,
  over: OVER,
};
