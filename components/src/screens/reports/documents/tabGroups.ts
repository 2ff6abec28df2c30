/** One document of a tabbed list. */
export interface TabItem {
  id: number | string;
  /** Names its tab, for example the year. */
  tabValue: string;
  title: string;
  /** Its date. */
  titleRight: string;
}

export interface TabGroup<Item extends TabItem = TabItem> {
  title: string;
  items: Item[];
}

/** A step that sorts a list of documents into tabs, in the order in which these first occur. */
export function tabReducer<Item extends TabItem>(groups: TabGroup<Item>[], item: Item): TabGroup<Item>[] {
  const group = groups.find(({ title }) => title === item.tabValue);
  if (group) group.items.push(item);
  else groups.push({ title: item.tabValue, items: [item] });
  return groups;
}
