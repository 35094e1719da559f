import { useSettings } from '@/core/preferences/SettingsProvider';

/** Tells of a kind of other apps whether it is there: nobody buys anything in the child form. */
export function useOpenKinds(): (kind: string) => boolean {
  const { childPrivacy } = useSettings();
  return (kind) => !childPrivacy || kind !== 'ecommerce';
}
