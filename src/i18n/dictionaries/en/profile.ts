import type { UiDictionary } from '../uiDictionary';

export const PROFILE_EN: UiDictionary = {
  有人希望把健康预警发给您: 'Someone would like you to get their health alerts',
  '您同意后，对方身体读数异常时会提醒您，但只在双方都打开澄岚时。':
    'If you agree, you are told when their readings are abnormal, but only while you both have the app open.',
  '同意后，对方的心率、血氧等读数超出范围时会提醒您。只在双方都打开澄岚时提醒，夜里和锁屏时不会。请在「健康预警」里选择是否同意。':
    'If you agree, you are told when their heart rate, blood oxygen or the like is out of range. That works only while you both have the app open, not at night or with the phone locked. Choose under “Health Alerts”.',
  还有人没有同意接收您的健康预警: 'Somebody has yet to agree to your health alerts',
  '对方同意之前，您的健康预警不会发给他们。': 'Until they agree, your health alerts are not sent to them.',
  '对方同意之前，您的健康预警不会发给他们。请提醒他们打开澄岚，在「健康预警」里同意。':
    'Until they agree, your health alerts are not sent to them. Ask them to open the app and agree under “Health Alerts”.',
  您继续接收一位亲友的健康预警: 'You still get health alerts from someone close to you',
  '不想再接收，可以随时在「健康预警」里关闭。':
    'If you no longer want them, you can turn them off under “Health Alerts” at any time.',
  有一位家人联系不到了: 'You can no longer reach a relative',
  '你们是通过另一位家人成为家人的，对方的家庭有了变化。':
    'You were family through another relative, whose family has changed.',
  '想继续联系，请在孩子手机的「邀请家人」里打开邀请码，让另一位扫一扫。':
    'To stay in touch, open the code under “Invite Family” on the child’s phone and have the other one scan it.',
  有人想成为孩子的家人: 'Someone would like to join your child’s family',
  '只有您或孩子的另一位家人同意后，对方才能联系孩子。请在打开澄岚时出现的提示里回答。':
    'They can reach the child only once you or another relative agrees. The app asks you when you open it.',
  你们现在是家人了: 'You are family now',
  '孩子的家人已经同意，你们可以互相写消息、打电话了。':
    'The child’s family has agreed. You can now write to and call each other.',
  没有成为家人: 'You have not become family',
  '孩子的家人没有同意。如有疑问，请直接联系孩子的父母。':
    'The child’s family did not agree. If you have questions, please talk to the parents.',
  '孩子刚刚没有了家人。为了安全，以前的家人现在就可以扫码回来，其他人请过一天再扫。':
    'The child has just lost its last relative here. To keep it safe, former relatives can scan the code and come back now; anyone else, please scan it again in a day.',
  '您的健康数据对家人可见，对方现在也能看到。':
    'Your health data is open to your family, so this person can see it now too.',
  '您或孩子的另一位家人同意后，对方才能查看。请在打开澄岚时出现的提示里回答。':
    'They can read it only once you or another relative agrees. The app asks you when you open it.',
  孩子少了一位家人: 'A child has one relative less',
  '一位家人解除了他们的关系，他们不能再互相联系。':
    'A relative ended their tie, and they can no longer reach each other.',
  孩子有了新的家人: 'A child has new relatives',
  '孩子现在能和这些人互相联系。有不认识的，请在孩子手机的家庭档案里移除。':
    'The child and these people can now reach each other. If you don’t know one of them, remove them in the family archive on the child’s phone.',
  家里来了新成员: 'Someone new is in your family',
  '对方扫了一位家人的邀请码，现在也能给您写消息、打电话。不认识的话，可以不再接收。':
    'They scanned a relative’s code and can now write to and call you too. If you don’t know them, you can mute them.',
  '有人退出了家庭，和您仍是家人': 'Someone left the family and is still your relative',
  '不想再和对方是家人，请在「家庭成员」的「其他家人」里移除。':
    'To part from them, remove them under “Other Relatives” on the page “Family”.',
  孩子不再接收一位家人的消息: 'Your child no longer wants to hear from a relative',
  '孩子在澄岚里选择了不再接收一位家人的消息和来电。请找个安静的时候，问问孩子发生了什么。':
    'Your child has muted a relative’s messages and calls. Find a quiet moment and ask what happened.',
  孩子的手机切换回了标准版: 'Your child’s phone is back in the standard version',
  '陌生人仍然联系不到孩子，但社交和商品页面可以打开了。':
    'Strangers still cannot reach your child, but the community and the shop are open now.',
  孩子的出生日期改了: 'Your child’s date of birth was changed',
  '按新的日期，对方不再是孩子，其他人也能联系到 TA。请核对个人资料里的出生日期。':
    'By the new date they are no longer a child, and others can reach them. Please check the date of birth in their profile.',
  一位家人的账号不再按儿童保护: 'A relative’s account is no longer protected as a child’s',
  '如果用这个账号的是孩子，请在个人资料里填对出生日期，陌生人就联系不到孩子；如果是大人，不用理会。':
    'If a child uses this account, enter their date of birth in the profile to keep strangers out. If it is an adult, there is nothing to do.',
  有人不再接收您的健康预警: 'Someone no longer gets your health alerts',
  '对方已注销账号。请看看还有谁会收到，需要时添加其他家人。':
    'Their account is closed. See who still gets your alerts, and add somebody else if need be.',
  家人关系已解除: 'You are no longer relatives here',
  '你们互相看不到对方的健康档案了，授权和健康预警也已停止。':
    'Neither of you sees the other’s health archive any more, and grants and health alerts have ended.',
  '您的健康预警不再发给对方。请看看还有谁会收到，需要时添加其他家人。':
    'They no longer get your health alerts. See who still does, and add somebody else if need be.',
  设置: 'Settings',
  未设置名号: 'No name set',
  未设置: 'Not set',
  填写你的人生宣言: 'Write your life motto',
  资料没有加载出来: 'Your profile could not be loaded',
  点按重试: 'Tap to try again',
  数字人: 'Digital avatar',
  澄岚产品体验官: 'ChengLan Product Experience Officer',
  生命档案: 'Life Archive',
  设备管理: 'Device Management',
  vizi: 'Blessings',
  印记: 'Check-ins',
  收藏: 'Favorites',
  澄岚优品: 'ChengLan Duzore',
  我的订单: 'My Orders',
  连接中心: 'Connection Center',
  授权管理: 'Authorizations',
  技能管理: 'Skills',

  // The user's own card
  更换头像: 'Change photo',
  保存: 'Save',
  '资料完整度 {pct}%': 'Profile {pct}% complete',
  名号: 'Name',
  请填写你的专属雅称: 'Choose a name of your own',
  宣言: 'Motto',
  请填写你人生宣言: 'Write your life motto',
  设置澄岚号: 'Set your ChengLan ID',
  '6-12位数字': '6 to 12 digits',
  每年仅支持修改一次: 'Can be changed once a year',
  职业: 'Occupation',
  请填写: 'Not filled in',
  完善生命档案: 'Complete your Life Archive',
  '出生信息与深度体质分析，在档案中继续完善':
    'Birth details and an in-depth constitution analysis continue in the archive',

  // Occupations
  选择职业: 'Choose an Occupation',
  职业分类加载失败: 'The occupations could not be loaded',
  点击重试: 'Tap to try again',
  已选: 'Chosen',

  // Places
  选择地区: 'Choose a Region',
  按首字母跳转: 'Go to a letter',
  当前位置: 'Current location',
  自定义地点: 'Custom place',
  搜索地址: 'Search places',
  '正在定位...': 'Locating…',
  定位未授权: 'Location access not allowed',
  '定位不可用，点击重试': 'Location unavailable, tap to try again',
  其他地区: 'Other regions',
  中国: 'China',
  回到顶部: 'Back to top',
  请输入地点进行搜索: 'Search for a place',
  搜索: 'Search',
  未找到相关地点: 'No place found',
  地点名称: 'Name of the place',
  '输入地点名称2-10个字': '2 to 10 characters',
  经度: 'Longitude',
  '东经（E）': 'East (E)',
  '西经（W）': 'West (W)',
  纬度: 'Latitude',
  '北纬（N）': 'North (N)',
  '南纬（S）': 'South (S)',
  度: 'Degrees',
  '经纬度输入的度数范围为0~179之间，分数范围为0~59之间': 'Degrees range from 0 to 179, minutes from 0 to 59',

  // The inbox
  管理: 'Manage',
  暂无消息: 'No messages yet',
  开启系统通知: 'Turn on notifications',
  未读: 'Unread',
  更多操作: 'More actions',
  查看详情: 'View details',
  节气描述: 'Solar term',
  档案动态: 'Archive',
  活动速递: 'Event',
  服务通知: 'Service',
  消息描述: 'Message',
  反馈与投诉: 'Feedback and complaints',
  查看历史消息: 'See earlier messages',
  消息详情: 'Message',
  消息不存在或已删除: 'This message does not exist or was deleted',

  // What the service writes to the inbox
  节气养生营: 'Seasonal Wellness Camp',
  修行日历: 'Practice Calendar',
  '从完善个人档案开始，让澄岚真正认识你。': 'Start with your profile, so ChengLan can get to know you.',
  '欢迎你，知夏。': 'Welcome, Zhixia.',
  '你的档案只属于你：谁能看到什么，都由你在「数据与隐私」里决定。':
    'Your archive is yours alone: under “Data & Privacy” you decide who sees what.',
  邀你成为澄岚产品体验官: 'Become a ChengLan Product Experience Officer',
  '专属邀请码已为你备好，点开即可领取身份。':
    'Your personal invitation code is ready. Open this message to claim your title.',
  '感谢你一路同行。': 'Thank you for being with us.',
  '点开这条消息，确认授权后即可领取体验官身份与数字证书。':
    'Open this message and agree to receive your title and your digital certificate.',
  四十二日节气养生营开始报名: 'The 42-day seasonal wellness camp is open for applications',
  '从冬至到立春，每天十分钟，跟着节气养一养。':
    'From the winter solstice to the beginning of spring: ten minutes a day with the season.',
  有人加入了您的家庭档案: 'Someone joined your family archive',
  '对方扫描了您的家庭邀请码，请确认是您认识的人。':
    'They scanned your family invitation. Please make sure that you know them.',
  '如果不认识对方，请在家庭档案里将其移除。': 'If you do not, remove them in the family archive.',
  戒指已绑定到另一个账号: 'Your ring was linked to another account',
  '它不再为您记录，此前的数据都还在您的档案里。':
    'It no longer records for you. All that it has recorded is still in your archive.',
  '如果戒指仍由您佩戴，请在「设备管理」里重新添加。':
    'If you still wear it, add it again under Device Management.',
  母亲的档案有新记录: 'New entries in your mother’s archive',
  '林玉兰更新了本周的身体状态。': 'Lin Yulan has noted how she feels this week.',
  '气力较上周略有回升，早晚仍宜注意膝部保暖。':
    'She is a little stronger than last week. Her knees should still be kept warm in the morning and at night.',
  今日修行已备好: 'Today’s practice is ready',
  '晨起梳头、午间小憩、睡前泡脚，三件小事。':
    'Comb your hair in the morning, rest at noon, soak your feet before bed: three small things.',
  '晨起梳头百下，疏通头部经络。':
    'Comb your hair a hundred times after rising, to open the channels of the head.',
  '午间闭目一刻，养心安神。': 'Close your eyes for a quarter of an hour at noon, to calm heart and mind.',
  '睡前温水泡脚，引火归元。': 'Soak your feet in warm water before bed, to lead the fire back to its root.',
  新设备登录提醒: 'Login on a new device',

  // Activities and pages of ours
  活动详情: 'Activity',
  '以下内容由活动配置下发，参数已为您原样还原。':
    'The details below come from the event and are shown as provided.',
  立即报名: 'Apply now',
  首季报名: 'First Season',
  报名已提交: 'Application submitted',
  活动编号: 'Activity ID',
  活动参数: 'Details of the activity',
  '该活动未携带额外参数。': 'This activity has no further details.',
  活动报名: 'Apply',
  该链接无法在应用内打开: 'This link cannot be opened in the app',
  '仅支持 http / https 网页地址': 'Only http and https addresses are supported',
  页面加载失败: 'The page could not be loaded',

  // Experience officers
  数字证书: 'Digital certificate',
  澄岚文化体验官认证: 'ChengLan Culture Experience Officer',
  兹授予: 'Awarded to',
  澄岚用户: 'ChengLan user',
  '以身心之体验，证天人相应之道；以日用之践行，传中华文化之美。':
    'To live the bond between heaven and people in body and mind, and to pass on the beauty of Chinese culture in daily practice.',
  '愿与澄岚同行，体察四时，涵养精气神，共守生命之和。':
    'To walk with ChengLan, follow the four seasons, nourish essence, Qi and spirit, and keep life in harmony.',
  '澄岚科技 · 生命健康管理': 'ChengLan Technology · Life and Health',
  '本证书由澄岚数字身份系统签发，仅限本人持有与展示。':
    'Issued by the digital identity system of ChengLan, to be held and shown by its owner alone.',
  证书编号: 'Certificate No.',
  授予日期: 'Date of award',
  确认授权并领取身份: 'Confirm and claim',
  '授权后，身份铭牌将展示在「真我」头像卡片，数字证书将收入「收藏」。':
    'Your badge will then show on your profile card, and the digital certificate will be among your favorites.',
  尚未获得体验官身份: 'You aren’t an experience officer yet',
  '通过专属邀请链接注册，或点击澄岚 APP 内的邀请消息即可领取。':
    'Sign up by a personal invitation link, or tap an invitation message in the ChengLan app.',
  领取成功: 'Claimed successfully',
  查看数字证书: 'View the digital certificate',
  澄岚之印: 'Seal of ChengLan',
  领取失败: 'Failed to claim',
  '领取失败，请稍后重试': 'Could not claim the identity. Please try again later.',
  登录后即可领取体验官身份: 'Log in to claim the title',
  请确认邀请链接是否有效: 'Please check that the invitation is still valid',
  稍后再看: 'Later',
  '澄岚 · 文化体验官': 'ChengLan · Culture Experience Officer',
  专属邀请码: 'Personal invitation code',
  请输入邀请码: 'Enter the invitation code',
  '我已领取，检查身份': 'I’ve already claimed it: check',
  需要相册权限才能更换头像: 'To change your photo, allow access to the album',
  '资料未能保存，请退出当前账号后重新登录再试': 'Your profile was not saved. Log out, log in again and retry',
  '头像未能保存，请退出当前账号后重新登录再试': 'Your photo was not saved. Log out, log in again and retry',
  '上传失败（{status}），请稍后重试': 'Upload failed ({status}). Please try again later',
  登录密码已修改: 'Password changed',
  '其他设备已退出登录。如果不是您本人操作，请马上用「忘记密码」重设。':
    'Your other devices have been signed out. If this wasn’t you, reset it right away with “Forgot password”.',
  手机号已更换: 'Phone number changed',
  '以后请用新手机号登录。如果不是您本人操作，请马上联系客服。':
    'Sign in with the new number from now on. If this wasn’t you, contact support right away.',
  家人的读数需要马上处理: 'A relative’s reading can’t wait',
  '打开看看是谁，尽快联系对方。': 'Open to see who it is, and get in touch soon.',
  '请马上联系对方，看看是否平安、有没有去医院。':
    'Get in touch right away: are they safe, and have they been to hospital?',
  订单已发货: 'Your order is on its way',
  '商品已经发出，请留意查收。收到后可以在「我的订单」里确认收货。':
    'Your parcel has been sent. Once it arrives, you can confirm it under “My Orders”.',
  福气到账: 'Zeri received',
  '你邀请的朋友注册了，福气已经记到你的账上。':
    'A friend you invited has signed up, and the Zeri for it are yours.',
  优品券快到期了: 'A shop coupon is about to expire',
  '有一张优品券 7 天内到期，可以在「澄岚优品」下单时抵扣。':
    'One of your shop coupons expires within 7 days. You can use it on your next order in the ChengLan shop.',
  '新版本已经发布，可以在「关于澄岚」里更新。':
    'A new version is out. You can update under “About ChengLan”.',
  问诊报告已生成: 'Your inquiry report is ready',
  门店康养报告已保存: 'Your store wellness report is saved',
  '报告已存入您的健康档案，随时可以查看。':
    'The report is in your health archive, where you can read it at any time.',
};
