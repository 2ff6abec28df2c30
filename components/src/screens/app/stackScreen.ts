import { type ParamListBase, StackActions } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { appStore } from '@core/stores/appStore';

export interface StackScreenProps<Params extends object = object> {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: { params?: Partial<Params> };
}

/** What a screen opened for one customer shows never outlives a switch to another. Call it in an observer. */
export function useLeaveOnCustomerChange(navigation: StackScreenProps['navigation']) {
  const { customerId } = appStore;
  const [openedFor] = useState(customerId);
  useEffect(() => {
    if (customerId === openedFor) return;
    // Of several open steps the first one empties the stack. Without a target, the others would empty the app's own.
    navigation.dispatch({ ...StackActions.popToTop(), target: navigation.getState().key });
  }, [customerId, openedFor, navigation]);
}
