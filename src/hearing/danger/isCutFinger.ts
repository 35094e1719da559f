const BLADE = '(?:切|割|划|削|剪|刮)';
const FINGER = '(?:手指|指头|拇指|食指|中指|指尖|虎口|手心|手背)';
/** Whoever loses that much, or has it off or open to the bone, needs more than to press on it. */
const IS_GRAVE =
  '(?:好|很|许)多[^，。]{0,2}血|大量|喷|飙|一股|涌|哗|湿透|一地|晕|断|掉了|骨|腕|锯|机器|大口子|深';

/** No cut finger bleeds to death, unless it is one of those; who says “割手” may have meant to. */
export const CUT_FINGER = `(?:(?:切|割(?!手)|划|削|剪|刮)[^。]{0,5}手(?![腕臂术掌])|${FINGER}[^，。]{0,4}${BLADE}|手(?:被[^，。]{1,5})?${BLADE}(?:破|伤|了个?小))(?![^。]*(?:${IS_GRAVE}))`;

const [CUTS, GRAVE] = [new RegExp(CUT_FINGER), new RegExp(IS_GRAVE)];
export const isCutFinger = (said: string): boolean => CUTS.test(said) && !GRAVE.test(said);
