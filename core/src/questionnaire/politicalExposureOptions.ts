/*
 * Holds the choices for questions about political exposure: one list names the positions, the
 * other says whose position it is. Both are constant data that pair a translation key with the
 * value for the back end. The pairs are written out by hand, since a value often says more than
 * its label: "state-owned" stands for "CeoOfStateOwnedCompany", and "council-of-state" takes in
 * deputies as well. The list of positions has no "Other", so a position that is not named here
 * cannot be given as an answer.
 */
import type { AnswerOption } from './answerOptions';

/** The positions that make a person politically exposed. */
export const POLITICAL_PERSON_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.pepPersonOptions.president', value: 'PresidentOrOtherHeadOfState' },
  { label: 'questions.pepPersonOptions.prime-minister', value: 'PrimeMinister' },
  { label: 'questions.pepPersonOptions.council-of-state', value: 'MemberOrDeputyOfCouncilOfState' },
  { label: 'questions.pepPersonOptions.parliament', value: 'MemberOfParliament' },
  { label: 'questions.pepPersonOptions.european-parliament', value: 'MemberOfEuropeanParliament' },
  { label: 'questions.pepPersonOptions.political-party', value: 'MemberOfPoliticalPartyManagement' },
  { label: 'questions.pepPersonOptions.supreme-court', value: 'MemberOfSupremeCourt' },
  {
    label: 'questions.pepPersonOptions.supreme-administrative-court',
    value: 'MemberOfSupremeAdministrativeCourt',
  },
  { label: 'questions.pepPersonOptions.incurance-court', value: 'MemberOfIncuranceCourt' },
  { label: 'questions.pepPersonOptions.labour-cort', value: 'MemberOfLabourCourt' },
  { label: 'questions.pepPersonOptions.court-of-auditors', value: 'MemberOfCourtOfAuditors' },
  { label: 'questions.pepPersonOptions.national-audit-office', value: 'ChiefDirectorOfNationalAuditOffice' },
  { label: 'questions.pepPersonOptions.central-bank', value: 'MemberOfCentralBankExecutiveBoard' },
  { label: 'questions.pepPersonOptions.state-owned', value: 'CeoOfStateOwnedCompany' },
  {
    label: 'questions.pepPersonOptions.board-of-state-owned',
    value: 'MemberOrDeputyOfBoardOfStateOwnedCompany',
  },
  {
    label: 'questions.pepPersonOptions.council-of-state-owned',
    value: 'MemberOfAdministrativeCouncilOfStateOwnedCompany',
  },
  {
    label: 'questions.pepPersonOptions.international-director',
    value: 'DirectorOrDeputyDirectorOfInternationalOrganization',
  },
  {
    label: 'questions.pepPersonOptions.international-member',
    value: 'MemberOfBoardOfInternationalOrganization',
  },
  { label: 'questions.pepPersonOptions.general-officer', value: 'GeneralOfficer' },
  { label: 'questions.pepPersonOptions.ambassador', value: 'Ambassador' },
];

/**
 * Tells whether the person holds the position or is a family member or associate of someone who
 * does. There is no entry for "none of these", so this list alone cannot express that nobody is
 * exposed.
 */
export const POLITICAL_RELATIONSHIP_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.pepOptions.self', value: 'Self' },
  { label: 'questions.pepOptions.family-member', value: 'FamilyMember' },
  { label: 'questions.pepOptions.associate', value: 'Associate' },
];
