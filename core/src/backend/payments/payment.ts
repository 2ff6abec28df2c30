/** What a withdrawal form yields. */
export interface Withdrawal {
  /** Euros, or units when a whole fund position is sold. */
  amount: number;
  sellEverything: boolean;
  whytoRedeem: string;
}

/** The data for paying by bank transfer. */
export interface PaymentMeta {
  reference: string;
  accountNumber: string;
  barCode?: string | null;
}

export interface PaymentStatus {
  value: boolean;
}

export interface WithdrawalReply {
  smsConfirmationId: string;
}
