import { createHandback, withBody } from './handback';

const part = (i: number, total: number, text: string) =>
  JSON.stringify({ type: 'cl-pag-chunk', i, total, part: text });
const done = JSON.stringify({ type: 'cl-pag-done', total: 3 });
const [a, b, c] = ['a', 'b', 'c'].map((letter) => letter.repeat(400));

test('a page comes back whole or not at all', () => {
  const receive = createHandback();
  const bodies = (messages: string[]) => messages.map(receive).filter((body) => body !== null);
  expect(bodies([part(2, 3, c), part(0, 3, a), part(1, 3, b), done])).toEqual([a + b + c]);
  expect(bodies([part(0, 3, a), part(2, 3, c), done])).toEqual([]);
  expect(bodies([part(0, 1e9, a), 'no message', part(0, 2, a), part(7, 2, b), done, done])).toEqual([]);
  expect(bodies([part(0, 2, a), part(1, 2, b), done])).toEqual([a + b]);
});

test('a page takes its new body literally', () => {
  expect(withBody('<head></head><body class="x">old</body></html>', "$& $' <b>new</b>")).toBe(
    "<head></head><body>$& $' <b>new</b></body></html>",
  );
});
