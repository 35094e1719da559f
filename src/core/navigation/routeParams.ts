/** The one route parameter in which a screen hands everything to the next. */
export const PACKED_PARAM = '__safeRouterPayload__';

export type RouteParams = Record<string, unknown>;

const reasonOf = (error: unknown) => (error instanceof Error && error.message) || 'Unknown error';

/** Base64 of the UTF-8 bytes of the JSON text, or an empty text when the parameters have no JSON form. */
export function packParams(params: RouteParams): string {
  try {
    let binary = '';
    for (const byte of new TextEncoder().encode(JSON.stringify(params))) binary += String.fromCharCode(byte);
    return btoa(binary);
  } catch (error) {
    console.error('[SafeRouter]', 'serialize failed:', reasonOf(error));
    return '';
  }
}

function unpackParams(packed: string): RouteParams | undefined {
  try {
    const bytes = Uint8Array.from(atob(packed), (char) => char.charCodeAt(0));
    const value: unknown = JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(bytes));
    return typeof value === 'object' && value !== null ? (value as RouteParams) : undefined;
  } catch (error) {
    console.error('[SafeRouter]', 'deserialize failed:', reasonOf(error));
    return undefined;
  }
}

/** What a screen was given: the packed parameters when there are any, else those of its path. */
export function readParams({ [PACKED_PARAM]: packed, ...plain }: RouteParams): RouteParams {
  const unpacked = typeof packed === 'string' && packed ? unpackParams(packed) : undefined;
  return unpacked && Object.keys(unpacked).length > 0 ? unpacked : plain;
}
