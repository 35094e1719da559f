import type { AvatarKey, AvatarNames } from '@/persona/avatarNames';

/** One of the twenty-five types by element and form: 土君. */
export type TemperamentCode = AvatarNames['code'];

/** The same in pinyin: tuJun. */
export type TemperamentKey = AvatarKey;
