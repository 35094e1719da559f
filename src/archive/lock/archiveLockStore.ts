import { AppState } from 'react-native';
import { create } from 'zustand';

import { onPersonChange, personalKv } from '@/core/storage/personalKv';

/** How the archive on this device is opened. */
export type ArchiveUnlockMode = 'none' | 'fingerprint' | 'gesture';

const KEY = 'life_archive_unlock_mode';
const MODES: readonly string[] = ['none', 'fingerprint', 'gesture'] satisfies ArchiveUnlockMode[];

type ArchiveLock = {
  /** Undefined until it was read. */
  mode: ArchiveUnlockMode | undefined;
  /** Passed since the app was last opened. */
  isPassed: boolean;
};

export const useArchiveLock = create<ArchiveLock>(() => ({ mode: undefined, isPassed: false }));

/** As long as it is not known how the archive opens, it is closed. */
export const isArchiveOpen = ({ mode, isPassed }: ArchiveLock): boolean =>
  mode === 'none' || (!!mode && isPassed);

/** What is stored, also when another person's entries have taken their place. Rejects where nothing can be read. */
export async function readUnlockMode(): Promise<void> {
  const stored = await personalKv.get(KEY);
  const mode = stored !== null && MODES.includes(stored) ? (stored as ArchiveUnlockMode) : 'none';
  useArchiveLock.setState({ mode });
}

/** The choice holds at once; a device that does not keep it asks for nothing after the next start. */
export async function chooseUnlockMode(mode: ArchiveUnlockMode): Promise<void> {
  useArchiveLock.setState({ mode, isPassed: true });
  await personalKv
    .set(KEY, mode)
    .catch((error: unknown) => console.warn('[life-archive-unlock] 保存失败', error));
}

/** What is open or locked now stays so for as long as the person is there. */
export const forgetUnlockMode = (): Promise<void> =>
  personalKv.remove(KEY).catch((error: unknown) => console.warn('[life-archive-unlock] 保存失败', error));

export const passArchiveLock = () => useArchiveLock.setState({ isPassed: true });

AppState.addEventListener('change', (state) => {
  if (state === 'background') useArchiveLock.setState({ isPassed: false });
});
onPersonChange(() => useArchiveLock.setState({ mode: undefined, isPassed: false }));
