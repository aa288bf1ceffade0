/*
 * Answers requests for the raid page, the raid state and the player's raid decks. The page and the
 * state both find the caller's own guild first and ask GuildRaid.Current for its raid, then only
 * reshape what they get. The two deck routes work on the Raid part of the player's GuildDecks and
 * do not look up a guild here.
 */
using LocalServer.Guild.Decks;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;

namespace LocalServer.Guild.Raids;

/// <summary>The raid's page and its decks.</summary>
internal sealed class RaidFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.GetGuildRaid, Get);
        routes.Map(GuildApi.GetRaidState, State);
        routes.Map(GuildApi.Decks, call => new DecksResponse { Decks = GuildDecks.AttacksOf(call.Player, call.Player.State<GuildDecks>().Raid) });
        routes.Map(GuildApi.UpdateDeck, KeepDeck);
    }

    private static RaidResponse Get(Call call)
    {
        GuildRaid raid = GuildRaid.Current(call, Lodges.Own(call));
        // Attacks without damage are left out of ranks, histories and participation, but
        // AttackCount below reads the full list. A player with one attack of 0 and one of 500 gets
        // an AttackCount of 2 and a single history entry.
        List<RaidProgress.Attack> hits = raid.Progress.Attacks.FindAll(attack => attack.Damage > 0);
        // Sorting comes before grouping, and GroupBy keeps that order, so the hits within each day
        // also run from the latest to the earliest. CurrentTime is in milliseconds, unlike
        // CreatedAt in the histories.
        return new RaidResponse
        {
            AttackCount = raid.Progress.Attacks.Count(attack => attack.UserId == call.Player.Id),
            Raid = raid.Describe(),
            DamageRanks = GuildRecords.Ranks(call, hits.GroupBy(hit => hit.UserId, (userId, own) => (userId, own.Sum(hit => hit.Damage)))),
            RecentHistories = hits.OrderByDescending(hit => hit.At).GroupBy(hit => Calendar.StartOfDay(Calendar.DayOf(hit.At)))
                .ToDictionary(day => day.Key, day => day.Select(hit => Describe(call, hit)).ToList()),
            Participation = hits.Exists(hit => hit.UserId == call.Player.Id),
            CurrentTime = call.NowMs,
        };
    }

    private static History Describe(Call call, RaidProgress.Attack attack)
    {
        Account account = GuildRecords.AccountOf(call, attack.UserId);
        // The stored time is in milliseconds and is cut down to whole seconds. Damage is a long,
        // so a value above 2,147,483,647 is sent as that maximum instead of wrapping round to a
        // wrong number.
        return new History
        {
            UserId = attack.UserId,
            CreatedAt = attack.At / Calendar.Second,
            NickName = account.Nickname,
            Score = int.CreateSaturating(attack.Damage),
            ThumbnailID = account.ThumbnailId,
            UserLevel = account.Level,
        };
    }

    private static RaidStateResponse State(Call call, RaidStateRequest request)
    {
        Lodge guild = Lodges.Own(call);
        // The request names a guild, but only the caller's own is accepted.
        Refusal.Unless(request.GuildId == guild.Id, QvErrorCode.ECG_GUILD_INVALID);
        return new RaidStateResponse { Attacked = GuildRaid.Current(call, guild).IsFoughtByOthers(call.Player.Id) };
    }

    private static DeckResponse KeepDeck(Call call, DeckUpdateRequest request) => new()
    {
        Deck = GuildDecks.Keep(call.Player, call.Player.State<GuildDecks>().Raid, request.Deck, QvErrorCode.ECH_HERO_NOT_FOUND_IN_INVENTORY, request.HeroMetaIds),
    };
}
