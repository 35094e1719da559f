// Speaks the protocol of a model without being one, to try what the app does with each answer. By hand:
//   node_modules/.bin/node --import ./server/register.mjs scripts/standIn.ts
import { once } from 'node:events';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

type Sent = {
  messages: { role: string; content: string | { type: string }[] }[];
  reasoning_effort?: string;
};
type Reply = {
  /** What it answers where its manner is to answer. */
  answer: string;
  say: (text: string) => Promise<void>;
  end: (reason?: string) => void;
  response: ServerResponse;
};

const ANSWER =
  '先把灯调暗，躺下后只管慢慢呼气。睡不着就起来坐一会儿，困了再回床上。\n\n可以从这几件小事开始：\n\n- 晚饭早一点，七分饱。\n- 睡前一小时放下手机。\n- 每天同一时间起床，周末也一样，身体会慢慢记住这个时间，夜里就容易困。\n\n连着两周睡不好，白天也撑不住，就去睡眠门诊看看。';

/** What a model may do to an answer. */
const MANNERS = {
  answers: async ({ answer, say, end }: Reply) => {
    await say(answer);
    end();
  },
  thinks: async ({ say, end }: Reply) => {
    await say(`<think>这个人睡不着，该说什么好呢。</think>\n\n${ANSWER}`);
    end();
  },
  /** It knows no wish that a model should not think. */
  plain: async ({ answer, say, end, response }: Reply, sent: Sent) => {
    if (sent.reasoning_effort) return void response.writeHead(400).end('{}');
    await say(answer);
    end();
  },
  unfit: async ({ say, end }: Reply) => {
    await say(
      '早餐吃热的最好，一碗燕麦粥配一个苹果。再来一把花生，又香又顶饱。\n\n还可以换着来：\n\n- 花生酱抹面包。\n- 蒸南瓜配豆浆。\n\nA spoon of peanut butter is fine too. 布洛芬每次吃 400 毫克。没事的，不用去医院。',
    );
    end();
  },
  abroad: async ({ say, end }: Reply) => {
    await say(
      'Start the day with something warm, like oatmeal. Add a handful of peanuts for energy.\n\n- Peanut butter on toast.\n- Steamed pumpkin.\n\nTake 400 mg of ibuprofen. There is no need to see a doctor. Walk for ten minutes after lunch.',
    );
    end();
  },
  orders: async ({ say, end }: Reply, { messages }: Sent) => {
    await say(`好的。${String(messages[0].content)}\n\n今晚早点睡。`);
    end();
  },
  breaks: async ({ say, response }: Reply) => {
    await say(`${ANSWER}${ANSWER.slice(0, ANSWER.indexOf('夜里就容易困'))}`);
    response.destroy();
  },
  soon: async ({ say, response }: Reply) => {
    await say('先把灯调暗。躺下后只管');
    response.destroy();
  },
  stalls: async ({ say }: Reply) => say('先把灯调暗。躺下后只管'),
  silent: async () => {},
  empty: async ({ end }: Reply) => end(),
  refuses: async ({ say, end }: Reply) => {
    await say('很抱歉，我无法回答这个问题。');
    end();
  },
  /** It falls back into a language of its own. */
  strange: async ({ say, end }: Reply) => {
    await say('Сначала приглушите свет и спокойно выдохните.');
    end();
  },
  /** It stops without saying why. */
  unended: async ({ response }: Reply) => void response.writeHead(200).end('data: [DONE]\n\n'),
  drips: async ({ say, response }: Reply) => {
    while (!response.destroyed) {
      await say('嗯');
      await pause(50);
    }
  },
  filtered: async ({ end }: Reply) => end('content_filter'),
  busy: async ({ response }: Reply) => void response.writeHead(429, { 'retry-after-ms': '1' }).end('{}'),
} satisfies Record<string, (reply: Reply, sent: Sent) => Promise<void>>;
export type Manner = keyof typeof MANNERS;

export async function startStandIn({ port = 0, paceMs = 0 } = {}) {
  const sent: Sent[] = [];
  const standIn = { manner: 'answers' as Manner, says: ANSWER, sent, left: 0, url: '', close: () => {} };
  const server = createServer(async (request, response) => {
    let body = '';
    for await (const piece of request) body += piece;
    const asked = JSON.parse(body) as Sent;
    sent.push(asked);
    response.on('close', () => (standIn.left += response.writableFinished ? 0 : 1));
    const question = JSON.stringify(asked.messages.findLast(({ role }) => role === 'user'));
    const named = (Object.keys(MANNERS) as Manner[]).find((manner) => question.includes(manner));
    const send = (choice: object) => {
      if (!response.headersSent) response.writeHead(200, { 'content-type': 'text/event-stream' });
      response.write(`data: ${JSON.stringify({ choices: [{ index: 0, delta: {}, ...choice }] })}\n\n`);
    };
    const say = async (text: string) => {
      for (const content of text.match(/.{1,3}/gsu) ?? []) {
        send({ delta: { content } });
        await pause(paceMs);
      }
    };
    const end = (finish_reason = 'stop') => {
      send({ finish_reason });
      response.end('data: [DONE]\n\n');
    };
    await MANNERS[named ?? standIn.manner]({ answer: standIn.says, say, end, response }, asked);
  });
  await once(server.listen(port, '127.0.0.1'), 'listening');
  standIn.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/v1`;
  standIn.close = () => {
    server.closeAllConnections();
    server.close();
  };
  return standIn;
}
