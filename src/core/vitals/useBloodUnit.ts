import { useSettings } from '@/core/preferences/SettingsProvider';
import { deviceTimeZone } from '@/core/session/deviceTimeZone';

import { bloodUnitIn, type BloodUnit } from './bloodUnits';

/** The unit of the user's meter: that of the place where they are, until they choose another. */
export function useBloodUnit(): [unit: BloodUnit, choose: (unit: BloodUnit) => void] {
  const { prefs, updatePref } = useSettings();
  const unit = prefs.bloodUnit === 'place' ? bloodUnitIn(deviceTimeZone()) : prefs.bloodUnit;
  return [unit, (chosen) => updatePref('bloodUnit', chosen)];
}
