/*
 * Keeps the sessions of the demo back end in memory. Opening one hands out a pair of random
 * tokens: the access token works until its time is up, and the refresh token names its account
 * once, for whoever then opens the next session.
 */
import { randomUUID } from 'node:crypto';
import type { Account } from './accounts';

const TOKEN_LIFETIME_SECONDS = 15 * 60;
const nowInSeconds = () => Math.floor(Date.now() / 1000);

export interface Tokens {
  token: string;
  refreshToken: string;
  expiresOn: number;
}

/** Who holds which token. A refresh token serves once. */
export class Sessions {
  private readonly accessTokens = new Map<string, { account: Account; expiresOn: number }>();
  private readonly refreshTokens = new Map<string, Account>();
  /**
   * A change counts for sessions opened afterwards, as the expiry is fixed on opening.
   */
  lifetimeSeconds = TOKEN_LIFETIME_SECONDS;

  constructor(private readonly accounts: readonly Account[]) {}

  open(email: string): Tokens {
    const account = this.accounts.find((each) => each.email === email);
    // An unknown address throws instead of giving a session without an account.
    if (!account) throw new Error(`Nobody signs in as ${email}.`);
    const token = randomUUID();
    const refreshToken = randomUUID();
    const expiresOn = nowInSeconds() + this.lifetimeSeconds;
    this.accessTokens.set(token, { account, expiresOn });
    this.refreshTokens.set(refreshToken, account);
    return { token, refreshToken, expiresOn };
  }

  /** Whose refresh token it is. It is used up by this. */
  redeem(refreshToken: string): Account | undefined {
    const account = this.refreshTokens.get(refreshToken);
    this.refreshTokens.delete(refreshToken);
    return account;
  }

  /** Whose access token it is, while it lasts. */
  accountOf(token: string | undefined): Account | undefined {
    const session = this.accessTokens.get(token ?? '');
    // The last second still counts: opened at 1000 with 900 seconds, a token works at 1900 and not
    // at 1901.
    return session && session.expiresOn >= nowInSeconds() ? session.account : undefined;
  }

  /**
   * Refresh tokens go too, or they could still be redeemed for an account.
   */
  endAll() {
    this.accessTokens.clear();
    this.refreshTokens.clear();
  }
}
