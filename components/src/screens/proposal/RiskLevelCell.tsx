/*
 * Draws one number of the risk strip from its level and the choice shared by all cells. Each cell
 * works out alone whether it lies in the recommended band, and whether it is an end of the band or
 * of the strip, so the cells look joined without knowing each other.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

export interface RiskLevelChoice {
  /** The level chosen. */
  value: number;
  /** The level recommended. The band of suitable levels reaches one further on each side. */
  suggestedValue: number;
  /** The highest level that may be chosen. */
  maximumValue: number;
}

interface RiskLevelCellProps extends RiskLevelChoice {
  level: number;
  onPress: () => void;
}

/**
 * Half of it as a radius turns the square cell into a full circle.
 */
const SIZE = 32;
const FIRST = 1;
const LAST = 10;
const BAND_COLOR = 'rgba(43, 201, 175, 0.3)';

const roundedEnds = (left: boolean, right: boolean): ViewStyle => ({
  borderTopLeftRadius: left ? SIZE / 2 : 0,
  borderBottomLeftRadius: left ? SIZE / 2 : 0,
  borderTopRightRadius: right ? SIZE / 2 : 0,
  borderBottomRightRadius: right ? SIZE / 2 : 0,
});

/** One level of the strip. Its neighbours continue the band, and the chosen level lies on it as a circle. */
export function RiskLevelCell({ level, value, suggestedValue, maximumValue, onPress }: RiskLevelCellProps) {
  // Changes the look only. The press still reaches onPress, which lets RiskSelector explain why
  // the level is refused.
  const isDisabled = level > maximumValue;
  // With 5 suggested, the levels 4, 5 and 6 are in the band.
  const isInBand = Math.abs(level - suggestedValue) < 2;
  const isSelected = level === value;
  // With 1 suggested this would be level 0, which has no cell; the start of the strip is rounded
  // by the tests for the first level instead.
  const startsBand = level === suggestedValue - 1;
  // The band stops at the highest level allowed: with 5 suggested and a maximum of 5, it ends at 5
  // and not at 6.
  const endsBand = level === Math.min(suggestedValue + 1, maximumValue);
  const startsStrip = level === FIRST && value !== FIRST;
  const endsStrip = level === LAST && value !== LAST;

  // Being selected goes before being disabled, so a stored level above the maximum still shows as
  // the circle. Its band colour then comes from the view around it.
  const look: ViewStyle = isSelected
    ? { backgroundColor: Colors.primary, borderRadius: SIZE / 2 }
    : {
        backgroundColor: isInBand && !isDisabled ? BAND_COLOR : Colors.background,
        ...roundedEnds(startsBand || startsStrip, endsBand || endsStrip),
      };
  const numberColor = isSelected ? Colors.white : isDisabled ? Colors.textDisabled : Colors.text;
  return (
    <UiTouchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.ground, roundedEnds(startsStrip, endsStrip)]}
    >
      <View
        style={
          isSelected &&
          isInBand && [styles.band, roundedEnds(startsBand || level === FIRST, endsBand || level === LAST)]
        }
      >
        <View style={[styles.level, look]}>
          <TextDefault type="t2" color={numberColor}>
            {level}
          </TextDefault>
        </View>
      </View>
    </UiTouchable>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.background },
  band: { backgroundColor: BAND_COLOR },
  level: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
