import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { IconButton } from '@/core/screen/IconButton';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { Screen } from '@/core/screen/Screen';
import { SpokenTitle } from '@/core/screen/SpokenTitle';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { labelled } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { bareRangeOf, taskLineOf, taskTitleOf } from '../taskText';

import { hitsFor, SEARCH_HOT_WORDS, type CultivationSearchHit } from './cultivationSearch';

const PAUSE_MS = 350;

/** Finds a task of today by its hour, its meridian or its words. */
export function CultivationSearchScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [words, setWords] = useState('');
  const [asked, setAsked] = useState('');
  useEffect(() => {
    const pause = setTimeout(() => setAsked(words.trim()), PAUSE_MS);
    return () => clearTimeout(pause);
  }, [words]);

  const search = useResource(hitsFor(asked), { enabled: !!asked });
  const found = search.data;
  // What was found stays until there is something newer.
  const [hits, setHits] = useState<readonly CultivationSearchHit[]>();
  if (asked && found && found !== hits) setHits(found);
  if (!asked && hits) setHits(undefined);

  return (
    <Screen safeAreaEdges={['top', 'left', 'right']}>
      <SpokenTitle>{t('搜索')}</SpokenTitle>
      <View style={styles.head}>
        <IconButton icon="chevron-back" label={t('返回')} onPress={() => router.back()} />
        <View style={styles.field}>
          <TextBox
            autoFocus
            value={words}
            placeholder={t('搜索时辰、经络、任务…')}
            returnKeyType="search"
            onChangeText={setWords}
            onSubmitEditing={() => {
              Keyboard.dismiss();
              setAsked(words.trim());
            }}
            right={
              !!words && <IconButton icon="close-circle" label={t('清除')} onPress={() => setWords('')} />
            }
          />
        </View>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        {hits ? <Hits hits={hits} isSearching={search.isLoading} /> : <HotWords onChoose={setWords} />}
      </ScrollView>
    </Screen>
  );
}

function HotWords({ onChoose }: { onChoose: (word: string) => void }) {
  const { palette, t } = useSettings();
  return (
    <>
      <Text role="heading" weight="700">
        {t('热门搜索')}
      </Text>
      <View style={styles.words}>
        {SEARCH_HOT_WORDS.map((word) => (
          <Touch
            key={word}
            onPress={() => onChoose(word)}
            style={[styles.word, { backgroundColor: palette.primaryLight }]}
          >
            <Text size="body" tone="primaryDeep">
              {t(word)}
            </Text>
          </Touch>
        ))}
      </View>
      <Text size="detail" tone="sub">
        {t('搜索修炼计划中的时辰经络任务，精确到具体任务')}
      </Text>
    </>
  );
}

function Hits({ hits, isSearching }: { hits: readonly CultivationSearchHit[]; isSearching: boolean }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  if (!hits.length) {
    return isSearching ? (
      <Breath />
    ) : (
      <Notice
        icon="search-outline"
        title={t('没有找到相关日程')}
        text={t('换个关键词试试，如「茶饮」「呼吸」')}
      />
    );
  }
  return hits.map((hit) => (
    <Touch
      key={hit.id}
      onPress={() => {
        Keyboard.dismiss();
        router.navigate('/cultivation', { taskId: hit.id });
      }}
      style={[styles.hit, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={styles.title}>
        <Text size="heading" weight="700" style={styles.grow}>
          {taskTitleOf(hit, t)}
        </Text>
        {!!hit.timeRange && (
          <Text size="note" tone="sub">
            {tpl(t, '（{v}）', { v: bareRangeOf(hit.timeRange) })}
          </Text>
        )}
      </View>
      <Text size="body">{labelled(t, t(hit.taskType), taskLineOf(hit, t))}</Text>
      {!!hit.practiceTime && (
        <Text size="detail" tone="sub">{`${t('知行时间：')}${t(hit.practiceTime)}`}</Text>
      )}
    </Touch>
  ));
}

const column = { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  head: { ...column, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  field: { flex: 1 },
  list: { ...column, flexGrow: 1, gap: 14, padding: 16 },
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  word: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 18, borderRadius: 22 },
  hit: { gap: 4, padding: 16, borderRadius: 20, borderWidth: StyleSheet.hairlineWidth },
  title: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
});
