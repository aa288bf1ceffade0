using LocalServer.Heroes;
using QvApiModels.Guild;
using QvApiModels.Guild.War;
using QvApiModels.Hero;

namespace LocalServer.Guild.Wars;

/// <summary>A war as the calling player sees it.</summary>
internal static class WarRecords
{
    private const int LatestScores = 10;

    public static GuildWarLobby Lobby(Call call, Lodge guild)
    {
        GuildWar? war = GuildWar.Current(call, guild);
        WarSchedule schedule = WarSchedule.Now(call);
        (WarState state, long endTime) = schedule.PhaseAt(call.NowMs, war != null);
        WarFighter? own = war?.Match.Home.Find(call.Player.Id);
        return new GuildWarLobby
        {
            WarState = state,
            EndTime = endTime,
            IsParticipant = own != null,
            AttackCount = own == null ? 0 : war!.AttacksOf(own),
            AttackMaxCount = own == null ? 0 : war!.Rules.AttacksAllowed(schedule, call.NowMs),
            Acquires = [],
        };
    }

    public static WarBattleFieldResponse Field(Call call, GuildWar war)
    {
        WarMatch match = war.Match;
        WarFighter? own = match.Home.Find(call.Player.Id);
        return new WarBattleFieldResponse
        {
            EndTime = war.Schedule.PhaseAt(call.NowMs, hasWar: true).EndTime,
            PlayerWarGuildInfo = war.Describe(match.Home),
            OpponentWarGuildInfo = war.Describe(match.Away),
            WarVictoryPointsRecords = [.. Battles(call, war).Where(battle => battle.Point > 0).Take(LatestScores).Select(ScoreOf)],
            PlayerMemberStates = [.. match.Home.Fighters.Select(fighter => Member(call, war, fighter))],
            OpponentMemberStates = [.. match.Away.Fighters.Select(fighter => Member(call, war, fighter))],
            AttackCount = own == null ? 0 : war.AttacksOf(own),
            AttackMaxCount = own == null ? 0 : war.Rules.AttacksAllowed(war.Schedule, call.NowMs),
        };
    }

    public static WarMemberState Member(Call call, GuildWar war, WarFighter fighter)
    {
        Account account = GuildRecords.AccountOf(call, fighter.UserId);
        WarLineups.Lineup lineup = war.Lineups.ByUser[fighter.UserId];
        return new WarMemberState
        {
            UserId = fighter.UserId,
            NickName = account.Nickname,

            // What the player left behind, a troop's page that never said goodbye or a battle that was cut off, is in nobody's way but others'.
            MemberState = war.HolderOf(fighter) == call.Player.Id ? MemberState.None : war.StateOf(fighter),
            RegenTime = fighter.RegenAt,
            AttackCount = war.AttacksOf(fighter),
            DefenceCount = war.Match.Battles.Count(battle => battle.DefenderId == fighter.UserId),
            EliminateCount = fighter.EliminateCount,
            Heroes = [.. lineup.Heroes.Select((hero, place) => Defender(hero, fighter.MaxHealth[place], fighter.Health[place]))],
            ThumbnailMetaId = account.ThumbnailId,
            FrameMetaId = account.FrameId,
            FlagMetaId = account.FlagId,
            TitleMetaId = account.TitleId,
            FateLvIds = lineup.FateLevels,
            Power = fighter.Power,
        };
    }

    public static List<Rank> Ranks(Call call, GuildWar war) =>
        GuildRecords.Ranks(call, war.Ranking().Select(fighter => (fighter.UserId, (long)war.PointsOf(fighter))));

    /// <summary>The finished battles, the latest first.</summary>
    public static IEnumerable<WarParticipationRecord> Battles(Call call, GuildWar war) =>
        Enumerable.Reverse(war.Match.Battles).Where(battle => battle.IsOver).Select(battle =>
        {
            bool isOurs = war.Match.Home.Find(battle.AttackerId) != null;
            return new WarParticipationRecord
            {
                IsPlayerGuild = isOurs,
                PlayerGuildMemberNickname = GuildRecords.AccountOf(call, isOurs ? battle.AttackerId : battle.DefenderId).Nickname,
                OpponentGuildMemberNickname = GuildRecords.AccountOf(call, isOurs ? battle.DefenderId : battle.AttackerId).Nickname,
                Point = battle.Points,
            };
        });

    private static WarVictoryPointsRecord ScoreOf(WarParticipationRecord battle) => new()
    {
        IsPlayerGuild = battle.IsPlayerGuild,
        VictoryPoints = battle.Point,
        PlayerMemberName = battle.IsPlayerGuild ? battle.PlayerGuildMemberNickname : battle.OpponentGuildMemberNickname,
        OpponentMemberName = battle.IsPlayerGuild ? battle.OpponentGuildMemberNickname : battle.PlayerGuildMemberNickname,
    };

    private static WarMemberStateUnit Defender(HeroInventoryUnitWithCostume hero, long maxHealth, long health)
    {
        var defender = HeroRules.CopyAs<WarMemberStateUnit>(hero);
        (defender.MaxHp, defender.CurrentHp) = (maxHealth, health);
        return defender;
    }
}
