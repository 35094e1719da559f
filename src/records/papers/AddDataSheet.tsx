import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { LocalFile } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { chooseDocument, choosePicture, photographPaper } from './choosePaper';
import { uploadAttachment } from './papersApi';

type AddDataEntry = {
  icon: IconName;
  title: string;
  subtitle: string;
  /** Lets the user choose what is to be kept. */
  choose?: () => Promise<LocalFile | undefined>;
  /** Nothing is there yet but the announcement. */
  isSoon?: boolean;
};

const ADD_DATA_ENTRIES: readonly AddDataEntry[] = zh([
  { icon: 'camera-outline', title: '拍照上传', subtitle: '拍摄就医资料上传', choose: photographPaper },
  { icon: 'image-outline', title: '上传图片', subtitle: '就医资料图片上传', choose: choosePicture },
  {
    icon: 'document-text-outline',
    title: '文档上传',
    subtitle: '支持 PDF / Word 文档',
    choose: chooseDocument,
  },
  { icon: 'watch-outline', title: '绑定设备', subtitle: '戒指和体脂秤' },
  { icon: 'sync-outline', title: '支付宝同步', subtitle: '同步支付宝就医数据', isSoon: true },
  { icon: 'link-outline', title: '机构数据同步', subtitle: '导入医疗机构数据', isSoon: true },
]);

type AddDataSheetProps = {
  visible: boolean;
  onClose: () => void;
  /** Another file lies in the record folder. */
  onUploaded?: (fileName: string) => void;
};

/** The ways in which something can come into the archive. An upload goes on when the sheet is closed meanwhile. */
export function AddDataSheet({ visible, onClose, onUploaded }: AddDataSheetProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const upload = useWrite(
    async (file: LocalFile) => {
      await uploadAttachment(file);
      onClose();
      showAlert(t('上传成功'), tpl(t, '「{name}」已存入病历夹', { name: file.name }), [
        { text: t('知道了') },
      ]);
      onUploaded?.(file.name);
    },
    { otherwise: zh('请稍后重试'), onFailure: (reason) => showAlert(t('上传失败'), t(reason)) },
  );

  const handlePress = async ({ title, choose, isSoon }: AddDataEntry) => {
    if (isSoon) {
      return showAlert(t('即将开放'), tpl(t, '「{name}」功能正在接入中，敬请期待', { name: t(title) }));
    }
    if (!choose) {
      onClose();
      return router.push('/life-archive-devices');
    }
    // A camera or an album that does not open says so itself.
    const file = await choose().catch(() => undefined);
    if (file) await upload.run(file);
  };

  return (
    <Sheet open={visible} title={t('添加数据')} onClose={onClose}>
      <Text size="detail" tone="sub">
        {t('选择以下一种方式，快速丰富档案数据，健康数据、就医资料统一管理，获得专属个性化建议。')}
      </Text>
      <View style={styles.entries}>
        {ADD_DATA_ENTRIES.map((entry) => (
          <Touch
            key={entry.title}
            disabled={upload.isBusy}
            onPress={() => void handlePress(entry)}
            style={[styles.entry, { backgroundColor: palette.bg, borderColor: palette.border }]}
          >
            <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
              <Icon name={entry.icon} size={22} tone="primaryDeep" />
            </View>
            <Text weight="700">{t(entry.title)}</Text>
            <Text size="note" tone="sub">
              {t(entry.subtitle)}
            </Text>
            {entry.isSoon && (
              <View style={[styles.soon, { backgroundColor: palette.primaryLight }]}>
                <Text size="mark" weight="600" tone="primaryDeep">
                  {t('即将开放')}
                </Text>
              </View>
            )}
          </Touch>
        ))}
        {upload.isBusy && (
          <View style={[styles.mask, { backgroundColor: hexToRgba(palette.card, 0.88) }]}>
            <ActivityIndicator size="large" color={palette.primary} />
            <Announced size="body" weight="600">
              {t('正在上传，请稍候…')}
            </Announced>
          </View>
        )}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  entries: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 4 },
  entry: { flexBasis: '45%', flexGrow: 1, gap: 3, padding: 14, borderRadius: 20, borderWidth: 1 },
  tile: {
    width: 44,
    height: 44,
    marginBottom: 7,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  soon: {
    position: 'absolute',
    top: 12,
    end: 12,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  mask: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
