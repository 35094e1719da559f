/*
 * Translates the wording of account security and privacy from Chinese to English, from consent
 * questions and refusals through devices and login history to data export, deletion and the
 * summaries of the legal texts. Lookup goes by the complete Chinese text, even for the two
 * summaries, whose keys run over many lines. Nothing here checks or enforces anything: password
 * lengths, waiting times and deadlines are only words, so a changed rule needs its text changed as
 * well. Such a number often stands in both key and value, and the key must still equal the text
 * that is looked up.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * The bracketed keys are template literals because they span lines. Their line breaks and blank
 * lines belong to the key, so indenting or rewrapping them makes the lookup miss; CRLF does no
 * harm, since JavaScript reads it as LF there. Slots go by name, not position: the cooling-off
 * text has {n} before {day} in Chinese and after it in English, so n = 3 ends it with "Days left
 * to change your mind: 3". The bracket entries for {n} and {v} begin with a space because they
 * follow other text: "Logins" plus n = 2 gives "Logins (2)".
 */
export const SAFETY_EN: UiDictionary = {
  '就医资料、家族病史和基因数据需另外开放': 'Medical records, family history and genes are opened separately',

  // Asked before anything sensitive is kept
  '同意保存健康信息吗？': 'May We Keep Your Health Information?',
  '你自己和家人的疾病、用药、过敏、症状、经期、基因和病历都是敏感信息。澄岚只用它们建立健康档案，让建议避开不合适的内容。':
    'Illnesses, medicines, allergies, symptoms, periods, genes and medical papers, yours and your family’s, are sensitive. They are only used for your health records, and to keep unsuitable advice away from you.',
  '同意使用面部和舌部照片吗？': 'May We Use Photos of Your Face and Tongue?',
  '面部、舌部和手部的照片是敏感信息。它们只用于望诊：存进你的档案，供你对照。':
    'Photos of your face, tongue and hands are sensitive. They are only used for the visual inspection: they are kept in your archive, for you to compare.',
  '不同意也能用其他功能，以后可以在「数据与隐私」里改变。未满 14 岁，请让家长来选。':
    'If you say no, everything else still works. You can change this in Data and Privacy. If you are under 14, please let a parent choose.',
  同意: 'Agree',
  敏感信息的单独同意: 'Sensitive Information',
  健康信息: 'Health information',
  '疾病、用药、过敏、症状、经期、基因和病历':
    'Illnesses, medicines, allergies, symptoms, periods, genes and medical papers',
  面部和舌部照片: 'Photos of face and tongue',
  '存进你的档案，供你对照': 'Kept in your archive, for you to compare',
  '关闭后，下次要保存时会先问你。已经保存的，可以在各自的页面删除。':
    'When off, you are asked again before anything is kept. What is there already can be deleted on its own page.',

  // What the service refuses
  '当前账号用手机验证码登录，没有密码可修改': 'You log in by text message: there is no password to change',
  '新密码长度应为 6 到 72 位': 'A password has 6 to 72 characters',
  '尝试次数过多，请 10 分钟后再试': 'Too many tries. Please wait 10 minutes',
  当前密码不正确: 'This is not your current password',
  原手机号的验证码错误或已过期: 'The code sent to your present number is wrong or has expired',
  请填写正确的手机号: 'Enter a valid phone number',
  '这个手机号已有澄岚账号，请换一个号码': 'This number has an account of its own. Please use another one',
  新手机号要先用验证码确认: 'Confirm a new number by its code first',
  当前没有进行中的注销申请: 'Your account is not being deleted',
  该设备已不在登录列表中: 'This device is logged out already',
  这是您正在使用的设备: 'This is the device you’re using',

  // The centre
  安全概览: 'Overview',
  登录后查看安全概览: 'Log in to see your overview',
  安全优化建议: 'How to Be Safer',
  设备数: 'Devices',
  登录设备: 'Logins',
  很安全: 'Very safe',
  安全: 'Safe',
  有风险: 'At risk',
  '当前密码较弱，建议换成 12 位以上、含字母数字和符号的密码':
    'Your password is weak. Choose one of 12 or more characters with letters, digits and symbols',
  '绑定手机号，丢失密码时也能找回账号': 'Link a phone number, to get back in without your password',
  '验证您的邮箱，多一条找回账号的路': 'Verify your email, for one more way back in',
  '登录设备较多，请退出不再使用的设备':
    'You are logged in on many devices. Log out where you no longer need it',
  '最近有陌生或异常时段的登录，请到「登录与操作记录」核对':
    'There was a login from an unknown device or at an unusual hour. Check the login history',
  本机: 'This device',
  '（{n}台）': ' ({n})',
  '（{v}）': ' ({v})',
  '澄岚 · 安全中心 — 守护您的健康数据与账号安全':
    'ChengLan Security Center: looking after your health data and your account',
  绑定手机号: 'Link Phone Number',
  账号注销: 'Delete Account',
  当前设备: 'Current device',
  Android设备: 'Android device',
  登录设备列表: 'Where you are logged in',
  绑定硬件设备: 'Linked devices',
  数据与隐私: 'Data and Privacy',
  健康数据授权管理: 'Health Data Sync',
  家庭成员数据权限: 'What Your Family Sees',
  数据导出与删除: 'Export and Delete Data',
  隐私政策与用户协议: 'Privacy Policy and User Agreement',
  登录与操作记录: 'Login and Activity History',
  '登录记录（最近7天）': 'Logins (last 7 days)',
  安全操作日志: 'Security activity',

  // The account
  已验证: 'Verified',
  未验证: 'Not verified',
  '已绑定：{v}': 'Linked: {v}',
  '未绑定手机号，绑定后可使用验证码快捷登录': 'No phone number linked. With one you can log in by code',
  更换手机号: 'Change Phone Number',
  '原手机号 {v} 收到的验证码': 'Code sent to {v}',
  发送验证邮件: 'Send Verification Email',
  '验证邮件已发送至您的邮箱，请查收并点击验证链接':
    'The verification email is on its way. Open it and tap the link',
  发送失败: 'Not Sent',
  '最后修改：{v}': 'Last changed: {v}',
  '强度：{v}': 'Strength: {v}',
  弱: 'Weak',
  强: 'Strong',
  修改密码: 'Change Password',
  当前密码: 'Current password',
  '新密码（至少6位）': 'New password (at least 6 characters)',
  确认修改: 'Change',
  请填写完整: 'Fill in everything',
  '新密码长度至少为 6 位': 'The new password must have at least 6 characters',
  两次输入的新密码不一致: 'The new passwords do not match',
  修改成功: 'Password Changed',
  '密码已更新，其他设备的登录状态已失效': 'You have been logged out on your other devices',
  修改失败: 'Not Changed',
  敬请期待: 'Coming Soon',
  '注销后所有数据将被清除，不可恢复；提交后进入 7 天冷静期，可随时撤回':
    'All data will be deleted and cannot be restored. A 7-day cooling-off period follows, in which you can withdraw your request at any time',
  申请注销账号: 'Delete My Account',
  '注销冷静期中（剩余 {n} 天），将于 {day} 后正式注销':
    'Your account will be deleted after {day}. Days left to change your mind: {n}',
  撤回注销申请: 'Keep My Account',
  撤回后账号将恢复正常使用: 'Your account will stay as it was',
  确认撤回: 'Keep It',
  已撤回: 'Account Kept',
  '注销申请已撤回，账号恢复正常': 'Your account will not be deleted',
  '确认注销账号？': 'Confirm account deletion?',
  '注销后生命档案、健康记录、福气等所有数据将被清除且不可恢复。提交后进入 7 天冷静期，期间可随时撤回。':
    'Your Life Archive, health records, Zeri and all other data will be deleted for good. You have 7 days to change your mind.',
  '您发给别人的私信会留在对方那里，署名「对方已注销」；您的动态和评论会删除。':
    'Others keep the messages that you sent them, under the name “Account closed”. Your posts and comments are deleted.',
  输入登录密码验证身份: 'Enter your password to confirm',
  确认注销: 'Delete',
  身份验证: 'Is It You?',
  请输入登录密码以验证身份: 'Enter your password to confirm that it is you',
  验证失败: 'Not Confirmed',
  '密码错误，无法提交注销申请': 'The password is wrong',
  '账号进入 7 天注销冷静期，期间可随时撤回；冷静期内登录将自动取消注销':
    'You have 7 days to change your mind. Logging in again keeps your account',
  申请已提交: 'Request Received',

  // Devices
  '当前设备（本机）': 'This device',
  '暂无设备记录，登录后自动登记': 'Nothing recorded yet. Logging in records this device',
  '其他登录设备（{n}台）': 'Other devices ({n})',
  暂无其他登录设备: 'You are logged in nowhere else',
  陌生设备: 'Unknown device',
  '登录时间：{v}': 'Logged in: {v}',
  '最后登录：{v}': 'Last login: {v}',
  '位置：{v}': 'Location: {v}',
  '确定让「{name}」退出登录吗？': 'Log out on “{name}”?',
  该设备已退出登录: 'You are logged out there',
  澄岚生态硬件: 'ChengLan devices',
  暂未绑定硬件设备: 'No devices linked yet',
  '绑定时间：{v}': 'Linked: {v}',
  '电量：{v}%': 'Battery: {v}%',
  解绑设备: 'Unlink Device',
  解绑: 'Unlink',
  '解绑后「{name}」将停止数据同步，确定解绑吗？': '“{name}” will stop syncing. Unlink it?',
  已解绑: 'Unlinked',
  '设备已解除绑定，数据停止同步': 'The device is unlinked and no longer syncs',
  解绑失败: 'Not Unlinked',
  '当检测到陌生设备登录时，将自动推送预警通知并在列表中标记':
    'Logins from unknown devices are marked here, and you get a notice',

  // The history
  登录记录: 'Logins',
  操作日志: 'Activity',
  '最近 7 天登录记录': 'Logins of the last 7 days',
  账号安全相关操作记录: 'What was done for your account’s security',
  暂无登录记录: 'No logins yet',
  暂无操作日志: 'No activity yet',
  已知设备: 'Known device',
  未知设备: 'Unnamed device',
  异常时段: 'Unusual hour',
  这不是我: 'This Wasn’t Me',
  '确认这不是您的登录？': 'This was not you?',
  '将立即强制该设备退出登录，并建议您尽快修改密码':
    'The device will be logged out at once. Change your password as soon as possible',
  已处理: 'Done',
  已强制该设备退出登录: 'The device is logged out',
  已举报并强制退出该设备: 'Reported and logged out',
  退出登录设备: 'Logged out a device',
  举报陌生登录: 'Reported an unknown login',
  修改隐私设置: 'Changed a privacy setting',
  导出个人数据: 'Exported data',
  其他设备已退出登录: 'Other devices were logged out',
  '7 天冷静期内可随时撤回': 'Can be taken back within 7 days',

  // Data and privacy
  登录后查看隐私设置: 'Log in to see your privacy settings',
  可穿戴设备数据同步: 'Sync of wearables',
  '允许手环/戒指等设备同步心率、睡眠等数据': 'Rings and bands may sync heart rate, sleep and more',
  'AI 辨证数据使用': 'Use of AI Assessment Data',
  仅本人可见: 'Only me',
  仅配偶可见: 'My spouse',
  配偶可查看您的健康概览: 'Your spouse sees your health overview',
  全部家庭成员可见: 'All my family',
  家庭圈成员均可查看健康概览: 'Everyone in your family circle sees your health overview',
  管理家庭成员: 'Manage Family Members',
  不再接收的人: 'People You No Longer Hear',
  '在对话、主页或评论里可以举报一个人，并不再接收 TA 的消息、来电和评论。':
    'In a chat, on somebody’s page or at a comment you can report them and no longer get their messages, calls and comments.',
  恢复: 'Undo',
  导出我的数据: 'Export My Data',
  选择导出格式: 'Choose a Format',
  提交导出申请: 'Export',
  '生成完成后将推送下载链接（24小时内）': 'You will get a download link within 24 hours',
  '数据已导出，可在本页下载，24 小时内有效': 'Your data is ready. Download it on this page within 24 hours',
  '导出任务：{state} · {date}': 'Export: {state} · {date}',
  '处理中（24小时内生成下载链接）': 'in progress (link within 24 hours)',
  下载导出文件: 'Download',
  删除所有数据: 'Delete All Data',
  '将永久删除生命档案、健康记录、福气等全部数据，且不可恢复。确定继续吗？':
    'Your Life Archive, health records, Zeri and all other data will be deleted for good. Go on?',
  确认删除: 'Delete',
  最后确认: 'One Last Time',
  '此操作不可撤销，真的要删除全部数据吗？': 'This cannot be undone. Really delete everything?',
  '我已知晓，删除': 'I Know, Delete',
  完成后将通知您: 'We will tell you when it is done',
  您的数据已全部删除: 'All your data is deleted',
  数据已删除: 'Data Deleted',
  '您的生命档案、健康记录、福气等数据已全部删除。家人关系和预警接收人仍保留。':
    'Your life archive, health records, blessings and other data are deleted. Your family ties and those who get your alerts are kept.',
  个人数据已导出: 'Personal Data Exported',
  '您的数据已导出，可在「数据与隐私」中下载，24 小时内有效。':
    'Your data is ready to download under “Data and Privacy” for 24 hours.',
  '删除申请处理中 · {date}': 'Deletion in progress · {date}',
  用户服务协议: 'User Agreement',
  '以上为内容摘要，完整版《澄岚隐私政策》共十章，包含全部条款与细则':
    'This is a summary. The full Privacy Policy has ten chapters with all terms',
  '以上为内容摘要，完整版《澄岚用户协议》共十七章，包含全部条款与细则':
    'This is a summary. The full User Agreement has seventeen chapters with all terms',
  查看完整版: 'Read All of It',
  复制完整版链接: 'Copy Link to the Full Text',
  '完整版协议链接已复制到剪贴板，可粘贴到浏览器地址栏打开查看。':
    'Paste the link into your browser’s address bar to read the full text.',
  [`澄岚隐私政策（摘要）

1. 信息收集
我们只收集提供服务所需的信息，包括您填写的健康史、拍摄的照片、设备测得的数据和写下的内容。完整清单见「设置 - 个人信息收集清单」。

2. 信息使用
健康数据仅用于生命档案、AI 辨证与家庭健康守护；未经您授权，不作其他用途。

3. 信息存储
数据加密传输，保存时间不超过服务所需。

4. 信息共享
我们绝不向第三方出售个人数据；家人能看到什么，由您自己决定。

5. 您的权利
您可随时导出全部数据或申请删除；收到删除申请后，我们会及时处理。`]:
    'ChengLan Privacy Policy (Summary)\n\n1. What we collect\nOnly what the service needs, including the health history you enter, your photos, device readings and what you write. The full list is in Settings - Personal Information We Collect.\n\n2. What we use it for\nHealth data serves your Life Archive, AI assessments and family care, and nothing else without your consent.\n\n3. How we keep it\nEncrypted on its way, and kept no longer than the service needs it.\n\n4. Who sees it\nWe never sell personal data. What your family sees is your own choice.\n\n5. Your rights\nYou can export all your data or ask for its deletion at any time. We act on such a request promptly.',
  [`澄岚用户服务协议（摘要）

1. 服务内容
澄岚提供生命档案量化、AI 辨证、福气激励等健康管理服务。

2. 账号责任
请妥善保管账号与密码；因主动泄露造成的后果由您自行承担。

3. 数据归属
健康数据归您所有，澄岚仅在您授权的范围内使用。

4. 服务变更
功能会随产品发展而调整，重要变更将提前告知。

5. 争议解决
如有争议，双方友好协商解决。`]:
    'ChengLan User Agreement (Summary)\n\n1. The service\nChengLan offers health management: a measured Life Archive, AI assessments and rewards in Zeri.\n\n2. Your account\nKeep your account and password safe. What follows from giving them away is your own responsibility.\n\n3. Whose data it is\nHealth data is yours. ChengLan uses it only within what you allow.\n\n4. Changes\nFeatures change as the product grows. Important changes are announced in advance.\n\n5. Disputes\nWe settle them by friendly talks.',
  '只用来回答你本人。辨证报告会存进你的生命档案，不用于训练模型。':
    'Used only to answer you. Reports are kept in your life archive and never train a model.',
  '家人档案里只有您自己可见；单独授权仍有效':
    'Nobody in the family sees your archive. Access you granted separately still holds',
  '仍能按授权查看：{names}。去管理授权': 'Still able to read by your permission: {names}. Manage access',
  '全部记录和文件，压缩包，适合技术处理': 'All records and files in a zip, for technical use',
  '可读摘要，适合打印；不含您上传的文件': 'A summary to read and print, without your files',
  '全部记录和文件，压缩包，可用 Excel 打开': 'All records and files in a zip, for Excel',
  '评分维度：密码强度 · 手机绑定 · 邮箱验证 · 设备数量 · 异常登录':
    'Scored on: password strength · phone · verified email · devices · unusual sign-ins',
  '这个账号用手机号登录，没有邮箱': 'This account signs in by phone and has no email',
  匿名化用于模型优化: 'Anonymously, to improve the model',
  '语言模型回答时会参考你的档案，不含姓名、电话和地址；不用于训练模型':
    'A language model answers with your archive in mind, without your name, phone number or address. It isn’t trained on it.',
  仅用于本次辨证: 'For the assessment only',
  '语言模型只看到你这一次的提问，看不到你的档案':
    'A language model sees only what you ask this time, and nothing of your archive.',
  双重验证: 'Two-Factor Authentication',
  '开启后，登录需输入短信验证码，账号更安全': 'Logging in will take a code by text message, which is safer',
  开启双重验证: 'Turn On',
  双重验证还没有开放: 'Two-factor authentication is not available yet',
};
