import type { UiDictionary } from '../uiDictionary';

export const AUTHORIZATION_EN: UiDictionary = {
  // The centre
  新增授权: 'Share with Someone',
  出示授权码: 'Show Code',
  扫对方授权码: 'Scan Code',
  '你可以向门店、家人、医护、社区、政府、机构与专业人员授权。范围逐项勾选、到期自动失效、一键撤销即时生效，所有动作都会留痕。':
    'Share with stores, family, clinicians, your community, authorities, organizations and professionals. You choose each item, set a time limit and can revoke access at once. Every step is recorded.',
  生效中: 'In force',
  暂无生效中的授权: 'You are sharing nothing right now',
  '已失效 / 已撤销': 'Ended or revoked',
  授权给我的: 'Shared with me',
  '{name}授权的摘要': 'Shared by {name}',
  最近留痕: 'Recent activity',
  撤销: 'Revoke',
  撤销授权: 'Revoke',
  '时效：{d}': 'For: {d}',
  '撤销后{name}将立即无法查看您的授权范围数据，确定撤销？':
    '{name} will immediately lose access to what you share. Revoke?',
  '撤销后{store}将立即无法查看您的授权范围数据，确定撤销？':
    '{store} will immediately lose access to what you share. Revoke?',
  已撤销: 'Revoked',
  长期有效: 'Until revoked',
  '剩余 {n} 天': 'Days left: {n}',
  '剩余 {n} 小时': 'Hours left: {n}',

  // A new grant
  选择被授权方: 'Who Is It For?',
  '向谁授权？所有可以提供健康服务守护的人与机构都可以——授权范围你逐项勾选，随时可撤销。':
    'Anyone who looks after your health can be given access. You tick each item and can revoke it at any time.',
  '向{label}授权': 'Share: {label}',
  '名称 / 姓名': 'Name',
  '如：王医生诊所 / 女儿小禾': 'e.g. Dr Wang’s practice, my daughter Xiaohe',
  所属机构: 'Organization',
  '选填，如：XX 社区卫生服务中心': 'Optional, e.g. the community health center',
  与你的关系: 'Relation to you',
  '选填，如：主治医生 / 女儿 / 网格员': 'Optional, e.g. my doctor, my daughter',
  '授权用途（必填）': 'Purpose (required)',
  '如：慢性病随访统计上报': 'e.g. follow-up statistics on chronic illness',
  '对方仅能在你勾选的范围与时效内看到摘要；原始数据始终归你所有。':
    'They see only summaries, only of what you choose, and only for as long as you say. Your original data always stays yours.',
  缺少信息: 'Something Is Missing',
  请填写被授权方名称: 'Enter the name',
  该类授权必须填写授权用途: 'This kind of access needs a purpose',
  授权成功: 'Access Allowed',
  '已向 {name} 授权，可随时在本页撤销': '{name} now has access. You can revoke it here at any time',
  授权失败: 'Access Not Allowed',
  授权已记下: 'Noted',
  '发起授权的业务系统还不能读取澄岚的数据，现在看不到任何内容。':
    'The system that asked for this can’t read your data here yet: it sees nothing.',
  '这份授权没有对应的澄岚账号，对方看不到任何内容。请出示授权码，由对方扫码接受。':
    'No account stands behind this, so they will see nothing. Show them your code to scan instead.',
  已加入的家人: 'Family who joined',

  // Who can be given access, and to what
  '灵境门店 / 康养门店：到店服务时可见授权摘要': 'Wellness stores, which see summaries when you visit',
  '镜面服务必需：称呼、性别、出生时刻、地区、身高体重，含先天命盘排盘依据':
    'Needed at the mirror: name, gender, time of birth, region, height and weight, from which your birth chart is drawn',
  '仅分型结论，不含原始采集数据': 'The resulting type only, no recorded data',
  生命力指数与历次辨证记录摘要: 'Your Life Index and a summary of past assessments',
  '曜衡戒指最近一次实测：心率、血氧等': 'The latest readings of your ring: heart rate, blood oxygen and more',
  '最近一次 AI 探询辨证报告': 'The report of your latest AI inquiry',
  家人成员: 'Family',
  '配偶 / 子女 / 父母 / 亲友：远程照护与异常预警':
    'Spouse, children, parents and friends: care from afar and alerts',
  异常预警: 'Alerts',
  '近 7 天里超出范围的心率、血氧、血压等读数':
    'Heart rate, oxygen, blood pressure and others that were out of range in the last 7 days',
  资料里正在用的药: 'The medicines noted as taken now',
  最近一次望诊文字结论: 'The latest inspection findings in words',
  '原图，默认不授权': 'The photos themselves, not shared unless you tick this',
  专业医护人员: 'Clinicians',
  '中医师 / 西医 / 健康管理师 / 康复师':
    'Doctors of Chinese or Western medicine, health managers, therapists',
  问诊记录: 'Consultation records',
  '主诉、既往史、辨证记录': 'Complaints, history and assessments',
  '舌象 / 面色结论': 'Findings on tongue and complexion',
  用药记录: 'Medication record',
  当前用药与过敏史: 'Current medication and allergies',
  '原图，按需单次授权': 'The photos themselves, shared once when needed',
  社区管理人员: 'Community workers',
  '社区工作者 / 网格员 / 养老驿站：日常巡访与安全守护':
    'Community staff and senior centers: regular visits and safety',
  '跌倒、久坐、心率异常等安全事件': 'Falls, sitting too long, unusual heart rate',
  '体征趋势（统计级）': 'Vital sign trends (statistics)',
  '趋势概览，不含明细': 'An overview without details',
  紧急联系方式: 'Emergency contact',
  '仅在预警触发时用于联系，默认关闭': 'Used only to reach you during an alert, off by default',
  '位置（预警时）': 'Location (during alerts)',
  '仅在预警触发时共享，默认关闭': 'Shared only during an alert, off by default',
  政府机构: 'Authorities',
  '卫健 / 民政 / 街道等：依法依规的最小数据集':
    'Health, civil affairs and district offices: only the minimum data the law requires',
  统计级数据: 'Statistics',
  '群体统计口径，不含个人明细': 'For figures about groups, without personal details',
  突发公卫事件预警: 'Public health alerts',
  依法上报口径: 'As the law requires',
  身份核验信息: 'Proof of identity',
  '仅实名核验所需最小字段，默认关闭': 'Only what verifying your name needs, off by default',
  健康服务机构: 'Health organizations',
  '体检中心 / 康养机构 / 保险健康管理': 'Checkup centers, wellness homes, insurers’ health services',
  体检报告摘要: 'Checkup summary',
  结论与异常项摘要: 'Conclusions and unusual results',
  风险评估摘要: 'Risk summary',
  慢病风险等级: 'Risk level for chronic illness',
  其他专业人员: 'Other professionals',
  '营养师 / 心理咨询师 / 健身教练 / 芳疗师': 'Dietitians, counselors, trainers, aromatherapists',
  分型结论: 'The resulting type',
  饮食与作息记录: 'Meals and daily routine',
  用于营养与作息指导: 'For advice on food and rhythm',
  运动恢复相关指标: 'Figures that show how you recover',
  情志记录: 'Mood record',
  '情绪与压力记录，默认关闭': 'Moods and stress, off by default',
  '单次（12 小时）': 'Once (12 hours)',

  // Showing a code
  扫码授权: 'Share by Code',
  '让家人或澄岚澈影扫这个码即可完成授权。二维码仅含一次性短期票据，不含登录态、token 或账号密码。':
    'Just let your family or a ChengLan Mirror scan this code. It holds a short-lived single-use ticket: no login, no token, no password.',
  授权给谁: 'Who is it for?',
  '澄岚澈影为独立商家镜面版应用，授权后可在到店服务时查看你勾选的摘要。':
    'ChengLan Mirror is the app in stores. It can show the summaries you tick when you visit.',
  '家人成员扫码后可在你勾选的范围与时效内看到摘要与异常预警。':
    'Your family sees summaries and alerts for what you choose, for as long as you say.',
  '你的称呼（对方可见）': 'Your name (they see it)',
  '选填，如：妈妈 / 陈女士': 'Optional, e.g. Mom, Ms Chen',
  与对方的关系: 'Their relation to you',
  '选填，如：女儿 / 儿子': 'Optional, e.g. daughter, son',
  生成授权二维码: 'Make the Code',
  登录后才可生成授权二维码: 'Log in to make a code',
  '数据主权始终归你：范围逐项勾选、时效可设、一键撤销即时生效，所有动作都会留痕。':
    'Your data stays yours: you choose each item, set a time limit and can revoke access at once. Every step is recorded.',
  '请让对方用澄岚 APP 扫码': 'Let them scan this with the ChengLan app',
  授权二维码: 'Access code',
  '剩余 {v}': '{v} left',
  '票据有效期 {v} 分钟，扫码确认后立即失效，可随时作废':
    'Valid for {v} minutes. It ends once it is used, and you can cancel it at any time',
  重新生成: 'Make a New One',
  作废此二维码: 'Cancel This Code',
  已作废: 'Code Canceled',
  '该二维码已失效，对方即使已保存图片也无法再使用': 'It no longer works, not even from a saved picture',

  // Accepting one
  扫码授权确认: 'Accept Access',
  '二维码仅含一次性短期票据，不含登录态、token 或账号密码。确认前请核对发起人与授权范围，授权后本人可随时撤销。':
    'The code holds a short-lived single-use ticket: no login, no token, no password. Check who it is from and what it shares. They can revoke it at any time.',
  无法接受该授权: 'This Cannot Be Accepted',
  '二维码无效或已过期，请让对方重新生成': 'The code is not valid or has expired. Ask them for a new one',
  请先登录后再接受授权: 'Log in first to accept this',
  对方发起的授权: 'They would like to share',
  发起人: 'From',
  授权对象: 'Shared with',
  二维码剩余: 'Code valid for',
  将授权的范围: 'What you will see',
  该二维码已被使用或已作废: 'This code was used or canceled',
  '这是你自己生成的二维码，不能给自己授权': 'This is your own code. You cannot share with yourself',
  确认接受授权: 'Accept',
  拒绝: 'Decline',
  '已接受向{target}的授权，可在「授权管理」中随时撤销':
    'Accepted: {target}. It can be revoked under Authorizations at any time',
  '该二维码已失效，授权记录与留痕已写入服务端。': 'The code has ended. The access is on record.',

  // Stores that were bound on this device
  'B-C 授权管理': 'Store Access',
  数据主权归您: 'Your Data Is Yours',
  '门店仅在您授权的范围与时效内可见摘要数据；原始数据始终归您所有，可随时撤销。门店给您的报告，扫码后才会存进您的生命档案。':
    'A store sees only summaries, only what you allowed and only for that time. The data stays yours and you can take the permission back at any time. A store’s report joins your Life Archive once you scan its code and save it.',
  '生效中（{n}）': 'In force ({n})',
  '已失效（{n}）': 'Ended ({n})',
  '暂无生效中的门店授权。到店后扫门店码即可按需授权。':
    'No store has access right now. To share with a store, scan its code when you visit.',
  '编号 {id} · 绑定于 {day}': 'No. {id} · Linked {day}',
  查看门店可见摘要: 'See What the Store Sees',
  '{store}可见摘要': 'What {store} sees',
  '本预览与门店端所见一致；生产环境由连接器经授权通道同步。':
    'The store sees the same. It arrives there through the channel you allowed.',
  '授权范围：{scopes}': 'Shared: {scopes}',
  无: 'None',
  '体征趋势（曜衡戒指）': 'Vital sign trends (ring)',
  '静息心率 {hr} bpm · HRV {hrv} ms · 血氧 {spo2}%':
    'Resting heart rate {hr} bpm · HRV {hrv} ms · Blood oxygen {spo2}%',
  '原始影像未授权，门店不可见。': 'Original photos are not shared; the store cannot see them.',
  '授权范围内的数据尚未生成（如尚未完成气质测评或最近无望诊记录）。':
    'There is nothing to show yet of what you share, such as a temperament test or recent findings.',
  尚未同步: 'Not Sent Yet',
  '已在本机撤销。联网后打开「授权管理」，门店端即不可见。':
    'Revoked on this device. Open Authorizations once you are online, and the store loses access too.',

  // The guardian centre asks
  守护中心扫码登录: 'Log In to the Guardian Center',
  登录授权: 'Login',
  登录票据: 'Login ticket',
  '确认后，将使用当前澄岚账号绑定的手机号 / 邮箱匹配守护中心账号完成登录。':
    'The guardian center account with your phone number or email will be logged in.',
  '若尚未开通守护中心管理权限，会提示联系管理员开通，不会自动创建账号。':
    'Without rights there you will be told to contact an administrator. No account is created for you.',
  健康档案授权确认: 'Share Your Health Archive',
  健康档案授权: 'Health archive access',
  授权码: 'Access code',
  '确认后，当前澄岚账号将与发起授权的业务模块建立健康档案授权绑定。':
    'The service that made this code will be given access to your health archive.',
  '授权可在业务系统的授权管理中随时撤销。': 'You can revoke it at any time under Authorizations.',
  '二维码内容无法识别，请回到原页面重新生成': 'This code cannot be read. Go back to its page for a new one',
  二维码不是有效的守护中心码: 'This isn’t a guardian center code',
  请先登录澄岚账号: 'Log in to your ChengLan account first',
  '确认失败，请重试': 'Not confirmed. Please try again',
  '查询失败，请重试': 'Could not check. Please try again',
  '正在查询…': 'Checking…',
  已确认完成: 'Confirmed',
  返回首页: 'Back to Home',
  重新查询: 'Check Again',
  等待确认: 'Waiting for you',
  已被使用: 'Used',
  该二维码已被使用: 'This code has already been used',
  '二维码已过期，请重新生成': 'This code has expired. Make a new one',
  '二维码无效或已过期，请重新生成': 'This code is invalid or has expired. Make a new one',
  '当前账号尚未开通守护中心管理权限，请联系管理员开通':
    'Your account has no rights at the guardian center. Ask its administrator',
  '这份授权是给门店的，请由门店成员扫码接受': 'This code is for a store. One of its staff has to scan it',
  没有找到这个二维码: 'This code was not found',
  所在地区: 'Region',
  '只在出现预警时显示资料里的现居地，默认关闭':
    'Shows the home region of your profile only when there is an alert. Off by default',
  '心率 / HRV / 血氧趋势': 'Heart rate / HRV / oxygen trends',
  孩子想让别人查看健康数据: 'A child would let somebody read their health data',
  '让「{name}」查看{child}的健康数据吗？': 'Let “{name}” read the health data of {child}?',
};
