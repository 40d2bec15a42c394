/*
 * Maps each known item status to its badge, its button and the status that the button leads to.
 * StatusButton looks up an item's status here, draws the button and sends nextStatus to the
 * server. Approved and published lead to each other, while draft, rejected and paid lead to
 * review.
 */
import {
  ITEM_STATUS_APPROVED,
  ITEM_STATUS_DRAFT,
  ITEM_STATUS_IN_REVIEW,
  ITEM_STATUS_PAID,
  ITEM_STATUS_PUBLISHED,
  ITEM_STATUS_REJECTED,
} from '@/catalogue/items/itemStatuses';
import type { TextKey } from '@/localisation/Translate';
import type { BaseButtonProps } from '@/ui/buttons/Button';

import type { NextStatus } from './myItemsActions';

type StatusConfig = {
  /** The status badge follows the item's name. */
  showStatusLabel: boolean;
  /**
   * Without it a press changes nothing. The entry for review has none, and its button is disabled.
   */
  nextStatus?: NextStatus;
  /**
   * Without a button StatusButton renders nothing, even if there is a nextStatus, as for a paid
   * item.
   */
  button?: { text: TextKey } & Pick<
    BaseButtonProps,
    'disabled' | 'surfaceColor' | 'color' | 'borderRadius' | 'type'
  >;
};

/**
 * Drafts and rejected items share this move and differ only in the badge. The const assertion
 * keeps the texts as literal types, which TextKey and the button's props require.
 */
const requestApproval = {
  nextStatus: ITEM_STATUS_IN_REVIEW,
  button: {
    text: 'item_detail_request_approval_text',
    surfaceColor: 'onPrimary',
    color: 'primary',
    borderRadius: 20,
    type: 'outlined',
  },
} as const;

/** A status that this version doesn't know has no entry, and so no badge and no button. */
export const CONFIG_BY_STATUS: Partial<Record<string, StatusConfig>> = {
  [ITEM_STATUS_DRAFT]: { showStatusLabel: false, ...requestApproval },
  [ITEM_STATUS_PAID]: { showStatusLabel: false, nextStatus: ITEM_STATUS_IN_REVIEW },
  [ITEM_STATUS_IN_REVIEW]: {
    showStatusLabel: true,
    button: {
      text: 'item_detail_approval_requested_text',
      disabled: true,
      surfaceColor: 'grey-light',
      color: 'grey-text-disabled',
      borderRadius: 20,
    },
  },
  [ITEM_STATUS_REJECTED]: { showStatusLabel: true, ...requestApproval },
  [ITEM_STATUS_APPROVED]: {
    showStatusLabel: true,
    nextStatus: ITEM_STATUS_PUBLISHED,
    button: { text: 'item_detail_publish_button_text', surfaceColor: 'links', color: 'onPrimary' },
  },
  [ITEM_STATUS_PUBLISHED]: {
    showStatusLabel: false,
    nextStatus: ITEM_STATUS_APPROVED,
    button: { text: 'item_detail_conceal_button_text', surfaceColor: 'error', color: 'onPrimary' },
  },
};
