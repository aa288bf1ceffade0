using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvMetaTable.Custom;

namespace LocalServer.Chat;

/// <summary>Saying something, and reading what was said. Lists begin with the newest message; ids sort like times.</summary>
internal sealed class MessageFeature : IFeature
{
    private const int MaxLength = 300;
    private const int Page = 50;

    public void Map(Routes routes)
    {
        routes.Map(ChatApi.Send, (call, request) => Say(call, RoomOf(call, request.ChannelId), request.MessageType, request.Message));
        routes.Map(ChatApi.SendToUser, Whisper);
        routes.Map(ChatApi.ListLatestMessage, ListLatest);
        routes.Map(ChatApi.ListMessage, ListOlder);
        routes.Map(ChatApi.ListTab, ListTabs);
    }

    private static Responses.ChatMessage Whisper(Call call, SendChatToUserRequest request)
    {
        long from = call.Player.Id, to = call.People.Get(request.UserId).UserId;
        string id = $"personal-{Math.Min(from, to)}-{Math.Max(from, to)}";
        ChatSeat? receiver = call.FindPlayer(to)?.State<ChatSeat>();
        Refusal.If(to == from || receiver?.BlackList.Exists(user => user.UserId == from) == true, QvErrorCode.ECC_NOT_CHANNEL_MEMBER);
        call.Player.State<ChatSeat>().Partners[id] = to;
        receiver?.Partners[id] = from;
        return Say(call, new ChatRoom(call, id), request.MessageType, request.Message);
    }

    private static Responses.ChatMessage Say(Call call, ChatRoom room, ChatMessageType type, string? text)
    {
        Refusal.Unless(type is ChatMessageType.TEXT or ChatMessageType.EMOJI, QvErrorCode.EC_INVALID_REQUEST, "Only the server speaks as the system.");
        Refusal.If(string.IsNullOrWhiteSpace(text) || text.Length > MaxLength || text.Any(char.IsControl), QvErrorCode.EC_INVALID_REQUEST, "A message is one line of text.");
        BanWordCustomRepository banned = call.Derived(tables => new BanWordCustomRepository(tables.BanWordRepository));
        return room.Say(call.Player.Id, type, banned.FindAllAndReplaceBanWord(text, '*'));
    }

    private static Responses.ListLatestMessageResponse ListLatest(Call call)
    {
        IReadOnlyList<Responses.ChatMessage> all = RoomOf(call, call.Query<string>("channelId")).Messages;
        string after = call.Query<string>("after");
        List<Responses.ChatMessage> page = [.. all.Reverse().TakeWhile(message => message.ChatMessageId != after).Take(Page)];
        bool done = page.Count == all.Count;
        return new Responses.ListLatestMessageResponse { Messages = page, Done = done, ConnectAfter = !done && all[^(page.Count + 1)].ChatMessageId == after };
    }

    private static Responses.ListMessageResponse ListOlder(Call call)
    {
        string before = call.Query<string>("before");
        int count = Math.Clamp(call.Query<int>("count"), 0, Page);
        List<Responses.ChatMessage> older =
            [.. RoomOf(call, call.Query<string>("channelId")).Messages.Reverse().Where(message => before == "" || string.CompareOrdinal(message.ChatMessageId, before) < 0)];
        return new Responses.ListMessageResponse { Messages = [.. older.Take(count)], Done = older.Count <= count };
    }

    private static Responses.ListTabResponse ListTabs(Call call)
    {
        ChatSeat seat = call.Player.State<ChatSeat>();
        string[] wanted = call.Query<string>("channelIds").Split(',', StringSplitOptions.RemoveEmptyEntries);
        int count = call.Query<int>("count");
        List<Responses.ListTabItem> Tab(ChannelType type, IEnumerable<string?> ids) =>
            [.. ids.OfType<string>().Where(id => wanted.Length == 0 || wanted.Contains(id)).Take(count).Select(id => Describe(call, seat, type, id))];
        return new Responses.ListTabResponse
        {
            Tab = new()
            {
                [ChannelType.ALL] = Tab(ChannelType.ALL, [seat.LocalChannel]),
                [ChannelType.GROUP] = Tab(ChannelType.GROUP, seat.Groups),
                [ChannelType.PERSONAL] = Tab(ChannelType.PERSONAL, seat.Partners.Keys),
            },
        };
    }

    private static Responses.ListTabItem Describe(Call call, ChatSeat seat, ChannelType type, string id) => new()
    {
        ChannelId = id,
        ChannelType = type,
        RecvUser = seat.Partners.TryGetValue(id, out long partner) ? new Responses.ListTabRecvUser { UserId = partner } : null,
        LastMessage = new ChatRoom(call, id).Messages is not [.., var last] ? null : new Responses.ListTabLastMessage
        {
            UserId = last.UserId,
            MessageId = last.ChatMessageId,
            MessageType = last.MessageType,
            Message = last.Message,
            MessageTime = last.CreatedAt,
        },
    };

    private static ChatRoom RoomOf(Call call, string? channelId)
    {
        Refusal.Unless(channelId != null && ChatRoom.IsOpenTo(call.Player, channelId), QvErrorCode.ECC_NOT_CHANNEL_MEMBER);
        var room = new ChatRoom(call, channelId);
        room.LearnLanguageOf(call.Player);
        return room;
    }
}
