export type MatchStatus = 'pending' | 'matched' | 'rejected' | 'blocked';

/** Two people have at most one match request between them. */
export type Match = {
  id: number;
  requester_user_id: string;
  receiver_user_id: string;
  status: MatchStatus;
  previus_block_status?: MatchStatus;
  /** Both members can block, and the block lasts until each has lifted their own. */
  blocked_by: string[];
  /** These members haven't opened their list since the request arrived or was accepted. */
  unseen_by: string[];
  created_at: string;
  updated_at: string;
};
