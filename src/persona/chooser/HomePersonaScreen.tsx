import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showToast } from '@/core/dialogs/toast';
import { Segments } from '@/core/form/Segments';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Further } from '@/core/screen/frame/Further';
import { Row } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { useProfile } from '@/core/profiles/profileApi';

import { DIGITAL_AVATAR_COUNT } from '../avatarNames';
import {
  AUTO_PERSONA_KEY,
  isPersonaUnlocked,
  personaKeyOf,
  personaOptions,
  SPIRIT_IMAGE,
  type PersonaMode,
  type PersonaOption,
  type PersonaSlot,
} from '../personaSlots';
import { FigureGrid } from './FigureGrid';
import { editedNames, PERSONA_MODE_CHOICES, PERSONA_SLOT_TABS } from './figurePlaces';
import { FigurePreview } from './FigurePreview';
import { LockedFigureDialog } from './LockedFigureDialog';
import { ModeRow } from './ModeRow';
import { useFigures } from './useFigures';

const TOAST_MS = 2200;

/** Which figure stands where in the app, and where one shows at all. */
export function HomePersonaScreen() {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const { slot: asked } = useSafeSearchParams<'/home-persona'>();
  const { config, unlocked, change, friendOf } = useFigures();
  const [slot, setSlot] = useState<PersonaSlot>(asked === 'archive' ? 'archive' : 'home');
  const [locked, setLocked] = useState<PersonaOption>();

  const isArchive = slot === 'archive';
  const isSplit = config.mode === 'split';
  const current = personaKeyOf(config, slot);
  const follows = { key: AUTO_PERSONA_KEY, label: t('跟随当前气质形象'), source: SPIRIT_IMAGE };
  const options = personaOptions(t, useProfile().data?.gender);
  const figures = isArchive ? [follows, ...options] : options;

  const say = (title: string) => showToast({ kind: 'success', title, durationMs: TOAST_MS });

  const chooseMode = async (mode: PersonaMode, label: string) => {
    if (mode === config.mode) return;
    await change({ mode });
    if (mode === 'split') setSlot('home');
    say(t(label));
  };

  const choose = async (option: PersonaOption) => {
    const { key, label } = option;
    if (!isPersonaUnlocked(key, unlocked)) return setLocked(option);
    if (key === current) return say(t('当前正在使用该形象'));
    await change(isArchive || isSplit ? { [slot]: key } : { home: key, profile: key });
    say(`${t('已更换为')} ${label}`);
  };

  return (
    <Screen>
      <PageHeader
        title={t('数字人')}
        right={
          <View style={[styles.count, { backgroundColor: palette.primaryLight }]}>
            <Text size="detail" weight="700" tone="primaryDeep">
              {`${unlocked.length} / ${DIGITAL_AVATAR_COUNT}`}
            </Text>
          </View>
        }
      />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.column}>
          <FigurePreview
            figure={current}
            name={figures.find(({ key }) => key === current)?.label ?? t('灵枢 · 澄岚数字精灵')}
            place={editedNames(config, slot).map(t).join(' · ')}
          />
          <Heading>{t('显示位置')}</Heading>
          <View role="radiogroup" aria-label={t('显示位置')} style={styles.modes}>
            {PERSONA_MODE_CHOICES.map(({ key, ...words }) => (
              <ModeRow
                key={key}
                {...words}
                testID={`persona-mode-${key}`}
                isChosen={key === config.mode}
                onPress={() => void chooseMode(key, words.label)}
              />
            ))}
          </View>
          <Heading>{t('编辑位置')}</Heading>
          <Segments
            label={t('编辑位置')}
            options={PERSONA_SLOT_TABS}
            nameOf={({ label }) => t(label)}
            testIDOf={({ key }) => `persona-slot-${key}`}
            isChosen={({ key }) => key === slot}
            onChoose={({ key }) => setSlot(key)}
          />
          <View style={styles.hint}>
            <Text size="detail" tone="sub">
              {isArchive
                ? t(
                    '生命档案的数字人：选「跟随当前气质形象」会随你的五行气质自动变化，也可固定成某个已获得的形象。',
                  )
                : isSplit
                  ? t('当前为「每个位置各自设置」，这里选择的形象只影响上面选中的位置。')
                  : t('首页与真我页共用同一个形象，选中的形象会同时应用到两处。')}
            </Text>
            <Text size="detail" tone="sub">
              {t(
                '只能替换已获得的形象。完成档案并做完一次 AI 探询即可获得自己的专属形象；与好友、家人建档或邀请配对测算，可获得对方的形象。',
              )}
            </Text>
          </View>
          <Further>
            <FigureGrid
              figures={figures}
              current={current}
              isUnlocked={(key) => isPersonaUnlocked(key, unlocked)}
              friendOf={friendOf}
              onChoose={(option) => void choose(option)}
            />
            <Heading>{t('数字人详情')}</Heading>
            <View
              testID="persona-detail-entry"
              style={[styles.detail, { backgroundColor: palette.card, borderColor: palette.border }]}
            >
              <Row
                last
                icon="pulse-outline"
                label={t('生命指数趋势 · 精气神 · 养生方案')}
                onPress={router.to('/life-archive-digital')}
              />
            </View>
          </Further>
        </View>
      </ScrollView>
      <LockedFigureDialog figure={locked} onClose={() => setLocked(undefined)} />
    </Screen>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" size="heading" weight="700" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  count: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 14 },
  column: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 16, gap: 12 },
  heading: { marginTop: 12 },
  modes: { gap: 10 },
  hint: { gap: 6, paddingHorizontal: 4 },
  detail: { borderRadius: 18, borderWidth: 1, overflow: 'hidden' },
});
