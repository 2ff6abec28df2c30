/*
 * Shows the monthly savings goal and lets the customer edit it with a slider. The goal being
 * edited belongs to the parent: the slider reports it through setGoal, and the new value comes
 * back as a prop to the heading and the buttons. Which button appears depends on how that goal
 * compares with the plan's own amount.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconPencil } from '@components/icons/MainIcons';
import { InfoContainer } from '@components/kit/borderContainers';
import { BoxWithPadding } from '@components/kit/boxes';
import { FlexRow, useLayout } from '@components/kit/layout';
import { UiSlider } from '@components/kit/sliders';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { StartSavingButton, StopSavingButton } from './SavingsPlanButtons';

/**
 * In euros a month. With the step below, the slider moves through 0, 10, 20 and so on up to 1000,
 * where 0 means no goal.
 */
const HIGHEST_GOAL = 1000;
const GOAL_STEP = 10;

interface SavingsGoalBoxProps {
  /** Otherwise nobody knows whether the customer has a goal. */
  isRead: boolean;
  /** The plan's own, in euros a month. */
  targetAmount: number;
  /** The one being edited. */
  goal: number;
  /**
   * Also called while nothing is saved yet; saving starts from the button.
   */
  setGoal: (goal: number) => void;
  onStop: () => void;
}

/** There is nothing to start without a goal, or with the goal that the plan has already. */
export const isNewGoal = ({ goal, targetAmount }: Pick<SavingsGoalBoxProps, 'goal' | 'targetAmount'>) =>
  goal !== 0 && goal !== targetAmount;

/** What the customer wants to save each month. On a phone it opens for a change. */
export function SavingsGoalBox(props: SavingsGoalBoxProps) {
  const { isRead, goal } = props;
  const { t } = useTranslation();
  const { isWide } = useLayout();
  // Matters on a narrow layout alone, as the editor is always open on a wide one.
  const [isOpen, setOpen] = useState(false);
  // Unknown is shown while the plan is unread and the goal is 0. Once the slider is moved to 50,
  // say, that sum is shown even without a plan.
  const head = (
    <FlexRow style={styles.head}>
      <TextDefault type={isWide ? 't2' : 't1'}>{t('savingsPlan.monthly-saving-goal')}</TextDefault>
      <TextDefault type="h6">{isRead || goal ? formatCurrency(goal) : t('utils.not-known')}</TextDefault>
    </FlexRow>
  );
  return (
    <BoxWithPadding>
      {isWide ? (
        head
      ) : (
        <UiTouchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
          {head}
          <IconPencil color={Colors.primary} />
        </UiTouchable>
      )}
      {(isOpen || isWide) && <GoalEditor {...props} />}
    </BoxWithPadding>
  );
}

/**
 * Unmounted when the box is closed. The goal survives in the parent, so the slider starts from it
 * when the box is opened again.
 */
function GoalEditor({ targetAmount, goal, setGoal, onStop }: SavingsGoalBoxProps) {
  const { t } = useTranslation();
  const info = t('savingsPlan.monthly-saving-info');
  // Splits off the first sentence, which is shown in bold. For 'Save. Then wait.' the full stop is
  // at 4, so the first part is 'Save.' of 5 characters. Without a full stop, -1 + 1 gives 0 and
  // nothing is bold.
  const firstEnd = info.indexOf('.') + 1;
  // With a plan of 50, a goal of 0 offers to stop, 50 shows a disabled start button and 70 an
  // enabled one. Without a plan, 0 also gives the disabled start button.
  return (
    <View style={styles.editor}>
      <FlexRow>
        <UiSlider
          aria-label={t('savingsPlan.monthly-saving-goal')}
          initialValue={goal}
          min={0}
          max={HIGHEST_GOAL}
          step={GOAL_STEP}
          onChange={setGoal}
        />
      </FlexRow>
      <InfoContainer>
        <TextDefault type="t2" color={Colors.textSecondary}>
          <TextDefault type="h6" color={Colors.textSecondary}>
            {info.slice(0, firstEnd)}
          </TextDefault>
          {info.slice(firstEnd)}
        </TextDefault>
      </InfoContainer>
      {targetAmount !== 0 && goal === 0 ? (
        <StopSavingButton onPress={onStop} />
      ) : (
        <StartSavingButton monthlyContribution={goal} disabled={!isNewGoal({ goal, targetAmount })} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', columnGap: Spacing.S8 },
  // On a narrow phone the amount may need a line of its own.
  head: {
    flexGrow: 1,
    flexShrink: 1,
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.S8,
  },
  editor: { marginTop: Spacing.S16, paddingTop: Spacing.S8, ...SharedStyles.topBorder },
});
