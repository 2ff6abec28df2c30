/*
 * Builds the start screens of a contract update, one for each way to begin it. They share one
 * component: it loads the customer's contract data, then shows the title, text and instructions
 * that contractStarts holds for the type, with a button to the customer form. The update itself
 * begins when that content first appears.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconCheckCircleSm } from '@components/icons/MainIcons';
import { ButtonAbsolute } from '@components/kit/buttons';
import { FlexRow } from '@components/kit/layout';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_CONTRACT_CUSTOMER_FORM } from '@core/constants/ContractRoutes';
import { useReply } from '@core/loading/useReply';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { beginContractUpdate, contractStarts, type ContractStartType } from './contractStarts';
import { loadContract } from './loadContract';

/**
 * The type selects the texts and is also what the update is begun with.
 */
interface ContractStartProps {
  contractStartType: ContractStartType;
}

/** Opens an update of the contract, once the customer's present data are there. */
function ContractStartScreen({ contractStartType }: ContractStartProps) {
  const { t } = useTranslation();
  const { loading, error, retry } = useReply(appStore.customerId, loadContract);

  // The content below is mounted only past these two returns, which keeps the update from
  // beginning on data that are still loading or failed to load.
  if (loading) return <LoadingIndicator />;
  if (error) return <ErrorWithRetry onRetry={retry} />;
  return (
    <>
      <QuestionContainer withNextButton>
        <ContractStartContent contractStartType={contractStartType} />
      </QuestionContainer>
      <ButtonAbsolute
        title={t('button.start')}
        onPress={() => NavigationService.navigate(ROUTE_CONTRACT_CUSTOMER_FORM)}
      />
    </>
  );
}

function ContractStartContent({ contractStartType }: ContractStartProps) {
  const { t } = useTranslation();
  // Runs after the content is on screen, and again if the type changes. Moved up into the parent,
  // it would run before the data are there.
  useEffect(() => beginContractUpdate(contractStartType), [contractStartType]);
  // Each instruction serves as its own key in the list, so one start type must not name the same
  // instruction twice.
  const { title, text, instructions } = contractStarts[contractStartType];
  return (
    <>
      <Title>{t(title)}</Title>
      <Paragraph>{t(text)}</Paragraph>
      {instructions.map((instruction) => (
        <FlexRow key={instruction} style={styles.instruction}>
          <IconCheckCircleSm />
          <Paragraph style={styles.text}>{t(instruction)}</Paragraph>
        </FlexRow>
      ))}
    </>
  );
}

/**
 * Called once per type when the module loads. A call during rendering would create a new component
 * each time, and React would then remount the screen and lose its state.
 */
const startScreen = (contractStartType: ContractStartType) =>
  customerStep(function ContractStart() {
    return <ContractStartScreen contractStartType={contractStartType} />;
  });

export const contractStartScreens = {
  default: startScreen('default'),
  consultative: startScreen('consultative'),
  forceconsultative: startScreen('forceconsultative'),
  openconsultative: startScreen('openconsultative'),
};

const styles = StyleSheet.create({
  instruction: { alignItems: 'center', columnGap: Spacing.S10, marginBottom: Spacing.S8 },
  text: { flex: 1, marginBottom: 0 },
});
