/**
 * Adds the fan wall's screens and their parameters to the app's route map; editing also needs the
 * post's ID.
 */
export type NewPostShortcut = { openCamera?: boolean; openGallery?: boolean };

declare module '@/screen/routes' {
  interface Routes {
    fanWallPostModal: undefined;
    fanWallNewPostModal: undefined;
    fanWallNewPost: { venueID: number; isAnEvent: boolean } & NewPostShortcut;
    fanWallEditPostModal: undefined;
    fanWallEditPost: { venueID: number; isAnEvent: boolean; postID: string };
  }
}
