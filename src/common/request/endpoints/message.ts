/** Chat channels. */
export const messagePaths = {
  createChannel: "/message/channel/create",
  getChannels: "/message/channel/channel/list/complex",
  followChannel: "/message/channel/enter",
  topChannel: "/message/channel/channel/top",
  topChannelCancel: "/message/channel/channel/top",
  searchChannel: "/message/channel/channel/search",
  // The server really wants the double slash.
  getChannelRecord: "/message//channel/chat/record/listBySendTime",
  getChannelMember: "/message/channel/channel/member/list",
  alterChannelName: "/message/channel/channel/profile",
};
