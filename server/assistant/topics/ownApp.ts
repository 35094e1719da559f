import type { Topic } from './topic';

/** Questions about the app itself, each with the way to what is wanted. */
export const OWN_APP: readonly Topic[] = [
  {
    words: '福气 福气值 vizi 积福 福气铺',
    says: '每天签到、做完「灵境」里的任务、邀请亲友，都能得福气。到「真我」点「vizi」，看得到任务和明细；攒下的，在福气铺里换礼物。',
    opens: [{ label: 'vizi', screen: '/fubao' }],
  },
  {
    words: '绑定戒指 绑定设备 添加设备 连接戒指 连接血压计',
    says: '到「真我」的「设备管理」点「添加设备」，把戒指、体脂秤或血压计放在手机旁边，打开蓝牙，跟着提示走。连不上，就先充一会儿电，再把蓝牙关掉重开。',
    opens: [{ label: '添加设备', screen: '/device-add' }],
  },
  {
    words: '我的订单 快递 发货 物流',
    says: '到「真我」的「我的订单」，付了没有、寄出没有，都写在那张订单上。货到了，点一下「确认收货」就好。',
    opens: [{ label: '我的订单', screen: '/my-orders' }],
  },
  {
    words: '退货 退款 换货 取消订单',
    says: '还没寄出的，到「真我」的「我的订单」点「取消订单」。已经寄出或收到的，在那张订单上点「联系客服」，说清哪一件、为什么退。',
    opens: [{ label: '我的订单', screen: '/my-orders' }],
  },
  {
    words: '投诉 差评',
    says: '对不起，让你不痛快了。到「真我」右上角的「设置」，点「意见反馈」，把事情写下来；想找人当面说清楚，就点它下面的「联系客服」。',
    opens: [{ label: '意见反馈', screen: '/feedback' }],
  },
  {
    words: '联系客服 人工客服 找真人',
    says: '到「真我」右上角的「设置」，最下面有「联系客服」。工作日九点到十八点有人在；别的时候写「意见反馈」，上班了会有人看。',
    opens: [{ label: '联系客服', screen: '/settings-service' }],
  },
  {
    words: '字体大小 大字 长辈模式',
    says: '到「真我」右上角的「设置」，点「通用设置」，字体有标准、大字和特大三档。给老人用，就在同一页打开「长辈模式」。',
    opens: [{ label: '通用设置', screen: '/settings-general' }],
  },
  {
    words: '注销账号 删除账号 账号注销',
    says: '只想退出或换账号，在「设置」最底下点「退出登录」，什么都不会丢。真要删掉账号，到「安全中心」点「账号注销」：七天里可以反悔，过后档案和福气都找不回来，想留的先导出一份。',
    opens: [
      { label: '设置', screen: '/settings' },
      { label: '安全中心', screen: '/safety-center' },
    ],
  },
  {
    words: '隐私 数据安全 隐私设置 泄露',
    says: '你的详细档案，家人也要你授权才看得到，授权随时能收回。收集了什么、和谁共享，都列在「设置」的「消息与隐私」里。',
    opens: [{ label: '隐私设置', screen: '/safety-privacy' }],
  },
  {
    words: '导出数据 删除数据 备份',
    says: '到「设置」的「隐私设置」，点「导出我的数据」，选好格式，做好了就能在同一页下载。想把数据全部删掉，也在那里。',
    opens: [{ label: '隐私设置', screen: '/safety-privacy' }],
  },
  {
    words: '修改密码 忘记密码 换手机号',
    says: '登得进去，就到「设置」的「安全中心」，点「账号与安全」，改密码、换手机号都在那里。登不进去，在登录页点「忘记密码？」。',
    opens: [{ label: '账号与安全', screen: '/safety-account' }],
  },
  {
    words: '切换语言 英文界面',
    says: '到「真我」右上角的「设置」，点「通用设置」，第一行就是「语言」。选好马上换，不用重新登录。',
    opens: [{ label: '语言', screen: '/settings-language' }],
  },
  {
    words: '主题皮肤 深色模式 换颜色',
    says: '到「真我」右上角的「设置」，点「主题皮肤」，五行配色和深浅外观都在那里，也可以让它跟着手机走。',
    opens: [{ label: '主题皮肤', screen: '/settings-theme' }],
  },
  {
    words: '添加家人 家人档案 家庭成员',
    says: '到「真我」点「生命档案」，再点「添加家人」，填上称呼和出生时间。家人自己也用这个应用的话，请对方授权，你就能看到详细档案。',
    opens: [{ label: '家庭成员', screen: '/life-archive-family' }],
  },
  {
    words: '邀请朋友 邀请码',
    says: '到「真我」点「vizi」，在任务里点邀请，把你的邀请码发给亲友。对方注册时填上它，你们两个人都得福气。',
    opens: [{ label: 'vizi', screen: '/fubao' }],
  },
  {
    words: '消息通知 关闭通知 推送',
    says: '到「设置」的「消息通知」，一类一类都有开关，不想收哪一类就关哪一类。健康预警建议留着，它在「健康预警」那一页。',
    opens: [{ label: '消息通知', screen: '/notification-settings' }],
  },
  {
    words: '换头像 改名字 个人资料',
    says: '到「真我」右上角的「设置」，点「个人资料」，名号、头像、出生信息和住处都能改。国风形象，在「当前气质形象」里换。',
    opens: [{ label: '个人资料', screen: '/profile-edit' }],
  },
  {
    words: '检查更新 卡顿 闪退 清除缓存',
    says: '先到「设置」最下面点「检查更新」。还是慢，就在「通用设置」里点「清除缓存」，清的是图片，档案不会丢；再不行，写一条「意见反馈」。',
    opens: [{ label: '设置', screen: '/settings' }],
  },
  {
    words: '老人版 儿童版 版本形态',
    says: '到「真我」右上角的「设置」，点「版本形态」，标准版、老人版和儿童版点一下就换，账号和档案都不变。',
    opens: [{ label: '版本形态', screen: '/mode' }],
  },
  {
    words: '语音输入 发语音',
    says: '点输入框左边的麦克风，就能按住说话，说完松手，我把它听成文字。听不清的时候，靠近一点再说一次。',
  },
  {
    words: '历史对话 以前的对话 聊过的',
    says: '打开首页左上角的菜单，「历史对话」按日期排着，点哪一次，就从哪里接着聊。',
    opens: [{ label: '历史对话', screen: '/chat-list' }],
  },
  {
    words: '自动朗读 关掉语音 朗读',
    says: '对话页最上面有个小喇叭，点一下就关掉自动朗读，再点一下又开。声音大小，用手机的音量键调。',
  },
  {
    words: '清空对话 聊天记录',
    says: '在对话里打开右上角的菜单，点「清空对话」。只想留下某一句，就长按它，点「收藏」，以后到「真我」的「收藏」里找。',
  },
  {
    words: '退出登录 退出账号 切换账号 登出',
    says: '到「真我」右上角的「设置」，拉到最底下，点「退出登录」。档案和记录都留着，再登录就回来；想换一个账号，也是先从这里退出。',
    opens: [{ label: '设置', screen: '/settings' }],
  },
  {
    words: '我的报告 健康报告 体检报告在哪 问诊记录',
    says: '戒指测的，在「健康报告」；和我问答、拍舌头得来的，在「问诊历史记录」；门店给你做的，在「我的门店」。',
    opens: [
      { label: '健康报告', screen: '/vital-checkup-records' },
      { label: '问诊历史记录', screen: '/inquiry-history' },
      { label: '我的门店', screen: '/store-center' },
    ],
  },
  {
    words: '测脸 拍脸 拍舌头 测面相',
    says: '点下面的按钮打开相机，自然光下正对着拍一张，不化妆最准。想拍舌头、眼睛或手，在相机里换一下就行。',
    opens: [{ label: '拍照看看', screen: '/camera', params: { mode: 'face' } }],
  },
  {
    words: '测体质 体质测试 重新测体质',
    says: '做一次 AI 探询就知道：拍舌头和脸，再答几个问题，五分钟左右。上次的结果在「问诊历史记录」里，隔三个月再测一次，看得出变化。',
    opens: [
      { label: '开始 AI 探询', screen: '/ai-inquiry' },
      { label: '问诊历史记录', screen: '/inquiry-history' },
    ],
  },
  {
    words: '微体检 测心率 测血氧',
    says: '戴好戒指，打开「微体检」，坐着别动，两分钟左右就好。心率、血氧和压力都在一份报告里；血压要用血压计量。',
    opens: [{ label: '微体检', screen: '/vital-checkup' }],
  },
];
