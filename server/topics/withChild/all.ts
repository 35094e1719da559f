import { CHILD_AND_BIRTH } from './childAndBirth';
import { COMPLAINTS } from './complaints';
import { EVERY_DAY } from './everyDay';
import type { Topic } from '../topic';

export const WITH_CHILD: readonly Topic[] = [...COMPLAINTS, ...CHILD_AND_BIRTH, ...EVERY_DAY];
