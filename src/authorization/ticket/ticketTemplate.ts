import { templateOf, type GranteeTemplate } from '../grants/granteeTemplates';

/** The kind of grantee that a code's target becomes. */
export const granteeTypeOf = (target: string): 'store' | 'family' =>
  target === 'viroza' ? 'store' : 'family';

export const templateOfQr = (target: string): GranteeTemplate => templateOf(granteeTypeOf(target));
