/** Said wherever points of the body stand: no list tells which ones would do. */
export const NO_POINTS = '怀孕时穴位先放下';

/** Who does not press any. */
export const POINTS_ARE_NOT_FOR = `皮肤破损、发热时不按；${NO_POINTS}`;
