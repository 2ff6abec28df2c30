/*
 * Draws a row of step icons joined by lines, with a small title under each unless titles are
 * hidden. `Steps` takes the distance of each index from `currentStep`, and `StepIcon` turns its
 * sign into a tick, the mark of the current step or a plain circle. Nothing is stored here: the
 * row moves on when the caller passes a new `currentStep`. The exported presets supply the titles
 * for one flow each and leave the drawing to `Steps`.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { IconCheckCircle, IconCircle, IconExclamationCircle } from '@components/icons/CircleIcons';
import { Colors } from '@core/constants/Colors';
import { nonBreakingSpaces } from '@core/helpers/formatNumbers';
import { translateText } from '@core/language/translation';
import { isWeb } from '@core/platform/platformFlags';
import { FlexRow } from './layout';
import { TextDefault } from './text';
import { FontSize, SharedStyles, Spacing } from './tokens';

/**
 * No title may occur twice in `steps`, as each one is the React key of its part of the row.
 */
export interface StepsProps {
  /** Translation keys, or finished texts. */
  steps: readonly string[];
  /** Counted from 0. The steps before it are done. */
  currentStep: number;
  /** Marks the current step. */
  warning?: boolean;
  /**
   * The titles are placed absolutely, so the row is equally high with and without them.
   */
  hideTitle?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows how far a flow of a few screens has come. */
export function Steps({ steps, currentStep, warning, hideTitle, style }: StepsProps) {
  // Called for its effect alone: it ties the component to the language, so that the texts from
  // `translateText` are drawn anew when the language changes.
  useTranslation();
  return (
    <FlexRow style={[styles.frame, style]}>
      <FlexRow style={styles.steps}>
        {steps.map((title, index) => (
          <Fragment key={title}>
            <View style={styles.step}>
              <StepIcon distance={index - currentStep} warning={warning} />
              {!hideTitle && (
                <View style={styles.titlePlace}>
                  <TextDefault type="t5" numberOfLines={1} style={styles.title}>
                    {translateText(title)}
                  </TextDefault>
                </View>
              )}
            </View>
            {index < steps.length - 1 && <View style={styles.connection} />}
          </Fragment>
        ))}
      </FlexRow>
    </FlexRow>
  );
}

interface StepIconProps {
  /** From the current step; below 0 the step is done. */
  distance: number;
  warning?: boolean;
}

/**
 * With `currentStep` 1 of three steps the distances are -1, 0 and 1. `warning` is handed to every
 * icon but counts only at distance 0.
 */
function StepIcon({ distance, warning }: StepIconProps) {
  if (distance < 0) return <IconCheckCircle />;
  if (distance > 0) return <IconCircle />;
  return warning ? <IconExclamationCircle color={Colors.warning} /> : <IconCircle color={Colors.primary} />;
}

type PresetProps = Pick<StepsProps, 'currentStep' | 'style'>;

export const PaymentSteps = (props: PresetProps) => (
  <Steps {...props} steps={['steps.way', 'steps.sum', 'steps.payment']} />
);

/**
 * The same `currentStep` means different things in the two lists: 2 is the payment here, but the
 * confirmation in the recurring flow, where the payment is 3.
 */
const onceSteps = ['steps.sum', 'portfolio.text', 'steps.payment'];
const recurringSteps = ['steps.sum', 'steps.due-date', 'steps.confirmation', 'steps.payment'];

export const PaymentStepsFund = ({ recurring, ...props }: PresetProps & { recurring?: boolean }) => (
  <Steps {...props} steps={recurring ? recurringSteps : onceSteps} />
);

export const ImpactToggleSteps = (props: PresetProps) => (
  <Steps {...props} steps={['portfolio.text', 'steps.confirmation', 'steps.finalize']} />
);

export function NewCustomerSteps(props: Omit<StepsProps, 'steps'> & Partial<StepsProps>) {
  const { t } = useTranslation();
  // Translated here already, because `nonBreakingSpaces` has to work on the finished text and not
  // on its key.
  const creation = nonBreakingSpaces(t('steps.customer-creation'));
  return <Steps steps={[creation, 'steps.invest-plan', 'steps.first-investment']} {...props} />;
}

/**
 * Titles reach 40 beyond this square on both sides, so each has 24 + 80 = 104 for its single line
 * before it is cut off.
 */
const ICON_SIZE = 24;

const styles = StyleSheet.create({
  frame: {
    justifyContent: 'center',
    backgroundColor: Colors.white,
    paddingBottom: 11,
    ...SharedStyles.bottomBorder,
    ...(isWeb ? {} : SharedStyles.topBorder),
  },
  steps: {
    flex: 1,
    maxWidth: 640,
    padding: Spacing.S24,
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  step: { width: ICON_SIZE, height: ICON_SIZE, alignItems: 'center', justifyContent: 'center' },
  // Long titles reach beyond their place, to both sides alike.
  titlePlace: { position: 'absolute', bottom: -16, left: -40, right: -40 },
  title: { textAlign: 'center', fontSize: FontSize.S8, color: Colors.text },
  connection: { flex: 1, height: 1, backgroundColor: Colors.border },
});
