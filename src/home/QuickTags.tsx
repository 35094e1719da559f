import { Tag, TagRow } from '@/core/composer/TagRow';
import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { leadingTo } from '@/core/navigation/openScreen';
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

  const handleQuickTag = ({ id, text, route, params }: QuickFeatureTag) => {
    trackFeature(`quick:${id}`, text);
    if (route) router.push(route, params);
    else router.push('/chat', { quickFeature: String(id) as ChatRouteParams['quickFeature'], profile });
  };

  return (
    <TagRow>
      {QUICK_FEATURE_TAGS.filter(({ isExtra }) => !(isExtra && prefs.elderMode)).map((tag) => (
        <Tag
          key={tag.id}
          text={t(tag.text)}
          {...leadingTo(tag.route ?? '/chat', tag.params)}
          onPress={() => handleQuickTag(tag)}
        >
          {tag.glyph ? (
            <TaijiGlyph size={typeSize(16)} color={palette.text} bg={palette.card} />
          ) : (
            <Icon name={tag.icon} size={16} />
          )}
        </Tag>
      ))}
    </TagRow>
  );
}
