import { isIP } from 'node:net';

type Settings = Partial<NodeJS.ProcessEnv>;

const isWebAddress = (text: string) =>
  URL.canParse(text) && ['http:', 'https:'].includes(new URL(text).protocol);

/** What would else start and fail only later, for those who use it. */
const RULES = [
  {
    names: ['PUBLIC_URL', 'MIRROR_URL', 'MESSAGES_URL', 'MODEL_URL'],
    holds: isWebAddress,
    such: 'https://health.example',
  },
  { names: ['PORT'], holds: (text: string) => /^\d+$/.test(text) && Number(text) < 65536, such: '8080' },
  {
    names: ['ANDROID_CERTIFICATE'],
    holds: (text: string) =>
      text.split(/[\s,]+/).every((one) => !one || /^([\dA-F]{2}:){31}[\dA-F]{2}$/.test(one)),
    such: Array(32).fill('0A').join(':'),
  },
  { names: ['APPLE_TEAM'], holds: (text: string) => /^[\dA-Z]{10}$/.test(text), such: 'ABCDE12345' },
  {
    names: ['PROXY'],
    holds: (text: string) => text.split(/[\s,]+/).every((one) => !one || isIP(one)),
    such: '127.0.0.1',
  },
];

/** A sentence about the first setting that cannot be meant so. One that is empty isn't set. */
export function wrongSetting(settings: Settings): string | undefined {
  for (const { names, holds, such } of RULES)
    for (const name of names) {
      const text = settings[name];
      if (text && !holds(text)) return `${name} is "${text}", and must be such as ${such}`;
    }
  return undefined;
}

/** Ends the process in front of whoever has just started it. */
export function heedSettings(): void {
  const wrong = wrongSetting(process.env);
  if (!wrong) return;
  console.error(wrong);
  process.exit(1);
}
