/*
 * Puts together the sign-in screen: the password form, the face or fingerprint sign-in, the
 * language switch and the link to a new password. State from useSignIn is shared by the form and
 * the biometric part, so a failure in the latter shows its error in the former. Once a finger or
 * face is recognised, a loading indicator replaces the whole screen until the sign-in leads on or
 * fails. The hooks stand before the early returns, since React needs them in the same order on
 * each render.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KovraLogo } from '@components/icons/KovraLogo';
import { UiButton } from '@components/kit/buttons';
import { Appear } from '@components/kit/entrances';
import { Screen, ScreenWithPadding } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { LoadingIndicator } from '@components/kit/statusViews';
import { Spacing } from '@components/kit/tokens';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { VersionNumber } from '@components/screens/app/VersionNumber';
import { getConfig } from '@core/config/config';
import { changeLanguage, getChangeText } from '@core/language/language';
import { settings } from '@core/settings';
import { removeLocalAuthentication } from '@core/storage/markers';
import { BackToWelcomeButton } from './BackToWelcomeButton';
import { SignInForgot } from './SignInForgot';
import { SignInForm } from './SignInForm';
import { navigateToApp } from './signInRoute';
import { UiLocalAuthentication } from './UiLocalAuthentication';
import { usePrefilledEmail, useSignIn } from './useSignIn';

/** With a field, the button below it stays above the keyboard. */
const BUTTON_ROOM = 100;

/**
 * Failed and cancelled identifications leave this screen as it is. Defined outside the component,
 * it stays the same function, which keeps the handler in SignInForgot stable.
 */
const ignoreIdentificationError = () => undefined;

export const SignInScreen = observer(function SignInScreen() {
  const email = usePrefilledEmail();
  // Taken out for the form's key: a new visit or another e-mail changes the key, so React mounts a
  // new form and drops the typed password.
  const { visit, ...signIn } = useSignIn();
  const [isLoading, setLoading] = useState(false);
  const { useMockAPI, testMode } = getConfig();
  const steps = useFlowSteps();

  const endBiometricSignIn = async () => {
    // Whoever has gone back meanwhile keeps their finger for the next time.
    if (!steps.isOpen()) return;
    // The marker goes before the form comes back. UiLocalAuthentication mounts anew when loading
    // ends, and would offer the failed sign-in again if the marker were still set.
    await removeLocalAuthentication();
    signIn.showUnexpectedError();
    setLoading(false);
  };

  // Waits until the e-mail is known, because the form takes its default values at mount. An empty
  // string passes, and gives an empty field.
  if (email === undefined) return <Screen />;
  // This unmounts UiLocalAuthentication while its sign-in runs on, so the loading state has to
  // live here, where the callbacks can still end it.
  if (isLoading) return <LoadingIndicator />;
  return (
    <Screen>
      <UiKeyboardAwareScrollView extraScrollHeight={BUTTON_ROOM} contentContainerStyle={styles.scroll}>
        <ScreenWithPadding>
          <Appear style={styles.logo}>
            <KovraLogo />
          </Appear>
          <BackToWelcomeButton />
          <View style={styles.form}>
            <SignInForm
              key={`${visit} ${email}`}
              {...signIn}
              email={email}
              password={useMockAPI ? settings.mockPassword : ''}
            />
            <UiLocalAuthentication
              askForLocalAuthenticationSetUp={signIn.askForSetUp}
              navigateNext={navigateToApp}
              onAuthenticate={() => setLoading(true)}
              setLoading={setLoading}
              onError={endBiometricSignIn}
            />
          </View>
          <View style={styles.footer}>
            <UiButton type="primaryplain" title={getChangeText()} onPress={changeLanguage} />
            {testMode && <VersionNumber />}
            <SignInForgot onError={ignoreIdentificationError} />
          </View>
        </ScreenWithPadding>
      </UiKeyboardAwareScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({
  scroll: { flexGrow: 1 },
  logo: { alignItems: 'center', marginTop: 78, marginBottom: Spacing.S64 },
  form: { flexGrow: 1, paddingBottom: Spacing.S32 },
  footer: { alignItems: 'center' },
});
