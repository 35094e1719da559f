import type { UiDictionary } from '../uiDictionary';

export const FAMILY_EN: UiDictionary = {
  在这些家庭里: 'Families You Have Joined',
  其他家人: 'Other Relatives',
  '{name}的家庭': 'The family of {name}',
  '与「{name}」解除家人关系？你们将互相看不到健康档案，彼此的授权、健康预警和心动搭档也一并结束，对方会收到通知。':
    'Part from {name} as relatives? Neither of you will see the other’s health archive any more; what you granted each other, your health alerts and your heart bond end too, and they will be told.',
  '移除「{name}」？你们将互相看不到健康档案，彼此的授权、健康预警和心动搭档也一并结束，您为对方写下的记录会删除，对方会收到通知。':
    'Remove {name}? Neither of you will see the other’s health archive any more; what you granted each other, your health alerts and your heart bond end too. What you wrote down about them is deleted, and they will be told.',
  退出失败: 'You could not leave',
  退出家庭: 'Leave the Family',
  // The family as a whole
  家庭成员: 'Family',
  家庭概况: 'At a Glance',
  '{n}人': '{n}',
  '{n}台': '{n}',
  平均生命指数: 'Average Life Index',
  健康等级: 'Health level',
  设备在线: 'Online',
  家庭成员列表: 'Members',
  主账号: 'Account owner',
  '设备{n}台': '{n} devices',
  在线: 'Online',
  离线: 'Offline',
  '查看{name}的档案': 'Open the archive of {name}',
  '编辑{name}': 'Edit {name}',
  '移除{name}': 'Remove {name}',
  移除家庭成员: 'Remove from the Family',
  '确定移除「{name}」吗？该成员的档案数据将一并删除，且无法恢复。':
    'Remove “{name}”? Their archive is deleted too and cannot be restored.',
  移除失败: 'Could not be removed',
  家庭关系图谱: 'Who Is Who',
  添加成员: 'Add a Member',
  遗传关联分析: 'What Runs in the Family',
  五行气质遗传矩阵: 'The Five Elements in each of you',
  行能量: ' energy',
  生发有力: 'growing strongly',
  热情明快: 'warm and bright',
  稳重能容: 'steady and patient',
  利落果断: 'clear and decided',
  沉静内敛: 'calm and deep',
  '一家人木气都不算多，久坐容易提不起劲，每天一起出门走一走最见效。':
    'Your whole family is low on Wood. Long hours of sitting sap your drive: a daily walk together helps most.',
  '一家人火气都不算多，手脚容易凉，早晨晒晒太阳、晚上泡泡脚都合适。':
    'Your whole family is low on Fire, and hands and feet get cold. Morning sun and a warm foot bath do you good.',
  '一家人土气都不算多，脾胃容易累，三餐定时、少吃生冷对谁都好。':
    'Your whole family is low on Earth, and digestion tires easily. Regular warm meals do everybody good.',
  '一家人金气都不算多，换季时咽喉和皮肤先受影响，多喝温水、按时开窗。':
    'Your whole family is low on Metal. Throat and skin feel the change of seasons first: warm water and fresh air help.',
  '一家人水气都不算多，熬夜后恢复得慢，约好一个全家熄灯的时间。':
    'Your whole family is low on Water, and late nights take a toll. Agree on a time when all lights go out.',
  '补全家人的出生时间后，就能看到一家人的五行强弱。':
    'Add everyone’s time of birth to see how strong each element is in your family.',
  体质家族分布: 'Constitutions in your family',
  木形之人: 'Wood type',
  火形之人: 'Fire type',
  土形之人: 'Earth type',
  金形之人: 'Metal type',
  水形之人: 'Water type',
  '{from}{disease}': '{from}: {disease}',
  '{to}{advice}': '{to}: {advice}',
  家族病史关联: 'Illnesses to keep in mind',
  宜每周量一次血压: 'take blood pressure weekly',
  宜每年查一次空腹血糖: 'check fasting glucose yearly',
  宜每年查一次血脂和尿酸: 'check lipids and uric acid yearly',
  宜早些与医生商量筛查: 'talk to a doctor about early screening',
  '宜多晒太阳、吃够钙': 'get sun and enough calcium',
  宜在换季时护好口鼻: 'protect nose and mouth as seasons change',
  '宜少盐，每年查一次尿常规': 'eat little salt, have urine tested yearly',
  '宜睡足，有心事早些说出来': 'sleep enough and speak early about worries',
  体检时宜告诉医生: 'mention it at the next checkup',
  家庭养生计划: 'Family Wellness Plan',
  成员参与度: 'Taking part',
  春季家庭养生计划: 'Family plan for spring',
  夏季家庭养生计划: 'Family plan for summer',
  秋季家庭养生计划: 'Family plan for autumn',
  冬季家庭养生计划: 'Family plan for winter',
  '春天重在舒展。三件小事全家一起做，谁忘了就互相提醒一声。':
    'Spring is for stretching out. Three small things to do together; remind one another.',
  '夏天重在养心。三件小事全家一起做，避开正午最热的时候。':
    'Summer is for the heart. Three small things to do together, outside the midday heat.',
  '秋天重在润燥。三件小事全家一起做，早睡比进补更要紧。':
    'Autumn is for moisture. Three small things to do together; early nights matter most.',
  '冬天重在收藏。三件小事全家一起做，暖和、早睡就对了一大半。':
    'Winter is for storing. Three small things to do together; warmth and early nights are half of it.',
  '{n} 项家庭养护任务已同步到养生日历，可按日打卡': '{n} family tasks are in your calendar, each on its days',
  暂无可加入的计划内容: 'There is nothing in the plan yet',
  '添加失败，请稍后重试': 'Could not be added. Please try again later.',
  '已加入·查看': 'Added · Open',
  隐私与权限管理: 'Privacy',
  '你录入的家人，档案只有你能看到。': 'What you enter about a relative is seen by you alone.',
  '受邀加入的家人默认只显示称呼；本人授权后，才显示健康数据。':
    'Of relatives who joined by invitation you see the name alone, until they allow more.',
  '移除家人时，为其保存的健康记录会一并删除。':
    'With a relative the health records that you kept for them are removed too.',
  '家人能看到你的哪些数据，可在「数据与隐私」里随时更改。':
    'What your family sees of you can be changed at any time under “Data & Privacy”.',
  '* 家庭成员详细数据需本人授权方可查看，就医资料、家族病史和基因需另外开放 *':
    '* Details of a member are shown only with their permission; medical records, family history and genes are opened separately *',

  // One member
  添加家庭成员: 'Add a Family Member',
  编辑家庭成员: 'Edit a Family Member',
  邀请家人共享健康档案共同管理: 'Invite relatives to share and look after your archives together',
  去邀请: 'Invite',
  请输入成员姓名: 'Enter member name',
  成员关系: 'Relation to you',
  请选择与本人关系: 'Choose their relation to you',
  具体关系: 'Relation in your words',
  '请输入具体关系，如：堂哥、表妹': 'In your own words, such as cousin',
  出生地区: 'Place of birth',
  现居地区: 'Place of residence',
  健康史: 'Health History',
  '保存成员档案后，在成员列表点编辑即可录入既往史、个人史与家族史':
    'Once saved, tap the pencil in the list of members to enter their health histories',
  保存成员档案: 'Save Member',
  '添加后将为该成员建立独立档案（用于五行气质分析与遗传关联分析）':
    'The member gets an archive of their own, for their elements and for what runs in the family',
  保存修改: 'Save Changes',
  '修改出生时间或历法后，五行气质与生命指数将重新计算':
    'If you change the birth time or calendar, the elements and Life Index are recalculated',
  '成员信息缺失，请返回重试': 'We can’t tell who this is. Please go back and try again.',
  既往史: 'Past History',
  个人史: 'Habits',
  过敏史: 'Allergies',
  疾病史: 'Illnesses',
  手术史: 'Surgeries',
  用药史: 'Medicines',
  饮酒史: 'Drinking',
  吸烟史: 'Smoking',
  家族疾病: 'Illnesses in the family',
  已填写: 'Entered',
  '{n}年': '{n} years',

  // Genetic data
  当前基因档案: 'Your Genetic Record',
  已录入: 'Entered',
  未录入: 'Not entered',
  尚未录入基因数据: 'No genetic data yet',
  '可以从下面录入基因或体质检测报告。': 'Enter a genetic or constitution report below.',
  '通过下方任一方式录入基因/体质检测报告，': 'Enter a genetic or constitution report below,',
  生命档案各维度将自动关联分析: 'and every part of your archive takes it into account',
  录入数据: 'Enter Data',
  更新数据: 'Update Data',
  手动输入: 'By hand',
  逐项填写报告字段: 'Field by field',
  文件识别: 'From a file',
  '图片/PDF/Word 报告': 'Picture, PDF or Word',
  拍摄报告自动提取: 'Photograph the report',
  'AI 正在识别报告内容，请稍候…': 'AI is reading the report. One moment…',
  '识别失败，请重试': 'It could not be read. Please try again.',
  '未能从报告中提取到有效字段，请手动输入': 'Nothing useful was found in the report. Enter it by hand.',
  '已从「': 'Read from “',
  '」识别出 ': '”: ',
  ' 项字段，请核对确认后保存': ' fields. Please check them before you save.',
  基因数据表单: 'Genetic Data',
  体质特征: 'Traits',
  遗传风险: 'Inherited risks',
  代谢特点: 'Metabolism',
  '如 CL20260308': 'e.g. CL20260308',
  '格式 YYYY-MM-DD': 'As YYYY-MM-DD',
  '如 水型体质基因特征': 'Such as “water type”',
  '如 低风险 / 中等风险 / 76分': 'e.g. low, medium or 76',
  '如 阴虚质78% · 湿热质62%': 'e.g. Yin deficiency 78% · damp heat 62%',
  '选填，如 FTO 中等、MTHFR 需关注': 'Optional, such as FTO medium',
  '选填，如 咖啡因代谢较慢': 'Optional, such as slow with caffeine',
  '核对无误，保存': 'Looks Right, Save',
  '样本编号、检测日期、基因型、风险评分、体质特征为必填项':
    'Sample number, date, genotype, risk rating and traits are needed',
  '检测日期格式应为 YYYY-MM-DD': 'The date has to be written as YYYY-MM-DD',
  '基因数据已保存，生命档案已同步更新': 'Your genetic data is saved, and your archive is up to date',
  '文件选择失败，请重试': 'The file could not be chosen. Please try again.',
  需要相机权限才能拍摄基因报告: 'The camera is needed to photograph the report',
  基因报告拍照: 'Genetic report photo',
  'Word 或文本报告': 'Word or text report',
  '基因数据只留存在生命档案·天文运气「基因数据」卡片里，不参与体质判断和调养建议。':
    'Your genetic data are only kept, in the archive under “Heaven”. They don’t shape its analyses or advice.',
  '基因数据保存后，将同步至生命档案·天文运气「基因数据」卡片，并参与体质关联分析与个性化调养建议生成。':
    'Once saved, your genetic data appears in the archive under “Heaven” and shapes its analyses and advice.',
  '{name} 以后仍可能给您发消息。您也可以不再接收 TA 的消息和来电。':
    '{name} may still send you messages. You can also stop hearing from them.',
  '您还不会收到 TA 的健康预警，请对方在「健康预警」里添加您':
    'You do not get their health alerts yet. Ask them to add you under “Health Alerts”',
  孩子: 'your child',
  '{name} 想成为 {child} 的家人': '{name} would like to join {child}’s family',
  '自称：{relation}': 'Says they are: {relation}',
  '用 {name} 的邀请码加入，自称是 {name} 的{relation}':
    'Joined by {name}’s code and claims to be this to {name}: {relation}',
  '已请 {names} 确认。有一位同意后，您和孩子就是家人了，会收到通知。':
    'We have asked {names}. Once one of them agrees, you and the child are family, and you will be told.',
  '等不到回答，或者这里面有人不该是孩子的家人？在孩子的手机上打开「设置 → 家人档案管理」，移除 TA，再扫一次孩子的邀请码。':
    'No answer, or is one of them no relative of the child? On the child’s phone, open “Settings → Family Archives”, remove them and scan the child’s code again.',
  '对方家里的这些人也会成为孩子的家人：{names}':
    'These people of their family will become relatives of the child, too: {names}',
  '您和其他家人仍是家人，不想继续的，可以在「其他家人」里分别移除。':
    'The others stay your relatives. To part from one of them, remove them under “Other Relatives”.',
  也和孩子解除: 'Part From the Child Too',
  '{names} 不会因此失去家人：孩子和现在的家人仍可以互相联系，除非您选择「也和孩子解除」。':
    '{names} will lose no relative by this: the child and its family can still reach each other, unless you choose “Part From the Child Too”.',
  '同意后，对方可以给孩子写消息、打电话。名字谁都能取，请先问问孩子和家里人。':
    'If you agree, they can write to your child and call. Anyone can choose any name, so ask your child and your family first.',
  '我认识，同意': 'I know them: agree',
  不同意: 'Do Not Agree',
};
