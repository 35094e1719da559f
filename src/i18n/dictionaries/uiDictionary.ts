/**
 * The texts of one language by their Simplified Chinese source, exactly as the screen passes it. A text keeps
 * the placeholders, line breaks and edge blanks of its source.
 */
export type UiDictionary = Readonly<Record<string, string>>;

/** Gives the text to show for a source text; the pack holds what the user had translated. */
export type Translator = (text: string, pack?: UiDictionary) => string;
