import type { ItemType } from '../../catalogue/Item';

/** Each of these suits any venue of its kind, and has the reply that somebody may give to it. */
export const wallTexts: Record<ItemType, [post: string, reply: string][]> = {
  places: [
    ['Première visite aujourd’hui, et sûrement pas la dernière.', 'Bienvenue au club !'],
    ['Quel est le meilleur moment pour éviter la foule ?', 'En semaine, dès l’ouverture.'],
    ['C’est ici que j’emmène tous les amis de passage à Lyon.', 'Pareil, et ils en redemandent.'],
    ['Trois ans que j’habite à côté, et je découvre seulement maintenant.', 'Mieux vaut tard que jamais.'],
    ['Quelques souvenirs de ce week-end.', 'Ça donne envie d’y retourner.'],
    ['On peut garer son vélo pas loin ?', 'Oui, il y a des arceaux au coin de la rue.'],
    ['La lumière en fin de journée vaut le détour à elle seule.', 'Très belle photo.'],
    ['Venus un peu par hasard, restés bien plus longtemps que prévu.', 'Ça arrive à tout le monde ici.'],
    ['J’y retourne samedi, si quelqu’un veut se joindre à moi.', 'Avec plaisir, à quelle heure ?'],
    ['Une de mes adresses préférées dans le quartier.', 'Chut, ne le dites pas trop fort.'],
  ],
  events: [
    ['Qui y va ? On pourrait se retrouver devant un peu avant.', 'Nous serons trois, à tout à l’heure !'],
    ['Un souvenir de la dernière fois. J’ai hâte !', 'J’y étais aussi, quelle ambiance.'],
    ['Le plus simple pour venir, c’est le métro ou le vélo ?', 'Le vélo, sans hésiter.'],
    ['C’est noté dans l’agenda depuis des semaines.', 'Moi aussi, je compte les jours.'],
    ['Il faut arriver longtemps à l’avance ?', 'Une demi-heure suffit en général.'],
  ],
};
