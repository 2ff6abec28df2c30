import { isLocal } from './config/buildFlags';

/** Diagnostics for local development runs. Never pass passwords, SMS codes, tokens or what names a person. */
export const logger = {
  devInfo(message: string, data?: unknown) {
    if (!isLocal) return;
    if (data) console.log(message, data);
    else console.log(message);
  },
  info(message: string) {
    if (isLocal) console.log(message);
  },
  error(error: unknown, _context?: string, _level?: LogLevel) {
    if (isLocal) console.log(error);
  },
};

export type LogLevel = 'error' | 'fatal';
