import { matchBetween } from '../pairvo/matches';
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

/** A user no longer sees what they have reported, nor anything by the users whom they have blocked. */
export const isShownTo = (world: World, userID: string, kind: 'post' | 'comment') => (entry: Entry) =>
  !matchBetween(world, userID, entry.author_id)?.blocked_by.includes(userID) &&
  !reports(world).some(
    (report) => report.reporter_id === userID && report.kind === kind && report.target_id === entry.id,
  );
