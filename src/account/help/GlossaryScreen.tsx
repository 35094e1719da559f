import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { TextBox } from '@/core/form/TextBox';
import { useExplanations } from '@/core/language/useExplanations';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { LongList } from '@/core/screen/lists/LongList';
import { SideRow } from '@/core/screen/lists/SideRow';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { GLOSSARY, glossaryByCat, searchGlossary } from '@/i18n/glossary/glossary';
import { GLOSSARY_CATS } from '@/i18n/glossary/glossaryEntry';
import { tpl } from '@/i18n/tpl';

import { TermCard } from './TermCard';

const ALL = { key: 'all', zh: '全部', count: GLOSSARY.length };
const CATEGORIES = [
  ALL,
  ...GLOSSARY_CATS.map(({ key, zh }) => ({ key, zh, count: glossaryByCat(key).length })),
];

/** The terms of Chinese medicine and culture, each explained in the user's language. */
export function GlossaryScreen() {
  const { t } = useSettings();
  const [search, setSearch] = useState('');
  const [category, setCategory] = useState('all');
  const explanations = useExplanations();
  const found = searchGlossary(search).filter(({ cat }) => category === 'all' || cat === category);

  return (
    <Screen>
      <PageHeader title={t('名词注释手册')} />
      <LongList
        data={found}
        extraData={explanations.state}
        keyExtractor={({ zh }) => zh}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.head}>
            <View style={styles.note}>
              <Icon name="language-outline" size={18} tone="primaryDeep" />
              <Text size="detail" tone="sub" style={styles.words}>
                {tpl(t, '共 {n} 条名词；点开词条查看当前语言的详细注释', {
                  n: GLOSSARY.length,
                })}
              </Text>
            </View>
            <TextBox
              autoCorrect={false}
              placeholder={t('搜索名词 / 拼音 / 英文')}
              value={search}
              onChangeText={setSearch}
              right={
                search ? (
                  <IconButton icon="close-circle" label={t('清空')} onPress={() => setSearch('')} />
                ) : (
                  <Icon name="search" size={18} tone="dim" />
                )
              }
            />
            <SideRow padding={18}>
              <Choices
                label={t('分类')}
                options={CATEGORIES}
                nameOf={({ zh, count }) => `${t(zh)} ${count}`}
                isChosen={({ key }) => key === category}
                onChoose={({ key }) => setCategory(key)}
              />
            </SideRow>
          </View>
        }
        ListEmptyComponent={<Notice icon="search" title={t('没有匹配的名词')} />}
        renderItem={({ item }) => (
          <TermCard
            entry={item}
            explanation={explanations.of(item)}
            onPress={() => explanations.toggle(item)}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 18, paddingBottom: 28 },
  head: { width: '100%', maxWidth: CONTENT_MAX_W - 36, alignSelf: 'center', gap: 12, paddingBottom: 8 },
  note: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
});
