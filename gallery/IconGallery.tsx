/*
 * Draws the icons group by group, each one twice: with no props on a light ground, and in white on
 * a dark one. The groups come straight from the icon modules, whose export names serve as captions
 * and test IDs. Nothing is kept in state, so the page depends only on what those modules export.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import * as ArrowIcons from '@components/icons/ArrowIcons';
import type { IconProps, SizeProps } from '@components/icons/canvas';
import * as ChevronIcons from '@components/icons/ChevronIcons';
import * as CircleIcons from '@components/icons/CircleIcons';
import * as FaqIcons from '@components/icons/FaqIcons';
import * as FeedIcons from '@components/icons/FeedIcons';
import * as GoalIcons from '@components/icons/GoalIcons';
import { IconExternalLink } from '@components/icons/IconExternalLink';
import { KovraLogo } from '@components/icons/KovraLogo';
import * as MainIcons from '@components/icons/MainIcons';
import * as OrderIcons from '@components/icons/OrderIcons';
import * as RecommendIcons from '@components/icons/RecommendIcons';
import * as UpdateIcons from '@components/icons/UpdateIcons';
import * as VisibilityIcons from '@components/icons/VisibilityIcons';
import { Colors } from '@core/constants/Colors';

/**
 * The props an icon here may accept. The gallery draws each icon once with none at all, so an icon
 * that requires a prop does not fit.
 */
type Icon = ComponentType<IconProps & SizeProps & { size?: number }>;

/**
 * A namespace import is used as a record from export name to component. An icon newly exported
 * from one of these modules therefore appears without a change here, but an export that is no
 * component would break the typing and the drawing. The two icons with files of their own are
 * wrapped in an object to get the same shape.
 */
const groups: Record<string, Record<string, Icon>> = {
  MainIcons,
  CircleIcons,
  VisibilityIcons,
  UpdateIcons,
  OrderIcons,
  ChevronIcons,
  RecommendIcons,
  FeedIcons,
  FaqIcons,
  GoalIcons,
  ArrowIcons,
  'On their own': { KovraLogo, IconExternalLink },
};

/** Every icon as it comes, and in white on a dark ground for those that need a colour. */
export function IconGallery() {
  // Returns a bare array with no wrapper, so each group needs its key. Icon names need to be
  // unique only within their group for the keys, but they also become test IDs across the page.
  return Object.entries(groups).map(([group, icons]) => (
    <View key={group} style={styles.group}>
      <Text style={styles.title}>{group}</Text>
      <View style={styles.grid}>
        {Object.entries(icons).map(([name, Icon]) => (
          <View key={name} testID={name}>
            <View style={styles.pair}>
              <View style={[styles.ground, styles.light]}>
                <Icon />
              </View>
              <View style={[styles.ground, styles.dark]}>
                <Icon color={Colors.white} />
              </View>
            </View>
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </View>
  ));
}

/**
 * `name` is 192 wide because the pair above it is two grounds of 96, which centres the caption
 * under both. Changing one width means changing the other.
 */
const styles = StyleSheet.create({
  group: { padding: 16 },
  title: { fontSize: 20, marginBottom: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  pair: { flexDirection: 'row' },
  ground: { width: 96, height: 80, alignItems: 'center', justifyContent: 'center' },
  light: { backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.text },
  name: { width: 192, fontSize: 12, textAlign: 'center', paddingTop: 4 },
});
