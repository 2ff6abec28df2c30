/*
 * Draws a row of quarter buttons over a foldable list that holds the statements of the selected
 * quarter. The quarter and the fold are separate states, so picking another quarter leaves the
 * list open or shut as it was. The statements are divided anew on each render, so a new list
 * refills the rows without touching either state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { UiTouchable } from '@components/kit/touchables';
import { documentFrame } from '@components/screens/reports/documents/BorderedContainer';
import { openStatement } from '@components/screens/reports/documents/openDocument';
import type { PublicationServiceDocument } from '@core/backend/reports/archive';
import { Colors } from '@core/constants/Colors';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';
import { CollapsibleReportListItemComponent } from './CollapsibleReportList';
import { FoldableRows } from './FoldableRows';
import { getQuartalHavingReports, isThereReportsToShow, quartals, statementsOfQuartal } from './quarters';

/**
 * A row gets its text in steps: the formatted end date, such as 31.12.2021, then the statement's
 * name if that date comes out empty, then empty text if there is no name either. toRowTitle wraps
 * whichever is found.
 */
interface QuartalPanelProps {
  title: string;
  statements: readonly PublicationServiceDocument[];
  /** Given the date of a statement, or the name of one without. */
  toRowTitle?: (dateOrName: string) => string;
}

/** The statements of one quarter at a time. The quarter stays when the year changes. */
export function QuartalPanel({
  title,
  statements,
  toRowTitle = (dateOrName) => dateOrName,
}: QuartalPanelProps) {
  // The initializer runs on mount only. With Q1 selected, new statements that hold only 30.6.2020
  // leave the list empty until Q2 is pressed.
  const [selected, setSelected] = useState(() => getQuartalHavingReports(statements));
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.panel}>
      <FlexRow>
        {quartals.map((quartal, index) => (
          <QuartalButton
            key={quartal}
            selected={quartal === selected}
            disabled={!isThereReportsToShow(statements, quartal)}
            borderRight={index < quartals.length - 1}
            onPress={() => setSelected(quartal)}
          >
            {quartal}
          </QuartalButton>
        ))}
      </FlexRow>
      <FoldableRows title={title} isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
        {statementsOfQuartal(statements, selected).map((statement, index) => (
          <CollapsibleReportListItemComponent
            key={index}
            title={toRowTitle(formatDateWithoutLeadingZeros(statement.endDate) || (statement.name ?? ''))}
            onPress={() => void openStatement(statement)}
          />
        ))}
      </FoldableRows>
    </View>
  );
}

interface QuartalButtonProps {
  selected: boolean;
  /**
   * True for a quarter without statements. It can go together with selected, once the statements
   * have changed under the selected quarter.
   */
  disabled: boolean;
  /**
   * False for the last button only, so that the lines fall between the buttons.
   */
  borderRight: boolean;
  onPress: () => void;
  children: string;
}

/**
 * Later styles win, so selected must stay last: its bottom border of 0 has to beat the 1 that the
 * buttons share.
 */
const QuartalButton = ({ selected, disabled, borderRight, onPress, children }: QuartalButtonProps) => (
  <UiTouchable
    accessibilityState={{ selected, disabled }}
    disabled={disabled}
    onPress={onPress}
    style={[
      styles.quartal,
      borderRight && styles.borderRight,
      disabled && styles.disabled,
      selected && styles.selected,
    ]}
  >
    <TextDefault type="t2" color={disabled ? Colors.gray20 : Colors.text}>
      {children}
    </TextDefault>
  </UiTouchable>
);

/**
 * A plain button has 14 of padding at the top. The selected one has 9 of padding and 5 of border,
 * 14 again, so the two must change together.
 */
const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    ...documentFrame,
  },
  quartal: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 14,
    borderColor: Colors.gray40,
    borderBottomWidth: 1,
  },
  borderRight: { borderRightWidth: 1 },
  disabled: { backgroundColor: Colors.backgroundGray },
  // It opens onto the panel below. The edge takes no room, so the text stays level with the others.
  selected: { paddingTop: 9, borderTopWidth: 5, borderTopColor: Colors.primary, borderBottomWidth: 0 },
});
