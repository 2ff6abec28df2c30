/*
 * Shows a reminder box on the home screen when the flags in appStore call for it. A press is
 * logged, switches questionStore to the contract questions and then hands over to the owner for
 * the navigation.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { ActionBox } from './ActionBox';

/** Asks for the yearly update of the contract data once it is due. */
export const ContractUpdateBox = observer(function ContractUpdateBox({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { showContractBox, showContractUpdate, isConsultativeWithoutContract } = appStore;
  if (!showContractBox || !showContractUpdate || isConsultativeWithoutContract) return null;

  const startUpdate = () => {
    Analytics.event('Home', 'Contract update click');
    // Set before onPress, so that the screen it opens finds the mode already in place.
    questionStore.questionMode = 'contract';
    onPress();
  };
  return <ActionBox onPress={startUpdate}>{t('home.contract-update-text')}</ActionBox>;
});
