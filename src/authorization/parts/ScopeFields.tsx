import { View } from 'react-native';

import { Choices, toggled } from '@/core/form/Choices';
import { TickRow } from '@/core/form/TickRow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';

import { GRANT_DURATIONS, type GrantDuration, type GranteeTemplate } from '../grants/granteeTemplates';

type ScopesProps = {
  template: GranteeTemplate;
  ticked: readonly string[];
  onChange: (ticked: string[]) => void;
  /** Says beside what needs care that nobody gets it unasked. */
  marksSensitive?: boolean;
  hint?: string;
};

export function ScopeTicks({ template, ticked, onChange, marksSensitive, hint }: ScopesProps) {
  const { t } = useSettings();
  return (
    <View style={page.section}>
      <Text role="heading" size="heading" weight="700">
        {t('授权范围（逐项勾选）')}
      </Text>
      {!!hint && (
        <Text size="detail" tone="sub">
          {hint}
        </Text>
      )}
      {template.scopes.map(({ key, label, desc, sensitive }) => (
        <TickRow
          key={key}
          label={t(label)}
          desc={t(desc)}
          isTicked={ticked.includes(key)}
          onPress={() => onChange(toggled(ticked, key))}
        >
          {marksSensitive && sensitive && (
            <Text size="note" weight="600" tone="warning">
              {t('默认不授权')}
            </Text>
          )}
        </TickRow>
      ))}
    </View>
  );
}

type DurationProps = { duration: GrantDuration; onChange: (duration: GrantDuration) => void };

export function DurationChoice({ duration, onChange }: DurationProps) {
  const { t } = useSettings();
  return (
    <View style={page.section}>
      <Text role="heading" size="heading" weight="700">
        {t('授权时效')}
      </Text>
      <Choices
        label={t('授权时效')}
        options={GRANT_DURATIONS}
        nameOf={({ label }) => t(label)}
        isChosen={({ key }) => key === duration}
        onChoose={({ key }) => onChange(key)}
      />
    </View>
  );
}
