import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { prepareScreen } from '@/core/navigation/prepareScreen';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useConsultChoice } from '@/core/profiles/useConsultChoice';
import { KeyboardAvoidingView } from '@/core/screen/frame/keyboard';
import { latePart } from '@/core/screen/frame/latePart';
import { useTenMinutes } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';
import { trackFeature } from '@/core/telemetry/analytics';
import { CONTENT_MAX_W, useResponsive } from '@/core/theme/responsive';
import { skinOf } from '@/core/theme/skins';

import { momentLineOf } from './calendarLine';
import { Composer } from './composer/Composer';
import { Greeting } from './Greeting';
import { HomeBackdrop } from './HomeBackdrop';
import { useHomeNow } from './homeNowApi';
import { LifeCard } from './life/LifeCard';
import { useLifeOverview } from './life/lifeOverview';
import { useServerText } from './life/stateText';
import { mindfulContextOf, questionContextOf } from './momentContext';
import { QuestionCards } from './QuestionCards';
import { useQuickQuestions } from './questionsApi';
import { generateQuickQuestions } from './quickQuestions';
import { QuickTags } from './QuickTags';
import { Aside } from './sidebar/Aside';
import { useNewestNotices } from './sidebar/notices';
import { HomeTopBar } from './HomeTopBar';

const PlusMenu = latePart(async () => (await import('./PlusMenu')).PlusMenu);
const SidebarDrawer = latePart(async () => (await import('./sidebar/SidebarDrawer')).SidebarDrawer);
const StateDialog = latePart(async () => (await import('./life/StateDialog')).StateDialog);

/** What is opened most is fetched once the home stands: then a moment without the service cannot take it away. */
const PREPARE_AFTER_MS = 1500;

/** The day at a glance, and one question away from an answer. */
export function HomeScreen() {
  const { prefs, palette, resolvedTheme, resolvedLanguage, t } = useSettings();
  const { insets, width } = useResponsive();
  const router = useSafeRouter();
  const serverText = useServerText();
  const [layer, setLayer] = useState<'sidebar' | 'menu' | 'state'>();
  const [isPanelOpen, setIsPanelOpen] = useState(false);

  const period = useTenMinutes();
  const now = useHomeNow(period.getTime());
  const { overview, missing } = useLifeOverview();
  const inbox = useNewestNotices();
  const consult = useConsultChoice();
  const moment = { overview, now, hour: period.getHours() };
  const questions = useQuickQuestions(generateQuickQuestions(questionContextOf(moment)));

  useEffect(() => {
    const later = setTimeout(() => {
      prepareScreen('/chat').catch(() => {});
      SidebarDrawer.prepare();
    }, PREPARE_AFTER_MS);
    return () => clearTimeout(later);
  }, []);

  const closeLayer = () => setLayer(undefined);
  const openLifeState = () => {
    trackFeature('life-index', '生命指数');
    router.push('/current-state');
  };

  const stateText = serverText(overview?.stateText ?? '');
  const drawerWidth = Math.min(Math.round(width * 0.8 + 20), 420);
  // In the purple theme this page is a shade deeper than the others, in the colour of the skin.
  const background = resolvedTheme === 'purple' ? skinOf(prefs.skin).hero[2] : palette.bg;
  return (
    <Screen scrollable safeAreaEdges={[]} backgroundColor={background} style={styles.window}>
      <Aside isAside={layer === 'sidebar'} width={drawerWidth} onOpenSwipe={() => setLayer('sidebar')}>
        <HomeBackdrop />
        <KeyboardAvoidingView behavior="padding" style={styles.fill}>
          <View style={styles.fill}>
            <ScrollView
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              contentContainerStyle={[styles.column, { paddingTop: insets.top + 6 }]}
            >
              <HomeTopBar
                hasNews={inbox.unread > 0}
                onSidebar={() => setLayer('sidebar')}
                onMenu={() => setLayer('menu')}
              />
              <Greeting context={mindfulContextOf({ ...moment, lang: resolvedLanguage })} />
              <LifeCard
                overview={overview}
                weather={now?.weather}
                moment={momentLineOf(now, { prefs, language: resolvedLanguage, t })}
                stateText={stateText || t(missing)}
                onOpen={openLifeState}
                onOpenState={() => setLayer('state')}
              />
              <QuestionCards questions={questions} profile={consult.profile} />
            </ScrollView>
            {isPanelOpen && (
              <Pressable
                aria-label={t('关闭')}
                onPress={() => setIsPanelOpen(false)}
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
          <Composer consult={consult} isPanelOpen={isPanelOpen} onPanel={setIsPanelOpen}>
            <QuickTags profile={consult.profile} />
          </Composer>
        </KeyboardAvoidingView>
      </Aside>

      <PlusMenu visible={layer === 'menu'} profile={consult.profile} onClose={closeLayer} />
      <SidebarDrawer open={layer === 'sidebar'} width={drawerWidth} {...inbox} onClose={closeLayer} />
      <StateDialog open={layer === 'state'} state={overview} text={stateText} onClose={closeLayer} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The page that the drawer pushes aside must not make the window wider.
  window: { overflow: 'hidden' },
  fill: { flex: 1 },
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
});
