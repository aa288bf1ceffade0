using LocalServer.Guild.MadeUp;
using LocalServer.People;
using QvApiModels.ErrorCodes;

namespace LocalServer.Guild;

/// <summary>Finds guilds. A made-up one is stored only once a real player has to do with it; until then it must only be read.</summary>
internal static class Lodges
{
    public static Lodge? Find(Call call, long guildId) => call.Find<Lodge>(guildId) ?? MadeUpGuilds.Of(call).Find(guildId);

    public static Lodge Get(Call call, long guildId) => Find(call, guildId) ?? throw new Refusal(QvErrorCode.ECG_GUILD_NOT_FOUND);

    /// <summary>A guild that may be changed, with all that its made-up people have done by now.</summary>
    public static Lodge Open(Call call, long guildId)
    {
        Lodge? guild = call.Find<Lodge>(guildId);
        if (guild == null)
        {
            Refusal.Unless(MadeUpGuilds.Has(guildId), QvErrorCode.ECG_GUILD_NOT_FOUND);
            guild = call.World<Lodge>(guildId);
            MadeUpGuilds.Furnish(call.Tables, guild, guildId);
            GuildChat.Open(call, guild);
        }
        else KeepTogether(call, guild);

        Visitors.CatchUp(call, guild);
        return guild;
    }

    /// <summary>The guild of a real or made-up player, only to be read; null when they have none.</summary>
    public static Lodge? OfUser(Call call, long userId) => IdOfUser(call, userId) is > 0 and long id ? Find(call, id) : null;

    public static long IdOfUser(Call call, long userId)
    {
        if (!Crowd.Has(userId)) return call.Find<GuildSeat>(userId)?.GuildId ?? 0;
        return call.World<GuildRegister>().GuildIdOfGuest.TryGetValue(userId, out long guildId) ? guildId : MadeUpGuilds.Of(call).GuildIdOf(userId) ?? 0;
    }

    /// <summary>The guild of the calling player, who may just have been let in; null when they have none.</summary>
    public static Lodge? FindOwn(Call call)
    {
        GuildSeat seat = call.Player.State<GuildSeat>();
        foreach (long guildId in seat.AppliedTo.ToList()) Open(call, guildId);
        return seat.GuildId == 0 ? null : Open(call, seat.GuildId);
    }

    public static Lodge Own(Call call) => FindOwn(call) ?? throw new Refusal(QvErrorCode.ECG_NOT_HAS_GUILD);

    /// <summary>An update may seat made-up people elsewhere, but a real player's mates stay.</summary>
    private static void KeepTogether(Call call, Lodge guild)
    {
        foreach (Lodge.Member member in guild.MadeUpMembers())
            if (IdOfUser(call, member.UserId) != guild.Id) call.World<GuildRegister>().GuildIdOfGuest.TryAdd(member.UserId, guild.Id);
    }

    /// <summary>Every guild, only to be read.</summary>
    public static List<Lodge> All(Call call) =>
        [.. call.Every<Lodge>().Select(stored => stored.State).UnionBy(MadeUpGuilds.Of(call).All, guild => guild.Id).OrderBy(guild => guild.Id)];
}
