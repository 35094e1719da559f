import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { titleWithCode } from '@/persona/typeCaption';
import { apart } from '@/i18n/joined';

import type { FullConstitution, PartnerType } from './constitutionApi';
import { useLook } from './ConstitutionLook';
import { ColorChips, Prose, Quote, SmallHead, TintBox } from './PageParts';
import { SectionCard } from './SectionCard';
import { WuxingDiagram } from './WuxingDiagram';

type SectionProps = { reading: FullConstitution };

export function CareerSection({ reading: { persona } }: SectionProps) {
  const { t, palette } = useSettings();
  const { accent, theme } = useLook();
  const { careers, love, wealth, stress } = persona;
  return (
    <>
      <SectionCard icon="briefcase-outline" title={t('职业适配')} accent={accent}>
        <Text size="body" weight="700" tone="safe">
          {t('高适配职业')}
        </Text>
        <ColorChips texts={careers.high} color={palette.safe} />
        <Text size="body" weight="700" color={theme.danger}>
          {t('低适配职业')}
        </Text>
        <ColorChips texts={careers.low} color={theme.danger} />
      </SectionCard>
      <SectionCard icon="heart-outline" title={t('情感模式')} accent={accent}>
        <Prose>{love.mode}</Prose>
        <TintBox title={t('恋爱雷区')} color={theme.danger} text={apart(t, love.taboos, '；')} />
        <TintBox title={t('甜蜜点')} color={palette.safe} text={love.sweet} />
      </SectionCard>
      <SectionCard icon="wallet-outline" title={t('财富观 · ') + wealth.type} accent={accent}>
        <Prose>{wealth.desc}</Prose>
      </SectionCard>
      <SectionCard icon="thunderstorm-outline" title={t('压力反应 · ') + stress.type} accent={accent}>
        <Prose>{stress.desc}</Prose>
      </SectionCard>
    </>
  );
}

export function HealthSection({ reading: { persona } }: SectionProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { accent, fill, theme } = useLook();
  const { health, lucky } = persona;
  const regimen = [
    { label: t('宜食'), text: health.food },
    { label: t('宜动'), text: health.exercise },
    { label: t('宜时'), text: health.time },
    { label: t('预警'), text: health.warning },
  ];
  const fortunes = [
    { label: t('幸运色'), text: lucky.color },
    { label: t('幸运数'), text: lucky.numbers },
    { label: t('幸运方位'), text: lucky.direction },
    { label: t('幸运材质'), text: lucky.material },
    { label: t('幸运植物'), text: lucky.plant },
  ];
  return (
    <>
      <SectionCard icon="leaf-outline" title={t('顺时养生')} accent={accent}>
        {regimen.map(({ label, text }) => (
          <View key={label}>
            <SmallHead>{label}</SmallHead>
            <Prose>{t(text)}</Prose>
          </View>
        ))}
      </SectionCard>
      <SectionCard icon="sparkles-outline" title={t('幸运元素')} accent={accent}>
        <View style={styles.fortunes}>
          {fortunes.map(({ label, text }) => (
            <View key={label} style={[styles.fortune, { backgroundColor: theme.quoteBg }]}>
              <Text size="note" tone="sub">
                {label}
              </Text>
              <Text size="body" weight="600" style={styles.centred}>
                {t(text)}
              </Text>
            </View>
          ))}
        </View>
      </SectionCard>
      <SectionCard icon="book-outline" title={t('典籍依据')} accent={accent}>
        <Prose>{t(persona.source)}</Prose>
      </SectionCard>
      <Touch onPress={router.to('/cultivation')} style={[styles.wide, { backgroundColor: fill }]}>
        <Icon name="leaf" size={18} color={WHITE} />
        <Text weight="600" style={styles.light}>
          {t('去灵境 · 加入专属修炼计划')}
        </Text>
      </Touch>
    </>
  );
}

export function MatchSection({ reading: { persona, constitution } }: SectionProps) {
  const { t } = useSettings();
  const { accent } = useLook();
  const { title, code, name, match, celebrities = [] } = persona;
  return (
    <>
      <Text size="body" tone="sub" style={styles.centred}>
        {`${t('你的类型：')}${titleWithCode(t, { code, name, title })}`}
      </Text>
      <Partner icon="heart" color={PAINT.peony} label={t('灵魂伴侣')} {...match.best} />
      <Partner
        icon="people"
        color={PAINT.blue}
        label={t('最佳搭子')}
        code={match.buddy.code}
        name={match.buddy.name}
      />
      <Partner icon="thunderstorm" color={PAINT.fog} label={t('最雷配对')} {...match.worst} />
      {celebrities.length > 0 && (
        <SectionCard icon="star-outline" title={t('名人联想')} accent={accent}>
          <Prose>{`${t('与「')}${title}${t('」气质相通的人物')}`}</Prose>
          <ColorChips texts={celebrities} color={accent} />
        </SectionCard>
      )}
      <SectionCard icon="sync-outline" title={t('五行生克关系')} accent={accent}>
        <WuxingDiagram current={constitution.element} />
      </SectionCard>
    </>
  );
}

type PartnerProps = PartnerType & { icon: 'heart' | 'people' | 'thunderstorm'; color: string; label: string };

function Partner({ icon, color, label, code, name, reason }: PartnerProps) {
  const { t } = useSettings();
  return (
    <SectionCard icon={icon} title={label} accent={color}>
      <Text size="heading" weight="700">
        {t(`${code}·${name}`)}
      </Text>
      {!!reason && <Quote>{reason}</Quote>}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  light: { color: WHITE },
  fortunes: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  fortune: {
    flexBasis: '28%',
    flexGrow: 1,
    maxWidth: '32%',
    alignItems: 'center',
    gap: 2,
    padding: 10,
    borderRadius: 12,
  },
  wide: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 25,
    paddingHorizontal: 20,
  },
});
