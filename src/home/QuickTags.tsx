import { Tag, TagRow } from '@/core/composer/TagRow';
import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { useTypeSize } from '@/core/screen/Text';
import { trackFeature } from '@/core/telemetry/analytics';
import { TaijiGlyph } from '@/persona/PersonaButton';

import { QUICK_FEATURE_TAGS, type QuickFeatureTag } from './quickTags';

export function QuickTags({ profile }: { profile: string }) {
  const { palette, prefs, t } = useSettings();
  const typeSize = useTypeSize();
  const router = useSafeRouter();

  const wayOf = ({ id, route, params }: QuickFeatureTag) =>
    route
      ? router.to(route, params)
      : router.to('/chat', { quickFeature: String(id) as ChatRouteParams['quickFeature'], profile });

  return (
    <TagRow>
      {QUICK_FEATURE_TAGS.filter(({ isExtra }) => !(isExtra && prefs.elderMode)).map((tag) => {
        const way = wayOf(tag);
        return (
          <Tag
            key={tag.id}
            text={t(tag.text)}
            onPressIn={way.prepare}
            onPress={() => {
              trackFeature(`quick:${tag.id}`, tag.text);
              way();
            }}
          >
            {tag.glyph ? (
              <TaijiGlyph size={typeSize(16)} color={palette.text} bg={palette.card} />
            ) : (
              <Icon name={tag.icon} size={16} />
            )}
          </Tag>
        );
      })}
    </TagRow>
  );
}
