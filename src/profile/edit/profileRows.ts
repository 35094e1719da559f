import type { UserProfile } from '@/core/profiles/profileApi';
import { zh } from '@/i18n/zh';

export type TextRow = {
  field: 'nickname' | 'declaration' | 'chenglan_id';
  label: string;
  /** Stands in the row as long as there is nothing else. */
  placeholder: string;
  /** Stands in the empty field, where that needs other words. */
  hint?: string;
  length: number;
  note?: string;
  mayBeEmpty?: boolean;
};

type ProfileRow =
  | TextRow
  /** What is asked for elsewhere. */
  | { field: 'occupation' | 'phone'; label: string; placeholder: string; note?: undefined };

/** What a user tells of themselves, in the order of the card. */
export const PROFILE_ROWS: readonly ProfileRow[] = zh([
  { field: 'nickname', label: '名号', placeholder: '请填写你的专属雅称', length: 20 },
  {
    field: 'declaration',
    label: '宣言',
    placeholder: '请填写你人生宣言',
    length: 50,
    mayBeEmpty: true,
  },
  {
    field: 'chenglan_id',
    label: '澄岚号',
    placeholder: '设置澄岚号',
    hint: '6-12位数字',
    length: 12,
    note: '每年仅支持修改一次',
  },
  { field: 'occupation', label: '职业', placeholder: '请选择' },
  { field: 'phone', label: '手机号', placeholder: '请填写' },
]);

const COUNTED = ['avatar', ...PROFILE_ROWS.map(({ field }) => field)] as const;

/** How much of the card is filled in, in percent. */
export function calcCompleteness(profile: UserProfile): number {
  const filled = COUNTED.filter((field) => profile[field]?.trim());
  return Math.round((100 * filled.length) / COUNTED.length);
}
