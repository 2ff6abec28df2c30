/*
 * Builds two screens that differ only in their texts: a warning sign, a title, an explanation and
 * a button to the sign-in. The factory takes the text keys, not the texts, because translating
 * needs a hook and so has to wait until a screen renders.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconWarning } from '@components/icons/MainIcons';
import { ButtonAbsolute } from '@components/kit/buttons';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { ROUTE_SIGN_IN } from '@core/constants/AppRoutes';
import { Colors } from '@core/constants/Colors';
import type { TextKey } from '@core/language/translation';
import { NavigationService } from '@core/navigation/navigationService';

/** Ends the way of somebody whom the bank service knows already. Signing in leads on. */
const stop = (title: TextKey, text: TextKey) =>
  function ExistingPersonScreen() {
    const { t } = useTranslation();
    return (
      <>
        <QuestionContainer withNextButton>
          <IconWarning color={Colors.text} style={styles.icon} />
          <Title style={styles.centred}>{t(title)}</Title>
          <Paragraph style={styles.centred}>{t(text)}</Paragraph>
        </QuestionContainer>
        <ButtonAbsolute
          title={t('navigator.to-login')}
          onPress={() => NavigationService.navigate(ROUTE_SIGN_IN)}
        />
      </>
    );
  };

/**
 * Made once, when the module loads. Calling the factory during a render would give a new component
 * type each time, and React would mount the screen afresh.
 */
export const ExistingCustomerScreen = stop(
  'questions.existing-customer-title',
  'questions.existing-customer-text',
);

export const ExistingAuthorizationScreen = stop(
  'questions.existing-authorization-title',
  'questions.existing-authorization-text',
);

/**
 * May stand below the calls of the factory, since the styles are first read when a screen renders.
 */
const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginTop: Spacing.S24 },
  centred: { textAlign: 'center' },
});
