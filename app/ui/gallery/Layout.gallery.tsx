/*
 * Builds a gallery page of layout parts and small widgets with sample texts. Examples that animate
 * or take input are components that keep a ref or a piece of state, and the remaining ones are
 * static markup inside the page's state list. Navigation and back presses go to a handler that
 * does nothing, so the examples stay on the page. The row style is shared by the examples that
 * place several widgets side by side.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { AnimatableView } from '../animation/AnimatableView';
import { AnimatedLogo } from '../animation/AnimatedLogo';
import type { AnimatedComponent } from '../animation/useAnimations';
import { Button } from '../buttons/Button';
import { RoundButton } from '../buttons/RoundButton';
import { HtmlText } from '../html/HtmlText';
import { Badge } from '../icons/Badge';
import { AuthLayout } from '../layout/AuthLayout';
import { TermsCheckbox } from '../layout/TermsCheckbox';
import { TitledSection } from '../layout/TitledSection';
import { UnauthenticatedPlaceholder } from '../layout/UnauthenticatedPlaceholder';
import { TextArea } from '../text/TextArea';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

/**
 * The const assertion keeps 'row', 'wrap' and 'center' as literal types. Widened to string, they
 * would not fit the style types of View.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'center' } as const;
const doNothing = () => undefined;

/**
 * Shows the account layout inside a box of fixed height, so that the inner space-between column
 * has room to push the button to the bottom.
 */
const Auth = () => {
  const layout = useRef<AnimatedComponent>(null);
  // The entrance has to be started by hand, after mounting, when the ref is filled. The empty
  // dependency list runs it once per mount, and void discards the result, because an effect may
  // return only a cleanup function or undefined.
  useEffect(() => void layout.current?.animateIn(), []);
  return (
    <View style={{ height: 420 }}>
      <AuthLayout ref={layout} title="Créer un compte" navBarTitle="Compte personnel" onBackPress={doNothing}>
        <View style={{ flex: 1, justifyContent: 'space-between', paddingTop: 24 }}>
          <Typography>Le formulaire se trouve ici, le bouton tout en bas.</Typography>
          <Button text="Continuer" />
        </View>
      </AuthLayout>
    </View>
  );
};

/**
 * Plays the exit and then the entrance of the same view. animateIn is handed to then, so it starts
 * only once the promise of animateOut resolves. The method is looked up at the moment of the press
 * and passed without its object, so it must not depend on “this”. If the ref is empty, optional
 * chaining skips the whole chain.
 */
const Entrances = () => {
  const view = useRef<AnimatedComponent>(null);
  return (
    <View style={{ gap: 12 }}>
      <AnimatableView ref={view} animationInName="fadeInRight" animationOutName="fadeOutRight">
        <Typography align="center">I come from the right.</Typography>
      </AnimatableView>
      <Button
        text="Leave and enter"
        onPress={() => view.current?.animateOut().then(view.current.animateIn)}
      />
    </View>
  );
};

/**
 * Holds the text for the field, which gets its value back from this state after a change.
 */
const Writing = () => {
  const [text, setText] = useState('');
  return <TextArea value={text} onChangeText={setText} placeholder="Écrire un commentaire…" />;
};

/**
 * The checkbox starts unticked and its value lives here, so a change shows only because
 * onValueChange writes it back. The link's words are passed apart from the sentence, which marks a
 * place with {0}.
 */
const Terms = () => {
  const [isAccepted, setIsAccepted] = useState(false);
  return (
    <TermsCheckbox
      templateText="J’ai lu et j’accepte les {0} du mur des fans."
      linkText="conditions générales"
      value={isAccepted}
      onValueChange={setIsAccepted}
    />
  );
};

// The empty form's fields are named after DOM properties, which they shadow in a browser.
const HTML = `<h4>Horaires d’été</h4><p>La terrasse est <b>ouverte</b> jusqu’à <i>minuit</i>. Réservez
  <a href="https://example.com">en ligne</a>.</p><ul><li>Cuisine du marché</li><li>Plats à emporter, du lundi au
  vendredi, de midi à deux heures</li></ul><ol><li>Entrée</li><li>Plat</li></ol>
  <form><input name="childNodes"><input name="getAttribute"></form><img name="body">`;

export const gallery: GalleryPage = {
  title: 'Layout and widgets',
  states: [
    { name: 'Logo', render: () => <AnimatedLogo height={190} /> },
    { name: 'Account form', render: Auth },
    {
      name: 'For signed-out users',
      // The navigation stub offers just the navigate method, which does nothing, so calling it
      // leaves the gallery where it is.
      render: () => (
        <View style={{ height: 320 }}>
          <UnauthenticatedPlaceholder
            navigation={{ navigate: doNothing }}
            message="Connectez-vous pour retrouver vos lieux favoris."
            buttonText="Connexion"
          />
        </View>
      ),
    },
    {
      name: 'Titled sections',
      // The two sections differ on purpose in title length and in the icon: the first has a short
      // title with an icon on its button, the second a long title and a button with text alone.
      render: () => (
        <>
          <TitledSection
            title="tags"
            hasRightButton
            rightButtonText="Tout afficher"
            rightButtonIcon="arrow-down-simple"
          >
            <Typography style={{ marginHorizontal: 16 }}>Content</Typography>
          </TitledSection>
          <TitledSection
            title="un titre très long qui ne tient pas sur une seule ligne"
            hasRightButton
            rightButtonText="Voir"
          >
            <Typography style={{ marginHorizontal: 16 }}>Content</Typography>
          </TitledSection>
        </>
      ),
    },
    {
      name: 'Round buttons, on an image',
      // The style array adds padding and a background to the shared row without changing it. The
      // third button sets both sizes, 20 for the button and 10 for its icon, while the others
      // leave them to the defaults.
      render: () => (
        <View style={[row, { padding: 16, backgroundColor: '#6a8f7b' }]}>
          <RoundButton icon="share2" accessibilityLabel="Partager" />
          <RoundButton icon="heart-filled" iconColor="links" accessibilityLabel="Favori" />
          <RoundButton icon="heart" size={20} iconSize={10} accessibilityLabel="Favori" />
          <RoundButton icon="wallet" type="pill" text="Payer" />
        </View>
      ),
    },
    {
      name: 'Badges',
      render: () => (
        <View style={row}>
          <Badge text="3" />
          <Badge text="12" backgroundColor="brand" />
        </View>
      ),
    },
    { name: 'Terms', render: Terms },
    { name: 'Text area', render: Writing },
    {
      name: 'Text area, disabled',
      // The value is fixed and there is no onChangeText, which fits a disabled field. An editable
      // example needs state, as in Writing.
      render: () => (
        <TextArea value="On ne peut rien écrire ici." accessibilityLabel="Commentaire" disabled />
      ),
    },
    { name: 'Untrusted HTML', render: () => <HtmlText html={HTML} /> },
    { name: 'Entrance and exit', render: Entrances },
  ],
};
