/**
 * Merges this feature's modals, which take no parameters, into the shared `Routes`. The empty
 * export makes the file a module, without which the declaration wouldn't augment the existing one.
 */
export {};

declare module '@/screen/routes' {
  interface Routes {
    chatsModal: undefined;
    myMatchesModal: undefined;
    matchRequestsModal: undefined;
    pendingRequestsModal: undefined;
    blockedUsersModal: undefined;
  }
}
