/*
 * Lets the customer pick the day of the month for a recurring investment from a grid of four rows
 * by seven. A press writes the day straight to appStore.paymentDay, so the Continue button just
 * navigates and carries no value along. The grid is an observer of its own and marks the stored
 * day, which means an earlier choice is still seen on coming back.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ButtonAbsolute, fadingStripHeight } from '@components/kit/buttons';
import { FlexRow, useLayout } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentStepsFund } from '@components/kit/steps';
import { Paragraph, TextMedium, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { customerStep } from '@components/screens/app/customerStep';
import { Colors } from '@core/constants/Colors';
import { ROUTE_MONTHLY_CONTRACT } from '@core/constants/FundRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/**
 * Builds the days 1 to 28 in rows of seven. Week 2, place 3 gives 7 * 2 + 3 + 1 = 18, and the last
 * one is 7 * 3 + 6 + 1 = 28, which February has as well. The first day of a row is also its key.
 */
const weeks = [0, 1, 2, 3].map((week) => Array.from({ length: 7 }, (_, place) => 7 * week + place + 1));

/** The days that every month has. */
const DueDateContent = observer(function DueDateContent() {
  const { t } = useTranslation();
  // Seven days and their margins have to fit side by side, hence the smaller size on a small
  // layout.
  const size = useLayout().isSmall ? 32 : 48;
  return (
    <>
      <Title>{t('invest.debit-date')}</Title>
      <Paragraph>{t('invest.debit-date-question')}</Paragraph>
      {weeks.map((days) => (
        <FlexRow key={days[0]} style={styles.week}>
          {days.map((day) => {
            // Compared with the store in render, so a press moves the mark without any local
            // state. A stored value outside 1 to 28 marks no day.
            const isChosen = day === appStore.paymentDay;
            return (
              <UiTouchable
                key={day}
                accessibilityState={{ selected: isChosen }}
                onPress={() => (appStore.paymentDay = day)}
                style={[styles.day, { width: size, height: size }, isChosen && styles.chosen]}
              >
                <TextMedium color={isChosen ? Colors.white : Colors.text}>{day}</TextMedium>
              </UiTouchable>
            );
          })}
        </FlexRow>
      ))}
      <View style={{ height: fadingStripHeight() }} />
    </>
  );
});

/** The day of the month on which the saving is invested. */
export const DueDateScreen = customerStep(function DueDate() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <>
      <ScreenWithBlur>
        <PaymentStepsFund currentStep={1} recurring />
        <PaddingHorizontal>
          <DueDateContent />
        </PaddingHorizontal>
      </ScreenWithBlur>
      <ButtonAbsolute title={t('button.continue')} onPress={() => navigate(ROUTE_MONTHLY_CONTRACT)} />
    </>
  );
});

/**
 * The radius of 24 is half of the larger size, 48, and more than half of 32, so the days are round
 * in both. chosen comes last in the style list and therefore wins over the border and background
 * of day.
 */
const styles = StyleSheet.create({
  week: { justifyContent: 'space-between' },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: Spacing.S4,
    borderWidth: 1,
    borderColor: Colors.border,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.primary, backgroundColor: Colors.primary },
});
