import { hasSamples } from './startAsTold';

test.each([
  [{}, true],
  [{ PUBLIC_URL: 'http://127.0.0.1:8080' }, true],
  [{ PUBLIC_URL: 'https://127.example' }, false],
  [{ PUBLIC_URL: 'http://192.168.1.5:8080' }, false],
  [{ PUBLIC_URL: 'https://health.example', SAMPLES: '1' }, true],
])('with %j there is a sample household: %s', (env, there) => expect(hasSamples(env as never)).toBe(there));
