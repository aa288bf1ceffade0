using LocalServer.Guild.Ranking;
using LocalServer.Inventory;
using QvApiModels.Guild.War;
using QvMetaTable.Tables;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Guild.Wars;

/// <summary>The rules of one war: who may be attacked, what a battle leaves behind, and who wins. Real and made-up fighters go by the same.</summary>
internal sealed partial class GuildWar(Call call, Lodge guild, WarMatch match)
{
    public WarMatch Match => match;

    public WarSchedule Schedule { get; } = WarSchedule.Of(call, match.Season);

    public WarRules Rules { get; } = WarRules.Of(call);

    /// <summary>Only to be read.</summary>
    public WarLineups Lineups => call.Peek<WarLineups>(guild.Id)!;

    /// <summary>The home guild also wins a draw.</summary>
    public bool IsVictory => PointsOf(match.Home) >= PointsOf(match.Away);

    /// <summary>The war of this time, matched if need be; null while the guild has none.</summary>
    public static GuildWar? Current(Call call, Lodge guild)
    {
        GuildWar? latest = CatchUp(call, guild);
        WarSchedule schedule = WarSchedule.Now(call);
        if (latest?.Schedule.Season == schedule.Season) return latest;
        if (!Matchmaker.MayFight(call, guild, schedule)) return null;
        Matchmaker.Match(call, guild, schedule);
        return CatchUp(call, guild);
    }

    /// <summary>Brings the guild's latest war up to the clock, without beginning a new one.</summary>
    public static GuildWar? CatchUp(Call call, Lodge guild)
    {
        if (call.Find<WarMatch>(guild.Id) is not { } match) return null;
        var war = new GuildWar(call, guild, match);
        if (match.IsOver) return war;
        war.PlayMadeUpAttacks();
        war.PassTime(Math.Min(call.NowMs, war.Schedule.End));
        if (call.NowMs >= war.Schedule.End) war.Finish();
        return war;
    }

    public int PointsOf(WarFighter fighter) => match.Battles.Where(battle => battle.AttackerId == fighter.UserId).Sum(battle => battle.Points);

    public int PointsOf(WarMatch.Side side) => side.Fighters.Sum(PointsOf);

    public int AttacksOf(WarFighter fighter) => match.Battles.Count(battle => battle.AttackerId == fighter.UserId);

    public WarMatch.Battle? BattleAgainst(WarFighter defender) => match.Battles.Find(battle => !battle.IsOver && battle.DefenderId == defender.UserId);

    public MemberState StateOf(WarFighter defender)
    {
        if (BattleAgainst(defender) != null) return MemberState.During;
        if (defender.RegenAt != 0) return MemberState.RegenTime;
        return defender.HeldBy != 0 ? MemberState.Ready : MemberState.None;
    }

    /// <summary>Whoever chooses a deck against the defender or fights them; 0 for nobody.</summary>
    public long HolderOf(WarFighter defender) => BattleAgainst(defender)?.AttackerId ?? defender.HeldBy;

    /// <summary>An attacker holds one defender at a time.</summary>
    public void Hold(WarFighter attacker, WarFighter defender)
    {
        Release(attacker.UserId);
        (defender.HeldBy, defender.HeldUntil) = (attacker.UserId, call.NowMs + Rules.HoldTime);
    }

    public void Release(long attackerId)
    {
        foreach (WarFighter held in match.Away.Fighters.Where(fighter => fighter.HeldBy == attackerId)) held.HeldBy = 0;
    }

    public void Begin(WarFighter attacker, WarFighter defender, int power, long endsAt)
    {
        Release(attacker.UserId);
        match.Battles.Add(new WarMatch.Battle
        {
            AttackerId = attacker.UserId,
            DefenderId = defender.UserId,
            Power = power,
            BegunAt = call.NowMs,
            EndsAt = Math.Min(endsAt, Schedule.End),
        });
    }

    /// <summary>Ends a battle with the defence's health as it stands.</summary>
    public void End(WarMatch.Battle battle, long time)
    {
        WarMatch.Side side = match.Home.Find(battle.DefenderId) != null ? match.Home : match.Away;
        WarFighter defender = side.Find(battle.DefenderId)!;
        int place = 1 + side.Fighters.Count(other => other.Power > defender.Power || (other.Power == defender.Power && other.UserId < defender.UserId));
        int fallen = defender.Health.Count(health => health == 0);
        battle.IsOver = true;
        battle.IsClear = fallen == defender.Health.Length;
        battle.Points = Math.Max(0, Rules.PointsFor(place, fallen) - Rules.PointsFor(place, defender.FallenPaid));
        defender.FallenPaid = Math.Max(defender.FallenPaid, fallen);
        if (battle.IsClear) defender.RegenAt = time + (++defender.EliminateCount * Rules.RegenTime);
        call.FindPlayer(battle.AttackerId)?.Did(battle.IsClear ? QuestObject.GuildWarBattleWin : QuestObject.GuildWarBattleLose);
    }

    /// <summary>The home fighters who have attacked, the best first.</summary>
    public List<WarFighter> Ranking() => [.. match.Home.Fighters.Where(fighter => AttacksOf(fighter) > 0).OrderByDescending(PointsOf)];

    /// <summary>The reward of each of them, by their place in per cent.</summary>
    public List<WarResultReward> Rewards()
    {
        List<WarFighter> ranking = Ranking();
        List<GuildWarRewardData> bands = call.Tables.GuildWarRewardRepository.GetDatas();
        bool isVictory = IsVictory;
        return [.. ranking.Select((fighter, index) =>
        {
            GuildWarRewardData band = bands.Find(row => index * 100 / ranking.Count < row.MaxRateValue) ?? bands[^1];
            return WarResultReward.Create(fighter.UserId, band.Id, isVictory ? band.VictoryGuildRewardId : band.DefeatGuildRewardId);
        })];
    }

    public WarGuildInfo Describe(WarMatch.Side side) => new()
    {
        GuildId = side.GuildId,
        MarkMetaId = side == match.Home ? guild.MarkId : side.MarkId,
        GuildName = side == match.Home ? guild.Name : side.Name,
        VictoryPoints = PointsOf(side),
        AttackCount = side.Fighters.Sum(AttacksOf),
        AttackMaxCount = side.Fighters.Count * Rules.AttacksAllowed(Schedule, call.NowMs),
    };

    /// <summary>Battles that nobody finished end, holds run out, and beaten defences get up.</summary>
    private void PassTime(long time)
    {
        foreach (WarMatch.Battle battle in match.Battles.Where(battle => !battle.IsOver && battle.EndsAt <= time)) End(battle, battle.EndsAt);
        foreach (WarFighter fighter in match.Home.Fighters.Concat(match.Away.Fighters))
        {
            if (fighter.HeldUntil <= time) fighter.HeldBy = 0;
            if (fighter.RegenAt != 0 && fighter.RegenAt <= time) (fighter.Health, fighter.FallenPaid, fighter.RegenAt) = ([.. fighter.MaxHealth], 0, 0);
        }
    }

    private void Finish()
    {
        match.IsOver = true;

        // A countdown that outlasted the war would make the client ask again and again.
        foreach (WarFighter fighter in match.Home.Fighters.Concat(match.Away.Fighters)) (fighter.RegenAt, fighter.HeldBy) = (0, 0);
        call.World<Chronicle>(guild.Id).Add(new Chronicle.WarEntry(match.Season, IsVictory, Describe(match.Home), Describe(match.Away)));
        foreach (WarResultReward reward in Rewards())
        {
            if (guild.FindMember(reward.UserId) == null || call.FindPlayer(reward.UserId) is not { } player) continue;
            GuildDues dues = player.State<GuildDues>();
            dues.ForWars = Goods.Sorted(call.Tables, [.. dues.ForWars, .. Goods.OfReward(call.Tables, reward.RewardId)]);
            dues.LastWarSeason = match.Season;
            player.Did(IsVictory ? QuestObject.GuildWarWin : QuestObject.GuildWarLose);
        }
    }
}
