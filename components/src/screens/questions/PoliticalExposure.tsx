/*
 * Asks whether the customer is politically exposed and, while the switch is on, for the
 * connection, the country and the position. The fields write to the surrounding form by name, and
 * isPep comes back down from the parent to decide whether the details are shown. Switching off
 * empties the details.
 */
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { CheckListSingleForm } from '@components/kit/checkLists';
import { UiListItemSwitch } from '@components/kit/listSwitches';
import type { RegulatoryQuestions } from '@core/backend/customer/regulatoryQuestions';
import {
  POLITICAL_PERSON_OPTIONS,
  POLITICAL_RELATIONSHIP_OPTIONS,
} from '@core/questionnaire/politicalExposureOptions';
import { CountryLink } from './CountryLink';
import { formText, RegulatoryBox } from './RegulatoryBox';

/**
 * Plain entries are short names, which RegulatoryBox turns into full keys. Entries with a bullet
 * are passed on untouched, so they must carry the full key already: 'pep-info-3' becomes
 * 'questions.onboardingRegulatoryForm.pep-info-3'.
 */
const explanation = [
  'pep-info-1',
  'pep-info-2',
  { frontDecorator: '•', text: formText('pep-info-3') },
  { frontDecorator: '•', text: formText('pep-info-4') },
] as const;

/** Whether the customer is politically exposed, and if so how. */
export function PoliticalExposure({ isPep }: { isPep: boolean }) {
  const { t } = useTranslation();
  // Needs a FormProvider above it, since the form is taken from context and not from a prop.
  const { setValue } = useFormContext<RegulatoryQuestions>();

  // One by one: the switch itself has not reached the form yet, and must not be undone.
  const forgetDetails = () => {
    setValue('pepConnection', '');
    setValue('pepCountry', '');
    setValue('pepPosition', '');
  };

  return (
    <RegulatoryBox title="pep" info={explanation}>
      <UiListItemSwitch
        name="isPep"
        title={t(formText('is-pep'))}
        topDivider={false}
        bottomDivider
        onChangeText={(isOn) => {
          // Hiding the fields is a matter of drawing only. The values are emptied here so that a
          // person who is not exposed does not keep details chosen earlier.
          if (!isOn) forgetDetails();
        }}
      />
      {isPep && (
        <>
          <RegulatoryBox title="pep-connection">
            <CheckListSingleForm name="pepConnection" options={POLITICAL_RELATIONSHIP_OPTIONS} />
          </RegulatoryBox>
          <CountryLink name="pepCountry" title={t(formText('pep-country-app'))} />
          <RegulatoryBox title="pep-position">
            <CheckListSingleForm name="pepPosition" options={POLITICAL_PERSON_OPTIONS} />
          </RegulatoryBox>
        </>
      )}
    </RegulatoryBox>
  );
}
