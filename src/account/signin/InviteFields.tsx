import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Field, type FieldProps } from '@/core/form/Field';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';

import { blessingIn } from '../invites/blessingIn';

function Tag({ label }: { label: string }) {
  return (
    <Text size="note" weight="600" tone="primaryDeep">
      {label}
    </Text>
  );
}

/** The official code, without which no account is created. */
export function RegisterInviteField({ hint, ...field }: Omit<FieldProps, 'label'>) {
  const { t, palette } = useSettings();
  return (
    <View style={[styles.key, { backgroundColor: palette.primaryLight }]}>
      <Field
        {...field}
        hint={[hint, t('也可以填写亲友分享的祝福语邀请码，双方各得福气')].filter(Boolean).join('\n')}
        label={t('注册邀请码')}
        aside={<Tag label={t('必填')} />}
        autoCapitalize="none"
        autoCorrect={false}
      />
    </View>
  );
}

/** A friend's blessing. It mostly comes out of a message, with marks and words around it. */
export function PointsInviteField({ onChangeText, ...field }: FieldProps) {
  const { t } = useSettings();
  return (
    <Field
      {...field}
      aside={<Tag label={t('选填')} />}
      placeholder={t('填写亲友的祝福语邀请码，双方各得福气')}
      autoCapitalize="characters"
      autoCorrect={false}
      onChangeText={(text) => onChangeText?.(blessingIn(text))}
    />
  );
}

const styles = StyleSheet.create({
  // Its field is as wide as the others of the card.
  key: {
    padding: 10,
    marginHorizontal: -10,
    marginVertical: -6,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: GOLD_LINE,
  },
});
