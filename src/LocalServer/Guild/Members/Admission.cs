/*
 * Takes players from application to membership and keeps both sides of each record in step: the
 * guild's Applications with the player's AppliedTo, and Members with the player's seat or the
 * register. DemandFree and AsDoorkeeper check the calling player, while Admit checks the newcomer
 * and the room before it changes anything.
 */
using LocalServer.People;
using QvApiModels.ErrorCodes;
using QvMetaTable.Defines;

namespace LocalServer.Guild.Members;

/// <summary>The one way into a guild, for real and made-up players.</summary>
internal static class Admission
{
    /// <summary>Refuses a calling player who is in a guild, or has only just left one.</summary>
    public static void DemandFree(Call call)
    {
        // FindOwn first opens the guilds applied to, which may let the player in at this very
        // moment, so the answer counts applications that have just come due.
        Refusal.If(Lodges.FindOwn(call) != null, QvErrorCode.ECG_ALREADY_HAS_GUILD);
        Refusal.If(call.NowMs < call.Player.State<GuildSeat>().MayJoinAt, QvErrorCode.ECG_JOIN_LIMIT_BY_WITHDRAW);
    }

    /// <summary>The calling player's guild, if they may decide who joins it.</summary>
    public static Lodge AsDoorkeeper(Call call)
    {
        Lodge guild = Lodges.Own(call);
        Refusal.Unless(GuildRules.RightsOf(call, guild).IsGuildApproveJoin, QvErrorCode.ECG_NO_PERMISSION);
        return guild;
    }

    public static bool HasRoom(Call call, Lodge guild) => guild.Members.Count < GuildRules.Of(call).MostMembers;

    public static void Apply(Call call, Lodge guild, long userId, long at)
    {
        // The time may lie in the past when visits are caught up on; Visitors counts its thinking
        // time from it.
        guild.Applications.Add(new Lodge.Request { Id = ++call.World<GuildRegister>().LastApplicationId, UserId = userId, SentAt = at });
        call.Find<GuildSeat>(userId)?.AppliedTo.Add(guild.Id);
    }

    public static void DropApplication(Call call, Lodge guild, long userId)
    {
        guild.Applications.RemoveAll(application => application.UserId == userId);
        call.Find<GuildSeat>(userId)?.AppliedTo.Remove(guild.Id);
    }

    public static void DropAllApplications(Player player)
    {
        // The copy is needed because DropApplication removes from AppliedTo, which would break a
        // loop over the list itself.
        foreach (long guildId in player.State<GuildSeat>().AppliedTo.ToList())
            DropApplication(player.Call, Lodges.Get(player.Call, guildId), player.Id);
    }

    public static Lodge.Member Admit(Call call, Lodge guild, long userId, long at)
    {
        Refusal.If(Lodges.IdOfUser(call, userId) != 0, QvErrorCode.ECG_ALREADY_HAS_GUILD);
        Refusal.Unless(HasRoom(call, guild), QvErrorCode.ECG_GUILD_IS_FULL);
        var member = new Lodge.Member { UserId = userId, JoinedAt = at };
        guild.Members.Add(member);
        guild.Invitations.RemoveAll(invitation => invitation.UserId == userId);
        DropApplication(call, guild, userId);
        // Lodges.IdOfUser reads made-up players from the register and real ones from their seat,
        // so Members alone wouldn't make anybody count as belonging here.
        if (Crowd.Has(userId)) call.World<GuildRegister>().GuildIdOfGuest[userId] = guild.Id;
        else Seat(call.FindPlayer(userId)!, guild);
        GuildChat.Joined(call, guild, userId, at);
        return member;
    }

    private static void Seat(Player player, Lodge guild)
    {
        DropAllApplications(player);
        GuildSeat seat = player.State<GuildSeat>();
        seat.GuildId = guild.Id;
        seat.WasKicked = false;
        player.Did(QuestObject.GuildJoin);
    }
}
