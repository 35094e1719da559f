import { COMMUNITY_RULES } from './communityRules';
import type { LegalDoc } from './legalDoc';
import { PRIVACY_POLICY } from './privacyPolicy';
import { USER_AGREEMENT } from './userAgreement';

export const LEGAL_DOCS = {
  user: USER_AGREEMENT,
  privacy: PRIVACY_POLICY,
  community: COMMUNITY_RULES,
} satisfies Record<string, LegalDoc>;

/** The document that a link asks for; the user agreement when it names none that exists. */
export function legalDocOf(type: unknown): LegalDoc {
  return typeof type === 'string' && Object.hasOwn(LEGAL_DOCS, type)
    ? LEGAL_DOCS[type as keyof typeof LEGAL_DOCS]
    : LEGAL_DOCS.user;
}
