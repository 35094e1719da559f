import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import type { PersonaConfig, PersonaMode, PersonaSlot } from '../personaSlots';

type ModeChoice = { key: PersonaMode; icon: IconName; label: string; desc: string };

export const PERSONA_MODE_CHOICES: readonly ModeChoice[] = zh([
  { key: 'both', icon: 'copy-outline', label: '两处都显示', desc: '澄岚首页与真我页用同一个形象' },
  { key: 'home', icon: 'home-outline', label: '仅澄岚首页', desc: '真我页不显示数字人' },
  { key: 'profile', icon: 'person-outline', label: '仅真我页', desc: '澄岚首页不显示数字人' },
  { key: 'split', icon: 'options-outline', label: '每个位置各自设置', desc: '首页与真我页各用一个形象' },
]);

export const PERSONA_SLOT_TABS: readonly { key: PersonaSlot; label: string }[] = zh([
  { key: 'home', label: '首页形象' },
  { key: 'profile', label: '真我页形象' },
  { key: 'archive', label: '生命档案形象' },
]);

/** What names the place and the mode that are being edited, as source texts. */
export function editedNames({ mode }: PersonaConfig, slot: PersonaSlot): string[] {
  const isSplit = mode === 'split';
  const place = PERSONA_SLOT_TABS.find(({ key }) => key === slot)!.label;
  const shown = PERSONA_MODE_CHOICES.find(({ key }) => key === mode)!.label;
  if (slot === 'archive') return isSplit ? [place] : [place, shown];
  return isSplit ? [place, shown] : [shown];
}
