import { clearRingAddress, getSavedRingAddress, normalizeMac, saveRingAddress } from './ringAddress';
import { RingApi } from './ringApi';
import { disconnectRing } from './ringLink';
import { discoverByScan } from './discoverByScan';

import { pause } from '@/core/requests/pause';

interface Reconnection {
  /** As the account's device record has it. Without one, the ring that was linked last is meant. */
  address?: string | null;
  /**
   * Whether a ring will do that is not known yet. Only where somebody has asked for a connection: all that is read
   * from it goes into their records, and it may be on a stranger's finger.
   */
  acceptsNew?: boolean;
  scanTimeoutMs?: number;
  /** Hears the address of the ring that was connected. */
  onDiscovered?: (mac: string) => void;
}

let underWay: Promise<boolean> | undefined;

/** Gets the ring's link back and tells whether there is one. Who asks meanwhile gets the same answer. */
export const reconnectRing = (options: Reconnection = {}): Promise<boolean> =>
  (underWay ??= reconnect(options)
    .catch(orElse(false, '重连过程异常，按回连失败处理'))
    .finally(() => {
      underWay = undefined;
    }));

/** The rings that were connected in this run: they need no scan. */
const reached = new Set<string>();

/** Nothing more is read from a ring that its user has given up, nor from one of the account before. */
export async function forgetRing(): Promise<void> {
  await underWay;
  reached.clear();
  await Promise.all([clearRingAddress(), disconnectRing()]);
}

async function reconnect(options: Reconnection): Promise<boolean> {
  const { acceptsNew = false, scanTimeoutMs: scanMs = 10_000, onDiscovered } = options;
  if (!RingApi.isRingSupported()) return failed('当前环境不支持戒指蓝牙');
  if (await RingApi.isConnected().catch(orElse(false, 'isConnected 查询异常，按未连接继续'))) return true;
  const isAllowed = await RingApi.hasPermissions().catch(orElse(true, 'hasPermissions 查询异常，继续尝试'));
  if (!isAllowed) return failed('蓝牙权限未授予');
  const known = normalizeMac(options.address) ?? (await getSavedRingAddress());
  if (!known && !acceptsNew) return failed('没有已知的戒指地址');

  const reach = async (mac: string) => {
    if (!(await connect(mac))) return false;
    reached.add(mac);
    void saveRingAddress(mac);
    onDiscovered?.(mac);
    return true;
  };

  if (known && reached.has(known)) {
    if (await reach(known)) return true;
    reached.delete(known);
    note('直连失败，降级到扫描');
  }
  const found = await discoverByScan({ known, acceptsNew, scanMs });
  if (known && found && found !== known) {
    note(`扫描到的地址 ${found} 与已知 ${known} 不符（戒指可能换过），按新地址连接`);
  }
  if (found && (await reach(found))) return true;
  if (!known) return failed(found ? '扫描后连接失败' : `扫描 ${scanMs}ms 未发现戒指，且无已知地址可直连`);
  if (found === known) return failed('扫描后连接失败');
  note(
    found ? `扫描到的地址连接失败，改用已知地址 ${known} 再试` : `扫描 ${scanMs}ms 无结果，兜底直连 ${known}`,
  );
  return (await reach(known)) || failed('兜底直连也失败（戒指可能不在范围内或未佩戴）');
}

/** A ring that answers late is not asked again, nor one that this phone cannot reach at all. */
const PATIENCE_MS = 8000;
const HOPELESS = /ERR_BLUETOOTH_OFF|ERR_RING_PERMISSION/;

async function connect(mac: string): Promise<boolean> {
  const startedAt = Date.now();
  try {
    await RingApi.connect(mac);
    return true;
  } catch (error) {
    if (HOPELESS.test(String(error)) || Date.now() - startedAt > PATIENCE_MS) {
      return orElse(false, `连接 ${mac} 失败`)(error);
    }
  }
  await RingApi.disconnect().catch(() => {});
  await pause(600);
  return RingApi.connect(mac).then(() => true, orElse(false, `连接 ${mac} 失败`));
}

const note = (text: string, ...details: unknown[]) => console.debug(`[ringReconnect] ${text}`, ...details);

const orElse =
  <Value>(value: Value, text: string) =>
  (error: unknown) => {
    note(text, error);
    return value;
  };

function failed(reason: string): false {
  note(`回连失败：${reason}`);
  return false;
}
