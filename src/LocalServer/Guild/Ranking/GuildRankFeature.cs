/*
 * Shows the weekly ranking and a guild's place in it, and pays out the ranking reward. Each
 * handler goes through Standings.OfThisWeek, which settles a new week before it returns, so even a
 * plain read can rank the guilds anew and mail rewards that were left behind. Points and places
 * then stay as they were settled, while names, marks and members come from the guilds as they are
 * now.
 */
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild.Ranking;
using QvApiModels.Inventory.Private;

namespace LocalServer.Guild.Ranking;

/// <summary>The weekly ranking of guilds and its reward, which goes to those who were members before the week began.</summary>
internal sealed class GuildRankFeature : IFeature
{
    private const int LongestList = 100;

    public void Map(Routes routes)
    {
        routes.Map(GuildApi.GetRank, Get);
        routes.Map(GuildApi.GetRankReward, Reward);
        routes.Map(GuildApi.GetRankGuild, Details);
        // Called for its effect alone: settling a new week mails unclaimed rewards, so they are
        // sent without anyone having to open the ranking.
        routes.OnPostboxOpened.Add(static player =>
        {
            if (Lodges.IdOfUser(player.Call, player.Id) > 0) Standings.OfThisWeek(player.Call);
        });
    }

    private static RankResponse Get(Call call, RankRequest request)
    {
        Refusal.Unless(request.UserId == call.Player.Id, QvErrorCode.ECG_NO_PERMISSION);
        Lodge? own = Lodges.FindOwn(call);
        Standings standings = Standings.OfThisWeek(call);
        // Without a guild the search is for id 0, and a guild founded this week has no entry yet.
        // Both fall back to an empty entry, whose points and order are 0.
        Standings.Entry place = standings.Find(own?.Id ?? 0) ?? new();
        Dictionary<long, Lodge> guilds = Lodges.All(call).ToDictionary(guild => guild.Id);
        // Settled can be constant because OfThisWeek has already done the settling. The indexer in
        // the last line needs the guild of each listed entry to be in the map above.
        return new RankResponse
        {
            Settled = true,

            // The client has no other way to learn that a newcomer has nothing to fetch.
            Rewarded = own != null && !standings.Owes(call.Player, own),
            PlayerGuild = own == null ? new GuildRank() : Describe(own, place),
            GuildBattlePowerPoint = place.PowerPoints,
            GuildWarPoint = place.WarPoints,
            GuildRaidPoint = place.RaidPoints,
            GuildRanks = [.. standings.Entries.Take(LongestList).Select(entry => Describe(guilds[entry.GuildId], entry))],
        };
    }

    private static RankRewardResponse Reward(Call call, RankRewardRequest request)
    {
        Refusal.Unless(request.UserId == call.Player.Id, QvErrorCode.ECG_NO_PERMISSION);
        Lodge guild = Lodges.Own(call);
        Standings standings = Standings.OfThisWeek(call);
        // A missing entry and a BandId of 0, where no band covers the guild's place, are refused
        // alike. What remains for the next check is a reward already taken or a member who joined
        // too late.
        Refusal.Unless(standings.Find(guild.Id) is { BandId: > 0 }, QvErrorCode.ECG_GUILD_RANK_NOT_FOUND);
        Refusal.Unless(standings.Owes(call.Player, guild), QvErrorCode.ECG_GUILD_RANK_GET_RANK_REWARD_ID_FAILED);
        // HandOver runs first, as an argument, and notes the week as paid before anything is
        // granted. A second request in the same week then fails at Owes.
        return new RankRewardResponse { RewardItems = call.Player.GrantReward(TransactionReason.GuildRankReward, standings.HandOver(call.Player, guild)).All };
    }

    private static RankGuildResponse Details(Call call)
    {
        Lodge guild = Lodges.Get(call, call.Path<long>(0));
        Standings.Entry place = Standings.OfThisWeek(call).Find(guild.Id) ?? new();
        return new RankGuildResponse
        {
            Guild = GuildRecords.Describe(call, guild),
            Members = GuildRecords.Members(call, guild),
            GuildBattlePowerPoint = place.PowerPoints,
            GuildWarPoint = place.WarPoints,
            GuildRaidPoint = place.RaidPoints,
        };
    }

    private static GuildRank Describe(Lodge guild, Standings.Entry place) => new()
    {
        Order = place.Order,
        PrevOrder = place.PreviousOrder,
        RewardDataId = place.BandId,
        GuildName = guild.Name,
        GuildId = guild.Id,
        GuildMarkId = guild.MarkId,
        GuildPoint = place.Points,
    };
}
