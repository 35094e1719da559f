import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { isWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { convertToLocalTimeStr } from '@/core/requests/localTime';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { HeaderLine, PageHeader } from '@/core/screen/PageHeader';
import { PictureView } from '@/core/screen/PictureView';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useResponsive } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';
import { sizeInUnits } from '@/i18n/units';
import { zh } from '@/i18n/zh';

import { AddDataSheet } from './AddDataSheet';
import { fileIcon } from './fileKind';
import { ATTACHMENTS, removeAttachment, type ArchiveAttachment } from './papersApi';

/** The user's medical papers. */
export function RecordFolderScreen() {
  const { t } = useSettings();
  const { gutter } = useResponsive();
  const papers = useResource(ATTACHMENTS);
  const [isAdding, setIsAdding] = useState(false);
  const remove = useWrite(removeAttachment, {
    stale: [ATTACHMENTS],
    otherwise: zh('删除失败'),
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });

  const handleOpen = ({ url }: ArchiveAttachment) => {
    const tell = () => showAlert(t('提示'), t('无法打开该文件'));
    if (!url) showAlert(t('提示'), t('文件链接已过期，请重新进入页面刷新'));
    else if (isWebAddress(url)) Linking.openURL(url).catch(tell);
    else tell();
  };
  const handleDelete = ({ id, fileName }: ArchiveAttachment) =>
    showAlert(t('删除资料'), tpl(t, '确定删除「{name}」吗？', { name: fileName }), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void remove.run(id) },
    ]);

  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader title={t('病历夹')} />
      <HeaderLine>{t('检查报告、处方、病历等就医资料统一存放')}</HeaderLine>
      <PagedList
        list={papers}
        empty={<Notice icon="folder-open-outline" title={t('还没有资料，点击下方按钮添加')} />}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={{ paddingHorizontal: gutter + 18, paddingBottom: 20 }}
        // What was added comes first, and is to be seen.
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => (
          <PaperRow paper={item} onOpen={() => handleOpen(item)} onDelete={() => handleDelete(item)} />
        )}
      />
      <FootBar>
        <FootShare>
          <Button icon="add" label={t('添加资料')} onPress={() => setIsAdding(true)} />
        </FootShare>
      </FootBar>
      <AddDataSheet
        visible={isAdding}
        onClose={() => setIsAdding(false)}
        onUploaded={() => void papers.reload()}
      />
    </Screen>
  );
}

type PaperRowProps = { paper: ArchiveAttachment; onOpen: () => void; onDelete: () => void };

function PaperRow({ paper, onOpen, onDelete }: PaperRowProps) {
  const { palette, t, resolvedLanguage } = useSettings();
  const { fileName, fileType, url, createdAt = '', sizeBytes } = paper;
  const { icon, color } = fileIcon(fileType);
  const facts = [convertToLocalTimeStr(createdAt).slice(0, 10), sizeInUnits(sizeBytes, resolvedLanguage)];
  return (
    <View style={[styles.row, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Touch onPress={onOpen} style={styles.paper}>
        <View style={[styles.tile, { backgroundColor: `${color}1A` }]}>
          <Icon name={icon} size={22} color={color} />
          {fileType === 'image' && !!url && (
            <PictureView
              source={{ uri: url }}
              cachePolicy="memory"
              contentFit="cover"
              transition={150}
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
        <View style={styles.words}>
          <Text weight="600" numberOfLines={1}>
            {fileName}
          </Text>
          <Text size="note" tone="sub">
            {facts.filter(Boolean).join(' · ')}
          </Text>
        </View>
      </Touch>
      <IconButton icon="trash-outline" tone="danger" label={`${t('删除')} ${fileName}`} onPress={onDelete} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 12,
    paddingEnd: 14,
    borderRadius: 20,
    borderWidth: 1,
  },
  paper: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  tile: {
    width: 52,
    height: 52,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 3 },
});
