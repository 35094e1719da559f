/*
 * Holds the English for the settings area: the menu, general and language options, skins, answer
 * style, the page about the app, disclosures of collected and shared information, notification and
 * permission switches, identity checks and help. Each entry stands alone, yet many sentences name
 * a label that is itself an entry, so the two have to be changed together. The disclosures and
 * privacy promises describe behavior that lives elsewhere, and editing them alters only what users
 * are told. Entries are found by their Chinese text, not by their place, so the section comments
 * and the order serve the reader alone.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * Label names quoted in sentences must follow the labels: "Tap Allow" relies on the entry 授权, and
 * the help answer on relatives repeats "Family & Authorization" and "About Archive Authorization".
 * Spaces at the edges matter where pieces are joined, as after "Look it up: " or before " · Calls
 * you". The \n in the filing text is a real line break and part of the key. Near-identical keys
 * are separate entries: 使用目的 is a bare heading, while the form with a colon takes {v}. In the
 * coverage text n is a percentage but m a count: 80 and 40 give "This language covers 80%, 40
 * texts remain to be translated".
 */
export const SETTINGS_EN: UiDictionary = {
  '你的气血能量正在慢慢积蓄，像一块需要温柔充电的电池。宜少熬、早睡，给元气一个回满的时间。':
    'Your energy is quietly rebuilding, like a battery that needs a gentle charge. Sleep a little earlier and let your vitality refill.',
  '建议：早睡、不过度消耗。': 'Advice: sleep early, avoid overexertion.',
  '身体的能量储备偏柔，容易觉得累。建议适度散步、少过度消耗，慢慢把续航养回来。（两周）':
    'Your energy is a little low, and you may tire easily. Gentle walks and a regular routine will slowly bring it back. Let’s look again in two weeks.',
  '基于「气虚质」的判定，建议适度散步+规律作息，两周复察；仅供参考，不能替代专业医疗诊断。':
    'Based on a Qi-deficient constitution: keep a regular routine and stay moderately active; check again in two weeks. For reference only, not a substitute for a medical diagnosis.',
  // The legal documents themselves are valid in Chinese.
  澄岚用户协议: 'ChengLan User Agreement',
  澄岚隐私政策: 'ChengLan Privacy Policy',
  澄岚社区规范: 'ChengLan Community Rules',
  本协议最终解释权在法律允许范围内归运营主体所有:
    'To the extent permitted by law, the operator reserves the right of final interpretation',

  // The menu of all settings
  账号与安全: 'Account & Security',
  个人资料: 'Personal Profile',
  '名号、头像、出生信息、常驻地': 'Name, avatar, birth info, location',
  实名认证: 'Real-name Verification',
  未认证: 'Not verified',
  安全中心: 'Security Center',
  '密码、手机号、账号注销': 'Password, phone number, account deletion',
  登录设备管理: 'Logged-in Devices',
  查看并管理已登录设备: 'View and manage devices that are logged in',
  登录与操作日志: 'Login & Activity Log',
  家人与授权: 'Family & Authorization',
  家人档案管理: 'Family Archives',
  '添加家人、查看家庭成员档案': 'Add family members and view their archives',
  档案授权说明: 'About Archive Authorization',
  家人详细档案的查看授权机制: 'How viewing a family member’s detailed archive is authorized',
  设备与感知: 'Devices & Sensing',
  健康设备管理: 'Health Devices',
  '戒指/手环/体脂秤的连接、佩戴与电量状态': 'Connection, wear and battery of ring, band and body fat scale',
  '{n} 台已连接': '{n} connected',
  '戒指电量 {n}%': 'Ring battery {n}%',
  暂无设备: 'No devices yet',
  '蓝牙扫描、扫码绑定生态硬件与健康应用':
    'Find devices by Bluetooth, or scan a code to link devices and health apps',
  体征异常提醒并通知家人: 'Alerts you and your family to abnormal vital signs',
  已开启: 'On',
  已关闭: 'Off',
  偏好设置: 'Preferences',
  当前气质形象: 'Current Temperament Avatar',
  国风数字人图鉴: 'Gallery of Chinese-style avatars',
  版本形态: 'App Edition',
  '标准版 / 老人版 / 儿童版，切换后立即生效': 'Standard / Senior / Kids edition, takes effect at once',
  标准版: 'Standard edition',
  老人版: 'Senior edition',
  儿童版: 'Kids edition',
  使用中: 'In use',
  通用设置: 'General',
  主题皮肤: 'Themes & Skins',
  '五行配色与深浅外观，整页全局生效': 'Five Elements colors, light or dark, for the whole app',
  个性化回答: 'Personalized Answers',
  '澄岚 AI 的回答风格与深度': 'Style and depth of ChengLan AI answers',
  灵识进化: 'Evolution',
  '澄岚对你的认知演化，于静默中持续进行': 'How ChengLan quietly gets to know you',
  名词注释手册: 'Glossary',
  中医与中国文化名词拼音对照与详细注释: 'Terms of TCM and Chinese culture with pinyin and detailed notes',
  修炼提醒: 'Practice Reminders',
  灵境修炼计划与提醒时间: 'Practice plans',
  消息与隐私: 'Messages & Privacy',
  消息通知: 'Notifications',
  '修炼、档案、活动等通知开关': 'Switches for practice, archive, event and other notifications',
  隐私设置: 'Privacy',
  '数据导出、可见范围、痕迹清理': 'Data export, visibility, clearing of traces',
  权限管理: 'Permissions',
  '相机、麦克风、相册、位置等系统权限': 'Camera, microphone, album, location and other system permissions',
  个人信息收集清单: 'Information We Collect',
  '我们收集哪些信息、用于何处': 'What we collect and what it is used for',
  第三方信息共享清单: 'Third-Party Sharing',
  由运营这个服务的人选用: 'Chosen by whoever runs this service',
  '合作方、共享信息类型与保护措施': 'Partners, kinds of shared information and safeguards',
  支持与服务: 'Support & Service',
  意见反馈: 'Feedback',
  '问题与建议，我们会认真阅读': 'Issues and suggestions — we read every one',
  联系客服: 'Contact Support',
  常见问题与在线服务时间: 'FAQ and service hours',
  关于澄岚: 'About ChengLan',
  检查更新: 'Check for Updates',
  检测是否有新版本可用: 'See whether a new version is available',
  '正在检查…': 'Checking…',
  当前已是最新版本: 'You have the latest version',
  '检测失败，请稍后重试': 'Check failed, please try again later',
  退出登录: 'Log Out',
  '确认退出登录？': 'Log out?',
  '退出后需重新登录才能同步你的档案、修炼与福气数据，本地偏好设置会保留。':
    'You’ll need to log in again to sync your archive, practice and Zeri. Your preferences stay on this device.',
  '退出登录失败，请稍后重试': 'Logout failed, please try again later',
  取消: 'Cancel',
  家人档案授权机制: 'Authorization of Family Archives',
  '澄岚高度重视每位家庭成员的档案隐私：':
    'ChengLan takes the privacy of every family member’s archive seriously:',
  '· 你可以为家人建立档案并查看其概览信息（生命指数、体质速览等）。':
    '· You can create archives for your family and view their overview (Life Index, constitution at a glance and more).',
  '· 家人的详细档案（天文运气、地理水土、心身人事等）需其本人注册登录并授权后方可查看。':
    '· A detailed archive (sky and seasonal Qi, land and climate, body, mind and life) can be viewed only after its owner has registered, logged in and authorized you.',
  '· 家人可随时在其「设置 - 家人与授权」中管理或收回授权。':
    '· They can manage or withdraw the authorization at any time under Settings - Family & Authorization.',

  // General settings
  '语言 Language': 'Language',
  语言: 'Language',
  首页生命指数卡片: 'Life Index Card on Home',
  历法: 'Calendar',
  农历: 'Lunar',
  公历: 'Gregorian',
  干支历: 'Ganzhi',
  五运六气: 'Five Movements & Six Qi',
  '农历显示月份与节气节日，干支历显示年月日干支，五运六气显示岁运与当前气步':
    'Lunar shows the month with solar terms and festivals, Ganzhi the stems and branches of year, month and day, Five Movements & Six Qi the movement of the year and the current Qi step',
  显示内容: 'Content',
  '精简 · 月日': 'Compact · Month and day',
  '完整 · 含年份': 'Full · With year',
  '精简仅显示月日与当期信息（如「七月初六」）；完整则包含年份（如「丙午年 七月初六」）':
    'Compact shows only month/day and current info (e.g. “7/6 Lunar”); Full includes the year (e.g. “Bingwu Year, 7/6 Lunar”)',
  节日显示: 'Festivals',
  仅节日名: 'Name only',
  '节日 + 日期': 'Name + date',
  '节日或节气当天：「仅节日名」直接显示如「七夕」；「节日 + 日期」显示如「七月初六·七夕」':
    'On the day of a festival or solar term, “Name only” shows e.g. “Qixi”, “Name + date” e.g. “7/6 Lunar · Qixi”',
  字体大小: 'Font Size',
  标准: 'Standard',
  大字: 'Large',
  特大: 'Extra large',
  '澄岚 · 字体预览': 'ChengLan · Font Preview',
  '澄岚，见心见世界。当前字号会实时应用于设置与相关页面。':
    'ChengLan: see the heart, see the world. The font size applies at once to settings and related pages.',
  长辈模式: 'Elder Mode',
  '开启后使用特大字体、更高对比度，并简化部分交互':
    'Extra large type, higher contrast and simpler interactions',
  '长辈模式已开启：字号已调整为特大，功能入口保持精简。':
    'Elder Mode is on: extra large type and simpler screens.',
  存储: 'Storage',
  清除缓存: 'Clear Cache',
  '清理图片等本地缓存，不会删除你的档案数据':
    'Clears cached pictures and temporary files. Your archive is not deleted',
  已清理: 'Cleared',
  '清理失败，请稍后重试': 'Clearing failed, please try again later',

  // Language
  翻译覆盖度: 'Translation Coverage',
  '当前语言已覆盖 {n}%，剩余 {m} 条待翻译': 'This language covers {n}%, {m} texts remain to be translated',
  '补全由 AI 翻译后保存在本机，仅当前语言生效，可随时重复执行直到 100%':
    'AI translates the missing texts and keeps them on this device, for this language only. Repeat at any time until 100%',
  '一键补全翻译（本次 {n} 条）': 'Fill In Translations ({n} now)',
  已全部覆盖: 'Fully covered',
  '正在补全…': 'Filling in…',
  '这次没有得到新的译文，其余文字仍以英文显示':
    'No new translations this time. The remaining texts stay in English',
  '选择界面显示语言；切换后立即生效，未覆盖的文案将以英文显示':
    'Choose the language of the interface. It changes at once; texts that are not covered are shown in English',
  '阿拉伯语采用从右到左排版，重启 APP 后排版方向将完全生效（界面文字已切换）':
    'Arabic is laid out from right to left. The texts have changed; the layout follows completely after you restart the app',

  // Themes and skins
  '主题皮肤全局生效：皮肤决定主色与页面底色，深浅外观决定亮色或暗色，所有页面同步更换':
    'For the whole app: the skin sets the main color and the page background, the appearance sets light or dark. Every page changes with them',
  深浅外观: 'Light & Dark',
  '跟随系统：设备亮色用紫气东来，设备暗色用玄黑':
    'Follow System: Purple Aura while the device is light, Onyx Black while it is dark',
  五行主题皮肤: 'Five Elements Skins',
  主色: 'Main color',
  '皮肤只改变配色，不改变数据与功能；字号与长辈模式独立生效':
    'A skin changes only the colors, no data and no features. Font size and Elder Mode are independent of it',

  // Personalized answers
  回答风格: 'Style',
  亲切温暖: 'Warm',
  '像一位贴心的老友，语气温和、多用鼓励': 'Like an old friend, gentle and encouraging',
  简洁明快: 'Concise',
  '直给结论，少铺垫，适合快节奏查阅': 'Straight to the conclusion, for a quick look',
  详尽细致: 'Detailed',
  '展开背景与推理过程，信息量更大': 'With background and reasoning, more to read',
  专业严谨: 'Professional',
  '用词克制精准，注重依据与边界': 'Measured and precise, mindful of evidence and limits',
  回答深度: 'Depth',
  概要: 'Brief',
  适中: 'Balanced',
  深入: 'Deep',
  内容与称呼: 'Content & Form of Address',
  引用典籍原文: 'Quote the Classics',
  '回答中附带《灵枢》《黄帝内经》等出处': 'Answers name their sources, such as Língshū and Huángdì Nèijīng',
  个性化内容推荐: 'Personalized Content',
  根据你的体质与修炼进度推荐内容: 'Recommendations by your constitution and practice',
  养生好物推荐: 'Wellness Product Picks',
  对话结果中匹配推荐可购买的养生好物: 'Matching wellness products to buy, along with the answers',
  澄岚如何称呼你: 'What should ChengLan call you?',
  留空则使用你的名号: 'Leave empty to use your name',
  风格预览: 'Preview',
  '{name}，{text}': '{name}, {text}',
  ' · 称呼你为「{name}」': ' · Calls you “{name}”',
  '—— 将附典籍依据，如《灵枢·阴阳二十五人》':
    '—— With sources from the classics, e.g. Língshū · Yīnyáng Èrshíwǔ Rén',

  // About the app
  '澄 岚': 'ChengLan',
  '澄岚，见心见世界。': 'ChengLan: see the heart, see the world.',
  '「澄」是静水，「岚」是山间初晴的雾气。我们以此为名，愿生命回到它本来的样子：清明、从容、自在。':
    'Cheng is still, clear water; Lan is the mist that rises in the mountains after rain. We chose the name in the hope that life returns to what it naturally is: clear, unhurried and free.',
  '健康不该是一堆冰冷的指标，而是身心与天地的和谐。《黄帝内经》说：「上知天文，下知地理，中知人事，可以长久。」这句话，是澄岚的根基。':
    'Health shouldn’t be a pile of cold figures, but body and mind in harmony with heaven and earth. Huángdì Nèijīng says: “Those who know the heavens above, the earth below and the people between them may endure.” ChengLan is built on these words.',
  '澄岚是你的 AI 生命管家：以自研的生命探索大模型为脑，以 QFSE 全织物柔性可穿戴设备为感官，把望闻问切化作随身的数字关怀。':
    'ChengLan is the AI steward of your life. Its brain is our own model for exploring life, its senses are the flexible all-fabric QFSE wearables; together they turn looking, listening, asking and feeling the pulse into digital care that goes with you.',
  '它从三个维度读懂你——': 'It reads you in three dimensions —',
  '你的先天禀赋、体质根源': 'Your innate endowment and the root of your constitution',
  '你身处的时空环境、五运六气': 'The time and place around you, the Five Movements and Six Qi',
  '你当下的身心状态、情绪脉动': 'Your body and mind at this moment, the pulse of your emotions',
  '从监测走向辨证，从量化走向干预。技术不是要取代古老的智慧，而是让它离你更近。':
    'From monitoring to pattern differentiation, from measuring to acting. Technology is not there to replace old wisdom but to bring it closer to you.',
  '愿你见心。愿你见世界。': 'May you see the heart. May you see the world.',
  产品理念: 'Our Idea',
  '澄岚源自《灵枢》的「阴阳二十五人」，融汇天时运气、地理水土与身心人事三个维度，凝成你的生命指数与五行气质档案。在灵境中修炼，涵养精气神；每一天的坚持，都以福气回馈。知己，顺时，养心，行远。':
    'ChengLan grew from the twenty-five Yin-Yang types of Língshū. It joins three dimensions, the season and its Qi, the land and its climate, body, mind and human affairs, into your Life Index and your Five Elements temperament. Practice nurtures Jing, Qi and Shen, and every day that you keep at it is rewarded with Zeri. Know yourself, follow the seasons, nurture the heart, go far.',
  生命指数: 'Life Index',
  五行气质: 'Five Elements',
  灵境修炼: 'Practice',
  协议与合规: 'Agreements & Compliance',
  用户协议: 'User Agreement',
  隐私政策: 'Privacy Policy',
  社区规范: 'Community Rules',
  资质与备案: 'Registration',
  APP备案编号: 'App Filing Number',
  '查询核对：': 'Look it up: ',
  发布平台信息: 'Publishing Information',
  证书MD5: 'Certificate MD5',
  已复制备案编号: 'Filing number copied',
  '{no}\n请在浏览器打开 {url} 查询核对': '{no}\nOpen {url} in a browser to look it up',
  已复制备案信息: 'Filing information copied',
  版本: 'Version',
  '当前 v{v}': 'Current v{v}',
  '澄岚团队 出品': 'Made by the ChengLan Team',
  '本应用内容仅供参考，不构成医疗建议':
    'The content of this app is for reference only and does not constitute medical advice',

  // What is collected, and with whom it is shared
  主动提供: 'You provide it',
  使用中生成: 'Created in use',
  授权后使用: 'After permission',
  自动收集: 'Automatic',
  '使用目的：{v}': 'Purpose: {v}',
  注册与登录: 'Registration & Login',
  手机号码: 'Phone number',
  '昵称（名号）': 'Nickname (name)',
  头像: 'Avatar',
  性别: 'Gender',
  出生日期与时刻: 'Date and time of birth',
  出生地: 'Birthplace',
  现居地: 'Place of residence',
  澄岚对话: 'Conversations with ChengLan',
  文字对话内容: 'What you write',
  '语音对话内容（实时转写为文字）': 'What you say (transcribed to text at once)',
  健康探询与体质报告: 'Health Inquiry & Constitution Report',
  探询问卷作答: 'Answers in the inquiry',
  体质判定结果: 'Constitution result',
  情志状态记录: 'Records of emotional state',
  微体检: 'Quick Check',
  心率: 'Heart rate',
  血氧: 'Blood Oxygen',
  血压: 'Blood pressure',
  体温: 'Body temperature',
  '心率变异性（HRV）': 'Heart rate variability (HRV)',
  睡眠与压力自评: 'Self-assessed sleep and stress',
  家人档案: 'Family Archives',
  家人称呼: 'What you call them',
  家人出生信息: 'Their birth info',
  与家人关系: 'How you are related',
  修炼与打卡: 'Practice & Check-ins',
  修炼记录: 'Practice records',
  打卡内容: 'Check-ins',
  心情标记: 'Mood marks',
  收藏的消息与内容: 'Saved messages and content',
  '相机 / 相册 / 麦克风 / 通知': 'Camera / Album / Microphone / Notifications',
  拍摄的头像照片: 'Photos taken as avatar',
  选择的相册图片: 'Pictures chosen from the album',
  语音通话音频流: 'Audio of voice calls',
  修炼提醒通知: 'Practice reminders',
  设备与日志信息: 'Device & Log Information',
  设备型号: 'Device model',
  操作系统版本: 'System version',
  设备标识符: 'Device identifier',
  我们承诺不收集: 'What We Never Collect',
  '更新日期：2026 年 8 月 · 如清单内容发生变更，我们将在应用内提前公示':
    'Last updated: August 2026 · We will post an in-app notice in advance if there are any changes to this list',
  使用场景: 'Where it is used',
  共享的信息类型: 'What is shared',
  使用目的: 'Purpose',
  'Supabase 认证与数据库服务': 'Supabase Authentication and Database Service',
  账号资料: 'Account details',
  你主动填写的档案与记录内容: 'Archives and records that you fill in',
  '提供账号体系与数据存储，让你在多台设备上看到同样的内容':
    'Keeps accounts and data, so that you see the same on all your devices',
  '传输全程使用 TLS 加密，数据按行隔离，仅你本人可以访问自己的数据':
    'Encrypted with TLS on its way and isolated row by row: only you can reach your data',
  '豆包大模型（AI 能力）': 'Doubao Large Model (AI)',
  北京火山引擎科技有限公司: 'Beijing Volcano Engine Technology Co., Ltd.',
  '生成澄岚对话、探询报告、运势解读以及音乐与芳香推荐文案':
    'Writes the conversation, inquiry reports, fortune readings and recommendations of music and aromas',
  当前对话文本: 'Text of the current conversation',
  经过去标识化处理的体质特征与状态摘要: 'De-identified summary of constitution and state',
  '通过大语言模型推理，生成对话回答与个性化内容':
    'A large language model infers answers and personal content',
  '仅发送当前对话所需的最少上下文，不发送手机号等直接标识信息':
    'Only the context the conversation needs is sent, never your phone number or any other direct identifier',
  'Open-Meteo 开放气象服务': 'Open-Meteo Weather Service',
  'Open-Meteo（开源气象数据项目）': 'Open-Meteo (open-source weather data project)',
  '节气天气、五运六气环境推演与今日环境卡片':
    'Weather of the solar term, calculation of the Five Movements and Six Qi, today’s environment card',
  '常驻地的城市级地名（如「上海市徐汇区」）':
    'Name of your place of residence at city level (e.g. Xuhui District, Shanghai)',
  获取你所在地区的实时天气与空气质量: 'Current weather and air quality of your region',
  '仅使用城市级地名，不发送坐标，也不与你的账号关联':
    'Only the name at city level is used. No coordinates are sent, and nothing is linked to your account',
  'S3 兼容对象存储服务': 'S3-compatible Object Storage',
  云对象存储服务商: 'Cloud storage provider',
  '头像图片、生成的音乐与海报图片的存储与分发': 'Stores and delivers avatars, generated music and posters',
  你上传的图片文件: 'Pictures that you upload',
  应用为你生成的音频与图片文件: 'Audio and pictures that the app makes for you',
  我们的共享原则: 'How We Share',
  '更新日期：2026 年 8 月 · 如对信息共享有疑问，可通过「意见反馈」联系我们':
    'Last updated: August 2026 · Questions about shared information? Write to us through Feedback',

  // Which notices the user wants
  消息管理: 'Manage Messages',
  允许接收消息通知: 'Allow messages',
  在系统通知栏显示: 'Show in the notification bar',
  '澄岚开着时，新消息也显示在手机通知栏；没开时，打开就能看到':
    'While ChengLan is open, new messages also show in the notification bar. Otherwise you see them when you open it',
  去授权: 'Allow',
  已授权: 'Allowed',
  '允许为你在“澄岚”中订阅的具体消息': 'The messages you receive from ChengLan',
  点击分类可进入更细分的消息类型设置: 'Tap a category for finer settings',
  没有这类消息: 'No messages of this kind',
  '消息总开关已关闭，请先在上一级开启': 'All messages are off. Turn them on one level up first.',
  是否允许以下发送信息: 'Allow these messages',
  养生提醒: 'Wellness reminders',
  节气养生提醒: 'Solar terms',
  系统通知: 'System',
  账号安全提醒: 'Account security',

  // What the system allows
  系统权限: 'System permissions',
  前往系统设置管理权限: 'Go to System Settings to manage permissions',
  说明: 'Notes',
  授权: 'Allow',
  需要系统设置: 'System settings needed',
  位置: 'Location',
  '用于扫一扫、拍照识别、头像拍摄': 'For scanning, recognizing photos and taking your avatar',
  麦克风: 'Microphone',
  '用于语音输入、语音对话与视频通话': 'For voice input, voice chats and video calls',
  '用于选择图片、保存命息卡与壁纸': 'For choosing pictures and saving cards and wallpapers',
  '用于地理水土分析、常驻地天气与气运': 'For the land around you, its weather and your luck',
  通知: 'Notifications',
  '用于修炼提醒、档案更新与消息推送': 'For practice reminders, archive updates and messages',

  // Real-name verification
  请先登录后再实名认证: 'Log in first to verify your name',
  姓名: 'Name',
  身份证号: 'ID number',
  认证时间: 'Verified on',
  真实姓名: 'Legal name',
  请输入与身份证一致的姓名: 'As on your identity card',
  '请输入 18 位身份证号': '18 characters',
  提交认证: 'Verify',

  // Help
  曜衡在线: 'Yaoheng online',
  '7×24 智能应答': '24/7 automated reply',
  客服邮箱: 'E-mail',
  点击复制地址: 'Tap to copy',
  '工作日 24h 内回复': 'Reply within 24h on workdays',
  常见问题: 'Common Questions',
  '生命指数是如何计算的？': 'How is the Life Index calculated?',
  '生命指数融合天、地、人三个维度的数据，经量化模型归入精气神体系，映射为 0–100 的数值，每个时辰更新一次。模型说明见「生命指数」详情页。':
    'The Life Index brings together data on heaven, earth and the person. A model sorts them into essence, Qi and spirit and maps them to a number from 0 to 100, anew every double-hour. The Life Index page explains the model.',
  '如何为家人建立档案并查看详细数据？': 'How do I set up an archive for a relative and see its details?',
  '在「生命档案」页可以添加家人并查看概览。家人的详细档案需要对方注册并授权后才能查看，说明见「设置 - 家人与授权 - 档案授权说明」。':
    'Add relatives on the Life Archive page, where you also see an overview. Their detailed archive opens once they have registered and allowed it; see Settings, Family & Authorization, About Archive Authorization.',
  '五行气质（阴阳二十五人）结果可以重新测评吗？': 'Can I take the Five-Element temperament test again?',
  '五行气质由出生信息等先天数据推演而来，不会因重新测评而改变。如果出生信息有误，请在「个人资料」中更正，档案会随之重新推演。':
    'Your temperament follows from innate data such as your birth, so another test would not change it. If your birth details are wrong, correct them in your personal profile and the archive is worked out anew.',
  'vizi的福气值如何获得与使用？': 'How do I earn and spend Zeri?',
  '完成每日修炼任务与签到即可获得福气值，可在福气铺中使用。具体规则见福气页面。':
    'Daily practice and check-ins earn Zeri, which you spend in the Zeri Shop. The Zeri page has the rules.',
  '注销账号后数据还能恢复吗？': 'Can my data be restored after I delete my account?',
  '注销后，档案、修炼记录与福气值将被永久删除，无法恢复。注销前可在「隐私设置」中导出数据。注销入口在「安全中心」，提交后有一段冷静期，其间可以撤回。':
    'No. Archives, practice records and Zeri are deleted for good. Export your data in the privacy settings first. You delete your account in the Security Center; until the cooling-off period ends you can take it back.',
  // The forms of the app
  '切换后立即生效，账号与健康档案不受影响':
    'Takes effect at once. Your account and health archive stay as they are',
  '完整功能，适合自己和家人日常使用': 'All features, for every day',
  全部功能与页面: 'All features and pages',
  正常字号: 'Normal type size',
  个性化推荐与商品推荐: 'Personal and product suggestions',
  '大字版、傻瓜式操作，专为长辈设计': 'Large type and simple steps, made for elders',
  '超大字号 + 少按钮': 'Very large type, few buttons',
  主打音视频实时通话辨证: 'Voice and video calls come first',
  '拍照识别，方案语音播放': 'Photo recognition, and plans read aloud',
  绑定戒指等可穿戴设备: 'Rings and other wearables',
  '与老人版同样简化，并开启儿童隐私保护': 'As simple as the senior edition, with children’s privacy',
  '简化交互 + 大字': 'Simple steps, large type',
  不收集行为画像: 'No profiling',
  关闭个性化推荐与商品推荐: 'No personal or product suggestions',
  '没有社交功能（气场社区不可见）': 'No social features (the community is hidden)',
  建议由家长设置: 'Best set up by a parent',
  继续使用: 'Keep Using It',
  '切换到{name}': 'Switch to {name}',
  '儿童隐私保护说明：儿童版不进行个性化画像、不推荐商品、不展示社区内容；儿童产生的健康数据仅对本人与绑定的家人可见。':
    'Children’s privacy: the kids edition does no profiling, suggests no products and shows no community content. A child’s health data can be seen by the child and linked family members only.',

  // Permissions
  '澄岚仅在功能需要时申请对应权限。点击「授权」即可发起系统授权弹窗；被拒绝过的权限需在系统设置中开启。':
    'ChengLan asks for a permission only when a feature needs it. Tap Allow and the system will ask you; what was denied before has to be turned on in the system settings.',
  '「{label}」权限已被系统拒绝，请在系统设置中手动开启':
    'The system has denied “{label}”. Turn it on in the system settings.',
  '「{label}」权限未开启，可稍后前往系统设置开启':
    '“{label}” is off. You can turn it on later in the system settings.',
  '· 拒绝某项权限不会影响其他功能的使用，仅对应能力不可用。':
    '· Denying a permission affects no other feature: only what needs it is unavailable.',
  '· 通知权限用于修炼打卡提醒与档案更新通知，建议开启。':
    '· Notifications remind you of your practice and tell of changes in the archive. We suggest turning them on.',
  '· 相册采用系统级选择器时，应用只能访问你主动选择的图片。':
    '· Where the system’s own picker is used, the app sees only the pictures that you choose.',

  // Real name
  '实名信息仅用于账号安全与合规要求，澄岚不会对外展示或用于其他用途':
    'Your name is used for account security and legal requirements only. ChengLan never shows it to others or uses it for anything else.',
  请输入真实姓名: 'Enter your real name',
  请输入身份证号: 'Enter your ID number',
  认证失败: 'Not Verified',
  请核对信息后重试: 'Check what you entered and try again',

  // Help
  '人工客服服务时间：工作日 9:00 – 18:00（节假日除外），非工作时间可先由曜衡为你解答':
    'Our staff answer on working days from 9 AM to 6 PM (China time, not on holidays). At other times Yaoheng can help you first',
  客服邮箱已复制到剪贴板: 'The support address was copied to the clipboard',

  // What is collected and shared
  '依据《个人信息保护法》，我们在此公示澄岚收集的个人信息。我们遵循「最小必要」原则，只收集各项功能所必需的信息；你可以随时在「设置 - 隐私设置」中管理或导出自己的数据。':
    'As the Personal Information Protection Law requires, this is the personal information that ChengLan collects. We collect the least that each feature needs. You can manage or export your data at any time in Settings - Privacy.',
  '创建并验证账号，保障账号安全，并在需要时帮助你找回账号':
    'To create and verify your account, keep it safe, and help you recover it when needed',
  '用于八字排盘、真太阳时校正、五运六气推演与生命档案，是核心服务的基础数据':
    'For your birth chart, the correction to true solar time, the movements and Qi of the year, and your Life Archive: the core of the service',
  '让澄岚理解并回答你的问题；保留历史记录，以便连续对话和你日后回看':
    'So that ChengLan understands and answers you. The history is kept so that conversations can continue and you can read them again',
  '建立体质档案并给出调养建议，也是音乐、芳香与膳食推荐的依据':
    'To know your constitution and advise you, and to suggest music, scents and meals',
  '生成体征卡片与健康趋势，呈现当日状态与建议':
    'For cards of vital signs and health trends, and to show how you are today, with advice',
  '建立家人档案并展示概览；详细档案仅在家人本人注册并授权后可见':
    'To set up family archives and show an overview. Details can be seen only after the family member has signed up and agreed',
  '用于福气、修炼计划与收藏功能，并保留其历史记录':
    'For Zeri, practice plans and favorites, with their history',
  '保障账号安全，提醒异常登录，排查故障并保持服务稳定':
    'To keep your account safe, warn of unusual logins, find faults and keep the service stable',
  通讯录与通话记录: 'Contacts and call history',
  短信内容: 'Text messages',
  浏览记录: 'Browsing history',
  剪切板内容: 'The clipboard',
  与本应用无关的其他应用信息: 'Information about other apps that have nothing to do with this one',
  '澄岚的部分能力由外部服务商提供。本清单列出处理个人信息的合作方、共享的信息内容以及我们采取的保护措施。':
    'Some of what ChengLan does is provided by others. This list names the partners that process personal information, what is shared with them, and how we protect it.',
  '最小必要：只共享实现功能所必需的信息': 'Minimal: only what a feature needs is shared',
  '去标识化：共享前去除可直接识别你的信息':
    'De-identified: what points to you directly is removed before sharing',
  '不出售：绝不向任何第三方出售个人信息': 'Never sold: we don’t sell personal information to anyone',
  '可追溯：合作方变化时，及时更新并公布本清单':
    'Traceable: when partners change, this list is updated and published',
  节气和养生计划的提醒: 'Solar terms and your wellness plan',
  交节气和过节的当天提醒一次: 'One reminder on the day of a solar term or festival',
  每天列出当天计划要做的事: 'What your plan has for the day',
  设备变动的提醒: 'Changes to your devices',
  设备变动提醒: 'Device changes',
  您的戒指被绑定到另一个账号时通知您: 'Tells you when your ring is added to another account',
  账号与数据的消息: 'Your account and your data',
  '新设备登录、更换手机号或密码、导出或删除数据':
    'New devices, a changed number or password, exported or deleted data',
  '需要您知道或答复的消息，如家人的变动，不受这些开关影响。':
    'What you need to know or answer, such as changes in your family, always reaches you.',
  请家长确认: 'A parent needs to confirm',
  '离开儿童版后，商品和社区会重新出现。': 'Outside the child version, the shop and the community are back.',
  健康档案可以给家人看: 'A health archive to share with family',
  '· 每次授权与收回都有记录，可在「授权管理」查看。':
    '· Each permission given or withdrawn is recorded in the Authorization Center.',
  格式已核对: 'Format checked',
  身份信息格式已核对: 'ID format checked',
  '身份证号格式正确。目前只核对格式，没有与公安系统比对。':
    'The number has a valid format. We check only that: it has not been compared with official records.',
  '这里只核对姓名和身份证号的格式，不与公安系统比对，也不影响账号的安全评分。':
    'This checks only the format of your name and ID number, not official records, and does not change your security score.',
  '身份证号只保留首尾各一位和一段无法还原的校验值。':
    'Of your ID number, only the first and last characters are kept, with a code it cannot be restored from.',
  '· 位置用于天气和地理分析。只有户外运动时会跟随位置计算路程，安卓手机锁屏后也继续，直到你结束运动。':
    '· Location is used for weather and the analysis of place. Only an outdoor workout follows where you are to measure the distance, on Android also with the phone locked, until you end it.',
  '账号注册与登录，个人资料与业务数据的存储': 'Sign-up and sign-in, and storage of profile and app data',
  '保存文件，供你随时打开': 'To keep files for you to open',
  '文件链接含随机编号，别人无法猜到；病历文件的链接还会过期':
    'File links contain random codes that nobody can guess; links to medical papers also expire',
  '用于上传头像、保存海报、语音通话与提醒；仅在你主动使用相应功能时调用':
    'For your profile photo, posters, voice calls and reminders, and only while you use these features',
  '密码（不可还原的形式）': 'Password (in a form that cannot be restored)',
  健康史与病历: 'Health history and medical papers',
  疾病与过敏: 'Illnesses and allergies',
  用药: 'Medicines',
  病历文件: 'Medical papers',
  医保卡与就诊信息: 'Insurance card and visits',
  '建立健康档案，并让建议避开对你不合适的内容':
    'To keep your health archive, and to leave out of all advice what does not suit you',
  望诊与闻诊: 'Inspection and listening',
  '面部、舌部与手部照片': 'Photos of face, tongue and hands',
  声音录音: 'Voice recordings',
  '存入你的档案供你对照；你可以在历史望诊记录里删除照片':
    'Kept in your archive for you to compare; you can delete photos in the inspection history',
  所在城市: 'Your city',
  户外运动时的位置: 'Your position during outdoor workouts',
  你在聊天中发送的位置: 'Locations you send in chats',
  '用于天气与地理分析、计算运动路程，以及把位置发给你选的人':
    'For weather and the analysis of place, the distance of a workout, and to send a location to those you choose',
  社区与私信: 'Community and messages',
  动态与评论: 'Posts and comments',
  关注与点赞: 'Follows and likes',
  '把你写的内容送到你选的人那里，并保留记录':
    'To show what you write to the people you choose, and to keep it',
  购物: 'Shopping',
  收货人与电话: 'Recipient and phone',
  收货地址: 'Delivery address',
  订单: 'Orders',
  处理并寄送你的订单: 'To handle and send your orders',
  实名信息: 'Identity',
  姓氏: 'Family name',
  身份证号的首尾各一位: 'First and last character of the ID number',
  '核对格式，并防止同一证件号用于多个账号':
    'To check the format, and keep one ID number from serving several accounts',
  短信与邮件服务: 'Text messages and email',
  发送登录验证码和邮箱确认链接: 'Sending sign-in codes and email confirmation links',
  手机号码或邮箱: 'Phone number or email',
  验证码或链接: 'Code or link',
  核验账号是你本人的: 'To check that the account is yours',
  '只发送验证码或链接，不含健康信息': 'Carries only a code or link, no health data',
  '孩子是哪一年出生的？': 'In Which Year Was the Child Born?',
  '未满 14 岁的孩子，陌生人一直联系不到，切换回标准版也一样。':
    'Strangers cannot reach a child under 14, also when the phone is back in the standard version.',
  切换到儿童版: 'Switch to the Child Version',
  只是借手机给孩子: 'I Only Lend My Phone to a Child',
  '总开关关闭后，您自己设的提醒、健康预警、家人变动和需要您答复的消息仍会收到。':
    'With everything off, you still get reminders you set yourself, health alerts, changes in your family and messages that need your answer.',
};
