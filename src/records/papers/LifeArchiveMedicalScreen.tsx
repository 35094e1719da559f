import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { AddDataSheet } from './AddDataSheet';
import { ATTACHMENTS, MEDICAL_SECTIONS, type MedicalSection } from './papersApi';
import { useSectionStates, type SectionState } from './useSectionStates';

const MEDICAL_SECTION_ROUTES: Record<string, ScreenPath | undefined> = {
  card: '/life-archive-medical-card',
  emergency: '/life-archive-emergency-card',
  records: '/life-archive-record-folder',
  visits: '/life-archive-visit-records',
  past: '/life-archive-health-past',
  family: '/life-archive-health-family',
  personal: '/life-archive-health-personal',
  gene: '/life-archive-genetic-card',
};

/** How far the user's medical materials are filled in, and the way to each. */
export function LifeArchiveMedicalScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const sections = useResource(MEDICAL_SECTIONS);
  const papers = useResource(ATTACHMENTS);
  const states = useSectionStates();
  const [isAdding, setIsAdding] = useState(false);

  const handleOpenSection = (key: string) => {
    const route = Object.hasOwn(MEDICAL_SECTION_ROUTES, key) && MEDICAL_SECTION_ROUTES[key];
    if (route) router.push(route);
  };

  return (
    <Screen>
      <PageHeader
        title={t('就医资料')}
        right={
          <Touch onPress={() => setIsAdding(true)} style={styles.upload}>
            <Icon name="cloud-upload-outline" size={18} tone="primaryDeep" />
            <Text size="body" weight="600" tone="primaryDeep" style={styles.shrink}>
              {t('立即上传')}
            </Text>
          </Touch>
        }
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
        <Loaded resource={sections} isEmpty={() => false}>
          {(list) => (
            <ArchiveCard>
              <ArchiveSectionTitle icon="medkit-outline" title={t('就医资料管理')} />
              <View style={styles.tiles}>
                {list.map((section) => (
                  <SectionTile
                    key={section.key}
                    section={section}
                    state={states[section.key]}
                    onOpen={() => handleOpenSection(section.key)}
                  />
                ))}
              </View>
            </ArchiveCard>
          )}
        </Loaded>
        {sections.data && <WhoReads seen={sections.data.filter(({ isSeenByFamily }) => isSeenByFamily)} />}
      </ScrollView>
      <AddDataSheet
        visible={isAdding}
        onClose={() => setIsAdding(false)}
        onUploaded={() => void papers.reload()}
      />
    </Screen>
  );
}

function WhoReads({ seen }: { seen: readonly MedicalSection[] }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <>
      <Text size="note" tone="sub" style={styles.note}>
        {seen.length
          ? tpl(t, '家人能看到：{names}。其他就医资料仅本人可见。', {
              names: listed(
                t,
                seen.map(({ name }) => t(name)),
              ),
            })
          : t('就医资料仅本人可见，家庭成员需授权后查看')}
      </Text>
      {seen.length > 0 && (
        <TextLink label={t('隐私权限管理')} onPress={router.to('/life-archive-permission')} />
      )}
    </>
  );
}

type SectionTileProps = { section: MedicalSection; state: SectionState | undefined; onOpen: () => void };

function SectionTile({ section: { icon, name, action }, state, onOpen }: SectionTileProps) {
  const { palette, isLargeType, t } = useSettings();
  // In large type they stand one below the other.
  const flexBasis = isLargeType ? '100%' : '42%';
  return (
    <Touch
      onPress={onOpen}
      style={[styles.tile, { flexBasis, backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={styles.head}>
        <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
          <Icon name={icon} size={20} tone="primaryDeep" />
        </View>
        {state && (
          <View
            style={[
              styles.pill,
              { backgroundColor: state.filled ? hexToRgba(palette.safe, 0.14) : palette.primaryLight },
            ]}
          >
            <Text
              size="mark"
              weight="600"
              tone={state.filled ? 'safe' : 'sub'}
              numberOfLines={2}
              style={styles.state}
            >
              {state.text}
            </Text>
          </View>
        )}
      </View>
      <Text weight="700">{t(name)}</Text>
      <View style={styles.action}>
        <Text size="note" tone="sub" style={styles.fill}>
          {t(action)}
        </Text>
        <Icon name="chevron-forward" size={13} tone="dim" />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  shrink: { flexShrink: 1 },
  upload: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { flexGrow: 1, gap: 4, padding: 12, borderRadius: 18, borderWidth: 1 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 4, marginBottom: 6 },
  seal: { width: 40, height: 40, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  pill: {
    flexShrink: 1,
    alignSelf: 'flex-start',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  state: { textAlign: 'center' },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fill: { flex: 1 },
  note: { textAlign: 'center' },
});
