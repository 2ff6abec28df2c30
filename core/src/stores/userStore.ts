import { makeAutoObservable } from 'mobx';

/** Whether somebody is signed in. Lives in memory only: every start begins signed out. */
export class UserStore {
  loggedIn = false;
  /** A right code whose sign-in has failed: it is spent, and the sign-in form says so once. */
  failedAfterCode = false;
  /**
   * Tells whose request a late answer belongs to. A sign-in begins a new session, a sign-out ends it; a customer switch
   * or a renewed token does neither.
   */
  session = 0;

  constructor() {
    makeAutoObservable(this);
  }

  setLoggedIn(loggedIn: boolean) {
    this.loggedIn = loggedIn;
  }

  /** Tells later whether the session is still the same: whoever asks before a wait learns whose answer has come. */
  watchSession() {
    const { session } = this;
    return () => session === this.session;
  }

  endSession() {
    this.session += 1;
    this.loggedIn = false;
  }

  /** The back end no longer knows who sent a request: it says nothing about who has signed in since. */
  refuseSession(session: number) {
    if (session === this.session) this.loggedIn = false;
  }
}

export const userStore = new UserStore();
