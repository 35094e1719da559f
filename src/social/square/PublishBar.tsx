import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { TabGround } from '@/core/screen/frame/TabGround';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { FeedText } from '../look/FeedLook';
import { feedStyles, useQcStyles } from '../look/feedColors';

const STORY = PAINT.orchid;
/** Just over the names of the tabs. */
const ABOVE_TABS = 62;

/** Floats over the posts; what one writes is written on the screen that it opens. */
export function PublishBar() {
  const styles = useStyles();
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const router = useSafeRouter();
  const bottom = useSafeAreaInsets().bottom;
  const write = () => router.push('/zoderer-publish');
  return (
    <View style={styles.floor}>
      <TabGround height={ABOVE_TABS + 70} />
      <View style={[qcStyles.composerBar, styles.bar, { marginBottom: bottom + ABOVE_TABS }]}>
        <Touch
          testID="qc-story-btn"
          aria-label={t('AI 漫画故事')}
          hitSlop={5}
          onPress={router.to('/persona-story')}
          style={qcStyles.storyFab}
        >
          <Icon name="film-outline" size={18} color={STORY} />
        </Touch>
        <Touch aria-label={t('分享今日养生功课…')} onPress={write} style={styles.field}>
          <Icon name="sparkles-outline" size={16} tone="primary" />
          <FeedText look="composerInput" numberOfLines={1} style={styles.hint}>
            {t('分享今日养生功课…')}
          </FeedText>
        </Touch>
        <Touch aria-label={t('发布')} hitSlop={5} onPress={write} style={qcStyles.composerBtn}>
          <FeedText look="composerBtnText">{t('发布')}</FeedText>
        </Touch>
      </View>
    </View>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    floor: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      alignItems: 'center',
      paddingHorizontal: 12,
      pointerEvents: 'box-none',
    },
    bar: {
      position: 'relative',
      left: 0,
      right: 0,
      bottom: 0,
      width: '100%',
      maxWidth: CONTENT_MAX_W - 24,
    },
    field: { flex: 1, minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 6 },
    hint: { color: colors.sub },
  }),
);
