import { slice, type World } from '../world/World';
import type { Entry } from './Post';

export const TYPE_TAGS = {
  post: 'ContentManagement\\Models\\Post',
  comment: 'ContentManagement\\Models\\Comment',
  user: 'Account\\Models\\User',
};

export type ReportKind = keyof typeof TYPE_TAGS;

type Report = { reporter_id: string; kind: ReportKind; target_id: string; content: string };

export const reports = slice<Report[]>('reports', () => []);

/** A user no longer sees what they have reported, nor anything by the users that they have reported. */
export const isShownTo = (world: World, userID: string, kind: 'post' | 'comment') => (entry: Entry) =>
  !reports(world).some(
    (report) =>
      report.reporter_id === userID &&
      ((report.kind === kind && report.target_id === entry.id) ||
        (report.kind === 'user' && report.target_id === entry.author_id)),
  );
