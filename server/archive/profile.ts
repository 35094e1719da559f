/** The texts of a user's own card, with their greatest lengths. */
export const PROFILE_LIMITS = {
  nickname: 20,
  declaration: 50,
  chenglan_id: 12,
  // Some languages need more letters than Chinese for a name of the list.
  occupation: 60,
  real_name: 30,
  gender: 2,
  birth_time: 60,
  birth_region: 100,
  current_region: 100,
  height: 8,
  weight: 8,
} satisfies Record<string, number>;

export type Profile = Partial<Record<keyof typeof PROFILE_LIMITS | 'avatar', string>>;
