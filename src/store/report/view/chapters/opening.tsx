import { StyleSheet, View } from 'react-native';

import type { ReportOutlineEntry } from '../../model/outline';
import type { ReportDoc } from '../../model/reportDoc';
import { MetaBlock } from '../blocks/MetaBlock';
import { DocTitle } from '../paper/headings';
import { TocBlock } from '../paper/TocBlock';
import { isChild } from '../../model/ageOfLife';
import { Body, Small } from '../paper/type';
import { ChildNotice } from './ChildNotice';
import { unsureNotes } from '../../wording/untold';
import type { Part } from './parts';
import { ShareQr } from './ShareQr';

export const opening = (doc: ReportDoc, outline: readonly ReportOutlineEntry[], shareUrl?: string) => (
  <>
    <View style={styles.corner}>
      <ShareQr url={shareUrl} size={84} />
    </View>
    <DocTitle />
    <MetaBlock doc={doc} />
    <TocBlock items={outline} />
  </>
);

export const overviewChapter = (doc: ReportDoc, part: Part) => {
  const { meta, underCare, pressing } = doc;
  const { name, gender, spokenAge: age } = meta;
  const person = [name, gender.trim(), age && `${age.count} ${age.unit}`].filter(Boolean);
  return part(
    '报告概述',
    <>
      <Body>
        本报告依据 {meta.date} 的望诊、体征与问诊信息，按中医生命状态辨识体系给出康养参考。姓名{' '}
        {person.join(' · ')}。
      </Body>
      {isChild(meta) && <ChildNotice />}
      {pressing.map(({ name, value, is, todo }) => (
        <Body key={name}>{`${name} ${value}（${is}）：${todo}。`}</Body>
      ))}
      {underCare.length > 0 && <Body>{`${underCare.join('、')}：按医嘱。`}</Body>}
      {unsureNotes(doc).map((note) => (
        <Body key={note}>{note}</Body>
      ))}
      <Small>报告为健康调理参考，不构成医疗诊断；未采集的项目不占位、不臆测。</Small>
    </>,
  );
};

const styles = StyleSheet.create({ corner: { alignItems: 'flex-end' } });
