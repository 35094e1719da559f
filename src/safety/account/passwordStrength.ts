export type PasswordStrength = 'weak' | 'medium' | 'strong';

/** Only tells the user: what a password must have at least is asked for elsewhere. */
export function strengthOf(password: string): PasswordStrength {
  const kinds = [/\d/, /[a-z]/i, /[^a-z\d]/i];
  if (password.length >= 12 && kinds.every((kind) => kind.test(password))) return 'strong';
  return password.length <= 6 ? 'weak' : 'medium';
}
