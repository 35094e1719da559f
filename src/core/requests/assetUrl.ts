import { API_HOST } from '@/core/config/deployment';

/** The absolute address of a picture that the server names by path, scaled by the server when a size is given. */
export function buildAssetUrl(path: string | null | undefined, width = 0, height = 0): string | undefined {
  if (!path) return undefined;
  if (/^https?:\/\//i.test(path)) return path;
  const url = `${API_HOST}/${path.replace(/^\//, '')}`;
  const size = [width && `w=${Math.floor(width)}`, height && `h=${Math.floor(height)}`].filter(Boolean);
  return size.length ? `${url}${url.includes('?') ? '&' : '?'}${size.join('&')}` : url;
}
