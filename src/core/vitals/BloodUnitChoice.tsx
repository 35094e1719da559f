import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { BLOOD_UNITS } from './bloodUnits';
import { useBloodUnit } from './useBloodUnit';

/** Above the fields for what a meter shows. */
export function BloodUnitChoice() {
  const { t } = useSettings();
  const [chosen, choose] = useBloodUnit();
  return (
    <Segments
      label={t('单位')}
      options={BLOOD_UNITS}
      isChosen={(unit) => unit === chosen}
      onChoose={choose}
    />
  );
}
