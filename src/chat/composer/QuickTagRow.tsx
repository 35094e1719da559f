import { Tag, TagRow } from '@/core/composer/TagRow';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { trackSignal } from '@/core/telemetry/signals';

import { QUICK_TAGS, type QuickTag } from '../conversation/quickFeatures';
import { startQuickFeature } from '../conversation/startQuickFeature';
import { useConversation } from '../conversation/useConversation';

export function QuickTagRow() {
  const { t } = useSettings();
  const conversation = useConversation();
  const router = useSafeRouter();

  const handleQuickTag = ({ id, text, route }: QuickTag) => {
    const { token } = conversation.getState().asker;
    trackSignal('quick_feature', { featureId: String(id), label: text }, token);
    if (route) router.push(route);
    else startQuickFeature(conversation, text, router.push);
  };

  return (
    <TagRow>
      {QUICK_TAGS.map((tag) => (
        <Tag key={tag.id} text={t(tag.text)} onPress={() => handleQuickTag(tag)}>
          <Icon name={tag.icon} size={16} color={tag.color} />
        </Tag>
      ))}
    </TagRow>
  );
}
