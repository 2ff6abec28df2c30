import { createContext, type RefObject, useContext, useEffect, useMemo, useReducer } from 'react';
import { View, type ViewProps } from 'react-native';
import type { InputHandle } from './inputProps';

type InputRef = RefObject<InputHandle | null>;

/** The inputs of a form in the order in which they stand. */
function createChain() {
  const inputs: InputRef[] = [];
  let isComplete = false;
  return {
    /** Refuses an input that appears after the others: the chain would not know its place. */
    join: (input: InputRef) => !isComplete && inputs.push(input) > 0,
    complete() {
      isComplete = true;
    },
    focusAfter(input: InputRef) {
      const following = inputs.slice(inputs.indexOf(input) + 1);
      following.find(({ current }) => current)?.current?.focus();
    },
  };
}

const ChainContext = createContext({ chain: createChain(), startAnew: () => {} });

/** Links the auto-focus inputs inside it: the keyboard's submit key leads from each to the next. */
export function UiFormAutoFocus(props: ViewProps) {
  const [chain, startAnew] = useReducer(createChain, undefined, createChain);
  const value = useMemo(() => ({ chain, startAnew }), [chain]);

  // Runs after the effects of the inputs inside.
  useEffect(() => chain.complete(), [chain]);

  return (
    <ChainContext.Provider value={value}>
      <View {...props} />
    </ChainContext.Provider>
  );
}

/** Joins the chain around the input. The result moves the focus on. */
export function useFocusChain(input: InputRef) {
  const { chain, startAnew } = useContext(ChainContext);
  useEffect(() => {
    if (!chain.join(input)) startAnew();
  }, [chain, startAnew, input]);
  return () => chain.focusAfter(input);
}
