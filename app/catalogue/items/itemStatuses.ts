export const ITEM_STATUS_DRAFT = 'draft';
export const ITEM_STATUS_IN_REVIEW = 'in_review';
export const ITEM_STATUS_REJECTED = 'rejected';
/** A concealed item returns to this status, so it can be published again without a review. */
export const ITEM_STATUS_APPROVED = 'approved';
export const ITEM_STATUS_PAID = 'paid';
export const ITEM_STATUS_PUBLISHED = 'published';
