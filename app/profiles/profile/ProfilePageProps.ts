/** A page is mounted only while the viewer may see its content, and its props never change. */
export type ProfilePageProps = { userID: string; isCurrentUser: boolean };
