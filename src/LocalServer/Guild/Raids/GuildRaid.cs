using LocalServer.Guild.MadeUp;
using LocalServer.Guild.Ranking;
using LocalServer.Inventory;
using QvApiModels.Guild.Raid;
using GuildRaidDifficulty = QvMetaTable.Defines.GuildRaidDifficulty;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Guild.Raids;

/// <summary>
/// The rules of one guild's raid. The boss's state follows from the sum of all damage, so battles that run side by side simply add up.
/// Everybody who fought gets the reward of every beaten level, in one guild for each raid.
/// </summary>
internal sealed class GuildRaid(Call call, Lodge guild, RaidProgress progress)
{
    /// <summary>Made-up members use a boost of the right colour in one attack of so many.</summary>
    private const int AttacksPerMateBoost = 5;

    public RaidProgress Progress => progress;

    public RaidSchedule Schedule { get; } = RaidSchedule.Of(call, progress.Number);

    public RaidBoss Boss { get; } = RaidBoss.Of(call, progress.BossId);

    /// <summary>An update may leave the boss less health than it has lost by then.</summary>
    public long Damage => Math.Min(Boss.Health, progress.Attacks.Sum(attack => attack.Damage));

    /// <summary>The raid of this time, begun if need be.</summary>
    public static GuildRaid Current(Call call, Lodge guild)
    {
        GuildRaid? latest = CatchUp(call, guild);
        RaidSchedule schedule = RaidSchedule.Now(call);
        if (latest?.Schedule.Number == schedule.Number) return latest;

        List<RaidBoss> choices = RaidBoss.Choices(call, schedule.Number);
        RaidBoss boss = latest != null
            ? choices[Math.Clamp((int)latest.Boss.Row.Difficulty + latest.DifficultyChange(), 0, choices.Count - 1)]
            : FirstBoss(choices, RaidMates.UsualDamage(Strength.Of(call, guild), schedule));
        call.Remove<RaidProgress>(guild.Id);
        RaidProgress progress = call.World<RaidProgress>(guild.Id);
        (progress.Number, progress.BossId, progress.PlayedUntil) = (schedule.Number, boss.Row.Id, schedule.Start);
        return CatchUp(call, guild)!;
    }

    /// <summary>Brings the guild's latest raid up to the clock, without beginning a new one.</summary>
    public static GuildRaid? CatchUp(Call call, Lodge guild)
    {
        if (call.Find<RaidProgress>(guild.Id) is not { } progress) return null;

        // When an update has taken the boss away, all that was done counts against another.
        if (call.Tables.GuildRaidBossListRepository.Get(progress.BossId) == null)
            progress.BossId = FirstBoss(RaidBoss.Choices(call, progress.Number), progress.Attacks.Sum(attack => attack.Damage)).Row.Id;
        var raid = new GuildRaid(call, guild, progress);
        if (!progress.IsOver) raid.PlayMates();
        if (!progress.IsOver && (call.NowMs >= raid.Schedule.Result || raid.Damage == raid.Boss.Health)) raid.Finish();
        return raid;
    }

    /// <summary>The easiest boss that is not beaten by the usual effort alone.</summary>
    public static RaidBoss FirstBoss(List<RaidBoss> choices, long usualDamage) => choices.Find(boss => boss.Health > usualDamage) ?? choices[^1];

    /// <summary>The deed that tells the most levels beaten at this difficulty.</summary>
    public static QuestObject DeedOf(GuildRaidDifficulty difficulty) => difficulty switch
    {
        GuildRaidDifficulty.Easy => QuestObject.GuildRaidEasyLevel,
        GuildRaidDifficulty.Normal => QuestObject.GuildRaidNormalLevel,
        _ => QuestObject.GuildRaidHardLevel,
    };

    public Raid Describe()
    {
        long damage = Damage;
        RaidBoss.Level level = Boss.After(damage);
        return new Raid
        {
            RaidBossId = Boss.Row.Id,
            MonsterId = level.MonsterId,
            RaidBossLevel = level.Number,
            MonsterLevel = level.MonsterLevel,
            CurrentHp = level.FallsAt - damage,
            MaxHp = level.Health,
            AdditiveDamageF2 = progress.Bonus,
            State = progress.IsOver ? RaidState.Close : RaidState.Open,
            StartTime = Schedule.Start,
            ResultTime = Schedule.Result,
            EndTime = Schedule.End,
        };
    }

    /// <summary>Raises an attack to this damage, as far as the boss has health. True when that was the boss's end.</summary>
    public bool Hit(RaidProgress.Attack attack, long damageSoFar)
    {
        attack.Damage += Math.Clamp(damageSoFar - attack.Damage, 0, Boss.Health - Damage);
        if (Damage < Boss.Health) return false;
        Finish();
        return true;
    }

    /// <summary>For somebody who is no member any more: the boss is free for the others.</summary>
    public void EndAttackOf(long userId)
    {
        foreach (RaidProgress.Attack attack in progress.Attacks.Where(attack => attack.UserId == userId)) attack.IsRunning = false;
    }

    /// <summary>A boost adds to the guild's bonus when the boss's row lists its item.</summary>
    public void UseBoost(int boostId)
    {
        if (call.Tables.BoostRepository.Get(boostId) is { } boost && IsStrong(boost.ItemId))
            progress.Bonus = Math.Min(Boss.Row.StockMaxValue, progress.Bonus + boost.AddRaidColorDmgRateF2);
    }

    /// <summary>Whether anybody else is in a battle with the boss.</summary>
    public bool IsFoughtByOthers(long userId)
    {
        long playTime = Boss.Row.PlayTime * Calendar.Second;
        if (progress.IsOver) return false;
        return progress.Attacks.Exists(attack => attack.IsRunning && attack.UserId != userId && call.NowMs < attack.At + playTime)
            || (MatesHaveWork() > 0 && RaidMates.Between(call, guild, Schedule, call.NowMs, call.NowMs + playTime).Count > 0);
    }

    private bool IsStrong(int itemId) => Boss.Row.IsStockStrongBlockDmg && (Boss.Row.ItemIdArray ?? "").Split('_').Contains($"{itemId}");

    /// <summary>Made-up members leave the last level to real players, who would else find nothing to spend their tickets on.</summary>
    private long MatesHaveWork() => Boss.Health - Boss.Last.Health - Damage;

    private void PlayMates()
    {
        foreach (RaidProgress.Attack attack in RaidMates.Between(call, guild, Schedule, progress.PlayedUntil, call.NowMs))
        {
            progress.PlayedUntil = attack.At;
            attack.Damage = Math.Min(attack.Damage, MatesHaveWork());
            if (attack.Damage <= 0) continue;
            progress.Attacks.Add(attack);
            if (progress.Attacks.Count % AttacksPerMateBoost == 0)
                UseBoost(call.Tables.BoostRepository.GetValues().FirstOrDefault(boost => IsStrong(boost.ItemId))?.Id ?? 0);
        }
    }

    private int DifficultyChange()
    {
        int level = Boss.After(Damage).Number;
        if (Boss.Row.NextRaidBossId != 0 && level >= Boss.Row.NextDifficultyLevel) return 1;
        return level < Boss.Row.BeforeDifficultyLevel ? -1 : 0;
    }

    private void Finish()
    {
        progress.IsOver = true;
        int beaten = Boss.LevelsBeatenBy(Damage);
        call.World<Chronicle>(guild.Id).Add(new Chronicle.RaidEntry(progress.Number, Boss.Row.Difficulty, beaten));
        List<Goods> reward = [.. call.Tables.GuildRaidRewardGroupRepository.GetRewardIdsByMaxLevel(Boss.Row.RewardGroupId, beaten)
            .SelectMany(rewardId => Goods.OfReward(call.Tables, rewardId))];

        foreach (Lodge.Member member in guild.Members.Except(guild.MadeUpMembers()))
        {
            if (!progress.Attacks.Exists(attack => attack.UserId == member.UserId && attack.Damage > 0)) continue;
            Player player = call.FindPlayer(member.UserId)!;
            player.Reached(DeedOf(Boss.Row.Difficulty), beaten);
            GuildSeat seat = player.State<GuildSeat>();
            if (seat.LastPaidRaid == progress.Number) continue;
            seat.LastPaidRaid = progress.Number;
            GuildDues dues = player.State<GuildDues>();
            dues.ForRaids = Goods.Sorted(call.Tables, [.. dues.ForRaids, .. reward]);
            dues.LastRaid = Describe();
        }
    }
}
