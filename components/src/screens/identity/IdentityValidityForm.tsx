/*
 * Collects the expiry date, number and issuer of an identity document and hands them to the
 * upload. A press on the button first runs the schema through handleSubmit, so submit gets only
 * values that passed it. The expiry check and the sending happen in useIdentityUpload, which
 * reports back through flags that steer the button and the notices. FormProvider gives the fields
 * access to the form, and the three date fields also pass the focus on among themselves.
 */
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconExclamationCircle } from '@components/icons/CircleIcons';
import { useAnnouncement } from '@components/kit/announcement';
import { ButtonAction } from '@components/kit/buttons';
import { ErrorMessages } from '@components/kit/errorMessages';
import { UiFormAutoFocus } from '@components/kit/focusChain';
import { UiTextInputForm, UiTextInputFormAutoFocus } from '@components/kit/forms';
import { FlexRow } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { TextDefault, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import type { IdentityCardData } from '@core/backend/customer/identityCardData';
import { Colors } from '@core/constants/Colors';
import type { Navigate } from '@core/navigation/routeParams';
import { validationSchema } from './identityValidity';
import { useIdentityUpload } from './useIdentityUpload';

/**
 * Every part is a string, the date included: the schema checks the typed text itself before
 * anything is turned into a number. An empty string fails the required rules, so an untouched form
 * cannot be sent.
 */
const defaultValues: IdentityCardData = {
  day: '',
  month: '',
  year: '',
  identityNumber: '',
  identityIssuer: '',
};

interface IdentityValidityFormProps {
  /**
   * Handed on to the upload, which uses it to open the next screen after a successful sending.
   */
  navigate: Navigate;
  /**
   * When left out, the fields are told to use their gray background.
   */
  whiteBackground?: boolean;
}

/** Asks what the picture does not tell reliably: how long the document is valid, its number and its issuer. */
export function IdentityValidityForm({ navigate, whiteBackground }: IdentityValidityFormProps) {
  const { t } = useTranslation();
  // The schema function is passed uncalled: it needs t for its messages and reads the current year
  // when it runs.
  const form = useSchemaForm({ schema: validationSchema, defaultValues });
  const { submit, isBusy, hasFailed, isExpired } = useIdentityUpload(navigate);
  const grayBackground = !whiteBackground;
  return (
    <FormProvider {...form}>
      <PaddingHorizontal>
        <Title>{t('idUpdate.valid-text')}</Title>
        <UiFormAutoFocus>
          <ValidityDate grayBackground={grayBackground} />
          <UiTextInputForm
            name="identityNumber"
            label={t('form.identity-number')}
            grayBackground={grayBackground}
            requiredNotFilled
            autoComplete="off"
          />
          <UiTextInputForm
            name="identityIssuer"
            label={t('form.identity-issuer')}
            grayBackground={grayBackground}
            requiredNotFilled
            autoComplete="off"
          />
        </UiFormAutoFocus>
        <ButtonAction
          title={hasFailed ? t('button.try-again') : t('button.next')}
          loading={isBusy}
          onPress={form.handleSubmit(submit)}
          containerStyle={styles.button}
        />
        {isExpired && <Notice text={t(ErrorMessages.idExpired)} />}
        {hasFailed && <Notice text={t('validation.sent-error')} />}
      </PaddingHorizontal>
    </FormProvider>
  );
}

/** The focus moves on by itself as soon as no further digit can belong to a day or month. */
function ValidityDate({ grayBackground }: { grayBackground: boolean }) {
  const { t } = useTranslation();
  // The field that should take the focus next, or undefined while no move is under way.
  const [following, setFollowing] = useState<'month' | 'year'>();
  // With "as const" the type stays the literal 'digits'. Without it, it would widen to string
  // before it is spread into the fields.
  const shared = {
    type: 'digits',
    grayBackground,
    disableFloatingLabel: true,
    hideCheckCircle: true,
  } as const;
  // Runs when the target field has received the focus. Without this reset a second move to the
  // same field would set the value it already has, which changes no state and so moves nothing.
  const endMove = () => setFollowing(undefined);
  return (
    <FlexRow style={styles.date}>
      <UiTextInputFormAutoFocus
        {...shared}
        name="day"
        label={t('form.day')}
        maxLength={2}
        returnKeyType="next"
        onChangeText={(text) => {
          // A first digit from 4 to 9 cannot start a two-digit day, so '7' moves on at once. '3'
          // waits, since 30 and 31 are possible, and '31' then moves on. '45' is no day and keeps
          // the focus here.
          if (Number(text) > 3 && Number(text) < 32) setFollowing('month');
        }}
        containerStyle={styles.datePart}
      />
      <UiTextInputFormAutoFocus
        {...shared}
        name="month"
        label={t('form.month')}
        maxLength={2}
        returnKeyType="next"
        focus={following === 'month'}
        onFocus={endMove}
        onChangeText={(text) => {
          // The same idea for months: '2' moves on at once, '1' waits because 10, 11 and 12 are
          // possible, and '13' stays.
          if (Number(text) > 1 && Number(text) < 13) setFollowing('year');
        }}
        containerStyle={styles.datePart}
      />
      <UiTextInputFormAutoFocus
        {...shared}
        name="year"
        label={t('form.year')}
        maxLength={4}
        focus={following === 'year'}
        onFocus={endMove}
        containerStyle={styles.datePart}
      />
    </FlexRow>
  );
}

/**
 * Icon and text form one accessible element, so a screen reader meets them as a single message.
 * The text also goes to useAnnouncement, whose props are spread onto the row.
 */
const Notice = ({ text }: { text: string }) => (
  <FlexRow accessible {...useAnnouncement(text)} style={styles.notice}>
    <IconExclamationCircle color={Colors.error} style={{ marginRight: Spacing.S10 }} />
    <TextDefault type="h5" color={Colors.error} style={{ flexShrink: 1 }}>
      {text}
    </TextDefault>
  </FlexRow>
);

const styles = StyleSheet.create({
  date: { columnGap: Spacing.S16, marginTop: Spacing.S24 },
  datePart: { flex: 1 },
  button: { marginTop: 0, marginBottom: Spacing.S16 },
  notice: {
    justifyContent: 'center',
    alignItems: 'center',
    marginHorizontal: Spacing.S24,
    marginBottom: Spacing.S16,
  },
});
