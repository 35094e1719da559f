import type { UiDictionary } from '../uiDictionary';

export const ACCOUNT_EN: UiDictionary = {
  '也可以填写亲友分享的祝福语邀请码，双方各得福气':
    'A friend’s blessing invite code works too, and earns you both Zeri',
  // Fields and buttons that the sign-in pages share
  手机号登录: 'Phone Login',
  邮箱登录: 'Email Login',
  手机号注册: 'Register by Phone',
  邮箱注册: 'Register by Email',
  邮箱: 'Email',
  请输入邮箱: 'Enter your email',
  密码: 'Password',
  请输入密码: 'Enter your password',
  '请设置密码（至少6位）': 'Set a password (at least 6 characters)',
  确认密码: 'Confirm Password',
  请再次输入密码: 'Enter the password again',
  手机号: 'Phone Number',
  请输入手机号: 'Enter your phone number',
  验证码: 'Verification Code',
  请输入验证码: 'Enter the verification code',
  请先获取验证码: 'Get a verification code first',
  获取验证码: 'Get Code',
  重新发送: 'Resend',
  重新获取: 'Get New Code',
  必填: 'Required',
  选填: 'Optional',
  我已阅读并同意: 'I have read and agree to',
  '《用户协议》': 'User Agreement',
  和: 'and',
  '《隐私政策》': 'Privacy Policy',
  '请先阅读并勾选同意《用户协议》和《隐私政策》':
    'Please read and agree to the User Agreement and Privacy Policy first',

  // Logging in
  '澄岚，见心见世界': 'ChengLan: see your heart, see the world',
  '忘记密码？': 'Forgot password?',
  '登 录': 'Log In',
  '还没有账号？': 'No account yet? ',
  立即注册: 'Register Now',
  当前未开放注册: 'Registration is closed at the moment',
  请输入手机号和验证码: 'Enter your phone number and the verification code',
  请输入邮箱和密码: 'Enter your email and password',
  登录失败: 'Login failed',
  '发送过于频繁，请稍后再试': 'Too many codes requested, please try again later',
  验证码发送失败: 'Failed to send the verification code',
  '该手机号尚未注册：请先填写下方「注册邀请码」（必填），再点一次获取验证码':
    'This phone number is not registered yet. Fill in the registration invite code below (required), then tap “Get Code” again',
  '该邮箱未注册或密码不正确；首次使用请填写下方注册邀请码，即可直接注册并登录':
    'This email is not registered, or the password is incorrect. If you are new here, fill in the registration invite code below to register and log in at once',
  '邮箱或密码不正确，请确认后重试': 'Incorrect email or password, please check and try again',

  // Invite codes
  注册邀请码: 'Registration Invite Code',
  请输入注册邀请码: 'Enter the registration invite code',
  '请输入注册邀请码（四个汉字，如「澄岚问道」）':
    'Enter the registration invite code: four Chinese characters',
  '新用户注册必填；填好后点上方「获取验证码」完成建号':
    'Required for new users. Fill it in, then tap “Get Code” above to create your account',
  '例如「澄岚问道」，请输入四个汉字': 'Enter the four Chinese characters of your code',
  '官方发放的邀请码通常为四个汉字（如「澄岚问道」），请按收到的内容原样填写，不含空格与标点':
    'Official invite codes usually have four Chinese characters — enter yours exactly as you received it, without spaces or punctuation',
  '已有账号无需邀请码，可直接返回登录':
    'If you already have an account, you don’t need an invite code. Just go back and log in',
  邀请码: 'Invite Code',
  vizi邀请码: 'Blessing Invite Code',
  '填写亲友的祝福语邀请码，双方各得福气': 'A friend’s code: you both earn Zeri',
  福气邀请码已绑定: 'Blessing invite code linked',
  '福气邀请码未绑定，可稍后在「vizi」页重试':
    'Blessing invite code not linked. You can try again later on the Blessings page',
  未填写邀请码: 'No invite code entered',
  '已记下邀请人，绑定手机号后双方福气到账':
    'Noted. You both get your points once you have linked a phone number',
  '新人礼 +{welcome} 福气已到账，邀请人同步获得 +{inviter} 福气':
    'Your new user reward of +{welcome} Zeri has arrived, and your inviter receives +{inviter} Zeri',
  邀请码绑定失败: 'Failed to link the invite code',
  '登录状态异常，请稍后重试': 'Something is wrong with your login, please try again later',
  '网络异常，邀请码暂未生效': 'Network error, the invite code has not taken effect yet',
  邀请码尚未到发放时间: 'This invite code has not been released yet',
  '邀请码尚未到发放时间（{time} 后可用）':
    'This invite code has not been released yet (available after {time})',
  '该邀请码的 10 个注册名额已用完，请使用其他邀请码':
    'All 10 registrations of this invite code are used up, please use another one',
  '邀请码不存在，请检查是否输入有误（区分简繁体与空格）':
    'This invite code does not exist. Please check what you entered (simplified or traditional characters and spaces matter)',
  邀请码不可用: 'This invite code cannot be used',
  '网络异常，暂时无法校验邀请码，请稍后重试':
    'Network error. The invite code cannot be checked right now, please try again later',
  缺少邀请码或账号标识: 'The invite code or the account is missing',
  邀请码核销成功: 'Invite code redeemed',
  邀请码核销失败: 'Failed to redeem the invite code',
  '网络异常，邀请码暂未核销': 'Network error, the invite code has not been redeemed yet',

  // Registering
  创建账号: 'Create Account',
  开启您的澄岚生命之旅: 'Begin your life journey with ChengLan',
  注册并登录: 'Register and Log In',
  '已有账号？': 'Already have an account? ',
  立即登录: 'Log In Now',
  请填写所有字段: 'Fill in all fields',
  '密码长度至少为 6 位': 'The password must have at least 6 characters',
  两次输入的密码不一致: 'The two passwords do not match',
  请输入有效的手机号: 'Enter a valid phone number',
  请输入有效的邮箱: 'Enter a valid email address',
  验证码错误或已过期: 'The verification code is incorrect or has expired',
  注册失败: 'Registration failed',
  '注册成功，请查看邮箱完成验证': 'Registered. Please check your email to complete the verification',

  // A forgotten password
  找回密码: 'Recover Password',
  '输入注册邮箱，我们将发送重置密码邮件':
    'Enter the email you registered with and we will send you a reset link',
  请输入注册邮箱: 'Enter your registered email',
  发送重置邮件: 'Send Reset Email',
  重置邮件已发送: 'Reset email sent',
  请查收邮件: 'Check your inbox',
  '重置密码链接已发送至 {email}，请点击邮件中的链接完成密码重置。若未收到，请检查垃圾邮件。':
    'The reset link was sent to {email}. Tap it to reset your password. If nothing arrives, check your spam folder.',
  '没收到？重新发送': 'Nothing received? Send again',
  '想起密码了？': 'Remembered your password? ',
  返回登录: 'Back to Login',
  '发送失败，请稍后重试': 'Failed to send, please try again later',
  设置新密码: 'Set a New Password',
  请输入并确认您的新密码: 'Enter your new password and confirm it',
  '正在校验重置链接…': 'Checking the reset link…',
  链接已失效: 'Link expired',
  '重置链接已过期或无效，请重新获取重置邮件':
    'The reset link has expired or is not valid. Please request a new reset email',
  重新找回密码: 'Request a New Link',
  这是另一个账号的链接: 'This link is for another account',
  '您现在登录的是另一个账号。继续只会为 {email} 设置新密码，您的登录不变。':
    'You are logged in to another account. If you continue, only the password of {email} changes; you stay logged in here.',
  继续设置新密码: 'Set Its New Password',
  新密码已设置: 'New password set',
  请用新密码登录: 'Please log in with it',
  新密码: 'New Password',
  确认新密码: 'Confirm New Password',
  '请设置新密码（至少6位）': 'Set a new password (at least 6 characters)',
  请再次输入新密码: 'Enter the new password again',
  确认重置: 'Reset Password',
  请输入新密码并确认: 'Enter the new password and confirm it',
  '密码至少 6 位': 'Password must be at least 6 characters',
  '重置失败，请重新获取重置邮件': 'Reset failed, please request a new reset email',

  // Feedback
  功能异常: 'Something isn’t working',
  内容投诉: 'Complaint',
  产品建议: 'Suggestion',
  反馈类型: 'What is it about?',
  问题描述: 'Description',
  '请描述你遇到的问题或建议（必填）': 'Tell us what happened, or what you would like (required)',
  '联系方式（选填）': 'How to reach you (optional)',
  '手机号或邮箱，便于我们与你联系': 'Phone or email, for our reply',
  提交反馈: 'Send Feedback',
  '提交中...': 'Sending…',
  提交成功: 'Thank You',
  '感谢你的反馈，我们会认真阅读并持续改进。': 'We read every message and use it to get better.',

  // The handbook of terms
  '共 {n} 条名词；点开词条查看当前语言的详细注释':
    '{n} terms. Tap one for a full explanation in your language',
  基础理论: 'Foundations',
  阴阳五行: 'Yin-Yang & Five Elements',
  九种体质: 'Nine Constitutions',
  脏腑经络: 'Organs & Meridians',
  证候治法: 'Patterns & Methods',
  功法养生: 'Practices & Care',
  二十四节气: '24 Solar Terms',
  五音疗疾: 'Five-Tone Healing',
  本草芳香: 'Herbs & Aromatics',
  时辰干支: 'Hours & Stems-Branches',
  典籍与文化名词: 'Classics & Cultural Terms',
  中国文化名词: 'Chinese Cultural Terms',
  产品与品牌概念: 'Product & Brand Terms',
  '{label}：{value}': '{label}: {value}',
  '搜索名词 / 拼音 / 英文': 'Search by term, pinyin or English',
  分类: 'Category',
  没有匹配的名词: 'No terms found',
  中文原名: 'Chinese',
  拼音: 'Pinyin',
  英文名称: 'English',
  详细注释: 'Explanation',
  '正在生成注释…': 'Writing an explanation…',
  '注释暂不可用，请稍后再试': 'No explanation right now, please try again later',
  查看注释: 'Explain',
  收起注释: 'Close',
};
