export interface ContractRecord {
  id: number | string;
  contractName: string;
  creationDate: string;
  /** For example "signed" or "rejected". */
  state: string;
}

/** The confirmation document of one order. */
export interface ContractOrderRecord {
  contractId: number | string;
  financialInstrumentName: string;
  /** "Buy", or a sale. */
  side?: string;
  createdDate: string;
}
