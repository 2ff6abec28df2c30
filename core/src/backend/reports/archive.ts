export interface ArchiveDocument {
  filename: string;
  /** Its place in the archive, for the link that opens it. */
  path: string;
}

export interface ArchiveFolder {
  folderName: string;
  reports: ArchiveDocument[];
  subFolders?: ArchiveFolder[];
}

export interface ArchiveFolderRecord {
  type: 'ReportArchive';
  subFolders?: ArchiveFolder[];
}

/** A statement of a bank account, of the partner custodian or of the house. */
export interface PublicationServiceDocument {
  type: 'PublicationService';
  reportId: string;
  documentFileId: number | string;
  customerId: number | string;
  /** Now and then there is none. */
  endDate?: string;
  iban?: string;
  name?: string;
}

export type ArchiveItem = ArchiveFolderRecord | PublicationServiceDocument;
