import { Linking } from 'react-native';

import { openApp } from '@/core/navigation/openApp';
import { tg } from '@/i18n/translate';

import { arrangeScene, remindTonight } from '../connectors/localActions';

import { confirmTask, createTask, finishTask } from './appAutomation';
import { findCapability } from './automationApps';
import { buildLinks } from './automationLinks';

type AutomationRun = {
  appKey: string;
  capabilityKey: string;
  keyword?: string;
  /** The user agrees to what the service would hold back. */
  confirm?: boolean;
};

type AutomationOutcome = {
  ok: boolean;
  /** Absent when there is no such capability. */
  taskId?: string | number;
  /** The link that was opened, or an empty text. */
  opened?: string;
  message: string;
};

/** What the app does itself. */
const ON_DEVICE = new Map([
  ['reminder.write', remindTonight],
  ['home.scene', arrangeScene],
]);

/** Does one thing in another app: the service allows it and keeps how it ended. */
export async function runAutomation(
  token: string,
  { appKey, capabilityKey, keyword: typed = '', confirm = false }: AutomationRun,
): Promise<AutomationOutcome> {
  const keyword = typed.trim();
  if (!findCapability(appKey, capabilityKey)) return { ok: false, message: tg('未知能力') };

  const task = await createTask(token, {
    app_key: appKey,
    capability_key: capabilityKey,
    intent: { keyword },
  });
  const taskId = task.id;
  if (task.need_confirm) {
    if (!confirm) {
      return { ok: false, taskId, message: task.preview?.hint || tg('该操作需要你二次确认后才执行') };
    }
    await confirmTask(token, taskId);
  }

  // What has happened on the device stays so, whether or not the service hears of it.
  const finish = (end: Parameters<typeof finishTask>[2]) => finishTask(token, taskId, end).catch(() => {});
  try {
    const onDevice = ON_DEVICE.get(capabilityKey);
    if (onDevice) {
      const message = await onDevice(keyword);
      await finish({ status: 'success', result: { opened: '', keyword, at: new Date().toISOString() } });
      return { ok: true, taskId, opened: '', message };
    }
    const opened = await open(buildLinks(appKey, capabilityKey, keyword));
    await finish({ status: 'success', result: { opened, keyword, at: new Date().toISOString() } });
    return { ok: true, taskId, opened, message: tg('已跳转目标应用') };
  } catch (error) {
    await finish({ status: 'failed', error: (error instanceof Error && error.message) || String(error) });
    const reason = ON_DEVICE.has(capabilityKey) && error instanceof Error && error.message;
    return { ok: false, taskId, message: reason || tg('打开目标应用失败') };
  }
}

/** Opens the app, else its page, and tells which. */
async function open({ app, web }: ReturnType<typeof buildLinks>): Promise<string> {
  if (app && (await openApp(app))) return app;
  if (web) await Linking.openURL(web);
  return web;
}
