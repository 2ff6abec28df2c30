import { makeAutoObservable } from 'mobx';

/** Whether somebody is signed in. Lives in memory only: every start begins signed out. */
export class UserStore {
  loggedIn = false;

  constructor() {
    makeAutoObservable(this);
  }

  setLoggedIn(loggedIn: boolean) {
    this.loggedIn = loggedIn;
  }
}

export const userStore = new UserStore();
