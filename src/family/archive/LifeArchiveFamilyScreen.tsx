/*
 * Puts the family archive on one page and holds the dialogs that end a tie. One resource feeds the
 * cards, which report presses back here. Every ending goes the same way: a question first, then
 * the write, and after its success an offer to stop messages from that person. Removing a member
 * and leaving a family are separate writes, each with its own failure text; parting from a fellow
 * uses the second.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { Loaded } from '@/core/screen/Loaded';
import { Further } from '@/core/screen/frame/Further';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';
import { askToSilence } from '@/social/people/standing';

import {
  leaveFamily,
  removeMember,
  removingWords,
  WHOLE_FAMILY,
  type FamilyArchive,
  type FamilyMember,
  type JoinedFamily,
} from '../familyApi';
import { waitingWords } from '../joining/familyRequests';
import { FamilyPlanCard } from './FamilyPlanCard';
import { InheritanceCard } from './InheritanceCard';
import { Fellows, JoinedFamilies } from './JoinedFamilies';
import { MemberList } from './MemberList';
import { RelationGraph } from './RelationGraph';

/**
 * Serves both leaving a family and parting from a fellow, since both end the tie with the one
 * person named. The {name} is filled in by tpl and has to survive translation.
 */
const LEAVING = zh(
  '与「{name}」解除家人关系？你们将互相看不到健康档案，彼此的授权、健康预警和心动搭档也一并结束，对方会收到通知。',
);

/**
 * Added to the question only when keepsOthers is set, so that nobody takes leaving one family for
 * leaving all of them.
 */
const STAYING = zh('您和其他家人仍是家人，不想继续的，可以在「其他家人」里分别移除。');

/** Whoever was removed can still write to them. */
const offerSilence = (person: { id: string; name: string }) =>
  showAlert(
    tg('家人关系已解除'),
    tpl(tg, '{name} 以后仍可能给您发消息。您也可以不再接收 TA 的消息和来电。', { name: person.name }),
    [
      { text: tg('好的'), style: 'cancel' },
      { text: tg('不再接收'), onPress: () => askToSilence(person) },
    ],
  );

/** The family side of the archive: who belongs to it, what they have in common, what they can do together. */
export function LifeArchiveFamilyScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const family = useResource(WHOLE_FAMILY);
  // The id of the member being removed, undefined when there is none; MemberList turns it into a
  // spinner on that line.
  const [removing, setRemoving] = useState<FamilyMember['id']>();
  // The offer comes after the awaited removal, so a failed one skips it and ends in onFailure
  // instead.
  const removal = useWrite(
    async (member: FamilyMember, isAlsoFromChildren: boolean) => {
      await removeMember(member, { isAlsoFromChildren });
      // Silencing goes by the community id and not by the member's id in the family. A member
      // without one gets no offer.
      if (member.communityId) offerSilence({ id: member.communityId, name: member.name });
    },
    {
      otherwise: zh('移除失败'),
      onFailure: (reason) => showAlert(t('提示'), t(reason)),
    },
  );

  // The mark is set before the write starts and cleared only after run has returned, so the
  // spinner covers the whole wait. Without a second argument the children keep their ties.
  const remove = async (member: FamilyMember, isAlsoFromChildren = false) => {
    setRemoving(member.id);
    await removal.run(member, isAlsoFromChildren);
    setRemoving(undefined);
  };
  const askToRemove = (member: FamilyMember) => {
    // The list gives the user's own line no bin; this guard keeps the rule here too, whoever
    // calls.
    if (member.isSelf) return;
    showAlert(t('移除家庭成员'), removingWords(t, member), [
      { text: t('取消'), style: 'cancel' },
      ...(member.children?.length
        ? [
            {
              text: t('也和孩子解除'),
              style: 'destructive',
              // Offered only for a member with children, as a third choice between cancel and the
              // plain removal. It passes true, which reaches removeMember as isAlsoFromChildren.
              onPress: () => void remove(member, true),
            } as const,
          ]
        : []),
      { text: t('移除'), style: 'destructive', onPress: () => void remove(member) },
    ]);
  };

  // Unlike a family member, a joined record carries the id and name that offerSilence wants, so it
  // is passed on as it is.
  const leaving = useWrite(
    async (joined: JoinedFamily) => {
      await leaveFamily(joined);
      offerSilence(joined);
    },
    {
      otherwise: zh('退出失败'),
      onFailure: (reason) => showAlert(t('提示'), t(reason)),
    },
  );
  // The parts are joined by a blank line; without keepsOthers there is only the first, and no gap
  // trails it.
  const leavingWords = ({ name, keepsOthers }: JoinedFamily) =>
    [tpl(t, LEAVING, { name }), ...(keepsOthers ? [t(STAYING)] : [])].join('\n\n');
  const askToLeave = (joined: JoinedFamily) =>
    showAlert(t('退出家庭'), leavingWords(joined), [
      { text: t('取消'), style: 'cancel' },
      { text: t('退出'), style: 'destructive', onPress: () => void leaving.run(joined) },
    ]);

  // Asks under the title used for removing a member but runs leaving, so a failure is told with
  // the fallback for leaving.
  const askToPart = (fellow: JoinedFamily) =>
    showAlert(t('移除家庭成员'), tpl(t, LEAVING, { name: fellow.name }), [
      { text: t('取消'), style: 'cancel' },
      { text: t('移除'), style: 'destructive', onPress: () => void leaving.run(fellow) },
    ]);

  // The foot bar stands outside Loaded, so a member can be added whatever the state of the
  // resource. fellows and waitsFor may be absent and then count as empty, which leaves their cards
  // out.
  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader title={t('家庭成员')} />
      <Loaded resource={family}>
        {({
          overview,
          members,
          joined,
          fellows = [],
          waitsFor = [],
          inheritance,
          familyPlan,
          privacyItems,
        }) => (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[page.column, styles.page]}>
            <Overview {...overview} />
            {waitsFor.length > 0 && (
              <ArchiveCard>
                <ArchiveSectionTitle icon="hourglass-outline" title={t('等孩子的家人同意')} />
                <Text tone="sub">{waitingWords(t, waitsFor)}</Text>
              </ArchiveCard>
            )}
            <MemberList members={members} removing={removing} onRemove={askToRemove} />
            <Further>
              {joined.length > 0 && <JoinedFamilies joined={joined} onLeave={askToLeave} />}
              {fellows.length > 0 && <Fellows fellows={fellows} onPart={askToPart} />}
              <RelationGraph members={members} />
              <InheritanceCard {...inheritance} memberCount={overview.memberCount} />
              <FamilyPlanCard plan={familyPlan} />
              <ArchiveCard>
                <ArchiveSectionTitle icon="shield-checkmark-outline" title={t('隐私与权限管理')} />
                {privacyItems.map((item) => (
                  <Text key={item} size="detail" tone="sub" style={styles.item}>
                    {`· ${t(item)}`}
                  </Text>
                ))}
              </ArchiveCard>
              <Text size="note" tone="sub" style={styles.footnote}>
                {t('* 家庭成员详细数据需本人授权方可查看，就医资料、家族病史和基因需另外开放 *')}
              </Text>
            </Further>
          </ScrollView>
        )}
      </Loaded>
      <FootBar>
        <FootShare>
          <Button icon="add" label={t('添加成员')} onPress={router.to('/life-archive-family-add')} />
        </FootShare>
      </FootBar>
    </Screen>
  );
}

function Overview({
  memberCount,
  avgLifeIndex,
  healthLevel,
  onlineCount,
  deviceCount,
}: FamilyArchive['overview']) {
  // With a basis of 0 the four cells start equal and share one row. At 45% two fit beside each
  // other and a third would need 135%, so they wrap into two rows and grow to fill them.
  const { t, isLargeType } = useSettings();
  // Large type needs two rows of two.
  const flexBasis = isLargeType ? '45%' : 0;
  // Pairs of value and label; the label is also the key, so no two may be alike. A missing average
  // shows as '--', while an average of 0 stays 0. With 2 of 5 devices online the last value reads
  // '2/5台'.
  const cells = [
    [tpl(t, '{n}人', { n: memberCount }), t('家庭成员')],
    [tpl(t, '{n}分', { n: avgLifeIndex ?? '--' }), t('平均生命指数')],
    [t(healthLevel), t('健康等级')],
    [tpl(t, '{n}台', { n: `${onlineCount}/${deviceCount}` }), t('设备在线')],
  ];
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="home-outline" title={t('家庭概况')} />
      <View style={styles.cells}>
        {cells.map(([value, label]) => (
          <View key={label} style={[styles.cell, { flexBasis }]}>
            <Text size="heading" weight="700" tone="primaryDeep" style={styles.centred}>
              {value}
            </Text>
            <Text size="note" tone="sub" style={styles.centred}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </ArchiveCard>
  );
}

/**
 * The cells need flexWrap for the large type layout, as without it the four would be squeezed into
 * one row.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 14 },
  cell: { flexGrow: 1, flexShrink: 1, gap: 2 },
  centred: { textAlign: 'center' },
  item: { paddingVertical: 3 },
  footnote: { textAlign: 'center', paddingHorizontal: 12 },
});
