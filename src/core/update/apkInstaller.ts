import type { UpdateManifest } from './updateManifest';

export interface DownloadProgress {
  written: number;
  /** 0 while it is unknown. */
  total: number;
}

/** "cancelled" leaves the finished download in place: the next try starts with the installer. */
export type InstallResult =
  { ok: true } | { ok: false; reason: 'download' | 'install' | 'cancelled' | 'unsupported' };

export type DownloadAndInstallApk = (
  manifest: UpdateManifest,
  onProgress: (progress: DownloadProgress) => void,
) => Promise<InstallResult>;

/** Only Android lets an app replace itself. */
export const downloadAndInstallApk: DownloadAndInstallApk = async () => ({
  ok: false,
  reason: 'unsupported',
});

/** Tells whether the system's page could be opened. */
export const openInstallPermissionSettings = async (): Promise<boolean> => false;
