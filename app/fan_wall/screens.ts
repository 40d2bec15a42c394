export { Post } from './posts/screens/Post';
export { ReportDrawer } from './reports/components/ReportDrawer';
export { EditPost } from './writing/screens/EditPost';
export { NewPost } from './writing/screens/NewPost';
