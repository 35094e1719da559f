import { aiComposeArt, wuxingOfPrompt } from './aiArt';

test('a card is drawn for every text, also one whose caption ends within an emoji', () => {
  const prompt = `${'养'.repeat(21)}<&🌿🌿`;
  const svg = decodeURIComponent(aiComposeArt(prompt).replace('data:image/svg+xml;utf8,', ''));
  expect(svg).toContain(`>${'养'.repeat(21)}&lt;&amp; · 土行意境</text>`);
  expect(aiComposeArt('')).toContain(encodeURIComponent('养生意境'));
});

test('the first phase that a text names tints it', () => {
  expect(['补肾迎春', '长夏', '今天'].map(wuxingOfPrompt)).toEqual(['木', '火', '土']);
});
