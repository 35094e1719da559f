import { EFFECTIVE_VERSION_NAME } from '@/core/config/variant';
import { connectedDevices, useDevices } from '@/core/devices/deviceRecords';
import { isRingDevice } from '@/core/devices/ringDevices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { skinOf } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { useVitalAlert } from '@/ring/alerts/vitalAlerts';
import { useRingConnection } from '@/ring/link/ringLink';

import { AI_STYLE_OPTIONS } from '../assistant/aiStyles';
import { APP_FORMS } from '../display/appForms';
import { FONT_SIZE_OPTIONS } from '../display/displayOptions';
import { labelOf } from '../parts/options';
import { useRealName } from '../realname/realNameApi';

/** How things stand, in a few words each. What has not been learnt yet stays unsaid. */
export function useMenuValues() {
  const { prefs, appMode, t } = useSettings();
  const { data: realName } = useRealName();
  const { data: devices } = useDevices();
  const isRingLinked = useRingConnection() === 'connected';
  const alerts = useVitalAlert();

  const connected = connectedDevices(devices ?? [], isRingLinked);
  const battery = connected.find(isRingDevice)?.battery;
  const deviceCount = devices?.length
    ? tpl(t, '{n} 台已连接', { n: connected.length })
    : devices && t('暂无设备');
  const deviceLine = battery === undefined ? deviceCount : tpl(t, '戒指电量 {n}%', { n: battery });
  const alertLine = alerts.unreadCount ? tpl(t, '{n} 条未读预警', { n: alerts.unreadCount }) : t('已开启');
  return {
    realName: realName && t(realName.verified ? '格式已核对' : '未认证'),
    devices: deviceLine,
    alerts: alerts.enabled ? alertLine : t('已关闭'),
    appForm: t((APP_FORMS[appMode] ?? APP_FORMS.standard).title),
    general: t(prefs.elderMode ? '长辈模式' : labelOf(FONT_SIZE_OPTIONS, prefs.fontSize)),
    skin: t(skinOf(prefs.skin).name),
    aiStyle: t(labelOf(AI_STYLE_OPTIONS, prefs.aiStyle)),
    version: `v${EFFECTIVE_VERSION_NAME}`,
  };
}

export type MenuValues = ReturnType<typeof useMenuValues>;
