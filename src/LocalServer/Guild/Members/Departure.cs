/*
 * Takes members out of a guild and settles what they leave behind. Leave, Kick and Forget all go
 * through Remove, which brings raid and war up to date, unseats the player, and then either names
 * a new manager or dissolves the empty guild. Only Leave sets a waiting time, and only Kick leaves
 * a notice.
 */
using LocalServer.Guild.Raids;
using LocalServer.Guild.Ranking;
using LocalServer.Guild.Wars;
using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Guild.Enums;

namespace LocalServer.Guild.Members;

/// <summary>The ways out of a guild. What a player has earned follows them by mail; a raid or war that still runs earns them nothing.</summary>
internal static class Departure
{
    public static void Leave(Player player, Lodge guild)
    {
        Remove(player.Call, guild, player.Id, wasKicked: false);
        // Admission.DemandFree refuses while the time is below this value: leaving at 5000 with a
        // wait of 1000 blocks 5999 but not 6000.
        player.State<GuildSeat>().MayJoinAt = player.Call.NowMs + GuildRules.Of(player.Call).RejoinWait;
    }

    public static void Kick(Call call, Lodge guild, long userId)
    {
        Remove(call, guild, userId, wasKicked: true);
        if (call.Find<GuildSeat>(userId) is { } seat) seat.WasKicked = true;
    }

    /// <summary>For an account that is deleted.</summary>
    public static void Forget(Player player)
    {
        Admission.DropAllApplications(player);
        if (Lodges.OfUser(player.Call, player.Id) is { } guild) Remove(player.Call, guild, player.Id, wasKicked: false);
    }

    public static void Remove(Call call, Lodge guild, long userId, bool wasKicked)
    {
        // Raid and war are caught up while the user is still a member and before Unseat empties
        // GuildDues, so whatever they add there is still mailed.
        GuildRaid.CatchUp(call, guild)?.EndAttackOf(userId);
        GuildWar.CatchUp(call, guild);
        if (call.FindPlayer(userId) is { } player) Unseat(player, guild);
        else call.World<GuildRegister>().GuildIdOfGuest.Remove(userId);
        guild.Members.RemoveAll(member => member.UserId == userId);
        GuildChat.Left(call, guild, userId, wasKicked);

        // This check comes first because Successor has nobody to return from an empty list.
        if (guild.Members.Count == 0) Dissolve(call, guild);
        else if (!guild.Members.Exists(member => member.Grade == GuildUserGrade.MANAGER)) Successor(guild).Grade = GuildUserGrade.MANAGER;
    }

    private static void Unseat(Player player, Lodge guild)
    {
        Standings standings = Standings.OfThisWeek(player.Call);
        GuildDues dues = player.State<GuildDues>();
        List<Goods> earned = [.. dues.ForRaids, .. dues.ForWars, .. standings.TakeDue(player, guild)];
        player.Mail.SendUnlessEmpty(GuildMails.LeftBehind, earned);
        // The seat itself is kept, since RankRewardWeek, LastPaidRaid and WarSeason must hold
        // across guilds.
        player.State<GuildSeat>().GuildId = 0;
        // The dues were mailed above; if they stayed, the lobby of the next guild would pay them
        // again.
        player.Call.Remove<GuildDues>(player.Id);
    }

    /// <summary>A real player if there is one; then the highest in grade, then the longest in the guild.</summary>
    private static Lodge.Member Successor(Lodge guild) => guild.Members.MinBy(member => (Crowd.Has(member.UserId), member.Grade, member.JoinedAt))!;

    private static void Dissolve(Call call, Lodge guild)
    {
        // This also clears the guild from each applicant's AppliedTo. Otherwise FindOwn would try
        // to open a founded guild that is gone and refuse the applicant's calls. The copy is
        // needed because the list shrinks in the loop.
        foreach (Lodge.Request application in guild.Applications.ToList()) Admission.DropApplication(call, guild, application.UserId);
        GuildChat.Close(call, guild);
        call.Remove<Lodge>(guild.Id);
        // A made-up guild can be furnished anew under the same id, and would inherit any of these
        // records that stayed.
        call.Remove<RaidProgress>(guild.Id);
        call.Remove<WarMatch>(guild.Id);
        call.Remove<WarLineups>(guild.Id);
        call.Remove<Chronicle>(guild.Id);
        call.World<Standings>().Entries.RemoveAll(entry => entry.GuildId == guild.Id);
    }
}
