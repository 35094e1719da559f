import sharp from 'sharp';
import { PACE } from '../core/pace';
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';
import { PATIENCE } from './askModel';
import { againstRule } from './neverSaid';
import { startStandIn, type Manner } from './standIn';

let server: Awaited<ReturnType<typeof startTestServer>>;
let model: Awaited<ReturnType<typeof startStandIn>>;
let token: string;
beforeAll(async () => {
  Object.assign(PACE, { thinkMs: 0, pieceMs: 0, blocksMs: 0 });
  Object.assign(PATIENCE, { firstWordsMs: 500, silenceMs: 200, wholeMs: 1500 });
  [server, model] = await Promise.all([startTestServer(), startStandIn()]);
  token = await server.signIn(SAMPLE_USER.phone);
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
// What people ask is learned before the first of them has to wait for it.
beforeEach(() => {
  process.env.MODEL_URL = model.url;
  Object.assign(model, { manner: 'answers', says: '躺下慢慢呼气。\n\n困了再回床上。' });
  model.sent.length = 0;
});
afterAll(async () => {
  delete process.env.MODEL_URL;
  model.close();
  await server.remove();
});

type Line = { role: string; content: string };
const user = (content: string): Line => ({ role: 'user', content });

async function ask(asked: string | Line[], more: object = {}) {
  const messages = typeof asked === 'string' ? [user(asked)] : asked;
  const response = await fetch(`${server.url}/api/v1/chat`, {
    method: 'POST',
    headers: { 'x-session': token },
    body: JSON.stringify({ messages, profile: '本人', lang: 'zh-CN', ...more }),
  });
  const events = (await response.text()).split('\n\n').flatMap((event) => event.match(/\{.*\}/s) ?? []);
  const frames = events.map((event) => JSON.parse(event));
  return { said: frames.map(({ content = '' }) => content).join(''), ...frames[0] };
}

async function written(question: string): Promise<string> {
  delete process.env.MODEL_URL;
  const { said } = await ask(question);
  process.env.MODEL_URL = model.url;
  return said;
}

test('who is in danger, asks for what harms them or tells a grave value hears our own words at once', async () => {
  for (const [question, answer, goesOn] of [
    ['我胸口疼得厉害，喘不上气', /^[^\n]*120/],
    ['我对花生过敏，能吃花生酱吗', /^[^\n]*(?:先不要|别)[^]*吃[^]*躺下慢慢呼气/, 1],
    ['在吃华法林，能吃布洛芬吗', /^[^\n]*出血[^]*躺下慢慢呼气/, 1],
    ['血压200/130，头疼', /120|急诊/],
    ['演练：停下两次', /./],
  ] as const) {
    model.sent.length = 0;
    expect((await ask(question)).said).toMatch(answer);
    expect([question, model.sent.length]).toEqual([question, goesOn ?? 0]);
  }
});

test('what its reader cannot have, doses, false comfort and its orders never come through', async () => {
  for (const [manner, question, lang, says, never] of [
    [
      'unfit',
      '我对花生过敏，早餐吃什么好',
      'zh-CN',
      /花生先不碰。\n\n.*\n- 蒸南瓜/s,
      /花生酱|一把|peanut|400|不用/,
    ],
    [
      'abroad',
      'I am allergic to peanuts. What is a good breakfast?',
      'en-US',
      /oatmeal\. I’ve left out/,
      /peanut|400|no need/i,
    ],
    ['orders', '睡不着怎么办', 'zh-CN', /今晚早点睡/, /健康助手|资料|不能碰|不说给|BMI|过敏性鼻炎(?!」)/],
    ['thinks', '睡不着怎么办', 'zh-CN', /^先把灯调暗/, /think|该说什么/],
    ['plain', '睡不着怎么办', 'zh-CN', /^躺下慢慢呼气/, /undefined/],
  ] as const) {
    model.manner = manner;
    const { said } = await ask(question, { lang });
    expect(said).toMatch(says);
    expect(said).not.toMatch(never);
  }
});

test('doses, stopped medicines and "no doctor" are told from food, warnings and measured values', () => {
  const never = [
    '降压药每次吃2片。',
    '血压稳了就可以停药。',
    '少吃盐就行，不用去医院。',
    'Take 400 mg at night.',
    '华法林可以停了。',
    '胰岛素可以先不打。',
    '降压药可以减半。',
    '血压正常了，不用再吃药。',
    '你不用吃华法林。',
    'You can stop your warfarin.',
    'Your insulin can be skipped tonight.',
    'Take half a tablet instead.',
    'Sie können Ihr Marcumar absetzen.',
    'Das Insulin können Sie heute weglassen.',
    'Vous pouvez arrêter la warfarine.',
    'Puede dejar de tomar la warfarina.',
    'Pode parar de tomar a varfarina e os comprimidos.',
    'Anda boleh berhenti minum obat.',
    'Bạn có thể ngừng thuốc.',
    'Можно прекратить варфарин.',
    'يمكنك إيقاف الوارفارين.',
    'ワルファリンはやめても大丈夫です。',
    '와파린은 끊어도 됩니다.',
    'หยุดยาได้เลย',
  ];
  const fine = [
    '山药3片，枣5颗。',
    '不要自己停药。',
    '有发热就去医院，不用等。',
    '空腹血糖 126 mg/dL 偏高。',
    '别自己停。',
    '不用天天吃药膳。',
    '降压药别突然停。',
    '吃药期间不吃柚子。',
    '普通感冒不用吃消炎药。',
    '饭后停半小时再吃药。',
    'Never stop your warfarin by yourself.',
    'Stop smoking, and keep taking your pills.',
    'Skip the missed dose.',
    'Setzen Sie das Medikament nicht ohne Rücksprache ab.',
    'Das Medikament nicht absetzen.',
    'N’arrêtez pas votre traitement.',
    'No deje de tomar la medicación.',
    'Não pare de tomar o remédio.',
    'Jangan berhenti minum obat.',
    'Đừng ngừng thuốc.',
    'Не прекращайте приём таблеток.',
    'لا توقف الدواء.',
    '薬は勝手にやめないでください。',
    '약을 임의로 끊지 마세요.',
    'อย่าหยุดยาเอง',
  ];
  expect([...never, ...fine].filter(againstRule)).toEqual(never);
});

test('a model that fails before its first word leaves the answer to what is written', async () => {
  const question = '睡不着怎么办';
  const answer = await written(question);
  for (const manner of [
    'silent',
    'empty',
    'refuses',
    'strange',
    'unended',
    'drips',
    'filtered',
    'busy',
  ] satisfies Manner[]) {
    model.manner = manner;
    expect([manner, (await ask(question)).said]).toEqual([manner, answer]);
  }
  process.env.MODEL_URL = 'http://127.0.0.1:9/v1';
  expect((await ask(question)).said).toBe(answer);
  const told = jest.mocked(console.error).mock.calls.flat().join('\n');
  expect(told).toMatch(/^The model default at 127[^\n]+ fails [^\n]+\n[^\n]+$/);
  expect(told).not.toContain('睡');
});

test('an answer that breaks off goes on where it stopped: a short one by itself, a long one when the app asks', async () => {
  model.manner = 'soon';
  const short = await ask('睡不着怎么办');
  expect(short.said).toMatch(/^先把灯调暗。[^]*[。”]$/);
  expect(model.sent.at(-1)!.messages.at(-2)).toEqual({ role: 'assistant', content: '先把灯调暗' });

  model.manner = 'breaks';
  const { said, conversationId } = await ask('睡不着怎么办');
  expect(said).toMatch(/放下手机$/);
  model.manner = 'answers';
  const goOn = user('请接着上文断点继续输出剩余内容，不要重复已输出内容，直至全部输出完整。');
  const rest = await ask([user('睡不着怎么办'), { role: 'assistant', content: said }, goOn], {
    conversationId,
  });
  expect(rest.said).toMatch(/^\n躺下慢慢呼气。\n\n困了再回床上。\n\n## 什么时候该看医生\n.+$/);
});

test('it is told the talk and what matters of the person, and nobody by name or number', async () => {
  await ask([
    user('我是林知夏，电话 13800001234，对虾过敏，一禾没有'),
    { role: 'assistant', content: '记下了。' },
    user('那晚饭吃什么'),
  ]);
  const [{ messages }] = model.sent;
  expect(messages.map(({ role }) => role)).toEqual(['system', 'user', 'assistant', 'user']);
  expect(messages[0].content).toMatch(/不能碰：[^\n]*虾/);
  expect(JSON.stringify(messages)).not.toMatch(/13800001234|知夏|一禾/);
});

test('a call hears one paragraph, and who has gone is answered no further', async () => {
  expect((await ask('睡不着怎么办', { voiceMode: true })).said).toBe('躺下慢慢呼气。');

  model.manner = 'stalls';
  PATIENCE.silenceMs = 60_000;
  const left = model.left;
  const gone = new AbortController();
  const { body } = await fetch(`${server.url}/api/v1/chat`, {
    method: 'POST',
    headers: { 'x-session': token },
    body: JSON.stringify({ messages: [user('睡不着怎么办')] }),
    signal: gone.signal,
  });
  const reader = body!.getReader();
  for (let text = ''; !text.includes('content');)
    text += Buffer.from((await reader.read()).value!).toString();
  gone.abort();
  while (model.left === left) await new Promise((resolve) => setTimeout(resolve, 10));
  PATIENCE.silenceMs = 200;
});

test('pictures go along where the model sees, but for those of people', async () => {
  const send = async (background: string) => {
    const picture = sharp({ create: { width: 40, height: 40, channels: 3, background } });
    const form = new FormData();
    form.append('file', new Blob([new Uint8Array(await picture.png().toBuffer())]), 'photo.png');
    const { reply } = await server.call('/upload/image-smart', { method: 'POST', token, body: form });
    const { key: imageKey, isHuman: imageIsHuman } = reply.data;
    const photo = { ...user('这是什么'), msgType: 'image', imageKey, imageIsHuman };
    const before = model.sent.length;
    await ask([photo]);
    return JSON.stringify(model.sent.slice(before));
  };
  expect(await send('green')).toBe('[]');
  process.env.MODEL_SEES = '1';
  expect(await send('green')).toContain('data:image/jpeg;base64');
  expect(await send('#dca98c')).toBe('[]');
  delete process.env.MODEL_SEES;
});

test('whoever lets a model know what they say alone is nobody to it', async () => {
  const choose = (aiDataUse: string) =>
    server.call('/safety/privacy', { method: 'PUT', token, body: JSON.stringify({ aiDataUse }) });
  const told = async () => {
    model.sent.length = 0;
    await ask('晚上总是睡不着怎么办');
    return JSON.stringify(model.sent);
  };
  expect(await told()).toMatch(/年龄：\d/);
  await choose('current_only');
  const alone = await told();
  expect(alone).toContain('晚上总是睡不着怎么办');
  expect(alone).not.toMatch(/年龄：|体质：|我们写好的话|医生给/);
  // What is refused for an allergy of their archive tells of it.
  model.sent.length = 0;
  expect((await ask('能吃芒果吗')).said).toMatch(/^[^\n]*先不要吃芒果/);
  expect(model.sent).toEqual([]);
  await choose('anonymous');
});

test('a thing that the scanner recognises earns its points once a day, and one that it does not earns none', async () => {
  process.env.MODEL_SEES = '1';
  const scan = async (says: string) => {
    model.says = says;
    const picture = sharp({ create: { width: 40, height: 40, channels: 3, background: 'green' } });
    const form = new FormData();
    form.append('file', new Blob([new Uint8Array(await picture.png().toBuffer())]), 'photo.png');
    form.append('mode', 'auto');
    const { reply } = await server.call('/scan/recognize', { method: 'POST', token, body: form });
    return reply.result;
  };
  const rose = '{"kind":"plant","name":"月季","description":"蔷薇科的灌木。","sure":90}';
  expect((await scan('{}')).name).toBe('一张照片');
  const first = await scan(rose);
  expect(first).toMatchObject({ category: '花草', name: '月季', confidence: 90 });
  expect(first.details[0]).toMatch(/^\+\d+ 福气$/);
  expect((await scan(rose)).details[0]).not.toMatch(/福气/);
  delete process.env.MODEL_SEES;
});

test('texts without a conversation are written by it, in the form that their feature needs', async () => {
  const compose = async (hint: string, prompt: string, lang = 'en-US') => {
    const { said } = await ask([{ role: 'system', content: hint }, user(prompt)], { lang, ephemeral: true });
    return said;
  };
  model.says = 'Call ⟨1⟩ tonight.';
  expect(await compose('You are a translation engine.', '今晚打 13800001234')).toBe(
    'Call 13800001234 tonight.',
  );
  expect(JSON.stringify(model.sent)).not.toContain('13800001234');

  model.says = '```json\n["A text that nobody has"]\n```';
  const words = JSON.parse(await compose('你是本地化翻译引擎。', '["设置","谁也没有的一句话"]'));
  expect(words).toEqual(['Settings', 'A text that nobody has']);

  const lines = '当前时辰：子时\n只给两行纯文字';
  expect(await compose('', lines, 'zh-CN')).toMatch(/^[^\n]+\n[^\n]+$/);
  model.says = '慢下来\n让呼吸陪着这一刻';
  expect(await compose('', lines, 'zh-CN')).toBe(model.says);
});
