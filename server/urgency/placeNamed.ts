/** Whoever is ill in one of these names it. */
const PLACES = [
  [/^牙/, /牙|齿|腮|脸/],
  [/^(?:一只)?耳/, /耳|听|聋/],
  [/^鼻/, /鼻/],
  [/^(?:一只)?眼/, /眼|看|视/],
  [/^(?:嗓|喉)/, /嗓|喉|咽|扁桃|吞|[舌嘴唇]/],
  [/^脚/, /脚|足|趾|踝/],
] as const;

/** "感冒了，发烧，浑身疼" tells of no tooth. */
export const placeNamed = (sign: string, said: string): boolean =>
  PLACES.every(([ofSign, named]) => !ofSign.test(sign) || named.test(said));
