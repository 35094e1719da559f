import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { FeedChip } from '../look/FeedChip';

const MOST_TAGS = 5;
const LONGEST_TAG = 20;

/** Words by which a post can be found; a tap takes one back. */
export function TagField({
  tags,
  onChange,
}: {
  tags: readonly string[];
  onChange: (tags: string[]) => void;
}) {
  const { t } = useSettings();
  const [text, setText] = useState('');
  const add = () => {
    const tag = text.trim().replace(/^#/, '');
    if (tag && tags.length < MOST_TAGS && !tags.includes(tag)) onChange([...tags, tag]);
    setText('');
  };
  return (
    <View>
      <Field
        label={t('标签')}
        placeholder={t('输入标签后回车添加')}
        maxLength={LONGEST_TAG}
        returnKeyType="done"
        submitBehavior="submit"
        value={text}
        onChangeText={setText}
        onSubmitEditing={add}
      />
      {tags.length > 0 && (
        <View style={styles.row}>
          {tags.map((tag) => (
            <FeedChip
              key={tag}
              label={`# ${tag} ✕`}
              onPress={() => onChange(tags.filter((other) => other !== tag))}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, marginTop: 6 },
});
