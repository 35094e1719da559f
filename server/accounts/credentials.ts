import { fail } from './authErrors';

export const readText = (value: unknown) => (typeof value === 'string' ? value : '');

export function readEmail(value: unknown): string {
  const email = readText(value).trim().toLowerCase();
  if (/^[^\s@]+@[^\s@.]+(?:\.[^\s@.]+)+$/.test(email) && email.length <= 254) return email;
  return fail(400, 'validation_failed', 'Unable to validate email address: invalid format');
}

/** The eleven digits of a mainland number, which may come with +86. */
export const phoneIn = (value: unknown): string | undefined =>
  /^(?:\+?86)?(1[3-9]\d{9})$/.exec(readText(value).replace(/[\s-]/g, ''))?.[1];

export const maskedPhone = (phone: string) => phone.replace(/^(\d{3})\d{4}/, '$1****');

/** By which those who know somebody know whom it is, and nobody else can write to them. */
export const maskedContact = ({ phone, email }: { phone?: string | null; email?: string | null } = {}) =>
  phone ? maskedPhone(phone) : (email ?? '').replace(/^(.{1,2})[^@]*/, '$1***');

export const readPhone = (value: unknown): string =>
  phoneIn(value) ?? fail(400, 'validation_failed', 'Invalid phone number format');

export function readNewPassword(value: unknown): string {
  const password = readText(value);
  if (password.length >= 6 && password.length <= 72) return password;
  return fail(422, 'weak_password', 'Password should be 6 to 72 characters.');
}
