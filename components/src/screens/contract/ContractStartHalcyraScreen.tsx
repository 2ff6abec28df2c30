/*
 * Greets the customer over a full-screen picture and leads on to the customer form. The former
 * answers are loaded first, for the customer id in the store, and the start button appears only
 * when they have arrived, so the form cannot be reached from here without them. A failed load
 * offers a retry in place of the greeting.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { pictures } from '@assets/pictures';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { ButtonAction } from '@components/kit/buttons';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { Colors } from '@core/constants/Colors';
import { ROUTE_CONTRACT_CUSTOMER_FORM } from '@core/constants/ContractRoutes';
import { useReply } from '@core/loading/useReply';
import { NavigationService } from '@core/navigation/navigationService';
import { blockBackButton } from '@core/platform/backButton';
import { appStore } from '@core/stores/appStore';
import { loadFormerAnswers } from './loadContract';

/** Keeps white letters readable on whatever part of the picture a wide screen shows. */
const darkening = ['rgba(4, 52, 74, 0)', 'rgba(4, 52, 74, 0.8)', 'rgba(4, 52, 74, 0.8)'] as const;

/** Welcomes a customer of the digital service, who cannot go on without a contract. */
export const ContractStartHalcyraScreen = customerStep(function ContractStartHalcyra() {
  // The hooks stand before the early returns, as React needs the same hooks in each render. The
  // back button is therefore blocked during loading and after a failure too.
  const { t } = useTranslation();
  // Holds on the later screens too: this one stays below them.
  useEffect(() => blockBackButton(), []);
  const { loading, error, retry } = useReply(appStore.customerId, loadFormerAnswers);

  // Loading is tested first, so an error shows only when no load is running.
  if (loading) return <LoadingIndicator />;
  if (error) return <ErrorWithRetry onRetry={retry} />;
  return (
    <BackgroundPicture source={pictures.manOnPath} style={styles.screen}>
      <LinearGradient colors={darkening} style={{ paddingHorizontal: Spacing.PADDING }}>
        <ContractStartHalcyraContent />
        <ButtonAction
          title={t('button.start')}
          onPress={() => NavigationService.navigate(ROUTE_CONTRACT_CUSTOMER_FORM)}
        />
      </LinearGradient>
    </BackgroundPicture>
  );
});

/** Finnish in both languages. */
const ContractStartHalcyraContent = () => (
  <>
    <Title color={Colors.white}>Tervetuloa!</Title>
    <Paragraph color={Colors.white}>
      Jotta tunnemme tavoitteesi ja osaamme hoitaa varojasi oikein, on tärkeää päivittää asiakkuutesi
      perustiedot.
    </Paragraph>
    <Paragraph color={Colors.white}>
      Vastaa kysymyksiin ja vahvista sinulle sopiva osakepaino. Vastaaminen on helppoa ja nopeaa, ja kestää
      noin 5 minuuttia.
    </Paragraph>
  </>
);

/**
 * The content sits at the bottom of the picture, on the gradient. Its three colours are spread
 * evenly: clear at the top edge, 0.8 opaque at half height and unchanged from there down.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
});
