/*
 * Lays out the top of the archive: the day's card on the left, a large figure behind it on the
 * right, the title of the person's type and a button for changing the figure. The record flows
 * down into the card, the figure and both dialogs, while taps come back up as callbacks that
 * navigate or open a dialog. Whether the person has a rated title steers the figure, the title's
 * look and where a tap on either leads.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';

import { SELF, type MemberOverview } from '@/core/profiles/lifeRecords';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { GOLD_LINE } from '@/core/theme/tokens';
import { digitalHumanSource } from '@/persona/digitalHuman';
import { AUTO_PERSONA_KEY, personaSlot, resolvePersonaSource } from '@/persona/personaSlots';
import { serifStyle, useSerif } from '@/temperament/poster/serif';

import { HeroCard } from './HeroCard';
import { ArchiveStateDialog, ZiwuDialog } from './HeroDialogs';
import { ratedTitleOf } from './temperament';

/**
 * `memberKey` is either `SELF` or the id that is handed to the metric page as `memberId`, so it
 * must belong to the same person as `record`.
 */
type HeroProps = { record: MemberOverview; memberKey: string };

/** The chosen person as they are today: the card, and the figure of their type beside it. */
export function Hero({ record, memberKey }: HeroProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  // One value serves both dialogs, so they can't be open at the same time; undefined means that
  // neither is.
  const [dialog, setDialog] = useState<'hours' | 'state'>();
  const close = () => setDialog(undefined);
  // Undefined as long as there is no rated title. The figure, the written title and `openType` all
  // go by this one value, which keeps them in agreement.
  const title = ratedTitleOf(record);

  // The rating is asked first: a rated person opens the page of their type, whoever they are.
  // Without a rating the user goes to their own profile and a relative to the family page, as the
  // birth details are missing there.
  const openType = () => {
    if (title) router.push('/five-elements-temperament', { key: record.constitution?.key ?? '' });
    else if (memberKey === SELF) router.push('/life-archive-profile');
    else router.push('/life-archive-family');
  };
  // Spreading `false` adds nothing, so the user's own metric is opened with `{ key }` alone, and
  // that of a relative with the key 'm1' with `{ key, memberId: 'm1' }`.
  const openMetric = (key: string) =>
    router.push('/life-archive-metric', { key, ...(memberKey !== SELF && { memberId: memberKey }) });

  // Siblings that come later are drawn on top, so the figure has to stay first for the card, the
  // title and the persona button to lie over it and receive their taps. `useFigure` is a hook
  // although it is called within the JSX; it must stay unconditional.
  return (
    <View style={[styles.hero, LEFT_TO_RIGHT]}>
      <Touch testID="digital-human-btn" aria-label={t('数字人')} onPress={openType} style={styles.figure}>
        <Stage />
        <PictureView
          source={useFigure(record, !!title)}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      </Touch>
      <HeroCard
        record={record}
        onOpenMetric={openMetric}
        onOpenHours={() => setDialog('hours')}
        onOpenState={() => setDialog('state')}
      />
      <TemperamentTitle title={title} onPress={openType} />
      <Touch
        testID="archive-change-persona"
        aria-label={t('更换形象')}
        onPress={router.to('/home-persona', { slot: 'archive' })}
        style={styles.persona}
      >
        <View style={[styles.seal, { backgroundColor: palette.card }]}>
          <Icon name="color-palette-outline" size={17} tone="primaryDeep" />
        </View>
      </Touch>
      <ZiwuDialog open={dialog === 'hours'} record={record} onClose={close} />
      <ArchiveStateDialog open={dialog === 'state'} record={record} onClose={close} />
    </View>
  );
}

/** The figure that the user chose for the archive, else the one of the person's type. */
function useFigure({ constitution, gender }: MemberOverview, isRated: boolean): number {
  // Undefined while the resource has no data, in which case the figure of the person's type is
  // shown until a choice is known.
  const chosen = useResource(personaSlot('archive')).data?.key;
  // The automatic key counts as no choice and falls through to the type.
  if (chosen && chosen !== AUTO_PERSONA_KEY) return resolvePersonaSource(chosen, gender);
  const { key, elegantName, fullName } = constitution ?? {};
  // The names are handed over in the order key, elegant name, full name. An unrated person passes
  // an empty list, even if the record holds a constitution, which leaves only the gender to go by.
  return digitalHumanSource(isRated ? [key, elegantName?.trim(), fullName] : [], gender);
}

/**
 * Used both for the size of the drawing and for the shapes in it, so the two can't drift apart.
 */
const [STAGE_WIDTH, STAGE_HEIGHT] = [230, 46];

function Stage() {
  const { palette } = useSettings();
  // On the web an SVG id is looked up in the whole document, so a fixed one could make two stages
  // share a gradient.
  const glow = useId();
  // The centre, 115 and 23, doubles as the radii of the glow, which therefore just touches the
  // edges of the drawing. The gold outline is smaller, with radii of 89.7 and 13.8.
  const [x, y] = [STAGE_WIDTH / 2, STAGE_HEIGHT / 2];
  return (
    <Svg width={STAGE_WIDTH} height={STAGE_HEIGHT} style={styles.stage}>
      <Defs>
        <RadialGradient id={glow}>
          <Stop offset="0" stopColor={palette.primary} stopOpacity={0.32} />
          <Stop offset="1" stopColor={palette.primary} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Ellipse cx={x} cy={y} rx={x} ry={y} fill={`url(#${glow})`} />
      <Ellipse cx={x} cy={y} rx={x * 0.78} ry={y * 0.6} fill="none" stroke={GOLD_LINE} strokeOpacity={0.5} />
    </Svg>
  );
}

/** Chinese is written from top to bottom; other words are turned. */
function TemperamentTitle({ title, onPress }: { title: string | undefined; onPress: () => void }) {
  const { isDark, t } = useSettings();
  const hasSerif = useSerif();
  const text = t(title ?? '待评定');
  // Tests the translated text, not the language setting, and every character must be Han. '待评定' is
  // set one character per line, whereas a single space, Latin letter or punctuation mark sends the
  // whole text to the other branch.
  const isChinese = /^\p{Script=Han}+$/u.test(text);
  // A rated title changes colour with dark mode; the placeholder has the same muted colour in
  // both.
  const color = title ? (isDark ? PAINT.lilacMist : PAINT.twilight) : PAINT.fog;
  return (
    <Touch
      aria-label={title ? text : t('五行气质待评定，点击补全出生时辰')}
      onPress={onPress}
      style={styles.title}
    >
      {isChinese ? (
        [...text].map((character, index) => (
          <Text key={index} size="title" style={[serifStyle(hasSerif), styles.character, { color }]}>
            {character}
          </Text>
        ))
      ) : (
        <Text size="detail" weight="700" style={[styles.word, { color }]}>
          {text}
        </Text>
      )}
    </Touch>
  );
}

/**
 * The figure is positioned absolutely and takes no room in the layout, so `minHeight` is what
 * keeps the hero tall enough when the card is short.
 */
const styles = StyleSheet.create({
  hero: {
    width: '100%',
    maxWidth: 460,
    minHeight: 387,
    alignSelf: 'center',
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingLeft: 16,
    paddingVertical: 14,
  },
  figure: { position: 'absolute', right: -22, top: -8, width: 281, height: 400 },
  stage: { position: 'absolute', bottom: 4, alignSelf: 'center' },
  title: { position: 'absolute', right: 12, top: 18, minWidth: 44, alignItems: 'center' },
  character: { lineHeight: undefined },
  word: { maxWidth: 110, textAlign: 'right' },
  persona: {
    position: 'absolute',
    right: 10,
    bottom: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  seal: {
    width: 34,
    height: 34,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
