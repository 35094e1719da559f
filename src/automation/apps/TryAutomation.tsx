import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';

import { activeGrantOf, type AutomationGrant } from './appAutomation';
import { useOpenKinds } from '../useOpenKinds';
import { AUTOMATION_APPS, type AutomationApp, type AutomationCapability } from './automationApps';
import { runAutomation } from './runAutomation';
import { useAutomationWrite } from './useAutomationWrite';

const TO_TRY = ['shopping.search', 'music.play', 'video.follow'];

/** Where the user sees at once what a grant does. */
export function TryAutomation({ grants }: { grants: readonly AutomationGrant[] }) {
  const { t } = useSettings();
  const isOpen = useOpenKinds();
  const [keyword, setKeyword] = useState('');
  return (
    <Pane>
      <Text role="heading" size="heading" weight="700">
        {t('试一试')}
      </Text>
      <TextBox
        value={keyword}
        onChangeText={setKeyword}
        placeholder={t('关键词，如：安神香 / 五音疗疾 / 八段锦')}
      />
      <View style={styles.choices}>
        {AUTOMATION_APPS.filter(({ key }) => isOpen(key)).flatMap((app) =>
          app.capabilities
            .filter(({ key }) => TO_TRY.includes(key))
            .map((capability) => (
              <TryButton
                key={capability.key}
                app={app}
                capability={capability}
                keyword={keyword}
                isGranted={!!activeGrantOf(grants, { app: app.key, capability: capability.key })}
              />
            )),
        )}
      </View>
    </Pane>
  );
}

type TryButtonProps = {
  app: AutomationApp;
  capability: AutomationCapability;
  keyword: string;
  isGranted: boolean;
};

function TryButton({ app, capability, keyword, isGranted }: TryButtonProps) {
  const { t, palette } = useSettings();
  const token = useAuth().session?.access_token;
  const { key, label, risk } = capability;

  const mayGoOn = () =>
    new Promise<boolean>((resolve) =>
      showAlert(
        t('需要你确认'),
        tpl(
          t,
          '即将使用「{app}」执行「{label}」。澄岚只负责跳转与填关键词，付款等敏感操作由你自己完成。是否继续？',
          { app: t(app.name), label: t(label) },
        ),
        [
          { text: t('取消'), style: 'cancel', onPress: () => resolve(false) },
          { text: t('继续'), onPress: () => resolve(true) },
        ],
      ),
    );
  const doRun = async (session: string, confirm: boolean): Promise<void> => {
    const run = { appKey: app.key, capabilityKey: key, keyword, confirm };
    const { ok, taskId, message } = await runAutomation(session, run);
    if (ok || !taskId || confirm) showAlert(t(ok ? '已执行' : '执行失败'), message);
    else if (await mayGoOn()) await doRun(session, true);
  };
  const { run: tryRun, isBusy } = useAutomationWrite(doRun, '执行失败');

  const name = isGranted ? t(label) : tpl(t, '{label}（未授权）', { label: t(label) });
  const look = isGranted
    ? { borderColor: palette.primary, backgroundColor: palette.primaryLight }
    : { borderColor: palette.dim };
  return (
    <Touch
      aria-label={t(name)}
      aria-busy={isBusy}
      disabled={!isGranted || isBusy}
      onPress={() => token && tryRun(token, risk !== 'high')}
      style={[styles.choice, look]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={palette.primary} />
      ) : (
        <Text size="body" weight="600" tone={isGranted ? 'primaryDeep' : 'text'}>
          {t(name)}
        </Text>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  choice: {
    minWidth: 96,
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
  },
});
