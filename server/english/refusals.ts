import type { OwnEnglish } from '../languages/ownTexts';

/**
 * What the service answers when it cannot do what was asked, as far as a screen can come to it: something is gone, a
 * limit is reached, somebody else was faster. Instead of any other refusal a screen says its own sentence.
 */
export const REFUSALS_IN_ENGLISH: OwnEnglish = {
  没有找到这条记录: 'This entry no longer exists',
  没有找到这条消息: 'This message no longer exists',
  没有找到这份报告: 'This report no longer exists',
  没有找到这个家庭: 'You are not in this family any more',
  '已请孩子的家人确认，同意后会自动加入': 'The child’s family has been asked. You will join once they agree',
  '孩子的家人没有同意。如有疑问，请直接联系孩子的父母。':
    'The child’s family did not agree. If you have questions, please talk to the parents.',
  '孩子的家人在澄岚里同意后，对方才能查看孩子的健康数据':
    'The child’s health data opens once a relative of the child agrees in the app',
  无法将对方设为预警接收人: 'They cannot be told of your alerts',
  '预警接收人最多 {most} 位': 'At most {most} people can be told of your alerts',
  没有找到这位家人: 'This family member is no longer in your archive',
  没有找到这份绑定: 'This bond no longer exists',
  照片已不可见: 'This photo can no longer be seen',
  这张形象已经不在了: 'This picture no longer exists',
  '服务开小差了，请稍后再试': 'Something went wrong on our side. Please try again later',
  '尝试次数过多，请一小时后再试': 'Too many attempts. Please try again in an hour',

  '文件不能超过 {most} MB': 'A file can be up to {most} MB',
  '照片不能超过 {most} MB': 'A photo can be up to {most} MB',
  '内容太大，无法上传': 'This is too large to upload',
  '存放的文件已满，请先删除一些': 'There is no more room for your files. Please delete some first',
  '打印用时太长，请稍后再试': 'Printing took too long. Please try again later',
  '现在只有登录后才能保存，请先登录':
    'Right now only people who are signed in can save things. Please sign in first',
  '上传中断了，请重试': 'The upload stopped halfway. Please try again',
  '今天上传的文件太多了，请明天再试': 'Too many files were uploaded today. Please try again tomorrow',
  不支持这种文件: 'This kind of file is not supported',
  '这不是一张照片，请重拍': 'This isn’t a photo. Please take another one',
  '链接已过期，请回到应用里重新打开。': 'This link has expired. Please open it again in the app.',
  '未能识别这份报告，请换成 Word 或文本文件，或手动输入':
    'This report could not be read. Please use a Word or text file, or enter it by hand',
  '正在打印其他报告，请稍后再试': 'Other reports are being printed. Please try again later',

  '内容过长，请精简后再保存': 'This is too long. Please shorten it before you save',
  '填写的内容过长，请精简后再保存': 'Something is too long. Please shorten it before you save',
  填写的内容过长或格式不正确: 'Something is too long or not in the right form',
  '名字请在 {most} 字以内': 'A name can have up to {most} characters',
  腰围: 'Waist',
  '{name}应在 {low}–{high} {unit} 之间': '{name} must be between {low} and {high} {unit}',
  '{name}的读数不在仪器能测的范围内（{low}–{high} {unit}），请核对':
    '{name}: no device measures this ({low}–{high} {unit}). Please check',
  测量的日期还没有到: 'The date of the measurement is in the future',
  '每日上限应在 800–6000 千卡之间': 'The daily limit must be between 800 and 6000 kcal',
  '照你现在的身体，每日上限不能低于 {least} 千卡；想改体重，先问医生或营养科':
    'As your body is now, the daily limit must not be below {least} kcal. Ask a doctor or dietitian before you change your weight',
  '这一天不存在，请检查出生日期': 'That date doesn’t exist. Please check the date of birth',
  请先在个人资料里补全出生日期和时辰: 'Please add your date and hour of birth to your profile first',
  还没有测过精气神: 'There is no measurement yet',
  '最近半小时没有戒指心率，无法判断脉象':
    'Your ring has felt no pulse in the last half hour, so there is nothing to read',
  这几天已经记过经期: 'A period is already entered for these days',
  '天数应在 {least} 到 {most} 之间': 'The number of days must be between {least} and {most}',
  '体温应在 30~45 之间': 'The temperature must be between 30 and 45',

  '澄岚号须为 6-12 位数字': 'The ChengLan ID must have 6 to 12 digits',
  '这个澄岚号已被使用，请换一个': 'This ChengLan ID is taken. Please choose another one',
  澄岚号每年仅支持修改一次: 'The ChengLan ID can be changed once a year',
  '姓名或身份证号不正确，请核对后重试': 'The name or the ID number is not right. Please check both',
  该身份证号已在其他账号完成认证: 'This ID number is already verified with another account',

  对方还没有授权查看健康档案: 'They have not yet allowed you to see their health archive',
  这份档案由对方自己填写: 'They fill in this archive themselves',
  '对方的出生信息和地区由本人填写，这里只能修改称呼和关系':
    'They enter their birth and region themselves. Here you can only change name and relation',
  不能加入自己的家庭档案: 'You cannot join your own family archive',
  '邀请已过期，请对方重新打开邀请页':
    'This invitation has expired. Please ask them to open the invitation again',
  '一个家庭最多 {most} 人': 'A family can have {most} members at most',
  '你已有心动搭档，解除后才能邀请别人':
    'You already have a Heart Partner. End that bond before you invite somebody else',
  你们中有人已有心动搭档: 'One of you already has a Heart Partner',
  这份邀请已经完成配对: 'This invitation has already been used for a match',

  邀请码不存在: 'There is no such invitation code',
  '邀请码不存在，请检查后重试': 'There is no such invitation code. Please check it',
  该邀请码的注册名额已用完: 'This invitation code has been used up',
  不能填写自己的邀请码: 'You cannot use your own invitation code',
  您已绑定过邀请码: 'You have already used an invitation code',
  '邀请码只在注册后 7 天内有效，且须由更早注册的朋友邀请':
    'An invitation code works within 7 days of signing up, and must come from a friend who joined before you',
  '今日任务福气已满 {most}，明天再来': 'You’ve earned all {most} Zeri for today. Come back tomorrow',
  '还差一点：{done}/{all}': 'Not quite yet: {done}/{all}',
  '每人限兑 {most} 份，您已经兑过了': 'Each person can redeem {most}, and you already have',

  '库存不足，仅剩 {count} 件': 'Not enough in stock. Left: {count}',
  '每种商品在发货前最多订 {most} 件': 'You can have up to {most} of each item on order until they are sent',
  '订单{status}，不能再次支付': 'This order cannot be paid again. Its state: {status}',
  '订单已完成，不能取消': 'This order is completed and can’t be canceled',
  '收货信息过长，请精简后再提交': 'The delivery details are too long. Please shorten them',
  '总滴数超出 10ml 基底油的安全上限，请酌减': 'Too many drops for 10 ml of base oil. Please use fewer',

  '今天的实时对话时间用完了，明天再来吧': 'Today’s time for live talks is used up. Come back tomorrow',
  '验证码已发送，请 {seconds} 秒后再试。':
    'The code has been sent. Seconds until you can ask for another: {seconds}.',
  '请输入正确的 11 位手机号': 'Please enter a valid phone number of 11 digits',
  '验证码不正确或已过期，请重新获取。': 'The code is wrong or has expired. Please ask for a new one.',
  '该手机号还没有门店，请先注册门店。':
    'No store has this phone number yet. Please register the store first.',
  '登录状态已失效，请重新登录门店账号。': 'You are signed out. Please sign in to the store account again.',
  '登录状态已失效，请重新扫码或用手机号登录。':
    'You are signed out. Please scan again or sign in with your phone number.',
  '设备凭证已失效，请重新登录门店账号。':
    'This device is no longer recognized. Please sign in to the store account again.',
  '你不是这家门店的成员，请先加入门店。': 'You aren’t a member of this store. Please join it first.',
  只有店主和店长可以邀请店员: 'Only the owner and the manager can invite staff',
  '邀请码不存在或已失效，请向店主确认':
    'This invitation code does not exist or has expired. Please ask the owner',
  只有店主和店长可以绑定新的镜子: 'Only the store’s owner and managers can bind a new mirror',
  '这台镜子已被解绑，请重新扫码绑定。': 'This mirror was unbound. Please scan its code to bind it again.',
  请在那台镜子上登录门店账号: 'Please sign in to the store account on that mirror',
  'TA 已经不是这家门店的成员': 'They are no longer a member of this store',
  '门店的登录手机号是 TA 的，不能移出':
    'The store signs in with their phone number, so they cannot be removed',
  只有店主可以管理成员和镜子: 'Only the store’s owner can manage its members and mirrors',
  店主不能把自己移出门店: 'Owners cannot remove themselves from their store',
  '这台设备已绑定到其他门店，请先在原门店解绑。':
    'This device belongs to another store. Please release it there first.',
  '这台设备不在当前门店名下，无需解绑。':
    'This device does not belong to the store, so there is nothing to release.',
  '本机尚未绑定到门店，请先用 APP 扫码绑定。':
    'This device belongs to no store yet. Please bind it by scanning with the app.',
  '请先在本机登录门店账号，再分享报告':
    'Please sign in to the store account on this device before you share a report',
  'APP 尚未确认，请稍候再试。': 'The app has not confirmed yet. Please try again shortly.',
  '二维码已失效，请重新生成。': 'The QR code has expired. Please make a new one.',
  这个二维码不能用来登录: 'This QR code is not for signing in',
  这个二维码属于另一台镜子: 'This QR code belongs to another mirror',
  这个二维码不含健康档案授权: 'This QR code gives no access to a health archive',
  '客户已撤销授权，请重新生成二维码。': 'The customer has withdrawn the access. Please make a new QR code.',
};
