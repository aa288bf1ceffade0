using QvApiModels.Chat.Private;
using MessageType = QvApiModels.Chat.Private.SystemMessageSchema.MessageType;

namespace LocalServer.Guild;

/// <summary>What the server itself says in a guild's chat channel.</summary>
internal static class GuildNews
{
    public static void Joined(Call call, Lodge guild, long userId, long at) => Post(call, guild, MessageType.JoinChannel, userId, null, at);

    public static void Left(Call call, Lodge guild, long userId, bool wasKicked) =>
        Post(call, guild, MessageType.ExitChannel, userId, wasKicked ? "BAN" : "MYSELF", call.NowMs);

    public static void Jackpot(Call call, Lodge guild, long userId, int blockCount) =>
        Post(call, guild, MessageType.GUILD_ATTENDANCE_BLOCK_DESTROY, userId, blockCount, call.NowMs);

    private static void Post(Call call, Lodge guild, MessageType type, long userId, object? detail, long at)
    {
        var message = new SystemMessageSchema { Type = type, Parameters = [userId, guild.Id, detail] };
        foreach (Action<Call, string, SystemMessageSchema, long> listener in call.Realm.Routes.OnGuildNews) listener(call, guild.ChatChannelId, message, at);
    }
}
