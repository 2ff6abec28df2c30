/*
 * Holds the choices for a person's education and work status. A label is a translation key and
 * decides only the words shown, while the value is the text that the back end gets. Changing a
 * value therefore changes the data that is sent.
 */
import type { AnswerOption } from './answerOptions';

export const EDUCATION_OPTIONS: readonly AnswerOption[] = [
  { label: 'form.education.comprehensive', value: 'ComprehensiveSchool' },
  { label: 'form.education.vocational', value: 'VocationalSchool' },
  { label: 'form.education.upper-secondary', value: 'UpperSecondarySchool' },
  { label: 'form.education.university-applied-science', value: 'UniversityOfAppliedSciences' },
  { label: 'form.education.lower-university', value: 'LowerUniversityDegree' },
  { label: 'form.education.higher-university', value: 'HigherUniversityDegree' },
  { label: 'form.education.other', value: 'Other' },
];

/**
 * Label and value are paired by hand and cannot be derived from each other: "retired" goes out as
 * "Pensioner", "under-age" as "UnderagePerson".
 */
export const WORK_STATUS_OPTIONS: readonly AnswerOption[] = [
  { label: 'form.sosioeconomicStatus.employee', value: 'Employee' },
  { label: 'form.sosioeconomicStatus.official', value: 'Official' },
  { label: 'form.sosioeconomicStatus.senior-official', value: 'SeniorOfficial' },
  { label: 'form.sosioeconomicStatus.entrepreneur', value: 'Entrepreneur' },
  { label: 'form.sosioeconomicStatus.unemployed', value: 'Unemployed' },
  { label: 'form.sosioeconomicStatus.long-term-unemployed', value: 'LongTermUnemployed' },
  { label: 'form.sosioeconomicStatus.retired', value: 'Pensioner' },
  { label: 'form.sosioeconomicStatus.student', value: 'Student' },
  { label: 'form.sosioeconomicStatus.under-age', value: 'UnderagePerson' },
];
