import { applicationId } from 'expo-application';
import { File, Paths } from 'expo-file-system';
import { ResultCode, startActivityAsync } from 'expo-intent-launcher';

import type { DownloadAndInstallApk } from './apkInstaller';
import type { UpdateManifest } from './updateManifest';
import { resolveApkUrl } from './updateManifest';

/** Every cache file with this beginning is ours to delete. */
const PREFIX = 'chenglan-update';
const GRANT_READ_ACCESS = 1;

export const downloadAndInstallApk: DownloadAndInstallApk = async (manifest, onProgress) => {
  const apk = new File(Paths.cache, `${PREFIX}-${manifest.versionCode}.apk`);
  const marker = new File(Paths.cache, `${apk.name}.ok`);

  if (isComplete(apk, marker, manifest)) {
    onProgress({ written: apk.size, total: apk.size });
  } else {
    try {
      clearPendingApks();
      const total = manifest.sizeBytes ?? 0;
      onProgress({ written: 0, total });
      await File.downloadFileAsync(resolveApkUrl(manifest), apk, {
        idempotent: true,
        onProgress: ({ bytesWritten }) => onProgress({ written: bytesWritten, total }),
      });
      if (total && apk.size !== total) throw new Error(`${apk.size} of ${total} bytes arrived`);
      marker.writeSync(String(apk.size));
    } catch (error) {
      console.warn('[app-update] 下载失败', error);
      clearPendingApks();
      return { ok: false, reason: 'download' };
    }
  }
  if (!(await matchesDigests(apk, manifest))) {
    clearPendingApks();
    return { ok: false, reason: 'download' };
  }
  return install(apk);
};

async function install(apk: File): ReturnType<DownloadAndInstallApk> {
  try {
    const { resultCode } = await startActivityAsync('android.intent.action.INSTALL_PACKAGE', {
      data: apk.contentUri,
      flags: GRANT_READ_ACCESS,
      type: 'application/vnd.android.package-archive',
      // Without it the installer reports every end as cancelled.
      extra: { 'android.intent.extra.RETURN_RESULT': true },
    });
    if (resultCode !== ResultCode.Success) return { ok: false, reason: 'cancelled' };
  } catch (error) {
    console.warn('[app-update] 唤起系统安装器失败', error);
    return { ok: false, reason: 'install' };
  }
  clearPendingApks();
  return { ok: true };
}

/** The marker is written last, with the size that arrived. */
function isComplete(apk: File, marker: File, { sizeBytes }: UpdateManifest): boolean {
  if (!apk.exists || !marker.exists) return false;
  return apk.size > 0 && Number(marker.textSync()) === apk.size && apk.size === (sizeBytes ?? apk.size);
}

async function matchesDigests(apk: File, { md5, sha256 }: UpdateManifest): Promise<boolean> {
  if (md5 && (await apk.digest('MD5')) !== md5.toLowerCase()) return false;
  return !sha256 || (await apk.digest('SHA-256')) === sha256.toLowerCase();
}

function clearPendingApks() {
  for (const entry of Paths.cache.list()) if (entry.name.startsWith(PREFIX)) entry.delete();
}

export async function openInstallPermissionSettings(): Promise<boolean> {
  try {
    await startActivityAsync('android.settings.MANAGE_UNKNOWN_APP_SOURCES', {
      data: `package:${applicationId}`,
    });
    return true;
  } catch {
    // Some devices lack the page; the hint above the link still says what to do.
    return false;
  }
}
