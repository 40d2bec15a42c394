import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

const store = createStore(() => ({ currentLocale: 'en' }));

/** Renders a test's component in English: `render(view, { wrapper: InEnglish })`. */
export const InEnglish = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
