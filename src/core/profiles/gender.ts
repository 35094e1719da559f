export const isFemale = (gender: string | null | undefined): boolean =>
  ['女', 'female', 'F', 'f'].includes(gender ?? '');
export const isMale = (gender: string | null | undefined): boolean =>
  ['男', 'male', 'M', 'm'].includes(gender ?? '');
