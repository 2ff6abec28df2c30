/*
 * Lists the options in a scrolling sheet under a heading. Pressing a row hands its option to
 * onChoose at once, so no provisional choice is kept here, and the row of the current option looks
 * like the others.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ListItem } from '@components/kit/lists';
import { UiScrollView } from '@components/kit/scrollViews';
import { TextBold } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import type { OptionChoiceProps } from './selectOption';

/** A list to choose from. iPhones have a wheel instead. */
export function OptionChoice({ title, items, onChoose }: OptionChoiceProps) {
  // Read through the hook so that the sheet follows a rotated or resized window: a height of 800
  // gives a sheet of 600.
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.sheet, { height: height * 0.75 }]}>
      <TextBold accessibilityRole="header" style={styles.title}>
        {title}
      </TextBold>
      <UiScrollView>
        {items.map((item) => (
          <ListItem
            key={item.value}
            title={item.label}
            topDivider={false}
            bottomDivider={item !== items.at(-1)}
            onPress={() => onChoose(item)}
          />
        ))}
      </UiScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.backgroundGreen },
  title: { paddingVertical: Spacing.S16, paddingHorizontal: Spacing.PADDING },
});
