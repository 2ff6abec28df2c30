import { type ReactNode, useState } from 'react';
import { appStore } from '@core/stores/appStore';
import { AuthorizationsModal } from './AuthorizationsModal';
import { CustomerCaption } from './CustomerCaption';
import { switchCustomer } from './switchCustomer';

interface CustomerSwitch {
  /** Whose figures these are; a press offers the others. */
  caption?: ReactNode;
  /** Stands outside what a load replaces: a modal must be able to end its own closing. */
  modal?: ReactNode;
}

/** The way to another customer, for persons who may act for others. Call it in an observer. */
export function useCustomerSwitch(): CustomerSwitch {
  const [isChoosing, setChoosing] = useState(false);
  if (!appStore.customerHasAuthorizations()) return {};
  return {
    caption: <CustomerCaption onPress={() => setChoosing(true)} />,
    modal: (
      <AuthorizationsModal
        isVisible={isChoosing}
        onCancel={() => setChoosing(false)}
        onSelectCustomer={(authorization) => {
          setChoosing(false);
          void switchCustomer(authorization);
        }}
      />
    ),
  };
}
