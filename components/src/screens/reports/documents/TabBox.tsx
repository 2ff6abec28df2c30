/*
 * Shows grouped documents under a row of tabs and reveals them page by page. The groups come ready
 * made from tabReducer; the state here is just which group is selected and how many pages are
 * open. Pressing a document hands the whole item back to the caller, which opens it. Without
 * groups, a single framed line takes the place of tabs and list.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { BorderedContainer } from './BorderedContainer';
import { TabButton } from './TabButton';
import type { TabGroup, TabItem } from './tabGroups';
import { TabListItem } from './TabListItem';

/**
 * Both the first view and each further press add this many documents.
 */
const PAGE_SIZE = 20;

interface TabBoxProps<Item extends TabItem> {
  titles: readonly TabGroup<Item>[];
  onListItemPressed: (item: Item) => void;
  emptyText: string;
}

/** Documents in tabs, twenty more at each press of the button. It opens on its first tab. */
export function TabBox<Item extends TabItem>({ titles, onListItemPressed, emptyText }: TabBoxProps<Item>) {
  const { isSmall } = useLayout();
  // Only the titles of the first render set the selection; later ones do not move it. So the
  // groups should be complete when the box is mounted, as in ContractDocuments, which waits for
  // its reply. An empty list gives undefined and leads to the empty text.
  const [selected, setSelected] = useState(titles.at(0));
  // One count for all the tabs, and changing tabs does not reset it. After one press under a tab
  // of 45 documents 40 are shown, and a tab of 22 then shows all of its own.
  const [pages, setPages] = useState(1);

  if (!selected) {
    return (
      <BoxWithPadding>
        <BorderedContainer style={{ marginBottom: 0 }}>
          <TextDefault type="h6">{emptyText}</TextDefault>
        </BorderedContainer>
      </BoxWithPadding>
    );
  }

  // A slice past the end stops at the last document, so the count below never exceeds the total,
  // and the button goes once the two are equal.
  const shown = selected.items.slice(0, pages * PAGE_SIZE);
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.tabs}>
        {titles.map((group) => (
          <TabButton
            key={group.title}
            title={group.title}
            selectedCategory={selected.title}
            setSelectedCategory={() => setSelected(group)}
            isSmall={isSmall}
          />
        ))}
      </ScrollView>
      <BoxWithPadding style={{ borderTopLeftRadius: isSmall ? BorderRadius.default : 0 }}>
        {shown.map((item, index) => (
          <TabListItem
            key={index}
            iListItem={item}
            onPressed={() => onListItemPressed(item)}
            isSmall={isSmall}
          />
        ))}
        <TextDefault type="t2" style={styles.count}>
          {`Näytetään ${shown.length}/${selected.items.length}`}
        </TextDefault>
        {shown.length < selected.items.length && (
          <UiButton title="Lataa lisää" onPress={() => setPages(pages + 1)} containerStyle={styles.more} />
        )}
      </BoxWithPadding>
    </>
  );
}

/**
 * Without flexGrow 0 the horizontal ScrollView would stretch and take height from the list below
 * it.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 0 },
  count: { marginTop: Spacing.S16, textAlign: 'center' },
  more: { width: '100%', maxWidth: 327, alignSelf: 'center', marginTop: Spacing.S16 },
});
