import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { usePages } from '@/core/requests/usePages';
import { Button } from '@/core/screen/Button';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { Screen } from '@/core/screen/Screen';
import { useAuth } from '@/core/session/AuthProvider';
import { useResponsive } from '@/core/theme/responsive';

import { ZODERER_MEDICAL_DISCLAIMER, type PlaceNames, type ZodererPost } from '../feed/feedRecords';
import { postsAreStale, streamOf, switchLike } from '../feed/feedResources';
import { useMyIdentity } from '../feed/useMyIdentity';
import { FeedCard } from '../look/FeedCard';
import { FeedLook, FeedText } from '../look/FeedLook';
import { useMyPlace } from '../place/useMyPlace';

import { dealPosts } from './dealPosts';
import { useMyConstitution } from './myConstitution';
import type { PlaceScope } from './PlaceCard';
import { PublishBar } from './PublishBar';
import { SquareHeader } from './SquareHeader';
import { StreamHead } from './StreamHead';
import { EMPTY_STREAMS, type Stream } from './streams';

const SIDE = 16;
const GAP = 10;

/** The community's streams of posts. */
export function ZodererScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { isAuthenticated } = useAuth();
  const { contentW, gutter } = useResponsive();
  const me = { ...useMyIdentity(), constitution: useMyConstitution() };
  const { place, refresh: findPlace } = useMyPlace();
  const [stream, setStream] = useState<Stream>('recommend');
  const [topic, setTopic] = useState<string>();
  const [scope, setScope] = useState<PlaceScope>('town');
  const reach = reachOf(place, scope);
  const posts = usePages(streamOf(stream, { topic, place: stream === 'place' ? reach : null }));

  const choose = (next: Stream) => {
    setTopic(undefined);
    setStream(next);
    if (next === 'place' && !place) void findPlace(true);
  };
  const colWidth = Math.floor((contentW - 2 * SIDE - GAP) / 2);
  return (
    <FeedLook>
      <Screen safeAreaEdges={['top', 'left', 'right']}>
        <View style={{ paddingHorizontal: gutter }}>
          <SquareHeader me={me} />
        </View>
        <PagedList
          masonry
          // The slots are dealt already.
          optimizeItemArrangement={false}
          numColumns={2}
          // Posts are fetched and drawn ahead of the thumb: a thrown page shows them, not their places.
          onEndReachedThreshold={2}
          drawDistance={800}
          // Another stream begins at its top, and so does what was just published.
          maintainVisibleContentPosition={{ disabled: true }}
          list={{
            ...posts,
            data: posts.data && dealPosts(posts.data),
            reload: () => Promise.all([posts.reload(), postsAreStale()]),
          }}
          ListHeaderComponent={
            <StreamHead
              stream={stream}
              onStream={choose}
              topic={topic}
              onTopic={setTopic}
              place={place}
              scope={scope}
              onScope={setScope}
              onFindPlace={() => void findPlace(true)}
              me={me}
              reach={reach}
              isOffline={!!posts.data && (!!posts.error || posts.latest?.source === 'local')}
            />
          }
          empty={
            stream === 'place' ? (
              <Notice
                icon="leaf-outline"
                title={
                  place
                    ? t('本地还没有动态，发布一条，成为这里的第一个印记')
                    : t('未获取到位置，点击右侧刷新开启定位')
                }
              >
                {place && isAuthenticated && (
                  <Button label={t('发布本地第一条')} onPress={router.to('/zoderer-publish')} />
                )}
              </Notice>
            ) : (
              <Notice icon="planet-outline" title={t(EMPTY_STREAMS[stream])} />
            )
          }
          closing={<FeedText look="disclaimer">{t(ZODERER_MEDICAL_DISCLAIMER)}</FeedText>}
          keyExtractor={({ key }) => key}
          contentContainerStyle={{ paddingHorizontal: gutter + SIDE - GAP / 2, paddingBottom: 150 }}
          renderItem={({ item: { post } }) => (post ? <PostCell post={post} colWidth={colWidth} /> : null)}
        />
        <PublishBar />
      </Screen>
    </FeedLook>
  );
}

/** A part of its own, so that a like draws one card again and not all. */
function PostCell({ post, colWidth }: { post: ZodererPost; colWidth: number }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <View style={styles.cell}>
      <FeedCard
        post={post}
        colWidth={colWidth}
        t={t}
        onPress={router.to('/zoderer-post', { postId: post.id })}
        onLike={() => void switchLike(post)}
        onAuthorPress={router.to('/zoderer-user', { userId: post.author.id })}
      />
    </View>
  );
}

/** The names by which local posts are found. */
function reachOf(place: PlaceNames | null, scope: PlaceScope): PlaceNames | null {
  if (!place) return null;
  const { town, city } = place;
  return scope === 'town' ? { town, city } : { town: '', city: city || town };
}

const styles = StyleSheet.create({ cell: { paddingHorizontal: GAP / 2, paddingBottom: GAP } });
