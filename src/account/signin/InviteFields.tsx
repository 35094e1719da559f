import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldNotes } from '@/account/page/FieldNotes';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Field } from '@/core/screen/Field';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';

type FieldProps = ComponentProps<typeof Field>;

function Tag({ label }: { label: string }) {
  return (
    <Text size={12} weight="600" tone="primaryDeep">
      {label}
    </Text>
  );
}

/** The official code, without which no account is created. */
export function RegisterInviteField({ notes, ...field }: Omit<FieldProps, 'label'> & { notes: string[] }) {
  const { t, palette } = useSettings();
  return (
    <View style={[styles.key, { backgroundColor: palette.primaryLight }]}>
      <FieldNotes aside={<Tag label={t('必填')} />} notes={notes}>
        <Field {...field} label={t('注册邀请码')} autoCapitalize="none" autoCorrect={false} />
      </FieldNotes>
    </View>
  );
}

/** A friend's blessing. */
export function PointsInviteField(field: FieldProps) {
  const { t } = useSettings();
  return (
    <FieldNotes aside={<Tag label={t('选填')} />} notes={[t('亲友分享的祝福语，与上方注册邀请码不同')]}>
      <Field
        {...field}
        placeholder={t('填写亲友的祝福语邀请码，双方各得福气')}
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={8}
      />
    </FieldNotes>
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
