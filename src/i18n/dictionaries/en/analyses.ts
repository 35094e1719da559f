/*
 * Supplies the English wording for the analysis screens: the avatar, emotions, meridians, the life
 * index, module reports and the forms for genes, home and diet. It is one flat object with no
 * logic, in which the Chinese text is the key and the English text the value. The entries are
 * plain labels, sentence templates with names in braces, and fragments meant to stand beside other
 * text. Comments group them by screen or topic, but the grouping has no effect, since all keys
 * share one namespace. The English is often shorter than the Chinese or recast, so a value is no
 * literal rendering of its key.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * A key must match its Chinese text exactly, full-width punctuation and spaces included, so
 * rewording the Chinese means changing the key too. Names in braces are the same in key and value
 * and must stay untranslated. Units may vanish: with 3 for n, '{n}月' reads 3月 in Chinese but just
 * 3 here. Leading and trailing spaces matter in fragments: 'Open ' and ' and paste it there' would
 * run into their neighbors if trimmed. House directions name the side faced, so 坐北朝南, back to the
 * north, becomes South. A key repeated within this literal is a TypeScript error.
 */
export const ANALYSES_EN: UiDictionary = {
  还没有可以分析的数据: 'Nothing to analyze yet',
  '完成一次 AI 探询后，这里会按你的状态逐项分析。':
    'Complete an AI inquiry, and this page analyzes how you are.',
  当前值: 'now',
  理想: 'best',
  当前得分: 'Score',
  评级: 'Rating',
  得分: ' score',
  '{grade}级': '{grade}',
  '{name}指数': '{name}',

  // The digital human
  数字人详情: 'Digital Avatar',
  我的生命数字人: 'My Digital Avatar',
  '我的生命数字人 · 澄岚APP': 'My digital avatar · ChengLan',
  澄岚数字精灵: 'The Spirit',
  '澄岚数字精灵 · 实时映射身心状态': 'The spirit · mirrors body and mind',
  '当前气质形象 · 实时映射身心状态': 'Your temperament · mirrors body and mind',
  '尚未完成 AI 探询，暂以澄岚数字精灵呈现':
    'The spirit stands in for you until you have completed an AI inquiry',
  '当前气质形象已收录至「气质图鉴」（真我 · 收藏）':
    'This avatar is in your Temperament Gallery (True Self · Favorites)',
  生命指数趋势: 'Life Index',
  最高: 'Highest',
  最低: 'Lowest',
  平均: 'Average',
  时辰: 'Hours',
  精: 'Essence',
  气: 'Qi',
  神: 'Spirit',
  精气神四维对比: 'Essence, Qi and Spirit',
  '气质变化（阴阳二十五行人）': 'Temperament by Month',
  当前气质: 'Your temperament',
  '（近半年气质评分 {from} → {to}，持续提升）': ' (from {from} to {to} in half a year, and rising)',
  '（近半年气质评分 {from} → {to}）': ' (from {from} to {to} in half a year)',
  '已完成 {done}/{total} 项 · 连续 {streak} 天 · 剩余 {remain} 项达成周目标':
    '{done} of {total} done · {streak} days in a row · {remain} more for this week’s goal',
  当前重点: 'Current Focus',
  今日修炼打卡: 'Practiced Today',
  '今日暂无打卡记录，完成修炼计划后自动同步': 'Nothing yet. Your practice appears here automatically.',
  'AI 探询': 'AI Inquiry',
  '{n}月': '{n}',
  饮食: 'Food',
  运动: 'Movement',
  情志: 'Mood',
  相宜: 'Plant',

  // The emotions
  '五志应五脏 · 情志调和则脏气安和': 'Five emotions, five organs: when one is calm, so is the other',
  '加载失败，请稍后重试': 'Loading failed. Please try again later.',
  平衡度: 'Balance',
  '较昨日 上升 {n}%': 'Up {n}% since yesterday',
  '较昨日 下降 {n}%': 'Down {n}% since yesterday',
  情绪分布均衡度: 'How even your emotions are',
  情绪稳定度: 'Steadiness',
  '五志分布 · 对照理想模型': 'The Five Emotions Beside the Ideal',
  '竖线为各志理想值刻度：喜宜充沛，怒宜节制，思宜适度，悲恐宜少':
    'The vertical marks are the ideal: much joy, measured anger, moderate thought, little grief and fear.',
  '偏差 {n}': 'off by {n}',
  无偏差: 'as it should be',
  偏亢: 'Too much',
  不足: 'Too little',
  今日情志关注点: 'To Watch Today',
  '五志与五脏 · 逐志详解': 'One by One',
  在志为: ' · ',
  '{element}行': '{element}',
  '{name}志': '{name}',
  胜: ' settles ',
  调养要点速览: 'What Helps',
  情志相胜: 'What settles it',
  '情志相胜调节法 · 五行相克之用': 'Which Emotion Settles Which',
  当前适用: 'Helps today',
  '《素问》之法：以情胜情，调其偏而归于平。用之有度，贵在自知。':
    'The method of the Sùwèn: balance one emotion with another. Use it in measure, and know yourself.',
  七情与五志: 'Seven Feelings and Five Emotions',
  '「肝藏血，血舍魂，肝气虚则恐，实则怒」——《灵枢·本神》':
    '“The liver stores blood, and blood houses the ethereal soul. When liver Qi is deficient there is fear; when it is in excess, anger.” Língshū · Běnshén',
  去灵境调养情志: 'Practice for Calm',

  // Meridians
  经络解读: 'Reading',
  体质关联: 'Your Constitution',
  关键穴位: 'Key Points',
  金: 'Metal',
  木: 'Wood',
  水: 'Water',
  火: 'Fire',
  土: 'Earth',
  时辰流注: 'Hour of day',
  能量: 'energy',
  '子午流注 · 当前经络': 'The Meridian of This Hour',
  当令脏腑: 'Organ',
  五行属: 'element ',
  十二经络能量: 'The Twelve Meridians',
  '时辰流注 × 望诊 × 戒指实测融合': 'From the hour, examinations and the ring',
  '* 经络能量数据仅供养生参考，不构成医疗诊断 *': 'For daily care only. This is not a medical diagnosis.',
  数据来源: 'Sources',
  中医望诊: 'TCM Inspection',
  声闻: 'voice',
  嗅闻: 'smell',
  戒指实测: 'Ring',
  '望诊（{type}）：{zangfu}气偏盛 · 置信度 {pct}%':
    'Inspection ({type}): {zangfu} Qi in excess · confidence {pct}%',
  '{source}实测已接入：{count} 项体征参与藏象调权':
    '{source}: {count} measured vital signs are taken into account',
  '尚未接入望诊与智能戒指数据，当前仅按子午流注时辰推演':
    'Without an examination or a ring, only the hour of the day counts.',
  偏盛: 'High',

  // The model
  '生命指数 · 量化模型': 'How the Life Index Is Built',
  '生命指数 LVI': 'Life Index',
  '当前时辰实时值 · 与澄岚首页 / 生命档案同源': 'Now, as on the home screen and in the archive',
  '精为基 · 气为用 · 神为御': 'Essence carries, Qi works, spirit leads',
  '能量值 · 物质基础': 'what the body is built on',
  '元气值 · 功能活动': 'what keeps it going',
  '灵性值 · 精神调控': 'what guides it',
  '精气神融合（三维加权）': 'Where They Come From',
  '《素问·生气通天论》「阴平阳秘，精神乃治」':
    '“When Yin and Yang are even, the spirit is in order.” Sùwèn · Shēngqì Tōngtiān Lùn',
  '天·先天禀赋': 'Heaven · What You Were Born With',
  '地·地理水土': 'Earth · Where You Live',
  '人·心身人事': 'Human · How You Live',
  '体征监测·19项': 'Vital signs',
  满分: 'of',
  '先天禀赋 · 基因体质映射': 'What You Were Born With',
  已分析: 'analyzed',
  命盘五行能量: 'Elements in your chart',
  阴阳比例: 'Yin and Yang',
  '{title}（主导：{name}）': '{title} (mostly {name})',
  '形体：{build}；色属{color}，音属{tone}': 'Build: {build}; color: {color}; tone: {tone}',
  九种体质倾向: 'Constitutions',
  '数据关联融合 · 计算联动': 'How One Feeds the Next',
  全息感知采集层: 'What is gathered',
  '体征监测19项 · 七情五志 · 望闻问切 · 十二经络': 'Vital signs · emotions · examinations · meridians',
  '基因/八字/家族病史 · 气象/方位/水土居处': 'Genes, birth and family · weather, place and home',
  '天地人三才量化层（各100分）': 'Heaven, earth and human (100 each)',
  '天→主导五行 → 地（方位/水土匹配联动）': 'Heaven names the leading element, earth is measured by it',
  精气神融合层: 'Essence, Qi and spirit',
  模型推演值: 'The model says',
  '本模型基于中医「天地人三才」理论与现代健康监测数据构建，评分结果用于体质养生参考与生活方式指导，不构成医疗诊断或治疗建议。如有不适，请及时就医。':
    'This model is built on the traditional Chinese idea of heaven, earth and human, and on modern health monitoring data. Its scores are a reference for your constitution and your way of life; they are not a medical diagnosis or treatment advice. If you feel unwell, see a doctor promptly.',

  // A module
  '{title}详情': '{title}',
  子维度详情: 'Details',
  子模块不存在或加载失败: 'This page does not exist or could not be loaded',
  所属维度: 'Part of',
  数据详情: 'Data',
  这项得分不随日子变化: 'This score is the same every day',
  '趋势分析（{label}）': 'Over Time ({label})',
  对应体质影响: 'Effect on Your Constitution',
  '气质修正（阴阳二十五人）': 'By Your Temperament',
  '典籍依据：{name}': 'Source: {name}',
  '生命档案·': 'Life Archive · ',
  前往修养: 'Practice',
  完整分析: 'Full Analysis',
  '{title} · 完整分析报告': '{title} · Full Analysis',
  '当前得分：{score}分 ｜ 评级：{rating} ｜ 较昨日：{delta}':
    'Score {score} | {rating} | Since yesterday: {delta}',
  '一、对应体质影响': '1. Effect on Your Constitution',
  '二、气质修正（阴阳二十五人）': '2. By Your Temperament',
  '三、中医关联分析': '3. As Chinese Medicine Reads It',
  '* 本数据仅供参考，不构成医疗诊断 *': '* For reference only. This is not a medical diagnosis. *',
  '【健康档案·深度咨询】{dim} · {title}': '[Health archive · in-depth question] {dim} · {title}',
  '当前得分：{score}分（{rating}），较昨日 {delta}': 'Score: {score} ({rating}), since yesterday {delta}',
  '数据详情：{rows}': 'Data: {rows}',
  '对应体质影响：{lines}': 'Effect on my constitution: {lines}',
  '中医关联速览：{lines}': 'As Chinese medicine reads it: {lines}',

  // Its report
  分享报告: 'Share Report',
  立即分享: 'Share Now',
  数据不存在: 'There is nothing to show',
  数据加载失败: 'The data could not be loaded',
  '网络错误，请稍后再试': 'The network failed. Please try again later.',
  核心数据: 'Key Data',
  体质影响: 'Effect on Your Constitution',
  中医建议: 'Advice',
  暂无建议: 'No advice yet',
  '澄岚 · 生命档案': 'ChengLan · Life Archive',
  '{name}维度': '{name}',
  '澄岚·生命档案': 'ChengLan · Life Archive',
  '本数据仅供参考，不构成医疗诊断': 'For reference only. This is not a medical diagnosis.',
  '复制失败，请稍后再试': 'Copying failed. Please try again later.',
  分享内容已复制到剪贴板: 'The text is on the clipboard',
  分享文案已复制: 'Text Copied',
  请打开: 'Open ',
  粘贴分享: ' and paste it there',
  朋友圈: 'Moments',
  微博: 'Weibo',

  // Genetic data
  添加基因数据: 'Add Genetic Data',
  更新基因数据: 'Update Genetic Data',
  '录入您的基因检测报告关键信息，将同步更新至生命档案「天文运气 · 基因数据」卡片与详情页。':
    'Enter the key facts of your genetic report. They show on the archive’s card and on this page.',
  '请完整填写样本编号、检测日期、基因型、风险评分、体质特征':
    'Fill in sample, date, genotype, risk score and traits',
  '检测日期格式应为 YYYY-MM-DD，如 2026-03-08': 'Write the date as YYYY-MM-DD, such as 2026-03-08',
  基因数据已更新到您的生命档案: 'Saved to your archive',

  // Where one lives
  填写居住场所: 'Describe Your Home',
  更新居住场所: 'Update Your Home',
  编辑居住场所: 'Your Home',
  '请准确描述您的居住场所，将同步更新至生命档案「地理水土 · 居处场所」卡片与详情页，并参与居处环境评分。':
    'Describe where you live. It shows on the archive’s card and on this page, and counts in the score.',
  房屋朝向: 'Rooms face',
  以客厅或主卧主要采光面的朝向为准: 'Where the light of the living room or the main bedroom comes from',
  '如 12层/共18层 · 南北通透全天采光': 'e.g. 12th of 18 floors, light all day',
  '如 临小区中心花园，绿化率约35%，距主干道200米': 'e.g. beside a garden, 200 m from the main road',
  居住描述: 'Description',
  '请准确描述居住场所：小区/楼栋位置、户型结构、通风采光、噪音、潮湿、电梯等情况':
    'Where the building stands, the rooms, air and light, noise, damp, elevator',
  '不少于 10 字，描述越准确，居处环境分析越贴合':
    'At least 10 characters. The more exact, the better it fits.',
  居住场所信息已更新到您的生命档案: 'Saved to your archive',
  '请完整填写住宅类型、朝向、楼层采光、周边环境与居住描述':
    'Fill in type, direction, floor and light, surroundings and description',
  '居住描述过于简略，请准确描述居住场所（不少于 10 字）':
    'The description is too short. Write at least 10 characters.',
  高层住宅: 'High-rise',
  多层住宅: 'Low-rise',
  洋房: 'Garden apartment',
  别墅: 'Villa',
  平房: 'Bungalow',
  农家院落: 'Farmhouse',
  商住公寓: 'Mixed-use apartment',
  '宿舍/其他': 'Dormitory or other',
  坐北朝南: 'South',
  坐南朝北: 'North',
  坐东朝西: 'West',
  坐西朝东: 'East',
  东南向: 'Southeast',
  西南向: 'Southwest',
  东北向: 'Northeast',
  西北向: 'Northwest',

  // How one eats
  填写饮食偏好: 'How Do You Eat?',
  更新饮食偏好: 'Update How You Eat',
  编辑饮食偏好: 'How You Eat',
  '饮食偏好不由定位决定——北方人到南方，仍可能日日吃面。请如实填写您的饮食习惯，将同步更新至生命档案「地理水土 · 物产饮食」卡片与详情页。':
    'Where you live does not say how you eat. Tell us your habits: they show on the archive’s card and on this page.',
  口味偏好: 'Tastes',
  '可多选（至多 6 项），按日常实际口味选择': 'Up to 6, as you really eat',
  口味来源: 'Where they come from',
  '如 山西人，从小吃面长大；祖籍四川，无辣不欢':
    'e.g. From Shanxi, raised on noodles; family from Sichuan, loves it spicy',
  家乡与成长经历决定了真实的饮食偏好: 'Home and childhood shape what we like',
  饮食禁忌: 'What I avoid',
  '如 海鲜过敏、忌生冷、不吃香菜、乳糖不耐':
    'e.g. Seafood allergy, nothing raw or cold, no cilantro, lactose intolerance',
  饮食补充: 'Anything else',
  '如 北方人定居南方，仍每日吃面；早餐必须有热粥；应酬多时会吃辣，平日偏咸酸口':
    'e.g. noodles every day, hot porridge for breakfast',
  '补充三餐规律、在外就餐频率、特殊饮食习惯等': 'Regular meals, eating out, special habits',
  饮食偏好已更新到您的生命档案: 'Saved to your archive',
  请选择主食习惯: 'Choose a staple',
  请至少选择一项口味偏好: 'Choose at least one taste',
  米饭为主: 'Mostly rice',
  面食为主: 'Mostly noodles and bread',
  米面均衡: 'Rice and noodles alike',
  杂粮粗粮: 'Whole grains',
  粥品为主: 'Mostly porridge',
  清淡: 'Light',
  偏咸: 'Salty',
  偏甜: 'Sweet',
  嗜辣: 'Spicy',
  嗜酸: 'Sour',
  偏油: 'Oily',
  喜鲜: 'Savory',
  重口: 'Strong flavors',

  // Rows of data
  岁运: 'Movement of the year',
  气候特点: 'Climate',
  当前节气: 'Solar term',
  入节: 'Since',
  下一节气: 'Next term',
  四柱: 'Four pillars',
  格局: 'Pattern',
  五行: 'Elements',
  阴阳: 'Yin and Yang',
  平衡: 'Balance',
  家族聚集: 'In the family',
  水土特点: 'Land and water',

  // What a module means for somebody
  '它与你的体质同气，来得顺，也要防过头，凡事留一分。':
    'It is like you by nature: it comes easily, and can become too much. Hold a little back.',
  '它在滋养你的体质，这是可以借的力。': 'It nourishes your constitution: make use of it.',
  '你的体质在供养它，气力容易往外走，睡眠要补足。': 'It draws on your strength. Get enough sleep.',
  '你的体质稳得住它，按平常的作息就好。': 'You hold your own against it. Live as usual.',
  '它对你的体质有些约束，容易疲倦时减一点量。': 'It holds you back a little. Do less when you tire easily.',
  '这一项按你填写的内容评定。': 'Rated by what you have entered.',
  '你的气质是「{name}」，{element}形之人。': 'Your temperament is “{name}”, a person of {element}.',
  '这一项属{around}，与你的{own}相遇，记 {n} 分。':
    'This belongs to {around}. With your {own} it scores {n}.',
  '补全出生日期与时辰后，按四柱评定。': 'Enter your date and hour of birth to have this rated.',
  '填写现居地后，按当地水土评定。': 'Enter where you live to have this rated.',
  '录入基因检测报告后再作评定。': 'Enter a genetic report to have this rated.',
  '填写家族史后再作评定。': 'Enter your family’s history to have this rated.',
  '填写居住场所后再作评定。': 'Describe your home to have this rated.',
  '填写饮食偏好后再作评定。': 'Tell us how you eat to have this rated.',
  '当天的星象还没有推算出来。': 'The sky for this day is not calculated yet.',
  '当年的运气还没有推算出来。': 'This year’s movements are not calculated yet.',
  '当天的节气还没有推算出来。': 'The solar term for this day is not calculated yet.',

  // Each module
  '月亮盈亏牵动气血的涨落：渐圆时气血外达，渐缺时气血内收。':
    'Qi and blood follow the moon: outward while it grows, inward while it wanes.',
  '古人看月行事，月初生不泻，月满不补。':
    'The ancients went by the moon: they drained nothing while it was new and built up nothing when it was full.',
  '睡前一小时调暗灯光，跟着夜色安静下来。': 'Dim the light an hour before bed and grow quiet with the night.',
  '一年的主运与客气定下气候的底色，同气的脏腑最先有感觉。':
    'The movements of a year color its weather. The organ of the same element feels it first.',
  '先看岁运，再看当下的客气；偏胜的一方，正是要照顾的一方。':
    'First the year, then the Qi of the season: what prevails is what to look after.',
  '换气的前后三天早睡一点，少作大的变动。':
    'Around a change of season sleep a little earlier and change little else.',
  '节气交替时，身体要换一次节奏，旧的不适常在这几天冒头。':
    'With each solar term the body changes its pace. Old complaints often return in those days.',
  '春夏养阳，秋冬养阴，顺着时令走，省力也养人。':
    'Tend Yang in spring and summer, Yin in autumn and winter: it costs little and does much.',
  '交节前后饮食清淡，按时入睡。': 'Around the change eat light and go to bed on time.',
  '冷热燥湿先到皮毛与口鼻，再影响睡眠和胃口。':
    'Weather reaches skin and nose first, then sleep and appetite.',
  '风寒暑湿燥火，来得适时是六气，来得过头便成六淫。':
    'Wind, cold, summer heat, dampness, dryness and fire do good in their season and harm in excess.',
  '出门前看一眼温差，衣服一件一件地增减。': 'Mind the temperature before you go out, and dress in layers.',
  '日主的五行是先天的底子，体力和性情多从这里来。':
    'The element of your birthday is what you were given: much of your strength and temper.',
  '先天定的是偏好，不是结果；起居饮食能补回大半。':
    'You are born with leanings, not with an outcome. Daily life makes up for most of it.',
  '先把睡眠和三餐定下来，再谈补与泻。': 'Regular sleep and meals first, everything else after.',
  '五行里最旺的一行最先出力，也最先疲倦。': 'Your strongest element works first and tires first.',
  '旺者宜泄，弱者宜扶，先求相生，再用相克。':
    'Let the strong one flow and support the weak one: nourish first, restrain after.',
  '每天给最弱的一行留十分钟，从饮食或穴位做起。':
    'Give your weakest element ten minutes a day, with food or an acupoint.',
  '基因说的是倾向：哪里容易先累，哪里值得早些留意。':
    'Genes tell of tendencies: what tires first, and what to watch early.',
  '禀赋有厚薄，后天能养；倾向不等于一定会发生。':
    'We are all given something different, and can look after it. A tendency is not fate.',
  '把报告带给医生看，按建议的间隔复查。': 'Show the report to your doctor and keep to the checkups.',
  '家人得过的病，提醒你哪些检查要做得早一点。':
    'What runs in your family tells you which checkups to have earlier.',
  '有得于胎气的，也有得于同桌吃饭的；后一半可以改。':
    'Some of it is inherited, some comes from sharing a table. The second half can change.',
  '把家族史告诉体检医生，每年按时复查。':
    'Tell your doctor about your family, and have a checkup every year.',
  '一方水土养一方人，住久了，体质会往当地的方向偏。': 'Places shape people: the longer you stay, the more.',
  '东南西北各有所宜，同一种病，在不同的地方治法不同。':
    'Each region has its own way, also of treating the same illness.',
  '多吃当地当季的东西，身体适应得快。': 'Eat what grows there in season, and you settle in sooner.',
  '长年的干湿冷热，决定了最该护住的是肺、脾还是肾。':
    'Years of dry, damp, cold or heat decide whether lungs, spleen or kidneys need most care.',
  '寒地重在温养，湿地重在健脾，燥地重在润肺。':
    'Where it is cold keep warm, where it is damp tend the spleen, where it is dry the lungs.',
  '屋里的湿度保持在四成到六成之间。': 'Keep the air at home between 40 and 60% humidity.',
  '高处气清而寒，低处气润而重，腿脚和呼吸最先知道。':
    'High places are clear and cold, low ones moist and heavy. Legs and breath notice first.',
  '地有高下，气有温凉，高者气寒，下者气热。': 'The higher the land, the colder its air.',
  '运动量一周加一点，先让呼吸跟得上。': 'Do a little more each week, as your breath allows.',
  '每天喝的水先过脾胃，再到肾与膀胱。': 'What you drink passes the stomach first, then the kidneys.',
  '水有轻重，饮有寒温，合口又合胃的才养人。':
    'Water is soft or hard, cold or warm. What suits your stomach does you good.',
  '水烧开放温再喝，一次几口，一天多次。': 'Drink boiled water warm, a few sips many times a day.',
  '采光、通风和潮气，关系到睡眠，也关系到关节。':
    'Light, air and damp matter to your sleep and to your joints.',
  '居处要密实避风，又要透气见光，太高太低都不久安。':
    'A home should keep the wind out and let air and light in.',
  '每天开窗两次，每次十五分钟，被褥常晒。':
    'Air the rooms twice a day for fifteen minutes, and sun the bedding.',
  '口味偏向哪一味，那一味所入的脏腑就多用一分力。':
    'Each taste goes to an organ: the one you like best works hardest.',
  '五谷为养，五果为助，五味调和，不偏一味。':
    'Grain to live on, fruit to help, and no taste above the others.',
  '最爱的那一味每周减两餐，换成清淡的。': 'Twice a week have something light instead of your favorite taste.',

  // Old books
  '《素问·天元纪大论》': 'Sùwèn · Tiānyuánjì Dàlùn',
  '《素问·六元正纪大论》': 'Sùwèn · Liùyuán Zhèngjì Dàlùn',
  '《素问·四气调神大论》': 'Sùwèn · Sìqì Tiáoshén Dàlùn',
  '《素问·气交变大论》': 'Sùwèn · Qìjiāobiàn Dàlùn',
  '《素问·至真要大论》': 'Sùwèn · Zhìzhēnyào Dàlùn',
  '《素问·五运行大论》': 'Sùwèn · Wǔyùnxíng Dàlùn',
  '《素问·五常政大论》': 'Sùwèn · Wǔchángzhèng Dàlùn',
  '《素问·异法方宜论》': 'Sùwèn · Yìfǎ Fāngyí Lùn',
  '《素问·脏气法时论》': 'Sùwèn · Zàngqì Fǎshí Lùn',
  '《灵枢·寿夭刚柔》': 'Língshū · Shòuyāo Gāngróu',
  '《灵枢·天年》': 'Língshū · Tiānnián',
  '《渊海子平》': 'Yuānhǎi Zǐpíng',
  '《灵枢·通天》': 'Língshū · Tōngtiān',
  '《吕氏春秋·尽数》': 'Lǚshì Chūnqiū · Jìnshù',
  '《千金要方·居处法》': 'Qiānjīn Yàofāng · Jūchù Fǎ',
  '《黄帝内经·素问》《灵枢·阴阳二十五人》': 'Sùwèn; Língshū · Yīnyáng Èrshíwǔ Rén',
  '《素问·上古天真论》：“恬惔虚无，真气从之，精神内守，病安从来。”':
    '“Calm and content, with the spirit kept within, how should illness come?” Sùwèn · Shànggǔ Tiānzhēn Lùn',

  // What is said of a day's emotions
  '以{win}胜{lose}': '{win} settles {lose}',
  '{over}克{under}': '{over} restrains {under}',
  '七情是喜、怒、忧、思、悲、恐、惊，说的是心受到的触动；五志是怒、喜、思、悲、恐，各归一脏。忧随悲入肺，惊随恐入肾。':
    'The seven feelings are joy, anger, worry, thought, grief, fear and fright: what moves the heart. The five emotions each belong to an organ; worry goes with grief to the lungs, fright with fear to the kidneys.',
  '根据精气神评定与戒指实测推算 · {date}': 'Calculated from examinations and the ring · {date}',
  '这天五种情绪大体相当，没有哪一种特别突出。': 'The five emotions are fairly even. None stands out.',
  '这天「{emotion}」比平和时多一些，先照顾好{organ}。':
    'There is more {emotion} than in balance. Look after this organ first: {organ}.',
  '这天「{emotion}」比平和时少一些，可以给{organ}添一点力。':
    'There is less {emotion} than in balance. Give this organ some strength: {organ}.',
  '《素问·阴阳应象大论》：“怒伤肝，悲胜怒。”':
    '“Anger harms the liver. Grief settles anger.” Sùwèn · Yīnyáng Yìngxiàng Dàlùn',
  '《素问·举痛论》：“喜则气和志达，荣卫通利。”':
    '“With joy, Qi is at peace and flows freely.” Sùwèn · Jǔtòng Lùn',
  '《素问·举痛论》：“思则心有所存，神有所归，正气留而不行，故气结矣。”':
    '“In thought the heart holds on to something, Qi stays and does not move: it knots.” Sùwèn · Jǔtòng Lùn',
  '《素问·举痛论》：“悲则心系急，肺布叶举……荣卫不散，热气在中，故气消矣。”':
    '“Grief tightens the heart and lifts the lungs; heat stays within, and Qi is used up.” Sùwèn · Jǔtòng Lùn',
  '《素问·举痛论》：“恐则精却，却则上焦闭，闭则气还，还则下焦胀。”':
    '“In fear essence draws back, Qi returns and swells below.” Sùwèn · Jǔtòng Lùn',
  '该坚持的会坚持，说完也就放下了。': 'You stand your ground, and then let it go.',
  '容易急，两胁发紧，夜里一两点容易醒。': 'Quick to anger, tight sides, awake at 1 or 2 AM.',
  '事事退让，话到嘴边又咽回去，胸口发闷。': 'You give in and swallow your words; the chest feels tight.',
  说话前先慢慢呼一口气: 'Breathe out slowly before you speak',
  '按揉太冲，每侧两分钟': 'Press Taichong (LR3), two minutes each side',
  '晚上十一点前睡，让肝血归藏': 'Be asleep by 11 PM, when the liver takes its blood back',
  '金能制木，听一首低回的曲子，火气就落下来。':
    'Metal restrains Wood: a quiet, sad tune lets the heat go down.',
  '心里是松的，做事有兴致，睡得也安稳。': 'Light at heart, keen on what you do, sleeping well.',
  '兴奋得停不下来，心跳偏快，入睡晚。': 'Too excited to stop, a quick heartbeat, late to sleep.',
  '提不起兴致，笑得少，早上不想开始。': 'Little interest, few smiles, hard to begin the day.',
  每天留半小时给喜欢的事: 'Half an hour a day for what you love',
  '午间闭目十五分钟，养一养心': 'Close your eyes for fifteen minutes at noon',
  把今天的一件好事讲给家人听: 'Tell your family one good thing of the day',
  '水能制火，想一想还没做完的事，心就收回来了。':
    'Water restrains Fire: think of what is not done yet, and the heart comes back.',
  '想得清楚，也放得下，胃口不受影响。': 'You think clearly and let go; your appetite is fine.',
  '同一件事反复想，胃口变差，肚子容易胀。':
    'The same thoughts again and again, little appetite, a bloated belly.',
  '注意力散，事情做到一半就换另一件。': 'Scattered: one thing is left half done for the next.',
  '把惦记的事写下来，定一个处理的时间': 'Write down what is on your mind, with a time to deal with it',
  饭后慢走十五分钟: 'Walk slowly for fifteen minutes after meals',
  '吃饭时不看手机，不谈难题': 'No phone and no problems at the table',
  '木能制土，痛快地动一动、喊一声，结住的气就开了。':
    'Wood restrains Earth: move, shout, and the knot comes undone.',
  '会难过，也会过去，呼吸是顺的。': 'Sadness comes and passes; you breathe freely.',
  '容易叹气，说话没力气，看什么都淡淡的。': 'Many sighs, a weak voice, everything looks pale.',
  '很久没有为什么事动过心，感受变得迟钝。': 'Nothing has moved you for long; feelings are dull.',
  上午晒二十分钟太阳: 'Twenty minutes of morning sun',
  清晨做十次深长的呼吸: 'Ten deep, long breaths in the morning',
  约一位朋友当面说说话: 'Meet a friend and talk',
  '火能制金，去见一个让你笑的人，气就聚回来了。':
    'Fire restrains Metal: see somebody who makes you laugh, and your Qi returns.',
  '知道小心，但不被担心牵着走。': 'Careful, but not led by worry.',
  '心里不踏实，腰膝发软，夜里起夜多。': 'Uneasy, weak in back and knees, up at night.',
  '胆子大过了头，累了也不知道停。': 'Too bold to notice that you are tired.',
  睡前温水泡脚十二分钟: 'A warm foot bath of twelve minutes before bed',
  '按揉太溪，每侧两分钟': 'Press Taixi (KI3), two minutes each side',
  把担心的事分成今天能做的一小步: 'Make one small step for today out of what worries you',
  '土能制水，把事情想明白、写下来，怕就小了。':
    'Earth restrains Water: think it through, write it down, and fear shrinks.',

  // The model's conclusions
  '时令与先天都在帮你，顺着节气作息就好。': 'Season and birth are on your side. Live with the seasons.',
  '时令对你有些约束，这段时间少熬夜，多留余地。':
    'The season holds you back a little. Fewer late nights, more room.',
  '水土与居处养得住你，保持现在的饮食。': 'Where you live does you good. Go on eating as you do.',
  '水土或居处对你有些约束，先从通风、饮水和口味改起。':
    'Your surroundings hold you back a little. Begin with fresh air, water and food.',
  '身心的节奏是稳的，继续按时吃、按时睡。':
    'Body and mind keep a steady pace. Go on eating and sleeping on time.',
  '身心有些疲倦，先把睡眠补回来，再谈运动。':
    'Body and mind are a little tired. Sleep first, exercise later.',
  '{shares} × 各自得分': '{shares} × their scores',
  '早睡一小时，少熬夜，饮食添一点黑豆和核桃。': 'Sleep an hour earlier, and eat black soybeans and walnuts.',
  '三餐吃热的，饭后慢走，别一口气做完所有事。':
    'Eat warm meals, walk after them, and do not do everything at once.',
  '午间闭目一刻，睡前放下手机，让心安静下来。': 'Close your eyes at noon, and put the phone away before bed.',
  三者相当: 'Even',
  精偏低: 'Essence is low',
  气偏低: 'Qi is low',
  神偏低: 'Spirit is low',
  '三项相差不大，步子一致，守住现在的作息。': 'The three are close together. Keep your present routine.',

  // Points of the meridians
  阳陵泉: 'Yanglingquan (GB34)',
  太冲: 'Taichong (LR3)',
  太渊: 'Taiyuan (LU9)',
  合谷: 'Hegu (LI4)',
  足三里: 'Zusanli (ST36)',
  三阴交: 'Sanyinjiao (SP6)',
  神门: 'Shenmen (HT7)',
  后溪: 'Houxi (SI3)',
  委中: 'Weizhong (BL40)',
  太溪: 'Taixi (KI3)',
  内关: 'Neiguan (PC6)',
  外关: 'Waiguan (TE5)',
  '膝外侧腓骨小头前下方，疏利胆气': 'below the outer side of the knee; lets gallbladder Qi flow',
  '足背第一、二跖骨之间，疏肝理气': 'on the foot between the first two bones; eases the liver',
  '腕横纹拇指侧的凹陷处，补益肺气': 'at the wrist on the side of the thumb; helps the lungs',
  '手背虎口处，清利头面；怀孕时穴位先放下':
    'between thumb and forefinger; clears the head. Do not press during pregnancy.',
  '外膝眼下四横指，健运脾胃': 'four fingers below the knee; helps digestion',
  '内踝尖上四横指，调养气血；怀孕时穴位先放下':
    'four fingers above the inner ankle; tends Qi and blood. Do not press during pregnancy.',
  '腕横纹小指侧的凹陷处，安神助眠': 'at the wrist on the side of the little finger; helps you sleep',
  '握拳时小指侧横纹尽头，舒展肩颈': 'below the little finger on the edge of the fist; eases the neck',
  '膝后横纹正中，舒缓腰背': 'in the middle behind the knee; eases the back',
  '内踝尖与跟腱之间，养护肾气': 'between inner ankle and tendon; tends the kidneys',
  '腕横纹上三横指，宽胸宁心': 'three fingers above the wrist, inside; calms the heart',
  '腕背横纹上三横指，通调三焦': 'three fingers above the wrist, outside; regulates the Triple Burner',
  按揉1分钟: 'Press 1 min',
  按揉2分钟: 'Press 2 min',
  按揉3分钟: 'Press 3 min',
  轻按1分钟: 'Lightly 1 min',
  睡前轻按1分钟: 'Before bed, 1 min',
  '先养偏弱的几条：早睡一小时。穴位你先放下。':
    'Look after the weak ones first: go to bed an hour earlier. Leave pressure points alone for now.',
  '先养偏弱的几条：早睡一小时，按揉下面的穴位。':
    'Tend the weak ones first: sleep an hour earlier and press the points below.',
  '保持现在的作息，顺着时辰做事就好。': 'Keep your days as they are, in tune with the hours.',
  '{high}偏盛，{low}偏弱，其余平稳。': 'High: {high}. Low: {low}. The others are steady.',
  '{high}偏盛，其余平稳。': 'High: {high}. The others are steady.',
  '{low}偏弱，其余平稳。': 'Low: {low}. The others are steady.',
  '十二条经络都在平稳的范围内。': 'All twelve meridians are steady.',

  // What each element brings along
  柑橘: 'Citrus',
  南瓜: 'Pumpkin',
  白萝卜: 'White radish',
  杏仁: 'Almonds',
  海带: 'Kelp',
  黑芝麻: 'Black sesame',
  '心里有话，当天说完；气顺了，觉也就顺了。': 'Say what is on your mind the same day, and you sleep well.',
  '每天留二十分钟什么也不做，让灯芯歇一歇。': 'Do nothing for twenty minutes a day and let the wick rest.',
  '先吃好自己的饭，再去操心别人的饭。': 'Have your own meal first, then worry about others’.',
  '给别人留一寸余地，也给自己留一寸。': 'Leave others an inch of room, and yourself too.',
  '想到七成就动手，余下三成边走边想。': 'Begin when you are 70 percent sure; the rest comes on the way.',
  青白: 'pale',
  '头小脸长，额头开阔': 'small head, long face',
  '肩背宽，身板直': 'broad, straight back',
  小巧灵活: 'small, nimble hands',
  红润: 'rosy',
  '头小，下颏略尖': 'small head, pointed chin',
  '肌肉丰满，线条好看': 'well-shaped muscles',
  '小巧，步子快而稳': 'quick, steady steps',
  黄润: 'golden',
  头大脸圆: 'large head, round face',
  '丰厚匀称，腰腹有肉': 'full, even build',
  '腿脚结实，步子安稳': 'strong legs, calm steps',
  白净: 'fair',
  '脸方，头小': 'square face, small head',
  '不宽，挺拔清瘦': 'slim and upright',
  '骨轻，动作利落': 'light bones, brisk moves',
  这天还没到: 'This day is still to come',
  偏深: 'dark',
  '头大，两颊清瘦': 'large head, lean cheeks',
  '肩窄背长，腰腹沉实': 'narrow shoulders, long back',
  '闲不住，走路微微摇摆': 'restless, with a swinging walk',
  扫描二维码查看完整报告: 'Scan the code to see the whole report',
  保存二维码: 'Save Code',
  '{day} 前有效，拿到它的人都能看': 'Works until {day}, for whoever has it',
};
