/*
 * Draws a row that shows or hides its children when pressed. Whether it is open is known only to
 * the row itself, so several of them open independently.
 */
import { type PropsWithChildren, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ListItemLink } from '@components/kit/lists';
import { FontFamily, SharedStyles, Spacing } from '@components/kit/tokens';

interface ListItemToggleProps {
  title: string;
  listItemStyle?: StyleProp<ViewStyle>;
}

/** A row that opens what belongs to it. The content is made anew each time. */
export function ListItemToggle({ title, listItemStyle, children }: PropsWithChildren<ListItemToggleProps>) {
  // Starts closed, and is closed again whenever the row is mounted anew.
  const [isOpen, setOpen] = useState(false);
  // While closed, the row draws its own bottom divider. Once open, the top border of the content
  // takes its place, so there is one line and not two.
  return (
    <>
      <ListItemLink
        title={title}
        open={isOpen}
        noPadding
        topDivider={false}
        bottomDivider={!isOpen}
        textStyle={{ fontFamily: isOpen ? FontFamily.avenirNextBold : FontFamily.avenirNextMedium }}
        containerStyle={listItemStyle}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && (
        <View style={{ padding: Spacing.S16, ...SharedStyles.topBorder, ...SharedStyles.bottomBorder }}>
          {children}
        </View>
      )}
    </>
  );
}
