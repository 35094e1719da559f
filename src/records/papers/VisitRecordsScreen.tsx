import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { IconButton } from '@/core/screen/IconButton';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { HeaderLine, PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useResponsive } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { labelled } from '@/i18n/joined';

import { removeVisit, VISIT_RECORDS, type VisitRecord } from './papersApi';
import { VisitSheet } from './VisitSheet';

/** The log of the user's visits to doctors. */
export function VisitRecordsScreen() {
  const { t } = useSettings();
  const { gutter } = useResponsive();
  const visits = useResource(VISIT_RECORDS);
  /** The visit in the form; one without an id is new. */
  const [written, setWritten] = useState<Partial<VisitRecord>>();
  const remove = useWrite(removeVisit, {
    stale: [VISIT_RECORDS],
    otherwise: zh('删除失败'),
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });

  const handleAdd = () => setWritten({});
  const handleEdit = (visit: VisitRecord) => setWritten(visit);
  const handleDelete = ({ id, visitDate, hospital }: VisitRecord) =>
    showAlert(
      t('删除记录'),
      tpl(t, '确定删除 {date} {hospital} 的就诊记录吗？', { date: visitDate, hospital }),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('删除'), style: 'destructive', onPress: () => void remove.run(id) },
      ],
    );

  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader title={t('看病记录')} />
      <HeaderLine>{t('每一次就诊都有迹可循')}</HeaderLine>
      <PagedList
        list={visits}
        empty={<Notice icon="medkit-outline" title={t('还没有就诊记录，点击下方按钮添加')} />}
        keyExtractor={({ id }) => id}
        contentContainerStyle={{ paddingHorizontal: gutter + 18, paddingBottom: 20 }}
        // What was added comes first, and is to be seen.
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => (
          <VisitCard visit={item} onEdit={() => handleEdit(item)} onDelete={() => handleDelete(item)} />
        )}
      />
      <FootBar>
        <FootShare>
          <Button icon="add" label={t('新增就诊记录')} onPress={handleAdd} />
        </FootShare>
      </FootBar>
      <VisitSheet visit={written} onClose={() => setWritten(undefined)} />
    </Screen>
  );
}

type VisitCardProps = { visit: VisitRecord; onEdit: () => void; onDelete: () => void };

function VisitCard({ visit, onEdit, onDelete }: VisitCardProps) {
  const { palette, t } = useSettings();
  const { visitDate, hospital, department, diagnosis, advice, cost } = visit;
  const notes = [
    { label: t('诊断'), text: diagnosis },
    { label: t('医嘱'), text: advice },
  ];
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Touch onPress={onEdit} style={styles.visit}>
        <Text size="body" weight="700" tone="primaryDeep" style={styles.date}>
          {visitDate}
        </Text>
        <Text weight="600">{department ? `${hospital} · ${department}` : hospital}</Text>
        {notes.map(
          ({ label, text }) =>
            !!text && (
              <Text key={label} size="body" tone="sub" numberOfLines={2}>
                {labelled(t, label, text)}
              </Text>
            ),
        )}
        {!!cost && (
          <Text size="note" tone="sub">
            {labelled(t, t('费用'), cost)}
          </Text>
        )}
      </Touch>
      <View style={styles.bin}>
        <IconButton
          icon="trash-outline"
          tone="danger"
          label={`${t('删除')} ${visitDate} ${hospital}`}
          onPress={onDelete}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 12, borderRadius: 20, borderWidth: 1 },
  visit: { gap: 5, padding: 16 },
  date: { marginEnd: 40 },
  bin: { position: 'absolute', top: 10, end: 14 },
});
