/** For skills whose own questions need a picture or a tool; see `allInWords`. */
export const MATHS_IN_WORDS = `
count-objects
  🐞🐞🐞 How many are there? | 3 | 2 | 4 | 5
  🦆🦆🦆🦆🦆 How many are there? | 5 | 4 | 6 | 3
  🍎🍎 How many are there? | 2 | 1 | 3 | 4
  🐟🐟🐟🐟 How many are there? | 4 | 5 | 3 | 6
  ⭐⭐⭐⭐⭐⭐ How many are there? | 6 | 5 | 7 | 8
  🎈🎈🎈🎈🎈🎈🎈 How many are there? | 7 | 6 | 8 | 5
  🐌🐌🐌🐌🐌🐌🐌🐌 How many are there? | 8 | 7 | 9 | 6
  🍓🍓🍓🍓🍓🍓🍓🍓🍓 How many are there? | 9 | 8 | 10 | 7
compare-amounts
  Which is the most? | 🍎🍎🍎🍎 | 🍎🍎 | 🍎🍎🍎 | 🍎
  Which is the fewest? | 🐟🐟 | 🐟🐟🐟 | 🐟🐟🐟🐟 | 🐟🐟🐟🐟🐟
  Ali has 5 shells, Bo has 3 and Cy has 4. Who has the most? | Ali | Bo | Cy | nobody
  Mia has 2 hats, Leo has 6 and Zoe has 4. Who has the fewest? | Mia | Leo | Zoe | nobody
  Which number is the greatest? | 9 | 6 | 8 | 3
  Which number is the smallest? | 2 | 5 | 4 | 7
  Sam has 4 cars and Ivy has 3. How many more does Sam have? | 1 | 7 | 4 | 3
  There are 5 cups and 3 spoons. How many spoons are missing? | 2 | 3 | 5 | 8
prime-numbers
  Which of these is a prime number? | 13 | 15 | 9 | 21
  Which of these is a prime number? | 29 | 27 | 33 | 35
  Which of these is not a prime number? | 51 | 41 | 43 | 47
  Which is the only even prime number? | 2 | 4 | 1 | 0
  Which is the next prime number after 7? | 11 | 9 | 8 | 13
  How many factors does a prime number have? | 2 | 1 | 3 | 4
  Why is 1 not a prime number? | It has only one factor | It is odd | It is too small | It is even
  Which prime numbers multiply to 15? | 3 and 5 | 1 and 15 | 2 and 7 | 5 and 10
halves-and-quarters-of-shapes
  A pizza is cut into 2 equal pieces. What is each piece? | a half | a quarter | a whole | a third
  A cake is cut into 4 equal pieces. What is each piece? | a quarter | a half | a third | a whole
  How many halves make a whole? | 2 | 4 | 1 | 3
  How many quarters make a whole? | 4 | 2 | 3 | 8
  How many quarters make a half? | 2 | 1 | 4 | 3
  You eat one quarter of a pie. How much is left? | three quarters | one half | one quarter | nothing
  Two pieces are not the same size. Can they be halves? | no, never | yes, always | only in a circle | only in a square
  Which is the biggest piece of one cake? | a half | a quarter | a third | an eighth
name-fractions
  3 of 5 equal parts are red. What fraction is red? | 3/5 | 5/3 | 2/5 | 3/2
  1 of 8 equal parts is blue. What fraction is blue? | 1/8 | 8/1 | 7/8 | 1/7
  2 of 7 equal parts are green. What fraction is not green? | 5/7 | 2/7 | 2/5 | 7/5
  How many ninths make a whole? | 9 | 1 | 10 | 8
  A bar has 6 equal parts. You eat 5. What fraction is left? | 1/6 | 5/6 | 1/5 | 6/1
  What does the bottom number of a fraction tell you? | how many equal parts | how many are shaded | how big it is | how many are left
  How do you say 3/4? | three quarters | three fourteenths | four thirds | three and four
  Which fraction is a whole? | 4/4 | 1/4 | 4/1 | 3/4
balance-scales
  A bag and 3 marbles balance 8 marbles. How many are in the bag? | 5 | 11 | 3 | 8
  Two equal bags balance 12 beads. How many are in one? | 6 | 12 | 24 | 10
  A bag and 4 shells balance 10 shells. How many are in the bag? | 6 | 14 | 4 | 10
  Three equal bags balance 15 buttons. How many are in one? | 5 | 15 | 12 | 45
  Two equal bags and 1 bead balance 9 beads. How many are in one? | 4 | 8 | 5 | 10
  The scales are level. You take 2 off the left. What keeps them level? | take 2 off the right | add 2 on the right | take 4 off the right | do nothing
  One side goes down. What does that mean? | It is heavier | It is lighter | It is bigger | It is emptier
  A bag and 7 nuts balance 7 nuts. How many are in the bag? | 0 | 7 | 14 | 1
drawing-lines
  Where does y = 2x + 3 cross the y-axis? | at 3 | at 2 | at 0 | at 5
  What is the gradient of y = 4x − 1? | 4 | −1 | 1 | 3
  Which point is on y = x + 2? | (1, 3) | (3, 1) | (2, 2) | (0, 3)
  Which line is parallel to y = 3x + 1? | y = 3x − 5 | y = x + 1 | y = −3x | y = 2x + 3
  What does the line x = 4 look like? | straight up and down | flat | sloping up | sloping down
  Which line goes through (0, 0)? | y = 5x | y = x + 5 | y = 5 | x = 5
  Which line slopes down from left to right? | y = −2x + 1 | y = 2x − 1 | y = x − 3 | y = 3
  How many points do you need to draw a straight line? | 2 | 1 | 4 | 10
quadratic-graphs
  What shape is the graph of y = x²? | a U | a straight line | a circle | an S
  Where does y = x² − 9 cross the x-axis? | at −3 and 3 | at 9 | at −9 and 9 | at 3 only
  What is the turning point of y = x² + 4? | (0, 4) | (4, 0) | (0, −4) | (−4, 0)
  Where does y = x² − 5x + 6 cross the y-axis? | at 6 | at −5 | at 2 | at 5
  Which graph opens downwards? | y = −x² | y = x² | y = x² − 3 | y = 2x²
  What are the roots of (x − 1)(x − 4) = 0? | 1 and 4 | −1 and −4 | 5 | 4 and 5
  What is the line of symmetry of y = (x − 3)²? | x = 3 | x = −3 | y = 3 | x = 0
  How often does y = x² + 1 cross the x-axis? | never | once | twice | three times
flat-shapes
  How many sides does a triangle have? | 3 | 4 | 2 | 5
  Which shape has no corners? | a circle | a square | a triangle | a rectangle
  How many corners does a square have? | 4 | 3 | 5 | 2
  Which shape has four equal sides? | a square | a triangle | a circle | an oval
  What shape is a slice of pizza most like? | a triangle | a square | a circle | a rectangle
  What shape is a coin? | a circle | a square | a triangle | a star
  What shape is a door? | a rectangle | a circle | a triangle | a star
  Which shape can roll? | a circle | a square | a triangle | a rectangle
angles-on-a-line
  How many degrees are on a straight line? | 180° | 90° | 360° | 100°
  How many degrees are all round a point? | 360° | 180° | 90° | 400°
  Two angles on a line: one is 70°. What is the other? | 110° | 20° | 290° | 100°
  Two angles on a line: one is 125°. What is the other? | 55° | 65° | 235° | 45°
  Three equal angles lie on a line. How big is each? | 60° | 90° | 45° | 120°
  Four equal angles lie round a point. How big is each? | 90° | 45° | 60° | 180°
  Angles of 200° and 100° lie round a point. What is left? | 60° | 160° | 80° | 120°
  A right angle and 40° lie on a line. What is left? | 50° | 140° | 40° | 90°
angles-in-triangles
  What do the angles of a triangle add up to? | 180° | 360° | 90° | 270°
  Two angles of a triangle are 60° and 70°. What is the third? | 50° | 130° | 60° | 230°
  How big is each angle of an equilateral triangle? | 60° | 90° | 45° | 30°
  A right-angled triangle has an angle of 35°. What is the third? | 55° | 65° | 145° | 45°
  An isosceles triangle has 40° at the top. How big are the others? | 70° each | 40° each | 140° each | 50° each
  Two angles of a triangle are 90° and 45°. What is the third? | 45° | 55° | 90° | 135°
  Can a triangle have two right angles? | no, never | yes, always | only a big one | only a small one
  Two angles of a triangle are 20° and 30°. What is the third? | 130° | 50° | 310° | 120°
translating-shapes
  (2, 3) moves 4 right. Where does it land? | (6, 3) | (2, 7) | (−2, 3) | (6, 7)
  (5, 5) moves 2 down. Where does it land? | (5, 3) | (3, 5) | (5, 7) | (7, 5)
  (1, 4) moves 3 right and 1 up. Where does it land? | (4, 5) | (2, 7) | (4, 3) | (−2, 5)
  (7, 2) moves 5 left. Where does it land? | (2, 2) | (7, −3) | (12, 2) | (7, 7)
  (3, 3) lands on (3, 8). How did it move? | 5 up | 5 right | 5 down | 8 up
  (6, 1) lands on (4, 1). How did it move? | 2 left | 2 right | 2 down | 4 left
  What changes when a shape is translated? | its place | its size | its angles | its sides
  To undo “3 left, 2 up”, how must you move? | 3 right, 2 down | 3 left, 2 up | 2 right, 3 down | 3 right, 2 up
reflecting-shapes
  Reflect (3, 2) in the y-axis. Where is it now? | (−3, 2) | (3, −2) | (2, 3) | (−3, −2)
  Reflect (4, 1) in the x-axis. Where is it now? | (4, −1) | (−4, 1) | (1, 4) | (−4, −1)
  Reflect (−2, 5) in the y-axis. Where is it now? | (2, 5) | (−2, −5) | (5, −2) | (2, −5)
  Which point stays when you reflect in the x-axis? | (6, 0) | (0, 6) | (6, 6) | (1, 6)
  (1, 7) becomes (−1, 7). Which line is the mirror? | the y-axis | the x-axis | y = 7 | x = 1
  What does a mirror line do to the size of a shape? | nothing | doubles it | halves it | it depends
  A point is 3 squares from the mirror. How far is its image? | 3 squares | 6 squares | 0 squares | 9 squares
  Which letter looks the same in a mirror? | A | F | G | R
nets
  How many faces does a cube have? | 6 | 4 | 8 | 12
  What shapes are in the net of a cube? | 6 squares | 4 squares | 6 triangles | 8 squares
  A net has 2 circles and a rectangle. What does it make? | a cylinder | a cone | a sphere | a cube
  A net has 1 square and 4 triangles. What does it make? | a pyramid | a cube | a prism | a cone
  A net has 2 triangles and 3 rectangles. What does it make? | a prism | a pyramid | a cube | a cylinder
  How many faces of a cube touch one edge? | 2 | 3 | 4 | 1
  On a dice, opposite faces add up to 7. What is opposite 2? | 5 | 1 | 3 | 4
  Which solid has no flat net? | a sphere | a cube | a cone | a prism
sectors
  What fraction of a circle is a sector of 90°? | 1/4 | 1/2 | 1/3 | 1/9
  What fraction of a circle is a sector of 60°? | 1/6 | 1/4 | 1/3 | 1/60
  A circle has an area of 40 cm². What is a sector of 180°? | 20 cm² | 10 cm² | 80 cm² | 40 cm²
  A circle has an area of 36 cm². What is a sector of 90°? | 9 cm² | 18 cm² | 4 cm² | 12 cm²
  A circle is 30 cm round. How long is the arc of 120°? | 10 cm | 15 cm | 12 cm | 90 cm
  A sector is one fifth of a circle. What is its angle? | 72° | 50° | 75° | 36°
  What is the curved edge of a sector called? | an arc | a chord | a radius | a tangent
  A circle is 24 cm round. How long is the arc of 45°? | 3 cm | 6 cm | 4 cm | 8 cm
trigonometry-sides
  Which ratio is opposite ÷ hypotenuse? | sin | cos | tan | none of them
  Which ratio is adjacent ÷ hypotenuse? | cos | sin | tan | none of them
  Which ratio is opposite ÷ adjacent? | tan | sin | cos | none of them
  Which side is always the longest? | hypotenuse | opposite | adjacent | none of them
  sin 30° = 0.5, and the hypotenuse is 10 cm. How long is the opposite? | 5 cm | 20 cm | 10.5 cm | 15 cm
  cos 60° = 0.5, and the hypotenuse is 8 cm. How long is the adjacent? | 4 cm | 16 cm | 8.5 cm | 12 cm
  tan 45° = 1, and the adjacent is 7 cm. How long is the opposite? | 7 cm | 8 cm | 14 cm | 45 cm
  sin 30° = 0.5, and the opposite is 6 cm. How long is the hypotenuse? | 12 cm | 3 cm | 6.5 cm | 9 cm
sine-and-cosine-rules
  You know two angles and one side. Which rule helps? | the sine rule | the cosine rule | Pythagoras | none of them
  You know all three sides. Which rule gives an angle? | the cosine rule | the sine rule | Pythagoras | none of them
  Two sides and the angle between them: which rule gives the third side? | the cosine rule | the sine rule | tan | none of them
  What is the area of a triangle? | ½ab sin C | ab cos C | 2ab sin C | ½ab tan C
  a = 4, b = 5 and sin C = 0.5. What is the area? | 5 | 10 | 20 | 2.5
  For which angle C does the cosine rule become Pythagoras? | 90° | 60° | 45° | 180°
  Which side lies opposite the largest angle? | the longest | the shortest | the middle one | any
  Complete the rule: a² = b² + c² − … | 2bc cos A | bc sin A | 2ab cos C | 2bc sin A
clock-hours
  The long hand is on 12 and the short hand on 3. What time is it? | 3 o'clock | 12 o'clock | half past 3 | 9 o'clock
  The long hand is on 6. What does it say? | half past | o'clock | six o'clock | quarter past
  Where is the long hand at 5 o'clock? | on 12 | on 5 | on 6 | on 1
  It is 2 o'clock. What time is it one hour later? | 3 o'clock | 1 o'clock | 12 o'clock | 4 o'clock
  Which hand shows the hours? | the short one | the long one | both | neither
  It is 7 o'clock. What time was it one hour ago? | 6 o'clock | 8 o'clock | 7 o'clock | 5 o'clock
  Where is the long hand at half past 4? | on 6 | on 4 | on 12 | on 3
  What comes half an hour after 8 o'clock? | half past 8 | half past 7 | 9 o'clock | 7 o'clock
clock-minutes
  The long hand is on 3. What does it say? | quarter past | quarter to | half past | three o'clock
  The long hand is on 9. What does it say? | quarter to | quarter past | nine o'clock | half past
  How many minutes are in an hour? | 60 | 30 | 100 | 12
  How many minutes are in half an hour? | 30 | 15 | 50 | 60
  The long hand moves from 1 to 2. How many minutes is that? | 5 | 1 | 10 | 2
  Where is the long hand at 20 past 6? | on 4 | on 6 | on 20 | on 2
  It is quarter past 2. What time is it in 15 minutes? | half past 2 | quarter to 3 | quarter to 2 | 3 o'clock
  What is 10 minutes to 5 on a digital clock? | 4:50 | 5:10 | 5:50 | 4:10
ruler-lengths
  A pencil goes from 0 to 7 cm. How long is it? | 7 cm | 8 cm | 6 cm | 0 cm
  A straw goes from 2 cm to 9 cm. How long is it? | 7 cm | 9 cm | 11 cm | 2 cm
  Where on the ruler do you begin to measure? | at 0 | at 1 | at the end | at 10
  A ribbon is 12 cm, and a stick is 8 cm. How much longer is the ribbon? | 4 cm | 20 cm | 12 cm | 8 cm
  A leaf goes from 1 cm to 6 cm. How long is it? | 5 cm | 6 cm | 7 cm | 1 cm
  Which of these is about 1 cm wide? | your finger | a door | a plate | a book
  How many centimetres are in a metre? | 100 | 10 | 1,000 | 50
  You cut 3 cm off a string of 10 cm. How long is it now? | 7 cm | 13 cm | 3 cm | 10 cm
compound-area
  Two rectangles of 12 cm² and 8 cm² are joined. What is the area? | 20 cm² | 96 cm² | 4 cm² | 40 cm²
  A square of 4 cm² is cut out of 30 cm². What is left? | 26 cm² | 34 cm² | 120 cm² | 30 cm²
  A 5 by 4 room has a 2 by 1 corner missing. What is its area? | 18 | 20 | 22 | 16
  How do you find the area of an L-shape? | cut it into rectangles | add all its sides | measure its longest side | double its width
  A 3 by 3 square is joined to a 2 by 3 rectangle. What is the area? | 15 | 9 | 11 | 54
  A path of 14 m² lies in a garden of 50 m². How much is not path? | 36 m² | 64 m² | 46 m² | 35 m²
  Two 6 by 2 rectangles make a T. What is its area? | 24 | 12 | 16 | 144
  A wall of 20 m² has a window of 3 m². How much is there to paint? | 17 m² | 23 m² | 60 m² | 20 m²
counting-cubes
  A box is 3 cubes long, 2 wide and 2 high. How many cubes is that? | 12 | 7 | 6 | 10
  A layer has 6 cubes. There are 4 layers. How many cubes is that? | 24 | 10 | 12 | 20
  A cube is 2 cm long, wide and high. What is its volume? | 8 cm³ | 6 cm³ | 4 cm³ | 12 cm³
  A tower of 5 cubes stands on a layer of 9. How many is that? | 14 | 45 | 4 | 13
  A big cube is 3 by 3 by 3. How many small cubes is that? | 27 | 9 | 18 | 12
  24 cubes lie in 3 equal layers. How many are in one layer? | 8 | 21 | 6 | 72
  4 cubes are missing from a full box of 20. How many are there? | 16 | 24 | 80 | 5
  A wall is 5 cubes long, 1 wide and 4 high. How many cubes is that? | 20 | 10 | 9 | 25
bar-charts
  The bars show: cats 7, dogs 9, fish 4. What is most popular? | dogs | cats | fish | all the same
  The bars show: Mon 5, Tue 8, Wed 6. How many in all? | 19 | 18 | 8 | 14
  Red is 12 and blue is 7. How many more are red? | 5 | 19 | 12 | 7
  One square stands for 2 children. A bar has 5 squares. How many children? | 10 | 5 | 7 | 25
  The tallest bar shows … | the most | the fewest | the first | the total
  A bar ends half way between 10 and 20. What does it show? | 15 | 10 | 20 | 30
  Apples 6, pears 3, plums 9. Which is twice as many as pears? | apples | plums | pears | none of them
  Ann 4, Bob 11, Cat 8. Who has the least? | Ann | Bob | Cat | nobody
two-way-tables
  10 of 25 children walk. How many do not? | 15 | 25 | 35 | 10
  12 girls and 9 boys like art. How many like it in all? | 21 | 3 | 20 | 108
  Of 30 pupils, 18 are girls. 10 girls swim. How many girls do not? | 8 | 12 | 20 | 2
  A row says 7, ☐, total 16. What is missing? | 9 | 23 | 7 | 16
  A column says 14, 6, total ☐. What is missing? | 20 | 8 | 14 | 84
  Of 40 pets, 25 are dogs. The rest are cats. 5 cats are black. How many are not? | 10 | 15 | 20 | 35
  The total is 50, and the rows are 20 and ☐. What is missing? | 30 | 70 | 20 | 25
  In a two-way table, what do you find in the last corner? | the grand total | the smallest number | the title | nothing
line-graphs
  A plant is 4 cm on Monday and 9 cm on Friday. How much did it grow? | 5 cm | 13 cm | 9 cm | 4 cm
  The line goes up. What does that mean? | It gets more | It gets less | It stays the same | It stops
  The line is flat. What does that mean? | It stays the same | It gets more | It gets less | It is zero
  8 am: 6°, noon: 14°, 6 pm: 10°. When was it warmest? | noon | 8 am | 6 pm | midnight
  A bath has 80 litres at 7:00 and 20 at 7:10. How much ran out? | 60 litres | 100 litres | 20 litres | 80 litres
  Which part of a line shows the fastest change? | the steepest | the flattest | the first | the longest
  2 pm: 12°, 4 pm: 16°. What was it at 3 pm, probably? | 14° | 12° | 16° | 28°
  A cyclist stops for lunch. What does the line of the distance do? | It is flat | It goes up | It goes down | It ends
cumulative-frequency
  What does cumulative frequency tell you? | how many so far | how many in a class | the average | the largest value
  40 students: at which place is the median? | 20th | 40th | 10th | 4th
  80 students: at which place is the lower quartile? | 20th | 40th | 60th | 8th
  The quartiles are 12 and 30. What is the interquartile range? | 18 | 42 | 21 | 30
  The classes hold 5, 8 and 7. What is the second cumulative frequency? | 13 | 8 | 20 | 5
  Can a cumulative frequency curve go down? | no, never | yes, often | only at the end | only at the start
  60 students, and 45 have up to 70 marks. How many have more? | 15 | 45 | 105 | 10
  Which share of the data lies between the quartiles? | half | a quarter | three quarters | all
every-way-to-answer
  Which number is in the 3 times table? | 21 | 20 | 14 | 25
  What is the capital of France? | Paris | Tokyo | Cairo | Rome
  Which is a solid? | ice cube | milk | steam | juice
  What comes after the caterpillar? | chrysalis | egg | butterfly | spider
  What is double 6? | 12 | 8 | 3 | 18
  Which part of a plant takes in water? | the roots | the flower | the leaf | the fruit
  Which one is a square? | four equal sides, four right angles | three sides | no corners | five equal sides
  What is three quarters as a decimal? | 0.75 | 0.34 | 3.4 | 0.25
`;
