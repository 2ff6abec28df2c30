/*
 * Shows the four consent switches of a registration, two of them with a link to the document in
 * question. Each switch binds itself by its name to the surrounding react-hook-form, so this has
 * to be rendered inside a FormProvider, and the names must agree with those the form validates.
 * The values live in that form alone, and the language of the links comes from appStore.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@components/kit/announcement';
import { FlexRow } from '@components/kit/layout';
import { UiLink } from '@components/kit/links';
import { UiSwitch } from '@components/kit/switches';
import { TextDefault, TextError } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { publicDocumentUrl } from '@core/publicDocuments';
import { appStore } from '@core/stores/appStore';

interface ConsentProps {
  name: string;
  text: string;
  link?: ReactNode;
}

/** A missing consent is pointed out only after somebody has tried to go on without it. */
function Consent({ name, text, link }: ConsentProps) {
  // RegisterForm gives no default for these names, so the value can be undefined at first. The
  // comparison with true below turns that into a switch that is off.
  const { field, fieldState, formState } = useController({ name });
  // isSubmitted becomes true with the first try, also when validation stops it, and stays so until
  // the form is reset.
  const error = formState.isSubmitted ? fieldState.error?.message : undefined;
  // Called without an error too, because a hook may not stand behind a condition.
  const alert = useAnnouncement(error);
  return (
    <View style={styles.consent}>
      <FlexRow style={styles.row}>
        <View style={styles.text}>
          <TextDefault type="t2">{text}</TextDefault>
          {link}
        </View>
        <UiSwitch accessibilityLabel={text} value={field.value === true} onValueChange={field.onChange} />
      </FlexRow>
      {error && (
        <TextError {...alert} style={styles.error}>
          {error}
        </TextError>
      )}
    </View>
  );
}

/**
 * A function and not a constant, so the language is read at each call. RegisterConsents calls it
 * while rendering, which lets the observer follow a change of language.
 */
export const termsUrl = () => publicDocumentUrl('terms', appStore.currentLanguage);
export const privaceStatementUrl = () => publicDocumentUrl('privacy', appStore.currentLanguage);

export const RegisterConsents = observer(function RegisterConsents() {
  const { t } = useTranslation();
  return (
    <View style={{ marginBottom: Spacing.S32 }}>
      <Consent
        name="termsAccepted"
        text={t('question.credentials.accept')}
        link={<UiLink text={t('question.credentials.terms-of-use')} url={termsUrl()} />}
      />
      <Consent
        name="privacyAccepted"
        text={t('question.credentials.accept-privacy')}
        link={<UiLink text={t('question.credentials.privacy-terms-of-use')} url={privaceStatementUrl()} />}
      />
      <Consent name="infoCorrect" text={t('question.credentials.consent-info')} />
      <Consent name="primaryReporting" text={t('question.credentials.accept-primary-report-channel')} />
    </View>
  );
});

const styles = StyleSheet.create({
  consent: { marginBottom: Spacing.S16 },
  row: { alignItems: 'center', justifyContent: 'space-between' },
  error: { marginTop: Spacing.S8, marginLeft: Spacing.S16 },
  text: { flex: 1, marginRight: Spacing.S16 },
});
