/*
 * Starts the gallery as an app of its own, with a row of tabs and the chosen page below. A tab's
 * name is the key to its page, so a new page needs only an entry in `pages`. Fonts and other
 * resources are awaited first, and the root component is registered after that.
 */
import { registerRootComponent } from 'expo';
import { type ComponentType, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { cacheResourcesAsync } from '../src/cacheResources';
import { ChartGallery } from './ChartGallery';
import { FormGallery } from './FormGallery';
import { IconGallery } from './IconGallery';
import { KitGallery } from './KitGallery';
import { ReportGallery } from './ReportGallery';

/**
 * The keys are the tab titles, in this order.
 */
const pages: Record<string, ComponentType> = {
  Icons: IconGallery,
  Kit: KitGallery,
  Forms: FormGallery,
  Charts: ChartGallery,
  Reports: ReportGallery,
};

/** Shows what screens are built from, side by side; it is no part of the app. */
function Gallery() {
  // Must be a key of `pages`, since its page is drawn without a check.
  const [open, setOpen] = useState('Icons');
  // Only the open page is mounted, so changing tabs drops the state of the page one leaves. The
  // capital letter makes JSX treat the variable as a component.
  const Page = pages[open];
  return (
    <ScrollView style={styles.page}>
      <View style={styles.tabs}>
        {Object.keys(pages).map((name) => (
          <Pressable key={name} role="tab" aria-selected={name === open} onPress={() => setOpen(name)}>
            <Text style={[styles.tab, name === open && styles.open]}>{name}</Text>
          </Pressable>
        ))}
      </View>
      <Page />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.background },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 16 },
  tab: { fontSize: 24, color: Colors.inactiveTint },
  open: { color: Colors.text },
});

void cacheResourcesAsync().then(() => registerRootComponent(Gallery));
