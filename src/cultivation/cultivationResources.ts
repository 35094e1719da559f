import { isMissing } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import {
  fetchConstitutionName,
  fetchCultivationDay,
  fetchCultivationMonth,
  fetchCultivationSettings,
} from './cultivationApi';

/** What is to be done on a day, "2026-03-09". */
export const dayOn = (date: string) =>
  ownResource(['cultivation', 'day', date], () => fetchCultivationDay(date));

/** The days of a month, "2026-03", by their dates. */
export const monthOn = (month: string) =>
  ownResource(['cultivation', 'month', month], () => fetchCultivationMonth(month));

export const CULTIVATION_SETTINGS = ownResource(['cultivation', 'settings'], fetchCultivationSettings, {
  isKept: true,
});

export const CONSTITUTION_NAME = ownResource(['cultivation', 'constitution'], async () => {
  try {
    return (await fetchConstitutionName()) ?? '';
  } catch (error) {
    // Nobody has a constitution before they were measured.
    if (isMissing(error)) return '';
    throw error;
  }
});
