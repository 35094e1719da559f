/** All that a mirror has to say of a small child. */
export const TO_CHILDRENS_DOCTOR = '请先看儿科医生';
export const WHY_CHILDRENS_DOCTOR =
  '六岁以下的孩子，吃什么、睡多久、能不能按揉，都要儿科医生当面看过再定。镜子不给这么小的孩子辨证，也不排方案。';
export const WHEN_AT_ONCE =
  '呼吸费力、一直呕吐、半天没有尿，或不到三个月发热到 38 度，现在就去医院；叫不醒、嘴唇发紫或抽搐，马上打 120。';
