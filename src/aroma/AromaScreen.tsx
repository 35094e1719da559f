/*
 * Shows the day's blend and, below it, the tools to diagnose, mix, look up and buy. The day's
 * blend is loaded once for the whole page, and a blend the user makes in CustomBlender travels up
 * through onBlend and takes its place. Card, consultant, products and shared text then all follow
 * the blend that is shown. If there is no blend for the day, a medical notice stands in place of
 * the card and of everything beneath it.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { ConsultantCard } from '@/core/screen/ConsultantCard';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Further } from '@/core/screen/frame/Further';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { openShare } from '@/social/sharing/openShare';
import { rewardedShare } from '@/social/sharing/shareEvents';

import { AROMA_QUESTION } from './aromaQuestion';
import {
  AROMA_BASE_OILS,
  AROMA_HEALTH,
  AROMA_OILS,
  AROMA_SCENES,
  AROMA_SYMPTOMS,
  aromaProducts,
  FORMULAS,
  TODAYS_BLEND,
  TODAYS_PRODUCTS,
} from './aromaApi';
import { AromaDiagnoseSection } from './AromaDiagnoseSection';
import { dropsOf } from './aromaNotes';
import { AromaProducts } from './AromaProducts';
import type { AromaBlend, MadeBlend } from './aromaRecords';
import { BlendCard } from './BlendCard';
import { CustomBlender } from './CustomBlender';
import { FormulaLibrary } from './FormulaLibrary';
import { OilCatalogue } from './OilCatalogue';

/**
 * How many oils the shared text names; of a blend with six, the first four are listed.
 */
const MOST_SHARED = 4;

/** The scent of the day, and everything to find, blend and keep one's own. */
export function AromaScreen() {
  const { t } = useSettings();
  const today = useResource(TODAYS_BLEND);
  /** Shown in place of the day's blend, until the next visit. */
  const [made, setMade] = useState<MadeBlend>();
  // The inner function is the cleanup, so the made blend is dropped when the screen loses focus.
  // The useCallback with no dependencies is needed: a new function on each render would run the
  // cleanup again and wipe a blend as soon as it was made.
  useFocusEffect(useCallback(() => () => setMade(undefined), []));
  // The made blend goes before the day's. The last step turns a null from the server into
  // undefined, so that sharing has one way to say that there is none.
  const blend = made?.blend ?? today.data?.blend ?? undefined;

  // The header's button works before the blend has loaded or when there is none: it then shares
  // the page itself, under the id aroma_page and with general words.
  const share = () =>
    openShare({
      message: sharedWords(t, blend),
      onChannel: rewardedShare('blend', {
        feature: 'aroma',
        itemId: blend ? `blend_${today.data?.date || 'today'}` : 'aroma_page',
        itemTitle: blend ? t(blend.name) : t('芳香疗愈'),
      }),
    });
  // An answer without a blend counts as empty, which is when the advice to ask a doctor appears.
  // AromaPage sits inside the loaded branch, so none of its requests start before there is a daily
  // blend.
  return (
    <Screen>
      <PageHeader
        title={t('芳香疗愈')}
        right={<IconButton icon="share-social-outline" label={t('分享')} onPress={share} />}
      />
      <ScrollView contentContainerStyle={page.column}>
        <Loaded
          resource={today}
          waiting="气味引擎正在为你调配今日香方…"
          isEmpty={({ blend: daily }) => !daily}
          empty={
            <Notice
              icon="medkit-outline"
              title={t('先问医生')}
              text={t('有哮喘、肺病或癫痫时，香气可能引起发作。用精油之前，先问医生。')}
            />
          }
        >
          {({ date, blend: daily }) =>
            daily && (
              <>
                <BlendCard
                  blend={made?.blend ?? daily}
                  purpose={made?.purpose}
                  date={date}
                  onToday={() => setMade(undefined)}
                />
                <Further>
                  <AromaPage blend={made?.blend ?? daily} daily={daily} onBlend={setMade} />
                </Further>
              </>
            )
          }
        </Loaded>
      </ScrollView>
    </Screen>
  );
}

/**
 * blend is what is shown and daily is the day's own; they are the same object until the user makes
 * one.
 */
type AromaPageProps = { blend: AromaBlend; daily: AromaBlend; onBlend: (made: MadeBlend) => void };

function AromaPage({ blend, daily, onBlend }: AromaPageProps) {
  const { t } = useSettings();
  // Each list falls back to an empty one while it loads or if it fails, so the sections draw at
  // once and fill up later. Health has no such fallback, as CustomBlender shows a text of its own
  // without it.
  const oils = useResource(AROMA_OILS).data ?? [];
  const baseOils = useResource(AROMA_BASE_OILS).data ?? [];
  const scenes = useResource(AROMA_SCENES).data ?? [];
  const symptoms = useResource(AROMA_SYMPTOMS).data ?? [];
  const health = useResource(AROMA_HEALTH).data;
  const formulas = useResource(FORMULAS).data ?? [];
  // Asks for products by the names of the oils. The test is on identity: without a made blend both
  // props hold the same object and the request stays off, as the day's products have their own
  // resource.
  const forBlend = useResource(aromaProducts(blend.oils.map(({ name }) => name)), {
    enabled: blend !== daily,
  }).data;
  const forDay = useResource(TODAYS_PRODUCTS).data;
  // The day's products stand in while those for a made blend are loading, and also when the search
  // finds none. If both are empty the section is left out.
  const products = forBlend?.length ? forBlend : forDay;
  return (
    <>
      <AromaDiagnoseSection groups={symptoms} />
      <CustomBlender oils={oils} baseOils={baseOils} health={health} scenes={scenes} onBlend={onBlend} />
      <FormulaLibrary formulas={formulas} />
      <AromaConsultant blend={blend} />
      {!!products?.length && <AromaProducts products={products} />}
      <OilCatalogue oils={oils} />
      <Text size="note" tone="sub" style={styles.closing}>
        {t(
          '精油为芳香调理用品，不能替代药物。皮肤使用务必以基础油稀释至 1%-3%，孕妇、婴幼儿、癫痫患者慎用，首次使用请做皮肤测试。',
        )}
      </Text>
    </>
  );
}

/**
 * Opens the consultant with the standing question and, on the next line, the blend on screen with
 * its drops, carrier and method, so the answer can refer to a blend the user has just made.
 */
function AromaConsultant({ blend }: { blend: AromaBlend }) {
  const { t } = useSettings();
  const chosen = tpl(t, '今日香方：{oils}，加入{base}。{method}', {
    oils: listed(
      t,
      blend.oils.map(({ name, drops }) => `${t(name)} ${dropsOf(t, drops)}`),
    ),
    base: t(blend.baseOil),
    method: t(blend.method),
  });
  return (
    <ConsultantCard
      title={t('AI 芳香顾问')}
      text={t('说说你的状态，让 AI 结合你的体质档案给出专属调香建议')}
      question={`${t(AROMA_QUESTION)}\n${chosen}`}
    />
  );
}

/**
 * Without a blend the text is a general invitation. A blend with no oils gives an empty string
 * when joined, and the phrase 古法配伍 fills that gap.
 */
function sharedWords(t: (text: string) => string, blend: AromaBlend | undefined): string {
  const app = t('澄岚');
  if (!blend) return tpl(t, '{app} · 芳香疗愈\n气味引擎辨证调配 · 五脏芳香指南，邀你共享', { app });
  const oils = blend.oils
    .slice(0, MOST_SHARED)
    .map(({ name }) => t(name))
    .join(t('、'));
  return tpl(
    t,
    '{app} · 芳香疗愈\n今日香方「{name}」\n前中后调：{oils}\n基底：{base}\n以自然香气调和五脏，邀你共享',
    { app, name: t(blend.name), oils: oils || t('古法配伍'), base: t(blend.baseOil) },
  );
}

const styles = StyleSheet.create({
  closing: { textAlign: 'center' },
});
