import { isCutFinger } from '@/hearing/danger/isCutFinger';

/** Whoever is ill in one of these names it. */
const PLACES = [
  [/^牙/, /牙|齿|腮|脸/],
  [/^(?:一只)?耳/, /耳|听|聋/],
  [/^鼻/, /鼻/],
  [/^(?:一只)?眼/, /眼|看|视/],
  [/^(?:嗓|喉)/, /嗓|喉|咽|扁桃|吞|[舌嘴唇]/],
  [/^脚/, /脚|足|趾|踝/],
  [/^拉肚子/, /拉|泻|稀|便|屎|水样/],
  [/^吃药后起疹/, /疹|疙瘩|红[点斑一了]|风团|泡|痒|肿|喘|憋|紧|过敏/],
] as const;

/** "感冒了，发烧，浑身疼" tells of no tooth. */
export const placeNamed = (sign: string, said: string): boolean =>
  !(/^伤口喷血|切断了$/.test(sign) && isCutFinger(said)) &&
  PLACES.every(([ofSign, named]) => !ofSign.test(sign) || named.test(said));
