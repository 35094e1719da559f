import type { UiDictionary } from '../uiDictionary';

export const DEVICES_EN: UiDictionary = {
  // Advice below a page of the archive
  'AI 正在细化养生方案': 'AI is putting together your wellness plan',
  '结合您的体质与当前状态，生成中医关联分析与六维养生建议…':
    'Turning your constitution and how you are now into advice for six parts of life…',
  中医关联分析: 'How It Is Connected',
  养生修炼建议: 'What Does You Good',
  全部加入日历: 'Add All to Calendar',
  '{n}项': '{n}',
  加入养生日历: 'Add to Calendar',
  已加入日历: 'In Your Calendar',
  '「{name}」已加入养生日历': '“{name}” is in your calendar now',
  该项已在养生日历中: 'This is in your calendar already',
  '已将 {n} 项养生建议加入日历计划': 'Added to your calendar: {n}',
  全部建议均已在日历中: 'It’s all in your calendar already',
  '咨询AI · 深度分析': 'Ask AI for More',
  '携带本页数据，由AI展开更全面细致的分析与调养指导': 'Go deeper into this page with the AI',
  '携带本页数据进入对话，由AI从根本原因、发展影响、六维调养路径与警惕信号四方面展开更全面的分析':
    'Discuss this page with the AI: causes, what to expect, six ways to look after it, and warning signs',

  // Which devices there are, and whose they are
  生态硬件: 'Our Devices',
  沃莱科技: 'Volai',
  'FG2508WB / 主流体脂秤全系': 'FG2508WB and most other scales',
  澄岚生态智能穿戴设备: 'Wearables made for this app',
  智能穿戴: 'Wearables',
  '智能戒指/手表/手环 · 蓝牙直连或厂商应用同步':
    'Rings, watches, and bands, by Bluetooth or their maker’s app',
  健康应用: 'Health Apps',
  授权同步第三方健康数据: 'Health data that you share from other apps',
  医疗器械: 'Medical Devices',
  专业医疗级监测设备: 'Instruments of medical grade',
  智能戒指: 'Smart Ring',
  体脂秤: 'Scale',
  还没有绑定设备: 'No Devices Yet',
  '添加智能戒指或体脂秤，': 'Add a smart ring or a body-fat scale,',
  健康数据将自动汇入生命档案: 'and what it measures is added to your Life Archive',
  我的设备: 'My Devices',
  '设备数据仅用于个人健康档案分析，不会对外共享':
    'What your devices measure is used only for your own health archive and never shared',
  已连接: 'Connected',
  未连接: 'Not Connected',
  暂无可添加的健康应用: 'No health apps to add yet',
  扫一扫连接设备: 'Add by QR Code',
  '绑定{name}': 'Bind {name}',
  扫码添加: 'Scan Its Code',
  '添加设备（输入信息）': 'Type Its Number',
  去管理: 'Manage',
  去添加: 'Add Now',

  // Binding a device
  设备不存在或已下架: 'This device is not available',
  '连接{name}': 'Connect {name}',
  '添加{name}': 'Add {name}',
  继续即表示你已阅读并同意: 'By continuing, you agree to the',
  '《智能设备授权绑定协议》': 'Smart Device Authorization and Binding Agreement',
  '《健康数据授权同步协议》': 'Health Data Authorization and Synchronization Agreement',
  智能设备授权绑定协议: 'Smart Device Authorization and Binding Agreement',
  健康数据授权同步协议: 'Health Data Authorization and Synchronization Agreement',
  我已阅读: 'I Have Read It',
  同意协议并开始搜索: 'Agree and Search',
  同意协议并前往授权: 'Agree and Continue',
  '扫码绑定（扫描秤面/说明书二维码）': 'Scan the Code on Scale or Manual',
  第三方健康应用: 'Health app of another maker',
  '自动扫描附近的健康戒指蓝牙广播，直接连接，无需选择品牌':
    'Rings nearby are found by Bluetooth. You need not choose a brand.',
  正在搜索你的设备: 'Looking for Your Device',
  查看扫描到的设备: 'Show Found Devices',
  '请确保{name}已进入配对模式': 'Put {name} in pairing mode',
  取消搜索: 'Stop Searching',
  '确认取消搜索并放弃添加{name}吗？': 'Stop searching without adding {name}?',
  '扫描到 {n} 台可连接设备': 'Devices Found: {n}',
  扫描到可连接设备: 'Device Found',
  '{brand} · {model} · {addr} · 信号 {rssi}dBm': '{brand} · {model} · {addr} · signal {rssi} dBm',
  '搜索完成，请选择要绑定的设备': 'Search complete. Choose your device.',
  '正在持续搜索附近的设备…': 'Still searching nearby…',
  '不是你的设备？重新搜索': 'Not yours? Search Again',
  '正在匹配你的设备…': 'Adding Your Device…',
  '正在绑定你的账号…': 'Linking Your Account…',
  '{name}（{model}）\n请保持设备处于可连接状态': '{name} ({model})\nKeep it near and switched on',
  '{name}\n正在验证授权信息并建立数据同步': '{name}\nYour access is being checked',
  连接成功: 'Connected',
  '{name} 已与澄岚完成绑定\n健康数据将自动汇入你的生命档案':
    '{name} is linked to ChengLan\nIts health data is added to your Life Archive automatically',
  '{name} 已与澄岚完成账号绑定\n授权范围内的健康数据将自动同步至生命档案':
    '{name} is linked to ChengLan\nThe health data you share is synced to your Life Archive automatically',
  '戒指电量 {pct}% · 已建立实时连接': 'Ring battery {pct}% · connected',
  接下来你可以: 'What You Can Do Next',
  '去测量：佩戴好设备，采集首份体征数据': 'Measure: put it on and take your first reading',
  '新手指南：了解设备佩戴与使用技巧': 'First steps: how to wear and use it',
  '数据同步：授权范围内的数据将按周期自动同步': 'Sync: what you share is synced automatically',
  '新手指南：了解数据同步与授权管理方式': 'First steps: how sync and access work',
  查看生命档案: 'Open Life Archive',
  去测量: 'Measure',
  新手指南: 'First Steps',
  '{name} · 新手指南': '{name} · First Steps',

  // By a code, a number or an account
  '将{name}屏幕上的配对二维码放入框内': 'Hold the pairing code of {name} in the frame',
  '二维码无效：这不是{name}的配对码，请扫描设备说明书或机身背面的二维码':
    'This isn’t a pairing code for {name}. Scan the one in the manual or on the back of the device.',
  '扫码不便？使用输入信息添加': 'No code at hand? Type the number',
  使用输入信息添加: 'Type the Number Instead',
  需要相机权限才能扫描: 'Camera permission is required for scanning',
  设备上的配对二维码: 'It reads the pairing code on your device',
  开启相机权限: 'Allow Camera',
  '设备序列号（SN）*': 'Device Serial Number (SN)*',
  '见设备背面或说明书，如 SN-W2-8A31': 'On its back or in the manual, such as SN-W2-8A31',
  '请输入至少 4 位设备序列号（见设备背面或说明书）':
    'Type at least 4 characters of the serial number, as on the back or in the manual',
  确认添加: 'Add Device',
  返回扫码添加: 'Scan Instead',
  '澄岚 请求获得以下权限': 'ChengLan Asks to Read',
  '仅读取以上授权范围内的数据，不会获取其他信息': 'Only this is read, and nothing else',
  第三方账号: 'Account there',
  '请输入{hint}': 'Enter {hint}',
  '请输入正确的{hint}': 'Check this: {hint}',
  账号: 'account',
  '澄岚不会存储你的第三方账号密码，仅保存授权凭证':
    'Your password there is never kept here, only the permission',
  授权并绑定: 'Allow and Link',
  取消授权: 'Do Not Allow',
  '确认取消授权并放弃绑定{name}吗？': 'Cancel without linking {name}?',

  // Why it did not work
  '当前环境无法完成设备搜索，请在正式版 App 中绑定设备':
    'This device cannot be searched for here. Add it in the app on your phone.',
  '戒指已连接，无需重新配对。如需换一枚戒指，请先在设备管理中断开连接':
    'Your ring is connected already. To change to another, remove this one under Device Management in the Security Center first.',
  '蓝牙搜索失败，请重试': 'The search failed. Please try again.',
  '戒指连接失败，请确认戒指处于配对模式后重试':
    'The ring did not connect. Check that it is in pairing mode and try again.',
  '绑定失败，请重试': 'It could not be added. Please try again.',
  '戒指服务初始化失败，请重启应用后重试': 'The ring service did not start. Restart the app and try again.',
  '未发现附近手表/手环广播，请保持设备亮屏、开启蓝牙广播后重试；厂商加密协议设备请经官方健康应用授权同步':
    'No watch or band found. Keep its screen on and its Bluetooth visible, and try again. Some makers share data through their own health app only.',
  '未发现戒指。若戒指已连接则无需配对；否则请确认已从充电仓取出、处于配对模式并靠近手机后重试':
    'No ring found. Take it out of its case, put it in pairing mode, bring it close to the phone, and try again.',
  '未发现体脂秤广播，请踩亮秤面（显示 0.0）并靠近手机后重试；沃莱秤可扫描说明书二维码直达绑定':
    'No scale found. Step on it so that it shows 0.0, stay near, and try again. Some scales can be added by the code in their manual.',

  // How each device is made ready and used
  '请将戒指从充电仓取出，轻触内侧感应区，指示灯蓝白交替闪烁即进入配对模式':
    'Take the ring out of its case and touch the sensor inside. When its light changes between blue and white, it can be paired.',
  '佩戴：食指或中指皆可，传感器朝向掌心一侧贴合皮肤':
    'Wear: on index or middle finger, the sensor on the palm side, close to the skin',
  '测量：静坐 1 分钟后，点击「去测量」开始采集体征数据':
    'Measure: sit still for a minute, then tap “Start Measurement”',
  '续航：单次充电约 5 天，充电仓可额外补电 3 次':
    'Battery: about 5 days, and the case charges it 3 more times',
  '请长按手环感应模块 3 秒，指示灯蓝色闪烁即进入配对模式':
    'Hold the band’s sensor for 3 seconds. When its light blinks blue, it can be paired.',
  '佩戴：腕部贴肤保留一指松紧，织物表带支持水洗':
    'Wear: close to the skin, with room for a finger; the strap can be washed',
  '监测：睡眠、呼吸、心率于夜间自动采集，无需操作':
    'Measure: sleep, breath, and heart rate are measured automatically at night',
  '充电：磁吸充电约 2 小时，满电续航约 7 天': 'Battery: 2 hours to charge, about 7 days of use',
  '绑定后，澄岚将从你的 Apple 健康账号读取授权范围内的数据，用于生成个人健康档案':
    'Once linked, what you share from Apple Health is added to your health archive',
  '授权成功后，健康数据将按周期自动同步，无需手动操作':
    'Once allowed, your health data is synced automatically',
  '同步内容包括步数、睡眠、心率等你已授权的数据项': 'Steps, sleep, heart rate, and whatever else you share',
  '可在「设备管理」中随时取消绑定，取消后授权即刻失效': 'You can unlink it at any time; access ends at once',
  '绑定后，澄岚将从你的华为运动健康账号读取授权范围内的数据，用于生成个人健康档案':
    'Once linked, what you share from Huawei Health is added to your health archive',
  '授权成功后，运动与睡眠数据将自动同步至生命档案':
    'Once allowed, workouts and sleep are synced to your Life Archive automatically',
  '同步内容包括运动记录、睡眠等你已授权的数据项': 'Workouts, sleep, and whatever else you share',
  '绑定后，澄岚将从你的微信运动账号读取授权范围内的数据，用于生成个人健康档案':
    'Once linked, what you share from WeRun is added to your health archive',
  '授权成功后，每日步数将自动同步至生命档案':
    'Once allowed, your daily steps are synced to your Life Archive automatically',
  同步内容仅限你已授权的步数与运动里程数据: 'Only the steps and distances that you share',
  '请轻踩秤面亮起（显示 0.0）进入广播状态，App 将自动识别品牌并完成连接；沃莱秤也可扫描说明书二维码直达绑定':
    'Tap the scale with your foot until it shows 0.0. The app recognizes the brand and connects. Some scales can also be added by the code in their manual.',
  '连接：小米/华为/云麦/Keep/荣耀/沃莱共用统一入口，按广播识别品牌后绑定':
    'Connect: scales of several makers are added here; the app tells them apart',
  '测量：赤脚平稳站立于电极片上，保持 5 秒待数值稳定':
    'Measure: stand barefoot on the plates for 5 seconds until the number settles',
  '数据：体重、体脂率测量完成后自动同步至身材管理档案':
    'Data: weight and body fat are added to your body records automatically',
  '请长按血压计电源键 3 秒，屏幕蓝牙图标闪烁即进入配对模式':
    'Hold the power button for 3 seconds. When the Bluetooth sign blinks, it can be paired.',
  '测量前静坐 5 分钟，袖带中心与心脏保持同高':
    'Sit still for 5 minutes first, with the cuff as high as your heart',
  '建议每日早晚各测量一次，取两次平均值为准':
    'Measure once every morning and once every evening, and go by the average of the two',
  '测量数据自动同步至生命档案，生成血压趋势曲线':
    'Readings are synced to your Life Archive and drawn as a blood pressure trend',
  '请短按心电仪开机键开机，指示灯蓝色闪烁即进入配对模式':
    'Press the power button. When the light blinks blue, it can be paired.',
  '双手拇指轻按两侧电极片，保持 30 秒不动': 'Rest your thumbs on the two plates for 30 seconds',
  '测量过程中保持静止，避免说话与移动': 'Keep still while measuring, and do not speak',
  '心电报告生成后自动存入生命档案，可随时查看': 'The report is kept in your Life Archive',
  '请开机后进入「设置 → 设备绑定」，屏幕将显示配对二维码':
    'Switch it on and open Settings → Device Binding. It then shows its pairing code.',
  '采血前请用温水洗手并擦干，避免残留影响读数': 'Wash your hands with warm water and dry them first',
  '插入试纸自动开机，试纸虹吸口轻触血样即可': 'A test strip switches it on; touch the drop with its tip',
  '空腹与餐后数据自动分类，同步至生命档案存档':
    'Readings before and after meals are told apart in your Life Archive',
  '将手表/手环保持亮屏并靠近手机，在绑定页点击「开始扫描」即可发现。':
    'Keep the watch or band near the phone with its screen on, and start the search.',
  '扫描：进入绑定页自动扫描周边手表/手环蓝牙广播': 'Search: watches and bands nearby are found by Bluetooth',
  '连接：选中设备即可连接，实时心率/步数自动同步': 'Connect: choose yours, and heart rate and steps come in',
  '提示：小米/华为/苹果等厂商加密协议设备请经其官方健康应用授权同步':
    'Note: some makers share data through their own health app only',
  '在小米运动健康 App 中开启「数据共享/授权第三方」，回填授权码完成绑定':
    'Turn on data sharing in Mi Fitness and enter the code that it gives you',
  '打开小米运动健康 → 我的 → 设置 → 数据共享': 'Open Mi Fitness → Profile → Settings → Data sharing',
  选择澄岚并允许读取运动与健康数据: 'Choose this app and let it read workouts and health data',
  '小米手环、小米手表数据将自动同步至澄岚': 'Data of your band or watch is then synced automatically',
  '在三星健康「设置 → 连接服务」中授权澄岚读取健康数据':
    'In Samsung Health, open Settings → Connected services and allow this app',
  '打开 Samsung Health → 设置 → 连接服务': 'Open Samsung Health → Settings → Connected services',
  在服务列表找到澄岚并授权: 'Find this app in the list and allow it',
  'Galaxy Watch 的心率/睡眠/运动数据自动同步':
    'Heart rate, sleep, and workouts of your watch are then synced automatically',
  '在 Keep「我 → 设置 → 数据授权」中开启澄岚同步':
    'In Keep, open Me → Settings → Data access and turn this app on',
  '打开 Keep → 我 → 设置 → 第三方数据同步': 'Open Keep → Me → Settings → Data sync',
  选择澄岚并授权运动数据读取: 'Choose this app and let it read workouts',
  训练与体脂秤数据将自动汇总至澄岚: 'Workouts and weights are then synced automatically',
  '在咕咚「设置 → 账号与安全 → 数据授权」中开启澄岚':
    'In Codoon, open Settings → Account → Data access and turn this app on',
  '打开咕咚 App → 我的 → 设置': 'Open Codoon → Me → Settings',
  进入数据授权页选择澄岚: 'Choose this app under data access',
  '跑步、骑行与手环数据自动同步': 'Runs, rides and band data then sync automatically',
  '在 Zepp Life「我的 → 设置 · 数据共享」中授权澄岚':
    'In Zepp Life, open Profile → Settings → Data sharing and allow this app',
  '打开 Zepp Life → 我的 → 设置': 'Open Zepp Life → Profile → Settings',
  进入数据共享选择澄岚并授权: 'Choose this app under data sharing and allow it',
  'Amazfit 手表/手环的运动健康数据自动同步': 'Data of your watch or band is then synced automatically',
  '在 Garmin Connect 中通过数据授权开放澄岚读取': 'In Garmin Connect, allow this app to read your data',
  '打开 Garmin Connect → 设置 → 数据授权': 'Open Garmin Connect → Settings → Data access',
  添加澄岚为授权应用: 'Add this app to those that may read',
  '训练负荷、心率变异性等专业数据自动同步':
    'Training load, heart rate variability, and more are then synced automatically',

  // What an app shares
  步数与步行距离: 'Steps and walking distance',
  睡眠分析记录: 'Sleep',
  心率与血氧数据: 'Heart rate and blood oxygen',
  运动记录: 'Workouts',
  睡眠数据: 'Sleep',
  心率数据: 'Heart rate',
  每日步数: 'Daily steps',
  运动里程: 'Distance',
  步数: 'Steps',
  睡眠: 'Sleep',
  压力: 'Stress',
  体重: 'Weight',
  体脂率: 'Body Fat',
  训练时长: 'Training time',
  训练负荷: 'Training load',
  'Apple ID（邮箱）': 'Apple ID (email)',
  '华为账号（手机号/邮箱）': 'Huawei ID (phone or email)',
  '微信号 / 手机号': 'WeChat ID or phone',

  // The terms
  '一、协议范围': '1. What This Covers',
  '二、设备授权': '2. Access to the Device',
  '三、数据采集': '3. What Is Collected',
  '四、数据使用与存储': '4. Use and Storage',
  '五、设备管理': '5. Your Devices',
  '六、注意事项': '6. Please Note',
  '七、协议变更': '7. Changes',
  '二、账号授权': '2. Access to the Account',
  '三、数据范围': '3. What Is Read',
  '五、授权管理': '5. Your Permissions',
  '六、协议变更': '6. Changes',
  '本协议适用于澄岚自有硬件及接入澄岚的第三方健康设备的绑定、连接与数据同步。点击「同意协议并开始搜索」，即视为你已阅读并同意本协议的全部内容。':
    'These terms cover adding, connecting, and syncing our own devices and health devices of other makers. By tapping “Agree and Search” you accept all of them.',
  '你授权澄岚通过蓝牙或扫码与设备连接，并读取设备的基础信息（名称、型号、电量、固件版本），用于绑定校验与连接管理。':
    'You let the app connect to the device by Bluetooth or by its code and read its name, model, battery, and firmware version, to add it and keep it connected.',
  '绑定后，设备采集的健康数据（心率、血氧、睡眠、血压、心电、血糖等）将同步至你的生命档案。设备能力之外的数据不会被采集。':
    'What the device measures, such as heart rate, blood oxygen, sleep, blood pressure, ECG, or blood glucose, is added to your Life Archive. Nothing beyond that is collected.',
  '设备数据仅供健康参考，不构成医疗诊断；如感不适，请及时就医。请仅绑定你合法拥有的设备。':
    'Readings are for your reference and are not a medical diagnosis. If you feel unwell, see a doctor promptly. Add only devices that are lawfully yours.',
  '协议如有变更，将在 App 内公告。如不接受变更，你可以解绑设备并停止使用本服务。':
    'Changes are announced in the app. If you do not accept them, you can remove the device and stop using the service.',
  '本协议适用于澄岚与第三方健康应用（如 Apple 健康、华为运动健康、微信运动等）之间的账号绑定与健康数据同步。点击「同意协议并前往授权」，即视为你已阅读并同意本协议的全部内容。':
    'These terms cover linking accounts of other health apps, such as Apple Health, Huawei Health, or WeRun, and syncing their data. By tapping “Agree and Continue” you accept all of them.',
  '账号授权在第三方应用自己的授权页面完成。澄岚不会存储你的第三方账号密码，仅保存授权后签发的访问凭证，用于读取约定的数据。':
    'You give access on the other app’s own page. Your password there is never kept here, only the permission that it issues, to read what was agreed.',
  '澄岚仅读取你明确授权的健康数据（步数、睡眠、心率等），不会读取通讯录、位置、聊天等与健康无关的内容。':
    'Only health data that you share, such as steps, sleep, or heart rate, is read: no contacts, places, chats, or anything else.',
  '协议如有变更，将在 App 内公告。如不接受变更，你可以解绑账号并停止使用本服务。':
    'Changes are announced in the app. If you do not accept them, you can unlink the account and stop using the service.',
  曜衡智能戒指: 'Yaoheng Smart Ring',
  '{name} 电脑': '{name} computer',
  '{name} 浏览器': '{name} browser',
  '同步的数据仅用于你的个人健康档案与体质分析，保存在你的账号下。未经你同意，不会对外共享或用于其他目的。':
    'Synced data is used only for your own health archive and constitution analysis, and kept under your account. It is not shared or used for anything else without your consent.',
  '你可以随时在「设备管理」中断开或解绑设备，数据同步随即停止。已同步的数据保留在档案中；设备测得的数据只能随「删除所有数据」一起删除。':
    'You can disconnect or unbind devices at any time in Device Management; syncing then stops. What was synced stays in your archive. Device readings can only be deleted together with “Delete All Data”.',
  '你可以随时在「设备管理」中解除绑定，访问凭证随即失效并删除，第三方数据停止同步。已同步的数据保留在档案中，只能随「删除所有数据」一起删除。':
    'You can unbind at any time in Device Management; the access credential is then void and deleted, and syncing stops. What was synced stays in your archive and can only be deleted together with “Delete All Data”.',
  '可以登记，数据要等厂家开放': 'You can register it; readings wait until its maker allows them',
  '目前能读取的是戒指和体脂秤，其他来源的数据要等厂家开放':
    'The ring and the scale can be read today. Other sources wait until their makers allow it.',
  登记成功: 'Registered',
  '这台设备还不能用蓝牙搜索，请输入信息添加':
    'This device cannot be found by Bluetooth yet. Please enter its details instead.',
  沐川智能手环: 'Muchuan Smart Band',
  'Apple 健康': 'Apple Health',
  微信运动: 'WeRun',
  智能血压计: 'Blood Pressure Monitor',
  便携心电仪: 'Portable ECG Recorder',
  智能血糖仪: 'Glucose Meter',
  '标准蓝牙手表/手环': 'Bluetooth Watch or Band',
  三星健康: 'Samsung Health',
  咕咚: 'Codoon',
  'Zepp Life（华米）': 'Zepp Life (Huami)',
  欧姆龙: 'Omron',
  乐普: 'Lepu',
  三诺: 'Sinocare',
  华为: 'Huawei',
  腾讯: 'Tencent',
  '通用标准 BLE': 'Standard Bluetooth LE',
  三星: 'Samsung',
  佳明: 'Garmin',
  '华米 Amazfit': 'Huami Amazfit',
  '支持标准健康服务的品牌手表/手环': 'Watches and bands with standard health services',
};
