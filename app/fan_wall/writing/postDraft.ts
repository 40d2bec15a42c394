import { arraysAreEqual } from '@/core/collections/arraysAreEqual';
import { ApiResponse } from '@/core/http/ApiResponse';
import { parseOptionalString } from '@/core/serialization/serializationHelpers';
import type { ImagePlace } from '@/ui/images/ChosenImage';

export type PostDraft<Photo = ImagePlace> = { text: string; images: readonly Photo[] };

export const imageIDsOf = (images: readonly ImagePlace[]) => images.map(({ id }) => id);

/** Only such a draft can be sent, and only such a draft is worth a question before it is discarded. */
export const hasSomethingToSend = (draft: PostDraft, initial: PostDraft) => {
  const text = draft.text.trim();
  const isEmpty = text === '' && draft.images.length === 0;
  const isChanged =
    text !== initial.text.trim() || !arraysAreEqual(imageIDsOf(draft.images), imageIDsOf(initial.images));
  return isChanged && !isEmpty;
};

/** A final refusal means that sending again is pointless. The server marks it in the body, as numbers or as texts. */
export const readRefusal = (failure: unknown) => {
  const body = failure instanceof ApiResponse ? failure.json : undefined;
  return {
    message: parseOptionalString(body?.message),
    isFinal: Number(body?.status) === 422 && Number(body?.code) === 4219,
  };
};
