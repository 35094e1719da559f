import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';
import { codeBelowTitle } from '@/persona/typeCaption';

import { serifStyle } from '../poster/serif';

import type { FullConstitution } from './constitutionApi';
import { useLook } from './ConstitutionLook';
import type { OpenInfo } from './InfoLayer';
import { ClassicQuote, PlainWords, Quote, SmallHead, TagChips } from './PageParts';

type IdentityPanelProps = { reading: FullConstitution; fontsLoaded: boolean; onInfo: OpenInfo };

/** What the type is called, where it belongs, and in one line what it is like. */
export function IdentityPanel({ reading, fontsLoaded, onInfo }: IdentityPanelProps) {
  const { t, palette } = useSettings();
  const { accent, wash } = useLook();
  const { persona, constitution } = reading;
  const { code, englishName, title, yinyang, deruDazName, stateWord } = persona;
  const { element, tone, season } = constitution;
  return (
    <View style={[styles.card, { backgroundColor: palette.card }]}>
      <View style={styles.head}>
        <View style={styles.names}>
          <Text size="title" style={[{ color: accent }, serifStyle(fontsLoaded)]}>
            {t(title)}
          </Text>
          <Text size="detail" tone="sub">
            {[codeBelowTitle(t, persona), englishName].filter((text) => text !== t(title)).join(' · ')}
          </Text>
        </View>
        <View style={[styles.badge, { backgroundColor: wash }]}>
          <Text size="detail" weight="700" style={{ color: accent }}>
            {t(yinyang)}
          </Text>
        </View>
      </View>
      <View>
        <Row label={t('五行归属')}>
          <Text>
            {tpl(t, '{el}形 · {tone}音 · 应{season}', { el: t(element), tone: t(tone), season: t(season) })}
          </Text>
        </Row>
        <Row label={t('命息代码')} icon="information-circle-outline" onPress={() => onInfo('code')}>
          <Text weight="700" color={accent}>
            {t(code)}
          </Text>
        </Row>
        <Row label={t('灵枢原名')}>
          <Text>{`${t(deruDazName)} · ${t(stateWord)}`}</Text>
        </Row>
        <Row label={t('典籍出处')} icon="chevron-forward" onPress={() => onInfo('source')}>
          <Text>{t('《灵枢·阴阳二十五人》')}</Text>
        </Row>
      </View>
      <TagChips tags={persona.tags} onPress={(tag) => onInfo({ tag })} />
      <Quote>{t(persona.oneLiner)}</Quote>
    </View>
  );
}

type RowProps = { label: string; icon?: IconName; onPress?: () => void; children: ReactNode };

function Row({ label, icon, onPress, children }: RowProps) {
  const { palette } = useSettings();
  const content = (
    <>
      <Text size="body" tone="sub" style={styles.grow}>
        {label}
      </Text>
      {children}
      {icon && <Icon name={icon} size={16} tone="dim" />}
    </>
  );
  const look = [styles.row, { borderBottomColor: palette.border }];
  return onPress ? (
    <Touch onPress={onPress} style={look}>
      {content}
    </Touch>
  ) : (
    <View style={look}>{content}</View>
  );
}

/** The old text beside today's words. */
export function ClassicBar({ reading }: { reading: FullConstitution }) {
  const { t, palette } = useSettings();
  const { accent } = useLook();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={[styles.classic, { backgroundColor: palette.card }]}>
      <Touch aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.bar}>
        <Icon name="book-outline" size={18} color={accent} />
        <Text size="body" weight="600" style={styles.grow}>
          {tpl(t, '经典原文对照 · 《灵枢》{name}之人', { name: t(reading.persona.deruDazName) })}
        </Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} tone="dim" />
      </Touch>
      {isOpen && (
        <View style={styles.open}>
          <ClassicQuote elementMeta={reading.elementMeta} />
          <SmallHead>{t('白话译文')}</SmallHead>
          <PlainWords constitution={reading.constitution} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  card: {
    marginTop: -30,
    gap: 14,
    padding: 20,
    borderRadius: 24,
    boxShadow: '0 10px 32px rgba(40, 24, 100, 0.12)',
  },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 10 },
  // A long word beside them goes below them.
  names: { flexGrow: 1, flexShrink: 1, flexBasis: '55%' },
  badge: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 14, marginTop: 4 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  classic: { borderRadius: 18, paddingHorizontal: 16 },
  bar: { minHeight: 52, paddingVertical: 8, flexDirection: 'row', alignItems: 'center', gap: 10 },
  open: { gap: 10, paddingBottom: 16 },
});
