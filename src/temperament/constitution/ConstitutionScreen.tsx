import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type ScrollViewInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Further } from '@/core/screen/frame/Further';
import type { IconName } from '@/core/screen/Icon';
import { Screen } from '@/core/screen/Screen';
import { useSessionToken } from '@/core/session/useSessionToken';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';
import { completeTask, POINTS } from '@/points/pointsApi';

import { useSerif } from '../poster/serif';
import { ConstitutionSheets, type ConstitutionLayer } from '../sharing/ConstitutionSheets';
import { TypeBottomBar } from '../TypeBottomBar';

import { CURRENT_CONSTITUTION, INNATE_CONSTITUTION, isFull, type FullConstitution } from './constitutionApi';
import { ConstitutionHeader } from './ConstitutionHeader';
import { ConstitutionLook, ConstitutionPalette, useLook } from './ConstitutionLook';
import { ConstitutionNavBar, NAV_BAR_HEIGHT } from './ConstitutionNavBar';
import { ConstitutionStates } from './ConstitutionStates';
import { useCTheme } from './constitutionTheme';
import { ClassicBar, IdentityPanel } from './IdentityPanel';
import { InfoLayer, type Info } from './InfoLayer';
import { CareerSection, HealthSection, MatchSection } from './LivingSections';
import { FeatureSection, MindSection, VerseSection } from './PersonSections';
import { RadarCard, type SectionKey } from './RadarCard';
import { SectionHeader } from './SectionCard';

/** Which of the twenty-five types the user is, by the latest inquiry or by birth, and all that goes with it. */
export function ConstitutionScreen() {
  const isInnate = useSafeSearchParams<'/life-archive-constitution'>().source === 'innate';
  const resource = useResource(isInnate ? INNATE_CONSTITUTION : CURRENT_CONSTITUTION);
  const { theme } = useCTheme();
  const { data } = resource;
  const reading = isFull(data) ? data : undefined;
  usePointsFor(reading);
  return (
    <ConstitutionPalette>
      <Screen
        backgroundColor={theme.bg}
        statusBarStyle={reading && 'light'}
        safeAreaEdges={reading ? [] : undefined}
        scrollable
      >
        {reading ? (
          <ConstitutionLook theme={theme} colors={reading.elementMeta.colors}>
            <ConstitutionPage reading={reading} isInnate={isInnate} />
          </ConstitutionLook>
        ) : (
          <ConstitutionStates resource={resource} />
        )}
      </Screen>
    </ConstitutionPalette>
  );
}

/** Looking at one's type earns points once a day; the service refuses to be told again. */
function usePointsFor(reading: FullConstitution | undefined) {
  const token = useSessionToken();
  const isShown = !!reading && !!token;
  useEffect(() => {
    if (!isShown) return;
    completeTask('constitution_quick').then(
      () => markStale(POINTS),
      () => {},
    );
  }, [isShown]);
}

type PageProps = { reading: FullConstitution; isInnate: boolean };

function ConstitutionPage({ reading, isInnate }: PageProps) {
  const { t } = useSettings();
  const { theme, accent, fill } = useLook();
  const fontsLoaded = useSerif();
  const [layer, setLayer] = useState<ConstitutionLayer>();
  const [info, setInfo] = useState<Info>();
  const [scroll] = useState(() => new Animated.Value(0));
  const { scroller, notePlace, jump } = useSectionJump();
  const { bottom } = useSafeAreaInsets();
  const { persona } = reading;
  const sections: readonly { key: SectionKey; icon: IconName; title: string; content: ReactNode }[] = [
    {
      key: 'verse',
      icon: 'pencil-outline',
      title: t('命息判词'),
      content: <VerseSection reading={reading} onInfo={setInfo} />,
    },
    {
      key: 'feature',
      icon: 'body-outline',
      title: t('形色特征'),
      content: reading.elementMeta.physique && <FeatureSection reading={reading} />,
    },
    { key: 'mind', icon: 'bulb-outline', title: t('心性源码'), content: <MindSection reading={reading} /> },
    {
      key: 'career',
      icon: 'briefcase-outline',
      title: t('职业情感'),
      content: <CareerSection reading={reading} />,
    },
    {
      key: 'health',
      icon: 'leaf-outline',
      title: t('养生指南'),
      content: <HealthSection reading={reading} />,
    },
    {
      key: 'match',
      icon: 'people-outline',
      title: t('社交配对'),
      content: <MatchSection reading={reading} />,
    },
  ];
  return (
    <>
      <Animated.ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
          useNativeDriver: Platform.OS !== 'web',
        })}
        contentContainerStyle={{ paddingBottom: 108 + bottom }}
      >
        <ConstitutionHeader
          persona={persona}
          isInnate={isInnate}
          fontsLoaded={fontsLoaded}
          onWallpaper={() => setLayer('wallpaper')}
        />
        <View onLayout={notePlace('column')} style={styles.column}>
          <IdentityPanel reading={reading} fontsLoaded={fontsLoaded} onInfo={setInfo} />
          <ClassicBar reading={reading} />
          <RadarCard reading={reading} onJump={jump} />
          <Further>
            {sections.map(
              ({ key, icon, title, content }) =>
                content && (
                  <View key={key} onLayout={notePlace(key)} style={styles.section}>
                    <SectionHeader icon={icon} title={title} accent={accent} />
                    {content}
                  </View>
                ),
            )}
          </Further>
        </View>
      </Animated.ScrollView>
      <ConstitutionNavBar
        scroll={scroll}
        title={tpl(t, isInnate ? '{title} · 先天五行人' : '{title} · 五行气质', { title: t(persona.title) })}
        onMore={() => setLayer('more')}
      />
      <TypeBottomBar
        code={persona.code}
        onCard={() => setLayer('poster')}
        colors={{ bar: theme.barBg, edge: theme.barBorder, accent: fill }}
      />
      <ConstitutionSheets
        result={reading}
        isInnate={isInnate}
        fontsLoaded={fontsLoaded}
        layer={layer}
        onLayer={setLayer}
      />
      <InfoLayer info={info} reading={reading} onClose={() => setInfo(undefined)} />
    </>
  );
}

/** Free room above a section that was jumped to: the bar with the title lies there. */
const ABOVE = 12;

/** Notes where the sections are and scrolls to one of them; what is not there counts as the beginning. */
function useSectionJump() {
  const scroller = useRef<ScrollViewInstance>(null);
  const places = useRef<Partial<Record<SectionKey | 'column', number>>>({});
  const notePlace =
    (key: SectionKey | 'column') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      places.current[key] = nativeEvent.layout.y;
    };
  const { top } = useSafeAreaInsets();
  const jump = (key: SectionKey) => {
    const { column = 0, verse = 0, [key]: place = verse } = places.current;
    scroller.current?.scrollTo({ y: Math.max(0, column + place - ABOVE - NAV_BAR_HEIGHT - top) });
  };
  return { scroller, notePlace, jump };
}

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    gap: 14,
  },
  section: { gap: 12 },
});
