/*
 * Supplies the English text for dealings between a user, a store and its mirrors: confirming a
 * scanned code, running a store with its people and devices, sharing summaries, and opening and
 * keeping a report. The Chinese text is the key, so the order of entries has no effect on a
 * lookup. Names in braces, such as {store} or {minutes}, are spelled alike in key and value; a
 * renamed one would no longer match what is passed in for it. Periods, code lengths and promises
 * about access are wording here: editing them changes what users are told and enforces nothing.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * Keys with punctuation, spaces or a leading digit need quotes; a bare run of Chinese characters
 * is a valid property name. Some entries depend on others: the invite hint quotes “My Stores →
 * Join a Store”, so it must follow when either label is reworded. “this colleague” and “number
 * ending in {digits}” start in lower case and so fit inside a sentence, as in “Remove this
 * colleague from the store?”. “Mirrors: {count}” puts the number last, so 1 and 5 both read well
 * without a plural rule. Apostrophes are typographic because a straight one would end the string.
 */
export const STORE_MEMBERSHIP_EN: UiDictionary = {
  // A mirror's code asks for something
  门店授权确认: 'Confirm Store Access',
  绑定镜子到门店: 'Link Mirror to Store',
  '镜子出示的二维码用于授权健康档案或登录门店业务系统。请核对以下信息后再确认。':
    'The code on the mirror asks for access to your health archive or for a login at the store. Check the details below before you confirm.',
  '这台镜子还没有归属门店。选择你的门店并确认后，镜子会绑定到该门店并自动登录，能打开门店的客户档案。':
    'This mirror belongs to no store yet. Choose yours and confirm: the mirror is then bound to it, logs in by itself and can open the store’s customer records.',
  '二维码已失效，请在镜子上重新生成。': 'This code has expired. Make a new one on the mirror.',
  二维码不是有效的门店授权码: 'This is not a valid store code',
  '二维码只含一次性票据，不含登录态或密码。门店授权服务需服务端开通后可用；未开通时本页会明确提示，不会显示授权成功。':
    'The code holds a single-use ticket, no login and no password. Store access needs a service that must be switched on; while it is not, this page says so and never reports success.',
  门店: 'Store',
  设备: 'Device',
  用途: 'Purpose',
  票据状态: 'Status',
  剩余有效: 'Valid for',
  '{minutes} 分 {seconds} 秒': '{minutes} min {seconds} s',
  澄岚澈影: 'ChengLan Mirror',
  授权健康档案: 'Share your health archive',
  登录门店业务系统: 'Log in to the store’s system',
  登录镜子: 'Log in to the mirror',
  把这台镜子绑定到门店: 'Link this mirror to a store',
  待确认: 'Waiting for you',
  已确认: 'Confirmed',
  已过期: 'Expired',
  已使用: 'Used',
  授权范围: 'What to share',
  基础资料: 'Basic profile',
  实时体征: 'Live vital signs',
  辨证报告: 'Assessment report',
  授权时长: 'For how long',
  仅本次: 'This visit only',
  '7 天': '7 days',
  '30 天': '30 days',
  确认授权: 'Allow Access',
  取消并返回扫码: 'Cancel and Scan Again',
  请选择授权范围: 'Choose What to Share',
  请至少勾选一项授权范围: 'Select at least one item',
  授权已完成: 'Access Allowed',
  '门店已收到你的授权，可在镜端继续操作。': 'The store has received your permission. Carry on at the mirror.',
  授权未完成: 'Access Not Allowed',
  绑定到哪家门店: 'Which store?',
  待选择: 'Not chosen yet',
  '{count} 台镜子': 'Mirrors: {count}',
  '你还没有门店。填一个名称创建门店，你会成为店主。':
    'You have no store yet. Enter a name to create one; you will be its owner.',
  确认绑定并登录: 'Link and Log In',
  已绑定: 'Linked',
  '{store} · 这台镜子已绑定并会自动登录。': '{store} · This mirror is linked and will log in automatically.',
  绑定未完成: 'Not Linked',

  '门店授权服务尚未上线或网络不可达，请让门店确认服务已开通':
    'The store access service is not available or can’t be reached. Ask the store to check that it is switched on.',
  '门店授权服务尚未上线（接口未部署），请让门店确认服务已开通':
    'The store access service is not available here. Ask the store to check that it is switched on.',

  // The user's stores
  我的门店: 'My Stores',
  '门店镜子用这里的入口绑定：先创建或加入门店，再扫镜子上的二维码。':
    'Link a store’s mirror from here: create or join a store first, then scan the code on the mirror.',
  '门店账号绑定的是设备归属，不是客户档案。客户健康档案只能由客户本人在 APP 内授权，门店不能代授权。':
    'A store account owns devices, not customers’ archives. Only customers themselves can share their health archive, in the app; a store cannot do it for them.',
  店主: 'Owner',
  店长: 'Manager',
  店员: 'Staff',
  '镜子 {mirrors} · 脉诊仪 {pulses}': 'Mirrors {mirrors} · Pulse devices {pulses}',
  扫码绑定镜子: 'Scan a Mirror',
  扫码登录镜子: 'Sign in to a Mirror',
  成员与设备: 'People and Devices',
  门店成员: 'People',
  '尾号 {digits}': 'number ending in {digits}',
  这位店员: 'this colleague',
  移出门店: 'Remove',
  '把{name}移出门店？': 'Remove {name} from the store?',
  'TA 马上看不到本店的客户。TA 扫码登录过的镜子会退出登录，需要由你或店员重新扫码。':
    'They lose access to the store’s customers at once. Mirrors that they signed in to are signed out, and you or a colleague must scan them again.',
  已绑定的设备: 'Linked Devices',
  还没有绑定镜子: 'No mirror is linked yet',
  镜子: 'Mirror',
  脉诊仪: 'Pulse device',
  '解绑这台设备？': 'Unlink this device?',
  '它马上打不开本店的客户。要再用，请店主或店长重新扫码绑定。':
    'It loses access to the store’s customers at once. To use it again, the owner or a manager must scan its code.',
  '编号也写在镜子的「门店设置 → 本机镜子」里。镜子丢了、卖了，就在这里解绑。':
    'A mirror shows the same number in its store settings. If a mirror is lost or sold, unlink it here.',
  邀请店员: 'Invite Staff',
  '店员邀请码（24 小时有效，仅可用一次）': 'Staff invite code (valid for 24 hours, works once)',
  '让店员在「我的门店 → 加入门店」里输入这串码': 'Your colleague enters it under “My Stores → Join a Store”',
  生成邀请码失败: 'Could Not Make an Invite Code',
  创建门店: 'Create a Store',
  '你将是这家店的店主，可以邀请店员、绑定镜子与脉诊仪。':
    'You will be its owner and can invite staff and link mirrors and pulse devices.',
  门店名称: 'Store name',
  '如：澄岚堂 · 静安店': 'e.g. ChengLan Hall, Jing’an',
  创建: 'Create',
  请填写门店名称: 'Enter the Store’s Name',
  门店名称是必填项: 'A store needs a name',
  创建门店失败: 'Could Not Create the Store',
  已关联到已有门店: 'Linked to an Existing Store',
  '该手机号已有门店，你已加入为店主。': 'Your phone number already has a store. You are now its owner.',
  门店已创建: 'Store Created',
  '现在可以用 APP 扫镜子上的绑定码了。': 'You can now scan the code on a mirror with the app.',
  加入门店: 'Join a Store',
  '有店员邀请码就填在这里，加入后即可扫码登录店里同一批镜子。':
    'Enter a staff invite code here. Then you can log in to the store’s mirrors by scanning them.',
  '8 位邀请码': '8-character code',
  加入: 'Join',
  邀请码格式不对: 'Not an Invite Code',
  '邀请码是 8 位字母数字，请向店主确认': 'Invite codes have 8 letters and digits. Ask the store’s owner.',
  已加入门店: 'You Have Joined',
  '现在扫码即可登录该门店的镜子。': 'You can now log in to this store’s mirrors by scanning them.',
  加入失败: 'Could Not Join',

  // A store's own code lets it see summaries
  门店绑定授权: 'Link a Store',
  没有找到这家门店: 'This Store Does Not Exist',
  '请让门店重新出示二维码，再扫一次': 'Ask the store to show its code again, and scan it once more',
  '门店编号：{id}': 'Store number: {id}',
  '授权范围（逐项勾选）': 'What to share (select each item)',
  '门店仅在您勾选的范围与时效内可见摘要数据；您的原始数据始终归您所有。':
    'The store sees summaries only, of what you select and for as long as you say. Your original data always remains yours.',
  '五行气质 / 体质摘要': 'Five-Element temperament and constitution',
  '仅展示分型结论，不含原始采集数据': 'The resulting type only, no recorded data',
  望诊结论摘要: 'Inspection findings',
  '舌象 / 面色结论文字摘要': 'A written summary of tongue and complexion',
  体征趋势: 'Vital sign trends',
  '静息心率、HRV 等曜衡戒指同步摘要': 'Resting heart rate, HRV and more from your ring, summarized',
  原始影像: 'Original photos',
  '面诊 / 舌诊原图，默认不授权': 'Photos of face and tongue, not shared unless you select this',
  默认不授权: 'Off by default',
  授权时效: 'For how long',
  单次到店: 'This visit',
  长期: 'Until revoked',
  确认绑定: 'Link',
  绑定成功: 'Store Linked',
  '{store}可以读取您勾选的摘要数据；现在没有网络的话，下次联网打开「真我 → 授权管理」后生效。可随时在那里撤销':
    '{store} may read the summaries you selected. If you are offline, this starts when you next open “True Self → Authorizations” online. You can take it back there at any time.',
  绑定失败: 'Could Not Link',

  // The report that a mirror made
  门店康养报告: 'Store Wellness Report',
  '正在打开报告…': 'Opening the report…',
  报告已过期: 'This Report Has Expired',
  '报告链接只在 7 天内有效，请让商家重新生成二维码':
    'Its link lasts for 7 days. Ask the store to make a new code',
  '这份报告可能已被商家撤销，请让商家重新生成二维码':
    'The store may have withdrawn it. Ask them to make a new code',
  '这份报告缺少结构化数据，请让商家用新版镜面重新生成':
    'This report lacks the data to be kept. Ask the store to make it again on an up-to-date mirror',
  保存至生命档案: 'Save to My Archive',
  '这是「{name}」的报告': 'This is the report of “{name}”',
  '是你本人的报告吗？别人的也可以存，调养建议不会照着它来。':
    'Is it yours? You can save somebody else’s too; it won’t affect your own advice.',
  '是别人的，也存下来': 'Somebody Else’s, Save It',
  是我本人: 'It Is Mine',
  生成每日计划: 'Make a Daily Plan',
  已放进日历: 'Added to Your Calendar',
  '照报告排了一周，做到一项打一次卡。': 'A week planned from your report. Check off each thing as you do it.',
  没能排进日历: 'Could Not Add to Your Calendar',
  '这是别人的报告，不能照着它给你排计划': 'This is somebody else’s report: no plan for you can be made of it',
  这份报告里没有可以排进日历的方案: 'This report has nothing to add to your calendar',
  已存入生命档案: 'Saved to Your Life Archive',
  '这份门店报告已存进「生命档案 · 健康报告」，可随时回看。':
    'Find it any time under the health reports in your Life Archive.',
  无法存档: 'Could Not Save',
  AI解读: 'Ask the AI',
  '这份门店康养报告请帮我解读：': 'Please explain this wellness report from a store to me:',
  '请提炼主要结论、需要重点关注的地方，并给出接下来 1-3 个月可执行的调理建议。':
    'Name its main findings and what needs attention, and advise me on what to do in the next one to three months.',
  '我同意门店按以上范围查看，并知道可以随时撤销':
    'I agree that the store may see the above, and know that I can withdraw this at any time',
  '绑定后门店可见您授权范围的摘要（如五行气质、最近望诊结论）。门店给您的报告，扫码后才会存进您的生命档案。您可以随时撤销，撤销后门店立即看不到。':
    'The store then sees a summary of what you allow, such as your type and the latest inspection. Its reports reach your life archive only when you scan their code. You can withdraw this at any time; the store then sees nothing more.',
};
