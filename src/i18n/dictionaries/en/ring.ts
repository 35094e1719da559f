/*
 * Pairs the Chinese wording around a smart ring with its English: connection problems, health
 * alerts and who receives them, and the trend estimated from a pulse wave. It is pure data without
 * logic, so whatever shows a text has to bring the Chinese wording as the key and fill the slots
 * in braces itself. Short entries such as the level names and metric names can be shown alone or
 * serve as the filling of a longer sentence. The type import disappears when the code is compiled,
 * so it adds no dependency at run time.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * A key has to match the Chinese text character for character, full-width punctuation and slots
 * included; if one side is edited alone, the lookup finds no entry. English may change the
 * punctuation around the slots but must keep their names: level "Urgent", metric "Heart rate",
 * direction "high", value 130 and threshold 120 give "Urgent: Heart rate high, 130 (threshold
 * 120)". Counts have no separate plural entry, hence "recipient(s)", which also covers n = 1.
 * Calibration has two entries, so that the one without {rmse} and {unit} can be used when there is
 * no residual to show. Curly apostrophes need no escape inside single quotes.
 */
export const RING_EN: UiDictionary = {
  '手机蓝牙未开启，请在系统设置中开启后重试':
    'Bluetooth is off. Turn it on in the system settings and try again.',
  '未获得蓝牙与定位权限，无法搜索戒指，请在系统设置中授权后重试':
    'Searching needs Bluetooth and location. Allow them in the system settings and try again.',
  '智能戒指已连接，可直接进行测量': 'Your ring is connected and ready to measure.',
  '智能戒指未连接，请佩戴戒指后重试或到设备管理重新连接':
    'Your ring isn’t connected. Put it on and try again, or reconnect it under Device Management.',

  心率变异性: 'Heart rate variability',
  压力指数: 'Stress index',
  紧急: 'Urgent',
  提醒: 'Notice',
  '{metric}{direction}：{value}。停好歇几分钟，再测一次；胸口疼、喘不上气或头晕，马上打 {number}。':
    '{metric} {direction}: {value}. Once you have stopped, rest for a few minutes and measure again. If your chest hurts, you are short of breath or dizzy, call {number} at once.',
  '先靠边停车，打开双闪。你的身体数据有紧急提醒，停好再看。':
    'Pull over first, and put on your hazard lights. There is an urgent health alert for you: look at it once you have stopped.',
  '【{level}】{metric}{direction}：{value}（阈值 {threshold}）':
    '{level}: {metric} {direction}, {value} (threshold {threshold})',
  '测量于 {when}': 'Measured {when}',
  '这是一条测试预警，并非真实读数。{message}': 'This is a test, not a real reading. {message}',
  澄岚健康预警: 'ChengLan health alert',
  '澄岚健康预警 · 测试': 'ChengLan health alert · Test',
  '这是一条测试预警，并非真实读数': 'This is a test, not a real reading',
  '【澄岚健康预警测试】{name} 正在测试预警，无需担心':
    'ChengLan health alert, test: {name} is only trying it out. No need to worry',
  测试预警: 'Test Alert',
  '【澄岚健康预警】{name} 体征异常': 'ChengLan health alert: {name} has an abnormal vital sign',
  '（结果仅供参考，如感不适请及时就医或联系家人）':
    '(For reference only. If you feel unwell, see a doctor promptly or contact your family.)',
  体征异常紧急预警: 'Urgent: abnormal vital sign',
  '仅供参考，不构成诊断': 'For reference only, not a diagnosis',
  立即通知家人: 'Tell my family now',
  '有家人未能收到预警，请直接联系他们': 'The alert didn’t reach everyone. Please call them.',
  '尚未设置预警接收人，可在预警页添加': 'Nobody gets your alerts yet. Add your family under Health Alerts.',
  我已知悉: 'Got it',

  '{who}：等待对方同意': '{who}: waiting for them to agree',
  等待对方同意: 'Waiting for them to agree',
  对方未同意: 'They have not agreed',
  接收健康预警: 'Someone else’s health alerts',
  '{name} 希望把健康预警发给您': '{name} would like you to get their health alerts',
  同意接收: 'Yes, tell me',
  不接收: 'No, thanks',

  // The settings of the alerts, and their log
  '读数异常时只会提醒您本人，还没有人会收到通知':
    'Only you are told about abnormal readings. Nobody else gets them yet',
  我接收谁的预警: 'Whose alerts I get',
  '接收{name}的健康预警': 'Get the health alerts of {name}',
  预警开关: 'Alerts',
  体征异常预警: 'Warn of abnormal vital signs',
  系统通知权限: 'System notifications',
  '已授权，预警可显示在手机通知栏': 'Allowed: alerts also show among your phone’s notifications',
  '未授权，预警仅在 App 内提示': 'Not allowed: alerts show in the app only',
  预警阈值: 'Thresholds',
  提醒级: 'Notice',
  紧急级: 'Urgent',
  低于: 'Below',
  高于: 'Above',
  '{metric}（{unit}）': '{metric} ({unit})',
  '仅对戒指真实采集的指标生效；血压、血糖等为服务端推算值，不参与预警':
    'They apply to what the ring itself measures. Blood pressure, blood glucose and the like are estimates and don’t trigger alerts.',
  家人通知: 'Family',
  异常时自动通知家人: 'Notify my family automatically',
  预警接收人: 'Who is told',
  '尚未添加接收人，预警只会提醒本人': 'Nobody yet: alerts reach only you',
  添加接收人: 'Add Somebody',
  '接收人需为已注册澄岚账号的好友；家人打开 App 后在私信中看到预警，可直接回复':
    'They need a ChengLan account. They find the alert among their messages and can answer right there.',
  '不再通知{name}': 'Stop telling {name}',
  暂无可添加的接收人: 'Nobody to add yet',
  预警记录: 'Past alerts',
  发送测试预警: 'Send a Test Alert',
  暂无预警记录: 'No alerts so far',
  补发: 'Send again',
  来自戒指自动采集: 'Noted by the ring',
  来自实时测量: 'From a measurement',
  '来自测试，并非真实读数': 'A test, not a real reading',
  清空记录: 'Clear the log',
  '预警结论由设备读数与阈值比较得出，仅供健康参考，不构成诊断；如感不适请及时就医':
    'Alerts come from comparing readings with thresholds. They are for reference only and are not a diagnosis; if you feel unwell, see a doctor promptly.',

  // What the pulse wave says of the metabolism
  估算血糖: 'Est. glucose',
  估算血脂: 'Est. lipids',
  偏高明显: 'Much higher',
  高: 'High',
  低: 'Low',
  代谢趋势估算: 'Metabolic trend',
  '档案缺少{labels}，补全后可提升估算可信度':
    'Your profile lacks: {labels}. Fill it in for a more reliable estimate.',
  '基于脉搏波形与体征的趋势估算，非血液检测，不能用于诊断或调整用药。':
    'A trend estimated from your pulse wave and vital signs. It is not a blood test: never use it for a diagnosis or to change your medication.',
  测量中: 'Measuring',
  当前设备不支持戒指连接: 'This device can’t connect to a ring.',
  戒指未连接: 'Ring not connected',
  '未检测到佩戴，请戴好戒指后重试': 'Your ring isn’t on your finger. Put it on and try again.',
  固件不支持波形推送: 'Your ring can’t send its pulse wave.',
  '未收到足够的脉搏波形，请保持静息并确认戒指贴合':
    'Your pulse came through too weakly. Sit still and make sure the ring fits snugly.',
  '波形质量不足，请重新测量': 'Your pulse wave was unclear. Please measure again.',
  '保持静息，手掌放松放在桌面或腿上，全程约 60 秒':
    'Sit still and rest your hand on the table or your lap. It takes about 60 seconds.',
  '尚未采集波形，点击下方开始一次静息测量':
    'No pulse wave yet. Sit down calmly and start a measurement below.',
  '缺少：{labels}': 'Missing: {labels}',
  趋势指数: 'Trend',
  状态: 'Status',
  '尚未建立个体校准，仅显示趋势指数；录入 5 次以上指尖血/化验值后可估算浓度':
    'Only the trend can be shown so far. Enter at least 5 finger-stick or lab readings to get a concentration.',
  '已用你录入的 {n} 条器械实测校准': 'Calibrated with {n} readings of yours',
  '已用你录入的 {n} 条器械实测校准，拟合残差 ±{rmse} {unit}':
    'Calibrated with {n} readings of yours, give or take {rmse} {unit}',
  静息心率: 'Resting heart rate',
  血管反射指数: 'Vascular reflection',
  末梢灌注: 'Blood flow in the finger',
  睡眠时长: 'Sleep duration',
  夜间血氧: 'Blood oxygen at night',
  体温偏移: 'Temperature off the usual',
  体重指数: 'BMI',
  年龄: 'Age',
  身高体重: 'Height and weight',
  '样本维度不足，暂不生成趋势': 'Too little is known for a trend yet.',
  '本次脉搏波形质量偏低，暂不生成趋势': 'This pulse wave was too unclear for a trend.',
  数据维度满足趋势估算: 'Enough is known for a trend.',
  '同意后，对方的心率、血氧等读数超出范围时会提醒您。只在双方都打开澄岚时提醒，夜里和锁屏时不会。您随时可以在「健康预警」里改变决定。':
    'If you agree, you’ll be told when readings such as their heart rate or blood oxygen are out of range. This works only while you both have the app open, not at night or with the phone locked. You can change it under “Health Alerts” at any time.',
  '已发给 {n} 人': 'Sent to {n} recipient(s)',
  '已发出，对方还没看': 'Sent, not seen yet',
  '{n} 人已看到，{m} 人还没看': 'Seen by {n}, not yet by {m}',
  '{n} 人已看到': 'Seen by {n}',
  '预警生成后以系统消息发给下方接收人，对方打开澄岚时看到':
    'Alerts go as messages to the people below, who see them when they open the app',
  '家人不用先同意，其他人需先同意一次': 'Relatives need not agree first; others agree once',
  '家人怎么称呼您？': 'What does your family call you?',
  '预警会带上这个名字，家人一看就知道是谁需要帮助。':
    'Alerts carry this name, so your family knows at once who needs help.',
  '戒指与可穿戴设备采集到异常读数时，在本机提醒并发给家人。家人只有打开澄岚时才会看到，夜里和锁屏时不会响':
    'Abnormal readings alert you on this phone and are sent to your family. They see them only with the app open: nothing rings at night or with the phone locked',
  '您没有接收，对方知道': 'You do not get their alerts, and they can see that',
  '家人的预警不用先同意，只在双方都打开澄岚时提醒':
    'You need not agree to a relative’s alerts. They reach you only while you both have the app open',
  '对方读数异常时提醒您，只在双方都打开澄岚时':
    'You’re told about their abnormal readings, but only while you both have the app open',
};
