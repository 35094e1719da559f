import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { IconButton } from '@/core/screen/IconButton';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { regionsNamed } from './regionsApi';
import { setRegionSelection, targetOf } from './regionSelection';

const PAUSE_MS = 300;

export function RegionSearchScreen() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const target = targetOf(useSafeSearchParams<'/region-search'>().target);
  const [text, setText] = useState('');
  const [asked, setAsked] = useState('');
  const hits = useResource(regionsNamed(asked), { enabled: asked !== '' });

  const search = () => setAsked(text.trim());
  useEffect(() => {
    const pause = setTimeout(() => setAsked(text.trim()), PAUSE_MS);
    return () => clearTimeout(pause);
  }, [text]);

  const pick = (value: string) => {
    Keyboard.dismiss();
    setRegionSelection(target, value);
    // The screen from which this one was opened is done as well.
    router.dismiss(2);
  };

  return (
    <Screen scrollable>
      <PageHeader title={t('搜索地址')} />
      <View style={styles.page}>
        <View style={styles.box}>
          <TextBox
            autoFocus
            value={text}
            onChangeText={setText}
            placeholder={t('请输入地点进行搜索')}
            returnKeyType="search"
            onSubmitEditing={search}
            right={<IconButton icon="search" label={t('搜索')} onPress={search} />}
          />
        </View>
        {asked !== '' && (
          <PagedList
            key={asked}
            list={hits}
            empty={<Notice icon="map-outline" title={t('未找到相关地点')} />}
            keyExtractor={({ value }) => value}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.hits}
            renderItem={({ item: { name, path, value } }) => (
              <Touch onPress={() => pick(value)} style={[styles.hit, { borderColor: palette.border }]}>
                <Text size="heading" weight="600">
                  {name}
                </Text>
                {!!path && (
                  <Text size="detail" tone="sub">
                    {path}
                  </Text>
                )}
              </Touch>
            )}
          />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  box: { paddingHorizontal: 16, paddingVertical: 8 },
  hits: { paddingHorizontal: 20, paddingBottom: 40 },
  hit: {
    minHeight: 56,
    justifyContent: 'center',
    gap: 2,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
