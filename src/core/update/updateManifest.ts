import type { Abi } from '@/core/theme/deviceProfile';
import { getDeviceProfileStatic, pickAbi } from '@/core/theme/deviceProfile';

const ABIS: readonly Abi[] = ['arm64-v8a', 'armeabi-v7a', 'x86_64', 'x86'];
const MAX_NOTES = 5;

/** What is published about the newest version. */
export interface UpdateManifest {
  versionCode: number;
  versionName: string;
  /** The package for any device that nothing below fits. */
  apkUrl: string;
  apks?: Partial<Record<Abi, string>>;
  universalApk?: string;
  pageUrl?: string;
  sizeBytes?: number;
  md5?: string;
  sha256?: string;
  /** The dialog cannot be put off. */
  force: boolean;
  notes?: string[];
  publishedAt?: string;
}

/** Reads a published manifest; nothing when it lacks what an update needs. */
export function normalizeManifest(value: unknown): UpdateManifest | undefined {
  if (!isRecord(value)) return undefined;
  const versionCode = numberOf(value.versionCode);
  const versionName = textOf(value.versionName);
  const apkUrl = secureUrlOf(value.apkUrl);
  if (!versionCode || versionCode <= 0 || !versionName || !apkUrl) return undefined;

  const packages = isRecord(value.apks) ? value.apks : {};
  const apks = ABIS.flatMap((abi) => {
    const url = secureUrlOf(packages[abi]);
    return url ? [[abi, url]] : [];
  });
  return {
    versionCode,
    versionName,
    apkUrl,
    apks: apks.length ? Object.fromEntries(apks) : undefined,
    universalApk: secureUrlOf(packages.universal),
    pageUrl: secureUrlOf(value.pageUrl),
    sizeBytes: numberOf(value.sizeBytes),
    md5: textOf(value.md5),
    sha256: textOf(value.sha256),
    force: value.force === true,
    notes: Array.isArray(value.notes)
      ? value.notes.filter((note) => typeof note === 'string').slice(0, MAX_NOTES)
      : undefined,
    publishedAt: textOf(value.publishedAt),
  };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/**
 * What gets installed, and the page that offers it, must not be changed on the way. This machine itself is
 * as safe as any encrypted way.
 */
const SECURE = /^(https:\/\/|http:\/\/(127\.0\.0\.1|localhost)[:/])/i;

const secureUrlOf = (value: unknown) => (SECURE.test(textOf(value) ?? '') ? (value as string) : undefined);

function numberOf(value: unknown): number | undefined {
  const number = typeof value === 'number' ? value : Number(textOf(value) ?? NaN);
  return Number.isFinite(number) ? number : undefined;
}

/** The package that fits this device's processor. */
export function resolveApkUrl(
  { apks = {}, universalApk, apkUrl }: UpdateManifest,
  deviceAbis = getDeviceProfileStatic().abis,
): string {
  const abi = pickAbi(deviceAbis, Object.keys(apks));
  return (abi && apks[abi]) ?? universalApk ?? apkUrl;
}

/** A package's size as people read it. */
export function fmtSize(bytes?: number): string {
  if (!bytes || bytes <= 0) return '';
  const megabytes = bytes / 1048576;
  return megabytes >= 100 ? `${(megabytes / 1024).toFixed(1)} GB` : `${megabytes.toFixed(1)} MB`;
}
