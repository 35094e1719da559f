import { currentType } from '../../archive/constitution';
import { constitutionFields } from '../../archive/persona';
import type { Area } from '../../core/area';
import { describeLifeState, type LifeState } from '../../archive/lifeState';
import { refuse } from '../../core/refuse';

export default {
  'GET /'({ mine }) {
    const state = mine.one<LifeState>('life-state').read() ?? refuse(404, '还没有测过精气神');
    const type = currentType(mine);
    const { lifeIndex, stateText } = describeLifeState(state, new Date());
    return {
      lifeIndex: lifeIndex.value,
      level: lifeIndex.level,
      ...state,
      stateText,
      constitution: type ? constitutionFields(type) : {},
    };
  },
} satisfies Area;
