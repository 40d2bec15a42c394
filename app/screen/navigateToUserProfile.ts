type Navigation = { navigate(name: 'currentUserProfile' | 'userProfile', params: { userId: string }): void };

/** Opens the signed-in user's own profile in its tab, and pushes anybody else's. */
export const navigateToUserProfile = (
  userId: string,
  disabled: boolean,
  currentUserId: string | null,
  navigation: Navigation,
) =>
  !disabled &&
  navigation.navigate(userId === currentUserId ? 'currentUserProfile' : 'userProfile', { userId });
