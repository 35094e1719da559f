import {
  MOST_SYMPTOMS,
  type SmellIntensity,
  type SmellOnset,
  type SmellSource,
  type SmellSymptom,
  type SmellType,
} from './examinationWords';
import type { SmellMeasureRequest } from './wenDiagnosisApi';

/** What somebody tells of a smell that they have noticed. */
export type SmellAnswers = {
  smellType?: SmellType;
  intensity: SmellIntensity;
  source: SmellSource;
  onset: SmellOnset;
  /** In the order in which they were chosen. */
  symptoms: readonly SmellSymptom[];
};

export const FIRST_SMELL_ANSWERS: SmellAnswers = {
  intensity: 0.55,
  source: '口气',
  onset: '新发',
  symptoms: [],
};

/** With the sign taken back, or added as long as there is room. */
export function withSymptom(symptoms: readonly SmellSymptom[], symptom: SmellSymptom) {
  if (symptoms.includes(symptom)) return symptoms.filter((one) => one !== symptom);
  return symptoms.length < MOST_SYMPTOMS ? [...symptoms, symptom] : symptoms;
}

/** Nothing as long as the odour itself is missing. */
export const smellRequestOf = ({
  smellType,
  intensity,
  source,
  onset,
  symptoms,
}: SmellAnswers): SmellMeasureRequest | undefined =>
  smellType && { smellType, intensity, source, onset, symptoms };
