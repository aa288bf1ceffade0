using LocalServer.Guild.MadeUp;
using LocalServer.Guild.Members;
using LocalServer.People;
using QvApiModels.ErrorCodes;

namespace LocalServer.Guild;

/// <summary>Finds guilds. A made-up one is stored only once a real player has to do with it; until then it must only be read.</summary>
internal static class Lodges
{
    public static Lodge? Find(Call call, long guildId) => call.Find<Lodge>(guildId) ?? (MadeUpGuilds.Has(guildId) ? MadeUpGuilds.Present(call, guildId) : null);

    public static Lodge Get(Call call, long guildId) => Find(call, guildId) ?? throw new Refusal(QvErrorCode.ECG_GUILD_NOT_FOUND);

    /// <summary>A guild that may be changed, with all that its made-up people have done by now.</summary>
    public static Lodge Open(Call call, long guildId)
    {
        Lodge? guild = call.Find<Lodge>(guildId);
        if (guild == null)
        {
            Refusal.Unless(MadeUpGuilds.Has(guildId), QvErrorCode.ECG_GUILD_NOT_FOUND);
            guild = call.World<Lodge>(guildId);
            MadeUpGuilds.Furnish(call, guild, guildId);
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

    /// <summary>
    /// An update may seat made-up people elsewhere, but a real player's mates stay. Who has come into two stored guilds by it leaves the one without real
    /// players, or else the larger one.
    /// </summary>
    private static void KeepTogether(Call call, Lodge guild)
    {
        foreach (long userId in guild.MadeUpMembers().Select(member => member.UserId).Where(userId => IdOfUser(call, userId) != guild.Id).ToList())
        {
            Lodge home = guild;
            if (call.Find<Lodge>(IdOfUser(call, userId)) is { } other && other.FindMember(userId) != null)
            {
                Lodge[] both = [.. new[] { guild, other }.OrderBy(each => each.Members.TrueForAll(member => Crowd.Has(member.UserId))).ThenBy(each => each.Members.Count)];
                Departure.Remove(call, both[1], userId, wasKicked: false);
                home = both[0];
            }

            call.World<GuildRegister>().GuildIdOfGuest[userId] = home.Id;
        }
    }

    /// <summary>Every guild, only to be read.</summary>
    public static List<Lodge> All(Call call)
    {
        List<Lodge> stored = [.. call.Every<Lodge>().Select(stored => stored.State)];
        foreach (Lodge guild in stored) KeepTogether(call, guild);
        return [.. stored.UnionBy(MadeUpGuilds.Present(call), guild => guild.Id).OrderBy(guild => guild.Id)];
    }
}
