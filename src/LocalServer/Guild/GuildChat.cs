using LocalServer.Chat;
using MessageType = QvApiModels.Chat.Private.SystemMessageSchema.MessageType;

namespace LocalServer.Guild;

/// <summary>Keeps a guild's chat channel in step with its members, and tells their news there.</summary>
internal static class GuildChat
{
    /// <summary>Lets in those who were members before the guild was stored.</summary>
    public static void Open(Call call, Lodge guild)
    {
        ChatRoom room = RoomOf(call, guild);
        foreach (Lodge.Member member in guild.Members) room.Enter(member.UserId);
    }

    public static void Joined(Call call, Lodge guild, long userId, long at) => RoomOf(call, guild).Join(userId, at);

    public static void Left(Call call, Lodge guild, long userId, bool wasKicked)
    {
        RoomOf(call, guild).Announce(MessageType.ExitChannel, userId, wasKicked ? "BAN" : "MYSELF");
        RoomOf(call, guild).Leave(userId);
    }

    public static void Jackpot(Call call, Lodge guild, long userId, int blockCount) =>
        RoomOf(call, guild).Announce(MessageType.GUILD_ATTENDANCE_BLOCK_DESTROY, userId, blockCount);

    /// <summary>When each member last said something, in Unix milliseconds.</summary>
    public static Dictionary<long, long> LastWords(Call call, Lodge guild) =>
        RoomOf(call, guild).Messages.GroupBy(line => line.UserId).ToDictionary(lines => lines.Key, lines => lines.Max(line => line.CreatedAt));

    public static void Close(Call call, Lodge guild) => call.Remove<RoomState>(guild.ChatChannelId);

    private static ChatRoom RoomOf(Call call, Lodge guild) => new(call, guild.ChatChannelId);
}
