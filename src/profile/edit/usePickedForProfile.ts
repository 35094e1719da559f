import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { changeProfile, PROFILE } from '@/core/profiles/profileApi';
import { markStale } from '@/core/requests/resource';
import { tg } from '@/i18n/translate';

import { consumeOccupationSelection, setOccupationSelection } from '../occupation/occupationSelection';
import { consumeRegionSelection, setRegionSelection } from '../region/regionSelection';

/** Saves what was picked on the screens for places and occupations, whenever this one is shown again. */
export const usePickedForProfile = () =>
  useFocusEffect(
    useCallback(() => {
      void savePicked();
    }, []),
  );

async function savePicked() {
  const birth = consumeRegionSelection('birth');
  const current = consumeRegionSelection('current');
  const occupation = consumeOccupationSelection();
  if (!birth && !current && !occupation) return;
  try {
    await changeProfile({
      ...(birth && { birth_region: birth }),
      ...(current && { current_region: current }),
      ...(occupation && { occupation }),
    });
    await markStale(PROFILE);
  } catch (error) {
    console.error('save region error:', error);
    // It waits for the next time that this screen is shown.
    if (birth) setRegionSelection('birth', birth);
    if (current) setRegionSelection('current', current);
    if (occupation) setOccupationSelection(occupation);
    showAlert(tg('保存失败'), tg('请稍后重试'));
  }
}
