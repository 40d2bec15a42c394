import { Dimensions } from 'react-native';

// Layout constants are computed once, so the column (see index.html) must not grow after launch.
if (document.body.clientWidth > 0) document.body.style.maxWidth = `${document.body.clientWidth}px`;

/** The app and its libraries take the column for the window. This listener runs first, so later ones see its width. */
const narrowToColumn = () => {
  // Without a layout, as in a hidden frame, the body has no width.
  Dimensions.get('window').width = document.body.clientWidth || window.innerWidth;
};
narrowToColumn();
Dimensions.addEventListener('change', narrowToColumn);
