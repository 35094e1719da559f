import { useRef } from 'react';
import {
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fmtDate, parseDate } from '@/almanac/calendarDays';
import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { saveViewToAlbum } from '@/core/images/saveViewToAlbum';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf, takesLogin } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { HeaderTitle } from '@/core/screen/PageHeader';
import { useShownDate, useToday } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';

import { ConstitutionTabs } from './ConstitutionTabs';
import { useCurrentState, useMarkedDay } from './currentStateApi';
import { buildCenteredWeek } from './dayLabels';
import { DayStrip } from './DayStrip';
import { LifeIndexCard } from './LifeIndexCard';
import { LuckyCard } from './LuckyCard';
import { writtenProfileOf } from './natureTexts';
import { PlanCard } from './PlanCard';
import { StateCard } from './StateCard';
import { stripEmoji } from './stateLine';

const COLUMN = 480;
const MARGIN = 14;

/** All that is known of the user's state on one day, on one page that can be kept as a picture. */
export function CurrentStateScreen() {
  const { t, palette, resolvedLanguage } = useSettings();
  const { width: windowWidth } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const router = useSafeRouter();
  const page = useRef<ViewInstance>(null);

  const today = parseDate(useToday());
  const [day, setDay] = useShownDate();
  const state = useCurrentState(day, resolvedLanguage);
  const [marked, toggleMark] = useMarkedDay();
  const save = useWrite(
    async () => {
      const isAllowed = await saveViewToAlbum(page.current!, `life-state-${fmtDate(day)}`);
      if (isAllowed) showAlert(t('已保存'), t('生命状态长图已保存到相册'));
      else tellToAllow(t('未授权'), t('需要在系统设置中允许访问相册后才能保存'));
    },
    { onFailure: () => showAlert(t('保存失败'), t('请稍后重试')) },
  );

  const { overview, report, luck } = state;
  const lucky = luck?.luckyAttributes ?? [];
  const isMarked = marked === fmtDate(day);
  const width = Math.min(windowWidth, COLUMN) - 2 * MARGIN;

  const refresh = (
    <Tool
      icon="refresh"
      label={t('刷新')}
      color={state.isRefreshing ? palette.primary : palette.sub}
      onPress={state.refresh}
    />
  );

  const bar = (
    <View style={styles.bar}>
      <Tool icon="chevron-back" label={t('返回')} color={palette.text} onPress={() => router.back()} />
      <HeaderTitle>{t('生命状态')}</HeaderTitle>
      {refresh}
    </View>
  );

  if (!overview && !report && (state.isLoading || state.failure)) {
    return (
      <Screen>
        <View style={styles.column}>{bar}</View>
        {takesLogin(state.failure) ? (
          <SignInFirst />
        ) : state.failure ? (
          <Notice
            icon="cloud-offline-outline"
            title={t('加载失败')}
            text={t(reasonOf(state.failure, '请检查网络后重试'))}
          >
            <Button kind="quiet" icon="refresh" label={t('重试')} onPress={state.refresh} />
          </Notice>
        ) : (
          <View>
            <Breath />
            <Text tone="sub" style={styles.centred}>
              {t('正在汇总您的生命状态…')}
            </Text>
          </View>
        )}
      </Screen>
    );
  }
  return (
    <Screen>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.scroll, { backgroundColor: palette.bg }]}
      >
        <View ref={page} collapsable={false} style={[styles.column, { backgroundColor: palette.bg }]}>
          {bar}
          <DayStrip days={buildCenteredWeek(today)} chosen={day} onChoose={setDay} />
          <LifeIndexCard state={state} width={width - 34} />
          <StateCard
            stateText={[overview, report].map((one) => one?.stateText ?? '').find(stripEmoji) ?? ''}
            state={overview?.jingQiShen}
          />
          {lucky.length > 0 && <LuckyCard attributes={lucky} />}
          <ConstitutionTabs state={state} day={day} />
          <PlanCard
            adviceCategories={state.adviceCategories}
            profile={writtenProfileOf(report?.constitution.element)}
          />
        </View>
      </ScrollView>
      <View
        style={[
          styles.tools,
          { marginBottom: insets.bottom + 12, backgroundColor: palette.card, borderColor: palette.border },
        ]}
      >
        {refresh}
        <Tool
          icon={isMarked ? 'star' : 'star-outline'}
          label={t('收藏')}
          color={isMarked ? PAINT.saffron : palette.sub}
          isOn={isMarked}
          onPress={() => toggleMark(fmtDate(day))}
        />
        <Tool
          icon="image-outline"
          label={t('保存到相册')}
          color={palette.sub}
          isBusy={save.isBusy}
          onPress={save.run}
        />
      </View>
    </Screen>
  );
}

type ToolProps = {
  icon: IconName;
  label: string;
  color: string;
  isOn?: boolean;
  isBusy?: boolean;
  onPress: () => unknown;
};

const Tool = ({ icon, label, color, isOn, isBusy = false, onPress }: ToolProps) => (
  <Touch
    aria-label={label}
    aria-pressed={isOn}
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={onPress}
    style={styles.tool}
  >
    {isBusy ? <ActivityIndicator size="small" /> : <Icon name={icon} size={23} color={color} />}
  </Touch>
);

const styles = StyleSheet.create({
  scroll: { alignItems: 'center' },
  column: {
    width: '100%',
    maxWidth: COLUMN,
    alignSelf: 'center',
    paddingHorizontal: MARGIN,
    paddingBottom: 16,
    gap: 12,
  },
  bar: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  centred: { textAlign: 'center' },
  // The page ends above them: floating they would cover what is read first.
  tools: {
    alignSelf: 'center',
    marginTop: 8,
    flexDirection: 'row',
    borderRadius: 30,
    borderWidth: 1,
    paddingHorizontal: 10,
    boxShadow: '0 10px 30px rgba(60, 34, 140, 0.18)',
  },
  tool: { width: 54, height: 54, alignItems: 'center', justifyContent: 'center' },
});
