export default {
  tab: {
    Home: 'Home',
    Post: 'Post',
    Like: 'Like!',
    Talk: 'Talk',
    ReferFriend: 'Refer Friend',
    MyPage: 'My Page',
    List: 'List',
  },
};
