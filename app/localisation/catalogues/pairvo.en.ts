/**
 * Holds the English texts under the single key `pairvo`, grouped by where they appear, so a text
 * is reached by a path such as `pairvo.my_matches.total`. The inferred type also serves as the
 * model for the French catalogue: a key added, renamed or removed here must change there too, or
 * type checking fails. Values widen to `string`, which leaves the wording free. An action keeps
 * one key across groups, so `block_request` is both the drawer label and the question that
 * confirms it. Button keys can name a state while the text names the action: `blocked` reads
 * "Unblock". Placeholders stay in double braces until a value is filled in, so a total of 3 reads
 * "Total Matches: 3".
 */
export const pairvoEn = {
  pairvo: {
    buttons: {
      match: 'Match',
      requested: 'Requested',
      accept: 'Accept',
      reject: 'Reject',
      matched: 'Matched',
      blocked: 'Unblock',
      delete: 'Delete',
    },
    messages: {
      request_send_success: 'Request sent',
      request_status_matched: 'Request accepted',
      request_status_rejected: 'Request rejected',
      request_status_blocked: '{{username}} blocked',
      request_status_unblocked: '{{username}} unblocked',
      request_cancel_success: 'Request cancelled',
      user_unmatch_success: 'User unmatched',
      match_deleted_success: 'Match deleted',
    },
    drawer_options: {
      cancel_request: 'Cancel Request',
      unmatch_request: 'Unmatch',
      block_request: 'Block this user',
      unblock_request: 'Unblock this user',
      delete_message: 'Delete Message',
      clear_chat_history: 'Clear the chat history',
    },
    popup_messages: {
      cancel_request: 'Are you sure you want to cancel the request?',
      unmatch_request: 'Are you sure you want to unmatch {{username}}?',
      block_request: 'Are you sure you want to block {{username}}?',
      unblock_request: 'Are you sure you want to unblock {{username}}?',
      delete_message: 'Are you sure you want to delete this message?',
      clear_chat_history: 'Are you sure you want to clear the chat history?',
      delete_request: 'Are you sure you want to delete this?',
    },
    popup_buttons: {
      delete_for_me: 'Delete for Me',
      delete_for_everyone: 'Delete for Everyone',
    },
    errors: {
      generic: 'Something went wrong. Try again later',
      request_not_found: 'Request not found',
    },
    tabs: {
      owner_entries: {
        my_matches: 'My Matches',
        match_requests: 'Match Requests',
        pending_requests: 'Pending Requests',
        blocked_requests: 'Blocked users',
      },
    },
    my_matches: {
      header_title: 'My Matches',
      empty: "You don't have any matches yet",
      total: 'Total Matches: {{total}}',
    },
    match_requests: {
      header_title: 'Match Requests',
      empty: "You don't have any requests yet.",
      total: 'Total Match Requests: {{total}}',
    },
    pending_requests: {
      header_title: 'Pending Requests',
      empty: "You haven't requested any matches yet.",
      total: 'Total Requests Sent: {{total}}',
    },
    blocked_requests: {
      header_title: 'Blocked Users',
      empty: "You haven't blocked any users yet.",
      total: 'Total Blocked Users: {{total}}',
    },
    public_profile: {
      empty: "This user doesn't have any matches yet",
      total: 'Total Matches: {{total}}',
    },
    user_is_blocked: 'This user is blocked',
    chat: {
      header_title: 'My Chats',
      empty: "You don't have any chats yet.",
      empty_conversation: 'This conversation is empty',
      placeholder: 'Write a message...',
    },
    deleted_user_name: 'User left',
  },
};
