import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useCallback } from 'react';
import { PhaseStore } from '@components/kit/phaseStore';
import { Screen, ScreenWithPadding } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { type StackScreenProps, useLeaveOnCustomerChange } from '@components/screens/app/stackScreen';
import {
  onboardingPhase,
  onboardingPhaseCount,
  questionPhase,
  questionPhaseCount,
} from '@core/questionnaire/questionRouting';
import { questionStore } from '@core/stores/questionStore';

interface OnboardingContainerProps extends PropsWithChildren {
  /** The content sets its own insets at the sides. */
  noHorizontalPadding?: boolean;
}

function showPhase(route: string) {
  if (questionStore.isContractUpdate) PhaseStore.show(questionPhase(route), questionPhaseCount());
  else PhaseStore.show(onboardingPhase(route), onboardingPhaseCount());
}

/** An update of a contract is about the customer in view, and ends when another comes into view. */
const EndWithCustomer = observer(function EndWithCustomer() {
  useLeaveOnCustomerChange(useNavigation<StackScreenProps['navigation']>());
  return null;
});

/** The frame of the forms. The line in the header follows whenever the screen gains focus. */
export function OnboardingContainer({ noHorizontalPadding, children }: OnboardingContainerProps) {
  const { name } = useRoute();
  useFocusEffect(useCallback(() => showPhase(name), [name]));
  return (
    <Screen>
      {questionStore.isContractUpdate && <EndWithCustomer />}
      <UiKeyboardAwareScrollView extraScrollHeight={50}>
        <ScreenWithPadding noHorizontalPadding={noHorizontalPadding}>{children}</ScreenWithPadding>
      </UiKeyboardAwareScrollView>
    </Screen>
  );
}
