import { Image, StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { VERSE } from '@/core/theme/verse';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE } from '@/core/theme/tokens';
import { quoted } from '@/i18n/joined';
import { zh } from '@/i18n/zh';
import { digitalAvatarFor, picturesOf } from '@/persona/avatars';
import { codeBelowTitle } from '@/persona/typeCaption';
import { useProfile } from '@/core/profiles/profileApi';

import { GlassCard } from '../../look/GlassCard';
import { INQUIRY_ELEMENT_COLORS, NO_ELEMENT_COLOR } from '../../look/inquiryPalette';
import { SourceHead } from '../../look/SourceHead';
import type { InquiryTemperament, StoredInquiry } from '../inquiryReport';

/** The temperament that an inquiry found; without one there is nothing to tell. */
export function TemperamentTab({ report, constitution }: StoredInquiry) {
  const { t } = useSettings();
  const router = useSafeRouter();
  if (!constitution) return null;
  const { persona, tags } = constitution;
  return (
    <>
      <ClassicCard temperament={constitution} />
      <FigureCard temperament={constitution} />
      {!!persona && (
        <GlassCard>
          <SourceHead title="气质详解 · 你是哪种人" />
          <Text size="body">{persona}</Text>
          <Pills texts={(tags ?? []).map((tag) => `#${tag}`)} />
        </GlassCard>
      )}
      <FunCard temperament={constitution} />
      <GlassCard>
        <SourceHead title="辅助辨证 · 国标9种体质" />
        <Pills
          texts={(report.nineConstitutions ?? []).map(({ name, percent }) => `${t(name)} ${percent}%`)}
        />
        <Text size="note" tone="sub">
          {t('* 以五行气质为主，九种体质为辅')}
        </Text>
      </GlassCard>
      <TextLink label={t('查看完整五行气质报告 →')} onPress={router.to('/life-archive-constitution')} />
    </>
  );
}

type CardProps = { temperament: InquiryTemperament };

/** As the old book names it. */
function ClassicCard({ temperament }: CardProps) {
  const { t } = useSettings();
  const { element, yinyang, fullName, deruDazName, stateWord, verse, verseSource, totem } = temperament;
  const color = entryIn(INQUIRY_ELEMENT_COLORS, element) ?? NO_ELEMENT_COLOR;
  return (
    <GlassCard style={{ borderColor: color, backgroundColor: hexToRgba(color, 0.08) }}>
      <Pills texts={[t('《灵枢·阴阳二十五人》')]} />
      <View style={styles.names}>
        <Text role="heading" size="display" weight="700" color={color}>
          {t(deruDazName)}
        </Text>
        {!!stateWord && <Text>{quoted(t, t(stateWord))}</Text>}
      </View>
      <Pills
        texts={[
          element && `${t(element)}${t('形之人')}`,
          t(yinyang),
          fullName && codeBelowTitle(t, temperament),
        ].filter((text): text is string => !!text)}
      />
      {!!verse && (
        <View>
          <Text style={VERSE}>{t(verse)}</Text>
          {!!verseSource && <Text size="note" tone="sub">{`—— ${t(verseSource)}`}</Text>}
        </View>
      )}
      {!!totem && <Text size="detail" tone="sub">{`${t('命息图腾：')}${t(totem)}`}</Text>}
    </GlassCard>
  );
}

/** As people like to read it. */
function FigureCard({ temperament }: CardProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { code, name, title, englishName, oneLiner } = temperament;
  const { gender } = useProfile().data ?? {};
  const figure = digitalAvatarFor(code);
  return (
    <GlassCard>
      <Touch onPress={router.to('/five-elements-temperament', { code })} style={styles.figure}>
        <View style={styles.known}>
          {figure && <Image source={picturesOf(figure, gender).portrait} style={styles.portrait} />}
          <View style={styles.words}>
            <Pills texts={[t('雅称')]} />
            <Text size="title" weight="700">
              {[...new Set([t(name), t(title)])].join(' · ')}
            </Text>
            <Text size="detail" tone="sub">
              {[`${t('命息代码')} ${t(code)}`, englishName].filter(Boolean).join(' ｜ ')}
            </Text>
          </View>
        </View>
        {!!oneLiner && <Text size="body">{oneLiner}</Text>}
        <Text size="detail" weight="600" tone="primaryDeep">
          {t('点击查看趣味气质图鉴 · 娱乐解读 →')}
        </Text>
      </Touch>
      <Touch onPress={router.to('/favorites', { tab: 'avatar' })} style={styles.gallery}>
        <Icon name="albums-outline" size={16} tone="primaryDeep" />
        <Text size="detail" tone="primaryDeep" style={styles.fill}>
          {`${t('辨证气质形象已收录至「气质图鉴」（真我 · 收藏）')}${t(' · 点击查看 →')}`}
        </Text>
      </Touch>
    </GlassCard>
  );
}

const MATCHES = zh([
  { key: 'best', name: '灵魂伴侣' },
  { key: 'buddy', name: '最佳搭子' },
  { key: 'worst', name: '欢喜冤家' },
] as const);

const LUCKY = zh([
  { key: 'color', name: '幸运色' },
  { key: 'numbers', name: '幸运数' },
  { key: 'direction', name: '吉利方位' },
  { key: 'material', name: '开运材质' },
  { key: 'plant', name: '守护植物' },
] as const);

function FunCard({ temperament }: CardProps) {
  const { t } = useSettings();
  const { match, celebrities, lucky } = temperament;
  if (!match && !celebrities?.length && !lucky) return null;
  return (
    <GlassCard>
      <SourceHead title="趣味图鉴" />
      <Text size="note" tone="sub">
        {t('娱乐参考')}
      </Text>
      {MATCHES.map(({ key, name }) => {
        const other = match?.[key];
        return (
          other && (
            <View key={key} style={styles.pair}>
              <Text size="detail" tone="sub" style={styles.label}>
                {t(name)}
              </Text>
              <View style={styles.fill}>
                <Text size="body" weight="600">
                  {t(`${other.code}·${other.name}`)}
                </Text>
                {!!other.reason && (
                  <Text size="detail" tone="sub" numberOfLines={2}>
                    {other.reason}
                  </Text>
                )}
              </View>
            </View>
          )
        );
      })}
      {!!celebrities?.length && (
        <>
          <Text size="body" weight="700">
            {t('名人联想')}
          </Text>
          <Pills texts={celebrities} />
        </>
      )}
      {lucky && (
        <>
          <Text size="body" weight="700">
            {t('幸运元素')}
          </Text>
          {LUCKY.map(({ key, name }) => (
            <View key={key} style={styles.pair}>
              <Text size="detail" tone="sub" style={styles.label}>
                {t(name)}
              </Text>
              <Text size="body" style={styles.fill}>
                {t(lucky[key])}
              </Text>
            </View>
          ))}
        </>
      )}
    </GlassCard>
  );
}

function Pills({ texts }: { texts: readonly string[] }) {
  const { palette } = useSettings();
  return (
    <View style={styles.pills}>
      {texts.map((text) => (
        <View key={text} style={[styles.pill, { backgroundColor: palette.primaryLight }]}>
          <Text size="note" weight="600" tone="primaryDeep">
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 8 },
  figure: { gap: 8 },
  known: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  words: { flex: 1, gap: 4 },
  portrait: { width: 76, height: 76, borderRadius: 38, borderWidth: 1, borderColor: GOLD_LINE },
  gallery: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  pair: { flexDirection: 'row', gap: 10 },
  label: { width: 92 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: { flexShrink: 1, paddingVertical: 3, paddingHorizontal: 10, borderRadius: 12 },
});
