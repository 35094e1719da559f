import type { AiDataUse } from '@/safety/privacy/privacyChoices';
import type { OwnRecords } from '../core/records';

/** How a language model may know somebody: by their archive without their name, or by what they have just said alone. */
export const aiDataUseOf = (own: OwnRecords): AiDataUse =>
  own.one<{ aiDataUse?: AiDataUse }>('privacy').read()?.aiDataUse ?? 'anonymous';

export const mayKnowArchive = (own: OwnRecords): boolean => aiDataUseOf(own) === 'anonymous';
