import type { UiDictionary } from '../uiDictionary';

export const CORE_EN: UiDictionary = {
  '浏览器里的提醒只在这个页面开着时响。吃药这样误不得的事，请用手机 App 或闹钟。':
    'In a browser, reminders ring only while this page is open. For anything you can’t miss, like medicine, use the phone app or an alarm clock.',
  '打开澄岚，后面的提醒才会继续': 'Open ChengLan so that later reminders go on',
  '页面关着时，这些提醒没能响': 'These Reminders Came While the Page Was Closed',
  // Words of the shared parts
  好的: 'OK',
  返回: 'Back',
  关闭: 'Close',
  重试: 'Retry',
  '加载中…': 'Loading…',
  加载失败: 'Loading failed',
  请检查网络后重试: 'Please check your network and try again',
  '请求失败（{status}）': 'The request failed ({status})',
  '请求超时，请检查网络后重试': 'The request timed out. Check your network and try again',
  暂无数据: 'No data yet',
  提示: 'Notice',
  知道了: 'Got It',
  我知道了: 'Got It',
  稍后: 'Later',
  下一步: 'Next',

  // Marks around a text
  '“{text}”': '“{text}”',
  '“{text}。”': '“{text}.”',
  '{code}「{title}」': '{code} “{title}”',

  // The frame
  澄岚: 'ChengLan',
  灵境: 'Practice',
  气场: 'Aura',
  真我: 'True Self',
  界面出现了一点问题: 'Something went wrong on this screen',
  '不影响其他功能，点击下方按钮即可恢复。': 'Everything else still works. Tap the button below to recover.',
  '多次恢复未成功，请完全退出应用后重新打开。':
    'Recovery did not work. Please close the app completely and open it again.',
  系统维护中: 'Under Maintenance',

  // The session
  登录状态已失效: 'You have been logged out',
  请重新登录: 'Please log in again',
  '请选择 {most} MB 以内的文件': 'Please choose a file of {most} MB at most',
  网络异常: 'Network error',
  '无法确认登录状态，请检查网络后重试': 'Could not confirm your login. Check your connection and try again',
  '登录已过期，请重新登录': 'Your login has expired, please log in again',
  '登录服务未就绪，请检查网络后重启应用重试':
    'The login service is not ready. Check your connection, then restart the app',
  '服务未就绪，请检查网络后重启应用重试':
    'The service is not ready. Check your connection, then restart the app',
  '操作失败，请稍后重试': 'That didn’t work. Please try again later',
  '短信服务开小差了，请稍后重试，或切换到邮箱注册':
    'The text message service is taking a break. Please try again later, or register by email',
  '验证码发送失败，请稍后重试': 'Failed to send the verification code, please try again later',
  '验证码发送失败，请稍后再试，或改用邮箱注册':
    'Failed to send the verification code. Please try again later, or register by email',
  手机号格式不正确或暂不支持该号段: 'This phone number is not valid or not supported yet',
  '该手机号尚未注册，请先注册': 'This phone number is not registered yet, please register first',
  '操作太频繁了，请稍等片刻再试': 'Too many attempts, please wait a moment and try again',
  '请求太频繁，请稍后再获取验证码': 'Too many requests, please wait before asking for another code',
  '当前暂未开放注册，请联系客服': 'Registration is closed at the moment, please contact support',
  '该账号已注册，请直接登录': 'This account is already registered, please log in',
  账号或密码不正确: 'Incorrect account or password',
  '邮箱尚未验证，请先查收验证邮件':
    'This email address is not verified yet. Please check your inbox for the verification email',
  '验证码已过期，请重新获取': 'The verification code has expired, please get a new one',
  '验证方式未启用，请联系客服': 'This way of verifying is not enabled, please contact support',
  '请求过于频繁，请稍后再试': 'Too many requests, please try again later',
  '系统繁忙，请稍后重试': 'The system is busy, please try again later',
  '网络连接失败，请检查网络后重试': 'Connection failed. Check your network and try again',

  // Themes and colour skins
  跟随系统: 'Follow System',
  随设备深色模式在紫气东来与玄黑间自动切换:
    'Switches between Purple Aura and Onyx Black with the device’s dark mode',
  紫气东来: 'Purple Aura',
  '澄岚品牌主题，淡紫罗兰底': 'ChengLan’s own look, on pale violet',
  皓月白: 'Moonlight',
  '亮白色界面，纯净通透': 'A bright white interface, pure and clear',
  玄黑: 'Onyx Black',
  '深黑色界面，夜间护眼': 'A deep black interface, easy on the eyes at night',
  '澄岚品牌色 · 沉静内敛': 'ChengLan’s own colors · Calm and reserved',
  '木 · 青生': 'Wood · Verdant Growth',
  '生发条达 · 春气之青': 'Growing and reaching out · The green of spring',
  '火 · 丹曦': 'Fire · Crimson Sunrise',
  '温煦明亮 · 夏气之赤': 'Warm and bright · The red of summer',
  '土 · 厚载': 'Earth · Generous Bearing',
  '敦厚承载 · 长夏之黄': 'Steady and sustaining · The yellow of late summer',
  '金 · 素商': 'Metal · Pure Autumn',
  '收敛清肃 · 秋气之白': 'Gathering and clear · The white of autumn',
  '水 · 玄渊': 'Water · Deep Abyss',
  '藏蓄深邃 · 冬气之黑': 'Storing and deep · The black of winter',

  // The guide for new users
  欢迎来到澄岚: 'Welcome to ChengLan',
  '跟着三步走，让澄岚真正认识你': 'Three steps for ChengLan to get to know you',
  稍后自己逛逛: 'Explore on My Own',
  完善个人信息: 'Complete Your Profile',
  '先在「生命档案」里建立个人档案：昵称、性别、出生时间与出生地。档案越完整，八字排盘、体质辨识与 AI 探询的结果越准确。':
    'Start with your personal profile in the Life Archive: nickname, gender, birth time and birthplace. The more complete it is, the more accurate your BaZi chart, constitution analysis and AI inquiry become.',
  去建立档案: 'Create Profile',
  体验拍照识别手象: 'Try a Palm Reading by Photo',
  '拍一张手掌照片，AI 会解读你的手象特征，作为望诊参考记录在档案中。':
    'Take a photo of your palm. AI reads its features and keeps them in your profile as a reference for the TCM inspection.',
  去拍照识别: 'Take a Photo',
  '体验一次 AI 探询': 'Try an AI Inquiry',
  '全息感知辨证：结合先天禀赋、时空气候与实时体征，走完一次 AI 探询，生成属于你的生命状态分析。':
    'One AI inquiry brings together what you were born with, the time, place and climate, and your live vital signs, and tells you how you are right now.',
  去体验探询: 'Start AI Inquiry',
  请先完善个人档案: 'Please complete your profile first',
  今日不再提醒: 'Don’t remind me today',
  '还有 {fields} 等必填项未填写，档案不完整会影响八字排盘、体质辨识与 AI 探询的准确性。':
    'Some details are still missing, including {fields}. Without them your birth chart, constitution analysis and AI inquiry are less accurate.',
  '建立个人档案后，澄岚才能为你做准确的体质辨识与 AI 探询。':
    'ChengLan needs your personal profile for an accurate constitution analysis and AI inquiry.',
  去完善档案: 'Complete Profile',
  稍后再说: 'Maybe Later',
  '体验一次「拍照识别手象」，让 AI 读读你的手象': 'Try a palm reading by photo and let AI read your palm',
  去拍照: 'Take Photo',
  '体验一次「AI 探询」，生成你的生命状态分析': 'Try an AI inquiry and get an analysis of your life state',
  去体验: 'Try It',

  // Updates of the app
  新版本: 'New Version',
  当前版本: 'Current Version',
  '本次更新优化了使用体验，建议及时更新': 'This update improves the app. We recommend installing it soon',
  下载中: 'Downloading',
  继续安装: 'Continue Installation',
  立即更新: 'Update Now',
  '安装未完成。若系统提示「不允许安装未知应用」，请先允许后再点「继续安装」——安装包已下载好，不会重新下载。':
    'The installation is not finished. If the system says that unknown apps may not be installed, allow it first, then tap “Continue Installation” — the package is already here and will not be downloaded again.',
  去允许安装: 'Allow Installation',
  下载页: 'Download Page',
  '自动安装未完成，已为你打开下载页，请按页面提示安装':
    'The automatic installation did not finish. The download page is open for you, please follow its steps',
  '已复制下载链接，请粘贴到浏览器打开': 'Download link copied. Paste it into your browser to open it',

  // Forms
  请选择: 'Choose',
  确定: 'OK',
  年: 'Year',
  月: 'Month',
  周: 'Week',
  日: 'Day',
  '放弃修改？': 'Discard Changes?',
  '还有未保存的修改，离开后将丢失。': 'You have unsaved changes. They’ll be lost if you leave.',
  继续编辑: 'Keep Editing',
  放弃修改: 'Discard',
  '操作失败，请重试': 'That did not work. Please try again',

  // Periods and measurements
  时段: 'Period',
  上一时段: 'Previous Period',
  下一时段: 'Next Period',
  回今天: 'Today',
  开始测量: 'Start Measuring',
  通知未开启: 'Notifications are off',
  请在系统设置中允许澄岚发送通知: 'Allow notifications from ChengLan in the system settings',
  打开疗愈音乐: 'Open healing music',
  停止播放: 'Stop playing',
  展开播放器: 'Open the player',

  // When somebody was born
  出生时间: 'Time of Birth',
  出生地时区: 'Time zone of the birthplace',
  '若时辰不详，请选择12：00暂作参考，若分秒不详，请选择--空符号':
    'Hour unknown? Choose noon (12) for now. Minute or second unknown? Choose “--”.',
  '浏览器没有允许。点一下地址栏旁边的图标，允许后再试一次。':
    'Your browser does not allow it. Tap the icon beside the address, allow it and try again.',
  '选中的文件不是图片，或者已经损坏，请换一张':
    'That isn’t a picture, or it’s damaged. Please choose another.',
  个人内容请在手机上查看: 'This page is personal. Open ChengLan on your phone to see yours',
  页面不存在: 'This page does not exist',
  恢复界面: 'Restore',
  再试一次: 'Try Again',
  登录已过期: 'Your session has expired',
  '网络错误，请稍后重试': 'Check your network and try again later',
  重新加载: 'Reload',
  '最高 {most} · 最低 {least}': 'High {most} · low {least}',
  '{name}的头像': 'Photo of {name}',
  我的消息: 'My message',
  '{name}的消息': 'Message from {name}',
  '7月': 'July',
  '8月': 'August',
  '9月': 'September',
  '10月': 'October',
  '11月': 'November',
  '12月': 'December',
  '澄岚正在进行系统维护，部分功能暂时不可用，请稍后再试。':
    'ChengLan is under maintenance and some features are not available. Please try again later.',
};
