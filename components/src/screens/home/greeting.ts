export const DayTexts = ['hello', 'hello-moi', 'hi', 'greeting'] as const;
export const EveningTexts = ['evening', 'good-evening'] as const;
export const NightTexts = ['hello-moi', 'hi', 'greeting'] as const;

/** Names a text of the `app.greeting` namespace. */
export type GreetingId = 'morning' | (typeof DayTexts | typeof EveningTexts)[number];

const anyOf = <Item>(items: readonly Item[]): Item => items[Math.floor(Math.random() * items.length)];

/** Some hours have several greetings: keep the one that was drawn for as long as it is shown. */
export function dayTimeText(time: Date): GreetingId {
  const hour = time.getHours();
  if (hour < 5) return anyOf(NightTexts);
  if (hour < 11) return 'morning';
  return anyOf(hour < 17 ? DayTexts : EveningTexts);
}
