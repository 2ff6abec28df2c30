/** An advance warning, shown without blocking the app. Members that end in "Se" are Swedish. */
export interface WarningNotice {
  ongoing: boolean;
  header: string;
  headerSe: string;
  paragraph: string;
  paragraphSe: string;
}

/** While `ongoing`, the app is blocked. */
export interface MaintenanceNotice extends WarningNotice {
  warning: WarningNotice;
}

export const emptyWarningNotice: WarningNotice = {
  ongoing: false,
  header: '',
  headerSe: '',
  paragraph: '',
  paragraphSe: '',
};

export const emptyMaintenanceNotice: MaintenanceNotice = {
  ...emptyWarningNotice,
  warning: emptyWarningNotice,
};

export interface AppVersionInfo {
  currentVersion: string;
  /** The oldest version that may still be used. */
  requiredVersion: string;
}

/** Parts that are missing or no numbers count as 0. */
export function toSemanticVersion(text: string) {
  const [major, minor, patch] = text.split('.').map((part) => Number(part) || 0);
  return { major: major ?? 0, minor: minor ?? 0, patch: patch ?? 0 };
}

/** Whether `version` is newer than the installed one. Fails when either is no text. */
export function hasOldVersion(version: string, installed: string): boolean {
  const a = toSemanticVersion(version);
  const b = toSemanticVersion(installed);
  if (a.major !== b.major) return a.major > b.major;
  if (a.minor !== b.minor) return a.minor > b.minor;
  return a.patch > b.patch;
}
