/** Resolves to the URL that the dialog redirects to, or to null when the user closes it. */
type OpenDialog = (url: string) => Promise<string | null>;

type Options = { redirectURL: string; createState: () => string; open: OpenDialog };

/** The state ties a redirect to its request, so that nobody can slip in a token of their own account. */
export const implicitFlow =
  ({ redirectURL, createState, open }: Options) =>
  async (dialogURL: string, parameters: Record<string, string>) => {
    const state = createState();
    const query = new URLSearchParams({
      ...parameters,
      response_type: 'token',
      redirect_uri: redirectURL,
      state,
    });
    const redirect = await open(`${dialogURL}?${query}`);
    const answer = new URLSearchParams(redirect?.split('#')[1]);
    return answer.get('state') === state ? answer.get('access_token') : null;
  };
