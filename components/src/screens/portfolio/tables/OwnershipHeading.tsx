/*
 * Draws the heading lines of the ownership and cash tables. For ownership tables the number
 * columns come from `shownColumns`, which the rows call too, so headings and cells agree as long
 * as both get the same flags and layout. Cash has a fixed set of columns instead.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { TextKey } from '@core/language/translation';
import { OwnershipRowStyles } from './OwnershipRowStyles';
import { type ColumnFlags, showsDocuments, shownColumns } from './ownershipColumns';

interface HeadingTextProps {
  text: TextKey;
  style?: StyleProp<TextStyle>;
  hidden?: boolean;
}

/**
 * A hidden heading renders nothing and keeps no empty place, so its cell in the rows has to be
 * left out as well.
 */
export function HeadingText({ text, style = OwnershipRowStyles.number, hidden }: HeadingTextProps) {
  const { t } = useTranslation();
  return hidden ? null : (
    <TextDefault type="t4" style={style}>
      {t(text)}
    </TextDefault>
  );
}

/** Names the columns that `OwnershipRow` shows for the same flags. Phones have no headings. */
function Heading(flags: ColumnFlags) {
  // Name, document, then numbers: `OwnershipRow` puts its cells in this same order, and a change
  // to one needs the same change in the other.
  const { isSmall, isWide } = useLayout();
  if (isSmall) return null;
  return (
    <FlexRow style={styles.headings}>
      <HeadingText text="portfolio.instrument-name" style={OwnershipRowStyles.name} />
      <HeadingText
        text="portfolio.report"
        style={OwnershipRowStyles.document}
        hidden={!showsDocuments(flags)}
      />
      {shownColumns(flags, isWide).map(({ heading, isNarrow }) => (
        <HeadingText
          key={heading}
          text={heading}
          style={isNarrow ? OwnershipRowStyles.narrowNumber : OwnershipRowStyles.number}
        />
      ))}
    </FlexRow>
  );
}

export const OwnershipHeadingSimple = () => <Heading />;

/**
 * `isAdvanced` follows the spread, so it wins over a value in the caller's flags.
 */
export const OwnershipHeadingAdvanced = (flags: ColumnFlags) => <Heading {...flags} isAdvanced />;

/**
 * Written out by hand to match the three cells of `CashRow`; a column added there needs its
 * heading here.
 */
export function CashHeading() {
  const { isSmall } = useLayout();
  if (isSmall) return null;
  return (
    <FlexRow style={styles.headings}>
      <HeadingText text="portfolio.instrument-name" style={OwnershipRowStyles.name} />
      <HeadingText text="netWorth" />
      <HeadingText text="portfolio.share" style={OwnershipRowStyles.narrowNumber} />
    </FlexRow>
  );
}

const styles = StyleSheet.create({
  // As far in as the rows, whose coloured edge is 4 wide.
  headings: {
    alignItems: 'flex-end',
    paddingLeft: Spacing.S4,
    paddingRight: Spacing.S16,
    paddingBottom: Spacing.S8,
  },
});
