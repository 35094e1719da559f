import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

type CollectionItem = {
  icon: IconName;
  scene: string;
  method: '主动提供' | '使用中生成' | '授权后使用' | '自动收集';
  items: readonly string[];
  purpose: string;
};

/** What personal information the app collects, and for what. */
export const DATA_COLLECTION_ITEMS: readonly CollectionItem[] = [
  {
    icon: 'log-in-outline',
    scene: zh('注册与登录'),
    method: zh('主动提供'),
    items: zh(['手机号码', '邮箱', '验证码', '密码（不可还原的形式）']),
    purpose: zh('创建并验证账号，保障账号安全，并在需要时帮助你找回账号'),
  },
  {
    icon: 'person-outline',
    scene: zh('个人资料'),
    method: zh('主动提供'),
    items: zh(['昵称（名号）', '头像', '性别', '出生日期与时刻', '出生地', '现居地']),
    purpose: zh('用于八字排盘、真太阳时校正、五运六气推演与生命档案，是核心服务的基础数据'),
  },
  {
    icon: 'chatbubbles-outline',
    scene: zh('澄岚对话'),
    method: zh('使用中生成'),
    items: zh(['文字对话内容', '语音对话内容（实时转写为文字）']),
    purpose: zh('让澄岚理解并回答你的问题；保留历史记录，以便连续对话和你日后回看'),
  },
  {
    icon: 'clipboard-outline',
    scene: zh('健康探询与体质报告'),
    method: zh('主动提供'),
    items: zh(['探询问卷作答', '体质判定结果', '情志状态记录']),
    purpose: zh('建立体质档案并给出调养建议，也是音乐、芳香与膳食推荐的依据'),
  },
  {
    icon: 'pulse-outline',
    scene: zh('微体检'),
    method: zh('主动提供'),
    items: zh(['心率', '血氧', '血压', '体温', '心率变异性（HRV）', '睡眠与压力自评']),
    purpose: zh('生成体征卡片与健康趋势，呈现当日状态与建议'),
  },
  {
    icon: 'medkit-outline',
    scene: zh('健康史与病历'),
    method: zh('主动提供'),
    items: zh(['疾病与过敏', '用药', '家族病史', '基因数据', '经期记录', '病历文件', '医保卡与就诊信息']),
    purpose: zh('建立健康档案，并让建议避开对你不合适的内容'),
  },
  {
    icon: 'scan-outline',
    scene: zh('望诊与闻诊'),
    method: zh('主动提供'),
    items: zh(['面部、舌部与手部照片', '声音录音']),
    purpose: zh('存入你的档案供你对照；你可以在历史望诊记录里删除照片'),
  },
  {
    icon: 'footsteps-outline',
    scene: zh('位置'),
    method: zh('授权后使用'),
    items: zh(['所在城市', '户外运动时的位置', '你在聊天中发送的位置']),
    purpose: zh('用于天气与地理分析、计算运动路程，以及把位置发给你选的人'),
  },
  {
    icon: 'mail-outline',
    scene: zh('社区与私信'),
    method: zh('使用中生成'),
    items: zh(['动态与评论', '私信', '关注与点赞']),
    purpose: zh('把你写的内容送到你选的人那里，并保留记录'),
  },
  {
    icon: 'bag-outline',
    scene: zh('购物'),
    method: zh('主动提供'),
    items: zh(['收货人与电话', '收货地址', '订单']),
    purpose: zh('处理并寄送你的订单'),
  },
  {
    icon: 'id-card-outline',
    scene: zh('实名信息'),
    method: zh('主动提供'),
    items: zh(['姓氏', '身份证号的首尾各一位']),
    purpose: zh('核对格式，并防止同一证件号用于多个账号'),
  },
  {
    icon: 'people-outline',
    scene: zh('家人档案'),
    method: zh('主动提供'),
    items: zh(['家人称呼', '家人出生信息', '与家人关系']),
    purpose: zh('建立家人档案并展示概览；详细档案仅在家人本人注册并授权后可见'),
  },
  {
    icon: 'leaf-outline',
    scene: zh('修炼与打卡'),
    method: zh('使用中生成'),
    items: zh(['修炼记录', '打卡内容', '心情标记', '收藏的消息与内容']),
    purpose: zh('用于福气、修炼计划与收藏功能，并保留其历史记录'),
  },
  {
    icon: 'camera-outline',
    scene: zh('相机 / 相册 / 麦克风 / 通知'),
    method: zh('授权后使用'),
    items: zh(['拍摄的头像照片', '选择的相册图片', '语音通话音频流', '修炼提醒通知']),
    purpose: zh('用于上传头像、保存海报、语音通话与提醒；仅在你主动使用相应功能时调用'),
  },
  {
    icon: 'phone-portrait-outline',
    scene: zh('设备与日志信息'),
    method: zh('自动收集'),
    items: zh(['设备型号', '操作系统版本', '设备标识符', '登录与操作日志']),
    purpose: zh('保障账号安全，提醒异常登录，排查故障并保持服务稳定'),
  },
];

export const NEVER_COLLECTED = zh([
  '通讯录与通话记录',
  '短信内容',
  '浏览记录',
  '剪切板内容',
  '与本应用无关的其他应用信息',
]);

type Share = {
  icon: IconName;
  name: string;
  provider: string;
  scene: string;
  shared: readonly string[];
  purpose: string;
  safeguard: string;
  /** Writes the assistant's answers, where the service has one that does. */
  isModel?: true;
};

/** With whom personal information is shared. */
export const THIRD_PARTY_SHARES: readonly Share[] = zh([
  {
    icon: 'server-outline',
    name: 'Supabase 认证与数据库服务',
    provider: 'Supabase Inc.',
    scene: '账号注册与登录，个人资料与业务数据的存储',
    shared: ['手机号码', '账号资料', '你主动填写的档案与记录内容'],
    purpose: '提供账号体系与数据存储，让你在多台设备上看到同样的内容',
    safeguard: '传输全程使用 TLS 加密，数据按行隔离，仅你本人可以访问自己的数据',
  },
  {
    icon: 'sparkles-outline',
    name: '豆包大模型（AI 能力）',
    provider: '北京火山引擎科技有限公司',
    scene: '生成澄岚对话、探询报告、运势解读以及音乐与芳香推荐文案',
    shared: ['当前对话文本', '经过去标识化处理的体质特征与状态摘要'],
    purpose: '通过大语言模型推理，生成对话回答与个性化内容',
    safeguard: '仅发送当前对话所需的最少上下文，不发送手机号等直接标识信息',
    isModel: true,
  },
  {
    icon: 'partly-sunny-outline',
    name: 'Open-Meteo 开放气象服务',
    provider: 'Open-Meteo（开源气象数据项目）',
    scene: '节气天气、五运六气环境推演与今日环境卡片',
    shared: ['常驻地的城市级地名（如「上海市徐汇区」）'],
    purpose: '获取你所在地区的实时天气与空气质量',
    safeguard: '仅使用城市级地名，不发送坐标，也不与你的账号关联',
  },
  {
    icon: 'mail-outline',
    name: '短信与邮件服务',
    provider: '由运营这个服务的人选用',
    scene: '发送登录验证码和邮箱确认链接',
    shared: ['手机号码或邮箱', '验证码或链接'],
    purpose: '核验账号是你本人的',
    safeguard: '只发送验证码或链接，不含健康信息',
  },
  {
    icon: 'images-outline',
    name: 'S3 兼容对象存储服务',
    provider: '云对象存储服务商',
    scene: '头像图片、生成的音乐与海报图片的存储与分发',
    shared: ['你上传的图片文件', '应用为你生成的音频与图片文件'],
    purpose: '保存文件，供你随时打开',
    safeguard: '文件链接含随机编号，别人无法猜到；病历文件的链接还会过期',
  },
]);

export const SHARING_PRINCIPLES = zh([
  '最小必要：只共享实现功能所必需的信息',
  '去标识化：共享前去除可直接识别你的信息',
  '不出售：绝不向任何第三方出售个人信息',
  '可追溯：合作方变化时，及时更新并公布本清单',
]);
