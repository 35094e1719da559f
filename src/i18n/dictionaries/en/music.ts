import type { UiDictionary } from '../uiDictionary';

export const MUSIC_EN: UiDictionary = {
  '澄岚引擎正在为你辨证配音…': 'Choosing the music that suits you today…',
  '身份标识缺失，请重试': 'We could not tell who is asking. Please try again.',
  '澄岚引擎 · 量化辨证': 'Your Five Elements today',
  '偏弱 · 宜补其音': ' is low: its tone will help',
  时令当养: ' in season',
  '还没有你的健康记录，先按时令选曲': 'Nothing is known of your health yet: the season chooses',
  '主导 {dom}行 · 最弱 {weak}行，五音取其「同气相求」以平为期':
    '{dom} leads, {weak} is weakest. Like answers like: each element has a tone of its own.',

  疗效: 'Effect',
  聆听: 'Listen',
  收起播放条: 'Hide the player',
  '正在听「{title}」\n{sub}\n五音疗愈 · 一曲一方，同气相求，以平为期。':
    'Listening to “{title}”\n{sub}\nMusic made for one person and one day.',
  '这段音乐会随帖子一起发布，同修点开即可收听': 'The music goes with your post: a tap plays it',
  '此曲疗效如何？': 'How did it feel?',
  '{n} 颗星，{hint}': '{n} stars, {hint}',
  毫无感觉: 'I felt nothing',
  略有触动: 'A little',
  尚算平和: 'It was pleasant',
  颇觉舒畅: 'It eased me',
  大有裨益: 'It really helped',
  反馈已记录: 'Thank you',
  将优化后续名方推荐: 'What we suggest next will follow from it',

  '在音乐 APP 播放': 'Play it in a music app',
  '授权网易云音乐 / QQ音乐后，可以从这里直接打开去听':
    'Allow NetEase Cloud Music or QQ Music to open them from here',
  自动播放: 'Play for Me',

  名方精选: 'Famous pieces',
  '传世名曲方解 × AI 现场合成，一曲一方': 'What each is good for, with new music made in its spirit',
  ' · 已学习您 {n} 条疗效反馈': ' · learned from {n} of your ratings',
  '{artist} · 原谱约 {tempo} 拍': '{artist} · about {tempo} beats a minute',
  按方合成: 'Make it',
  音乐生成失败: 'The Music Couldn’t Be Made',
  '辨证失败，请稍后重试': 'That did not work. Please try again later.',
  名方合成失败: 'It could not be made',
  '{title} · {wuyin}音名方': '{title} · {wuyin} tone',

  今日音疗处方: 'Today’s prescriptions',
  '依据你的五行能量、精气神与体质，按优先级调配 {n} 帖':
    '{n} for your elements, your essence, Qi and spirit and your constitution, the most useful first',
  '{note}音入{organ}': '{note} tone, for the {organ}',
  '{beat} · 建议 {min} 分钟': '{beat} · {min} minutes',

  智能调音室: 'The studio',
  '场景 × 曲调 × 乐器 × 风格 × 赫兹调音，现场合成你的专属疗愈音乐（建议佩戴耳机）':
    'Choose a scene, a tone and an instrument, and hear music made for you. Best with headphones.',
  辨证选乐: 'For me',
  五行自选: 'Element',
  节日音乐: 'Season',
  更多场景: 'Occasion',
  今: 'Now',
  场景: 'Scene',
  曲调: 'Tone',
  乐器: 'Instrument',
  风格: 'Style',
  赫兹调音: 'Tuning',
  跟随场景: 'As the scene',
  '{note}音 · {beat}': '{note} · {beat}',
  '{note}音入{organ}（{el}行）—— {desc}': '{note} tone for the {organ} ({el}): {desc}',
  '依场景体质配比：{note}音入{organ} · {virtue}': 'As the scene asks: {note} tone for the {organ} · {virtue}',
  '{n} 秒': '{n} s',
  合成音乐: 'Make music',
  按方合成音乐: 'Make this music',

  今日不适: 'What troubles you today',
  可多选: 'any',
  单选: 'one',
  ' · 已选 {n} 项': ' · {n} chosen',
  当下情绪: 'How you feel',
  '精气神状态与五行能量将自动取自今日生命指数，参与四源加权辨证':
    'Your essence, Qi and spirit and your elements come from today’s Life Index automatically',
  开始辨证: 'Find my music',
  重新辨证: 'Find it again',
  '契合度 {pct}%': '{pct}% match',
  '辅{note}音': 'with {note}',
  ' · 辅{note}音': ' · with {note}',
  '精气神（自动取档）：精 {jing} · 气 {qi} · 神 {shen}': 'Essence {jing} · Qi {qi} · spirit {shen}',
  '建议聆听 {min} 分钟 · {time}': '{min} minutes · {time}',
  '四源加权：症状 0.5 / 情绪 0.4 / 精气神 0.3 / 五行 0.2':
    'Weights: symptoms 0.5, emotions 0.4, essence-Qi-spirit 0.3, elements 0.2',
  ' · {n1}音主导，相生辅{n2}音': ' · {n1} leads, {n2} helps',
  'AI 体质辨证': 'From your inquiry',
  默认气质: 'General',
  '易患倾向：{v}': 'Prone to: {v}',
  '完成 AI 探询辨证，获得更精准的音疗配置': 'Take the AI inquiry for music that fits better',

  'AI 音疗顾问': 'Ask about music',
  '针对当前健康状态，让 AI 结合你的体质档案推荐适配的疗愈音乐':
    'The assistant knows your constitution and suggests what suits you now',
  '你好，我想咨询音乐疗愈。请结合我的体质档案与当前健康状态（体质类型、五行能量、精气神状态），为我推荐适配当下状态的疗愈音乐方案：包括适合的乐器（古筝/古琴/箫/笛等）、音乐风格与五行场景的选择理由，以及建议的聆听时长与时段。':
    'Hello, I’d like advice on healing music. Based on my constitution, my Five Elements and my essence, Qi and spirit, please suggest music that suits me now: which instrument, which style and scene and why, and when and how long to listen.',

  我的音乐: 'My music',
  '{scene} · {note}音 · {ins}': '{scene} · {note} · {ins}',
  '{style} · {hz}Hz · {el}行 · {sec}秒': '{style} · {hz} Hz · {el} · {sec} s',
  '{style} · {hz}Hz · {beat} · {virtue}{sec} · {dur}秒':
    '{style} · {hz} Hz · {beat} · {virtue}{sec} · {dur} s',
  '五音疗愈为养生辅助手段，不能替代医疗。音量适中聆听，如感不适请立即停止。':
    'Music supports wellbeing and does not replace medical care. Listen at a moderate volume, and stop if you feel unwell.',

  '{sc}养{org}处方': '{sc}, for the {org}',
  '{app} · 音乐疗愈\n正在听「{title}」\n{sub}\n五音疗愈 · 一曲一方，邀你共赏':
    '{app} · Music Therapy\nListening to “{title}”\n{sub}\nCome and listen too',
  '{app} · 音乐疗愈\n今日宜「{scene}」养{organ}，{virtue}\n五音疗愈 · 一曲一方，邀你共赏':
    '{app} · Music Therapy\nToday: {scene}, for the {organ}\n{virtue}\nCome and listen too',

  古筝: 'Guzheng',
  古琴: 'Guqin',
  古典: 'Classical',
  禅意: 'Zen',
  静坐冥想: 'Sitting in silence',
  宫音: 'the Gong tone',
  平和沉淀: 'calm and settled',
};
