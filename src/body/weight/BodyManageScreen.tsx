import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { parseDate } from '@/almanac/calendarDays';
import { ArchiveTimeNav } from '@/core/chart/ArchiveTimeNav';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import { showAlert } from '@/core/dialogs/showAlert';
import { showToast } from '@/core/dialogs/toast';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { writtenByApp } from '@/core/navigation/writtenByApp';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useConsultProfiles } from '@/core/profiles/useConsultProfiles';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { PagedList } from '@/core/screen/lists/PagedList';
import { PageHeader } from '@/core/screen/PageHeader';
import { useShownDate, useToday } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { analysisRequest } from './analysisRequest';
import { BasicsSheet } from './BasicsSheet';
import { isChildBorn, MYSELF, type BodyRecord, shownDay } from './bodyRecord';
import { BODY_BASICS, BODY_RECORDS, bodyRecordsOf, removeBodyRecord } from './bodyRecordsApi';
import { LatestFigures } from './LatestFigures';
import { MemberSheet } from './MemberSheet';
import { RecordSheet } from './RecordSheet';
import { ScaleCard } from './ScaleCard';
import { WeightCurve } from './WeightCurve';

/** What the user and the family weigh, as written down and as the scale tells it. */
export function BodyManageScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [range, setRange] = useState<ArchiveRange>('day');
  const [date, setDate] = useShownDate();
  const [memberName, setMemberName] = useState<string>(MYSELF);
  const [sheet, setSheet] = useState<'member' | 'record' | 'basics' | null>(null);
  const records = useResource(bodyRecordsOf({ range, date, memberName }));
  const basics = useResource(BODY_BASICS);
  const { profiles } = useConsultProfiles();
  const isChild = isChildBorn(profiles.find(({ name }) => name === memberName)?.birthTime);
  const list = records.data ?? [];
  const ownHeight = memberName === MYSELF ? Number(basics.data?.height) : 0;
  const body = { isChild, height: ownHeight || list.find(({ height }) => height)?.height };
  const close = () => setSheet(null);
  // The period on the page may hold nothing, while there are records in others.
  const year = useResource(bodyRecordsOf({ range: 'year', date: parseDate(useToday()), memberName }));
  const handleAiAnalysis = () => {
    if (year.data && basics.data) {
      const message = writtenByApp(analysisRequest(year.data, basics.data, { memberName, isChild }));
      return router.push('/chat', { message, profile: memberName });
    }
    showToast({ kind: 'error', title: t('加载失败，请稍后重试') });
    void year.reload();
    void basics.reload();
  };

  const remove = useWrite(removeBodyRecord, {
    stale: [BODY_RECORDS],
    otherwise: zh('删除失败，请稍后重试'),
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  const handleDelete = (record: BodyRecord) => {
    const name = `${tpl(t, '体重 {w}kg', { w: record.weight })} · ${inReadersClock(record.time)}`;
    showAlert(t('删除记录'), tpl(t, '确定删除「{name}」吗？', { name }), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void remove.run(record) },
    ]);
  };

  return (
    <Screen scrollable>
      <PageHeader
        title={t('身材管理')}
        right={
          <Touch testID="member-picker-btn" onPress={() => setSheet('member')} style={styles.member}>
            <Icon name="person-outline" size={15} tone="primaryDeep" />
            <Text size="detail" weight="600" tone="primaryDeep" numberOfLines={1} style={styles.name}>
              {memberName === MYSELF ? t(MYSELF) : memberName}
            </Text>
            <Icon name="chevron-down" size={13} tone="primaryDeep" />
          </Touch>
        }
      />
      <PagedList
        // Another period begins at its top.
        maintainVisibleContentPosition={{ disabled: true }}
        list={records}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <RecordCard record={item} onRemove={() => handleDelete(item)} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <ArchiveTimeNav range={range} onRangeChange={setRange} date={date} onDateChange={setDate} />
            {list[0] && <LatestFigures record={list[0]} isChild={isChild} />}
            {/* They are the user's own: nobody shall write a child's height there. */}
            {memberName === MYSELF && (
              <View testID="edit-basic-info-btn" style={styles.link}>
                <TextLink label={t('编辑基础信息')} onPress={() => setSheet('basics')} />
              </View>
            )}
            <ScaleCard memberName={memberName} body={body} />
            <WeightCurve records={list} range={range} />
          </View>
        }
        empty={
          <Text tone="sub" style={styles.none}>
            {t('该时段暂无记录，点击下方「去记录」添加')}
          </Text>
        }
      />
      <FootBar>
        <FootShare>
          <Button kind="quiet" label={t('去记录')} onPress={() => setSheet('record')} />
        </FootShare>
        <FootShare testID="ai-analysis-btn">
          <Button
            label={t('AI智能解读')}
            busy={year.isLoading || basics.isLoading}
            onPress={handleAiAnalysis}
          />
        </FootShare>
      </FootBar>
      <MemberSheet
        open={sheet === 'member'}
        chosen={memberName}
        onClose={close}
        onChoose={(name) => {
          setMemberName(name);
          close();
        }}
      />
      <RecordSheet
        open={sheet === 'record'}
        latest={list[0]}
        memberName={memberName}
        body={body}
        onClose={close}
      />
      <BasicsSheet open={sheet === 'basics'} basics={basics} latest={list[0]} onClose={close} />
    </Screen>
  );
}

function RecordCard({ record, onRemove }: { record: BodyRecord; onRemove: () => void }) {
  const { palette, t } = useSettings();
  const { weight, date, time, source } = record;
  return (
    <View style={styles.place}>
      <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
        <View style={styles.words}>
          <Text weight="600">{tpl(t, '体重 {w}kg', { w: weight })}</Text>
          <Text size="detail" tone="sub">
            {`${shownDay(t, date)} ${inReadersClock(time)}`}
          </Text>
          {!!source && (
            <Text size="detail" tone="sub">
              {tpl(t, '数据来源：{v}', { v: t(source) })}
            </Text>
          )}
        </View>
        <IconButton
          icon="trash-outline"
          tone="dim"
          label={`${t('删除')} ${shownDay(t, date)} ${inReadersClock(time)}`}
          onPress={onRemove}
        />
      </View>
    </View>
  );
}

const column = { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  member: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, maxWidth: 120 },
  name: { flexShrink: 1 },
  head: { ...column, gap: 14, paddingBottom: 12 },
  link: { alignSelf: 'center' },
  none: { paddingVertical: 32, paddingHorizontal: 24, textAlign: 'center' },
  place: { ...column, paddingHorizontal: 16, paddingBottom: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 18,
    borderWidth: 1,
  },
  words: { flex: 1, gap: 2 },
});
