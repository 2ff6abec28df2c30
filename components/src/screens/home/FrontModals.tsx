/*
 * Gathers the modals of the home screen, most of them opened by flags in appStore. The contract
 * modals only report an answer, so their flags are lowered here. A yes to either of them leads to
 * the same contract form.
 */
import { observer } from 'mobx-react-lite';
import type { Authorization } from '@core/backend/customer/customer';
import { ROUTE_CONTRACT_CUSTOMER_FORM } from '@core/constants/ContractRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { AuthorizationsModal } from '@components/screens/customers/AuthorizationsModal';
import { ContractForceModal } from './ContractForceModal';
import { ContractModa } from './ContractModa';
import { OnboardingSuccessModal } from './OnboardingSuccessModal';
import { switchCustomer } from '@components/screens/customers/switchCustomer';
import { WarningNotificationModal } from './WarningNotificationModal';

/** What may lie over the home screen after a sign-in. */
export const FrontModals = observer(function FrontModals() {
  const { navigate } = useNavigation();

  // The mode has to be set before the form opens, as it tells which questions are being answered.
  const updateContract = () => {
    questionStore.questionMode = 'contract';
    navigate(ROUTE_CONTRACT_CUSTOMER_FORM);
  };

  return (
    <>
      <ContractModa
        onYes={() => {
          // Lowered before the navigation, so that the modal does not lie over the form.
          appStore.showContractkModal = false;
          updateContract();
        }}
        onNo={() => (appStore.showContractkModal = false)}
      />
      <ContractForceModal
        onYes={() => {
          appStore.showContractForcekModal = false;
          updateContract();
        }}
      />
      <OnboardingSuccessModal />
      <AuthorizationsModal
        defaultCustomerSelection
        isVisible={appStore.showDefaultCustomerSelection}
        onSelectCustomer={chooseDefaultCustomer}
      />
      <WarningNotificationModal />
    </>
  );
});

/**
 * The flag goes down first, which closes the modal at once. The switch of customer runs on without
 * being waited for.
 */
function chooseDefaultCustomer(authorization: Authorization) {
  appStore.showDefaultCustomerSelection = false;
  void switchCustomer(authorization);
}
