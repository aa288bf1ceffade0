using QvApiModels.Chat;
using QvApiModels.Chat.Enums;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of chat channels, messages and the block list.</summary>
public static class ChatApi
{
    public static readonly Endpoint<Nothing, Responses.BlackListResponse> Get =
        new("GET", "/chat/black-list");

    public static readonly Endpoint<Responses.BlackListUser, Responses.BlackListResponse> Add =
        new("POST", "/chat/black-list");

    public static readonly Endpoint<Nothing, Responses.BlackListResponse> Remove =
        new("DELETE", "/chat/black-list", "blackListUserId");

    public static readonly Endpoint<Nothing, Responses.ListTabResponse> ListTab =
        new("GET", "/chat/channel/tab", "channelIds", "count");

    public static readonly Endpoint<Nothing, Responses.EnteredGroupChannelsResponse> EnteredGroupList =
        new("GET", "/chat/channel/entered-group-list");

    public static readonly Endpoint<JoinLocalChannelRequest, Responses.LocalChannel> JoinLocalChannel =
        new("POST", "/chat/channel/local/join");

    public static readonly Endpoint<Nothing, Responses.LocalChannel> ExitLocalChannel =
        new("POST", "/chat/channel/local/exit");

    public static readonly Endpoint<Nothing, List<LocalChannelCode>> GetLocalChannelCodes =
        new("GET", "/chat/channel/local/codes");

    public static readonly Endpoint<Nothing, List<Responses.LocalChannel>> GetLocalChannels =
        new("GET", "/chat/channel/local/channels", "code");

    public static readonly Endpoint<SendChatRequest, Responses.ChatMessage> Send =
        new("POST", "/chat/send");

    public static readonly Endpoint<SendChatToUserRequest, Responses.ChatMessage> SendToUser =
        new("POST", "/chat/send-to-user");

    public static readonly Endpoint<Nothing, Responses.ListLatestMessageResponse> ListLatestMessage =
        new("GET", "/chat/latest-list", "channelId", "after");

    public static readonly Endpoint<Nothing, Responses.ListMessageResponse> ListMessage =
        new("GET", "/chat/list", "channelId", "before", "count");
}
