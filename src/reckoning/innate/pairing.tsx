import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Plaque } from '@/core/screen/Plaque';
import { useSessionToken } from '@/core/session/useSessionToken';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { copyShareText, shareText } from '@/core/sharing/shareText';
import { trackSignal } from '@/core/telemetry/signals';
import { tpl } from '@/i18n/tpl';
import { PlanButton } from '@/reckoning/look/PlanButton';
import { createMatchLink } from '@/temperament/match/matchApi';

import { innateSnapshot, type InnateBirthChart } from './innateChart';

/** Invites a friend to compare their type with the user's. */
export function usePairing() {
  const { t } = useSettings();
  const token = useSessionToken();
  const [link, setLink] = useState('');
  const write = useWrite(
    async (reading: InnateBirthChart) => {
      const { code, title } = reading.innateConstitution;
      const created = await createMatchLink(innateSnapshot(reading));
      setLink(created);
      trackSignal('quick_feature', { feature: 'innate_share_match', code }, token);
      const invitation = tpl(
        t,
        '我在澄岚测出天生气质「{code}·{title}」，想看看我们的五行契合度吗？点开链接测一测：{link}',
        { code, title: t(title), link: created },
      );
      const isCopied = await copyShareText(invitation);
      showAlert(
        isCopied ? t('配对链接已复制') : t('分享失败'),
        isCopied
          ? t('发送给好友，TA 打开链接填写生辰即可测算你们的五行契合度')
          : t('配对链接已生成，但没能复制。可以用系统分享发给好友'),
        [
          { text: t('好的'), style: 'cancel' },
          { text: t('系统分享'), onPress: () => void shareText(invitation) },
        ],
      );
    },
    {
      otherwise: '网络异常，请稍后重试',
      onFailure: (reason) => showAlert(t('分享失败'), t(reason)),
    },
  );
  return { link, isPairing: write.isBusy, pair: write.run };
}

type PairingSectionProps = { link: string; isPairing: boolean; onPair: () => unknown };

export function PairingSection({ link, isPairing, onPair }: PairingSectionProps) {
  const { t, palette } = useSettings();
  const copy = async () => {
    if (await copyShareText(link)) showAlert(t('已复制'), t('配对链接已复制，发给好友即可'));
  };
  return (
    <Plaque title={t('配对 · 邀好友测契合度')} icon="people" tone="warning">
      <Text size="detail" tone="sub">
        {t('生成专属配对链接发给好友，TA 填写生辰即可测算你们的五行契合度')}
      </Text>
      <View style={styles.row}>
        <PlanButton
          kind="gold"
          testID="innate-match-btn"
          icon="link"
          label={isPairing ? t('生成配对链接…') : link ? t('重新生成并复制链接') : t('生成配对链接')}
          isBusy={isPairing}
          onPress={onPair}
        />
      </View>
      {!!link && (
        <Touch
          aria-label={t('复制配对链接')}
          onPress={copy}
          style={[styles.link, { backgroundColor: palette.primaryLight }]}
        >
          <Text size="detail" tone="primaryDeep" numberOfLines={1} style={styles.address}>
            {link}
          </Text>
          <Icon name="copy-outline" size={17} tone="primaryDeep" />
        </Touch>
      )}
    </Plaque>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  link: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  address: { flex: 1 },
});
