/*
 * Draws the points ranking, countrywide or for a level of the region in the user's profile. The
 * profile's region text is split into levels, the levels decide which tabs exist, and the chosen
 * tab decides which paged list is requested. A tab press only changes the scope state; tabs,
 * title, request and header are worked out again from it on the next render. The user's own
 * standing is held in separate state because it has to outlast a change of list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useProfile } from '@/core/profiles/profileApi';
import { usePages } from '@/core/requests/usePages';
import { PagedList } from '@/core/screen/lists/PagedList';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { COMMON_FIGURES } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';

import { PointsCard, PointsHead } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { PointsLook } from '../look/PointsLook';
import { SolidIcon } from '../look/SolidIcon';
import { rankingOf, type FubaoRankMe, type RankScope } from '../pointsApi';
import { RankRow } from './RankRow';
import { regionTextOf, scopesOf } from './rankScopes';
import { ScopeTabs } from './ScopeTabs';
import { splitRegion } from './splitRegion';
import { useScopeName } from './useScopeName';

/** Who has earned the most, everywhere or where the user lives. */
export function FubaoRankScreen() {
  const { t } = useSettings();
  // Holds what was last pressed, which need not be on offer any more. Read `current.scope` below
  // for the list really shown.
  const [scope, setScope] = useState<RankScope>('total');
  const profile = useProfile();
  // Undefined while the profile has no region text, and also when the text contains a degree sign.
  // The screen then offers the countrywide list alone.
  const region = splitRegion(profile.data?.current_region);
  // The countrywide entry comes first and does not depend on the region, so `scopes[0]` is a sound
  // fallback.
  const scopes = scopesOf(region);
  // Whoever moves house meanwhile may have lost the list they looked at.
  const current = scopes.find((one) => one.scope === scope) ?? scopes[0];
  const title = useScopeName(current) ?? t('福气榜');
  // The region text is cut to the chosen level: for "广东省 深圳市 南山区" the city list is asked for with
  // "广东省 深圳市". Without a region, undefined is passed.
  const people = usePages(rankingOf(current.scope, region && regionTextOf(current.scope, region)));
  // The card keeps its place while another list is on its way.
  const [me, setMe] = useState<FubaoRankMe>();
  // Setting state during render makes React start again with the new value before it draws the
  // children. The comparison is by identity and ends the repetition; without it each render would
  // set state again. While `latest` is empty the former standing stays.
  if (people.latest && people.latest.me !== me) setMe(people.latest.me);

  // The region line is left out for the countrywide list, and the user's card is hidden when the
  // list reports an error. The number after TOP is the count of rows in `people.data`, not a fixed
  // size.
  return (
    <PointsLook>
      <Screen scrollable>
        <PageHeader
          title={t('福气榜')}
          right={<SolidIcon name="trophy" size={20} color={POINTS_COLORS.gold} />}
        />
        <View style={styles.page}>
          <PagedList
            list={people}
            moreLabel={t('查看更多')}
            empty="本榜单暂无数据，先去积福吧"
            keyExtractor={({ userId }) => userId}
            renderItem={({ item }) => <RankRow entry={item} />}
            ListHeaderComponent={
              <View style={styles.head}>
                <ScopeTabs scopes={scopes} chosen={current.scope} onChoose={setScope} />
                {current.scope !== 'total' && (
                  <Text size="detail" tone="sub" style={styles.centred}>
                    {tpl(t, '{region}·同地区同修福气排行', { region: title })}
                  </Text>
                )}
                {me && !people.error && <MyStanding me={me} />}
                {people.data && (
                  <PointsHead title={tpl(t, '{title} TOP{n}', { title, n: people.data.length })} />
                )}
              </View>
            }
            closing={
              <View style={styles.tip}>
                <SolidIcon name="bullhorn" size={14} color={POINTS_COLORS.gold} />
                <Text size="note" tone="sub" style={styles.words}>
                  {t('福气秘籍：每天完成所有任务，可获 100+ 福气')}
                </Text>
              </View>
            }
            contentContainerStyle={styles.list}
          />
        </View>
      </Screen>
    </PointsLook>
  );
}

/**
 * The last line appears only while points are still lacking: a `toTop10` of 120 is shown as the
 * gap, 0 or less gives no line. The comparison also yields a boolean, so no bare 0 ends up among
 * the children.
 */
function MyStanding({ me: { rank, zeri, level, toTop10 } }: { me: FubaoRankMe }) {
  const { t, resolvedLanguage } = useSettings();
  return (
    <PointsCard style={styles.mine}>
      <Text size="detail" tone="sub">
        {t('我的排名')}
      </Text>
      <Text size="heading" weight="700">
        {tpl(t, '第 {rank} 名 · 福气 {zeri} · {level}', {
          rank,
          zeri: zeri.toLocaleString(resolvedLanguage, COMMON_FIGURES),
          level: t(level.name),
        })}
      </Text>
      {toTop10 > 0 && (
        <Text size="detail" tone="primaryDeep">
          {tpl(t, '距离 TOP10 还需 {n} 福气', {
            n: toTop10.toLocaleString(resolvedLanguage, COMMON_FIGURES),
          })}
        </Text>
      )}
    </PointsCard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  list: { paddingHorizontal: 16, paddingBottom: 40 },
  head: { gap: 14, paddingBottom: 12 },
  centred: { textAlign: 'center' },
  mine: { gap: 4 },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 12,
  },
  words: { flexShrink: 1 },
});
