type Navigation = { navigate(name: 'currentUserProfile' | 'userProfile', params: { userId: string }): void };

/** The signed-in user's own profile has a route of its own, because it is a tab too. */
export const navigateToUserProfile = (
  userId: string,
  disabled: boolean,
  currentUserId: string | null,
  navigation: Navigation,
) =>
  !disabled &&
  navigation.navigate(userId === currentUserId ? 'currentUserProfile' : 'userProfile', { userId });
