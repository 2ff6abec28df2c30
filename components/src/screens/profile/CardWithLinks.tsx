import { BoxWithPadding } from '@components/kit/boxes';
import { ListItemLink, type ListItemProps } from '@components/kit/lists';
import { Spacing } from '@components/kit/tokens';
import { useNavigation } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';

export interface CardLinkItem {
  /** Tells the rows of a card apart. */
  title: string;
  /** The route that the row leads to; an empty one leads nowhere. */
  link?: PlainRoute | '';
  /** Runs before the route opens. */
  onPress?: () => void;
  /** Stands at the right end of the row. */
  value?: string;
  /** Laid over what follows from the rest. */
  props?: Partial<ListItemProps>;
}

export function CardWithLinks({ title, items }: { title: string; items: CardLinkItem[] }) {
  const { navigate } = useNavigation();
  return (
    <BoxWithPadding title={title} style={{ marginBottom: Spacing.S24 }}>
      {items.map(({ title: itemTitle, link, onPress, value, props }, index) => (
        <ListItemLink
          key={itemTitle}
          title={itemTitle}
          titleRight={value}
          chevron={(link !== undefined || !!onPress) && !value}
          noPadding
          topDivider={index > 0}
          bottomDivider={index === items.length - 1}
          onPress={() => {
            onPress?.();
            if (link) navigate(link);
          }}
          {...props}
        />
      ))}
    </BoxWithPadding>
  );
}
