import { requireOptionalNativeModule } from 'expo';

/** A crash below the script layer, kept by the ring's native module until someone collects it. */
export interface NativeCrashLog {
  message: string;
  stack?: string;
  /** Milliseconds since the epoch. */
  occurredAt: number;
}

interface CrashKeeper {
  consumeNativeCrashLogs?(): Promise<unknown>;
}

/** Collects the kept logs, which the module then forgets. Without the module there are none. */
export async function consumeNativeCrashLogs(): Promise<NativeCrashLog[]> {
  try {
    const logs = await requireOptionalNativeModule<CrashKeeper>('ChipletRing')?.consumeNativeCrashLogs?.();
    return Array.isArray(logs) ? logs : [];
  } catch {
    // A ring that cannot answer must not hold up the other reports.
    return [];
  }
}
