/*
 * Draws the customer form in boxes: person, contact details, background and marketing. The fields
 * are tied to the form by name through react-hook-form's context, so the boxes pass no values up
 * and work only inside a FormProvider. Names such as address.city are paths into the form's values
 * and must match them. The caller decides what is locked and whether a discount code is asked for.
 */
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { CheckListSingleForm } from '@components/kit/checkLists';
import { SlideDown } from '@components/kit/entrances';
import { UiTextInputForm } from '@components/kit/forms';
import { UiListItemSwitch } from '@components/kit/listSwitches';
import { Spacing } from '@components/kit/tokens';
import { DiscountCodeInput } from '@components/screens/discount/DiscountCodeInput';
import { CountryLink } from '@components/screens/questions/CountryLink';
import type { Customer } from '@core/backend/customer/customer';
import { EDUCATION_OPTIONS, WORK_STATUS_OPTIONS } from '@core/questionnaire/backgroundOptions';
import { ChangePhoneNumberModal } from './ChangePhoneNumberModal';

/**
 * The form holds one value more than the customer does, and it is taken out again on submission.
 */
type FormValues = Customer & { discountCode: string };

/**
 * Name and identity number can never be edited here, and nationality always can. The country of
 * birth is locked only if the caller says so.
 */
export function PersonBox({ isBirthCountryLocked }: { isBirthCountryLocked: boolean }) {
  const { t } = useTranslation();
  return (
    <BoxWithPaddingMargin title={t('questions.onboardingCustomerForm.header')} titleStyle={styles.title}>
      <UiTextInputForm name="fullName" label={t('form.name')} editable={false} />
      <UiTextInputForm name="identityNumber" label={t('form.personal-id')} editable={false} />
      <CountryLink name="countryOfBirth" title={t('form.birth-country')} editable={!isBirthCountryLocked} />
      <CountryLink name="nationality" title={t('form.nationality')} />
    </BoxWithPaddingMargin>
  );
}

export function ContactBox({ isPhoneLocked }: { isPhoneLocked: boolean }) {
  const { t } = useTranslation();
  // Watching redraws the box as soon as the switch is turned, which adds or removes the postal
  // address fields.
  const isPostAddress = useFormContext<FormValues>().watch('isPostAddress');
  return (
    <BoxWithPaddingMargin title={t('profile.contactSection.title')} titleStyle={styles.title}>
      {isPhoneLocked ? <LockedPhone /> : <PhoneInput />}
      <UiTextInputForm
        name="email"
        type="email"
        label={t('email')}
        infoLabel={[{ text: 'questions.customersForm.email-info' }]}
      />
      <UiTextInputForm
        name="address.street"
        label={t('form.address')}
        infoLabel={[{ text: 'questions.customersForm.address-info' }]}
      />
      <PlaceInputs address="address" />
      <UiListItemSwitch name="isPostAddress" title={t('form.address-different')} />
      {isPostAddress && (
        <SlideDown style={{ marginTop: Spacing.S24 }}>
          <UiTextInputForm
            name="postAddress.street"
            label={t('form.post-address')}
            clearButtonMode="while-editing"
          />
          <PlaceInputs address="postAddress" clearButtonMode="while-editing" />
        </SlideDown>
      )}
    </BoxWithPaddingMargin>
  );
}

/**
 * Only an explicit false locks the field. Left out, editable is undefined, and the field keeps its
 * place in the tab order and its info text. When locked it is skipped by the tab key, since the
 * touch area over it is what can be pressed.
 */
function PhoneInput({ editable }: { editable?: boolean }) {
  const { t } = useTranslation();
  return (
    <UiTextInputForm
      name="phone"
      type="digits"
      // The digits' keyboard of some phones lacks the plus sign.
      keyboardType="phone-pad"
      label={t('form.phone-number')}
      returnKeyType="done"
      requiredNotFilled
      editable={editable}
      tabIndex={editable === false ? -1 : undefined}
      infoLabel={editable === false ? undefined : [{ text: 'questions.customersForm.phone-info' }]}
    />
  );
}

/**
 * The phone remains a field of the form even when locked, so it is shown, validated and submitted
 * like the others.
 */
function LockedPhone() {
  const { t } = useTranslation();
  // The label must name the current number, because the field itself is hidden from screen
  // readers. After a change to +358 11 it ends in that number.
  const phone = useFormContext<FormValues>().watch('phone');
  return (
    <ChangePhoneNumberModal label={`${t('form.phone-number')} ${phone}`}>
      <PhoneInput editable={false} />
    </ChangePhoneNumberModal>
  );
}

/**
 * The prefix of the field names: postAddress leads to postAddress.postalCode, postAddress.city and
 * postAddress.country.
 */
interface PlaceInputsProps {
  address: 'address' | 'postAddress';
  clearButtonMode?: 'while-editing';
}

/** What follows the street. */
function PlaceInputs({ address, clearButtonMode }: PlaceInputsProps) {
  // Serves both addresses, so a change here affects the home address and the postal one alike.
  // Postal codes are limited to five characters.
  const { t } = useTranslation();
  return (
    <>
      <UiTextInputForm
        name={`${address}.postalCode`}
        type="digits"
        label={t('form.post-number')}
        maxLength={5}
        returnKeyType="done"
        clearButtonMode={clearButtonMode}
      />
      <UiTextInputForm
        name={`${address}.city`}
        label={t('form.post-city')}
        clearButtonMode={clearButtonMode}
      />
      <CountryLink name={`${address}.country`} title={t('form.country')} />
    </>
  );
}

/**
 * Both lists take their choices from the shared background options, and each writes a single
 * answer to its own field.
 */
export function BackgroundBoxes() {
  const { t } = useTranslation();
  return (
    <>
      <BoxWithPaddingMargin title={t('form.education.title')}>
        <CheckListSingleForm name="levelOfEducation" options={EDUCATION_OPTIONS} />
      </BoxWithPaddingMargin>
      <BoxWithPaddingMargin title={t('form.sosioeconomicStatus.title')} titleStyle={styles.title}>
        <UiTextInputForm
          name="profession"
          label={t('form.sosioeconomicStatus.profession')}
          returnKeyType="done"
          requiredNotFilled
        />
        <CheckListSingleForm name="socioeconomicStatus" options={WORK_STATUS_OPTIONS} />
      </BoxWithPaddingMargin>
    </>
  );
}

/**
 * Existing customers see only the marketing switch. Their discount code still sits in the form's
 * values and goes back to the store unchanged.
 */
export function MarketingBox({ isOnboarding }: { isOnboarding: boolean }) {
  const { t } = useTranslation();
  // Watched here and handed down, so the input gets the present code again after each change.
  const discountCode = useFormContext<FormValues>().watch('discountCode');
  return (
    <BoxWithPaddingMargin title={t('questions.onboardingCustomerForm.marketing-allowance')}>
      <UiListItemSwitch
        name="marketingAllowance"
        title={t('questions.onboardingCustomerForm.marketing-allowance-yes')}
        topDivider={false}
      />
      {isOnboarding && (
        <DiscountCodeInput discountCode={discountCode} containerStyle={{ marginTop: Spacing.S16 }} />
      )}
    </BoxWithPaddingMargin>
  );
}

/**
 * Used by the boxes that open with an input field. Those that open with a check list or a switch
 * keep the box's own title spacing.
 */
const styles = StyleSheet.create({ title: { marginBottom: Spacing.S24 } });
