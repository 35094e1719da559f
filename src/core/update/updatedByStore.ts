import { IS_FOR_STORE } from '@/core/config/variant';

export const IS_UPDATED_BY_STORE: boolean = IS_FOR_STORE;
