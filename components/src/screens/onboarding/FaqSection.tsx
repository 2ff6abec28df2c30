import { TextDefault, TextWithBorder } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { FaqList } from '@components/screens/faq/FaqList';
import type { Faq } from '@components/screens/faq/faqs';

/** What people ask before they become customers. */
export const FaqSection = ({ title, items }: { title: string; items: readonly Faq[] }) => (
  <>
    <TextWithBorder>FAQ</TextWithBorder>
    <TextDefault type="h3" accessibilityRole="header" style={{ marginBottom: Spacing.S40 }}>
      {title}
    </TextDefault>
    <FaqList items={items} />
  </>
);
