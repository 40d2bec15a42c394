import type { Context } from './Context';
import { originOf } from './originOf';

type PageRequest = { page: number; perPage: number };

const positive = (text: string | undefined, fallback: number) => {
  const number = Number.parseInt(text ?? '', 10);
  return number > 0 ? number : fallback;
};

export const pageRequest = (query: URLSearchParams, defaultPerPage = 15): PageRequest => ({
  page: positive(query.get('page') ?? undefined, 1),
  perPage: Math.min(positive(query.get('per_page') ?? undefined, defaultPerPage), 200),
});

export const pageOf = <T>(all: readonly T[], { page, perPage }: PageRequest) => ({
  data: all.slice((page - 1) * perPage, page * perPage),
  meta: {
    total_records: all.length,
    current_page: page,
    total_pages: Math.ceil(all.length / perPage),
    per_page: perPage,
  },
});

/** Paginates newest first. The total counts only the entries before the cursor, or the app would load for ever. */
export const datedPageOf = <T extends { created_at: string }>(all: readonly T[], query: URLSearchParams) => {
  const olderThan = Date.parse(query.get('olderThan') ?? '') || Infinity;
  const older = all
    .filter(({ created_at }) => Date.parse(created_at) < olderThan)
    .sort((a, b) => b.created_at.localeCompare(a.created_at));
  return pageOf(older, pageRequest(query));
};

/** Paginates a list whose next page is an absolute URL, which the app requests unchanged. */
export const linkedPageOf = <T>(c: Context, all: readonly T[], request: PageRequest) => {
  const page = pageOf(all, request);
  const linkTo = (number: number) => {
    if (number < 1 || number > page.meta.total_pages) return null;
    return `${originOf(c)}${c.req.path}?page=${number}&per_page=${request.perPage}`;
  };
  return {
    ...page,
    links: { next_page_url: linkTo(request.page + 1), prev_page_url: linkTo(request.page - 1) },
  };
};
