/**
 * English texts for the welcome screen and its carousel of five pages. From the second page on,
 * the heading comes in two parts that are worded to be read together, such as "Soon" and "you can
 * meet", so change neither alone. The \n marks set where a line ends. The entries of
 * YouCanMeetIdealExample are read in the order written here, so moving one moves it for the reader
 * too. '24HourMonitoring' needs its quotes because it starts with a digit.
 */
export default {
  StartQuorelLabel: 'Let’s start in 3 Easy Steps',
  StartQuorel: 'Let’s start quorel',
  RegistrationSection: 'New Registration',
  LoginSection: 'Login',
  TermsOfUse: 'Terms of use',
  PrivacyPolicy: 'Privacy Policy',
  Login: 'Click here to have an account',
  Male: 'For Male',
  Female: 'For Female',
  carousel: {
    first: {
      UseQuorelAndGetExtraMeets: 'Use quorel and Get Extra meets',
    },
    second: {
      SafeAndSecure: 'Safe and secure',
      Meets: 'meets',
      '24HourMonitoring': '24 hour monitoring',
      ReportedToThePolice: 'Reported\nto the police',
      HighestLevelOfSecurity: 'Highest level\nof security',
    },
    third: {
      Soon: 'Soon',
      YouCanMeet: 'you can meet',
      YouCanMeetSoonDescription: 'Within 24 hours after you register...\n97% of team matches!',
    },
    fourth: {
      Easily: 'Easily',
      YouCanMeet: 'you can meet',
      YouCanMeetEasilyDescription:
        "All you need to do is to choose\na place and date,\nand you'll get approached\nby an average of 3 people!",
    },
    fifth: {
      Ideal: 'Your ideal',
      YouCanMeet: 'you can meet',
      YouCanMeetIdealDescription: 'Find your favorite\nwith filtering function',
      YouCanMeetIdealExample: {
        HeightAndShape: 'Height and shape',
        PopularMembers: 'Popular members',
        NewUsers: 'New users',
        OnlineNow: 'Online now',
        PlacesYouWantToGoOnADate: 'Places you want to go on a date',
        DreamsForTheFuture: 'Dreams for the future, etc...',
      },
    },
  },
};
