import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { memberKey, memberRecordOf, SELF } from '@/core/profiles/lifeRecords';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { takesLogin } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { IconButton } from '@/core/screen/IconButton';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Further } from '@/core/screen/frame/Further';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';

import { useArchiveFamily } from './archiveRecords';
import { EntryCards } from './EntryCards';
import { Hero } from './Hero';
import { MeasureBar } from './MeasureBar';
import { MemberRow } from './MemberRow';
import { OutlineCard } from './OutlineCard';
import { SettingsMenu } from './SettingsMenu';
import { SubTabMenu, subTabOf } from './SubTabs';
import { TabArea, type Access } from './TabArea';
import { useArchiveNews } from './useArchiveNews';
import { useArchiveScroll } from './useArchiveScroll';

const PATIENCE_MS = 3000;
/** Behind the menu and all above it, once the menu has reached them: the sky of the page, drawn together. */
const BAND = [PAINT.hyacinth, PAINT.opal, PAINT.lilacWhite] as const;

/** The home of somebody's health: how they are today, and what heaven, earth and their days bring to it. */
export function LifeArchiveScreen() {
  const params = useSafeSearchParams<'/life-archive'>();
  const { palette, isDark, t } = useSettings();
  const { top, bottom } = useSafeAreaInsets();
  const [picked, setPicked] = useState<string>();
  const [subTab, setSubTab] = useState(() => subTabOf(params.subTab));
  const [isMenuOpen, setMenuOpen] = useState(false);

  const family = useArchiveFamily();
  // Whoever is no longer in the family gives way to the user.
  const member = family.members.find((one) => memberKey(one) === (picked ?? params.memberId));
  const selected = member ? memberKey(member) : SELF;
  const own = useResource(memberRecordOf(SELF));
  const record = useResource(memberRecordOf(selected));
  const refreshKey = useArchiveNews(() => void record.reload());
  const { isStuck, follow, setScroller, setVitals, setUpperHeight } = useArchiveScroll({
    leadsToVitals: params.anchor === 'vitals',
  });
  const isPatient = useIsPatient();

  const failure = record.data ? undefined : record.error;
  const isOpen = selected === SELF || member?.authorized === true;
  const access: Access = failure ? 'failed' : isOpen ? 'open' : 'locked';
  const gender = (selected === SELF && family.gender) || record.data?.gender;
  const retry = () => Promise.all([record.reload(), family.reload()]);

  if (!record.data && !failure && !family.members.length && isPatient) {
    return (
      <Screen>
        <View style={styles.first}>
          <View>
            <Breath />
          </View>
          <Text tone="sub">{t('加载生命档案...')}</Text>
        </View>
      </Screen>
    );
  }

  const sheet = { backgroundColor: palette.bg };
  const [high, middle, low] = isDark ? [palette.card, palette.card, palette.card] : BAND;
  return (
    <Screen scrollable safeAreaEdges={['left', 'right']} statusBarStyle="light">
      <LinearGradient
        colors={[high, isDark ? palette.card : PAINT.opal, hexToRgba(palette.bg, 0)]}
        style={styles.sky}
      />
      <View style={{ paddingTop: top }}>
        {isStuck && <LinearGradient colors={[high, middle]} style={StyleSheet.absoluteFill} />}
        <PageHeader
          title={t('生命档案')}
          right={
            <IconButton icon="settings-outline" label={t('档案设置')} onPress={() => setMenuOpen(true)} />
          }
        />
        <MemberRow
          members={family.members}
          selected={selected}
          avatarUrl={own.data?.avatarUrl}
          onSelect={setPicked}
        />
      </View>
      <View style={styles.fill}>
        <ScrollView
          ref={setScroller}
          stickyHeaderIndices={[1]}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={follow}
          style={styles.fill}
          contentContainerStyle={styles.content}
        >
          <View onLayout={({ nativeEvent }) => setUpperHeight(nativeEvent.layout.height)}>
            {record.data ? (
              <Hero key={selected} record={record.data} memberKey={selected} />
            ) : failure ? (
              <FailureCard failure={failure} onRetry={retry} />
            ) : (
              <Breath />
            )}
            <EntryCards isOwn={selected === SELF} plan={record.data?.plan} />
            {record.data?.outline && <OutlineCard outline={record.data.outline} />}
          </View>
          <View style={[sheet, styles.menu, isStuck && styles.stuck]}>
            {isStuck && <LinearGradient colors={[middle, low]} style={StyleSheet.absoluteFill} />}
            <SubTabMenu active={subTab} onChange={setSubTab} />
          </View>
          <View style={[sheet, styles.tabs, { paddingBottom: bottom + 32 }]}>
            {!takesLogin(failure) && (
              <Further>
                <TabArea
                  access={access}
                  active={subTab}
                  memberId={selected}
                  name={member?.name ?? ''}
                  gender={gender}
                  refreshKey={refreshKey}
                  vitalsAnchorRef={setVitals}
                />
              </Further>
            )}
          </View>
        </ScrollView>
      </View>
      {subTab === 'person' && access === 'open' && selected === SELF && <MeasureBar />}
      <SettingsMenu open={isMenuOpen} onClose={() => setMenuOpen(false)} />
    </Screen>
  );
}

/** The first load has the whole screen for itself, but not for long. */
function useIsPatient(): boolean {
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const patience = setTimeout(() => setPatient(false), PATIENCE_MS);
    return () => clearTimeout(patience);
  }, []);
  return isPatient;
}

type FailureCardProps = { failure: Error; onRetry: () => Promise<unknown> };

function FailureCard({ failure, onRetry }: FailureCardProps) {
  const { t } = useSettings();
  return takesLogin(failure) ? (
    <SignInFirst title="登录状态已失效" text="请重新登录后再查看" />
  ) : (
    <Notice
      icon="cloud-offline-outline"
      title={t('网络较慢，正在自动重试')}
      text={t('已自动重试；仍不通可点下方再试一次')}
    >
      <View testID="life-archive-retry">
        <Button kind="quiet" icon="refresh" label={t('重试')} onPress={onRetry} />
      </View>
    </Notice>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  first: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 560, pointerEvents: 'none' },
  content: { flexGrow: 1 },
  menu: { borderTopLeftRadius: 26, borderTopRightRadius: 26 },
  stuck: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  tabs: { flexGrow: 1, paddingTop: 10 },
});
