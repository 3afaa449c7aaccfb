/** For skills whose own questions are longer than a game has room for; see `allInWords`. */
export const SHORT_IN_WORDS = `
compare-lengths
  Which is the longest? | 🟦🟦🟦🟦🟦 | 🟧🟧 | 🟩🟩🟩 | 🟨
  Which is the shortest? | 🟧🟧 | 🟦🟦🟦🟦 | 🟩🟩🟩 | 🟨🟨🟨🟨🟨
  Which is the longest? | 🟩🟩🟩🟩 | 🟨🟨🟨 | 🟦 | 🟧🟧
  Which is the shortest? | 🟨 | 🟩🟩 | 🟧🟧🟧 | 🟦🟦🟦🟦
  Which is as long as 🟦🟦🟦? | 🟧🟧🟧 | 🟧🟧 | 🟧 | 🟧🟧🟧🟧
  Which is longer than 🟦🟦🟦? | 🟩🟩🟩🟩 | 🟩🟩🟩 | 🟩🟩 | 🟩
  Which is shorter than 🟦🟦? | 🟨 | 🟨🟨 | 🟨🟨🟨 | 🟨🟨🟨🟨
  Which is the longest? | 🚂 | 🐜 | 🥄 | 👟
one-more-one-less
  What is one more than 4? | 5 | 3 | 6 | 4
  What is one less than 4? | 3 | 5 | 2 | 4
  What is one more than 7? | 8 | 6 | 9 | 7
  What is one less than 10? | 9 | 11 | 8 | 10
  🍎🍎🍎 and one more. How many? | 4 | 3 | 2 | 5
  🐟🐟🐟🐟🐟 One swims away. How many? | 4 | 5 | 6 | 3
  🎈🎈 and one more. How many? | 3 | 2 | 1 | 4
  What is one less than 6? | 5 | 7 | 4 | 6
groups-of-the-same-size
  🍎🍎 🍎🍎 🍎🍎 How many apples? | 6 | 3 | 2 | 5
  ⭐⭐⭐ ⭐⭐⭐ How many stars? | 6 | 3 | 5 | 2
  🐟🐟 🐟🐟 How many groups are there? | 2 | 4 | 1 | 3
  2 bags with 5 nuts each. How many nuts? | 10 | 7 | 5 | 3
  3 bags with 2 nuts each. How many nuts? | 6 | 5 | 3 | 8
  4 cats. How many ears do they have? | 8 | 4 | 6 | 2
  3 hands. How many fingers and thumbs? | 15 | 3 | 8 | 10
  Which has groups of the same size? | 🐞🐞 🐞🐞 | 🐞 🐞🐞 | 🐞🐞🐞 🐞 | 🐞🐞 🐞
share-equally
  2 friends share 🍪🍪🍪🍪. How many each? | 2 | 4 | 1 | 3
  2 friends share 🍓🍓🍓🍓🍓🍓. How many each? | 3 | 2 | 6 | 4
  3 friends share 🍎🍎🍎. How many each? | 1 | 3 | 2 | 0
  2 friends share 10 nuts. How many each? | 5 | 8 | 2 | 10
  2 friends share 8 nuts. How many each? | 4 | 6 | 2 | 8
  3 friends share 6 nuts. How many each? | 2 | 3 | 6 | 4
  5 friends share 10 nuts. How many each? | 2 | 5 | 1 | 10
  Which can 2 friends share fairly? | 🍪🍪 | 🍪 | 🍪🍪🍪 | 🍪🍪🍪🍪🍪
compare-numbers-to-100
  Which is the greatest? | 91 | 19 | 89 | 59
  Which is the smallest? | 27 | 72 | 70 | 37
  Which is the greatest? | 64 | 46 | 60 | 44
  Which is the smallest? | 38 | 83 | 80 | 48
  Which is greater than 55? | 61 | 49 | 54 | 15
  Which is less than 40? | 39 | 41 | 93 | 44
  Which is between 20 and 30? | 24 | 42 | 34 | 19
  Which is between 70 and 80? | 76 | 67 | 86 | 69
coin-totals
  🪙 5 🪙 1 How much money is that? | 6 | 1 | 5 | 51
  🪙 10 🪙 5 How much money is that? | 15 | 10 | 5 | 105
  🪙 1 🪙 1 🪙 1 How much money is that? | 3 | 1 | 2 | 111
  🪙 10 🪙 10 How much money is that? | 20 | 10 | 2 | 11
  🪙 5 🪙 5 How much money is that? | 10 | 55 | 5 | 2
  🪙 10 🪙 1 🪙 1 How much money is that? | 12 | 3 | 11 | 10
  How many coins of 5 make 10? | 2 | 5 | 10 | 1
  How many coins of 10 make 50? | 5 | 10 | 50 | 4
writing-sentences
  What does a sentence begin with? | a capital letter | a full stop | a comma | a number
  What stands at the end of “I like cats”? | a full stop | a comma | a capital letter | nothing
  Which is a sentence? | The dog ran. | the dog | ran dog the | dog.
  Which is a sentence? | I can hop. | hop can | can hop I | a hop
  Which word comes first? “big is He” | He | big | is | none
  Which word comes last? “red is bus The” | red | bus | is | The
  Which word needs a capital? “i am six.” | i | am | six | none
  What stands at the end of a question? | ? | . | , | “
writing-stories
  What comes first in a story? | Once upon a time | The end | Then he ran home | At last
  What comes last in a story? | The end | Once upon a time | One day | Long ago
  A seed, a bud, … What comes next? | a flower | a seed | an egg | a puddle
  Mum lights the candles. What comes next? | We blow them out | We bake the cake | We buy the flour | We mix it
  He fell into the pond. What comes next? | He was wet | He was dry | He woke up | He sat inside
  What tells when a thing happened? | last night | in the garden | a fox | happily
  What tells where a thing happened? | in the garden | last night | a fox | happily
  Which word says that time goes on? | then | fox | blue | under
compare-weights
  Which is the heaviest? | 🐘 | 🐭 | 🐱 | 🦆
  Which is the lightest? | 🪶 | 🧱 | 🚲 | 🐕
  Which is the heaviest? | 🚌 | 🚲 | 🛴 | ⚽
  Which is the lightest? | 🎈 | 🍉 | 📚 | 🪑
  Which is the heaviest? | 🐋 | 🐟 | 🦀 | 🐌
  Which is the lightest? | 🐜 | 🐇 | 🐑 | 🐴
  Which is the heaviest? | 🍉 | 🍓 | 🍋 | 🍒
  Which is the lightest? | 🍃 | 🪵 | 🍎 | 🥕
count-in-steps
  2, 4, 6, 8 … What comes next? | 10 | 9 | 12 | 11
  5, 10, 15, 20 … What comes next? | 25 | 21 | 30 | 24
  10, 20, 30, 40 … What comes next? | 50 | 41 | 45 | 60
  6, 8, 10, 12 … What comes next? | 14 | 13 | 16 | 11
  30, 35, 40 … What comes next? | 45 | 50 | 41 | 42
  60, 70, 80 … What comes next? | 90 | 81 | 100 | 85
  Which number is missing? 2, 4, ☐, 8 | 6 | 5 | 7 | 3
  Which number is missing? 5, ☐, 15, 20 | 10 | 6 | 12 | 11
turns
  How many quarter turns make a whole turn? | 4 | 2 | 3 | 1
  How many quarter turns make a half turn? | 2 | 4 | 3 | 1
  The minute hand goes from 12 to 3. How far is that? | a quarter turn | a half turn | a whole turn | no turn
  The minute hand goes from 12 to 6. How far is that? | a half turn | a quarter turn | a whole turn | no turn
  You make a whole turn. Where do you look now? | the same way | behind you | to the left | to the right
  You make a half turn. Where do you look now? | behind you | the same way | to the left | to the right
  What are two half turns the same way? | a whole turn | a quarter turn | a half turn | no turn
  Which way do the hands of a clock turn? | clockwise | anticlockwise | up and down | both ways
two-step-problems
  Ana has 20 cards. She gets 5, then gives away 8. How many now? | 17 | 33 | 7 | 23
  3 boxes hold 4 eggs each. 2 eggs break. How many are whole? | 10 | 12 | 14 | 9
  Tom is 8. Ben is twice as old. How old are they together? | 24 | 16 | 18 | 10
  50 seats: 18 boys and 14 girls sit. How many are free? | 18 | 32 | 36 | 28
  4 bags have 6 plums each. 3 friends share them. How many each? | 8 | 24 | 18 | 2
  A bus has 30 people. 12 get off, 7 get on. How many now? | 25 | 11 | 18 | 49
  A book has 60 pages. You read 9 a day for 5 days. How many are left? | 15 | 45 | 51 | 46
  2 pens cost 6 coins, a book costs 10. What do a pen and a book cost? | 13 | 16 | 19 | 12
lines-of-symmetry
  How many lines of symmetry does a square have? | 4 | 2 | 1 | 8
  A rectangle is no square. How many lines of symmetry does it have? | 2 | 4 | 1 | 0
  All sides of a triangle are equal. How many lines of symmetry? | 3 | 1 | 0 | 6
  Which capital letter has a line of symmetry? | A | F | G | R
  Which capital letter has no line of symmetry? | F | M | T | O
  Which shape has the most lines of symmetry? | a circle | a square | a rectangle | a hexagon
  How many lines of symmetry does a regular hexagon have? | 6 | 3 | 12 | 1
  How many lines of symmetry does a regular pentagon have? | 5 | 1 | 10 | 0
plotting-points
  Start at (0, 0). Go 3 right and 2 up. Where are you? | (3, 2) | (2, 3) | (3, 0) | (5, 0)
  Start at (1, 1). Go 4 right. Where are you? | (5, 1) | (1, 5) | (4, 1) | (5, 5)
  Start at (2, 3). Go 2 up. Where are you? | (2, 5) | (4, 3) | (5, 2) | (4, 5)
  Start at (6, 4). Go 1 left. Where are you? | (5, 4) | (7, 4) | (6, 3) | (6, 5)
  Start at (5, 5). Go 3 down. Where are you? | (5, 2) | (2, 5) | (5, 8) | (2, 2)
  Which point is the farthest to the right? | (8, 1) | (1, 9) | (3, 8) | (7, 7)
  Which point is the highest up? | (1, 9) | (9, 1) | (8, 3) | (7, 7)
  Which point lies on the x-axis? | (4, 0) | (0, 4) | (4, 4) | (1, 4)
four-quadrants
  Start at (0, 0). Go 3 left and 2 up. Where are you? | (−3, 2) | (3, 2) | (−3, −2) | (2, −3)
  Start at (0, 0). Go 4 right and 1 down. Where are you? | (4, −1) | (−4, 1) | (−1, 4) | (4, 1)
  Start at (2, 1). Go 5 left. Where are you? | (−3, 1) | (3, 1) | (2, −4) | (7, 1)
  Start at (−1, 2). Go 3 down. Where are you? | (−1, −1) | (−4, 2) | (−1, 5) | (2, 2)
  Reflect (3, 2) in the y-axis. Where is it? | (−3, 2) | (3, −2) | (−3, −2) | (2, 3)
  Reflect (4, 5) in the x-axis. Where is it? | (4, −5) | (−4, 5) | (−4, −5) | (5, 4)
  Which point is left of the y-axis? | (−2, 5) | (2, −5) | (5, 2) | (0, −2)
  Which point is below the x-axis? | (3, −4) | (−3, 4) | (−4, 3) | (−3, 0)
triangle-area
  A triangle is 6 cm wide and 4 cm high. What is its area? | 12 cm² | 24 cm² | 10 cm² | 20 cm²
  A triangle is 10 cm wide and 3 cm high. What is its area? | 15 cm² | 30 cm² | 13 cm² | 26 cm²
  A triangle is 8 cm wide and 5 cm high. What is its area? | 20 cm² | 40 cm² | 13 cm² | 26 cm²
  A triangle is 7 cm wide and 4 cm high. What is its area? | 14 cm² | 28 cm² | 11 cm² | 22 cm²
  A triangle is 12 cm wide and 5 cm high. What is its area? | 30 cm² | 60 cm² | 17 cm² | 34 cm²
  A triangle is 9 cm wide and 2 cm high. What is its area? | 9 cm² | 18 cm² | 11 cm² | 22 cm²
  A triangle of 9 cm² is 6 cm wide. How high is it? | 3 cm | 15 cm | 1.5 cm | 54 cm
  A rectangle of 20 cm² is cut from corner to corner. How big is a half? | 10 cm² | 20 cm² | 5 cm² | 40 cm²
parallelogram-area
  A parallelogram is 6 cm wide and 4 cm high. What is its area? | 24 cm² | 12 cm² | 20 cm² | 10 cm²
  A parallelogram is 10 cm wide and 3 cm high. What is its area? | 30 cm² | 15 cm² | 26 cm² | 13 cm²
  A parallelogram is 8 cm wide and 5 cm high. What is its area? | 40 cm² | 20 cm² | 26 cm² | 13 cm²
  A parallelogram is 9 cm wide and 2 cm high. What is its area? | 18 cm² | 9 cm² | 22 cm² | 11 cm²
  A parallelogram of 21 cm² is 7 cm wide. How high is it? | 3 cm | 14 cm | 28 cm | 6 cm
  A parallelogram of 32 cm² is 4 cm high. How wide is it? | 8 cm | 28 cm | 36 cm | 16 cm
  A trapezium: 4 cm and 6 cm, 3 cm apart. What is its area? | 15 cm² | 30 cm² | 13 cm² | 72 cm²
  A trapezium: 2 cm and 8 cm, 4 cm apart. What is its area? | 20 cm² | 40 cm² | 14 cm² | 64 cm²
reading-scales
  Between 0 and 100 are 4 equal steps. How much is one? | 25 | 20 | 4 | 50
  Between 0 and 100 are 5 equal steps. How much is one? | 20 | 25 | 5 | 50
  Between 0 and 10 are 2 equal steps. How much is one? | 5 | 2 | 10 | 1
  Between 200 and 300 are 10 equal steps. How much is one? | 10 | 100 | 30 | 20
  A needle is halfway between 40 and 60. What does it show? | 50 | 45 | 55 | 100
  A needle is halfway between 100 g and 200 g. What does it show? | 150 g | 120 g | 300 g | 110 g
  A scale goes up in fives. What is one step after 20? | 25 | 21 | 15 | 30
  A scale goes up in twos. What is three steps after 10? | 16 | 13 | 12 | 15
pictograms
  🍎 = 2 apples. How many are 🍎🍎🍎? | 6 | 3 | 5 | 2
  🐟 = 5 fish. How many are 🐟🐟? | 10 | 2 | 7 | 5
  ⭐ = 10 points. How many are ⭐⭐⭐⭐? | 40 | 4 | 14 | 10
  🚗 = 2 cars. How many are 🚗🚗🚗🚗🚗? | 10 | 5 | 7 | 2
  🐞 = 5 ladybirds. How many 🐞 stand for 15? | 3 | 5 | 15 | 10
  🌳 = 10 trees. How many 🌳 stand for 20? | 2 | 10 | 20 | 12
  🥕 = 2 carrots. How many does half a 🥕 stand for? | 1 | 2 | 4 | 0
  🎈 = 2. Ali has 🎈🎈🎈 and Bo has 🎈. How many more does Ali have? | 4 | 2 | 6 | 3
scale-a-recipe
  2 people need 3 eggs. How many do 4 people need? | 6 | 5 | 12 | 8
  4 people need 8 plums. How many do 2 people need? | 4 | 6 | 16 | 2
  3 people need 6 cups. How many do 5 people need? | 10 | 8 | 30 | 12
  One person needs 50 g of rice. How much do 6 need? | 300 g | 56 g | 250 g | 110 g
  6 people need 12 rolls. How many do 9 people need? | 18 | 15 | 24 | 21
  4 people need 200 g of flour. How much does one need? | 50 g | 100 g | 800 g | 196 g
  2 people need 5 figs. How many do 6 people need? | 15 | 9 | 30 | 10
  8 people need 400 ml of milk. How much do 4 need? | 200 ml | 100 ml | 396 ml | 800 ml
maps-and-scales
  A plan has the scale 1:100. How long is 5 cm on it really? | 5 m | 500 m | 50 m | 1 m
  A plan has the scale 1:50. How long is 2 cm on it really? | 1 m | 100 m | 25 m | 2 m
  On a map 1 cm is 2 km. How far is 6 cm? | 12 km | 3 km | 8 km | 6 km
  On a map 1 cm is 5 km. How long is a 20 km road on it? | 4 cm | 100 cm | 25 cm | 15 cm
  A model of a 4 m car has the scale 1:10. How long is it? | 40 cm | 4 cm | 10 cm | 14 cm
  Which scale shows a thing the largest? | 1:10 | 1:50 | 1:100 | 1:1000
  On a plan 2 cm is 1 m. How long is a 3 m wall on it? | 6 cm | 3 cm | 1.5 cm | 5 cm
  A map has the scale 1:1000. How far is 3 cm on it really? | 30 m | 3 m | 300 m | 3 km
geography-map-scales
  A map has the scale 1:50,000. How far is 2 cm really? | 1 km | 10 km | 100 m | 2 km
  A map has the scale 1:25,000. How far is 4 cm really? | 1 km | 4 km | 100 m | 25 km
  A map has the scale 1:50,000. How far is 6 cm really? | 3 km | 30 km | 300 m | 6 km
  A map has the scale 1:10,000. How far is 5 cm really? | 500 m | 50 m | 5 km | 10 km
  A map has the scale 1:100,000. How far is 1 cm really? | 1 km | 100 m | 10 km | 100 km
  A path is 3 km long. How long is it on a 1:50,000 map? | 6 cm | 3 cm | 15 cm | 1.5 cm
  Which map shows the most detail? | 1:10,000 | 1:50,000 | 1:250,000 | 1:1,000,000
  Which map would you take for a walk? | 1:25,000 | 1:500,000 | 1:1,000,000 | 1:5,000,000
parallel-line-angles
  Which angles are equal on parallel lines? | alternate | co-interior | all of them | none
  What do co-interior angles add up to? | 180° | 90° | 360° | 100°
  One alternate angle is 65°. How big is the other? | 65° | 115° | 25° | 130°
  One co-interior angle is 70°. How big is the other? | 110° | 70° | 20° | 290°
  One corresponding angle is 48°. How big is the other? | 48° | 132° | 42° | 96°
  One co-interior angle is 125°. How big is the other? | 55° | 125° | 35° | 235°
  Which letter shows alternate angles? | Z | O | T | X
  Which letter shows corresponding angles? | F | O | X | S
similar-shapes
  All sides get 2 times as long. How many times the area? | 4 | 2 | 8 | 6
  All sides get 3 times as long. How many times the area? | 9 | 3 | 27 | 6
  All edges get 2 times as long. How many times the volume? | 8 | 2 | 4 | 6
  All edges get 3 times as long. How many times the volume? | 27 | 9 | 3 | 6
  All sides get 10 times as long. How many times the area? | 100 | 10 | 1,000 | 20
  The area gets 16 times as big. How many times as long are the sides? | 4 | 16 | 8 | 2
  The volume gets 8 times as big. How many times as long are the edges? | 2 | 8 | 4 | 3
  A photo of 4 cm by 6 cm grows to 8 cm wide. How high is it? | 12 cm | 10 cm | 24 cm | 8 cm
pythagoras
  A right-angled triangle has short sides of 3 and 4 cm. And the longest? | 5 cm | 7 cm | 12 cm | 25 cm
  A right-angled triangle has short sides of 6 and 8 cm. And the longest? | 10 cm | 14 cm | 48 cm | 100 cm
  A right-angled triangle has short sides of 5 and 12 cm. And the longest? | 13 cm | 17 cm | 60 cm | 169 cm
  A right-angled triangle has short sides of 8 and 15 cm. And the longest? | 17 cm | 23 cm | 120 cm | 289 cm
  The hypotenuse is 5 cm, one side 3 cm. How long is the third? | 4 cm | 2 cm | 8 cm | 16 cm
  The hypotenuse is 13 cm, one side 5 cm. How long is the third? | 12 cm | 8 cm | 18 cm | 144 cm
  What is the longest side of a right-angled triangle called? | hypotenuse | diameter | diagonal | radius
  Which sides make a right-angled triangle? | 3, 4, 5 | 2, 3, 4 | 4, 5, 6 | 5, 6, 7
circle-theorems
  How big is the angle in a semicircle? | 90° | 180° | 60° | 45°
  The angle at the circumference is 40°. How big is it at the centre? | 80° | 20° | 40° | 140°
  The angle at the centre is 100°. How big is it at the circumference? | 50° | 200° | 100° | 80°
  What do opposite angles of a cyclic quadrilateral add up to? | 180° | 360° | 90° | 270°
  An angle of a cyclic quadrilateral is 70°. And the opposite one? | 110° | 70° | 20° | 290°
  An angle of a cyclic quadrilateral is 95°. And the opposite one? | 85° | 95° | 5° | 265°
  Which angle do a tangent and its radius make? | 90° | 180° | 45° | 60°
  Two angles stand in the same segment. One is 35°. And the other? | 35° | 70° | 55° | 145°
prism-volume
  A prism has an end of 10 cm² and is 5 cm long. What is its volume? | 50 cm³ | 15 cm³ | 500 cm³ | 25 cm³
  A prism has an end of 20 cm² and is 4 cm long. What is its volume? | 80 cm³ | 24 cm³ | 160 cm³ | 5 cm³
  A prism has an end of 12 cm² and is 3 cm long. What is its volume? | 36 cm³ | 15 cm³ | 72 cm³ | 4 cm³
  A cylinder has an end of 30 cm² and is 10 cm high. Its volume? | 300 cm³ | 40 cm³ | 3,000 cm³ | 150 cm³
  A prism of 60 cm³ has an end of 12 cm². How long is it? | 5 cm | 48 cm | 72 cm | 720 cm
  A prism of 90 cm³ is 9 cm long. How big is its end? | 10 cm² | 81 cm² | 99 cm² | 810 cm²
  A box is 2 cm by 3 cm by 4 cm. What is its volume? | 24 cm³ | 9 cm³ | 52 cm³ | 14 cm³
  What are the ends of a triangular prism? | triangles | squares | circles | rectangles
compound-percentage-change
  100 grows by 10%, twice. What is it now? | 121 | 120 | 110 | 200
  100 falls by 10%, twice. What is it now? | 81 | 80 | 90 | 79
  200 grows by 50%, twice. What is it now? | 450 | 400 | 300 | 500
  100 grows by 10%, then falls by 10%. What is it now? | 99 | 100 | 101 | 90
  80 grows by 25%, twice. What is it now? | 125 | 120 | 130 | 100
  What do you multiply by to add 5%? | 1.05 | 0.05 | 5 | 1.5
  What do you multiply by to take off 20%? | 0.8 | 0.2 | 1.2 | 20
  What do you multiply by to add 3%, twice? | 1.03² | 1.06 | 0.03² | 1.3²
chances
  A coin is thrown 100 times. How often should heads come? | about 50 times | 100 times | about 25 times | never
  A dice is thrown 60 times. How often should a 6 come? | about 10 times | about 6 times | about 30 times | 60 times
  The probability of rain is 0.3. And of no rain? | 0.7 | 0.3 | 1.3 | 0.5
  What is a thing with a probability of 0? | impossible | certain | likely | even
  What is a thing with a probability of 1? | certain | impossible | unlikely | even
  A bag has 3 red balls and 1 blue one. How likely is blue? | 1/4 | 1/3 | 3/4 | 1/2
  A bag has 2 red balls and 8 green ones. How likely is red? | 1/5 | 1/4 | 4/5 | 1/2
  Which probability is the greatest? | 0.9 | 0.09 | 0.5 | 0.19
combined-events
  Two coins are thrown. How likely are two heads? | 1/4 | 1/2 | 1/3 | 3/4
  Two coins are thrown. How likely is at least one head? | 3/4 | 1/2 | 1/4 | 2/3
  Two dice are thrown. How likely are two sixes? | 1/36 | 1/12 | 1/6 | 1/3
  Three coins are thrown. How likely are three heads? | 1/8 | 1/3 | 1/6 | 3/8
  A coin and a dice are thrown. How likely are heads and a 6? | 1/12 | 1/8 | 1/3 | 2/3
  A has a chance of 0.5, B one of 0.2. How likely are both? | 0.1 | 0.7 | 0.3 | 0.25
  A dart hits with a chance of 0.4. How likely are two hits? | 0.16 | 0.8 | 0.2 | 0.4
  A dart hits with a chance of 0.9. How likely are two misses? | 0.01 | 0.1 | 0.2 | 0.81
pie-charts
  How many degrees does a whole pie chart have? | 360° | 100° | 180° | 90°
  Half of a class walks. Which angle is that in a pie chart? | 180° | 50° | 90° | 360°
  A quarter of a class has cats. Which angle is that in a pie chart? | 90° | 25° | 45° | 180°
  1 of 10 children cycles. Which angle is that in a pie chart? | 36° | 10° | 90° | 18°
  A slice has 120°. How much of the pie chart is it? | a third | a quarter | a half | a sixth
  A slice has 60°. How much of the pie chart is it? | a sixth | a third | a quarter | a half
  40 people were asked. How many does a slice of 90° show? | 10 | 90 | 4 | 20
  20 people were asked. How many does a slice of 180° show? | 10 | 18 | 5 | 20
food-chains
  What does a food chain begin with? | a plant | a fox | a human | a worm
  Grass → rabbit → fox. What does the fox eat? | the rabbit | the grass | other foxes | nothing
  Grass → rabbit → fox. Which is the producer? | the grass | the rabbit | the fox | none of them
  Leaf → snail → bird → cat. Which one is hunted by nobody? | the cat | the bird | the leaf | the snail
  What do we call an animal that is hunted? | prey | predator | producer | plant
  What do we call an animal that hunts others? | predator | prey | producer | herbivore
  What does the arrow in a food chain mean? | is eaten by | eats | is bigger than | lives near
  Seaweed → snail → crab. The snails die out. Who goes hungry? | the crab | the seaweed | nobody | the snails
series-and-parallel
  Lamps are in series. One breaks. What do the others do? | They go out | They shine more | Nothing | They blink
  Lamps are in parallel. One breaks. What do the others do? | They stay on | They go out | They blink | They fade
  You add a lamp in series. What do the lamps do? | They get dimmer | They shine more | They go out | Nothing
  Where is the current the same everywhere? | in series | in parallel | in both | in neither
  Where does the current divide between branches? | in parallel | in series | in both | in neither
  How are the lamps of a house connected? | in parallel | in series | in pairs | not at all
  2 equal lamps are in series on 6 V. How much does each get? | 3 V | 6 V | 12 V | 2 V
  2 equal lamps are in parallel on 6 V. How much does each get? | 6 V | 3 V | 12 V | 2 V
history-long-ago-and-today
  What gave people light 200 years ago? | candles | light bulbs | phones | televisions
  How did people travel 200 years ago? | by horse | by car | by plane | by scooter
  Which is a thing of today? | a phone | a quill | a carriage | a washtub
  Which is a thing of long ago? | a quill | a tablet | a laptop | a robot
  Who can tell you most about 50 years ago? | Grandma | a baby | a classmate | a puppy
  What did people travel in before there were cars? | a carriage | a van | a taxi | a lorry
  What kept food cool before there were fridges? | a cellar | a microwave | a freezer | a toaster
  How did news travel far 200 years ago? | by letter | by text | by email | by phone
history-sources
  What is a diary from 1940? | a primary source | a later source | a legend | a forecast
  Which is a primary source on the Romans? | a Roman coin | a new film | a school book | a website
  Who saw a thing happen? | an eyewitness | a novelist | a historian | an editor
  What should you ask of every source? | Who made it? | Is it long? | Is it pretty? | Is it heavy?
  A source tells one side only. What is it? | biased | fair | ancient | secret
  Which shows best how a street looked in 1900? | a photo of 1900 | a new painting | a poem | a new map
  Two sources disagree. What helps? | a third source | the longer one | the prettier one | a guess
  Which was made long after the time it tells of? | a school book | a diary | a letter | a photo
geography-time-zones
  A city is 3 hours ahead. Here it is 12 noon. And there? | 3 pm | 9 am | 12:03 pm | 3 am
  A city is 5 hours behind. Here it is 5 pm. And there? | 12 noon | 10 pm | 5:05 pm | 5 am
  A city is 8 hours ahead. Here it is 8 pm. And there? | 4 am | 12 noon | 4 pm | 8 am
  Here it is 6 am, there 8 am. How far ahead is it there? | 2 hours | 14 hours | 6 hours | 8 hours
  Why are there time zones? | The Earth turns | The sun turns | Clocks are slow | Planes are fast
  Where does the line of 0° longitude run? | Greenwich | New York | Tokyo | Sydney
  How many hours does the Earth need to turn once? | 24 | 12 | 365 | 60
  How far does the Earth turn in an hour? | 15° | 24° | 360° | 1°
geography-climate-change
  Which gas from cars and power stations warms the Earth? | carbon dioxide | oxygen | nitrogen | helium
  Which slows climate change? | wind power | sea walls | more coal | sun hats
  Which only helps to live with climate change? | sea walls | wind power | solar power | cycling
  Which way to travel gives off the least carbon dioxide? | cycling | driving | flying | a motorbike
  Which fuel gives off the most carbon dioxide for its energy? | coal | natural gas | oil | hydrogen
  What do ice sheets do when it gets warmer? | They shrink | They grow | They harden | Nothing
  What does sea water do when it gets warmer? | It expands | It shrinks | It freezes | Nothing
  Which gas do growing trees store away? | carbon dioxide | helium | argon | ozone
geography-migration
  Which is a push factor? | war | good schools | new jobs | safe streets
  Which is a pull factor? | new jobs | war | drought | hunger
  Which would make people leave a place? | floods | good doctors | clean water | new jobs
  Which would make people come to a place? | good schools | bad harvests | dirty water | few jobs
  Who has had to flee from a war? | a refugee | a tourist | a commuter | an explorer
  Who travels to work and home again each day? | a commuter | a refugee | an emigrant | an explorer
  Who leaves a country to live in another? | an emigrant | a tourist | a commuter | a visitor
  What is it called when more and more people live in cities? | urbanisation | erosion | tourism | trade
verbal-shared-letter
  Which letter ends one word and begins the next? min ( ? ) all | t | d | b | k
  Which letter ends one word and begins the next? ca ( ? ) op | t | r | n | d
  Which letter ends one word and begins the next? be ( ? ) est | t | d | g | e
  Which letter ends one word and begins the next? do ( ? ) ate | g | t | n | e
  Which letter ends one word and begins the next? sta ( ? ) ed | r | y | g | n
  Which letter ends one word and begins the next? boo ( ? ) ey | k | t | m | n
  Which letter ends one word and begins the next? see ( ? ) oor | d | n | s | k
  Which letter ends one word and begins the next? win ( ? ) ar | e | d | k | s
numerical-share-puzzles
  Ann has 2 more than Bo. Together they have 10. How many does Ann have? | 6 | 4 | 8 | 5
  Sam has 4 more than Kim. Together they have 12. How many does Kim have? | 4 | 8 | 6 | 2
  Two numbers make 20. One is 6 more. What is the larger one? | 13 | 14 | 7 | 16
  Jo has twice as many as Al. Together they have 18. How many does Al have? | 6 | 9 | 12 | 3
  Lea has 3 times as many as Tim. Together they have 16. How many does Lea have? | 12 | 4 | 8 | 13
  Two share 15. One gets 5 more. How many does the other get? | 5 | 10 | 7 | 3
  Two sisters are 14 together. One is 2 years older. How old is she? | 8 | 6 | 7 | 12
  Share 30 in the ratio 1 : 2. What is the larger share? | 20 | 10 | 15 | 25
numerical-counting-ways
  You have 2 hats and 3 scarves. How many ways to wear one of each? | 6 | 5 | 3 | 8
  3 friends all shake hands once. How many handshakes are there? | 3 | 6 | 9 | 2
  4 friends all shake hands once. How many handshakes are there? | 6 | 12 | 4 | 8
  In how many ways can A and B stand in a row? | 2 | 1 | 4 | 3
  In how many ways can A, B and C stand in a row? | 6 | 3 | 9 | 4
  There are 4 drinks and 2 cakes. How many ways to take one of each? | 8 | 6 | 2 | 16
  2 doors lead in and 3 lead out. How many ways lead through? | 6 | 5 | 3 | 2
  How many numbers can you write with the cards 1, 2 and 3, all used? | 6 | 3 | 9 | 1
`;
