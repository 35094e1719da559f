import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { isChild } from '../../model/ageOfLife';
import type { ReportDoc } from '../../model/reportDoc';
import { HEAD_SPA_CAUTION, HERBAL_CAUTION, herbalRows } from '../../wording/closing';
import { CHILD_SCHEDULE } from '../../wording/practices';
import type { ReportTable } from '../../wording/reportTable';
import { QrCodeBox } from '../paper/QrCodeBox';
import { SubH } from '../paper/headings';
import { DataTable, KVTable } from '../paper/tables';
import { Body, Ink, Small } from '../paper/type';
import { ChildNotice } from './ChildNotice';
import type { Part } from './parts';

const DAY: ReportTable = {
  head: ['时段', '执行要点'],
  rows: [
    { cells: ['晨起', '按导引 / 呼吸吐纳层建议做疏肝醒神；温水，忌空腹浓茶'] },
    { cells: ['三餐', '按饮食搭配层的配比与禁忌进食，饭后缓步 10 分钟'] },
    { cells: ['午后', '按生活起居层安排小憩；情志层做一次长呼气放松'] },
    { cells: ['睡前', '按外治调理层泡脚 / 按揉；睡前 1 小时离开屏幕'] },
  ],
  widths: [1.2, 4.8],
};

const FOUR_WEEKS: ReportTable = {
  head: ['阶段', '推进重点'],
  rows: [
    { cells: ['第 1 周', '先建立作息与三餐节律，完成六大层面各 1 次'] },
    { cells: ['第 2 周', '把导引 / 吐纳固定到每天同一时段，记录体感'] },
    { cells: ['第 3 周', '按情志 / 外治层加深，观察睡眠与气力变化'] },
    { cells: ['第 4 周', '复盘打卡缺项，按最短的那块调整下一周期'] },
  ],
  widths: [1.2, 4.8],
};

const checkList = ({ wellness6 }: ReportDoc): ReportTable => ({
  head: ['类目', '打卡口径'],
  rows: wellness6.map(({ title }) => ({ cells: [title, '完成打勾，未完成留空；缺哪一类一眼可见'] })),
  widths: [1.4, 4.6],
});

export const executionChapter = (doc: ReportDoc, part: Part, shareUrl?: string) => {
  const headSpa = (
    <>
      <KVTable rows={doc.execution.headSpa} />
      <Small>{HEAD_SPA_CAUTION}</Small>
    </>
  );
  const herbal = (
    <>
      <KVTable rows={herbalRows(doc.execution)} />
      <Small>{HERBAL_CAUTION}</Small>
      <Ink size="mark" color={P.tick}>
        药食同源产品由合作供应商提供，成分检测报告与购买方式请向门店索取；本报告不对任何产品作疗效承诺。
      </Ink>
    </>
  );
  return part(
    '康养执行方案',
    <>
      {isChild(doc.meta) && <ChildNotice why={CHILD_SCHEDULE} />}
      {part(
        '本周期执行总纲',
        <Body>
          以六大层面方案为据，按下面的一日时刻表与每周节奏推进；每一项做与不做，都按「每日打卡清单」在澄岚 APP
          里记录。
        </Body>,
      )}
      {part('一日执行时刻表', <DataTable {...DAY} />)}
      {part('每周节奏与四周推进', <DataTable {...FOUR_WEEKS} />)}
      {part(
        '暂停与调整规则',
        <Body>
          身体不适、感冒发热或女性经期暂停导引与外治；出现明显不适即停并咨询专业人士。方案是生活调理参考，可随体感微调，不必硬撑。
        </Body>,
      )}
      {part('每日打卡清单', <DataTable {...checkList(doc)} />)}
      {/* Named differently where they stand without a plan. */}
      {part('传统外治 · 到店执行（头疗）', headSpa)}
      {part('头疗', headSpa)}
      {part('药食同源 · 日常食疗', herbal)}
      {part('药食同源方案', herbal)}
      {!isChild(doc.meta) && <PlanCall shareUrl={shareUrl} />}
    </>,
  );
};

const PlanCall = ({ shareUrl }: { shareUrl?: string }) => (
  <View style={styles.call}>
    <SubH text="把这份方案变成每天照着做的计划" />
    <Body>用「澄岚 APP」扫下方二维码打开本报告 → 保存至生命档案 → 点「生成每日计划」。</Body>
    {shareUrl ? (
      <QrCodeBox value={shareUrl} size={96} label="扫码制定计划" />
    ) : (
      <Small>分享报告后，这里会生成用于制定计划的二维码。</Small>
    )}
  </View>
);

const styles = StyleSheet.create({
  call: { marginTop: 16 * REACH, borderTopWidth: 1, borderColor: '#e3e8ee' },
});
