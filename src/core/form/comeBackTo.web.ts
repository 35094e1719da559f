import type { FieldHandle } from './TextBox';

/** Leads whoever goes by keys back to a field. Where one types on the screen, that would open its keyboard. */
export function comeBackTo(field: FieldHandle | null): void {
  if (!matchMedia('(pointer: coarse)').matches) field?.focus();
}
