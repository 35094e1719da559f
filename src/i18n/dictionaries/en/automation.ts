import type { UiDictionary } from '../uiDictionary';

export const AUTOMATION_EN: UiDictionary = {
  一键下单: 'Order Now',
  不回传: 'Nothing Comes Back',
  代客发起订单并跳转支付: 'Starts an order for you and goes to the payment',
  '八段锦 跟练': 'baduanjin follow along',
  内容搜索: 'Search',
  写入提醒: 'Write Reminders',
  加湿器: 'Humidifier',
  加购: 'Add to Cart',
  '古琴 静心': 'guqin calm',
  商品搜索: 'Search Goods',
  '回访、打卡、喝水提醒写入系统提醒':
    'Puts visits, check-ins and drinking water among the system’s reminders',
  '在 QQ 音乐开放平台完成 OAuth 授权（最小授权：仅歌单播放）':
    'Authorized on QQ Music’s open platform (playing playlists only)',
  '在京东开放平台完成 OAuth 授权（最小授权：仅商品搜索与下单）':
    'Authorized on JD’s open platform (searching and ordering only)',
  '在哔哩哔哩开放平台完成 OAuth 授权（最小授权：仅内容搜索与播放）':
    'Authorized on Bilibili’s open platform (searching and playing only)',
  '在小红书开放平台完成 OAuth 授权（最小授权：仅内容搜索与播放）':
    'Authorized on RED’s open platform (searching and playing only)',
  '在抖音开放平台完成 OAuth 授权（最小授权：仅内容搜索与播放）':
    'Authorized on Douyin’s open platform (searching and playing only)',
  '在拼多多开放平台完成 OAuth 授权（最小授权：仅商品搜索与下单）':
    'Authorized on Pinduoduo’s open platform (searching and ordering only)',
  '在淘宝开放平台完成 OAuth 授权（最小授权：仅商品搜索与下单）':
    'Authorized on Taobao’s open platform (searching and ordering only)',
  '在网易云音乐开放平台完成 OAuth 授权（最小授权：仅歌单播放）':
    'Authorized on NetEase Cloud Music’s open platform (playing playlists only)',
  场景执行回执: 'Scene Receipt',
  场景音乐经家庭音箱播放: 'Plays the scene’s music on the home’s speakers',
  '家庭授权：授权后澄岚可按场景编排家居联动':
    'The household’s consent: ChengLan may then arrange the home by scenes',
  '将当前方案任务写入今晚 20:00 系统提醒': 'Reminds you of the plan’s task at 20:00 tonight',
  '将方案任务写入系统提醒（本地通知）': 'Puts the plan’s tasks among the system’s reminders',
  将方案商品加入购物车: 'Puts the plan’s goods into the cart',
  '情志歌单、五音疗疾自动播放，播放记录回传': 'Plays music for mood and organs, and keeps what was played',
  情志视频: 'Videos for the Mood',
  '情志调理 / 导引跟练内容，细分抖音 / 小红书 / B站': 'Care for the mood and exercises to follow, by app',
  '情志调理短视频 / 跟练内容推荐播放，观看记录回传':
    'Short videos to calm down or follow along; what was watched is kept',
  '情志调理笔记 / 养生食谱视频推荐播放，观看记录回传':
    'Notes and recipes for one’s care; what was watched is kept',
  '情志调理纪录片 / 导引跟练长视频推荐播放，观看记录回传':
    'Documentaries and long exercises; what was watched is kept',
  打开发现流: 'Open Discoveries',
  打开发现流播放情志调理内容: 'Opens the discoveries with content for the mood',
  打开情志推荐流: 'Open Recommendations',
  打开推荐流播放情志调理内容: 'Opens the recommendations with content for the mood',
  打开首页: 'Open the Front Page',
  打开首页播放情志调理内容: 'Opens the front page with content for the mood',
  执行空间场景: 'Run a Room Scene',
  '按关键词搜索曲目并播放（未安装自动打开网页版）':
    'Finds a piece by its words and plays it (on the web without the app)',
  '按关键词跳转京东搜索（未安装自动打开网页版）': 'Searches JD for the words (on the web without the app)',
  '按关键词跳转拼多多搜索（未安装自动打开网页版）':
    'Searches Pinduoduo for the words (on the web without the app)',
  '按关键词跳转淘宝搜索（未安装自动打开网页版）':
    'Searches Taobao for the words (on the web without the app)',
  '按养生 / 情志关键词检索笔记与视频': 'Finds notes and videos by words for care and mood',
  '按当前时辰编排家居联动（灯光 / 加湿器 / 香薰机）':
    'Arranges the home for the hour (light, humidifier, diffuser)',
  '按时辰 / 场景调节灯光色温': 'Sets the light’s warmth by hour and scene',
  '按曲名 / 场景关键词搜索并播放': 'Finds music by title or scene and plays it',
  按环境湿度联动加湿: 'Moistens the air when it is dry',
  按证型联动香薰机扩香: 'Spreads the scent that suits your pattern',
  '按跟练 / 情志关键词检索视频': 'Finds videos by words for exercise and mood',
  '按食疗方案关键词检索食材 / 好物': 'Finds ingredients and goods by the words of your food plan',
  推荐播放: 'Play Recommendations',
  提醒回执: 'Reminder Receipt',
  提醒管家: 'Reminders',
  搜索养生笔记: 'Search Wellness Notes',
  搜索好物: 'Search for Goods',
  搜索并播放单曲: 'Find and Play a Piece',
  搜索播放: 'Search and Play',
  搜索跟练视频: 'Search Exercise Videos',
  播放五音疗疾歌单: 'Play a Five-Tone Playlist',
  播放歌单: 'Play Playlists',
  播放行为回流至情志日志: 'What was played goes into the mood diary',
  播放记录回传: 'Playing Records',
  '汇总澄岚内执行与跨端播放 / 观看记录，输出用度建议':
    'Sums up what was done, played and watched, with advice',
  澄岚提醒: 'ChengLan Reminder',
  灯光: 'Lights',
  '灯光、加湿器、音箱、香薰机联动': 'Lights, humidifier, speakers and diffuser together',
  生成本周用度报告: 'Report on This Week’s Use',
  '生成采购单并跳转京东完成支付，回店后订单回传':
    'Makes a shopping list, goes to JD to pay, and keeps the order',
  '生成采购单并跳转拼多多完成支付，回店后订单回传':
    'Makes a shopping list, goes to Pinduoduo to pay, and keeps the order',
  '生成采购单并跳转淘宝完成支付，回店后订单回传':
    'Makes a shopping list, goes to Taobao to pay, and keeps the order',
  用度报告: 'Usage Report',
  '用度行为分析 → 对生命特征影响 → 用度建议':
    'How you use the phone → what it does to your vital signs → advice',
  '用度行为分析 → 生命特征影响 → 用度建议': 'How you use the phone → its effect on vital signs → advice',
  电商采购: 'Shopping',
  睡前安养: 'quiet bedtime',
  空间布置: 'Smart Home',
  '系统权限：Android 用量统计 / iOS 屏幕使用时间（无开放读取接口时以澄岚内执行记录统计）':
    'A system permission for usage statistics (where the system gives none, ChengLan counts its own records)',
  '系统权限：授权后在真机写入本地提醒通知': 'A system permission: reminders are then written on the phone',
  统计用度行为并分析其对生命特征的影响: 'Counts how the phone is used and what that does to your vital signs',
  '自动打开 QQ 音乐播放对应歌单，返回澄岚后播放记录回传情志日志':
    'Opens QQ Music with the playlist; back here it is noted in the mood diary',
  '自动打开哔哩哔哩首页，返回澄岚后观看记录回传行为日志':
    'Opens Bilibili’s front page; back here it is noted in the activity diary',
  '自动打开小红书发现流，返回澄岚后观看记录回传行为日志':
    'Opens RED’s discoveries; back here it is noted in the activity diary',
  '自动打开抖音推荐流，返回澄岚后观看记录回传行为日志':
    'Opens Douyin’s recommendations; back here it is noted in the activity diary',
  '自动打开网易云音乐播放对应歌单，返回澄岚后播放记录回传情志日志':
    'Opens NetEase Cloud Music with the playlist; back here it is noted in the mood diary',
  '自动播放五音疗疾 / 情志歌单': 'Plays five-tone and mood playlists automatically',
  行为感知: 'Habits',
  观看行为回流至行为日志: 'What was watched goes into the activity diary',
  观看记录回传: 'Watching Records',
  订单与物流状态回流至澄岚执行留传: 'Order and delivery come back into ChengLan’s records',
  订单与物流状态回流至澄岚执行留痕: 'Order and delivery come back into ChengLan’s records',
  订单回传: 'Order Records',
  读取时长: 'Read Usage',
  '跳转 B站 搜索导引跟练 / 情志纪录片（未安装自动打开网页版）':
    'Searches Bilibili for exercises and documentaries (on the web without the app)',
  '跳转小红书搜索食疗 / 情志内容（未安装自动打开网页版）':
    'Searches RED for food and mood care (on the web without the app)',
  '跳转抖音搜索导引跟练 / 情志内容（未安装自动打开网页版）':
    'Searches Douyin for exercises and mood care (on the web without the app)',
  音箱: 'Speakers',
  '食材 / 香品 / 器材一键采购，订单回传':
    'Buys ingredients, scents and tools in one tap, and keeps the order',
  '食疗 养生': 'food care',
  香薰机: 'Diffuser',
  '电商（京东 / 淘宝）': 'Shopping (JD / Taobao)',
  '音乐（QQ音乐 / 网易云）': 'Music (QQ Music / NetEase)',
  '视频（抖音 / 小红书 / B站）': 'Video (Douyin / RED / Bilibili)',
  系统提醒: 'Reminders',
  智能家居: 'Smart Home',
  未知能力: 'Unknown capability',
  该操作需要你二次确认后才执行: 'This runs only once you have confirmed it',
  已跳转目标应用: 'The app was opened',
  打开目标应用失败: 'The app could not be opened',
};
