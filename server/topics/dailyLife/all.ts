import { AT_HOME } from './atHome';
import { DEVICES_AND_DOCTORS } from './devicesAndDoctors';
import { HABITS_AND_TRAVEL } from './habitsAndTravel';
import type { Topic } from '../topic';

/** What people ask about a day's life, without a complaint. */
export const DAILY_LIFE: readonly Topic[] = [...AT_HOME, ...HABITS_AND_TRAVEL, ...DEVICES_AND_DOCTORS];
