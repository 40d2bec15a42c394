export type Message = {
  id: number;
  sender_user_id: string;
  receiver_user_id: string;
  receiver_status: 'unreaded' | 'readed';
  message: string;
  imagePaths: string[];
  created_at: string;
  /** These users have deleted the message for themselves. */
  hidden_for: string[];
};

export type Chat = {
  id: number;
  sender_user_id: string;
  receiver_user_id: string;
  created_at: string;
  /** The oldest message comes first. */
  messages: Message[];
};
