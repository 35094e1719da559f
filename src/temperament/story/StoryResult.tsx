import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { PictureView } from '@/core/screen/PictureView';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import type { ComicStory, PersonaVisibility } from '@/persona/generation/personaApi';

type StoryResultProps = {
  story: ComicStory;
  isPublishing: boolean;
  onPublish: (visibility: PersonaVisibility) => unknown;
};

/** A finished story, and who may see it. */
export function StoryResult({ story, isPublishing, onPublish }: StoryResultProps) {
  const { t, palette } = useSettings();
  const { title, subtitle, logline, coverUrl, panels, ending, visibility, postId } = story;
  return (
    <Plaque style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" size="title" weight="800" style={styles.centred}>
          {title}
        </Text>
        {!!subtitle && (
          <Text size="body" weight="600" tone="primaryDeep" style={styles.centred}>
            {subtitle}
          </Text>
        )}
        {!!logline && (
          <Text size="body" tone="sub" style={styles.centred}>
            {logline}
          </Text>
        )}
      </View>
      <StoryPicture url={coverUrl} ratio={3 / 4} badge={t('封面')} label={title} />
      {panels.map(({ index, url, caption, dialogue }) => (
        <View key={index} style={styles.panel}>
          <StoryPicture url={url} ratio={0.82} badge={String(index)} label={caption} />
          {!!caption && <Text>{caption}</Text>}
          {!!dialogue && (
            <View style={[styles.bubble, { backgroundColor: palette.primaryLight }]}>
              <Text weight="600">{dialogue}</Text>
            </View>
          )}
        </View>
      ))}
      {!!ending && (
        <Text weight="600" tone="primaryDeep" style={styles.centred}>
          {`—— ${ending} ——`}
        </Text>
      )}
      <ButtonRow>
        <Button
          icon="planet-outline"
          label={isPublishing ? t('发布中…') : t('发布到气场')}
          disabled={isPublishing}
          onPress={() => void onPublish('public')}
        />
        <Button
          kind="quiet"
          icon="lock-closed-outline"
          label={t('仅自己可见')}
          disabled={isPublishing}
          onPress={() => void onPublish('private')}
        />
      </ButtonRow>
      {visibility === 'private' && !postId && (
        <Text size="detail" tone="sub" style={styles.centred}>
          {t('还未发布：发布后同修可在气场「AI 漫画」话题看到')}
        </Text>
      )}
    </Plaque>
  );
}

type StoryPictureProps = { url?: string; ratio: number; badge: string; label?: string };

function StoryPicture({ url, ratio, badge, label }: StoryPictureProps) {
  const { palette } = useSettings();
  return (
    <View style={[styles.picture, { aspectRatio: ratio, backgroundColor: palette.primaryLight }]}>
      {url ? (
        <PictureView
          source={{ uri: url }}
          contentFit="cover"
          transition={200}
          accessibilityLabel={label}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <ActivityIndicator color={palette.primaryDeep} />
      )}
      <View style={styles.badge}>
        <Text size="note" weight="700" style={styles.light}>
          {badge}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, paddingVertical: 20 },
  head: { gap: 6 },
  centred: { textAlign: 'center' },
  panel: { gap: 8 },
  picture: { borderRadius: 18, overflow: 'hidden', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 10,
    start: 10,
    minWidth: 28,
    height: 28,
    paddingHorizontal: 9,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(PAINT.dusk, 0.6),
  },
  light: { color: WHITE },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '92%',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 16,
    borderTopStartRadius: 4,
  },
});
