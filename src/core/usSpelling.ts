/** How a group of words changes: the first match of the pattern gives way to the new letters. */
type Group = [pattern: RegExp, letters: string, words: string];

const GROUPS: Group[] = [
  [
    /our/,
    "or",
    `
    colour colours coloured colouring colourful colourless favour favours favoured favourite
    favourites favourable flavour flavours flavoured flavouring harbour harbours honour honours
    honoured honourable humour humours labour labours laboured neighbour neighbours neighbourhood
    neighbouring odour odours rumour rumours saviour splendour vapour vapours vigour behaviour
    behaviours behavioural armour armoury watercolour
    watercolours recolour parlour endeavour tumour glamour
    `,
  ],
  [
    /is(?=(e|ed|es|ing|ations?|ers?|able)$)/,
    "iz",
    `
    organise organised organising organisation realise realised realising recognise recognised
    recognising apologise apologised emphasise emphasised criticise criticised memorise memorised
    memorising summarise categorise specialise specialised minimise maximise stabilise sympathise
    organises organisations organiser organisers reorganise reorganised reorganising
    reorganisation realises recognises recognisable apologises apologising emphasises emphasising
    criticises criticising memorises summarises summarised summarising categorises categorised
    categorising categorisation specialises specialising specialisation specialisations minimises
    minimised minimising maximises maximised maximising stabilises stabilised stabilising
    stabilisation sympathises sympathising civilise civilised civilisation civilisations globalise
    globalised globalisation factorise factorises factorised factorising factorisation
    factorisations fertilise fertilised fertiliser fertilisers fertilisation neutralise neutralises neutralised neutralising neutralisation pressurise
    pressurised pressurising colonise colonised colonising colonisation decolonisation mechanise
    mechanised mechanisation scrutinise scrutinises scrutinised scrutinising industrialise
    industrialised industrialisation urbanise urbanised urbanisation optimise optimises optimised
    optimising optimisation ionise ionised ionising ionisation generalise generalised generalising
    generalisation standardise standardised standardising standardisation visualise visualised
    visualising visualisation rationalise rationalises rationalised rationalising
    `,
  ],
  [/ys/, "yz", "analyse analysed analysing paralyse catalyse catalysed catalysing"],
  [
    /re(?=s?$)/,
    "er",
    `
    centre centres metre metres litre litres theatre theatres sceptre spectre lustre kilometre
    kilometres centimetre centimetres millimetre millimetres millilitre millilitres fibre fibres calibre sombre
    `,
  ],
  [/ogue/, "og", "catalogue catalogues dialogue analogue"],
  [
    /ll/,
    "l",
    `
    travelling travelled traveller travellers labelled labelling modelling modelled cancelled
    cancelling levelled levelling quarrelled quarrelling marvellous woollen counsellor signalled fuelled marvelled spiralled
    `,
  ],
  [/ence/, "ense", "defence offence licence"],
  [/[oa]e/, "e", "oesophagus foetus paediatric"],
];

/** Words that follow no pattern, each before its American form. */
const SINGLE_WORDS = `
  centred centered, manoeuvre maneuver, jewellery jewelry, grey gray, greyish grayish, plough plow,
  ploughs plows, ploughed plowed, draught draft, draughts drafts, mould mold, moulds molds,
  moustache mustache,
  practise practice, practises practices, practised practiced, practising practicing, programme program,
  programmes programs, aeroplane airplane, aluminium aluminum, cheque check, kerb curb, tyre tire,
  tyres tires, pyjamas pajamas, sceptical skeptical, sceptic skeptic, sceptics skeptics,
  scepticism skepticism, storey story, storeys stories, plait braid,
  doughnut donut, doughnuts donuts, chequered checkered, spilt spilled, aeroplanes airplanes, sledge sled, sulphur sulfur, cosy cozy, cosiest coziest,
  smouldering smoldering, chilli chili, miaow meow, whizz whiz, artefact artifact, enquire inquire,
  enquiry inquiry, gramme gram, grammes grams, kilogramme kilogram, spelt spelled, learnt learned,
  dreamt dreamed, burnt burned, smelt smelled, pedalling pedaling, gonorrhoea gonorrhea, leapt leaped, maths math,
  yoghurt yogurt, yoghurts yogurts, omelette omelet, oestrogen estrogen, neurone neuron,
  neurones neurons, caesium cesium, judgement judgment, titre titer, titres titers,
  synchronise synchronize, sunburnt sunburned
`;

const wordsOf = (text: string) => text.trim().split(/\s+/);

/** British spelling → American spelling, in lower case. */
const US_SPELLINGS = new Map<string, string>([
  ...GROUPS.flatMap(([pattern, letters, words]) =>
    wordsOf(words).map((word): [string, string] => [word, word.replace(pattern, letters)]),
  ),
  ...SINGLE_WORDS.split(",").map((pair) => wordsOf(pair) as [string, string]),
]);

/** The text as it is spelled in the United States; capitals stay. */
export function toUsSpelling(text: unknown): string {
  return String(text).replace(/[A-Za-z]+/g, (word) => {
    const american = US_SPELLINGS.get(word.toLowerCase());
    if (!american) return word;
    if (word === word.toUpperCase()) return american.toUpperCase();
    const isCapital = word[0] !== word[0]?.toLowerCase();
    return isCapital ? american[0]?.toUpperCase() + american.slice(1) : american;
  });
}
