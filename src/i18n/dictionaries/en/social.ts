/*
 * Pairs Chinese interface text with English for the community side of the app: posts, check-ins,
 * chats, calls, timed matching, family invitations and sharing for points. The Chinese sentence is
 * itself the key, so a lookup succeeds when the text asked for equals the key character for
 * character, including full-width punctuation, spaces and emoji. The object holds plain strings
 * and no logic; values for names, counts, codes and phone numbers stay as named placeholders for
 * other code to fill. Section comments group entries by screen, but order has no effect on which
 * English text a key yields.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * Copy placeholder names and braces unchanged into the English: '关注{name}' gives 'Follow {name}',
 * while '已分享给 {{name}}' keeps double braces. Some entries are pieces of one sentence, so leading
 * punctuation and spaces matter: 'Easy', ': 3 Steps' and ' to Look After Your Family’s Records'
 * join as 'Easy: 3 Steps to Look After Your Family’s Records'. Limits such as 2,000 characters,
 * nine pictures and 3 tries a day are written into both key and value, so changing a limit means
 * editing both. Keys must be unique across all sections, since TypeScript rejects a repeated one;
 * different keys may share a value, as 点赞 and 喜欢 do with 'Like'.
 */
export const SOCIAL_EN: UiDictionary = {
  '社区内容为个人养生经验分享，仅供参考，不构成医疗诊断；身体不适请及时就医。':
    'The community shares personal wellness experience, for reference only. It is not a medical diagnosis; if you feel unwell, please see a doctor promptly.',

  // Posts and topics
  养生打卡: 'Wellness Check-in',
  辨证分享: 'Pattern Insights',
  方案执行: 'Plans in Practice',
  节气生活: 'Life by the Seasons',
  问诊求助: 'Ask for Advice',
  日常交流: 'Everyday Chat',
  数字人形象: 'Digital Avatar',
  'AI 漫画': 'AI Comic',
  专属音乐: 'My Music',
  香方分享: 'Scent Blends',
  今日五运六气: 'Movements and Qi Today',
  '天时参合：岁运、司天在泉与当日起居建议': 'What the season brings, and how to live the day',
  '八段锦、喝水、艾灸、作息——今日功课': 'Baduanjin, water, moxibustion, sleep: today’s practice',
  '食谱、穿搭、五音疗疾、经络跟练的执行记录':
    'Meals, clothing, healing tones and meridian practice, as they were done',
  四诊合参与五行气质分型辨析心得: 'Notes on the four examinations and the Five-Element types',
  把身体的小信号说给同气相求的人听: 'Tell like-minded people about your body’s small signals',
  喜欢: 'Like',
  语音笔记: 'Voice Note',

  // The streams
  推荐: 'For You',
  关注: 'Follow',
  话题: 'Topics',
  同城: 'Nearby',
  '同气相求 · 养生共修 · 数据回流': 'Like-minded people, practicing together',
  我的主页: 'My Page',
  '分享今日养生功课…': 'Share today’s practice…',
  'AI 漫画故事': 'AI Comic Story',
  发布: 'Post',
  '这里还很安静，来发布第一条动态': 'It is quiet here. Write the first post',
  '还没有打卡印记，点上方按钮留下今日功课': 'No check-ins yet. Tap a practice above to leave one',
  '还没有关注任何人，去「推荐」里找到同修':
    'You aren’t following anyone yet. Find like-minded people in “For You”',
  '登录后可发布动态、点赞评论与关注同修；未登录仅可浏览':
    'Log in to post, like, comment and follow. Until then you can look around',
  '云端社区未连接，当前展示本地数据': 'Can’t reach the community. Showing what’s stored on this device',
  '自动回复，不是真人': 'Automatic replies, not a real person',
  '我是自动回复，帮不了你，但有人可以：请现在拨打 {crisis}，也告诉身边信得过的人。有生命危险时马上拨打 {ambulance}。':
    'This is an automatic reply and can’t help you, but someone can: please call {crisis} now, and tell a person you trust. If a life is in danger, call {ambulance} right away.',
  '我是自动回复，帮不了你。如果这是急事，请马上拨打 {ambulance}，并叫身边的人过来。':
    'This is an automatic reply and can’t help you. If this is an emergency, call {ambulance} right away and get someone to come to you.',
  '八段锦我一般放在清晨练，两手托天理三焦那式最疏通。你练完是什么感觉？':
    'I usually do Baduanjin at dawn; “Two Hands Hold Up the Heavens” loosens me up best. How do you feel after it?',
  '同练！我连着练了二十来天，早上肩背的僵感明显少了。':
    'Me too! After some twenty days in a row my back is much less stiff in the morning.',
  '早睡最难的是前一小时，我把手机放到客厅充电，慢慢就调过来了。':
    'The last hour before bed is the hardest. I charge my phone in the living room now, and that slowly helped.',
  '昨晚我也翻来覆去。你一般几点躺下？': 'I tossed and turned last night too. When do you usually go to bed?',
  '四神汤我常煮，就喜欢那股莲子香。你家常喝什么汤？':
    'I often cook four-herb soup, just for the smell of the lotus seeds. Which soup do you have at home?',
  '说得我都饿了，今天也是在家吃的。': 'Now I’m hungry. I ate at home today as well.',
  '艾草的味道一闻就静下来了。合不合适灸，还是先问问澄岚或者医师。':
    'The smell of mugwort calms me at once. Whether moxibustion suits you, ask ChengLan or a doctor first.',
  '我就爱闻那股艾香。灸哪里、灸多久因人而异，我就不乱说了。':
    'I just love that mugwort scent. Where and how long differs from person to person, so I’d rather not say.',
  '静坐我只求观息，不追求入定，念头来了就看着它走。':
    'When I sit, I only watch my breath. Thoughts come, and I let them go.',
  '我也在练静坐，最近发现坐完写字都稳当些。':
    'I’m practising sitting still too. Lately even my handwriting is steadier afterwards.',
  '这个还是要听身体的，持续不舒服建议找专业医师看看，别硬扛。':
    'Listen to your body. If it goes on, see a doctor and don’t tough it out.',
  '听着就不好受。这个我说不准，去问问澄岚，或者找医师看看。':
    'That sounds unpleasant. I can’t tell what it is: ask ChengLan, or see a doctor.',
  '在的，同气相求，有什么养生功课可以一起打卡。':
    'I’m here! If you have a daily practice, we can check in together.',
  '你好呀，我最近在跟练经络拍打，你要不要一起？':
    'Hello! I’m following a meridian-tapping course. Want to join?',
  '说到这个我也有同感，最近在试着把功课固定到早上，容易坚持。':
    'I feel the same. I’m trying to keep my practice to the mornings; that makes it easier.',
  '记下了，回头我也试试，有体会再来跟你交流。': 'Noted. I’ll try it too and tell you how it went.',
  '同修共勉，慢慢来，身体最吃「日日不辍」这一套。':
    'Let’s keep each other going. Slowly: what the body likes best is “a little every day”.',
  '我今日也打卡了，一起把这件小事做久一点。': 'I checked in today too. Let’s keep this small thing up.',
  同修推荐: 'People to Meet',
  '可关注 · 可私信': 'Follow them or write to them',
  澄岚同修: 'ChengLan Member',
  '关注{name}': 'Follow {name}',
  '私信{name}': 'Message {name}',
  私信: 'Message',

  // Posts from nearby
  同镇街道的养生动态与印记: 'Posts and check-ins from your neighborhood',
  同城动态: 'Posts from the whole city',
  定位未开启: 'Location Is Off',
  开启定位后可看到本地同修的动态: 'Turn on location to see posts from people nearby',
  看同城: 'Whole City',
  看同镇: 'Neighborhood',
  重新定位: 'Locate Again',
  '本地还没有动态，发布一条，成为这里的第一个印记': 'No posts from here yet. Leave the first one',
  '未获取到位置，点击右侧刷新开启定位': 'We can’t find your location. Tap refresh above to turn it on',
  发布本地第一条: 'Write the First Post Here',

  // Check-ins
  我的印记: 'My Check-ins',
  今日已打卡: 'Done Today',
  今日未打卡: 'Not Yet Today',
  连续打卡: 'In a Row',
  累计打卡: 'In Total',
  '打卡即发布一条「印记」动态，同修可为你的坚持点赞': 'Your check-in is posted, so others can cheer you on',
  饮水: 'Water',
  早睡: 'Early to Bed',
  静坐: 'Sitting Quietly',
  经络拍打: 'Meridian Tapping',

  // Messages in a list
  '[语音消息]': '[Voice message]',
  '[文件]': '[File]',
  '[位置]': '[Location]',
  '[意境图]': '[AI picture]',
  '[语音通话]': '[Call]',

  // Sharing
  分享到: 'Share',
  分享到气场: 'Share with the Community',
  同气相求的道友都能看到: 'Like-minded people will see it',
  分享给好友: 'Send to a Friend',
  私信发给互关同修: 'As a private message',
  微信: 'WeChat',
  新浪微博: 'Weibo',
  QQ空间: 'Qzone',
  'X（推特）': 'X (Twitter)',
  '系统分享（更多应用）': 'More Apps',
  复制文案: 'Copy Text',
  '微信内分享：复制文案后粘贴到聊天/朋友圈即可':
    'For WeChat: copy the text, then paste it into a chat or your Moments',
  '文案已复制，去微信粘贴分享': 'Copied. Now paste it in WeChat',
  已复制文案: 'Copied',
  '分享失败，请重试': 'Sharing failed. Please try again',

  // Sharing to the community
  想说的话: 'Your Words',
  '说点什么，让同气相求的人看见…': 'Say something to like-minded people…',
  谁可以看: 'Who Can See It',
  公开到广场: 'Everyone',
  仅自己可见: 'Only Me',
  '内容为空，先写点什么吧': 'There’s nothing here yet. Write something first',
  '发布失败，请稍后重试': 'It could not be published. Please try again later',
  同气相求的道友已经能看到了: 'Like-minded people can see it now',
  '仅自己可见，可在气场「我的」里随时公开':
    'Only you can see it. You can publish it from your page in Aura at any time',
  留在本页: 'Stay Here',
  去看看: 'Have a Look',

  // Sending to friends
  '正在读取同修名录…': 'Looking for your friends…',
  还没有互关的同修: 'No one you follow follows you back yet',
  去气场找同气相求的人: 'Meet Like-Minded People in Aura',
  '发送给{name}': 'Send to {name}',
  已发送: 'Sent',
  '已分享给 {{name}}': 'Shared with {{name}}',
  待发送: 'Waiting',
  未送达: 'Not delivered',
  '消息留在本机，联网后自动发出': 'The message stays on this device and is sent once you are online',

  // Posts
  动态详情: 'Post',
  动态不存在或已删除: 'This post no longer exists',
  同修主页: 'Member’s Page',
  主页: 'Page',
  点赞: 'Like',
  评论: 'Comments',
  回复: 'Reply',
  '还没有评论，来做第一个同气相求的人': 'No comments yet. Be the first',
  '说点什么，同气相求…': 'Say something kind…',
  举报内容: 'Report',
  涉嫌违规: 'It Breaks the Rules',

  // Writing a post
  动态类型: 'Kind of Post',
  '分享你的养生功课、四诊体会或今日五运六气…':
    'Share your practice, what you noticed in yourself, or the mood of the season…',
  'AI 帮我写': 'Write It with AI',
  分享疗愈音乐: 'Add My Healing Music',
  分享芳香方: 'Add My Scent Blend',
  拍摄: 'Take Photo',
  '第 {n} 张图片': 'Picture {n}',
  将带上位置: 'Your location will be shown',
  '未获取到位置，动态不会进入「本地」流':
    'Your location is unknown, so the post will not show under “Nearby”',
  标签: 'Tags',
  输入标签后回车添加: 'Type a tag and press Enter',
  内容不能为空: 'The Post Is Empty',
  写点什么再发布吧: 'Write something first',
  无法发布: 'It Cannot Be Published',
  已发布: 'Published',
  你的养生功课已进入气场: 'Your post is in Aura now',
  '动态留在本机，联网后自动发布': 'The post stays on this device and is published once you are online',
  '内容太长了，请控制在 2000 字以内': 'That’s too long. Please keep it under 2,000 characters',
  '最多分享 9 张图片': 'A post can have up to nine pictures',
  '话题太长了，请控制在 30 字以内': 'That topic is too long. Please keep it under 30 characters',
  用于选择要分享的图片: 'Needed to choose pictures for your post',
  用于拍摄要分享的图片: 'Needed to take pictures for your post',
  插入失败: 'It Could Not Be Added',
  暂无可分享的处方: 'Nothing to Share Yet',
  请先在音乐疗愈页完成体质检测: 'First take the constitution test on the Music Therapy page',
  暂无可分享的方子: 'No Blend to Share Yet',
  请先在芳香养生页完成辨证: 'First find your pattern on the aromatherapy page',
  'AI 辅助编辑': 'Write with AI',
  选择语气风格: 'Tone',
  打卡复盘: 'Looking Back on Today',
  求助请教: 'Asking for Advice',
  '补充说明（可选）': 'What Else to Say (Optional)',
  '例如：今早练了八段锦，肩颈松了；想请教晚上睡不好的调理':
    'e.g. I did Baduanjin this morning and my neck is looser; how can I sleep better?',
  生成文案: 'Write It',
  '生成中…': 'Creating…',
  生成失败: 'It Could Not Be Written',
  'AI 没有返回内容，请稍后重试': 'The AI sent nothing back. Please try again later',
  'AI 生成内容仅供参考，请结合自身实际调整后发布': 'A draft by AI. Make it your own before you post it',

  // People
  已关注: 'Following',
  取消关注: 'Unfollow',
  '不再关注后，将看不到 TA 的最新动态': 'You won’t see their latest posts any more',
  打开对话: 'Open the Chat',
  澄岚号: 'ChengLan ID',
  获赞: 'Likes',
  互关: 'Mutual',
  粉丝: 'Followers',
  发私信: 'Message',
  作品: 'Posts',
  还没有发布过动态: 'No posts yet',
  '还没有同修，去气场广场看看': 'Nobody here yet. Have a look around Aura',
  '发布后同修可在气场「修心感悟」看到这条记忆': 'Others will then see this note among the insights in Aura',

  // The inbox
  好友对话: 'Chats',
  互动通知: 'Activity',
  赞了你的动态: 'liked your post',
  评论了你的动态: 'commented on your post',
  关注了你: 'started following you',
  在评论中提到了你: 'mentioned you in a comment',
  '[新消息]': '[New message]',
  '还没有互动，去气场打个招呼吧': 'Nothing here yet. Say hello in Aura',

  // A chat
  '发消息…': 'Message…',
  只能发送一条消息: 'You can send one message',
  '回复或互相关注之前，只能发送一条文字消息':
    'Until they answer or you follow each other, you can send only one text message',
  '回复或互相关注之前，对方可发送一条文字消息':
    'Until they answer or you follow each other, you can send only one text message',
  '为保障用户沟通安全，未互关的陌生人违规消息可能会被处理，请遵守法律法规和社区规范':
    'To keep everybody safe, messages between strangers that break the rules may be removed. Please keep to the law and to the rules of the community',
  '同气相求，养生共修': 'Like-minded people, practicing together',
  查看主页: 'See Their Page',
  清空聊天记录: 'Clear chat history',
  '仅清空本机的会话展示，不影响对方的聊天记录':
    'The chat is cleared on this device only. The other person keeps it',
  更多工具: 'More Tools',
  表情: 'Emoji',
  AI辅助: 'AI Reply',
  AI画图: 'AI Picture',
  语音消息: 'Voice message',
  完成录音: 'Finish Recording',
  '正在录音，点击下方按钮完成': 'Recording. Tap a button below to finish',
  无法录音: 'Cannot Record',
  请允许使用麦克风: 'Please allow the microphone',
  请检查麦克风权限: 'Please check whether the microphone is allowed',
  '发送失败，请检查网络': 'It could not be sent. Please check your connection',
  用于选择要发送的图片: 'Needed to choose a picture to send',
  用于拍摄要发送的图片: 'Needed to take a picture to send',
  需要位置权限: 'Location Is Needed',
  用于发送当前位置: 'Needed to send your location',
  定位失败: 'Location Not Found',
  请检查定位服务后重试: 'Please check the location service and try again',
  选择文件失败: 'The File Could Not Be Chosen',
  翻译为当前语言: 'Translate into My Language',
  '正在翻译…': 'Translating…',
  'AI 意境图': 'AI Picture',
  'AI 辅助对话': 'Reply with AI',
  '想让 AI 怎么帮你回复？例如：感谢对方的八段锦心得，并请教睡眠问题':
    'What should the reply say? Such as: thank them for the notes on Baduanjin and ask about sleep',
  委婉请教: 'Ask gently',
  热情回应: 'Answer warmly',
  简洁致谢: 'Thank briefly',
  生成回复: 'Write a Reply',
  '生成内容会填入输入框，可修改后发送':
    'The reply goes into the message field, where you can change it before you send it',
  'AI 画图 · 五行意境': 'AI Picture of the Five Elements',
  '描述你想要的意境，例如：雨后山林 · 木气生发 · 晨雾':
    'Describe the scene, such as: a forest after rain, the rise of wood, morning mist',
  生成并发送: 'Draw and Send',
  '按提示词生成本地五行意境图（木火土金水取色），发送给同修':
    'Drawn on this device in the colors of the element that your words evoke, then sent',

  // A child's family
  邀请家人: 'Invite Family',
  还没有家人加入: 'No Family Members Yet',
  '请爸爸妈妈扫一扫邀请码，就能互相写消息、打电话了。':
    'Ask Mom or Dad to scan the invitation code. Then you can write to each other and call.',
  儿童版里没有这一页: 'This Page Is Not in the Children’s Edition',
  '这里不卖东西，也没有陌生人。': 'Nothing is sold here, and there are no strangers.',

  // Hearing no more of somebody
  举报并不再接收: 'Report and Mute',
  '已举报，不再接收': 'Reported and Muted',
  '可以在「数据与隐私」里恢复。': 'You can undo this under “Data and Privacy”.',
  '你已不再接收 TA 的消息': 'You no longer get their messages',
  恢复接收: 'Unmute',

  // Calls from a chat
  语音通话: 'Voice Call',
  视频通话: 'Video Call',
  无法发起通话: 'The Call Cannot Start',
  通话时长: 'Duration',
  通话中断: 'Call interrupted',
  已取消: 'Canceled',
  对方已取消: 'They canceled',
  已拒绝: 'Declined',
  对方已拒绝: 'They declined',
  对方已挂断: 'They hung up',
  未接听: 'No answer',
  对方正在通话中: 'They are on another call',

  // People whose hearts are moved at once
  '两个人在同一分钟里各点一次「此刻心动」，才会相遇。单方点击不会产生任何结果。':
    'Two people meet only if each taps “My Heart Moved” within the same minute. One tap alone does nothing.',
  '你们在同一分钟里点了「此刻心动」': 'You both tapped “My Heart Moved” within the same minute',
  此刻心动: 'My Heart Moved',
  '已进入同频池，正在等另一个也在这一刻心动的人…': 'You’re in. Waiting for someone else who taps right now…',
  '每天 3 次机会；匹配到的任何人都需要双方同意才能继续。':
    '3 tries a day. Every match needs both people to agree before anything continues.',
  遇到一位同频的人: 'You’ve Met Someone in Tune',
  '匹配只看两个人是否在同一分钟里点了「此刻心动」，不代表对方想法，也不会显示任何生理数值。':
    'You were matched only because you tapped within the same minute. It says nothing about what the other person thinks, and no readings are shown.',
  '双方都愿意聊聊，可以开始对话了': 'You both want to talk, so you can begin',
  愿意聊聊: 'I’d Like to Talk',
  '已表达意愿，等对方回应': 'You Said Yes. Waiting for Them',
  换一个: 'Somebody Else',
  举报: 'Report',
  举报这位用户: 'Report This Person',
  '举报后，对方不能再参加匹配。': 'Once reported, this person can no longer be matched.',
  已收到举报: 'Report Received',
  '对方匹配资格已暂停，感谢你的反馈。': 'They can no longer be matched. Thank you for telling us.',
  匹配失败: 'No Match',
  提交失败: 'It Could Not Be Sent',
  '同频广场需要先补全出生信息（用于确认已满 18 岁）':
    'First add your date of birth, which shows that you are 18 or older',
  '本功能仅向 18 岁以上用户开放': 'This feature is only available to users 18 and over',
  '今天的 3 次机会已用完，明天再来': 'You have used today’s three chances. Come back tomorrow',
  '你被举报过，不能再参加匹配；如有疑问请联系客服':
    'You were reported and can no longer be matched. If you have questions, contact support.',
  请稍后再试: 'Please try again later',
  操作失败: 'That Did Not Work',

  // A card of a whole post
  同气相求: 'Kindred',
  香方: 'Scent Blend',

  // Inviting the family
  家庭健康管理: 'Family Health',
  保障全家健康: 'Looking after everyone at home',
  '全家互相督促，让关爱不遗漏': 'Keep an eye on each other, so no one is forgotten',
  守护家庭健康: 'Family Care',
  实时管理: 'Always Up to Date',
  数据共享: 'Shared Records',
  异常提醒: 'Alerts',
  用药提醒: 'Medicine',
  简单: 'Easy',
  '3步': ': 3 Steps',
  '，帮家人管理档案': ' to Look After Your Family’s Records',
  '最多邀请20人，分享二维码有效期24小时': 'Up to 20 people. The QR code is good for 24 hours',
  分享二维码邀请: 'Share the QR Code',
  '生成专属邀请二维码，分享给家人': 'Your own invitation, for your relatives',
  下载登录澄岚: 'They Get ChengLan',
  '家人下载APP并登录，填写邀请码领取福气值':
    'They download the app, log in and enter your code, which earns them Zeri',
  扫二维码加入: 'They Scan the Code',
  家人扫码后自动加入家庭健康档案: 'And are in your family archive at once',
  邀请后可享受: 'What You Can Do Then',
  立即邀请: 'Invite Now',
  请先勾选同意协议: 'Please tick the consent first',
  '邀请家人需要登录澄岚账号，登录后即可生成专属邀请二维码':
    'You need a ChengLan account to invite relatives. Once you are logged in, your QR code is made',
  我的祝福语邀请码: 'My Blessing Invite Code',
  家人用澄岚APP扫描上方二维码即可加入家庭档案:
    'Scan this code with the ChengLan app to join the family archive',
  保存成功: 'Saved',
  邀请卡片已保存到相册: 'The invitation is in your album',
  请先在系统设置中允许访问相册: 'Please allow access to your album in the system settings first',
  请检查相册权限后重试: 'Please check whether the album is allowed and try again',
  选择分享方式: 'Choose How to Share',
  保存本地: 'Save',
  微信好友: 'WeChat',
  QQ好友: 'QQ',
  钉钉好友: 'DingTalk',
  发给澄岚同修: 'Share within ChengLan',
  邀请文案已复制到剪贴板: 'The invitation is on the clipboard',
  复制失败: 'It Could Not Be Copied',
  请手动复制: 'Please copy it by hand',
  '我正在使用澄岚APP管理全家健康。下载注册时填写我的祝福语邀请码「{code}」，就能领取新人礼福气，快来和我一起澄岚吧！':
    'I look after the health of my whole family with the ChengLan app. Enter my blessing invite code “{code}” when you sign up to get welcome Zeri. Come and join me!',
  '我正在使用澄岚APP管理全家健康，快来和我一起澄岚吧！':
    'I look after my family’s health with the ChengLan app. Come and join me!',

  // Sharing the app for points
  '邀请好友 一起澄岚': 'Bring a Friend to ChengLan',
  '分享善念，福慧双修，好友注册双方各得福气': 'Share something good: when a friend joins, you both earn Zeri',
  复制邀请文案: 'Copy the Invitation',
  今日已邀: 'Invited today',
  '累计邀请 {n} 人': '{n} in all',
  积福规则: 'How to Earn Zeri',
  '分享澄岚APP给好友，每次 +10 福气（每日限 3 次）':
    'Share the ChengLan app with friends: +10 Zeri each time, up to 3 times a day',
  '今日剩余 {n} 次': '{n} more today',
  邀请亲友注册: 'Friends Who Sign Up',
  '亲友注册时填写您的邀请码，您得 +{per} 福气/人（每日限 {max} 人），亲友得 +{welcome} 新人礼':
    'When a friend signs up with your code you earn +{per} Zeri, for up to {max} people a day, and they get +{welcome} as a welcome',
  立即分享APP: 'Share the App',
  '分享中…': 'Sharing…',
  今日分享已满: 'Done for Today',
  复制邀请码与文案: 'Copy Code and Invitation',
  '邀请文案已复制到剪贴板，快去分享给亲友吧': 'The invitation is on the clipboard. Now pass it on',
  '分享失败，请稍后重试': 'Share failed, please try again later',
  '分享成功，+{n} 福气已到账': 'Shared: +{n} Zeri',
  '当前总福气 {n}': '{n} Zeri in all',
  前往vizi查看全部: 'See All in Blessings',
  '今日还可再分享 {n} 次，继续积福': 'You can share {n} more times today',
  查看我的福气与全部积福任务: 'My Zeri and all the ways to earn it',
  '我正在使用澄岚APP，践行健康生活方式，日积福气。注册时填写我的祝福语邀请码「{code}」，你可获得新人礼福气。专属邀请链接：{url} 微信/QQ 可直接打开。':
    'I live a little healthier every day with the ChengLan app. Enter my blessing invite code “{code}” when you sign up and you get welcome Zeri. My invitation: {url}',
  '我正在使用澄岚APP，践行健康生活方式，日积福气。快来和我一起澄岚吧！':
    'I live a little healthier every day with the ChengLan app. Come and join me!',
  '已有 {n} 人分享此香方 · 积福 +{zeri}（今日剩 {left} 次）':
    'Shared by {n} people · +{zeri} Zeri ({left} left today)',
  '已有 {n} 人分享此甄选 · 积福 +{zeri}（今日剩 {left} 次）':
    'Shared by {n} people · +{zeri} Zeri ({left} left today)',
  '已有 {n} 人分享此内容 · 积福 +{zeri}（今日剩 {left} 次）':
    'Shared by {n} people · +{zeri} Zeri ({left} left today)',
  '已有 {n} 人分享此香方 · 今日积福次数已满，明日再来': 'Shared by {n} people · more Zeri tomorrow',
  '已有 {n} 人分享此甄选 · 今日积福次数已满，明日再来': 'Shared by {n} people · more Zeri tomorrow',
  '已有 {n} 人分享此内容 · 今日积福次数已满，明日再来': 'Shared by {n} people · more Zeri tomorrow',
  '早上好 🙏': 'Good morning 🙏',
  '比心 🫶': 'Love 🫶',
  '赞 👍': 'Nice 👍',
  '捂脸 😊': 'Oh my 😊',
  '玫瑰 🌹': 'A rose 🌹',
  '加油 💪': 'Keep going 💪',
  '晚安 🌙': 'Good night 🌙',
  '抱拳 🙌': 'Respect 🙌',
  点击收听: 'Tap to listen',
  收听本曲: 'Listen to this piece',
  '播放中…': 'Playing…',
  '今日印记 · {done}': 'Today · {done}',
  '八段锦一遍，肩颈松快了些，继续坚持。':
    'Baduanjin once through. Neck and shoulders are looser; I keep at it.',
  '温水七杯已达成，忌生冷，脾胃安稳。': 'Seven cups of warm water, nothing raw or cold, and a calm stomach.',
  '子时前入睡，晨起神清气爽。': 'Asleep before eleven, and fresh in the morning.',
  '艾灸足三里与关元，温热透达，腹中暖了。': 'Moxibustion on Zusanli and Guanyuan: the warmth went deep.',
  '静坐观息二十分钟，心气渐平。': 'Twenty minutes of sitting with my breath: calmer now.',
  '胆经拍打加拉伸，腿脚轻快许多。': 'Patted the gallbladder meridian and stretched: much lighter legs.',

  // What the service has prescribed, as words for a post
  '【我的五音疗疾处方】': 'My five-tone prescription',
  '主音·{note}': 'main tone {note}',
  '建议时段：{time} · {n} 分钟': 'Best time: {time} · {n} min',
  '【我的芳香养生方】': 'My blend of oils',
  今日芳香方: 'Today’s blend',
  辨证思路: 'Why',
  '{name} 仍会收到你的健康预警，或按授权查看你的健康数据。要一并撤销吗？':
    '{name} still gets your health alerts, or can see the health data you shared with them. Revoke that too?',
  孩子的账号只和家人互相联系: 'A child’s account can only reach family, and be reached by them',
  已不再接收: 'Muted',
  不再接收: 'Mute',
  '{name} 的消息、来电、评论和动态都不会再到你这里，对方不会知道。你同意接收的健康预警仍会送达。':
    'You’ll no longer get messages, calls, comments or posts from {name}. They won’t be told. Health alerts you’ve agreed to still come through.',
  '{name} 身体读数异常时，你仍会收到健康预警。也不想接收的话，对方会看到你没有同意。':
    'You still get health alerts when something is wrong with {name}. If you do not want those either, they will see that you have not agreed.',
  继续接收预警: 'Keep Health Alerts',
  预警也不接收: 'No Alerts Either',
  经同意互相查看档案: 'See each other’s archive, if both agree',
  对方同意后提醒你: 'Alerts, once they agree',
  经同意查看家人的健康档案: 'See your family’s health archives, with their consent',
  经同意接收家人的健康预警: 'Get your family’s health alerts, with their consent',
  '申请对方同意我查看其健康档案，有数据异常时也告诉我':
    'Ask them to let me see their health archive, and to tell me when something is abnormal',
  对方已注销: 'Account closed',
  共同维护家庭健康档案: 'Keep the family archive together',
  用药情况: 'Medicines',
  经同意看到家人的用药: 'See what relatives take, once they agree',
  '对方已注销，收不到新消息': 'Their account is closed: new messages do not reach them',
};
