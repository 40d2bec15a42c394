type Navigation = { navigate(name: 'currentUserProfile' | 'userProfile', params: { userId: string }): void };

/** Opens the signed-in user's own profile in its tab, and everybody else's above the present screen. */
export const navigateToUserProfile = (
  userId: string,
  disabled: boolean,
  currentUserId: string | null,
  navigation: Navigation,
) =>
  !disabled &&
  navigation.navigate(userId === currentUserId ? 'currentUserProfile' : 'userProfile', { userId });
