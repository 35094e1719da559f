import type { UiDictionary } from '../uiDictionary';

export const SOCIAL_EN: UiDictionary = {
  '社区内容为个人养生经验分享，仅供参考，不构成医疗诊断；身体不适请及时就医。':
    'The community shares personal wellness experience, for reference only. It is no medical diagnosis; if you feel unwell, please see a doctor.',

  // Posts and topics
  养生打卡: 'Wellness Check-in',
  辨证分享: 'Pattern Insights',
  方案执行: 'Plans in Practice',
  节气生活: 'Life by the Seasons',
  问诊求助: 'Ask for Advice',
  日常交流: 'Everyday Chat',
  数字人形象: 'Digital Figure',
  'AI 漫画': 'AI Comic',
  专属音乐: 'My Music',
  香方分享: 'Scent Blends',
  今日五运六气: 'Movements and Qi Today',
  '天时参合：岁运、司天在泉与当日起居建议': 'What the season brings, and how to live the day',
  '八段锦、喝水、艾灸、作息——今日功课': "Ba Duan Jin, water, moxibustion, sleep: today's practice",
  '食谱、穿搭、五音疗疾、经络跟练的执行记录':
    'Meals, clothing, healing tones and meridian practice, as they were done',
  四诊合参与五行气质分型辨析心得: 'Notes on the four examinations and the five-element types',
  把身体的小信号说给同气相求的人听: "Tell kindred people about your body's small signals",
  喜欢: 'Like',
  语音笔记: 'Voice Note',

  // Check-ins
  饮水: 'Water',
  早睡: 'Early Sleep',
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
  分享到气场: 'Share to Aura',
  同气相求的道友都能看到: 'Kindred people will see it',
  分享给好友: 'Send to a Friend',
  私信发给互关同修: 'As a private message',
  微信: 'WeChat',
  新浪微博: 'Weibo',
  QQ空间: 'Qzone',
  'X（推特）': 'X (Twitter)',
  '系统分享（更多应用）': 'More Apps',
  复制文案: 'Copy the Text',
  '微信内分享：复制文案后粘贴到聊天/朋友圈即可':
    'For WeChat: copy the text, then paste it into a chat or your Moments',
  '文案已复制，去微信粘贴分享': 'Copied. Now paste it in WeChat',
  已复制文案: 'Copied',
  '分享失败，请重试': 'Sharing failed. Please try again',

  // Sharing to the community
  想说的话: 'Your Words',
  '说点什么，让同气相求的人看见…': 'Say something for kindred people to see…',
  谁可以看: 'Who Can See It',
  公开到广场: 'Everyone',
  仅自己可见: 'Only Me',
  '内容为空，先写点什么吧': 'There is nothing here yet. Write something first',
  '发布失败，请稍后重试': 'It could not be published. Please try again later',
  同气相求的道友已经能看到了: 'Kindred people can see it now',
  '仅自己可见，可在气场「我的」里随时公开':
    'Only you can see it. You can publish it from your page in Aura at any time',
  留在本页: 'Stay Here',
  去看看: 'Have a Look',

  // Sending to friends
  '正在读取同修名录…': 'Looking for your friends…',
  还没有互关的同修: 'You and nobody follow each other yet',
  去气场找同气相求的人: 'Meet Kindred People in Aura',
  '发送给{name}': 'Send to {name}',
  已发送: 'Sent',
  '已分享给 {{name}}': 'Shared with {{name}}',
  待发送: 'Waiting',
  '消息留在本机，联网后自动发出': 'The message stays on this device and is sent once you are online',
};
