/**
 * Describes a choice among labelled numbers, with one item selected throughout.
 */
export interface SelectOption {
  label: string;
  value: number;
}

export interface OptionChoiceProps {
  title: string;
  items: readonly SelectOption[];
  selectedItem: SelectOption;
  onChoose: (item: SelectOption) => void;
}
