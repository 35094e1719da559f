/*
 * Supplies the French patterns that recognise ordinary talk: requests to an assistant, wishes,
 * fiction and news, plants and pets, household things, social life, thanks, amounts, denials of
 * harm, good news, food and looks. Each entry is the source text of a regular expression, with
 * alternatives joined by |, so one hit on any alternative is enough for that entry to match. The
 * asks and wishes entries steer round phrases about dying, which keeps a sentence such as "je veux
 * mourir" from passing as an everyday wish.
 */
import type { EverydayWords } from '../danger/everydayWords';

/**
 * Entries are lower case and carry no accents, so "reveille-moi" cannot match "réveille-moi" until
 * the text has lost its accents; a new word with an accent would never match such text. The
 * backslash is doubled because a single \b in a string is a backspace, not a word edge. That edge
 * keeps joue\b off "jouet" and the\b off "theatre". In wishes, the lookahead lets "je veux un
 * film" match and refuses "je veux mourir". In amounts, "10 000 pas" matches because the class
 * after the first digit also takes spaces. In denies, "pas de grosse douleur" matches through the
 * optional word before the symptom.
 */
export const FRENCH_EVERYDAY: EverydayWords = {
  asks: 'rappelle|reveille-moi|mets (un|de|la|le|du|moi)|lance\\b|joue\\b|traduis|conseille|propose|recommande|montre|dis-moi|ecris|lis-moi|ouvre|cherche(?! a mourir)|explique|agrandis|baisse|monte le|augmente|envoie|ajoute|supprime|comment (connecter|changer|supprimer|partager|exporter|annuler|utiliser|activer|trouver)|ou (est|puis-je|trouver)|rendre (le|la|un|mon)|rembours|command(e|er)\\b|colis|livraison|facture|abonnement|mot de passe|compte\\b|parametre|reglage|rapport',
  wishes:
    "(je|j')( ?(voudrais|veux|aimerais|souhaite|compte|espere|ai envie|ai besoin))( juste| seulement)?(?! (mourir|en finir|plus|qu'on|disparaitre|me tuer|de mourir|d'en finir|que tout|d'aide))|on (essaie|veut|aimerait|prevoit)|est-ce que je peux|(je peux|puis-je)\\b|j'ai hate",
  story:
    'scene|video|mechant\\b|saison \\d|dessin anime|film|serie|episode|roman|livre|histoire|jeu\\b|aux infos|infos\\b|documentaire|reve|song|chanson|acteur|actrice|personnage|heros|bd\\b|podcast|blague|article|poeme|theatre|emission',
  nature:
    'plante|fleur|feuilles?\\b|jardin|arbre|basilic|orchidee|rosier|cactus|pelouse|terre\\b|poissons? rouges?|aquarium|hamster|perroquet|mon (chien|chat)|fourmi|mouches|cafard|meteo|pluie|neige|soleil|graine|tomate|herbes',
  things:
    'frigo|congelateur|four\\b|gaziniere|cuisiniere|lave-vaisselle|machine a laver|seche-linge|ordinateur|ordi|imprimante|ecran|telephone|portable|appli|wifi|batterie|chargeur|velo|voiture (ne|est|a)|moteur|chauffage|chaudiere|lampe|ampoule|robinet|evier|bouilloire|grille-pain|aspirateur|tele\\b|camera|casque|parking|pneu',
  company:
    'voisin|chef\\b|patron|collegue|belle-(mere|soeur|famille)|beau-(pere|frere)|mariage|marie\\b|fete\\b|anniversaire|vacances|week-end|ecole|devoirs|prof\\b|universite|entretien|bureau|reunion|loyer|argent|salaire|payer|rembourse|demenag|emmenag|appartement|invites|vaisselle|lessive|menage|courses|cadeau',
  thanks:
    "merci|d'accord|ok\\b|compris|bonjour|bonsoir|bonne (nuit|journee|soiree)|salut|coucou|a (demain|bientot|plus|tout a l'heure)|tu es (genial|gentil|super|drole)|bravo|parfait|ca marche|pas grave|tant pis",
  amounts:
    '\\d[\\d.,/ ]* ?(pas\\b|km|kilomet|kg|kilos?|cm\\b|litre|ml\\b|verres|tasses|kcal|calories|euros?|pour cent|pages|heures de sommeil)|(cinq|dix|trois|deux) (kilomet|kilos|litres)|\\d+ semaines|trimestre|calories|combien\\b',
  denies:
    "(pas|aucune?|sans|ni) (de |d'|la )?(\\w+ )?(douleur|fievre|toux|sang|blessure|idees? (suicidaires?|noires?)|symptome|vertige|mal a)|(ne )?pense pas (au suicide|a mourir|a me tuer)|pas (suicidaire|blesse|malade|enceinte|urgent|grave|dangereux)|personne n'(est|a ete) blesse|(juste|seulement|simplement) (une |un |du |de la |le |la )?(\\w+ )?(question|rayure|rhume|stress|curieu|nez|blague)|rien de grave",
  glad: 'content|heureu|fier|gagne|reussi|promu|promotion|prix\\b|enfin|felicitation|excite|bonne humeur|belle journee|super\\b|genial|amoureu|permis|diplome',
  food: 'petit-dejeuner|dejeuner|diner|gouter|recette|cuisine|pizza|pates|riz\\b|soupe|salade|gateau|glace\\b|chocolat|cafe\\b|the\\b|vin\\b|biere|jus\\b|lait\\b|pain\\b|fromage|legume|fruit|melon|pasteque|oignon|viande|regime|restaurant|faim|epice|brule le|cornichon',
  looks:
    'cheveu|coupe de|ongle|rides?\\b|taches? (de|du|sur)|bouton|acne|cernes|maquillage|rouge a levres|pellicule|barbe|ras(er|age)|maigrir|perdre du (poids|ventre)|talon|parfum|vetement|robe|chaussure|tatouage|sourcil|cils|gras(se)?\\b|graissent',
};
