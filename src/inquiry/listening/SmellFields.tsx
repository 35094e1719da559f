import { Choices } from '@/core/form/Choices';
import { Labelled } from '@/core/form/Labelled';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isMale } from '@/core/profiles/gender';
import { useProfile } from '@/core/profiles/profileApi';

import {
  SMELL_INTENSITY_OPTIONS,
  SMELL_ONSETS,
  SMELL_SOURCES,
  SMELL_SYMPTOM_OPTIONS,
  SMELL_TYPE_OPTIONS,
} from './examinationWords';
import { withSymptom, type SmellAnswers } from './smellAnswers';
import { TwoLineChoices } from './TwoLineChoices';

type SmellFieldsProps = {
  answers: SmellAnswers;
  onChange: (answers: SmellAnswers) => void;
  /** What each answer is asked for with, translated. */
  labels: Readonly<Record<keyof SmellAnswers, string>>;
  /** Marks the odour as what cannot be left out. */
  required?: boolean;
};

const OF_WOMEN = /经血|带下/;

/** All that can be told of a smell. */
export function SmellFields({ answers, onChange, labels, required }: SmellFieldsProps) {
  const { t } = useSettings();
  const { smellType, source, intensity, onset, symptoms } = answers;
  const isMan = isMale(useProfile().data?.gender);
  const fitting = <Words extends string>(options: readonly Words[]) =>
    isMan ? options.filter((words) => !OF_WOMEN.test(words)) : options;
  return (
    <>
      <Labelled required={required} label={labels.smellType}>
        <TwoLineChoices
          options={SMELL_TYPE_OPTIONS}
          linesOf={({ key, desc }) => [key, desc]}
          isChosen={({ key }) => key === smellType}
          onChoose={({ key }) => onChange({ ...answers, smellType: key })}
        />
      </Labelled>
      <Labelled label={labels.source}>
        <Choices
          options={fitting(SMELL_SOURCES)}
          nameOf={t}
          isChosen={(option) => option === source}
          onChoose={(option) => onChange({ ...answers, source: option })}
        />
      </Labelled>
      <Labelled label={labels.intensity}>
        <TwoLineChoices
          options={SMELL_INTENSITY_OPTIONS}
          linesOf={({ label, hint }) => [label, hint]}
          isChosen={({ value }) => value === intensity}
          onChoose={({ value }) => onChange({ ...answers, intensity: value })}
        />
      </Labelled>
      <Labelled label={labels.onset}>
        <Choices
          options={SMELL_ONSETS}
          nameOf={t}
          isChosen={(option) => option === onset}
          onChoose={(option) => onChange({ ...answers, onset: option })}
        />
      </Labelled>
      <Labelled label={labels.symptoms}>
        <Choices
          several
          options={fitting(SMELL_SYMPTOM_OPTIONS)}
          nameOf={t}
          isChosen={(option) => symptoms.includes(option)}
          onChoose={(option) => onChange({ ...answers, symptoms: withSymptom(symptoms, option) })}
        />
      </Labelled>
    </>
  );
}
