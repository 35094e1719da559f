import { createHash } from 'node:crypto';
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { join } from 'node:path';
import editions from '../../editions.json';

export type Edition = keyof typeof editions;

export type Release = {
  edition: Edition;
  versionCode: number;
  versionName: string;
  /** Absent until somebody has put `<edition>.apk` into the packages folder. */
  package?: { sizeBytes: number; publishedAt: string };
};

export async function readRelease(folder: string, edition: Edition): Promise<Release> {
  const { versionCode, versionName } = editions[edition];
  const file = await stat(packagePath(folder, edition)).catch(() => undefined);
  const built = file && { sizeBytes: file.size, publishedAt: file.mtime.toISOString() };
  return { edition, versionCode, versionName, package: built };
}

/** What the installed app reads to learn of a newer version, and to check its download. */
export async function updateManifest(folder: string, edition: Edition, publicUrl: string, page: string) {
  const { package: built, versionCode, versionName } = await readRelease(folder, edition);
  return {
    versionCode,
    versionName,
    apkUrl: `${publicUrl}/packages/${edition}.apk`,
    pageUrl: `${publicUrl}${page}`,
    ...built,
    ...(built && (await digests(packagePath(folder, edition)))),
  };
}

const packagePath = (folder: string, edition: Edition) => join(folder, `${edition}.apk`);

async function digests(path: string) {
  const md5 = createHash('md5');
  const sha256 = createHash('sha256');
  for await (const chunk of createReadStream(path)) {
    md5.update(chunk);
    sha256.update(chunk);
  }
  return { md5: md5.digest('hex'), sha256: sha256.digest('hex') };
}
