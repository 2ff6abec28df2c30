import type { ParamListBase } from '@react-navigation/native';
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
    if (customerId !== openedFor) navigation.popToTop();
  }, [customerId, openedFor, navigation]);
}
