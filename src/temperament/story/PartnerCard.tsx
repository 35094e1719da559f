import { ScrollView, StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { Choices } from '@/core/form/Choices';
import { OneOf } from '@/core/form/OneOf';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { SealWord } from '@/core/screen/marks/SealWord';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { StoryMatchOptions } from '@/persona/generation/personaApi';

import { chosenCode, PARTNER_KINDS, STORY_ROLE_LABELS, type StoryChoices } from './storyChoices';

export type ChoosingProps = {
  options: StoryMatchOptions;
  choices: StoryChoices;
  onChoose: (changes: Partial<StoryChoices>) => void;
};

/** With whom the story is. */
export function PartnerCard(props: ChoosingProps) {
  const { t, palette } = useSettings();
  const { options, choices, onChoose } = props;
  const { self } = options;
  return (
    <Plaque title={t('和谁的故事？')} icon="people-outline">
      {self && (
        <Text size="note" weight="600" style={[styles.self, { backgroundColor: palette.primaryLight }]}>
          {`${t(`${self.code}·${self.name}`)}｜${t(self.constitutionLabel)}`}
        </Text>
      )}
      <Choices
        label={t('和谁的故事？')}
        options={PARTNER_KINDS}
        nameOf={({ label }) => t(label)}
        isChosen={({ kind }) => kind === choices.kind}
        onChoose={({ kind }) => onChoose({ kind })}
      />
      {choices.kind === 'official' && <OfficialPairs {...props} />}
      {choices.kind === 'people' && <Fellows {...props} />}
      {choices.kind === 'birth' && (
        <>
          <TextBox
            placeholder={t('好友昵称（可选）')}
            maxLength={20}
            value={choices.name}
            onChangeText={(name) => onChoose({ name })}
          />
          <TextBox
            placeholder={t('生辰：1995-01-07 07:30（时辰可省略）')}
            value={choices.birth}
            onChangeText={(birth) => onChoose({ birth })}
          />
          <Text size="detail" tone="sub">
            {t('按八字推对方先天五行，与你的气质配对')}
          </Text>
        </>
      )}
    </Plaque>
  );
}

function OfficialPairs({ options, choices, onChoose }: ChoosingProps) {
  const { t, palette } = useSettings();
  const chosen = chosenCode(choices, options);
  return (
    <OneOf label={t('和谁的故事？')}>
      {options.official?.map(({ role, code, name, element, reason, score }) => (
        <Touch
          key={role + code}
          role="radio"
          aria-checked={code === chosen}
          onPress={() => onChoose({ code })}
          style={[styles.row, { borderColor: code === chosen ? palette.primary : palette.border }]}
        >
          <View style={[styles.element, { backgroundColor: palette.primaryLight }]}>
            <SealWord word={element} size={18} room={32} color={palette.text} />
          </View>
          <View style={styles.words}>
            <Text weight="700">
              {[t(`${code}·${name}`), t(entryIn(STORY_ROLE_LABELS, role) ?? '')].filter(Boolean).join(' ｜ ')}
            </Text>
            <Text size="detail" tone="sub" numberOfLines={2}>
              {reason}
            </Text>
          </View>
          <Text size="heading" weight="800" tone="primaryDeep">
            {score}
          </Text>
        </Touch>
      ))}
    </OneOf>
  );
}

function Fellows({ options: { people = [] }, choices, onChoose }: ChoosingProps) {
  const { t, palette } = useSettings();
  if (people.length === 0) {
    return (
      <Text size="body" tone="sub">
        {t('气场里暂时没有可配对的同修')}
      </Text>
    );
  }
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      aria-label={t('和谁的故事？')}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {people.map(({ profileId, nickname, constitution, level, score }) => {
        const isChosen = profileId === choices.profileId;
        return (
          <Touch
            key={profileId}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose({ profileId })}
            style={[styles.fellow, { borderColor: isChosen ? palette.primary : palette.border }]}
          >
            <Text weight="700" numberOfLines={1}>
              {nickname}
            </Text>
            <Text size="detail" tone="sub">
              {constitution}
            </Text>
            <Text size="detail" weight="600" tone="primaryDeep">
              {`${level} · ${score}`}
            </Text>
          </Touch>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  self: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 66,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1.5,
  },
  element: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
  strip: { gap: 10 },
  fellow: { width: 132, gap: 3, padding: 12, borderRadius: 16, borderWidth: 1.5 },
});
