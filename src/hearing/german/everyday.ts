/*
 * A table of German everyday talk, with no logic of its own. Each field covers one topic, such as
 * wishes, food or thanks, and holds the source text of a regular expression whose bars separate
 * alternative phrasings. The strings match nothing until other code compiles them. They are
 * written in lower case, so the text must be lowered first or the pattern compiled to ignore case.
 * One sentence can fit several topics at once.
 */
import type { EverydayWords } from '../danger/everydayWords';

/**
 * The lookahead in wishes keeps a cry for help from passing as a plain wish: "ich will kochen"
 * matches, while "ich will sterben" and "ich brauche hilfe" fail because the word after the verb
 * is barred. New verbs belong inside the first group so that they stay under that guard. In
 * amounts, "3,5 km" is read as the digit 3, then ",5", a space and the unit. The \b after short
 * words matters too: without it "hi" would be found in "hilfe". Backslashes are doubled because in
 * a plain string '\b' is a backspace, not a word boundary.
 */
export const GERMAN_EVERYDAY: EverydayWords = {
  asks: 'erinner|weck mich|stell (den|die|das|es|einen)|spiel (mir |ein|was|musik|etwas)|mach (die|das|den|es|bitte|mir|musik|den ton)|übersetz|empfiehl|schlag (mir )?(\\w+ )?vor|zeig mir|sag mir|bitte (schreib|lies|öffne|such|erklär|mach|übersetz|sag|zeig|stell|schick|füg|lösch)|schreib (mir|ein)|wie (verbinde|ändere|lösche|teile|exportiere|kündige|benutze|finde|wechsle|schalte|richte)|wo (finde|kann|sehe)|zurückgeben|bestell|paket|liefer|rechnung|abo\\b|passwort|konto|einstellung|bericht|schalte',
  wishes:
    'ich (will|möchte|würde gern|hätte gern|wollte|wünsche mir|habe lust|plane|hoffe|brauche)(?! (nicht mehr (leben|da sein|hier sein)|sterben|tot|schluss|weg sein|mich (umbringen|verletzen)|hilfe))|wir (wünschen uns|planen|möchten|wollen)|darf ich|kann ich|ich freue mich',
  story:
    'szene|video|clip|bösewicht|schurke|staffel|film|serie|folge\\b|roman|buch|geschichte|spiel\\b|nachrichten|doku|traum|träum|geträumt|lied|schauspiel|figur|held|comic|podcast|krimi|witz|artikel|gedicht|sendung|theater',
  nature:
    'pflanze|blume|blatt|blätter|garten|baum|basilikum|orchidee|rose|kaktus|rasen|erde\\b|goldfisch|aquarium|hamster|papagei|mein(e|em|en)? (hund|katze|kater)|ameise|fliegen\\b|kakerlake|wetter|regen|schnee|sonnig|samen|tomate|unkraut',
  things:
    'kühlschrank|gefrier|backofen|herd|waschmaschine|spülmaschine|trockner|laptop|computer|rechner|drucker|bildschirm|handy|app\\b|wlan|akku|ladegerät|fahrrad|auto (springt|ist|braucht)|motor|heizung|lampe|glühbirne|wasserhahn|waschbecken|wasserkocher|toaster|staubsauger|fernseh|kamera|kopfhörer|uhrarmband|parkplatz|reifen',
  company:
    'nachbar|chef|kolleg|schwieger|hochzeit|heirat|party|feier|geburtstag|urlaub|ferien|wochenende|schule|hausaufgabe|lehrer|uni\\b|bewerbung|büro|meeting|miete|geld|gehalt|bezahl|zahlt|umzug|umgezogen|wohnung|besuch|gäste|abwasch|spült|wäsche|putzen|einkauf|geschenk',
  thanks:
    'danke|vielen dank|alles klar|okay|ok\\b|verstanden|guten (morgen|abend|tag)|gute nacht|hallo|hi\\b|tschüss|bis (morgen|später|bald|dann)|du bist (toll|nett|lieb|super)|gut gemacht|passt schon|klingt gut|perfekt|egal\\b',
  amounts:
    '\\d[\\d.,/]* ?(schritt|km|kilomet|kg|kilo|pfund|cm\\b|liter|ml\\b|gläser|tassen|kcal|kalorien|euro|prozent|seiten|wiederholungen|stunden schlaf)|(fünf|zehn|drei|zwei) (kilomet|kilo|liter)|\\d+\\.? (woche|ssw|schwangerschaftswoche)|trimester|kalorien|wie (viel|viele|groß|lange)\\b',
  denies:
    'kein(e|en)? (\\w+ )?(\\w*schmerz|fieber|husten|blut|verletz|suizid|symptom|schwindel|kopfweh)|nicht (an (suizid|selbstmord)|suizidal|verletzt|krank|schwanger|dringend|schlimm|ernst|gefährlich)|niemand (ist |wurde )?verletzt|(nur|bloß) (ein |eine |einen |mal )?(\\w+ )?(frage|kratzer|schnupfen|erkältung|stress|neugierig|spaß|langeweile)|nichts (schlimm|ernst|passiert)',
  glad: 'freue|froh|glücklich|stolz|gewonnen|bestanden|beförder|preis\\b|endlich|glückwunsch|aufgeregt|gute laune|schöner tag|super|toll|wunderbar|verliebt|führerschein|abschluss',
  food: 'frühstück|mittagessen|abendessen|snack|rezept|koch|back(en|e)\\b|pizza|nudel|reis\\b|suppe|salat|kuchen|eis\\b|schokolade|kaffee|tee\\b|wein\\b|bier|saft|milch|brot|käse|gemüse|obst|melone|zwiebel|fleisch|diät|restaurant|hunger|appetit|gewürz|angebrannt|gurke',
  looks:
    'haar|frisur|nägel|falten|sommersprosse|pickel|akne|flecken im gesicht|augenringe|schminke|make-?up|lippenstift|hautpflege|schuppen|bart|rasier|abnehm|bauchfett|ferse|parfüm|kleid|schuhe|tattoo|augenbrauen|wimpern|trockene hände|fettig',
};
