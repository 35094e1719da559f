import { setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { Icon, type IconName } from '@/core/screen/Icon';
import { REACH } from '@/core/theme/responsive';
import { clockOf } from '@/almanac/calendarDays';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { GhostBtn } from '@/store/kit/buttons';
import { Card } from '@/store/kit/Card';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';
import { ConsoleSheet } from '@/store/kit/ConsoleSheet';

import type { ReportShareResult } from './reportPublishing';
import type { Share } from './useSharing';

type ShareSheetProps = { visible: boolean; share: Share | null; onRetry: () => void; onClose: () => void };

const NO_INSTALL = '手机浏览器直接打开，无需安装';

/** The customer takes the report away on their own phone. */
export function ReportShareSheet({ visible, share, onRetry, onClose }: ShareSheetProps) {
  const subtitle = [share?.publication.customer, NO_INSTALL].filter(Boolean).join(' · ');
  return (
    <ConsoleSheet visible={visible} title="扫码带走报告" subtitle={subtitle} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        {share?.result ? (
          <Code result={share.result} onClose={onClose} />
        ) : share?.error ? (
          <Failure text={share.error} onRetry={onRetry} />
        ) : (
          <View style={styles.wait}>
            <ActivityIndicator size="large" color={MK.purple} />
            <ConsoleText tone="sub">正在生成分享链接…</ConsoleText>
          </View>
        )}
      </ScrollView>
    </ConsoleSheet>
  );
}

const Failure = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <View style={styles.wait}>
    <Icon name="cloud-offline-outline" size={40} color={MK.red} />
    <ConsoleText size="heading" weight="700">
      链接生成失败
    </ConsoleText>
    <ConsoleNews size="body" tone="sub" style={styles.centred}>
      {text}
    </ConsoleNews>
    <GhostBtn icon="refresh" label="重试" onPress={onRetry} />
  </View>
);

function Code({ result, onClose }: { result: ReportShareResult; onClose: () => void }) {
  const { url, expireAt, storeLinked } = result;
  return (
    <>
      <View accessible role="img" aria-label="报告二维码" style={styles.paper}>
        <QRCode value={url} size={212 * REACH} ecl="M" color={PAINT.coal} backgroundColor={WHITE} />
      </View>
      <ConsoleText weight="600" style={styles.centred}>
        请客户用「澄岚 APP」或微信「扫一扫」，也可用手机相机对准二维码
      </ConsoleText>
      <ConsoleText size="detail" tone="sub" style={styles.centred}>
        用澄岚 APP 扫开后可「保存至生命档案」，微信与相机只能查看
      </ConsoleText>
      <View style={styles.link}>
        <Card>
          <ConsoleText size="note" tone="dim">
            报告链接
          </ConsoleText>
          <ConsoleText size="body" numberOfLines={2}>
            {url}
          </ConsoleText>
        </Card>
      </View>
      <Fact icon="time-outline" text={`${expiryOf(expireAt)}，过期后链接自动失效`} />
      {storeLinked && <Fact icon="cloud-done-outline" tone="green" text={storeLine(result)} />}
      {storeLinked === false && (
        <Fact icon="cloud-offline-outline" text="这台镜子未绑定门店，报告仅在手机上可看" />
      )}
      <View style={styles.buttons}>
        <CopyButton url={url} />
        <GhostBtn label="完成" onPress={onClose} style={styles.half} />
      </View>
    </>
  );
}

const storeLine = ({ storeName }: ReportShareResult) =>
  storeName ? `已同步到「${storeName}」后台` : '已同步到本店后台';

function expiryOf(expireAt: string): string {
  const end = new Date(expireAt);
  return `${end.getMonth() + 1} 月 ${end.getDate()} 日 ${clockOf(end)} 前有效`;
}

type FactProps = { icon: IconName; tone?: 'dim' | 'green'; text: string };

const Fact = ({ icon, tone = 'dim', text }: FactProps) => (
  <View style={styles.fact}>
    <Icon name={icon} size={15} color={MK[tone]} />
    <ConsoleText size="detail" tone={tone}>
      {text}
    </ConsoleText>
  </View>
);

const COPIED_MS = 1600;

function CopyButton({ url }: { url: string }) {
  const [isCopied, setIsCopied] = useState(false);
  useEffect(() => {
    if (!isCopied) return;
    const calm = setTimeout(() => setIsCopied(false), COPIED_MS);
    return () => clearTimeout(calm);
  }, [isCopied]);
  const copy = () =>
    setStringAsync(url).then(
      () => setIsCopied(true),
      () => {}, // The button keeps offering it.
    );
  return (
    <GhostBtn
      tone={isCopied ? 'gold' : 'mute'}
      icon={isCopied ? 'checkmark' : 'copy-outline'}
      label={isCopied ? '已复制' : '复制链接'}
      onPress={copy}
      style={styles.half}
    />
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: 12 * REACH,
    paddingHorizontal: 22 * REACH,
    paddingBottom: 30 * REACH,
  },
  wait: { alignItems: 'center', gap: 14 * REACH, paddingVertical: 60 * REACH },
  paper: { padding: 16 * REACH, borderRadius: 20 * REACH, backgroundColor: WHITE },
  centred: { textAlign: 'center' },
  link: { alignSelf: 'stretch' },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 * REACH },
  buttons: { flexDirection: 'row', gap: 12 * REACH, alignSelf: 'stretch', marginTop: 6 * REACH },
  half: { flex: 1 },
});
