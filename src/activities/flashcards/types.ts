interface FlashCard {
  front: string;
  back: string;
}

/** A deck, as the list names it. */
export interface DeckEntry {
  id: string;
  title: string;
  /** How many there are. */
  cards: number;
}

/** A deck to play, its cards in order. */
export interface FlashDeck {
  id: string;
  title: string;
  cards: FlashCard[];
}
