import { pick } from "../../../src/core/random.ts";
import { readInWords } from "../inWords/allInWords.ts";
import { choice, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Skill, Strand, SubjectContent } from "../types.ts";

const QUESTIONS = readInWords(`
chess-moves
  Which piece moves in the shape of an L? | knight | bishop | rook | queen
  Which piece only moves diagonally? | bishop | rook | knight | king
  Which piece can jump over others? | knight | queen | rook | bishop
  How far can a king go in an ordinary move? | 1 square | 2 squares | 3 squares | any way
  How does a pawn take another piece? | diagonally | straight on | sideways | backwards
  How far can a pawn go at most on its first move? | 2 squares | 1 square | 3 squares | 4 squares
  Which piece moves like a rook and a bishop in one? | queen | king | knight | pawn
  A pawn reaches the far end. What do most players make of it? | a queen | a king | a bishop | nothing
  In which move do king and rook both move? | castling | promotion | en passant | a fork
  Your king is in check. Can you castle now? | no | yes | only with Black | only once
  A knight stands on a dark square. Where does it land? | on a light one | on a dark one | on either | on the edge
  Which piece can be taken en passant? | a pawn | a knight | a rook | a queen
chess-values
  How many points is a pawn worth? | 1 | 2 | 3 | 5
  How many points is a knight worth? | 3 | 1 | 5 | 9
  How many points is a rook worth? | 5 | 3 | 9 | 1
  How many points is a queen worth? | 9 | 5 | 3 | 1
  Which piece is worth as much as a knight? | bishop | rook | queen | pawn
  How many points are two rooks worth? | 10 | 9 | 6 | 8
  You win a rook and lose a bishop. How many points are you up? | 2 | 5 | 3 | 8
  Your pawn takes a queen and is taken. How many points are you up? | 8 | 9 | 1 | 10
  How many points are a bishop and a knight together? | 6 | 5 | 8 | 4
  Which swap is good for you? | my knight for a rook | my rook for a knight | my queen for a rook | my bishop for a pawn
  Why has the king no points? | The game ends with him | He is too weak | He is too slow | He is worth a pawn
  Three pawns for a knight: who is ahead? | nobody | the side with pawns | the side with a knight | White
chess-mate
  The king is attacked. What is that called? | check | stalemate | castling | a draw
  The king is attacked and can't escape. What is that? | checkmate | check | stalemate | a fork
  No legal move, and the king is not attacked. What is it? | stalemate | checkmate | check | a win
  How does a game end after stalemate? | in a draw | White wins | Black wins | it goes on
  Which of these does not get you out of check? | pass your turn | move the king | block the line | take the attacker
  A rook mates a king behind his own pawns. Which mate is it? | back-rank mate | fool's mate | smothered mate | stalemate
  A knight mates a king shut in by his own pieces. Which mate is it? | smothered mate | fool's mate | back-rank mate | ladder mate
  Which is the quickest mate of all? | fool's mate | scholar's mate | ladder mate | smothered mate
  Which square does White attack in scholar's mate? | f7 | a7 | h1 | d4
  Two rooks push the king to the edge. Which mate is it? | ladder mate | fool's mate | scholar's mate | smothered mate
  A queen mates right next to the king. Why can't he take her? | She is protected | She is too strong | He has moved | It is her turn
  Can one king give check to the other? | never | always | at the edge | in the ending
chess-openings
  Which squares are the centre? | d4, e4, d5, e5 | a1, h1, a8, h8 | a4, b4, a5, b5 | c1, d1, e1, f1
  What do you fight for first in the opening? | the centre | the corners | the edge | the last row
  Which pieces should come out early? | knights and bishops | the rooks | the king | the queen and king
  Why not bring the queen out at once? | She will be chased | She can't move yet | She is worth little | She blocks the king
  Why do players castle early? | to make the king safe | to win a pawn | to free the queen | to end the game
  1 e4 c5: which opening is this? | Sicilian Defence | French Defence | Italian Game | Queen's Gambit
  1 e4 e6: which opening is this? | French Defence | Sicilian Defence | Spanish Game | Queen's Gambit
  1 d4 d5 2 c4: which opening is this? | Queen's Gambit | King's Gambit | Italian Game | French Defence
  1 e4 e5 2 Nf3 Nc6 3 Bc4: which opening is this? | Italian Game | Spanish Game | French Defence | Queen's Gambit
  1 e4 e5 2 Nf3 Nc6 3 Bb5: which opening is this? | Spanish Game | Italian Game | Sicilian Defence | King's Gambit
  What does a player offer in a gambit? | a pawn | a draw | the king | a handshake
  How often should one piece move in the first moves? | once, if you can | three times | five times | every time
chess-endings
  What should the king do in the ending? | come out and help | hide in the corner | stay on his square | castle again
  What is a pawn that no enemy pawn can stop? | a passed pawn | a doubled pawn | a lost pawn | a new pawn
  King and queen against a king: what can you get? | a win | only a draw | a loss | stalemate only
  King and rook against a king: what can you get? | a win | only a draw | a loss | stalemate only
  King and bishop against a king: what is it? | a draw | a win | a loss | a mate
  King and knight against a king: what is it? | a draw | a win | a loss | a mate
  Where does a rook best help its own passed pawn? | behind it | before it | far away | next to the king
  Two kings face each other, one square apart. What is it called? | the opposition | a fork | a pin | castling
  On which file is one last pawn hardest to win with? | the a-file | the c-file | the d-file | the e-file
  The same position comes a third time. What can a player claim? | a draw | a win | a new game | an extra move
  You are a rook up. What helps you most? | trading pieces | trading pawns | waiting | giving it back
  What must you watch out for when the other has only a king? | stalemate | castling | en passant | a fork
`);

/** What is true of all questions of a skill. */
const RULES = new Map([
  ["chess-moves", "Every piece has its own way to move, and only the knight jumps."],
  ["chess-values", "Count: pawn 1, knight and bishop 3, rook 5, queen 9."],
  ["chess-mate", "It is mate when the king is attacked and cannot move, block or take."],
  ["chess-openings", "Take the centre, bring your pieces out, and castle."],
  ["chess-endings", "In the ending the king fights, and pawns run."],
]);

function ask(id: string, random: Random): MadeQuestion {
  const { question, answer, wrong } = pick(QUESTIONS.get(id) ?? [], random);
  const rule = RULES.get(id) ?? "";
  return choice(
    question,
    answer,
    wrong.map((other) => [other, rule]),
    random,
    {
      hint: "Imagine the board, and put the pieces on it.",
      ...taught({
        rule,
        ruleId: id,
        concept: "Chess is won by those who look before they move.",
        steps: [{ say: "Put it on a board and try it out." }, { say: question, value: answer }],
      }),
    },
  );
}

const skill = (id: string, label: string, emoji: string, needs?: string): Skill => ({
  id,
  label,
  year: 3,
  emoji,
  ...(needs ? { needs: [needs] } : {}),
  make: (_: Level, random) => ask(id, random),
});

const chessStrand: Strand = {
  strand: "Chess",
  topics: [
    {
      id: "chess-club",
      title: "Chess club",
      year: 3,
      emoji: "♟️",
      intro: "A board, two kings and no luck at all: here everything depends on you.",
      skills: [
        skill("chess-moves", "How the pieces move", "♞"),
        skill("chess-values", "What the pieces are worth", "♛", "chess-moves"),
        skill("chess-mate", "Check and mate", "♚", "chess-moves"),
        skill("chess-openings", "The first moves", "♟️", "chess-values"),
        skill("chess-endings", "Endings", "♜", "chess-mate"),
      ],
    },
  ],
};

/** No school subject: it is there for the games that are about it. */
export const CHESS: SubjectContent = { subject: "chess", strands: [chessStrand] };
