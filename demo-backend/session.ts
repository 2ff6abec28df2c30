import { randomUUID } from 'node:crypto';

const TOKEN_LIFETIME_SECONDS = 15 * 60;
const nowInSeconds = () => Math.floor(Date.now() / 1000);

export interface Tokens {
  token: string;
  refreshToken: string;
  expiresOn: number;
}

/** Who holds which token. A refresh token serves once. */
export class Sessions {
  private readonly accounts = new Map<string, { email: string; expiresOn: number }>();
  private readonly refreshTokens = new Map<string, string>();
  lifetimeSeconds = TOKEN_LIFETIME_SECONDS;

  open(email: string): Tokens {
    const token = randomUUID();
    const refreshToken = randomUUID();
    const expiresOn = nowInSeconds() + this.lifetimeSeconds;
    this.accounts.set(token, { email, expiresOn });
    this.refreshTokens.set(refreshToken, email);
    return { token, refreshToken, expiresOn };
  }

  renew(refreshToken: string): { email: string; tokens: Tokens } | undefined {
    const email = this.refreshTokens.get(refreshToken);
    if (!email) return undefined;
    this.refreshTokens.delete(refreshToken);
    return { email, tokens: this.open(email) };
  }

  /** Whose token it is, while it lasts. */
  emailOf(authorization: string | undefined): string | undefined {
    const account = this.accounts.get(authorization?.replace('Bearer ', '') ?? '');
    return account && account.expiresOn >= nowInSeconds() ? account.email : undefined;
  }

  endAll() {
    this.accounts.clear();
    this.refreshTokens.clear();
  }
}
