import type { ArchiveItem } from './archive';

export const cannedArchive: ArchiveItem[] = [{ type: 'ReportArchive', subFolders: [] }];
