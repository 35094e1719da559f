import type { UiDictionary } from '../uiDictionary';

export const METRIC_EN: UiDictionary = {
  // The page
  指标详情: 'Metric',
  量化模型: 'The Model',
  没有这项指标: 'This metric doesn’t exist',
  '{name}（{more}）': '{name} ({more})',
  参考范围: 'Reference',
  较昨日: 'Since yesterday',
  较上周: 'Since last week',
  暂无对比: 'nothing to compare',
  持平: 'unchanged',
  录入读数: 'Enter a Reading',
  去修养: 'Practice',
  体质解读: 'Constitution',
  咨询AI: 'Ask the AI',
  '体质气质 · 关联影响': 'You and This Metric',
  '生命档案·实时体征·': 'Life Archive · Vital Signs · ',
  单位: 'Unit',
  最小值: 'Lowest',
  最大值: 'Highest',
  平均值: 'Mean',
  全天平均值: 'Average of the day',
  平均压力: 'Average stress',
  '{name}分布趋势分析': '{name} Over Time',
  按住图表拖动可查看各时间点数值: 'Press and slide along the chart to read its values',
  '以下为{day}的数值': 'Below, the values of one day: {day}',
  这段时间没有实测数据: 'Nothing was measured in this period',
  没有开启成功: 'Couldn’t turn it on',
  '戒指的自动测量不分指标：它仍会为心率和睡眠继续测。':
    'The ring measures either everything or nothing automatically, so it keeps going for heart rate and sleep.',
  '请确认戒指已连接并佩戴好，再试一次': 'Make sure that the ring is connected and worn, and try again.',
  心率变异性自动监测: 'Automatic HRV',
  '已开启 · 后台周期采集心率变异性数据': 'On · the ring measures automatically at intervals',
  '开启后无需手动测量，自动周期采集': 'Switch it on, and the ring measures automatically at intervals',

  // Titles
  心率详情: 'Heart Rate',
  脉搏详情: 'Pulse',
  脉搏: 'Pulse',
  心率变异性详情: 'Heart Rate Variability',
  血氧详情: 'Blood Oxygen',
  体温详情: 'Temperature',
  压力详情: 'Stress',
  焦虑详情: 'Anxiety',
  抑郁详情: 'Depression',
  疲劳详情: 'Fatigue',
  疲劳度: 'Fatigue',
  情绪详情: 'Mood',
  呼吸详情: 'Breathing',
  血压详情: 'Blood Pressure',
  血糖详情: 'Blood Glucose',
  血脂详情: 'Blood Lipids',
  血红蛋白详情: 'Hemoglobin',
  生命指数详情: 'Life Index',
  肾精详情: 'Kidney Essence',
  肾精: 'Kidney Essence',
  元气详情: 'Yuan Qi',
  元气: 'Yuan Qi',
  心神详情: 'Mind',
  心神: 'Mind',
  睡眠详情: 'Sleep',
  月经经期详情: 'Period',
  排卵周期详情: 'Ovulation',
  生理周期详情: 'Cycle',
  经期预测详情: 'Next Period',
  经期预测: 'Next Period',
  基础体温详情: 'Basal Temperature',
  基础体温: 'Basal Temperature',

  // What a metric is
  '脉搏与心率同源：心跳一次，脉动一次。戒指在指端读到的，就是这一下一下的搏动。':
    'Each heartbeat is one beat of the pulse. These beats are what the ring feels at your finger.',
  '由戒指的压力指数推演，与压力、疲劳同源，并非独立测量，仅供自我觉察，不能替代专业评估。':
    'Derived from the ring’s stress index, like stress and fatigue, and not measured by itself. It is for your own awareness only and does not replace a professional assessment.',
  '由戒指的压力指数推演，看的是身体的紧绷，并非独立测量。心情持续低落时，请与亲友或专业人士谈一谈。':
    'Derived from the ring’s stress index: it shows how tense the body is and is not a measurement of its own. If you keep feeling low, talk to somebody close or to a professional.',
  '由戒指的压力指数推演：身体绷得越久，累得越快。睡一觉之后再看，最能说明问题。':
    'Derived from the ring’s stress index: the longer the body is tense, the sooner it tires. It tells most after a night’s sleep.',
  '由戒指的压力指数推演情绪的起伏：数值越低越平静。它看不出你为什么高兴或难过。':
    'Derived from the ring’s stress index: the lower, the calmer. It cannot see why you are glad or sad.',
  '没有仪器读数的时段，由实测心率按心呼比推算，并非独立传感器实测；运动时会明显偏高。':
    'Where no instrument was read, it is calculated from your measured heart rate and not from a sensor of its own. Exercise lifts it a lot.',
  '血液推动血管壁的力量，早晚各测一次最能看出变化。':
    'How strongly blood presses on its vessels. Measured morning and evening, it shows changes best.',
  '空腹八小时后的血糖，以静脉血复查为准。':
    'Your blood glucose after eight hours without food. Only a blood test is certain.',
  '这里看的是总胆固醇，以空腹静脉血为准。':
    'This is total cholesterol. Only a blood test without breakfast is certain.',
  '血红蛋白携带氧气，男女与地势高低各有不同。':
    'Hemoglobin carries oxygen. It differs between men and women, and with altitude.',
  '精、气、神三者合起来的样子。它从最近一次四诊的结果出发，随戒指读数与十二时辰起落。':
    'Essence, Qi and spirit taken together. It starts from your last examination and moves with the ring’s readings and the hours of the day.',
  '精是身体的底子：睡得够、耗得少，它就慢慢回来。':
    'Essence is what you live on: with enough sleep and little waste it slowly comes back.',
  '气是当下的力气：吃得下、走得动、声音亮，都是气足。':
    'Qi is the strength of now: a good appetite, light steps and a clear voice all show it.',
  '神是心里的光：静得下来，也提得起兴致。':
    'Spirit is the light within: able to be still, and able to be curious.',
  '从入睡到醒来的时长，由戒指整夜的记录得出。':
    'From falling asleep to waking up, as the ring has noted it all night.',
  '曲线是周期的第几天：每次来潮，它从一重新数起。':
    'The curve is the day of your cycle: with each period it starts from one.',
  '由来潮日期推算，排卵大约在下次来潮前十四天。它会随睡眠与心情提前或推后，不能用来避孕。':
    'Calculated from your periods: ovulation is about fourteen days before the next one. Sleep and mood move it, so do not rely on it for contraception.',
  '从一次来潮的第一天，到下一次来潮的前一天。': 'From the first day of a period to the day before the next.',
  '按你近几个周期的长短推算，记录越多越准。':
    'Calculated from your last cycles: the more you note, the better it gets.',
  '清晨醒来、起身之前量的体温。排卵之后会升高半度左右。':
    'Your temperature on waking, before you get up. After ovulation it rises by about half a degree.',

  '12-20 次/分': '12-20 a minute',

  // What was measured
  推演: 'Estimated',
  '近 30 天平均 {value}': 'Average of the last 30 days: {value}',
  '近 30 天没有录入读数': 'No readings entered in the last 30 days',
  '近 30 天有 {n} 天的记录，每日平均最低 {least}，最高 {most}':
    'Readings on {n} of the last 30 days, with daily averages from {least} to {most}',
  '近 30 天有 {n} 天的记录，都是 {value}': 'Readings on {n} of the last 30 days, each {value}',
  这一天没有测量记录: 'No measurements on this day',
  '近 30 天没有测量记录': 'No measurements in the last 30 days',
  '近 7 天平均 {value}': 'Average of the last 7 days: {value}',
  '最初 7 天平均 {value}': 'Average of the first 7 days: {value}',
  '再往前 7 天平均 {value}': 'Average of the 7 days before: {value}',
  还没有可以比较的记录: 'Nothing to compare yet',
  '最近一次是 {time} 的 {value}。': 'Last measured at {time}: {value}.',
  '最近一次是 {date} 的 {value}。': 'Last measured on {date}: {value}.',
  '最近一次是 {m}月{d}日的 {value}。': 'Last measured on {m}/{d}: {value}.',
  '这一天平均 {value}。': 'The average of this day was {value}.',
  '和你近 30 天的平均（{value}）相近。': 'That is close to your average of the last 30 days ({value}).',
  '比你近 30 天的平均（{value}）高。': 'That is above your average of the last 30 days ({value}).',
  '比你近 30 天的平均（{value}）低。': 'That is below your average of the last 30 days ({value}).',
  '{value} 由你的校准值与戒指信号推演，不是实测，请以仪器读数为准。':
    '{value} is estimated from your calibration and the ring’s signals. It was not measured: trust your instrument.',
  今日节点: 'Today So Far',
  今日周期: 'Today in Your Cycle',
  '你的气质是「{type}」，属{own}；这一项看的是{organ}，属{element}。':
    'Your temperament is {type}, which belongs to {own}. This metric looks at {organ}, which belongs to {element}.',
  '它正是你的主场：好的时候格外好，累了也最先在这里看出来。':
    'This is your home ground: at its best when you are well, and the first to show when you are tired.',
  '它好了，你的底气就足，值得放在最前面照看。':
    'When it does well, you stand firm. It deserves your care first of all.',
  '你天生会养它，只是别给得太多，把自己掏空。':
    'You nourish it by nature; just don’t give so much that you run dry yourself.',
  '你用力过头时，它先吃亏，凡事留三分余地。':
    'When you overdo things, it suffers first. Leave some room in everything.',
  '它一偏盛，你就容易觉得累，先让它平下来。': 'When it runs high, you tire easily. Calm it first.',

  // What to do about a value
  '先靠边停车，打开双闪。': 'Pull over first, and put on your hazard lights.',
  '男性要查一次铁蛋白，看是不是缺铁；女性算正常':
    'Men: have your ferritin tested, to see if you lack iron. For women this is normal',
  '坐下或躺下，现在就请人陪你去急诊；头晕、胸闷或站不住，马上打 120':
    'Sit or lie down, and have somebody take you to an emergency department now; if you are dizzy, your chest is tight or you cannot stand, call an ambulance',
  '头晕、没力气就去查心电图；常年锻炼又没有不舒服，不要紧':
    'If you are dizzy or weak, have an ECG; if you train regularly and feel well, it is nothing to worry about',
  '坐下歇十分钟再测一次，仍在 120 以上今天就去查心电图；头晕、胸闷或喘，马上打 120':
    'Sit down for ten minutes and measure again; if it is still above 120, have an ECG today. If you are dizzy, short of breath or your chest is tight, call an ambulance',
  '现在就带孩子去急诊；叫不醒、嘴唇发紫或抽搐，马上打 120':
    'Take the child to an emergency department now; if they cannot be woken, have blue lips or a seizure, call an ambulance',
  '让孩子安静坐五分钟再测一次，仍是这样今天就去看儿科；喘不上气或没精神，马上去急诊':
    'Let the child sit quietly for five minutes and measure again; if it is still so, see a pediatrician today. If they struggle for breath or are listless, go to an emergency department at once',
  '坐直，马上打 120；等的时候把手捂暖，再测一次':
    'Sit upright and call an ambulance now; while you wait, warm your hands and measure again',
  '坐直、把手捂暖，马上再测一次；仍低于 90% 或喘不上气，立刻打 120':
    'Sit upright, warm your hands and measure again right away; if it stays below 90% or you are short of breath, call an ambulance',
  '把手捂暖再测一次，仍低于 93% 今天就去医院，喘不上气马上打 120；慢阻肺的人照医生定的数':
    'Warm your hands and measure again; if it stays below 93%, go to a hospital today, and if you are short of breath, call an ambulance. With COPD, go by the number your doctor has set',
  '把手捂暖再测一次，仍低于 95% 今天就联系产科；喘不上气马上打 120':
    'Warm your hands and measure again; if it stays below 95%, call your maternity clinic today. If you are short of breath, call an ambulance',
  '把手捂暖，用体温计量腋下；腋下也低于 35℃，马上去医院':
    'Warm your hands and use a thermometer under the arm; if that is below 35℃ too, go to a hospital at once',
  '用体温计再量一次，小口喝温水、躺下休息；烧过三天去看医生，喘、抽搐或说胡话马上去急诊':
    'Measure again with a thermometer, sip warm water and lie down; see a doctor if it lasts longer than three days. If you are short of breath, confused or have a seizure, go to an emergency department at once',
  '用体温计再量一次，仍在 40℃ 以上现在就去急诊；迷糊、抽搐或脖子发硬，马上打 120':
    'Measure again with a thermometer; if it is still 40℃ or more, go to an emergency department now. With confusion, a seizure or a stiff neck, call an ambulance',
  '过一小时用体温计再量一次；到了 38℃，不等天亮就去急诊':
    'Measure again in an hour with a thermometer; at 38℃ go to an emergency department, day or night',
  '现在就去急诊，告诉医生你的病和在用的药；别等，也别先吃退烧药':
    'Go to an emergency department now, and tell them your illness and your medicines; do not wait, and do not take anything for the fever first',
  '减一层衣服，过半小时用体温计再量一次；不吃奶或没精神，今天就去看儿科':
    'Take off a layer of clothes and measure again in half an hour with a thermometer; if the baby will not drink or is listless, see a pediatrician today',
  '不到三个月的宝宝现在就去急诊，大一些的今天就看儿科；叫不醒、不吃奶或抽搐，马上打 120':
    'With a baby under three months, go to an emergency department now; with an older one, see a pediatrician today. If they cannot be woken, will not drink or have a seizure, call an ambulance',
  '让孩子小口喝水、多睡，四小时后用体温计再量；没精神或不肯喝水，今天就看儿科':
    'Let the child sip water and sleep, and measure again in four hours with a thermometer; if they are listless or will not drink, see a pediatrician today',
  '用体温计再量一次，躺下休息；到了 38℃ 就打电话给产科':
    'Measure again with a thermometer, and lie down; at 38℃ call your maternity clinic',
  '现在就打电话给产科，别自己吃药；肚子疼、出血或浑身发抖，马上去急诊':
    'Call your maternity clinic now, and take no medicine by yourself; if your belly hurts, you bleed or shiver, go to an emergency department at once',
  '马上打 120；守在旁边别让人睡过去，呼吸一停就做胸外按压':
    'Call an ambulance now; stay beside them and keep them awake, and if they stop breathing, begin chest compressions',
  '坐起来再数满一分钟；人发困、叫不醒，马上打 120':
    'Sit up and count again for a full minute; if the person is drowsy or cannot be woken, call an ambulance',
  '坐直歇五分钟再数满一分钟，仍在 25 次以上现在就去急诊；胸痛或嘴唇发紫，马上打 120':
    'Sit upright for five minutes and count again for a full minute; if it is still 25 or more, go to an emergency department now. With chest pain or blue lips, call an ambulance',
  '坐直，马上打 120；松开衣领，别躺平，也别走动':
    'Sit upright and call an ambulance now; loosen your collar, do not lie flat and do not walk about',
  '现在就去急诊；头晕、胸闷或喘，马上打 120。坐下慢慢呼气，先别喝咖啡和酒':
    'Go to an emergency department now; if you are dizzy, short of breath or your chest is tight, call an ambulance. Sit down and breathe out slowly, with no coffee or alcohol',
  '现在就去医院，人迷糊就打 120。换上干衣服，裹好被子，喝点热的，别搓手脚':
    'Go to a hospital now, and call an ambulance if somebody is confused. Put on dry clothes, wrap up warm and have a hot drink; do not rub hands or feet',
  '现在就去急诊；迷糊、抽搐或叫不醒，马上打 120。脱掉一层衣服，用温水擦身':
    'Go to an emergency department now; if somebody is confused, has a seizure or cannot be woken, call an ambulance. Take off a layer of clothes and sponge the body with lukewarm water',
  '现在就去急诊；头疼、眼花、胸口疼或手脚麻，马上打 120。别自己开车，也别多吃降压药':
    'Go to an emergency department now; with a headache, blurred sight, chest pain or numb limbs, call an ambulance. Do not drive yourself, and take no extra blood pressure medicine',
  '心脏会乱跳，现在就去急诊；心慌、没力气，马上打 120':
    'The heart may lose its rhythm: go to an emergency department now; if your heart races or you feel weak, call an ambulance',
  '心脏会乱跳，现在就去急诊；心慌、没力气，马上打 120。香蕉、橙汁和低钠盐都别碰':
    'The heart may lose its rhythm: go to an emergency department now; if your heart races or you feel weak, call an ambulance. No bananas, no orange juice, no salt substitute',
  '会自己出血，今天就去急诊；头疼、黑便或血止不住，马上打 120。布洛芬和阿司匹林都别吃':
    'You may bleed without a wound: go to an emergency department today; with a headache, black stool or bleeding that does not stop, call an ambulance. Take no ibuprofen and no aspirin',
  '躺下，把脚垫高，马上打 120；先别吃降压药':
    'Lie down with your feet raised and call an ambulance now; do not take your blood pressure medicine for the moment',
  '一周平均到了 135/85，就带着记录去看心内科；药别自己加减':
    'With an average of 135/85 over a week, take the readings to a cardiologist; do not change your medicines by yourself',
  '每周量一次，少盐、早睡': 'Measure once a week, with less salt and early nights',
  '早晚各量两次，连量七天；平均到了 135/85，就带着记录去看心内科':
    'Measure twice every morning and evening for seven days; if the average reaches 135/85, take your notes to a cardiologist',
  '静坐五分钟再量一次，仍是这样这周就去看心内科；药别自己加':
    'Sit still for five minutes and measure again; if it is still so, see a cardiologist this week. Do not raise your medicine by yourself',
  '过几天让孩子静坐后再量两次，仍是这样就去看儿科':
    'Measure twice more on other days after the child has sat quietly; if it is still so, see a pediatrician',
  '在家也常量一量，记下来带去产检': 'Measure at home too, and take your notes to your check-ups',
  '歇五分钟再量一次，明天接着量，到了 140/90 当天就打电话给产科':
    'Rest for five minutes and measure again, and go on tomorrow; call your maternity clinic the same day it reaches 140/90',
  '今天就打电话给产科，请医生看；头疼、眼花、上腹疼或喘，马上去急诊':
    'Call your maternity clinic today and ask to be seen; with a headache, blurred sight, pain in the upper belly or shortness of breath, go to an emergency department at once',
  '现在就去有产科的急诊，别等复测；头疼得厉害、眼花或抽搐，马上打 120':
    'Go to an emergency department with a maternity ward now, without measuring again first; with a bad headache, blurred sight or a seizure, call an ambulance',
  '现在就去急诊，可能要输血；喘、胸口疼或在流血，马上打 120':
    'Go to an emergency department now: you may need blood. If you are short of breath, your chest hurts or you bleed, call an ambulance',
  '今天就去医院查血；头晕、心慌、黑便或在流血，马上去急诊':
    'Go to a hospital for a blood test today; if you are dizzy, your heart races, your stool is black or you bleed, go to an emergency department at once',
  '这周去医院，查出为什么贫血；光靠吃补不回来':
    'See a doctor this week to find out why you are anemic; food alone will not mend it',
  '查一次铁蛋白，看是不是缺铁': 'Have your ferritin tested, to see if you lack iron',
  '下个月再查一次血常规；抽烟和住在高原也会高':
    'Have another blood count next month; smoking and living at altitude raise it too',
  '今天就去看血液科；头疼、眼花、手脚麻或胸痛，马上打 120':
    'See a hematologist today; with a headache, blurred sight, numb limbs or chest pain, call an ambulance',
  '今天就打电话给产科，问怎么补铁、要不要住院；头晕、心慌或出血，马上去急诊':
    'Call your maternity clinic today and ask how to treat it; if you are dizzy, your heart races or you bleed, go to an emergency department at once',
  这周就问产检医生怎么补铁: 'Ask your maternity clinic this week how to take iron',
  '马上喝半杯糖水或果汁，十五分钟后再测；人迷糊、咽不下就别喂，立刻打 120':
    'Drink half a glass of juice or sugar water now, and measure again in fifteen minutes; if somebody is confused or cannot swallow, give them nothing and call an ambulance',
  '换一天早上空腹再测一次，两次都高就去看医生':
    'Measure again on another morning before breakfast; see a doctor if both are high',
  '明早空腹再测一次，仍到 7.0 这周就去内分泌科；饭后测的另算':
    'Measure again tomorrow before breakfast; if it is still 7.0 mmol/L (126 mg/dL) or more, see an endocrinologist this week. After meals, other limits apply',
  '明天就去内分泌科；口渴、尿多又变瘦，或者恶心、发困，今天就去急诊':
    'See an endocrinologist tomorrow; if you are very thirsty, urinate a lot and are losing weight, or feel sick or drowsy, go to an emergency department today',
  '现在就去急诊，路上小口喝白水，别运动，胰岛素别自己加量；恶心、喘或人发困，马上打 120':
    'Go to an emergency department now; sip water on the way, do not exercise, and do not raise your insulin by yourself. If you feel sick, drowsy or short of breath, call an ambulance',
  '今天就带孩子去医院查血糖和酮体；呕吐、喘或发困，马上打 120':
    'Take the child to a hospital today to have sugar and ketones tested; if they vomit, breathe hard or are drowsy, call an ambulance',
  '这两天就问产检医生，要不要查糖耐量；饭后测的另算':
    'Ask your maternity clinic within two days whether you need a glucose tolerance test; after meals, other limits apply',
  '今天就打电话给产科；恶心、喘或胎动变少，马上去急诊':
    'Call your maternity clinic today; if you feel sick, are short of breath or the baby moves less, go to an emergency department at once',
  '下次看医生时带上报告，查一查甲状腺和肝':
    'Take the report along when you next see a doctor, and have your thyroid and liver checked',
  '带着报告去看心内科，问要不要用药': 'Take the report to a cardiologist and ask whether you need medicine',
  '下次产检带上报告；怀孕时血脂会升，产后三个月再查一次':
    'Take the report to your next check-up; blood fats rise in pregnancy, so have them tested again three months after the birth',
  '先停酒、少油，四周后空腹复查，再带着报告看医生':
    'No alcohol and little fat for now; have another test before breakfast in four weeks, and take it to a doctor',
  '这周就去看医生，先停酒、少油；肚子疼得厉害，马上去急诊':
    'See a doctor this week, with no alcohol and little fat until then; if your belly hurts badly, go to an emergency department at once',
  '今天就去医院，先别喝酒、别吃油；肚子疼得厉害，马上打 120':
    'Go to a hospital today, with no alcohol and no fat until then; if your belly hurts badly, call an ambulance',
  '别抽烟、少油炸，三个月后空腹复查':
    'No smoking and little fried food, and another blood test in three months',
  '这周就去看心内科；父母、兄弟姐妹和孩子也查一次血脂':
    'See a cardiologist this week, and have your parents, siblings and children tested too',
  '饭后走 15 分钟，明早空腹再测一次':
    'Walk for 15 minutes after meals, and measure again tomorrow before breakfast',
  '这周就去内分泌科，查糖化血红蛋白；口渴、尿多又变瘦，或者恶心、发困，今天就去急诊':
    'See an endocrinologist this week and have your HbA1c tested; if you are very thirsty, urinate a lot and are losing weight, or feel sick or drowsy, go to an emergency department today',
  '换一天早上空腹再测一次；饭后测的算正常':
    'Measure again on another morning before breakfast; after a meal this is normal',
  '明早空腹再测一次，到了 7.0 就去看医生':
    'Measure again tomorrow before breakfast; if it is 7.0 mmol/L (126 mg/dL) or more, see a doctor',
  '带着报告去看心内科：血管堵过的人要降到 1.8 以下':
    'Take the report to a cardiologist: if you have had a blocked artery, it should be below 1.8 mmol/L (70 mg/dL)',
  餐后血糖: 'Blood glucose after a meal',
  糖化血红蛋白: 'HbA1c',
  血钾: 'Potassium',
  血小板: 'Platelets',
  '下次产检带上记录：孕期饭后两小时最好低于 6.7':
    'Take your readings to the next prenatal visit: while you are expecting, below 6.7 mmol/L (120 mg/dL) two hours after a meal is best',
  '这两天就问产检医生，要不要查糖耐量':
    'Ask your prenatal doctor within two days whether you need a glucose tolerance test',
  '空腹测的，这两天就问产检医生；饭后测的算正常':
    'If it was before breakfast, ask your prenatal doctor within two days; after a meal this is normal',
  '糖前期，少甜的、多走动，三个月后再查':
    'This is prediabetes: fewer sweets, more walking, and another test in three months',
  '达到糖尿病的标准，去内分泌科': 'This is within the range of diabetes: see an endocrinologist',
  '多喝水，少喝啤酒': 'Drink plenty of water and little beer',
  '多喝水，啤酒和内脏先停': 'Drink plenty of water, and leave out beer and organ meats for now',
  去风湿科谈谈要不要用药: 'Ask a rheumatologist whether you need medicine',
  '两三天内复查，吃利尿药的人今天就问医生':
    'Have it tested again within three days; if you take water pills, ask your doctor today',
  '香蕉、橙汁和低钠盐先停，明天就复查':
    'Leave out bananas, orange juice and low-sodium salt for now, and have it tested again tomorrow',
  '容易出血，明天就去血液科，止疼药先停':
    'You may bleed easily: see a hematologist tomorrow, and take no painkillers until then',
  '一两周内复查，看看血液科': 'Have it tested again within two weeks, and see a hematologist',
  一个月后复查: 'Have it tested again in a month',
  '带着报告去看医生：有糖尿病、满四十岁的人要降到 1.8 以下':
    'Take the report to a doctor: with diabetes, from the age of forty on, it should be below 1.8 mmol/L (70 mg/dL)',
  '这个读数不能放着：今天再测一次，仍是这样马上去急诊；自己测不了就去医院复查':
    'This reading must not wait: measure again today, and if it is still so, go to an emergency department at once. If you cannot measure it yourself, have it done at a hospital',
  '少盐、规律作息，保持下去': 'Low salt and regular hours: keep it up',
  '起身放慢一些，适量饮水，若伴头晕请就医': 'Get up slowly and drink enough; see a doctor if you feel dizzy',
  '心神安定，继续保持': 'Your mind is at ease: keep it so',
  '闭目静坐十分钟，把呼气放长': 'Sit with closed eyes for ten minutes and breathe out slowly',
  '放下手边的事，按揉内关穴三分钟': 'Put your work aside and press Neiguan (PC6) for three minutes',
  保持匀长的腹式呼吸: 'Keep breathing evenly into your belly',
  '坐下缓缓呼气，五分钟后再测；若伴胸闷请就医':
    'Sit down, breathe out slowly and measure again in five minutes; see a doctor if your chest feels tight',
  保持清淡饮食与规律运动: 'Keep to light food and regular exercise',
  '少油腻与甜食，三个月后空腹复查': 'Less fat and sugar, and another blood test in three months',
  '饮食均衡，继续保持': 'Keep to your balanced diet',
  '三餐定时，饭后散步': 'Regular meals, and a walk after them',
  '坐下歇五分钟再测一次，仍是这样请马上去急诊；若胸痛、气喘、肢体麻木、说不清话或神志不清，立即拨打 120':
    'Sit down for five minutes and measure again; if it is still so, go to an emergency department at once. With chest pain, shortness of breath, numb limbs, slurred speech or confusion, call an ambulance immediately',
  '保持规律作息与适量步行，心率会更从容': 'Regular hours and walks make a calm heart',
  '先坐下静息五分钟，缓缓呼气，再测一次': 'Sit still for five minutes, breathe out slowly, and measure again',
  '暖手后戴紧戒指再测，若持续低于 93% 请及时就医':
    'Warm your hands, fit the ring well and measure again; see a doctor promptly if it stays below 93%',
  '常开窗通风，每日做几次深长的腹式呼吸': 'Air your rooms, and breathe deeply a few times a day',
  '今晚早些休息，少饮浓茶与酒': 'Go to bed early tonight, and go easy on strong tea and alcohol',
  '保持当下的节奏，动静相宜': 'Keep your rhythm of movement and rest',
  读数偏高时请静坐后再测一次: 'If it reads high, sit still and measure again',
  '注意手足保暖，饮温水': 'Keep hands and feet warm, and drink warm water',
  '冷暖适宜，随时增减衣物': 'Dress for the temperature around you',
  '小口喝温水、注意休息，持续发热请就医': 'Drink warm water and rest; see a doctor if the fever stays',
  '睡前一小时放下手机，困了就上床':
    'Put the phone away an hour before bed, and go to bed as soon as you are sleepy',
  '子时之前入睡，养足肝胆': 'Fall asleep before 11 PM: it does your liver good',
  '晨起到户外走走，让身体醒过来': 'A walk outside in the morning wakes the body',

  // The old books
  '《素问·灵兰秘典论》': 'Sùwèn · Línglán Mìdiǎn Lùn',
  '《素问·脉要精微论》': 'Sùwèn · Màiyào Jīngwēi Lùn',
  '《素问·平人气象论》': 'Sùwèn · Píngrén Qìxiàng Lùn',
  '《灵枢·本神》': 'Língshū · Běnshén',
  '《素问·五脏生成》': 'Sùwèn · Wǔzàng Shēngchéng',
  '《素问·经脉别论》': 'Sùwèn · Jīngmài Biélùn',
  '《素问·举痛论》': 'Sùwèn · Jǔtòng Lùn',
  '《素问·上古天真论》': 'Sùwèn · Shànggǔ Tiānzhēn Lùn',
  '《素问·宣明五气》': 'Sùwèn · Xuānmíng Wǔqì',
  '《素问·生气通天论》': 'Sùwèn · Shēngqì Tōngtiān Lùn',
  '《素问·调经论》': 'Sùwèn · Tiáojīng Lùn',
  '《灵枢·口问》': 'Língshū · Kǒuwèn',
  '《素问·奇病论》': 'Sùwèn · Qíbìng Lùn',
  '《灵枢·决气》': 'Língshū · Juéqì',
  '《素问·金匮真言论》': 'Sùwèn · Jīnguì Zhēnyán Lùn',
  '《素问·六节藏象论》': 'Sùwèn · Liùjié Zàngxiàng Lùn',
  '《素问·移精变气论》': 'Sùwèn · Yíjīng Biànqì Lùn',
  '《素问·八正神明论》': 'Sùwèn · Bāzhèng Shénmíng Lùn',
  '「心者，君主之官也，神明出焉。」心安，周身才有主。':
    '“The heart is the ruler, from whom clarity comes.” When it is at ease, the whole body is in order.',
  '「夫脉者，血之府也。」血行其中，缓急皆有所应。':
    '“The vessels are the house of the blood.” Slow or quick, they answer to all that happens.',
  '「人一呼脉再动，一吸脉亦再动。」古人以呼吸数脉，一息四至为平。':
    '“Two beats as one breathes out, two as one breathes in.” So the pulse was counted by the breath: four beats were even.',
  '「心藏脉，脉舍神。」脉动从容，神亦安宁。':
    '“The heart keeps the vessels, and the vessels house the spirit.” An easy beat is an easy mind.',
  '「诸气者，皆属于肺。」一呼一吸，主一身之气。':
    '“All Qi belongs to the lungs.” Each breath governs the Qi of the whole body.',
  '「肺朝百脉，输精于皮毛。」气足，血才能把养分送到末梢。':
    '“The lungs receive all vessels and nourish skin and hair.” With enough Qi, blood brings nourishment to the fingertips.',
  '「肝者，将军之官，谋虑出焉。」思虑过多，肝气先紧。':
    '“The liver is the general, from whom plans come.” Too many plans tighten it first.',
  '「怒则气上，喜则气缓，悲则气消，恐则气下……思则气结。」情绪一动，气就跟着走。':
    '“Anger makes Qi rise, joy slackens it, grief scatters it, fear makes it sink, thought knots it.” When feelings stir, Qi follows.',
  '「恬惔虚无，真气从之，精神内守，病安从来。」把心收回来，身体自会修复。':
    '“Calm and content, true Qi follows; with the spirit kept within, how should illness come?” Come back to yourself, and the body mends.',
  '「久视伤血，久卧伤气，久坐伤肉，久立伤骨，久行伤筋。」换一换姿势，就是休息。':
    '“Looking, lying, sitting, standing or walking for too long does harm.” To change your posture is to rest.',
  '「劳则气耗。」累了，先把气养回来。': '“Overwork uses up Qi.” When you are tired, restore it first.',
  '「阴平阳秘，精神乃治。」动静相当，精神才足。':
    '“When Yin is even and Yang is firm, the spirit is in order.” Rest and movement in balance make you lively.',
  '「阳气者，若天与日。」身上的温热，靠阳气来守。':
    '“Yang is like the sun in the sky.” It keeps the warmth of the body.',
  '「阳虚则外寒，阴虚则内热。」冷热是阴阳在身上的样子。':
    '“When Yang is deficient there is cold outside; when Yin is deficient, heat inside.” Cold and heat show how the two stand.',
  '「阳气尽，阴气盛，则目瞑；阴气尽而阳气盛，则寤矣。」入夜收阳，天明自醒。':
    '“When Yang ends and Yin is full, the eyes close; when Yin ends and Yang is full, one wakes.” Wind down at night, and the morning wakes you.',
  '「人卧血归于肝。」夜里睡得沉，白天才有血可用。':
    '“When people lie down, blood returns to the liver.” Deep sleep is what the day draws on.',
  '「血气不和，百病乃变化而生。」气血平顺，是根本。':
    '“When blood and Qi are not in harmony, all illnesses arise.” Their even flow is the root of health.',
  '「脾胃者，仓廪之官，五味出焉。」吃进去的，先经脾胃化成气血。':
    '“Spleen and stomach keep the granary.” What you eat first becomes Qi and blood there.',
  '「肥者令人内热，甘者令人中满。」甜腻吃多了，气机先滞。':
    '“Fat brings heat within, sweetness brings fullness.” Too much of both first slows the flow of Qi.',
  '「中焦受气取汁，变化而赤，是谓血。」好好吃饭，是在养血。':
    '“What the middle takes from food and turns red is called blood.” To eat well is to nourish it.',
  '「熏肤、充身、泽毛，若雾露之溉，是谓气。」气足的人，皮肤也有光泽。':
    '“What warms the skin and fills the body like mist and dew is called Qi.” Those who have enough of it glow.',
  '「夫精者，身之本也。」精是底子，藏得住才用得久。':
    '“Essence is the root of the body.” What is kept well lasts long.',
  '「肾者，主蛰，封藏之本，精之处也。」少熬夜，就是在养精。':
    '“The kidneys are the root of storing, where essence dwells.” Each early night feeds it.',
  '「得神者昌，失神者亡。」眼里有神，是身体最好的消息。':
    '“Who has spirit thrives; who loses it perishes.” A light in the eyes is the best news of a body.',
  '「食饮有节，起居有常，不妄作劳，故能形与神俱。」平常日子过得有规律，指数自会往上走。':
    '“Measured meals, regular hours and no needless toil keep body and spirit together.” Ordinary days, well lived, lift the index.',
  '「任脉通，太冲脉盛，月事以时下。」冲任和顺，来去有时。':
    '“When the channels are open and full, the period comes in its time.”',
  '「月始生，则血气始精，卫气始行。」身体的盈亏，与月亮同一个节拍。':
    '“As the moon begins to grow, blood and Qi begin to gather, and defensive Qi begins to move.” The body waxes and wanes in the same measure.',

  // The cycle
  按记录推算: 'From your notes',
  偏短: 'Short',
  偏长: 'Long',
  '连续三个周期都短于 21 天时，请找妇科医生看一看':
    'See a gynecologist if three cycles in a row are shorter than 21 days',
  '连续三个周期都长于 35 天时，请找妇科医生看一看':
    'See a gynecologist if three cycles in a row are longer than 35 days',
  '3-7 天': '3-7 days',
  '21-35 天': '21-35 days',
  '第 {n} 天': 'Day {n}',
  行经期: 'period',
  卵泡期: 'follicular phase',
  排卵期: 'ovulation',
  黄体期: 'luteal phase',
  还没有记录: 'Nothing noted yet',
  '记下来潮的日子，这里就会有推算': 'Note when your periods begin, and predictions appear here',
  '记录还少，先按你的习惯推算': 'Few notes so far: calculated from your usual cycle',
  '平均周期 {cycle} 天，经期 {period} 天': 'On average {cycle} days a cycle and {period} days a period',
  '这一天是周期第 {n} 天，{phase}。': 'This is day {n} of your cycle ({phase}).',
  '排卵大约在 {day}，易孕期从 {from} 到 {to}。':
    'Ovulation is around {day}, and the fertile days are from {from} to {to}.',
  '下次来潮大约在 {day}。': 'Your next period is expected around {day}.',
  '{day}来潮，距上次 {n} 天': 'Period on {day}, {n} days after the last',
  '{day}来潮': 'Period on {day}',
  '今天是周期第 {n} 天，{phase}': 'Today is day {n} of your cycle ({phase})',
  '预计 {n} 天后来潮': 'your next period is expected in {n} days',
  '比预计晚了 {n} 天': 'your period is {n} days later than expected',
  '{place}；{next}。': '{place}; {next}.',

  // By the day
  '当日只有 {n} 个时段的读数，还看不出昼夜节律。':
    ' Hours of this day with readings: {n}. That is too few to tell a rhythm.',
  中等: 'Medium',
  轻度: 'Mild',
  中度: 'Moderate',
  重度: 'Severe',
  重度疲劳: 'Exhausted',
  压力分析: 'Stress in Words',
  压力分布: 'Hours by Stress',
  压力分布趋势分析: 'Stress Over Time',
  '全天平均压力 {avg} 分，处于「{level}」区间；峰值出现在 {peak}:00 前后（{max} 分），低谷出现在 {low}:00 前后（{min} 分）。全天以「{dominant}」档位为主（占 {pct}%）。':
    'The day’s average stress was {avg} ({level}), with a peak of {max} around {peak}:00 and a low of {min} around {low}:00. Most of the day was “{dominant}” ({pct}%).',
  '全天压力处于放松区间，身心储备良好，可保持当下的生活节奏与作息规律。':
    ' You were relaxed all day and have reserves: keep your rhythm.',
  '全天压力总体处于正常区间，张弛有度；注意午后高峰时段适当起身活动、做几次深呼吸。':
    ' Stress was normal on the whole. At the afternoon’s peak, get up and take a few deep breaths.',
  '全天中等压力占比较高，交感神经持续偏兴奋；建议安排 10 分钟正念呼吸或舒缓拉伸，避免咖啡因午后摄入。':
    ' Much of the day was rather tense, and your sympathetic nervous system stayed active. Take ten minutes for quiet breathing or stretching, and skip caffeine in the afternoon.',
  '偏高压力时段较多，身体长期处于应激状态会影响睡眠与免疫；建议减少连续工作时长，睡前做放松训练，必要时给自己安排半天休整。':
    ' Stress was high for many hours, and in the long run that costs sleep and resistance. Work in shorter stretches, relax before bed, and take half a day off if you need it.',
  焦虑分布趋势分析: 'Anxiety Over Time',
  最高焦虑: 'Highest',
  最低焦虑: 'Lowest',
  焦虑分析: 'Anxiety in Words',
  '全天平均焦虑 {avg} 分，处于「{level}」区间；峰值出现在 {peak}:00 前后（{max} 分），低谷出现在 {low}:00 前后（{min} 分）。全天以「{dominant}」档位为主（占 {pct}%）。':
    'The day’s average anxiety was {avg} ({level}), with a peak of {max} around {peak}:00 and a low of {min} around {low}:00. Most of the day was “{dominant}” ({pct}%).',
  '全天焦虑水平总体处于正常区间，心境平稳；保持规律作息与适度运动，有助于维持这份松弛感。':
    ' It was normal on the whole, and your mind was steady. Regular hours and some exercise keep it that way.',
  '全天轻度焦虑占比较高，可能有些许紧张与挂虑；建议工作间隙做几次腹式呼吸，睡前远离屏幕、听舒缓音乐放松心神。':
    ' Much of the day was slightly anxious. Breathe into your belly between tasks, and end the day with calm music instead of a screen.',
  '全天中度焦虑时段较多，持续的心神紧绷会消耗精力、影响睡眠；建议拆分任务降低压力感，午后安排片刻冥想或散步，必要时与亲友倾诉。':
    ' Many hours were anxious, which costs strength and sleep. Split your tasks, take a walk or meditate after noon, and talk to somebody close.',
  '全天重度焦虑时段偏多，身心长期处于高唤醒状态；建议明显放缓节奏、减少刺激性信息摄入，坚持深呼吸与正念练习，若持续多日未缓解，建议寻求专业心理支持。':
    ' Many hours were very anxious. Slow down, take a break from upsetting news, keep up deep breathing, and seek professional help if it doesn’t ease within days.',
  抑郁分布趋势分析: 'Depression Over Time',
  最高抑郁: 'Highest',
  最低抑郁: 'Lowest',
  抑郁分析: 'Depression in Words',
  '全天平均抑郁 {avg} 分，处于「{level}」区间；峰值出现在 {peak}:00 前后（{max} 分），低谷出现在 {low}:00 前后（{min} 分）。全天以「{dominant}」档位为主（占 {pct}%）。':
    'The day’s average depression score was {avg} ({level}), with a peak of {max} around {peak}:00 and a low of {min} around {low}:00. Most of the day was “{dominant}” ({pct}%).',
  '全天抑郁水平总体处于正常区间，心境明朗；保持规律作息、适度社交与运动，让好心情延续。':
    ' It was normal on the whole, and your mood was bright. Regular hours, company and exercise keep it so.',
  '全天轻度抑郁占比较高，可能有短暂的情绪低沉；建议晨间晒 10 分钟太阳、做喜欢的小事，睡前写三件今日值得感恩的事。':
    ' You may have felt a little low at times. Ten minutes of morning sun, something small that you like, and three good things noted before bed can help.',
  '全天中度抑郁时段较多，持续的情绪低沉会消耗心力；建议主动约亲友小聚、进行轻量运动唤醒身体，午后避免独处过久。':
    ' Many hours were low, and that costs strength. Meet somebody close, move lightly, and do not stay alone all afternoon.',
  '全天重度抑郁时段偏多，若情绪低沉、兴趣减退持续两周以上，请务必寻求亲友陪伴或专业心理支持，你并不孤单。':
    ' Many hours were very low. If low mood and loss of interest last for two weeks, please turn to somebody close or to a professional. You are not alone.',
  疲劳分布趋势分析: 'Fatigue Over Time',
  最高疲劳: 'Highest',
  最低疲劳: 'Lowest',
  疲劳分析: 'Fatigue in Words',
  '全天平均疲劳度 {avg} 分，处于「{level}」区间；峰值出现在 {peak}:00 前后（{max} 分，日间累积），低谷出现在 {low}:00 前后（{min} 分，睡眠恢复期）。全天以「{dominant}」档位为主（占 {pct}%）。':
    'The day’s average fatigue was {avg} ({level}), with a peak of {max} around {peak}:00 as the day added up and a low of {min} around {low}:00 as sleep restored you. Most of the day was “{dominant}” ({pct}%).',
  '全天疲劳度总体处于轻松区间，精力储备充足；保持规律作息与适度运动，张弛有度是长久之道。':
    ' You were fresh on the whole and have reserves. Regular hours and some exercise keep it that way.',
  '全天疲劳度以正常档为主，午后与晚间的适度困倦属生理节律；建议午间小憩 15-20 分钟，工作间隙起身活动，为下午充电。':
    ' It was mostly normal: some tiredness after noon and in the evening belongs to the day. A nap of 15-20 minutes and some steps between tasks help.',
  '全天中度疲劳时段较多，身体持续处于高消耗状态；建议拆分任务、减少熬夜，晚间提前 1 小时远离屏幕，给身心充分修复时间。':
    ' Many hours were tiring. Split your tasks, go to bed on time, and leave screens an hour earlier.',
  '全天重度疲劳时段偏多，精力已明显透支；请务必放慢节奏、保证 7-8 小时睡眠，若持续多日未缓解，建议就医排查贫血、甲状腺等潜在因素。':
    ' You are exhausted. Slow down and sleep 7-8 hours; if it does not ease within days, ask a doctor to look for causes such as anemia or the thyroid.',

  偏低水平: 'Below the normal range',
  偏高水平: 'Above the normal range',
  偏快水平: 'Faster than normal',
  偏慢水平: 'Slower than normal',
  偏缓水平: 'Slower than normal',
  '正常范围（{range}）': 'Normal range ({range})',
  '正常范围（95-100%）': 'Normal range (95-100%)',
  '正常范围（60-100 次/分）': 'Normal range (60-100 bpm)',
  '正常范围（睡着时可低到 50 次/分）': 'Normal range (down to 50 bpm asleep)',
  '60-100 bpm，睡着时可低到 50': '60-100 bpm, down to 50 asleep',
  '正常范围（12-20 次/分）': 'Normal range (12-20 breaths per minute)',
  '正常范围（空腹 3.9-6.1 mmol/L）': 'Normal range (fasting 3.9-6.1 mmol/L)',
  '理想范围（<5.2 mmol/L）': 'Ideal range (<5.2 mmol/L)',
  边缘升高水平: 'Slightly raised',

  体温分布趋势分析: 'Temperature Over Time',
  体温分析: 'Temperature in Words',
  '全天平均体温 {avg}°{unit}，处于{rangeLabel}；最低出现在 {low}:00 前后（{min}°{unit}），最高出现在 {peak}:00 前后（{max}°{unit}）。':
    'The day’s average temperature was {avg}°{unit}. {rangeLabel}. Lowest around {low}:00 ({min}°{unit}), highest around {peak}:00 ({max}°{unit}).',
  '全天平均体温已达发热水平，请多饮水、休息并及时就医排查原因。':
    ' That is a fever: drink a lot, rest, and see a doctor promptly to find the cause.',
  '全天平均体温偏高，可能存在低热；注意补充水分、避免劳累，持续偏高建议就医检查。':
    ' That is rather high and may be a slight fever. Drink enough, take it easy, and see a doctor if it stays.',
  '全天平均体温正常，但峰值偏高；留意午后是否有运动、环境过热或应激因素，必要时复测确认。':
    ' The average is normal, but the peak was high. Exercise, a hot room or stress may be behind it; measure again if in doubt.',
  '体温昼夜节律稳定（清晨最低、午后至傍晚最高），是自主神经调节良好的表现，继续保持规律作息。':
    ' It follows day and night steadily, lowest in the early morning and highest toward evening. Keep your regular hours.',
  血氧分布趋势分析: 'Blood Oxygen Over Time',
  血氧分析: 'Blood Oxygen in Words',
  '全天平均血氧 {avg}%，处于{rangeLabel}；最低 {min}%（{low}:00 前后），最高 {max}%（{peak}:00 前后）。':
    'The day’s average blood oxygen was {avg}%. {rangeLabel}. Lowest {min}% (around {low}:00), highest {max}% (around {peak}:00).',
  '全天存在明显低血氧时段（<94%），建议关注呼吸状态并及时就医评估，排查呼吸道或睡眠呼吸问题。':
    ' At times it was clearly low (below 94%). Watch your breathing and see a doctor promptly, to rule out a problem of the airways or of breathing in sleep.',
  '夜间血氧略低于 95%，睡眠期轻度回落多属正常；若伴随打鼾、晨起口干或白天嗜睡，建议关注睡眠呼吸质量。':
    ' It fell slightly below 95%, which is mostly normal in sleep. If you snore, wake with a dry mouth or are sleepy by day, watch how you breathe at night.',
  '全天血氧稳定在正常范围（95-100%），夜间睡眠期的轻度回落属正常生理现象，心肺携氧能力良好。':
    ' It stayed between 95 and 100% all day. A slight fall in sleep is normal.',
  心率分布趋势分析: 'Heart Rate Over Time',
  最高心率: 'Highest',
  最低心率: 'Lowest',
  心率分析: 'Heart Rate in Words',
  '全天平均心率 {avg} 次/分，处于{rangeLabel}；最高 {max} 次/分（{peak}:00 前后），最低 {min} 次/分（{low}:00 前后）。':
    'The day’s average heart rate was {avg} bpm. {rangeLabel}. Highest {max} bpm (around {peak}:00), lowest {min} bpm (around {low}:00).',
  '全天平均心率偏快（>100 次/分）；注意排查咖啡因摄入、睡眠不足或持续应激因素，静息状态长期偏快建议就医评估。':
    ' That is fast (above 100 bpm). Coffee, little sleep or lasting stress may be behind it; see a doctor if it stays fast at rest.',
  '存在心率过快时段（>120 次/分），白天活动或情绪波动时升高多属正常；若静息状态频繁超过 100 次/分并伴心悸，建议就医检查。':
    ' At times it was above 120 bpm, which is mostly normal in movement or excitement. If it is often above 100 at rest and your heart pounds, see a doctor.',
  '深睡期心率偏低（<50 次/分），体能良好者深睡期心率较低属常见现象；若白天清醒时也低于 50 并伴头晕乏力，建议就医评估。':
    ' In deep sleep it fell below 50 bpm, which is common in fit people. If it is below 50 by day too and you feel dizzy or weak, see a doctor.',
  '心率昼夜节律良好（深睡期最低、白天活动时升高），提示心脏自主神经调节功能正常，继续保持规律作息与适度运动。':
    ' It follows day and night well, lowest in deep sleep and higher when you move. Keep your regular hours and exercise.',
  脉搏分布趋势分析: 'Pulse Over Time',
  最高脉搏: 'Highest',
  最低脉搏: 'Lowest',
  脉搏分析: 'Pulse in Words',
  '全天平均脉搏 {avg} 次/分，处于{rangeLabel}；最高 {max} 次/分（{peak}:00 前后），最低 {min} 次/分（{low}:00 前后）。':
    'The day’s average pulse was {avg} bpm. {rangeLabel}. Highest {max} bpm (around {peak}:00), lowest {min} bpm (around {low}:00).',
  '全天平均脉搏偏快（>100 次/分），中医谓之「数脉」；注意排查咖啡因、睡眠不足或情志紧张因素，静息长期偏快建议就医评估。':
    ' That is fast (above 100 bpm), a “rapid pulse” in Chinese medicine. Coffee, little sleep or tension may be behind it; see a doctor if it stays fast at rest.',
  '存在脉搏过快时段（>120 次/分），白天活动或情绪波动时升高多属正常；若静息状态频繁超过 100 次/分并伴心悸，建议就医检查。':
    ' At times it was above 120 bpm, which is mostly normal in movement or excitement. If it is often above 100 at rest and your heart pounds, see a doctor.',
  '深睡期脉搏偏缓（<50 次/分），中医谓之「迟脉」，体能良好者眠中脉缓属常见；若白天清醒时也低于 50 并伴头晕乏力，建议就医评估。':
    ' In deep sleep it fell below 50 bpm, a “slow pulse” in Chinese medicine and common in fit people. If it is below 50 by day too and you feel dizzy or weak, see a doctor.',
  '脉搏和缓有力、昼夜节律良好（眠中最缓、白天活动时升高），气血运行如常，继续保持规律作息与适度运动。':
    ' It is calm and follows day and night well, slowest in sleep and quicker when you move. Keep your regular hours and exercise.',
  呼吸分布趋势分析: 'Breathing Over Time',
  最高呼吸: 'Highest',
  最低呼吸: 'Lowest',
  呼吸分析: 'Breathing in Words',
  '全天平均呼吸 {avg} 次/分，处于{rangeLabel}；最高 {max} 次/分（{peak}:00 前后），最低 {min} 次/分（{low}:00 前后，睡眠期放缓属正常）。':
    'The day’s average was {avg} breaths per minute. {rangeLabel}. Highest {max} (around {peak}:00), lowest {min} (around {low}:00; slower in sleep is normal).',
  '全天平均呼吸偏快（>20 次/分）；注意排查发热、焦虑或心肺负荷因素，静息状态长期偏快建议就医评估。':
    ' That is fast (above 20 a minute). Fever, anxiety or strain on heart and lungs may be behind it; see a doctor if it stays fast at rest.',
  '存在呼吸急促时段（>24 次/分），白天活动或情绪紧张时升高多属正常；若静息状态频繁气促并伴胸闷，建议就医检查。':
    ' At times it was above 24 a minute, which is mostly normal in movement or tension. If you are often short of breath at rest and your chest feels tight, see a doctor.',
  '睡着时呼吸很慢（<8 次/分），也可能是没戴好。现在坐着数满一分钟：仍不到 8 次，或人叫不醒，马上打 120；打鼾憋醒、白天犯困，这周去查睡眠呼吸。':
    ' You breathed very slowly in your sleep (below 8 a minute), unless the ring sat loosely. Count for a full minute now: if it is still below 8, or somebody cannot be woken, call an ambulance at once; if you snore, wake up gasping or are sleepy by day, have your breathing in sleep checked this week.',
  '呼吸昼夜节律良好（睡眠期自然放缓、白天活动时加快），气机调畅，继续保持规律作息与腹式呼吸练习。':
    ' It follows day and night well, slower in sleep and quicker when you move. Keep your regular hours and breathe into your belly.',
  血压分布趋势分析: 'Blood Pressure Over Time',
  最高血压: 'Highest',
  最低血压: 'Lowest',
  血压分析: 'Blood Pressure in Words',
  收缩压: 'Systolic',
  舒张压: 'Diastolic',
  正常高值: 'High Normal',
  轻度偏高: 'Slightly High',
  中度偏高: 'High',
  重度偏高: 'Very High',
  '全天平均血压 {avgSys}/{avgDia} mmHg，分级属「{level}」；最高 {maxSys}/{maxDia} mmHg（{peak}:00 前后），最低 {minSys}/{minDia} mmHg（{low}:00 前后）。':
    'The day’s average blood pressure was {avgSys}/{avgDia} mmHg ({level}); highest {maxSys}/{maxDia} mmHg (around {peak}:00), lowest {minSys}/{minDia} mmHg (around {low}:00).',
  '血压昼夜节律良好（凌晨谷、晨峰与午后峰属正常生理波动），脉压差适中，继续保持低盐饮食与规律运动。':
    ' It follows day and night well, low before dawn with peaks in the morning and the afternoon. Keep to little salt and regular exercise.',
  '当天有过过高或过低的读数，平均值看不出来；请再测一次，仍是这样或感到不适，请尽快就医。':
    ' One reading of the day was too high or too low, which the average hides. Measure again; if it stays so or you feel unwell, see a doctor soon.',
  '全天平均血压处于正常高值（130-139/85-89 mmHg）；建议限盐（<5g/天）、控制体重、规律监测，防患于未然。':
    ' That is high normal (130-139/85-89 mmHg). Less than 5 g of salt a day, a watchful eye on your weight and regular measuring prevent more.',
  '全天平均血压轻度偏高（140-159/90-99 mmHg）；建议连续监测一周并记录，改善作息与饮食，必要时就医评估是否干预。':
    ' That is slightly high (140-159/90-99 mmHg). Measure for a week and note it, mind sleep and food, and ask a doctor whether to do more.',
  '全天平均血压中度偏高（160-179/100-109 mmHg）；建议尽快就医，在医生指导下进行生活方式干预或药物管理。':
    ' That is high (160-179/100-109 mmHg). See a doctor as soon as possible, and follow their advice on habits or medication.',
  '全天平均血压重度偏高（≥180/110 mmHg）；请立即就医评估，避免剧烈活动与情绪大幅波动。':
    ' That is very high (180/110 mmHg or more). See a doctor at once, and avoid exertion and excitement.',
  '全天平均血压偏低（<90/60 mmHg）；注意补充水分与盐分、避免久站猛起，若伴头晕乏力建议就医评估。':
    ' That is low (below 90/60 mmHg). Drink enough and take in enough salt, do not stand for long or get up quickly, and see a doctor if you feel dizzy or weak.',
  血糖分布趋势分析: 'Blood Glucose Over Time',
  最高血糖: 'Highest',
  最低血糖: 'Lowest',
  血糖分析: 'Blood Glucose in Words',
  '全天平均血糖 {avg} mmol/L，处于{rangeLabel}；最高 {max} mmol/L（{peak}:00 前后，餐后峰），最低 {min} mmol/L（{low}:00 前后）。':
    'The day’s average blood glucose was {avg} mmol/L. {rangeLabel}. Highest {max} mmol/L (around {peak}:00, after a meal), lowest {min} mmol/L (around {low}:00).',
  '全天平均血糖偏低（<3.9 mmol/L）；注意规律进餐、随身携带糖果以防低血糖发作，若伴心慌出汗请及时补充糖分并就医评估。':
    ' That is low (below 3.9 mmol/L). Eat regularly and carry something sweet; if your heart races and you sweat, eat it at once and see a doctor.',
  '血糖节律良好（空腹平稳、餐后峰值未超 7.8 mmol/L 且 2 小时内回落），胰岛功能如常，继续保持定时定量饮食。':
    ' It is steady before meals and stayed below 7.8 mmol/L after them. Keep to regular meals.',
  '存在餐后血糖明显升高时段（≥11.1 mmol/L）；建议减少精制碳水与含糖饮料摄入，尽快就医做糖耐量评估。':
    ' After a meal it was 11.1 mmol/L or more. Cut down on refined carbohydrates and sugary drinks, and see a doctor as soon as possible for a glucose tolerance test.',
  '全天平均血糖偏高或餐后峰值偏高；建议控制主食分量、餐后散步 15-30 分钟，持续偏高建议就医检查空腹血糖与糖化血红蛋白。':
    ' The average or the peak after a meal was high. Eat smaller portions of rice and bread, and walk for 15-30 minutes after meals. If it stays high, have a doctor test your fasting glucose and HbA1c.',
  血脂分布趋势分析: 'Blood Lipids Over Time',
  最高血脂: 'Highest',
  最低血脂: 'Lowest',
  血脂分析: 'Blood Lipids in Words',
  '全天平均血脂（总胆固醇）{avg} mmol/L，处于{rangeLabel}；最高 {max} mmol/L（{peak}:00 前后），最低 {min} mmol/L（{low}:00 前后）。':
    'The day’s average total cholesterol was {avg} mmol/L. {rangeLabel}. Highest {max} mmol/L (around {peak}:00), lowest {min} mmol/L (around {low}:00).',
  '总胆固醇处于理想范围（<5.2 mmol/L），日内小幅波动属正常代谢现象；继续保持清淡饮食与规律运动。':
    ' That is ideal (below 5.2 mmol/L). Keep to light food and regular exercise.',
  '总胆固醇边缘升高（5.2-6.2 mmol/L）；建议减少动物内脏与油炸食品摄入，增加膳食纤维，3-6 个月复查血脂。':
    ' That is slightly raised (5.2-6.2 mmol/L). Less offal and fried food, more fiber, and another test in 3-6 months.',
  '总胆固醇偏高（≥6.2 mmol/L）；建议就医完善血脂四项检查，评估动脉粥样硬化风险，必要时在医生指导下干预。':
    ' That is high (6.2 mmol/L or more). Have a doctor test all four blood lipids and assess your risk of atherosclerosis, and follow their advice on treatment if needed.',

  // Emotions
  怒: 'Anger',
  喜: 'Joy',
  思: 'Thought',
  悲: 'Grief',
  恐: 'Fear',
  情绪百分比: 'Emotions by the Hour',
  情绪分析: 'Emotions in Words',
  情绪效价图: 'Where the Emotions Lie',
  '高唤醒 · 积极': 'Stirred · pleasant',
  '高唤醒 · 消极': 'Stirred · unpleasant',
  '低唤醒 · 积极': 'Calm · pleasant',
  '低唤醒 · 消极': 'Calm · unpleasant',
  '横轴为效价（消极 → 积极），纵轴为唤醒度（低 → 高）；圆点大小代表当日情绪强度，主导情绪以深色描边标示。':
    'From unpleasant on the left to pleasant on the right, from calm below to stirred above. The larger a dot, the stronger the emotion; the leading one has a dark edge.',
  '「{emotion}」占 {pct}%，比平和时多 {delta}%。{advice}':
    '“{emotion}” makes up {pct}%, which is {delta}% more than in a balanced mood. {advice}',
  '容易急，先把气顺下来：慢慢呼气，揉一揉两胁。':
    'You may be short-tempered: breathe out slowly and rub your flanks.',
  '心里是松的，把这份高兴分给身边的人。': 'Your heart is light: share it with those around you.',
  '想得有些多，写下来，就不用一直记着。':
    'There’s a lot on your mind: write it down, and you won’t have to carry it around.',
  '有些低落，出门晒晒太阳，和人说说话。': 'You are a little low: go out into the sun and talk to somebody.',
  '心里不踏实，早些睡，脚暖了心就定。': 'You are uneasy: go to bed early. Warm feet calm the heart.',

  睡眠呼吸暂停监测: 'Sleep Apnea Monitoring',
  'AHI 次/小时': 'AHI, events/hour',
  '呼吸事件(次)': 'Events',
  '最长暂停(秒)': 'Longest pause (s)',
  夜间最低血氧: 'Lowest oxygen',
  监测时段: 'Observed',

  // Calibration
  暂无实测记录: 'No Measurements Yet',
  '使用外部设备测量后，点击底部「录入读数」':
    'Measure with another instrument, then tap “Enter a Reading” below',
  '智能戒指无此项传感器；录入后按真实记录生成 日 / 周 / 月 / 年 趋势，不估算、不插值':
    'The ring has no sensor for this. What you enter is shown by day, week, month and year; nothing is estimated or filled in.',
  器械校准基准: 'Calibration',
  已校准: 'Calibrated',
  '未校准 · 仅推测': 'Not calibrated · rough estimate',
  录入校准值: 'Enter a Value',
  修改校准值: 'Change the Value',
  '最高压（收缩压）mmHg': 'Upper value (systolic), mmHg',
  '最低压（舒张压）mmHg': 'Lower value (diastolic), mmHg',
  '空腹血糖 mmol/L': 'Blood glucose before breakfast, mmol/L',
  '总胆固醇 mmol/L': 'Total cholesterol, mmol/L',
  请输入仪器上的读数: 'Enter what the instrument shows',
  '器械来源（选填）': 'Instrument (optional)',
  '如 欧姆龙电子血压计 / 医院化验': 'e.g. your monitor at home, or a hospital test',
  保存校准值: 'Save the Value',
  清除校准: 'Remove',
  这项指标不需要校准: 'This metric needs no calibration',
  '读数不在仪器能测的范围内，请核对': 'That value can’t be right. Please check it.',
  '收缩压应高于舒张压，请核对': 'The upper value must be above the lower one. Please check them.',

  // Measurements
  自动监测: 'Automatic',
  单项测量: 'Single',
  '共 {n} 条': '{n} in all',
  '{n} 条测量': '{n} measured',
  '查看全部 {n} 条记录': 'Show all {n}',
  '暂无测量记录，点击底部「开始测量」获取首次实测数据':
    'Nothing measured yet. Tap “Start Measuring” below for a first value.',
  '暂无测量记录，点击底部「录入读数」记下第一次':
    'Nothing entered yet. Tap “Enter a Reading” below for a first value.',

  // Sleep
  睡眠评分: 'Sleep Score',
  卧床: 'In bed',
  实睡: 'Asleep',
  效率: 'Efficiency',
  待改善: 'Needs Care',
  '评分与分项均由本次佩戴实测分期计算，非人群均值。':
    'All of this comes from the sleep stages measured this night, not from other people’s averages.',
  '历史记录未存评分，按官方口径同源复算。': ' This night came without a score, so we calculated one.',
  时长充足: 'Long enough',
  时长略短: 'A little short',
  时长不足: 'Too short',
  '今晚提前半小时上床，睡前一小时放下手机。':
    'Go to bed half an hour earlier tonight, and put the phone away an hour before.',
  深睡充足: 'Plenty of deep sleep',
  深睡略少: 'Some deep sleep',
  深睡偏少: 'Little deep sleep',
  '睡前泡脚一刻钟，卧室暗一些、凉一些，深睡会多起来。':
    'A warm foot bath and a dark, cool bedroom bring more deep sleep.',
  睡得安稳: 'Undisturbed',
  偶有夜醒: 'Woke at times',
  夜醒较多: 'Woke often',
  '晚饭后少喝水，午后不再喝茶和咖啡。': 'Drink little after dinner, and no tea or coffee after noon.',
  入睡顺利: 'Fell asleep well',
  卧床略久: 'A while awake in bed',
  卧床过久: 'Long awake in bed',
  '困了再上床，醒了就起身，让床只用来睡觉。':
    'Go to bed when you are sleepy and get up when you wake: a bed is for sleeping.',
  '这一晚睡得不错，照着这个时间上床就好。': 'You slept well. Keep going to bed at this time.',
  醒来时刻: 'Woke up at',
  已校正: 'corrected',
  校正: 'Correct',
  '戒指上报的醒来时刻不可靠（可能记录了同步时间），请以实际醒来时间校正。':
    'The ring may have noted the time it synced instead. Enter when you really woke up.',
  '请输入有效时间（HH:mm）': 'Enter a time such as 06:40',
  请输入有效时间: 'Enter a time such as 06:40',
  这一天没有睡眠记录: 'No sleep was recorded on this day',
  醒来时刻应在这一晚入睡之后: 'You must have woken after you fell asleep that night',
  睡眠分期: 'Stages of Sleep',
  真实时间轴: 'Actual Times',
  暂无睡眠分期数据: 'No stages recorded',
  '佩戴曜衡戒指入睡，同步后将自动生成分期色带':
    'Wear the ring at night. Your sleep stages appear here after the next sync.',
  最近一次自动同步未成功: 'The last sync failed',
  入睡: 'Fell asleep',
  醒来: 'Woke up',
  实睡时长: 'Time asleep',
  清醒: 'Awake',
  浅睡: 'Light',
  深睡: 'Deep',
  快速眼动: 'REM',
  未记录: 'Not recorded',
  睡眠效率: 'Sleep Efficiency',
  夜醒次数: 'Woke up',
  最长连续: 'Longest stretch',
  '戒指未采集到该时段的分期明细，不影响总时长统计':
    'The ring has no stages for part of the night. The total is not affected.',
  睡眠概况: 'Sleep in Short',
  总睡眠: 'Asleep',
  小睡: 'Naps',
  '夜醒 {n} 次': 'Times awake: {n}',
  '小睡由戒指固件识别，暂未提供': 'The ring does not recognize naps yet',
  '-- 小时 -- 分钟': '-- h -- min',
  '{h}小时{m}分钟': '{h} h {m} min',
  '{h}小时': '{h} h',
  睡眠体征分析: 'Vital Signs at Night',
  平均心率: 'Avg HR',
  心率范围: 'Range',
  平均血氧: 'Avg blood oxygen',
  血氧范围: 'Range',
  平均体温: 'Average temperature',
  体温范围: 'Range',
  '平均 HRV': 'Average HRV',
  'HRV 范围': 'Range',
  '本夜 {n} 条样本': '{n} samples',
  '本夜 {n} 个有效样本 · 不含白天数据': '{n} valid samples, from this night only',
  该页签本夜无有效样本: 'No valid samples of this log in this night',
  '本夜无体征样本，佩戴戒指入睡后下次同步自动记录':
    'No samples for this night. Wear the ring, and they’ll arrive with the next sync.',
  睡眠趋势: 'Sleep Over Time',
  按住图表拖动可查看各晚数值: 'Press and slide along the chart to read each night',
  '仅展示有实测的夜晚，缺测日不插值、不补零。': 'Only nights that were measured; gaps stay gaps.',
  所选时段暂无连续实测睡眠记录: 'No sleep was recorded in this period',
  '连续佩戴并同步后，此处自动生成真实多晚趋势':
    'Wear the ring for a few nights to see how your sleep changes.',
  '近 30 天记录 {n} 晚，平均 {hours} 小时': '{n} nights in the last 30 days, {hours} hours on average',
  '近 30 天没有睡眠记录': 'No sleep recorded in the last 30 days',
  '这一晚比你近 30 天的平均（{hours} 小时）睡得久。':
    'You slept longer than your average of the last 30 days ({hours} hours).',
  '这一晚比你近 30 天的平均（{hours} 小时）睡得短。':
    'You slept less than your average of the last 30 days ({hours} hours).',
  '这一晚和你近 30 天的平均（{hours} 小时）差不多。':
    'You slept about as long as your average of the last 30 days ({hours} hours).',
  '近 30 天平均睡眠评分 {score} 分': 'Average sleep score of the last 30 days: {score}',
  '其中最好的一晚 {best} 分，最差的一晚 {worst} 分': 'Best night: {best}, worst night: {worst}',
  还没有可以比较的夜晚: 'No nights to compare yet',

  // What goes to the conversation
  '【健康档案·深度咨询】心身人事 · 实时体征监测 · {title}': '[Health archive] Vital signs · {title}',
  '这是家人「{name}」的数据，请针对{name}来分析。':
    'This is the data of {name}, a member of my family. Please analyze it for {name}.',
  '当前状态：{cur}（{status}），参考范围：{range}': 'Now: {cur} ({status}), reference: {range}',
  '变化：较昨日 {day} ｜ 较上周 {week}': 'Change: since yesterday {day} | since last week {week}',
  '整体描述：{v}': 'Description: {v}',
  '趋势统计：{v}': 'Course: {v}',
  '当前值分析：{v}': 'The present value: {v}',
  '周期对比：{v}': 'Compared: {v}',
  '中医关联速览：{v}': 'Chinese medicine: {v}',
  '请基于以上数据，从四个方面为我展开更全面细致的分析：① 当前状态的根本原因与脏腑气血机理；② 若不加干预可能的发展影响；③ 六维调养路径（饮食搭配/生活起居/情志调理/经络穴位/武术导引/呼吸吐纳）的优先级与具体执行建议；④ 需要警惕的信号与就医提示。':
    'Please look at this in four ways: 1. the root causes and how organs, Qi and blood take part; 2. what may follow if nothing is done; 3. what to do first in food, daily rhythm, emotions, acupressure, movement and breathing, in concrete steps; 4. which signs to watch for and when to see a doctor.',
  '录入医疗器械的读数作为校准基准，之后的推演值以最近一次为准修正；未校准时仅显示推测。若有更精准的专业设备，请以设备实测为准。':
    'Enter a reading from a medical device to calibrate by. Estimates are then corrected by the latest one; without it they are guesses. Where you have a more exact device, go by that.',
};
