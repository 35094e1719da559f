import { StyleSheet, View } from 'react-native';

import { ComposerField, type ComposerFieldProps } from '@/core/composer/ComposerField';
import { KEEPS_FOCUS } from '@/core/composer/fieldManners';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';

/** A long message can be written on a screen of its own. */
export function MessageField({ onExpand, ...field }: ComposerFieldProps & { onExpand: () => void }) {
  const { t } = useSettings();
  return (
    <View style={styles.frame}>
      <ComposerField {...field} />
      {field.isRaised && field.value?.trim() !== '' && (
        <Touch {...KEEPS_FOCUS} aria-label={t('全屏编辑')} onPress={onExpand} style={styles.expand}>
          <Icon name="expand-outline" size={16} tone="dim" />
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, minWidth: 0, flexDirection: 'row' },
  expand: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
});
