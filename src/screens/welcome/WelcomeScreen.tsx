/*
 * Shows the logo at the top and a sign-in button with the version number at the bottom, over a
 * full-page picture. Mounting the page resets the questionnaire store, and pressing the button
 * records an analytics event before going to the sign-in route. The page takes no props: wording,
 * safe-area insets and navigation come from hooks and a shared service.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pictures } from '@assets/pictures';
import { KovraLogo } from '@components/icons/KovraLogo';
import { Analytics } from '@components/kit/analytics';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { UiButton } from '@components/kit/buttons';
import { Appear } from '@components/kit/entrances';
import { Spacing } from '@components/kit/tokens';
import { VersionNumber } from '@components/screens/app/VersionNumber';
import { ROUTE_SIGN_IN } from '@core/constants/AppRoutes';
import { Colors } from '@core/constants/Colors';
import { NavigationService } from '@core/navigation/navigationService';
import { questionStore } from '@core/stores/questionStore';

function openSignIn() {
  // The label is a fixed Finnish string, not `t('signin.title')`, so the event keeps one name
  // whatever language the button is shown in.
  Analytics.event('Welcome', 'Kirjaudu sisään click');
  NavigationService.navigate(ROUTE_SIGN_IN);
}

/** The greeting page. Whoever comes back to it starts any questionnaire afresh. */
export function WelcomeScreen() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();

  // The empty dependency list ties the reset to mounting, after the first render is committed; a
  // later re-render, as on a change of insets, leaves the store alone. The arrow passes on what
  // `reset` returns, and React would take a returned function as the cleanup.
  useEffect(() => questionStore.reset(), []);

  // The insets are added to the spacing, not put in its place: with a bottom inset of 0 the
  // padding is still `Spacing.S24`.
  return (
    <BackgroundPicture source={pictures.welcome} style={styles.page}>
      <View style={[styles.content, { paddingTop: top + Spacing.S64, paddingBottom: bottom + Spacing.S24 }]}>
        <Appear>
          <KovraLogo color={Colors.white} />
        </Appear>
        <View style={styles.bottom}>
          <UiButton type="secondarywhite" title={t('signin.title')} onPress={openSignIn} />
          <VersionNumber color={Colors.white} style={styles.version} />
        </View>
      </View>
    </BackgroundPicture>
  );
}

/**
 * `space-between` pushes the logo and the bottom block to opposite ends, which needs `flex: 1` on
 * both page and content. `alignItems: 'center'` would shrink the bottom block to its contents, so
 * `alignSelf: 'stretch'` gives it back the full width inside the side padding.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: Spacing.S24 },
  bottom: { alignSelf: 'stretch' },
  version: { textAlign: 'center', marginTop: Spacing.S16 },
});
