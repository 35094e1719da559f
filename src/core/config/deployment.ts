/**
 * Where this build finds its service. In a browser everything comes from the page's own origin;
 * a phone build names the host in `EXPO_PUBLIC_API_HOST`: its `location`, where it has one, is the bundler's.
 */
const pageOrigin = typeof document === 'undefined' ? undefined : location.origin;

const withoutSlash = (url: string) => url.replace(/(?<!\/)\/+$/, '');

/** Scheme and host of the service, without a path. */
export const API_HOST = withoutSlash(
  process.env.EXPO_PUBLIC_API_HOST || pageOrigin || 'http://127.0.0.1:8080',
);

/** Base of every REST call. */
export const API = `${API_HOST}/api/v1`;

/** The authentication service's public key: it names the project and proves nothing. */
export const AUTH_PUBLIC_KEY = process.env.EXPO_PUBLIC_AUTH_PUBLIC_KEY || 'local-public-key';

/** Serves the update manifests. */
export const DOWNLOAD_HOST = withoutSlash(process.env.EXPO_PUBLIC_DOWNLOAD_HOST || API_HOST);
/** Serves the pages that a person opens to download the app. */
export const WEB_SITE = withoutSlash(process.env.EXPO_PUBLIC_WEB_SITE || API_HOST);

/**
 * They tell a device how the internet sees it, so that two can call one another. Where networks allow no direct
 * connection, a relay ("turn:") has to stand here too.
 */
export const ICE_SERVERS: RTCIceServer[] = [
  { urls: 'stun:stun.l.google.com:19302' },
  { urls: 'stun:stun.miwifi.com:3478' },
];
