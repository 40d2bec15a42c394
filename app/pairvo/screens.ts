export { ChatConversation } from './chat/screens/ChatConversation';
export { MyChats } from './chat/screens/MyChats';
export { BlockedUsers, MatchRequests, MyMatches, PendingRequests } from './matches/screens/matchListScreens';
