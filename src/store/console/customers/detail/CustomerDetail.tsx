/*
 * Lays out one customer's record from top to bottom, with the two main actions in a bar outside
 * the scrolling part. Everything shown is derived from the customer on each render; the component
 * keeps no state and reports each press through its callbacks. The newest visit, the person's age
 * and the birth chart decide which parts appear and which advice is held back. Correcting and
 * comparing are offered only if the parent passes a handler for them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { REACH } from '@/core/theme/responsive';
import {
  constitutionOf,
  customerBazi,
  fmtBirthDetail,
  type VirozaCustomer,
} from '@/store/customers/archive/customer';
import type { VisitReport } from '@/store/customers/archive/visit';
import { isGranted } from '@/store/customers/archive/endedGrant';
import { ageAt } from '@/almanac/age';
import { baziSummary } from '@/almanac/baziChart';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';
import { SectionTitle } from '@/store/kit/SectionTitle';
import { isChild, isSmallChild } from '@/store/report/model/ageOfLife';
import { FOR_ADULTS } from '@/store/report/model/childPlan';
import { fittingPart } from '@/store/report/model/dietFit';
import { buildConstitutionInsight } from '@/store/report/model/insight';
import { unfitOf } from '@/store/report/model/unfitOf';

import { ActionBar } from '../ActionBar';
import { Avatar } from './Avatar';
import { BasicFacts } from './BasicFacts';
import { ElementBars } from './ElementBars';
import { FourPillars } from './FourPillars';
import { GrantedScopes } from './GrantedScopes';
import { InnateBox } from './InnateBox';
import { personLine } from './personLine';
import { SeasonNow } from './SeasonNow';
import { SideNote } from './SideNote';
import { VisitList } from './VisitList';

/**
 * A missing onCorrect or onCompare hides its button, so the parent decides by leaving the handler
 * out and no separate flag is needed.
 */
type CustomerDetailProps = {
  customer: VirozaCustomer;
  onStart: () => void;
  onReport: (report: VisitReport) => void;
  /** Missing where what is known came from the customer's own archive. */
  onCorrect?: () => void;
  /** There where the store may have another record of the same person. */
  onCompare?: () => void;
  onRemove: () => void;
};

/** All that the store knows of a customer. What follows from the birth stands only where there is one. */
export function CustomerDetail(props: CustomerDetailProps) {
  const { customer, onStart, onReport, onCorrect, onCompare, onRemove } = props;
  const { bound, identityNote, reports } = customer;
  // The first report counts as the current one, both here and for the report button below, so the
  // order of `reports` matters. With no visits this is undefined, the advice becomes empty and the
  // report button is disabled, which keeps onReport from being called with nothing.
  const inquiry = reports[0]?.inquiry;
  // Both lists are used twice: foods and strains filter the advice, and strains also go to the
  // innate box.
  const { foods, strains } = unfitOf(customer, inquiry, new Date());
  // Null without a birth, and that one value hides the summary strip, the pillars, the element
  // bars and the innate box together.
  const chart = customer.birth ? customerBazi(customer) : null;
  // Another mirror of the store may have a visit: from the birth alone nobody is advised what that may speak against.
  const person = { age: ageAt(customer.birth, new Date()) };
  // Does two jobs: it adds the adult-only terms to the filter, and its being empty is what tells
  // buildConstitutionInsight that the person is an adult. FOR_ADULTS must therefore never be
  // empty, or a child would be treated as grown up.
  const forAdults = isChild(person) ? FOR_ADULTS : [];
  // For a small child the general advice is dropped whole and not filtered. No inquiry, or one
  // without advice, gives the same empty text.
  const general = isSmallChild(person) ? '' : (inquiry?.advice ?? '');
  // Passes on what is left of the advice after the unfit foods, the strains and, for a child, the
  // adult-only terms. If nothing is left, the section goes, heading included.
  const advice = fittingPart(general, [...foods, ...strains, ...forAdults]);
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Head customer={customer} />
        {!!identityNote && (
          <ConsoleText size="detail" tone="sub">
            {identityNote}
          </ConsoleText>
        )}
        {onCompare && (
          <GhostBtn
            tone="gold"
            icon="people-outline"
            label="本店可能已有 TA 的另一份档案，点此核对"
            onPress={onCompare}
          />
        )}
        {chart && (
          <View style={styles.strip}>
            <Icon name="sparkles-outline" size={17} color={MK.gold} />
            <ConsoleText size="body" tone="gold" numberOfLines={2} style={styles.words}>
              {baziSummary(chart)}
            </ConsoleText>
          </View>
        )}
        <BasicFacts customer={customer} />
        {onCorrect && <GhostBtn icon="create-outline" label="修改资料" onPress={onCorrect} />}
        {bound && <GrantedScopes customer={customer} />}
        {chart && (
          <>
            <SectionTitle text="四柱八字" right={<SideNote>按立春换年 · 节令换月</SideNote>} />
            <FourPillars pillars={chart.pillars} />
            {customer.birthTimeKnown === false && (
              <ConsoleText size="note" tone="dim">
                {chart.constitutionNote}
              </ConsoleText>
            )}
            <SectionTitle text="五行分布" right={<SideNote>月令加权</SideNote>} />
            <ElementBars elements={chart.elements} />
            <InnateBox
              insight={buildConstitutionInsight({
                customer,
                bazi: chart,
                llm: inquiry,
                strains,
                isAdult: forAdults.length === 0,
              })}
            />
          </>
        )}
        <SeasonNow />
        {!!advice && (
          <>
            <SectionTitle text="调养方向" />
            <ConsoleText size="body" tone="sub">
              {advice}
            </ConsoleText>
          </>
        )}
        <VisitList reports={reports} onOpen={onReport} />
        <ConsoleText size="note" tone="dim">
          报告在「报告 · 导出」里下载 PDF 或生成二维码，客户扫码即可带走
        </ConsoleText>
        <GhostBtn tone="danger" icon="trash-outline" label="移除档案" onPress={onRemove} />
      </ScrollView>
      <ActionBar>
        <SolidBtn icon="sparkles" label="开始辨证" onPress={onStart} style={styles.words} />
        <GhostBtn
          tone="gold"
          icon="document-text-outline"
          label={reports.length ? '报告 · 导出' : '暂无报告'}
          disabled={!reports.length}
          onPress={() => onReport(reports[0])}
          style={styles.report}
        />
      </ActionBar>
    </>
  );
}

/**
 * Puts name, personal line and two pills beside the avatar.
 */
function Head({ customer }: { customer: VirozaCustomer }) {
  const { name } = customer;
  // An empty line is taken to mean that no birth was given, so the birth details are not asked for
  // either. A missing constitution still shows its pill, reading 未提供.
  const person = personLine(customer);
  return (
    <View style={styles.head}>
      <Avatar name={name} size={64} />
      <View style={styles.words}>
        <ConsoleText role="heading" size="title" weight="700">
          {name}
        </ConsoleText>
        <ConsoleText size="body" tone="sub">
          {person ? `${person} · ${fmtBirthDetail(customer)}` : '真实档案未提供出生信息'}
        </ConsoleText>
        <View style={styles.pills}>
          <GrantPill customer={customer} />
          <Pill tone="gold" text={constitutionOf(customer) || '未提供'} />
        </View>
      </View>
    </View>
  );
}

/**
 * Shows one of three states: never bound, bound with a running grant, or bound with a grant that
 * has ended.
 */
function GrantPill({ customer }: { customer: VirozaCustomer }) {
  // The store's other mirrors may have the record, too.
  const text = customer.remoteId ? '未授权' : '未授权 · 仅本地档案';
  // Settled before isGranted is asked, so a customer who never bound the app is not shown as one
  // whose grant ran out. Such a record with a remoteId reads 未授权, and without one it also says
  // that it is only on this device.
  if (!customer.bound) return <Pill tone="mute" icon="shield-outline" text={text} />;
  return isGranted(customer) ? (
    <Pill tone="green" icon="shield-checkmark-outline" text="已授权 · 可读健康数据" />
  ) : (
    <Pill tone="red" icon="lock-closed-outline" text="授权已结束 · 健康数据已关闭" />
  );
}

/**
 * `words` is shared by the name column, the summary strip and the start button, so a change to it
 * shows in all three places.
 */
const styles = StyleSheet.create({
  content: { gap: 14 * REACH, paddingHorizontal: 22 * REACH, paddingBottom: 24 * REACH },
  head: { flexDirection: 'row', gap: 16 * REACH },
  words: { flex: 1 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 * REACH, marginTop: 8 * REACH },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10 * REACH,
    paddingVertical: 12 * REACH,
    paddingHorizontal: 16 * REACH,
    borderRadius: 18 * REACH,
    backgroundColor: MK.goldSoft,
  },
  report: { flex: 1, minHeight: 50 * REACH },
});
