/*
 * Holds the troubleshooting tree as data: a record from route names to the pages that
 * `TroubleshootingScreen` shows for them. The order of the questions exists only in the targets of
 * the answers. One path runs from ConnectionIssues to HandsetDialTone, with "Yes" to HandsetNoise,
 * and with "No" to RouterStatusLight. The helpers before the record build targets, options and the
 * two pages that occur twice, and run once when the module loads. Some targets have no entry here,
 * such as Contact, SubmitIssue, TroubleshootConnection and the help article, so they need screens
 * of their own.
 */
import { BroadbandRoutes } from '../routeNames';
import type { Block, Option, Page, Target } from './page';
import {
  FlashingLightIllustration,
  GreenLightIllustration,
  LightOffIllustration,
  OrangeLightIllustration,
  RedLightIllustration,
} from './lights';
import {
  EeroAppIllustration,
  EerosIllustration,
  EthernetCableIllustration,
  FibreSocketIllustration,
  FilteredCablesIllustration,
  FilteredSetupIllustration,
  MicrofilterIllustration,
  PackageIllustration,
  PowerIllustration,
  PrefilteredSetupIllustration,
  PrefilteredSocketIllustration,
  SocketCableIllustration,
  SocketCablesIllustration,
  StandardSocketIllustration,
  TelephoneSocketIllustration,
  TwoPortsIllustration,
} from './pictures';

/**
 * Builds the route form of a target. The `route` key it sets is what `follow` looks for to tell a
 * route from an article. Without a second argument `params` is present but undefined. In this file
 * only Contact is given params, a title and a description to show above the contact options. Any
 * string passes as a route, so the compiler doesn't notice a target without a page: when you add a
 * route that `TroubleshootingScreen` shows, add its entry to the record too.
 */
const to = (route: string, params?: { title: string; desc: string }): Target => ({ route, params });

/**
 * Two opposite answers end here: "No" to the dial tone question and "Yes" to the question about
 * hissing, since a silent line and a noisy one both point to the line itself. The contact screen
 * shows the title as a heading and the description below it. Both options hold this one object, so
 * a change to the wording appears after either answer. It has to be declared before the record,
 * which reads it while the module loads.
 */
const FAULTY_LINE = to(BroadbandRoutes.Contact, {
  title: 'You may have a problem with your phone line',
  desc: 'Please get in touch with our team so we can investigate further.',
});

/**
 * Asks for the type of socket and sends the two answers to the given targets. Both parameters have
 * the same type, so swapping them compiles and sends customers to the wrong advice. For connection
 * issues, full fibre goes to Contact with its own text and the telephone socket goes on to
 * HandsetDialTone. For router setup, full fibre opens a help article and the telephone socket
 * opens the guide at MainTelephoneSocket. The fibre answer thus leaves the questions both times,
 * while the telephone answer stays within this record.
 */
const whichSocket = (fibre: Target, telephone: Target): Page => ({
  blocks: [
    { heading: 'Which type of socket do you have?' },
    {
      as: 'tiles',
      options: [
        { label: 'Full fibre socket', picture: FibreSocketIllustration, to: fibre },
        { label: 'Main telephone socket', picture: TelephoneSocketIllustration, to: telephone },
      ],
    },
    {
      hint: 'You should be able to find your socket on a wall towards the front of your property and it might have a BT/OpenReach logo on it',
    },
  ],
});

/**
 * The same advice serves two routes that differ in what follows a "No". NoConnection passes
 * 'contact' and shows the contact options in place. NoConnectionLink passes a target, so a "Next"
 * button leads to RouterBroadbandLight. RouterStatusLight relies on this: a red light goes to
 * NoConnectionLink for further questions, while green, orange and off go to NoConnection. The name
 * of the parameter becomes the key of the last block, and `OneBlock` recognises the block by that
 * key, so renaming it means writing the key out.
 */
const restartRouter = (feedback: 'contact' | Target): Page => ({
  blocks: [
    { heading: 'Try these steps to fix your connection problem:' },
    {
      leadIn: 'Restart your router:',
      text: 'Turn off your router using the power button at the back and leave it for 10 seconds before turning it on again.',
    },
    {
      text: 'A sequence of lights will come on and it may take a minute or two for your router to fully wake up again.',
    },
    { feedback },
  ],
});

/**
 * Shortens an option that leads to a route without params. Options with another kind of target,
 * such as FAULTY_LINE, are written out as objects. `more` is spread last, so a label or target in
 * it would win; here it adds a picture or a test ID. The label doubles as the React key, so it
 * must be unique within its block, but targets may repeat: two answers of EthernetCableConnection
 * both lead to TelephoneSocket. Whether a picture or test ID has an effect depends on the `as` of
 * the block.
 */
const option = (label: string, route: string, more?: Partial<Option>): Option => ({
  label,
  to: to(route),
  ...more,
});

/**
 * Where a "No" leads at the end of both the StandardSocket and the PrefilteredSocket guide. It is
 * a whole target and not a route name, because a feedback block takes a target. The page it opens
 * asks about eero devices: "Yes" goes on to EerosSetup and "No" to the Wi-Fi tips of
 * TroubleshootConnection. The answer "My connection worked" of EthernetCableConnection reaches the
 * same page through `option`, which builds its own target, so changing this constant doesn't
 * redirect that answer.
 */
const eeros = to(BroadbandRoutes.EerosDevices);
/**
 * Appears on the second page of two guides, which is step 2 of 3 for a standard socket and step 2
 * of 2 for a pre-filtered one. A new wording has to make sense beside both sets of instructions.
 * The guide in `mainSocketSteps` doesn't use it.
 */
const NO_HANDSET =
  'If you don’t have a handset, you don’t need to plug anything in to the port labelled ‘phone’.';

/**
 * Each inner array is one page, and its place gives the step number. MainTelephoneSocket marks the
 * first as an introduction, so these eight pages show as an unnumbered one and steps 1 to 7. The
 * introduction sends customers who have set up their router to step 7, which is the page at index
 * 7, about eero devices. Adding or removing a page before it means changing that text. The
 * feedback question belongs on the last page, where `Stepper` shows no button, and it offers
 * contact because the guide has no page after it.
 */
const mainSocketSteps: Block[][] = [
  [
    {
      text: "If you've already set up your router, you can skip straight to step 7 and get your eero devices connected (if you have them). Otherwise, follow all the steps below to set up your router first.",
    },
    { text: "Here's what you'll need from your package to get your router connected:" },
    { picture: PackageIllustration },
    { bullets: ['DSL cable (grey)', 'Power supply and adapter', 'Microfilter'] },
  ],
  [
    {
      text: "First, find your master socket. It should look like one of the images below, and might have a BT or Openreach logo on it. It's usually in your hallway or near your front door.",
    },
    { text: 'Standard master socket (one port on the front):' },
    { picture: StandardSocketIllustration },
    { text: 'Pre-filtered master socket (two ports on the front):' },
    { picture: PrefilteredSocketIllustration },
  ],
  [
    {
      text: "If you have a standard master socket, unplug anything that's already plugged into it, and insert the microfilter.",
    },
    { picture: MicrofilterIllustration },
    { text: "If you have a pre-filtered master socket with two ports, you won't need a microfilter." },
  ],
  [
    { text: 'Connect one end of your grey DSL cable to your master socket.' },
    {
      text: "If you have a standard master socket, connect the cable into the microfilter port labelled 'DSL'. You can connect your telephone cable into the port labelled 'phone'.",
    },
    { picture: FilteredCablesIllustration },
    {
      text: 'If you have a pre-filtered master socket, connect the cable into the smaller port on your master socket. You can connect your telephone cable into the larger port.',
    },
    { picture: SocketCablesIllustration },
  ],
  [
    {
      text: "Connect the other end of your DSL cable into the grey port labelled 'DSL' on the back of your router.",
    },
  ],
  [
    { text: 'Connect your power supply to the router and plug it into the wall using the power adapter.' },
    { picture: PowerIllustration },
  ],
  [
    {
      text: 'Push the black on/off button on the back of the router to switch it on, and wait a minute or two for the flashing lights to stabilise.',
    },
  ],
  [
    {
      text: 'To set up your eero devices with your new router, simply download the eero app and follow the instructions.',
    },
    { picture: EeroAppIllustration },
    { text: "A few useful tips while you're setting up", isBold: true },
    { text: "The app will talk about your 'modem' - this your new QV router." },
    {
      bullets: [
        "You can use any of your new eero devices as your 'Gateway eero device'.",
        "Your eero devices all have an LED status light, which might change color while you're setting up. You can see what the different colours mean on the eero website.",
      ],
    },
    { feedback: 'contact' },
  ],
];

/** The troubleshooting pages by route. Answers lead from one page to another. */
export const pages: Readonly<Record<string, Page>> = {
  [BroadbandRoutes.BroadbandActivated]: {
    blocks: [
      { heading: 'What’s the issue you’re experiencing?' },
      {
        as: 'rows',
        options: [
          option("My equipment hasn't arrived", BroadbandRoutes.NoEquipment),
          option('Problems setting up my router and/or Amazon eeros', BroadbandRoutes.RouterSetupProblems),
          option("I'm having connection issues", BroadbandRoutes.ConnectionIssues),
          option("My device(s) won't connect to my broadband", BroadbandRoutes.NoConnection),
          option('Something else', BroadbandRoutes.SubmitIssue, { testID: 'TEST_SOMETHING_ELSE_BTN' }),
        ],
      },
    ],
  },
  [BroadbandRoutes.BroadbandUnactivated]: {
    blocks: [
      { heading: 'Your broadband service might not be live just yet ...' },
      {
        text: "We'll send you a text message when your service is live. Your broadband can go live anytime up until midnight on your go-live date. If you're still experiencing issues the next day, please get in touch.",
      },
    ],
  },
  [BroadbandRoutes.Router]: { blocks: [{ text: 'Amazon Eeros support test' }] },
  [BroadbandRoutes.NoEquipment]: {
    blocks: [
      { heading: 'Your equipment should be on its way' },
      {
        text: "Your equipment should arrive a couple of days before your go live date. However, it's possible that it'll arrive on the day you're due to go live with us. If you still haven't received your equipment by the following day, please contact us.",
      },
      {
        text: 'If you ordered Halvenet your Amazon eeros will be delivered separately to your VA Da-Ra Diz and may arrive sooner.',
      },
      { feedback: 'contact' },
    ],
  },
  [BroadbandRoutes.ConnectionIssues]: whichSocket(
    to(BroadbandRoutes.Contact, {
      title: 'Contact us',
      desc: 'If you’re having an issue with your Full Fibre broadband, please get in touch and we can help solve the problem.',
    }),
    to(BroadbandRoutes.HandsetDialTone),
  ),
  [BroadbandRoutes.NoConnection]: restartRouter('contact'),
  [BroadbandRoutes.NoConnectionLink]: restartRouter(to(BroadbandRoutes.RouterBroadbandLight)),
  [BroadbandRoutes.RouterSetupProblems]: whichSocket(
    {
      articleId: 'gCeZv5c7f1paobbVAx9WS',
      articleTitle: 'how-do-i-set-up-my-premium-router-with-eero-devices',
    },
    to(BroadbandRoutes.MainTelephoneSocket),
  ),
  [BroadbandRoutes.MainTelephoneSocket]: {
    blocks: [],
    steps: {
      title: 'How do I set up my value router with eero devices?',
      hasIntroduction: true,
      pages: mainSocketSteps,
    },
  },
  [BroadbandRoutes.HandsetDialTone]: {
    blocks: [
      { heading: 'Pick up your phone handset or press the call button. Can you hear a dial tone?' },
      {
        as: 'buttons',
        options: [
          option('Yes', BroadbandRoutes.HandsetNoise),
          { label: 'No', to: FAULTY_LINE },
          option("I don't know/don't have a handset", BroadbandRoutes.RouterStatusLight),
        ],
      },
    ],
  },
  [BroadbandRoutes.HandsetNoise]: {
    blocks: [
      { heading: 'Can you hear any hissing or cracking on your phone line?' },
      {
        as: 'buttons',
        options: [{ label: 'Yes', to: FAULTY_LINE }, option('No', BroadbandRoutes.RouterStatusLight)],
      },
    ],
  },
  [BroadbandRoutes.RouterStatusLight]: {
    blocks: [
      { heading: 'What colour is the ‘Status’ light on your router?' },
      {
        as: 'lights',
        options: [
          option("It's green", BroadbandRoutes.NoConnection, { picture: GreenLightIllustration }),
          option("It's orange", BroadbandRoutes.NoConnection, { picture: OrangeLightIllustration }),
          option("It's red", BroadbandRoutes.NoConnectionLink, { picture: RedLightIllustration }),
          option("It's off", BroadbandRoutes.NoConnection, { picture: LightOffIllustration }),
        ],
      },
    ],
  },
  [BroadbandRoutes.RouterBroadbandLight]: {
    blocks: [
      { heading: 'What‘s the ‘Broadband’ light on your router doing?' },
      {
        as: 'lights',
        options: [
          option("It's solid green", BroadbandRoutes.RouterInternetLight, {
            picture: GreenLightIllustration,
          }),
          option("It's green and flashing", BroadbandRoutes.TelephoneSocket, {
            picture: FlashingLightIllustration,
          }),
          option("It's off", BroadbandRoutes.TelephoneSocket, { picture: LightOffIllustration }),
        ],
      },
    ],
  },
  [BroadbandRoutes.RouterInternetLight]: {
    blocks: [
      { heading: 'What colour is the ’Internet’ light on your router?' },
      {
        as: 'lights',
        options: [
          option("It's green", BroadbandRoutes.EthernetCableConnection, { picture: GreenLightIllustration }),
          option("It's red", BroadbandRoutes.FactoryReset, { picture: RedLightIllustration }),
        ],
      },
    ],
  },
  [BroadbandRoutes.FactoryReset]: {
    blocks: [
      { heading: 'Try these steps to fix your connection problem:' },
      {
        leadIn: 'Perform a factory reset.',
        text: 'Push a paper clip (or similar item) into the reset button on the back of the router and hold it for 10 seconds. A sequence of lights will come on and it may take a minute or two for your router to fully wake up again.',
      },
      {
        notice:
          "Please note, this will wipe any settings you have already configured. For example, if you changed your password or renamed your Wi-Fi you'll need to do this again.",
      },
      { feedback: 'contact' },
    ],
  },
  [BroadbandRoutes.EthernetCableConnection]: {
    blocks: [
      { heading: 'Try connecting an ethernet cable' },
      {
        text: 'If you have a device with an ethernet port or adaptor (e.g. a laptop), connect it to the yellow port in your router with an ethernet cable and try again.',
      },
      { picture: EthernetCableIllustration, note: 'Ethernet cable' },
      { heading: 'What happened?' },
      {
        as: 'rows',
        options: [
          option('My connection worked', BroadbandRoutes.EerosDevices),
          option('I still had connection issues', BroadbandRoutes.TelephoneSocket),
          option("I don't have/can't connect an ethernet cable", BroadbandRoutes.TelephoneSocket),
        ],
      },
    ],
  },
  [BroadbandRoutes.TelephoneSocket]: {
    blocks: [
      { heading: 'Do you have a standard or pre-filtered telephone socket?' },
      {
        text: 'A standard master socket will have one port on the front, while a pre-filtered socket will have two.',
      },
      {
        as: 'tiles',
        options: [
          option('Standard socket', BroadbandRoutes.StandardSocket, { picture: TelephoneSocketIllustration }),
          option('Pre-filtered socket', BroadbandRoutes.PrefilteredSocket, { picture: TwoPortsIllustration }),
        ],
      },
    ],
  },
  [BroadbandRoutes.StandardSocket]: {
    blocks: [],
    steps: {
      title: 'Check your router is set up correctly',
      pages: [
        [
          {
            text: 'For each standard master socket with a device connected to it, you need a microfilter. This prevents the broadband connection from interfering with the phone signals.',
          },
          { text: 'Unplug anything that’s already plugged into your socket, then insert the microfilter.' },
          { picture: MicrofilterIllustration },
        ],
        [
          {
            text: 'Connect the grey DSL cable into the microfilter port labelled ‘DSL’, and your telephone cable into the port labelled ‘phone’.',
          },
          { text: NO_HANDSET },
          { picture: FilteredCablesIllustration },
        ],
        [
          {
            text: 'Connect the other end of your DSL cable into the grey port labelled ‘DSL’ on the back of your router. Your setup should now match the image below.',
          },
          { picture: FilteredSetupIllustration },
          { feedback: eeros },
        ],
      ],
    },
  },
  [BroadbandRoutes.PrefilteredSocket]: {
    blocks: [],
    steps: {
      title: 'Check your router is set up correctly',
      pages: [
        [
          {
            text: 'Connect your telephone cable into the larger of the two sockets on the pre-filtered master socket, and the DSL cable into the smaller socket.',
          },
          { picture: SocketCableIllustration, caption: 'DSL Cable', note: '(grey with grey ends)' },
        ],
        [
          {
            text: "Connect the other end of your DSL cable into the grey port labelled 'DSL', on the back of your router. Your setup should now match the image below.",
          },
          { text: NO_HANDSET },
          { picture: PrefilteredSetupIllustration },
          { feedback: eeros },
        ],
      ],
    },
  },
  [BroadbandRoutes.EerosDevices]: {
    blocks: [
      { heading: 'Do you have any eero devices?' },
      { picture: EerosIllustration, note: 'eero devices come with our Halvenet package' },
      {
        as: 'buttons',
        options: [
          option('Yes', BroadbandRoutes.EerosSetup),
          option('No', BroadbandRoutes.TroubleshootConnection),
        ],
      },
    ],
  },
  [BroadbandRoutes.EerosSetup]: {
    blocks: [
      { heading: 'Check your eeros are set up correctly' },
      {
        text: 'To set up your eero devices with your new router, simply download the eero app and follow the instructions.',
      },
      { picture: EeroAppIllustration },
      { text: 'Check your eero status lights', isBold: true },
      {
        text: 'Your eero devices all have an LED status light which might change colour while you’re setting up. You can see what the different colours mean on the eero website.',
      },
      { feedback: to(BroadbandRoutes.Contact) },
    ],
  },
};
