/** The ways of painting that users can choose from. */
export const PAINTINGS = {
  guofeng: { label: '国风工笔' },
  ink: { label: '水墨' },
  print: { label: '木版年画' },
  dream: { label: '柔光梦境' },
};
export type Painting = keyof typeof PAINTINGS;

export const paintingNamed = (id: string): Painting =>
  Object.hasOwn(PAINTINGS, id) ? (id as Painting) : 'guofeng';
