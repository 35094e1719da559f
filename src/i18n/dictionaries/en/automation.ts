import type { UiDictionary } from '../uiDictionary';

export const AUTOMATION_EN: UiDictionary = {
  一键下单: 'Order Now',
  '打开商品页，由你下单和付款': 'Opens the goods. You order and pay.',
  '八段锦 跟练': 'baduanjin follow along',
  内容搜索: 'Search',
  写入提醒: 'Write Reminders',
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
  '澄岚还连不上家里的设备：它给出搭配，由你动手调':
    'ChengLan cannot reach your home’s devices yet: it makes suggestions and you set them.',
  '将当前方案任务写入今晚 20:00 系统提醒': 'Reminds you of the plan’s task at 8 PM tonight',
  '将方案任务写入系统提醒（本地通知）': 'Puts the plan’s tasks among the system’s reminders',
  '打开音乐 APP 听五音疗疾和情志歌单': 'Opens a music app for healing and mood music',
  情志视频: 'Videos for the Mood',
  '情志调理 / 导引跟练内容，细分抖音 / 小红书 / B站': 'Care for the mood and exercises to follow, by app',
  情志调理短视频和跟练内容: 'Short videos for the mood and exercises to follow',
  情志调理笔记和养生食谱视频: 'Notes for the mood and videos of healthy recipes',
  情志调理纪录片和导引跟练长视频: 'Documentaries for the mood and long exercise videos',
  打开发现流: 'Open Discoveries',
  打开发现流播放情志调理内容: 'Opens the discoveries with content for the mood',
  打开情志推荐流: 'Open Recommendations',
  打开推荐流播放情志调理内容: 'Opens the recommendations with content for the mood',
  打开首页: 'Open the Front Page',
  打开首页播放情志调理内容: 'Opens the front page with content for the mood',
  看空间搭配: 'See a Suggestion',
  '按关键词搜索曲目并播放（未安装自动打开网页版）':
    'Finds a piece by its words and plays it (on the web without the app)',
  '按关键词跳转京东搜索（未安装自动打开网页版）': 'Searches JD for the words (on the web without the app)',
  '按关键词跳转拼多多搜索（未安装自动打开网页版）':
    'Searches Pinduoduo for the words (on the web without the app)',
  '按关键词跳转淘宝搜索（未安装自动打开网页版）':
    'Searches Taobao for the words (on the web without the app)',
  '按养生 / 情志关键词检索笔记与视频': 'Finds notes and videos by words for care and mood',
  '按当前时辰给出灯光、音乐和香薰的搭配': 'Suggests light, music and scent for this time of day',
  '按时辰给出灯光、音乐和香薰的搭配': 'Suggests light, music and scent by the time of day',
  '按曲名 / 场景关键词搜索并播放': 'Finds music by title or scene and plays it',
  '按跟练 / 情志关键词检索视频': 'Finds videos by words for exercise and mood',
  '按食疗方案关键词检索食材 / 好物': 'Finds ingredients and goods by the words of your food plan',
  推荐播放: 'Play Recommendations',
  提醒管家: 'Reminders',
  搜索养生笔记: 'Search Wellness Notes',
  搜索好物: 'Search for Goods',
  搜索并播放单曲: 'Find and Play a Piece',
  搜索播放: 'Search and Play',
  搜索跟练视频: 'Search Exercise Videos',
  播放五音疗疾歌单: 'Play a Five-Tone Playlist',
  播放歌单: 'Play Playlists',
  '汇总澄岚内执行与跨端播放 / 观看记录，输出用度建议':
    'Sums up what was done, played and watched, with advice',
  澄岚提醒: 'ChengLan Reminder',
  灯光: 'Lights',
  '给出灯光、加湿、音乐和香薰的搭配，由你动手调':
    'Suggests light, humidity, music and scent. You set them yourself.',
  生成本周用度报告: 'Report on This Week’s Use',
  '打开京东，由你挑选和付款': 'Opens JD. You choose and pay.',
  '打开拼多多，由你挑选和付款': 'Opens Pinduoduo. You choose and pay.',
  '打开淘宝，由你挑选和付款': 'Opens Taobao. You choose and pay.',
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
  '打开 QQ 音乐，由你点歌单': 'Opens QQ Music. You pick the playlist.',
  打开哔哩哔哩首页: 'Opens Bilibili’s home page',
  打开小红书发现流: 'Opens RED’s discoveries',
  打开抖音推荐流: 'Opens Douyin’s recommendations',
  '打开网易云音乐，由你点歌单': 'Opens NetEase Cloud Music. You pick the playlist.',
  '打开音乐 APP 听歌单': 'Opens the app for its playlists',
  行为感知: 'Habits',
  读取时长: 'Read Usage',
  '跳转 B站 搜索导引跟练 / 情志纪录片（未安装自动打开网页版）':
    'Searches Bilibili for exercises and documentaries (on the web without the app)',
  '跳转小红书搜索食疗 / 情志内容（未安装自动打开网页版）':
    'Searches RED for food and mood care (on the web without the app)',
  '跳转抖音搜索导引跟练 / 情志内容（未安装自动打开网页版）':
    'Searches Douyin for exercises and mood care (on the web without the app)',
  '打开购物 APP 找食材、香品和器材，由你下单':
    'Opens a shopping app for food, scents and gear. You place the order.',
  '食疗 养生': 'food care',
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
