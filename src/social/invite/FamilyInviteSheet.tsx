/*
 * Shows the family invitation as a card with a QR code and offers ways to pass it on. Two codes
 * meet here: the one from the invitation resource goes into the QR code, while the code prop is
 * printed on the card and worked into the message. Saving takes a picture of the card, whereas
 * copying, the messengers and the in-app row use the message text. The save button on the card and
 * the save channel run the same write, so they share its busy state and its alerts.
 */
import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useEffect, useRef, useState, type ComponentProps } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { saveViewToAlbum } from '@/core/images/saveViewToAlbum';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { copyShareText } from '@/core/sharing/shareText';
import { openSystemShare } from '@/core/sharing/systemShare';
import { PAINT } from '@/core/theme/paints';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { InAppShareRow } from '../sharing/InAppShareRow';

import { buildInviteMessage, FAMILY_INVITATION, familyInviteQr } from './familyInvite';

/**
 * The icon is limited to the names of the FontAwesome set, since these glyphs are drawn with that
 * component and not with the app's own Icon.
 */
type Channel = { label: string; icon: ComponentProps<typeof FontAwesome>['name']; color: string };

/**
 * Shared by the table below and by handleShare, which recognises a channel by comparing labels.
 * The comparison works on the untranslated text, so it holds in whichever language is shown.
 */
const SAVE = zh('保存本地');
const COPY = zh('复制链接');

/**
 * Labels serve as React keys as well and must differ. An entry whose label is neither SAVE nor
 * COPY goes to the system share dialog, so adding a messenger needs no more than a line here.
 */
const CHANNELS: readonly Channel[] = [
  { label: SAVE, icon: 'download', color: PAINT.violet },
  { label: COPY, icon: 'link', color: PAINT.malachite },
  { label: zh('微信好友'), icon: 'wechat', color: PAINT.clover },
  { label: zh('QQ好友'), icon: 'qq', color: PAINT.cyan },
  { label: zh('钉钉好友'), icon: 'paper-plane', color: PAINT.azure },
];

const SAVED_MS = 2000;

type FamilyInviteSheetProps = {
  open: boolean;
  /** The user's blessing, once it is known. */
  code?: string;
  /**
   * Called by the sheet itself and also when the in-app row reports that it is done.
   */
  onClose: () => void;
};

/** The invitation as a card, and the ways to pass it on. */
export function FamilyInviteSheet({ open, code, onClose }: FamilyInviteSheetProps) {
  const { t } = useSettings();
  // Enabled by open, so the invitation is not requested for a sheet that stays closed.
  const invitation = useResource(FAMILY_INVITATION, { enabled: open });
  // Marks what ends up in the picture. The save button is a sibling laid over this view, not a
  // child, and so stays out of the image. The view is drawn with collapsable={false} because React
  // Native may otherwise flatten it away, leaving no native view to capture.
  const card = useRef<ViewInstance>(null);
  const [isSaved, setIsSaved] = useState(false);
  // Turns the tick back into the download icon after two seconds. The cleanup stops the timer if
  // the sheet is unmounted before that.
  useEffect(() => {
    if (!isSaved) return;
    const expiry = setTimeout(() => setIsSaved(false), SAVED_MS);
    return () => clearTimeout(expiry);
  }, [isSaved]);

  const save = useWrite(
    async () => {
      // While the invitation is loading or after it failed, the card has no QR code, and a picture
      // of it would be useless to the family.
      if (!invitation.data) return showAlert(t('保存失败'), t('请检查网络后重试'));
      // Two kinds of failure part here: a falsy result leads to the hint about album access, while
      // a thrown error goes to onFailure. The assertion on the ref relies on the card being
      // mounted, as saving is started from controls in the same sheet.
      if (!(await saveViewToAlbum(card.current!, 'chenglan-family')))
        return tellToAllow(t('保存失败'), t('请先在系统设置中允许访问相册'));
      // Reached only after the picture was stored, so the tick is not shown for an attempt that
      // ended in an alert above.
      setIsSaved(true);
      showAlert(t('保存成功'), t('邀请卡片已保存到相册'));
    },
    { onFailure: () => showAlert(t('保存失败'), t('请检查相册权限后重试')) },
  );
  // Built anew on each render, so a code that arrives while the sheet is open finds its way into
  // the message. Until then it is built with code undefined.
  const message = buildInviteMessage(t, code);
  // Receives the label before translation; passing t(label) would break both comparisons and send
  // saving and copying to the system share dialog.
  const handleShare = async (label: string) => {
    if (label === SAVE) return save.run();
    // What becomes of it is the messenger's to tell.
    if (label !== COPY) return void openSystemShare({ message }).catch(() => {});
    // The awaited result decides which alert follows, so success is not claimed before the copy
    // has finished.
    if (await copyShareText(message)) showAlert(t('复制成功'), t('邀请文案已复制到剪贴板'));
    else showAlert(t('复制失败'), t('请手动复制'));
  };

  return (
    <Sheet open={open} title={t('分享给好友')} onClose={onClose}>
      <PaletteScope light={{}}>
        <View>
          <View ref={card} collapsable={false} style={styles.card}>
            <Text size="title" weight="700" style={styles.centred}>
              {t('家庭健康管理')}
            </Text>
            <Text size="body" tone="sub" style={styles.centred}>
              {t('保障全家健康')}
            </Text>
            <Text size="note" tone="primaryDeep" style={styles.motto}>
              {t('全家互相督促，让关爱不遗漏')}
            </Text>
            <Loaded resource={invitation}>
              {(opened) => (
                <View accessible role="img" aria-label={t('分享二维码邀请')} style={styles.paper}>
                  <QRCode
                    value={familyInviteQr(opened.code)}
                    size={150}
                    color={PAINT.dusk}
                    backgroundColor={WHITE}
                  />
                </View>
              )}
            </Loaded>
            {!!code && (
              <>
                <Text size="note" tone="sub">
                  {t('我的祝福语邀请码')}
                </Text>
                <Text size="title" weight="700" tone="primaryDeep" style={styles.code}>
                  {code}
                </Text>
              </>
            )}
            <Text size="note" tone="sub" style={styles.centred}>
              {t('家人用澄岚APP扫描上方二维码即可加入家庭档案')}
            </Text>
          </View>
          <Touch aria-busy={save.isBusy} hitSlop={8} onPress={() => void save.run()} style={styles.save}>
            <Icon name={isSaved ? 'checkmark' : 'download-outline'} size={14} tone="primaryDeep" />
            <Text size="note" weight="600" tone="primaryDeep">
              {isSaved ? t('已保存') : save.isBusy ? t('保存中') : t('保存')}
            </Text>
          </Touch>
        </View>
      </PaletteScope>
      <Text role="heading" size="body" weight="600">
        {t('选择分享方式')}
      </Text>
      <View style={styles.channels}>
        {CHANNELS.map(({ label, icon, color }) => (
          <Touch
            key={label}
            aria-label={t(label)}
            onPress={() => void handleShare(label)}
            style={styles.channel}
          >
            <View style={[styles.disc, { backgroundColor: hexToRgba(color, 0.12) }]}>
              <FontAwesome name={icon} size={20} color={color} />
            </View>
            <Text size="mark" tone="sub" style={styles.centred}>
              {t(label)}
            </Text>
          </Touch>
        ))}
      </View>
      <Text role="heading" size="body" weight="600">
        {t('发给澄岚同修')}
      </Text>
      <InAppShareRow message={message} onDone={onClose} />
    </Sheet>
  );
}

/**
 * The save button is positioned absolutely against the view that wraps the card, in its top end
 * corner. flex: 1 on a channel gives the five of them equal widths, however long their labels are.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  card: {
    alignItems: 'center',
    gap: 6,
    padding: 20,
    // Below the button that saves it.
    paddingTop: 48,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: T.border,
    backgroundColor: T.bg,
  },
  motto: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    textAlign: 'center',
    backgroundColor: T.glass,
  },
  paper: { marginVertical: 10, padding: 14, borderRadius: 18, backgroundColor: WHITE },
  code: { letterSpacing: 4 },
  save: {
    position: 'absolute',
    top: 12,
    end: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: T.card,
  },
  channels: { flexDirection: 'row', paddingVertical: 4 },
  channel: { flex: 1, alignItems: 'center', gap: 6 },
  disc: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
});
