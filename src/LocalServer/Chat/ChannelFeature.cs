using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;

namespace LocalServer.Chat;

/// <summary>Which channels a player sits in, and the list of those whom they have blocked.</summary>
internal sealed class ChannelFeature : IFeature
{
    private const int MostBlocked = 50;

    public void Map(Routes routes)
    {
        routes.Map(ChatApi.GetLocalChannelCodes, _ => [.. Enum.GetValues<LocalChannelCode>()]);
        routes.Map(ChatApi.GetLocalChannels, ListLocal);
        routes.Map(ChatApi.JoinLocalChannel, Join);
        routes.Map(ChatApi.ExitLocalChannel, Exit);
        routes.Map(ChatApi.EnteredGroupList, ListEntered);
        routes.Map(ChatApi.Get, BlackList);
        routes.Map(ChatApi.Add, Block);
        routes.Map(ChatApi.Remove, Unblock);
    }

    private static List<Responses.LocalChannel> ListLocal(Call call)
    {
        LocalChannelCode code = call.Query<LocalChannelCode>("code");
        return [.. LocalChannel.All.Where(channel => channel.Code == code).Select(Describe)];
    }

    private static Responses.LocalChannel Join(Call call, JoinLocalChannelRequest request)
    {
        ChatSeat seat = call.Player.State<ChatSeat>();
        if (request.ChannelNumber == null) FollowLanguage(seat, request.Code);
        LocalChannel channel = (request.ChannelNumber == null ? LocalChannel.Find(seat.ChosenChannel) : null) ?? new LocalChannel(request.Code, (request.ChannelNumber ?? 0) + 1);
        Refusal.Unless(LocalChannel.All.Contains(channel), QvErrorCode.ECC_CHANNEL_NOT_FOUND);
        seat.LocalChannel = channel.Id;
        if (request.Manual) seat.ChosenChannel = channel.Id;
        return Describe(channel);
    }

    /// <summary>A channel chosen in the game's own language is left with that language. One in a foreign language was meant, and stays.</summary>
    private static void FollowLanguage(ChatSeat seat, LocalChannelCode language)
    {
        if (seat.Language != language && LocalChannel.Find(seat.ChosenChannel)?.Code == seat.Language) seat.ChosenChannel = null;
        seat.Language = language;
    }

    private static Responses.LocalChannel Exit(Call call)
    {
        ChatSeat seat = call.Player.State<ChatSeat>();
        LocalChannel channel = LocalChannel.Find(seat.LocalChannel) ?? throw new Refusal(QvErrorCode.ECC_NOT_CHANNEL_MEMBER);
        seat.LocalChannel = null;
        return Describe(channel);
    }

    private static Responses.EnteredGroupChannelsResponse ListEntered(Call call)
    {
        ChatSeat seat = call.Player.State<ChatSeat>();
        return new Responses.EnteredGroupChannelsResponse { LocalChannel = seat.LocalChannel, EnteredGroupChannels = seat.Groups };
    }

    private static Responses.BlackListResponse Block(Call call, Responses.BlackListUser request)
    {
        List<Responses.BlackListUser> blocked = call.Player.State<ChatSeat>().BlackList;
        Refusal.If(request.UserId == call.Player.Id || call.People.Find(request.UserId) == null, QvErrorCode.ECC_BLACK_LIST_USER_NOT_FOUND);
        Refusal.If(blocked.Exists(user => user.UserId == request.UserId), QvErrorCode.ECC_BLACK_LIST_ADD_DUPLICATED);
        Refusal.If(blocked.Count >= MostBlocked, QvErrorCode.ECC_BLACK_LIST_MAX_COUNT_LIMIT);
        blocked.Add(new Responses.BlackListUser { UserId = request.UserId, Level = call.People.Get(request.UserId).Level });
        return BlackList(call);
    }

    private static Responses.BlackListResponse Unblock(Call call)
    {
        long id = call.Query<long>("blackListUserId");
        Refusal.If(call.Player.State<ChatSeat>().BlackList.RemoveAll(user => user.UserId == id) == 0, QvErrorCode.ECC_BLACK_LIST_USER_NOT_FOUND);
        return BlackList(call);
    }

    private static Responses.BlackListResponse BlackList(Call call) => new() { BlackList = call.Player.State<ChatSeat>().BlackList };

    private static Responses.LocalChannel Describe(LocalChannel channel) => new()
    {
        LocalChannelCode = channel.Code,
        ChannelNumber = channel.Number - 1,
        ChannelId = channel.Id,
        Congestion = channel.Number == 1 ? Congestion.BUSY : Congestion.IDLE,
    };
}
