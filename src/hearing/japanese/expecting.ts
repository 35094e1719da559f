/*
 * Supplies Japanese pattern sources for pregnancy, present, denied or over.
 */
import type { ExpectingWords } from '../expecting/expectingWords';

/**
 * A bare 妊娠 satisfies expects, so 妊娠していない matches both it and notYet.
 */
export const JAPANESE_EXPECTING: ExpectingWords = {
  writing: 'together',
  expects:
    '妊娠|妊婦|身重|お腹に(赤ちゃん|子)|おなかに赤ちゃん|つわり|臨月|マタニティ|胎動|プレママ|安定期に入|出産(予定|を控え)',
  notYet:
    '妊娠(は|も)?(して(い)?(ませ|な)|した(い|ら|く|かも|とき|時|の?かな)|し(ません|ない|なく|にく|やす)|を?(希望|望|考|計画)|できな|活|検査|前|では(な|あ)|じゃな|中(では|じゃ)(な|あ)|の可能性|線|(して|す)る?かも)[^。、]{0,4}|(前回の?|最初の|初めての|昔の?)妊娠',
  isOver: '出産(しま|した|後)|産後|産みました|生まれました|流産',
};
