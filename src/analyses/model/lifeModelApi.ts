import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import type { LifeModel } from './lifeModelRecords';

export const LIFE_MODEL = ownResource(['life-archive', 'life-model'], () =>
  callServer<LifeModel | null>('life-archive/life-model'),
);
