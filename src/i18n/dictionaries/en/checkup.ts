import type { UiDictionary } from '../uiDictionary';

export const CHECKUP_EN: UiDictionary = {
  // What is estimated, and on what it rests
  '次/分': '/min',
  偏离较大: 'Far Off',
  轻度偏离: 'Slightly Off',
  正常: 'Normal',
  '正常参考 12~20 次/分': 'Usually 12-20 breaths/min',
  '由实测{field} {raw} 按心呼比推算（厂商同口径），非独立传感器实测':
    'Calculated from your measured {field} of {raw} by the ratio of heartbeat to breath, as the maker does; not measured by a sensor of its own',
  '由实测 {raw} 推演，与压力/疲劳等指标同源，非独立测量，仅供自我觉察参考':
    'Derived from your measured {raw}, like stress and tiredness; not a reading of its own, only for your awareness',
  需关注: 'Needs Attention',
  建议调节: 'Care Advised',
  '分平稳 / 需关注 / 建议调节三档，非临床诊断':
    'Three levels: calm, needs attention, care advised. Not a clinical diagnosis',
  偏干: 'A Little Dry',
  '统计估算 · 非实测，仅供趋势参考': 'Statistical estimate, not measured; only for the trend',
  '据实测体温 {raw} 统计估算，戒指无生物阻抗电极，非含水量实测值':
    'Estimated from your measured temperature of {raw}. The ring has no bioimpedance electrodes: this is not a measured moisture value',
  '统计估算 · 非实测（需唾液/血液免疫检测）':
    'Statistical estimate, not measured; that takes a saliva or blood test',
  '据实测{field} {raw} 统计估算，非皮质醇实测值，仅供压力趋势参考':
    'Estimated from your measured {field} of {raw}. This is not a measured cortisol value, only a reference for the trend of stress',
  统计估算: 'Estimate',
  '统计估算 · 非实测，须抽血化验方可确诊':
    'Statistical estimate, not measured; only a blood test can confirm it',
  '统计估算 · 非实测，需电子血压计确认':
    'Statistical estimate, not measured; confirm it with a blood pressure monitor',
  '据实测{field} {raw} 统计估算，戒指无血压传感器且未经袖带定标，非血压实测值':
    'Estimated from your measured {field} of {raw}. The ring has no blood pressure sensor and was not calibrated with a cuff: this is not a measured blood pressure',
  '统计估算 · 非实测，需血糖仪确认':
    'Statistical estimate, not measured; confirm it with a blood glucose meter',
  '据实测{field} {raw} 统计估算，无创血糖尚无可用光学方案，非血糖实测值':
    'Estimated from your measured {field} of {raw}. There is no optical way yet to measure blood glucose: this is not a measured blood glucose',
  '统计估算 · 非实测，须血常规化验确认':
    'Statistical estimate, not measured; only a blood count can confirm it',
  '据实测{field} {raw} 统计估算，血氧饱和度与血红蛋白浓度是不同量，非实测值':
    'Estimated from your measured {field} of {raw}. Blood oxygen and hemoglobin are different quantities: this is not a measured value',
  轻度紧绷: 'A Little Tense',
  明显紧绷: 'Very Tense',
  轻度低落: 'A Little Low',
  明显低落: 'Very Low',
  轻松: 'Fresh',
  中度疲劳: 'Rather Tired',
  明显疲劳: 'Very Tired',
  '分轻松 / 需关注 / 建议休息三档': 'Three levels: fresh, needs attention, rest advised',
  平静: 'Calm',
  轻度波动: 'Slight Swings',
  起伏较大: 'Big Ups and Downs',
  '分平静 / 波动 / 起伏较大三档': 'Three levels: calm, slight swings, big ups and downs',
  放松: 'Relaxed',
  偏活跃: 'Rather Active',
  明显活跃: 'Very Active',
  '统计估算 · 分放松 / 偏活跃 / 明显活跃三档，非频域 LF/HF 实测':
    'Statistical estimate in three levels: relaxed, rather active, very active. Not a frequency measurement (LF/HF)',
  '据实测{field} {raw} 统计估算，严格测量需 RR 间期频域分解（LF/HF），非实测值':
    'Estimated from your measured {field} of {raw}. A strict measurement needs a frequency analysis of the RR intervals (LF/HF): this is not a measured value',
  低风险: 'Low Risk',
  建议关注: 'Attention Advised',
  '统计估算 · 非临床诊断（临床评估用 PHQ-9 量表）':
    'Statistical estimate, not a clinical diagnosis (a clinical assessment uses the PHQ-9 scale)',
  '据实测{field} {raw} 统计估算，非实测亦非临床诊断；如持续困扰请咨询专业人士':
    'Estimated from your measured {field} of {raw}; neither measured nor a clinical diagnosis. If it keeps troubling you, please talk to a professional',
  '统计估算值，戒指无法测量尿酸，须抽血化验。不作为健康判断依据':
    'A statistical estimate. The ring cannot measure uric acid; only a blood test can. Do not judge your health by it',
  '统计估算值，戒指无法测量总胆固醇，须抽血化验。不作为健康判断依据':
    'A statistical estimate. The ring cannot measure cholesterol; only a blood test can. Do not judge your health by it',
  '统计估算值，戒指无法测量甘油三酯，须抽血化验。不作为健康判断依据':
    'A statistical estimate. The ring cannot measure triglycerides; only a blood test can. Do not judge your health by it',
  '统计估算值，戒指无法测量高密度脂蛋白，须抽血化验。不作为健康判断依据':
    'A statistical estimate. The ring cannot measure HDL; only a blood test can. Do not judge your health by it',
  '统计估算值，戒指无法测量低密度脂蛋白，须抽血化验。不作为健康判断依据':
    'A statistical estimate. The ring cannot measure LDL; only a blood test can. Do not judge your health by it',
  ' 次/分': '/min',
  未监测: 'Not Monitored',
  未测得: 'Not Measured',
  需外部设备录入: 'Needs another instrument',
  完成微体检后自动推算: 'Comes with a Quick Check',
  佩戴戒指后自动同步: 'Comes from your ring',
  微体检可见估算值: 'Estimated in a Quick Check',
  '智能戒指无此项传感器，需由血压计、血糖仪等外部设备或医学检验录入':
    'The ring has no sensor for this. It takes a monitor, a meter, or a medical test.',
  '本项由心率变异性(HRV)推演，本次未采集到有效 HRV，请佩戴妥当后重新测量':
    'This comes from heart rate variability, which was not read this time. Wear the ring well and measure again.',
  '本次未采集到有效数据，请确认佩戴贴合、测量时静止后重试':
    'Nothing valid was read. Check that the ring sits close, keep still, and try again.',
  '完成微体检可查看统计估算值；如需准确数值请用血压计、血糖仪等设备录入':
    'A Quick Check gives a statistical estimate. For exact values, enter readings from a blood pressure monitor, a glucose meter or the like.',
  使用外部设备测量后录入: 'Enter it after measuring with another instrument',
  由戒指信号推演: 'Derived from the ring’s signals',
  由实测心率推算: 'Calculated from your measured heart rate',
  偏离参考: 'Outside the Usual',

  // Reports
  暂无健康报告: 'No Health Reports Yet',
  '完成一次 AI 探询或微体检后，报告会自动汇总到这里；机构上传与档案登记的健康检查报告也会显示在此。':
    'After an AI inquiry or a Quick Check the report appears here, and so do reports that a clinic sends or that you enter.',
  健康报告: 'Health Reports',
  '共 {n} 份报告': 'Reports: {n}',
  暂无更多报告: 'That is all',
  查看报告: 'Open Report',
  '微体检 · 第 ': 'Quick Check · No. ',
  ' 次': ' ',
  ' 项异常': ' abnormal',
  没有测到数据: 'Nothing Measured',
  'AI 探询 · ': 'AI Inquiry · ',
  综合辨证: 'Overall Picture',
  '{n} 项发现': '{n} findings',
  健康检查报告: 'Health Report',
  机构上传: 'Sent by a clinic',
  档案登记: 'Entered in your archive',
  机构: 'Clinic',
  微体检报告: 'Quick Check Report',
  '本次没有测到数据，戴好戒指后再测一次':
    'Nothing was measured this time. Put your ring on well and try again.',
  '检测时间：': 'Time: ',
  '数据来源：': 'Source: ',
  '标注「未监测」的指标需血压计、血糖仪等外部设备录入，智能戒指无对应传感器':
    'What reads “Not Monitored” takes a blood pressure monitor, a glucose meter, or the like. The ring has no sensor for it.',
  '* 本报告结果由设备实时体征数据汇总分析得出，不用于医学诊断和治疗 *':
    '* Drawn from your device’s readings, not for medical diagnosis or treatment *',
  '戒指连接已断开，请重新佩戴后再测': 'Ring disconnected — put it back on and measure again',
  '已绑定 {name}，正在确认连接…': '{name} is linked, checking the connection…',

  报告不存在: 'There is no such report',
  报告加载失败: 'The report did not load',
  '报告加载失败，请稍后重试': 'The report did not load. Please try again later',

  // One reading
  页面出错了: 'Something Went Wrong',
  '测量页遇到异常，可重试或返回上一页': 'Something went wrong on this page. Please try again, or go back.',
  '正在检测设备…': 'Checking devices…',
  未连接智能设备: 'No device connected',
  '已连接 {name}，测量将实时采集真实数据': '{name} is connected and ready to measure',
  '单项深度测量 · 约 {sec} 秒': 'One reading in depth · about {sec} s',
  专业设备读数录入: 'Enter the reading of another instrument',
  测量要点: 'How to Measure Well',
  录入专业设备读数: 'Your Reading',
  '生产环境数据真实化：无实测来源不会生成参考数据': 'Nothing is made up: no real reading, no value',
  '本页为单项深度测量；如需心率/血氧/压力等多项指标的整体评估，请使用「微体检」。':
    'This takes one reading. For heart rate, blood oxygen, stress and more at once, use the Quick Check.',
  '正在连接戒指…': 'Connecting the ring…',
  保存实测读数: 'Save Reading',
  暂无真实数据源: 'No Real Source',
  '未接入智能戒指等可穿戴设备时，不会生成虚拟测量结果。绑定设备后即可采集真实体征数据。':
    'We never make up a result. Add a ring or another wearable to measure.',
  去绑定智能设备: 'Add a Device',
  未采集到有效数据: 'Nothing Was Read',
  '戒指连接已断开，请确认戒指已佩戴并靠近手机，然后重新测量。':
    'The ring is disconnected. Check that you wear it and bring it close to the phone, then measure again.',
  '戒指已连接但未读到有效读数，请确认戒指已正确佩戴（贴合指腹、测量时保持静止），然后重新测量。':
    'The ring is connected but read nothing. Wear it close to the skin, keep still, and measure again.',
  重新测量: 'Measure Again',
  指标解读: 'What It Means',
  专属建议: 'For You',
  '测量时间 {time}': 'Measured {time}',
  采集进度: 'Progress',
  请保持姿势不动: 'Please keep still',
  心率测量: 'Heart Rate',
  正在采集心电脉搏波信号: 'Listening to your pulse wave',
  '静坐放松，保持自然呼吸': 'Sit, relax, and breathe naturally',
  '手臂平放于桌面，与心脏同高': 'Rest your arm on the table, as high as your heart',
  测量过程中请勿说话或移动: 'Do not speak or move while measuring',
  脉搏测量: 'Pulse',
  正在采集腕部脉搏波信号: 'Listening to the pulse at your hand',
  '静坐放松，手腕平放与心脏同高': 'Sit, relax, and hold your hand as high as your heart',
  '保持自然呼吸，勿说话或移动': 'Breathe naturally; do not speak or move',
  '脉搏与心率同源，结果反映当下搏动频率':
    'Pulse and heart rate are the same; this is how fast yours is right now',
  呼吸频率测量: 'Breathing Rate',
  正在等待专业设备读数录入: 'Waiting for the reading of another instrument',
  '静坐放松，保持自然呼吸节奏': 'Sit, relax, and keep your own rhythm of breath',
  '智能戒指暂无呼吸传感器，请录入专业设备读数':
    'The ring has no breath sensor; enter what another instrument shows',
  '正常参考 12-20 次/分，睡眠期自然放缓': 'Usually 12-20 breaths/min, slower in sleep',
  呼吸频率: 'Breathing rate',
  '如 16': 'e.g. 16',
  血压测量: 'Blood Pressure',
  正在等待血压计读数录入: 'Waiting for the reading of your monitor',
  '测量前 30 分钟避免吸烟与咖啡因': 'No tobacco or caffeine for 30 minutes before',
  '静坐 5 分钟后再开始测量': 'Sit for 5 minutes first',
  '智能戒指暂无血压传感器，请录入电子血压计读数':
    'The ring has no blood pressure sensor; enter what your monitor shows',
  '收缩压（高压）': 'Systolic (upper)',
  '如 118': 'e.g. 118',
  '舒张压（低压）': 'Diastolic (lower)',
  '如 76': 'e.g. 76',
  血氧测量: 'Blood Oxygen',
  正在采集血氧灌注信号: 'Reading the oxygen in your blood',
  '保持手指温暖，避免末梢发凉': 'Keep your fingers warm',
  '测量时保持静止，避免晃动': 'Keep still, and do not shake the ring',
  '自然呼吸，勿刻意深呼吸': 'Breathe naturally, not deeply on purpose',
  压力指数测量: 'Stress',
  正在分析心率变异性特征: 'Analyzing your heart rate variability',
  '闭目放松，排空杂念': 'Close your eyes and let thoughts go',
  保持均匀深长的呼吸节奏: 'Breathe long and evenly',
  测量结果反映近阶段的自主神经张力: 'It reflects the recent tension of your autonomic nervous system',
  疲劳度测量: 'Fatigue',
  正在综合心率变异与活动负荷评估疲劳: 'Assessing fatigue from heart rate variability and activity',
  '静坐放松，如实感受当下的精力状态': 'Sit, relax, and feel how much strength you have',
  '基于心率变异性推演，与压力/情绪等同源，非独立测量':
    'Derived from heart rate variability, like stress and mood; not a reading of its own',
  '结果反映当下疲劳累积程度，供作息调节参考': 'It shows how tired you are now, to help you rest well',
  焦虑水平测量: 'Anxiety',
  正在通过心率变异性推演焦虑水平: 'Estimating anxiety from your heart rate variability',
  '闭目放松，自然呼吸，如实感受当下心境': 'Close your eyes, breathe naturally, and feel your mood',
  '基于心率变异性推演，与压力/疲劳等同源，非独立测量':
    'Derived from heart rate variability, like stress and tiredness; not a reading of its own',
  '仅供自我觉察参考，不能替代专业心理评估':
    'For your own awareness only; it does not replace a professional psychological assessment',
  抑郁水平测量: 'Depression',
  正在通过心率变异性推演情绪状态: 'Estimating your mood from your heart rate variability',
  血红蛋白测量: 'Hemoglobin',
  保持指腹清洁干燥: 'Keep your fingertip clean and dry',
  '智能戒指暂无血红蛋白传感器，请录入专业检测读数':
    'The ring has no hemoglobin sensor; enter what a test shows',
  '结果反映血液携氧能力，供日常参考': 'It shows how well your blood carries oxygen',
  血红蛋白: 'Hemoglobin',
  '如 145': 'e.g. 145',
  血糖测量: 'Blood Glucose',
  正在等待血糖仪读数录入: 'Waiting for the reading of your meter',
  '晨起空腹测量最准确（禁食 8 小时）': 'Best in the morning, after 8 hours without food',
  '智能戒指暂无血糖传感器，请录入血糖仪读数':
    'The ring has no blood glucose sensor; enter what your meter shows',
  '结果供日常趋势参考，异常请以静脉血复查为准':
    'For the daily trend; have unusual values confirmed by a venous blood test',
  空腹血糖: 'Fasting blood glucose',
  '如 5.2': 'e.g. 5.2',
  血脂测量: 'Blood Lipids',
  正在等待血脂检验报告录入: 'Waiting for your lab values',
  '智能戒指暂无血脂传感器，请录入血脂仪或医院检验报告数值':
    'The ring has no sensor for blood lipids; enter what a lab or a meter shows',
  '至少填写总胆固醇；甘油三酯、高/低密度脂蛋白为可选项':
    'Total cholesterol is needed; the others are optional',
  '建议空腹 12 小时后抽血，结果以静脉血检验为准': 'Best after 12 hours without food; the lab’s values count',
  '总胆固醇（必填）': 'Total cholesterol (required)',
  '如 4.2': 'e.g. 4.2',
  '甘油三酯（选填）': 'Triglycerides (optional)',
  '如 1.3': 'e.g. 1.3',
  '高密度脂蛋白（选填）': 'HDL cholesterol (optional)',
  '如 1.5': 'e.g. 1.5',
  '低密度脂蛋白（选填）': 'LDL cholesterol (optional)',
  '如 2.4': 'e.g. 2.4',
  体温测量: 'Temperature',
  正在采集体表温度信号: 'Reading the temperature of your skin',
  '静息状态下测量，避免运动后即刻测量': 'Measure at rest, not right after exercise',
  佩戴部位保持干燥贴合: 'Keep the skin dry and the ring close',
  体表温度略低于腋下温度属正常: 'Skin is a little cooler than the armpit',
  情绪测量: 'Mood',
  正在通过心率变异性推演情绪构成: 'Estimating your mood from your heart rate variability',
  '结果反映当下情绪构成，供自我觉察参考': 'It shows your mood now, for your awareness',
  '戒指未正确佩戴，请将戒指推至指根、传感器贴合掌侧皮肤后重测':
    'The ring isn’t sitting right. Push it to the base of your finger, with the sensor on the palm side, and measure again',
  '戒指正在充电，充电状态下无法测量，请取下充电器后重测':
    'The ring is charging and cannot measure. Take it off the charger and try again',
  '信号不稳定未能出值，请将戒指戴紧、保持手部静止后重测':
    'The signal was not steady. Wear the ring close, keep your hand still, and measure again',
  '戒指上一次采集尚未结束，请稍等几秒后重测':
    'The ring has not finished its last reading. Wait a few seconds and try again',
  '正在结算测量数据…': 'Putting the reading together…',
  '未检测到佩戴，测量数据可能不准确': 'The ring may not be worn; readings may be off',
  '戒指未连接，无法开始测量': 'The ring is not connected',
  '请确认戒指已佩戴且不在充电，或到设备管理重新连接':
    'Check that you wear it and that it is not charging, or connect it again under Device Management',
  '戒指未返回测量数据，请确认佩戴后重测':
    'The ring sent no reading. Check that you wear it and measure again',
  '未采集到有效 HRV，请重新测量': 'No valid heart rate variability was read. Please measure again',
  '测量启动失败，请重试': 'The measurement did not start. Please try again',
  '测量失败，请重试': 'The measurement failed. Please try again',
  '测到的读数还没有保存，联网后点「重新提交」即可':
    'The reading is not saved yet. Press “Submit Again” once you are online',
  重新提交: 'Submit Again',
  测量失败: 'The measurement failed',
  '请输入有效的{label}读数': 'Check the reading: {label}',
  请至少填写一项读数: 'Enter at least one reading',

  // Two minutes
  尚未连接设备: 'No Device Yet',
  '微体检需要通过已连接的可穿戴设备（戒指/手环/手表等）采集数据，请先添加并连接设备':
    'The Quick Check needs a wearable, such as a ring, a watch or a band. Add and connect one first.',
  测量成功: 'Checkup Done',
  历史测量结果可在测量结果中查看: 'You find it under your records at any time',
  查看: 'Open',
  '% 血氧': '% oxygen',
  '℃ 体温': '℃ skin',
  '请保持放松与静止，正在通过': 'Relax and keep still.',
  采集体征数据: 'reads your vital signs',
  本项采集进度: 'This reading',
  '目标 2 分钟': 'Target: 2 minutes',
  已完成目标时长: 'Two minutes reached',
  '正在检查设备…': 'Checking device…',
  未连接设备: 'No device connected',
  '已连接 {name}': '{name} connected',
  '测量中…': 'Measuring…',
  '正在生成报告…': 'Preparing your report…',
  结束测量: 'Finish',
  '正在启动…': 'Starting…',
  测量记录: 'My Records',
  关于微体检: 'About the Quick Check',
  '是测量时间超过2分钟的心理生理健康测量，通过佩戴且连接好设备后由App端发起。测量结果可以反映您实时的情绪状态。':
    'A reading of mind and body that takes more than two minutes. Wear and connect your device, then start it here. It shows how you feel right now.',
  '1.微体检过程至少持续2分钟，App端可随时结束':
    '1. It takes at least two minutes, and you can finish at any time',
  需要蓝牙权限才能测量: 'Measuring Needs Bluetooth',
  '请在系统设置中允许「澄岚」使用附近的设备权限':
    'Allow this app to use nearby devices in the system settings',
  微体检没有开始: 'The Quick Check Did Not Start',
  '戒指正在充电，无法测量': 'The Ring Is Charging',
  请取下充电器后重新开始: 'Take it off the charger and start again',
  未检测到佩戴: 'The Ring Is Not Worn',
  '请将戒指戴紧、传感器贴合指腹后重试': 'Push it close, its sensor on the fingertip side, and try again',
  '信号不稳定，本次采集未出值': 'The Signal Is Not Steady',
  '请将戒指推至指根、保持手部静止，正在自动重试':
    'Push the ring to the base of your finger and keep still; it tries again automatically',
  戒指连接已断开: 'The Ring Is Disconnected',
  '正在尝试重连；若持续断开，本次数据可能不完整':
    'Reconnecting; if it stays disconnected, some of this data may be missing',
  本次未采集到任何实测数据: 'Nothing Was Read This Time',
  请确认戒指已连接并正确佩戴后重新测量: 'Check that the ring is connected and worn well, then measure again',
  测量结果没有发出: 'The Checkup Was Not Sent',
  '数据已保留，30 分钟内再点「开始测量」可继续并重新提交':
    'Nothing is lost: start again within 30 minutes to go on and send it',

  // What the service says of readings
  血氧饱和度: 'Blood Oxygen',
  焦虑: 'Anxiety',
  抑郁: 'Depression',
  疲劳: 'Fatigue',
  情绪: 'Mood',
  交感神经: 'Sympathetic Activity',
  皮肤水分: 'Skin Water',
  皮质醇: 'Cortisol',
  抑郁风险: 'Risk of Depression',
  尿酸: 'Uric Acid',
  总胆固醇: 'Total Cholesterol',
  甘油三酯: 'Triglycerides',
  高密度脂蛋白: 'HDL Cholesterol',
  低密度脂蛋白: 'LDL Cholesterol',
  血糖: 'Blood Glucose',
  过低: 'Too Low',
  过高: 'Too High',
  心肺: 'Heart and Lungs',
  '心跳、呼吸与血氧': 'Heartbeat, breath, and blood oxygen',
  压力与情绪: 'Stress and mood',
  体表: 'Skin',
  体温与水分: 'Temperature and water',
  代谢参考: 'Metabolism',
  '统计估算，不作为健康判断依据': 'Statistical estimates; do not judge your health by them',
  '情绪类指标由同一次心率变异性推演，彼此相关，仅供自我觉察，不能替代专业心理评估。':
    'All of these come from one reading of heart rate variability and belong together. They are for your own awareness only and do not replace a professional psychological assessment.',
  '戒指无法测量血液成分。以上为同类人群的统计估算，准确数值请以检验为准。':
    'The ring cannot measure what is in your blood. These are statistical estimates for people like you; for exact values rely on a lab test.',
  '心率是心脏每分钟跳动的次数，安静时平稳为佳。':
    'How often your heart beats in a minute; steady at rest is best.',
  '血氧反映血液携带氧气的能力，手凉或佩戴松动时读数会偏低。':
    'How well your blood carries oxygen. With cold hands or a loose ring the reading is too low.',
  '两次心跳之间的细微差别，越从容，变化越丰富。与自己的平日相比最有意义。':
    'The small differences between heartbeats: the more relaxed you are, the larger they get. Compare it with what is usual for you.',
  '由心率变异性推得，数值越高，身心越紧。': 'Derived from heart rate variability: the higher, the tenser.',
  '戒指读到的是手指的体温，会随环境冷暖变化。':
    'The ring reads the temperature of your finger, which follows the air around you.',
  '安静时 60–100 bpm，睡着时可低到 50': '60-100 bpm at rest, down to 50 asleep',

  // Chinese has these units in Latin letters too
  '{minutes} min {seconds} s': '{minutes} min {seconds} s',
  '{minutes} min': '{minutes} min',
  '测量不足两分钟不会生成报告，已测到的数值仍会存进档案。是否继续测量？':
    'Under two minutes there is no report, though what was read so far is kept in your archive. Go on measuring?',
  '2.测量结束后得到心率、血氧等实测值，以及由此推算的压力、情绪等参考值':
    '2. You then get measured values such as heart rate and oxygen, and estimates of stress, mood and the like',
  '{name}{level}': '{name}: {level}',
  '由{names}推算的 {n} 项需要留意': 'Reckoned from {names} and worth a look: {n}',
  '{names}，由它推算的 {n} 项随之偏高': '{names}. Reckoned from it and high too: {n}',
  '{names}，由它推算的 {n} 项随之偏离': '{names}. Reckoned from it and out of range too: {n}',
  不作判断: 'Not judged',
  '报告共 {n} 项，都在范围内': '{n} items, all within range',
  '本次实测 {m} 项，近期仪器读数 {k} 项，推算 {n} 项':
    'Measured now: {m}. Recent readings from other devices: {k}. Estimated: {n}',
  '删除这份报告？': 'Delete this report?',
  '报告和其中测得的数值会一并删除，不能恢复。':
    'The report and the values measured for it will be deleted for good.',
  '{n} 项 · {duration}': '{n} items · {duration}',
  都在范围内: 'In range',
};
