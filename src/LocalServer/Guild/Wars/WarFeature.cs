using LocalServer.Guild.Ranking;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.War;
using QvApiModels.Inventory.Private;

namespace LocalServer.Guild.Wars;

/// <summary>The war's page, its battlefield, its records and its result.</summary>
internal sealed class WarFeature : IFeature
{
    /// <summary>The calling player's war; refuses when there is none.</summary>
    public static GuildWar Own(Call call) => GuildWar.Current(call, Lodges.Own(call)) ?? throw new Refusal(QvErrorCode.ECG_GUILD_WAR_ENTITY_NOTFOUND);

    /// <summary>The latest war of the calling player's guild, which may be over; null without a guild or a war.</summary>
    public static GuildWar? FindLatest(Call call) => Lodges.FindOwn(call) is { } guild ? GuildWar.CatchUp(call, guild) : null;

    public void Map(Routes routes)
    {
        routes.Map(GuildApi.GetWar, Get);
        routes.Map(GuildApi.GetWarBattleField, call => WarRecords.Field(call, Own(call)));
        routes.Map(GuildApi.GetWarRanks, call => new WarVictoryPointRankResponse { VictoryPointRanks = WarRecords.Ranks(call, Own(call)) });
        routes.Map(GuildApi.GetWarParticipants, call => new WarParticipationRecordResponse { WarParticipationRecords = [.. WarRecords.Battles(call, Own(call))] });
        routes.Map(GuildApi.GetWarRecord, Record);
        routes.Map(GuildApi.GetWarEndResult, (call, _) => Result(call));
    }

    private static WarResponse Get(Call call)
    {
        GuildWar? war = GuildWar.Current(call, Lodges.Own(call));
        WarSchedule schedule = WarSchedule.Now(call);
        (WarState state, long endTime) = schedule.PhaseAt(call.NowMs, war != null);
        WarFighter? own = war?.Match.Home.Find(call.Player.Id);
        return new WarResponse
        {
            StartTime = schedule.Start,
            WarState = state,
            EndTime = endTime,
            PlayerWarGuildInfo = war?.Describe(war.Match.Home),
            OpponentWarGuildInfo = war?.Describe(war.Match.Away),
            PlayerVictory = war is { Match.IsOver: true, IsVictory: true },
            ResultConfirm = state == WarState.EndWar && own is { HasSeenResult: false },
            IsParticipant = own != null,
            CurrentTime = call.NowMs,
        };
    }

    private static WarRecordResponse Record(Call call)
    {
        Lodge guild = Lodges.Get(call, call.Query<long>("guildId"));
        GuildWar.CatchUp(call, guild);
        List<Chronicle.WarEntry> wars = Past.WarsOf(call, guild);
        return new WarRecordResponse
        {
            WarRecord = new WarRecord
            {
                MarkMetaId = guild.MarkId,
                GuildName = guild.Name,
                VictoryCount = wars.Count(war => war.IsVictory),
                DefeatCount = wars.Count(war => !war.IsVictory),
                WarRecordList = [.. wars.Select(war => new WarRecordList { Victory = war.IsVictory, PlayerWarGuildInfo = war.Own, OpponentWarGuildInfo = war.Foe })],
            },
        };
    }

    /// <summary>The last war's result can be read again and again, but pays once.</summary>
    private static WarResultResponse Result(Call call)
    {
        GuildWar? war = GuildWar.CatchUp(call, Lodges.Own(call));
        Refusal.Unless(war is { Match.IsOver: true }, QvErrorCode.ECG_GUILD_WAR_STATUS_INVALIDATE);
        WarFighter own = war.Match.Home.Find(call.Player.Id) ?? throw new Refusal(QvErrorCode.ECG_GUILD_WAR_BATTLE_USER_NOT_FOUND);
        own.HasSeenResult = true;

        GuildDues dues = call.Player.State<GuildDues>();
        List<Rank> ranks = WarRecords.Ranks(call, war);
        var result = new WarResultResponse
        {
            Victory = war.IsVictory,
            PlayerWarGuildInfo = war.Describe(war.Match.Home),
            OpponentWarGuildInfo = war.Describe(war.Match.Away),
            VictoryPointRanks = ranks,
            ResultRewardIds = war.Rewards(),
            MyRank = ranks.Find(rank => rank.UserId == own.UserId) ?? GuildRecords.RankOf(call, own.UserId, 0, ranks.Count + 1),
            Acquires = call.Player.Grant(war.IsVictory ? TransactionReason.GuildWarWinReward : TransactionReason.GuildWarLoseReward, dues.ForWars).All,
        };
        dues.ForWars = [];
        return result;
    }
}
