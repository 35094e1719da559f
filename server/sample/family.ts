/*
 * Writes the user's own answers about health section by section, then a few answers for two
 * relatives. Each section is one write through toldBy, on the user's records or on a relative's.
 * Relatives are looked up in the family list already stored under the user, so that list has to be
 * filled before this runs.
 */
import { familyOf, recordsFor } from '../archive/family';
import { toldBy } from '../archive/told';
import type { Sample } from '../household/household';
import { PEOPLE } from '../household/people';

/** What the user has written down of everybody's health. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  // Each has-flag agrees with its lists: a true one has an entry in the standard or the custom
  // list, a false one has empty lists. The disease here stands only in the custom list, the
  // surgery only in the standard one.
  toldBy(own, 'past').write({
    hasAllergy: true,
    allergySources: ['青霉素', '花粉'],
    customAllergies: [{ name: '芒果', date: '2016年夏天' }],
    hasDisease: true,
    diseaseList: [],
    customDiseases: [{ name: '过敏性鼻炎', date: '2012年4月' }],
    hasSurgery: true,
    surgeryList: ['阑尾切除术'],
    customSurgeries: [],
    hasMedication: true,
    medicationList: [
      { name: '氯雷他定片', frequency: '春季每日一次', dosage: '1片', startDate: '2024年3月', endDate: '' },
    ],
    hasInfancy: false,
    infancyList: [],
    customInfancies: [],
  });
  toldBy(own, 'personal').write({
    hasDrinking: true,
    drinkingYears: '5-10年',
    drinkingFrequency: '偶尔',
    drinkingAmount: '少量（1-2杯）',
    drinkingQuit: '否',
    drinkingType: '葡萄酒',
    hasSmoking: false,
    smokingYears: '',
    smokingAmount: '',
    smokingQuit: '',
  });
  toldBy(own, 'family').write({
    hasFamilyDisease: true,
    familyDiseaseList: ['高血压'],
    customFamilyDiseases: [{ name: '糖尿病', relation: '外祖母' }],
  });
  // The brief repeats as plain text the allergies listed under 'past', so a change there has to be
  // made here too. The contact is read from PEOPLE and follows it.
  toldBy(own, 'emergency_card').write({
    bloodType: 'A型',
    contactName: PEOPLE.shenChuan.name,
    contactPhone: PEOPLE.shenChuan.phone,
    allergyBrief: '青霉素、花粉、芒果',
    contraindication: '青霉素类抗生素',
    criticalNote: '',
  });
  toldBy(own, 'medical_card').write({
    insuranceType: '职工医保',
    cardNo: '33010219900621',
    hospital: '杭州市中医院',
    commercial: '',
    note: '',
  });
  toldBy(own, 'genetic').write({
    source: 'user',
    sampleId: 'CL20260308',
    testDate: '2026-03-08',
    // What every reader understands: these are shown as they were noted.
    geneType: '木形之人',
    riskScore: '低风险',
    traits: '气郁质',
    risks: 'MTHFR C677T',
    metabolism: 'CYP1A2 *1F',
  });

  const relatives = familyOf(own).list();
  // Gives undefined when no relative bears exactly this name; the writes below are then skipped
  // instead of failing.
  const ofRelative = (name: string) => {
    const relative = relatives.find((member) => member.name === name);
    return relative && recordsFor(own, relative.id);
  };
  const mother = ofRelative(PEOPLE.yulan.name);
  const husband = ofRelative(PEOPLE.shenChuan.name);
  if (mother) toldBy(mother, 'past').write({ hasDisease: true, diseaseList: ['高血压', '骨质疏松'] });
  if (husband) {
    toldBy(husband, 'past').write({ hasAllergy: true, allergySources: ['海鲜'] });
    toldBy(husband, 'personal').write({
      hasDrinking: true,
      drinkingYears: '10年以上',
      hasSmoking: true,
      smokingYears: '3-5年',
      smokingQuit: '是',
    });
  }
};

export default fill;
