/** A code that names somebody to whom a grant could go. */
export const GRANT_QR_PREFIX = '澄岚授权:';

export function parseGrantQr(text: string): { type: string; granteeId?: string; name?: string } | null {
  if (!text.startsWith(GRANT_QR_PREFIX)) return null;
  const [identity, name] = text.slice(GRANT_QR_PREFIX.length).trim().split('|');
  const [type, granteeId] = identity.split(':');
  if (!type) return null;
  return {
    type,
    ...(granteeId !== undefined && { granteeId: granteeId.trim() }),
    ...(name !== undefined && { name: name.trim() }),
  };
}
