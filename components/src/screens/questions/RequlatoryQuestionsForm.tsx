/*
 * Draws the regulatory questions and decides where their answers lead. The form starts from
 * questionStore and is shared through FormProvider, so the inputs, PoliticalExposure and Taxation
 * reach their fields by name. Some answers are watched here because they open or change other
 * parts. On submit the answers are first checked for a need of clarification. Only answers without
 * such a need are written back to the store, and then the next route opens. Switching the trustee
 * on skips all this and goes to clarification at once.
 */
import { runInAction, toJS } from 'mobx';
import { FormProvider, useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { CheckListMultiple, CheckListSingleForm } from '@components/kit/checkLists';
import { ButtonActionWithErrors } from '@components/kit/formErrors';
import { UiTextInputForm } from '@components/kit/forms';
import { PaddingHorizontal, Spacer } from '@components/kit/layoutPieces';
import { UiListItemSwitch } from '@components/kit/listSwitches';
import { Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import type { RegulatoryQuestions } from '@core/backend/customer/regulatoryQuestions';
import {
  ROUTE_ONBOARDING_FURTHER_CLARIFICATION,
  ROUTE_ONBOARDING_REQULATORY_QUESTIONS,
} from '@core/constants/OnboardingRoutes';
import type { Navigate } from '@core/navigation/routeParams';
import { YES_NO_OPTIONS } from '@core/questionnaire/answerOptions';
import {
  FurtherClarificationMessages,
  validateRegulatoryQuestions,
} from '@core/questionnaire/furtherClarification';
import { nextContractRoute, nextOnboardingRoute } from '@core/questionnaire/questionRouting';
import {
  ASSET_SOURCES,
  PURPOSE_OPTIONS,
  TAXATION_OPTIONS,
  TAXATION_OPTIONS_ABROAD,
} from '@core/questionnaire/regulatoryOptions';
import { questionStore } from '@core/stores/questionStore';
import { CountryLink } from './CountryLink';
import { PoliticalExposure } from './PoliticalExposure';
import { formText, RegulatoryBox } from './RegulatoryBox';
import { regulatoryQuestionsSchema } from './regulatoryQuestionsSchema';
import { Taxation } from './Taxation';

/** What the law requires the bank to ask. Some answers lead to customer service in place of the next question. */
export function RequlatoryQuestionsForm({ navigate }: { navigate: Navigate }) {
  const { t } = useTranslation();
  // toJS hands the form a plain copy of the observable answers. What is typed stays in the form
  // and reaches the store only through submit, so leaving the screen early changes nothing there.
  const form = useSchemaForm<RegulatoryQuestions>({
    schema: regulatoryQuestionsSchema,
    defaultValues: toJS(questionStore.regulatoryQuestions),
  });
  // Only what opens other parts of the form: it is too long to be drawn anew at each letter of a text.
  const [accountPurpose, sourceOfFunds, isPep, isUnderUsTaxation, taxationChoise, hasDualCitizenship] =
    form.watch([
      'accountPurpose',
      'sourceOfFunds',
      'isPep',
      'isUnderUsTaxation',
      'taxationChoise',
      'hasDualCitizenship',
    ]);
  // Runs at each drawing, so the stored answers must already hold a list here, even if it is
  // empty.
  const hasOtherSource = sourceOfFunds.includes('sourceOfFundsOther');

  // The reason goes into the store before the route opens, so it is already there when the next
  // screen is drawn. The answers themselves are not saved on this path.
  const askForClarification = (reason: string) => {
    questionStore.setFurtherClarificationReason(reason);
    navigate(ROUTE_ONBOARDING_FURTHER_CLARIFICATION);
  };

  // The callback runs only once the schema has accepted the answers. Otherwise nothing is stored
  // or opened, and the errors reach NextButton through the form's state.
  const submit = form.handleSubmit((answers) => {
    // Read "success" with care: here it means that a reason for clarification was found, and
    // "response" holds that reason. Hence the new names.
    const { success: isClarificationNeeded, response: reason } = validateRegulatoryQuestions(answers);
    if (isClarificationNeeded) return askForClarification(reason);
    // Validation is asynchronous, so this runs outside any MobX action and needs one of its own to
    // change the store.
    runInAction(() => (questionStore.regulatoryQuestions = answers));
    // Both functions take the current route and give the one after it. A contract update follows
    // another order of screens than onboarding does.
    const nextRoute = questionStore.isContractUpdate ? nextContractRoute : nextOnboardingRoute;
    const next = nextRoute(ROUTE_ONBOARDING_REQULATORY_QUESTIONS);
    // Without a next route the customer stays here, though the answers are stored by now.
    if (next) navigate(next);
  });

  // The conditions that open a field have to agree with those in regulatoryQuestionsSchema. For
  // example, accountPurposeOther is drawn and required while the purpose is 'Other'. Changed in
  // one place only, the form could demand a text for which it shows no field.
  return (
    <FormProvider {...form}>
      <PaddingHorizontal>
        <Title>{t(formText('law-requires-text'))}</Title>
        <RegulatoryBox title="is-main-bank-kovra" info={['main-bank-info']}>
          <CheckListSingleForm name="isKovraPrimaryBank" options={YES_NO_OPTIONS} />
        </RegulatoryBox>
        <RegulatoryBox title="account-purpose">
          <CheckListSingleForm name="accountPurpose" options={PURPOSE_OPTIONS} />
          {accountPurpose === 'Other' && (
            <UiTextInputForm name="accountPurposeOther" label={t(formText('account-purpose'))} />
          )}
        </RegulatoryBox>
        <RegulatoryBox title="source-of-funds">
          <CheckListMultiple
            name="sourceOfFunds"
            options={ASSET_SOURCES}
            lastBottomDivider={!hasOtherSource}
          />
          {hasOtherSource && (
            <UiTextInputForm
              name="sourceOfFundsOtherDescription"
              label={t(formText('source-of-funds-description'))}
            />
          )}
        </RegulatoryBox>
        <RegulatoryBox title="trustee" info={['trustee-info']}>
          <UiListItemSwitch
            name="incompetent"
            title={t(formText('has-trustee'))}
            topDivider={false}
            bottomDivider
            onChangeText={(isOn) => {
              // Only switching on leads away, without validation. Switching off just changes the
              // value.
              if (isOn) askForClarification(FurtherClarificationMessages.incompetent);
            }}
          />
        </RegulatoryBox>
        <PoliticalExposure isPep={isPep} />
        <RegulatoryBox title="is-us-taxation" info={['is-us-taxation-info']}>
          <CheckListSingleForm name="isUnderUsTaxation" options={YES_NO_OPTIONS} />
        </RegulatoryBox>
        <RegulatoryBox title="taxation-countries" titleStyle={{ marginBottom: Spacing.S24 }}>
          <CheckListSingleForm
            name="taxationChoise"
            options={isUnderUsTaxation === 'Yes' ? TAXATION_OPTIONS_ABROAD : TAXATION_OPTIONS}
          />
          <Spacer />
          <Taxation taxationChoise={taxationChoise} isUnderUsTaxation={isUnderUsTaxation} />
        </RegulatoryBox>
        <RegulatoryBox title="foreign-activity" info={['foreign-activity-info-1', 'foreign-activity-info2']}>
          <UiListItemSwitch
            name="hasDualCitizenship"
            title={t(formText('have-dual-citizenship'))}
            topDivider={false}
          />
          {hasDualCitizenship && (
            <CountryLink name="dualCitizenshipCountry" title={t('form.country-short')} />
          )}
        </RegulatoryBox>
        <NextButton onPress={submit} />
      </PaddingHorizontal>
    </FormProvider>
  );
}

/** Follows the errors by itself, for the same reason: each letter has them looked for again. */
function NextButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  // Reading errors and touchedFields is what subscribes to them. As this happens here, a changed
  // error redraws the button and not the whole form. The state comes from the context, so the
  // button has to stand inside FormProvider.
  const { errors, touchedFields } = useFormState();
  return (
    <ButtonActionWithErrors
      title={t('button.next')}
      errors={errors}
      touched={touchedFields}
      onPress={onPress}
    />
  );
}
