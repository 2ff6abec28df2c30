/*
 * Draws one document of a tabbed list as a bordered row with its date, its name and a PDF button.
 * A small layout stacks the three; otherwise they stand side by side. The row fetches nothing
 * itself: a press on the button goes to the caller through onPressed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ButtonSecondaryWithChildren } from '@components/kit/buttons';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { appStore } from '@core/stores/appStore';
import { replaceContractName } from '../nameTables';
import { BorderedContainer } from './BorderedContainer';
import { PdfMark } from '@components/screens/app/PdfMark';
import type { TabItem } from './tabGroups';

interface TabListItemProps {
  iListItem: TabItem;
  onPressed: () => void;
  isSmall: boolean;
}

/** Only its button opens the document. */
export const TabListItem = observer(function TabListItem({
  iListItem,
  onPressed,
  isSmall,
}: TabListItemProps) {
  // Read while drawing inside an observer, so a change of language redraws the name. The button's
  // accessibility label uses the same name, which tells apart the otherwise equal buttons of a
  // list.
  const name = replaceContractName(iListItem.title, appStore.currentLanguage);
  return (
    <BorderedContainer style={!isSmall && styles.row}>
      <View style={!isSmall && [styles.row, styles.texts]}>
        <TextDefault type="t2" style={styles.date}>
          {iListItem.titleRight}
        </TextDefault>
        <TextDefault type="h6" style={!isSmall && styles.name}>
          {name}
        </TextDefault>
      </View>
      <View style={isSmall && styles.buttonBelow}>
        <ButtonSecondaryWithChildren accessibilityLabel={`${name} PDF`} onPress={onPressed}>
          <PdfMark />
        </ButtonSecondaryWithChildren>
      </View>
    </BorderedContainer>
  );
});

/**
 * "texts" takes the free width and so pushes the button to the far end of the row, while "name"
 * may shrink to leave the date whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, columnGap: Spacing.S16, marginRight: Spacing.S16 },
  date: { fontVariant: ['tabular-nums'] },
  name: { flexShrink: 1 },
  buttonBelow: { alignSelf: 'flex-start', marginTop: Spacing.S8 },
});
