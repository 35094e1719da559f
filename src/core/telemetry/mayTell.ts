import { VARIANT } from '@/core/config/variant';
import { currentPerson } from '@/core/session/person';

/**
 * Whether the service may be told how the app is used, and how it fails. Whoever signs in has agreed to the privacy policy;
 * a store's mirror belongs to the store, which has.
 */
export const mayTell = (): boolean => VARIANT === 'viroza' || currentPerson().id !== null;
