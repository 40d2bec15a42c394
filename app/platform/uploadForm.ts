/**
 * Sends a form as `fetch` does, and calls `onProgress` while its photos leave the device. `fetch` can't report that, and on
 * phones it also reads all photos into memory first. Phones and browsers both have `XMLHttpRequest`.
 */
export const uploadForm = (
  url: string,
  { method = 'POST', headers, body, signal }: RequestInit,
  onProgress?: () => void,
) =>
  new Promise<Response>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, url);
    // `Request` leaves out the headers that browsers reserve for themselves, which would each log an error here.
    new Request(url, { headers }).headers.forEach((value, name) => request.setRequestHeader(name, value));
    request.upload.onprogress = () => onProgress?.();
    request.onload = () => {
      const { status, statusText, responseText } = request;
      resolve(new Response(responseText || null, { status, statusText }));
    };
    request.onerror = () => reject(new Error('The upload failed'));
    request.onabort = () => reject(new Error('The upload was aborted'));
    signal?.addEventListener('abort', () => request.abort());
    request.send(body as FormData);
  });
