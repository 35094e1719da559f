import { StyleSheet } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { HeaderRow } from '@/core/screen/PageHeader';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Text } from '@/core/screen/Text';

import { serifStyle } from '../poster/serif';

type TemperamentNavBarProps = { fontsLoaded: boolean; onMore?: () => void };

export function TemperamentNavBar({ fontsLoaded, onMore }: TemperamentNavBarProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const title = useScreenTitle(t('五行气质'));
  return (
    <HeaderRow
      before={<IconButton icon="chevron-back" label={t('返回')} onPress={() => router.back()} />}
      after={onMore && <IconButton icon="ellipsis-vertical" label={t('更多功能')} onPress={onMore} />}
    >
      <Text {...title} size="heading" style={[styles.title, serifStyle(fontsLoaded, '700')]}>
        {t('五行气质')}
      </Text>
    </HeaderRow>
  );
}

const styles = StyleSheet.create({ title: { textAlign: 'center', letterSpacing: 2 } });
