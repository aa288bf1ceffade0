using LocalServer.Campaign;
using LocalServer.Inventory;
using LocalServer.Store;
using QvApiModels.ErrorCodes;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Missions;

/// <summary>A season as one player stands in it. Finding the running one starts the new day or season, when that is due.</summary>
internal sealed class SeasonProgress
{
    private readonly Player _player;
    private readonly SeasonRules _rules;
    private readonly SeasonState _state;
    private readonly SeasonRun _run;

    private SeasonProgress(Player player, Season season, SeasonRun run) =>
        (_player, Season, _rules, _state, _run) = (player, season, SeasonRules.Of(player.Call), player.State<SeasonState>(), run);

    /// <summary>The one that runs, also when this is about what was left of another.</summary>
    public Season Season { get; }

    public PassTrack Track => _run.Track;

    public int RepeatPoints => _run.RepeatPoints;

    public IEnumerable<PassStep> Steps => _rules.Steps(_run.RowId);

    public PassStep? Repeat => _rules.Repeat(_run.RowId);

    public int RepeatsDue => Repeat is { } repeat ? _run.RepeatPoints / repeat.Points : 0;

    public static SeasonProgress? Find(Player player)
    {
        if (SeasonPass.Current(player.Call) is not { } season) return null;
        SeasonState state = player.State<SeasonState>();
        if (state.Current.Number != season.Number) new SeasonProgress(player, season, state.Current).StartNext();
        if (state.Day < player.Call.Today) (state.Day, state.DailyGoals) = (player.Call.Today, new GoalSheet());
        return new SeasonProgress(player, season, state.Current);
    }

    public static SeasonProgress Get(Player player) => Find(player) ?? throw new Refusal(QvErrorCode.ECM_MISSION_SEASPON_PASS_NOT_FOUND_SEASON);

    /// <summary>Missions count even while they are hidden, so that nothing is lost on the day when one opens.</summary>
    public void Note(Deed deed)
    {
        if (deed.What == QuestObject.CashPurchase) Track.IsBought |= SeasonPass.IsBought(_player);
        _state.DailyGoals.Note(_rules.Goals(QuestType.SeasonPassDailyQuest), deed);
        _run.SeasonGoals.Note(_rules.Goals(QuestType.SeasonPassSeasonQuest), deed);
    }

    /// <summary>The daily or the season's missions that the player has opened and can do, or has done.</summary>
    public IEnumerable<Goal> Missions(QuestType kind) => _rules.Goals(kind).Where(goal =>
        IsOpen(_player.Call.Tables.QuestDataRepository.GetOrThrow(goal.Id))
        && (IsDone(kind, goal) || Logics.Growth.CanAskFor(_player.Call.Tables, goal.What, _player.Heroes.All)));

    public GoalSheet Sheet(QuestType kind) => kind == QuestType.SeasonPassDailyQuest ? _state.DailyGoals : _run.SeasonGoals;

    public IEnumerable<Goal> MissionsDue(QuestType kind) =>
        Missions(kind).Where(goal => IsDone(kind, goal) && !Sheet(kind).Claimed.Contains(goal.Id));

    public void AddPoints(int points)
    {
        int most = _player.Call.Tables.SeasonPassRepository.Get(_run.RowId)?.MaxSeasonPoint ?? 0;
        int fitting = Math.Clamp(most - Track.Points, 0, points);
        Track.Points += fitting;
        _run.RepeatPoints += points - fitting;
    }

    /// <summary>Marks finished missions as claimed, adds their points, and returns their rewards for the caller to give.</summary>
    public List<Goods> Claim(QuestType kind, List<Goal> due)
    {
        Sheet(kind).Claimed.AddRange(due.Select(goal => goal.Id));
        AddPoints(due.Sum(goal => goal.Points));
        return [.. due.SelectMany(goal => Goods.OfReward(_player.Call.Tables, goal.RewardId))];
    }

    /// <summary>Uses up the points of all repeating rewards that are due, and returns these for the caller to give.</summary>
    public List<Goods> TakeRepeats()
    {
        int times = RepeatsDue;
        if (times == 0 || Repeat is not { } repeat) return TakePaidRepeats();
        _run.RepeatPoints -= times * repeat.Points;
        _run.RepeatsWithoutPass += times;
        return [.. Goods.OfReward(_player.Call.Tables, repeat.FreeRewardId, times), .. TakePaidRepeats()];
    }

    /// <summary>The pass's half of the repeating rewards, also of those that were taken before it was bought.</summary>
    public List<Goods> TakePaidRepeats()
    {
        int times = _run.RepeatsWithoutPass;
        if (times == 0 || !Track.IsBought || Repeat is not { } repeat) return [];
        _run.RepeatsWithoutPass = 0;
        return [.. Goods.OfReward(_player.Call.Tables, repeat.PaidRewardId, times)];
    }

    /// <summary>Lets a pass hold in the season before, if it was paid there and that has none: what it brings for the steps reached comes by mail.</summary>
    public bool AddLatePass(int paidIn)
    {
        if (_state.Previous is not { Track.IsBought: false } over || over.Number != paidIn || paidIn > Season.Number) return false;
        over.Track.IsBought = true;
        new SeasonProgress(_player, Season, over).MailLeftovers();
        return true;
    }

    private void StartNext()
    {
        MailLeftovers();
        SeasonRun next = _state.Previous is { } known && known.Number == Season.Number ? known : new SeasonRun { Number = Season.Number, RowId = Season.Row.Id };
        if (WasFalse) HandPass(_run, next);
        // A second pass that was bought under the wrong date waits for the month after.
        if (_state.Previous is { } dropped && dropped != next && dropped.Number > Season.Number) HandPass(dropped, next.Track.IsBought ? _run : next);
        (_state.Previous, _state.Current) = (_run, next);
        if (next.Track.IsBought) SeasonPass.Renew(_player, Season);
        else next.Track.IsBought = SeasonPass.IsBought(_player);
    }

    /// <summary>The points of finished missions may reach further steps, so they come first. Daily missions go with their day, as on any other.</summary>
    private void MailLeftovers()
    {
        List<Goods> leftovers = Claim(QuestType.SeasonPassSeasonQuest, [.. MissionsDue(QuestType.SeasonPassSeasonQuest)]);
        leftovers.AddRange(Track.Take(_player.Call.Tables, Steps));
        leftovers.AddRange(TakeRepeats());
        _player.Mail.SendUnlessEmpty(MissionMails.PassLeftovers, leftovers);
    }

    /// <summary>
    /// Whether the season that ends was still to come: a wrong date had begun it. While the game's time is ahead of the machine's it soon goes on,
    /// but otherwise its pass would have been paid for in vain, and so holds in the true season.
    /// </summary>
    private bool WasFalse => _run.Number > Season.Number && _player.Call.NowMs <= _player.Call.MachineMs;

    private static void HandPass(SeasonRun from, SeasonRun to)
    {
        if (!to.Track.IsBought) (to.Track.IsBought, from.Track.IsBought) = (from.Track.IsBought, false);
    }

    private bool IsDone(QuestType kind, Goal goal) => Sheet(kind).CountOf(goal, _player) >= goal.Target;

    private bool IsOpen(QuestData mission) => IsInItsDays(mission) && mission.QuestUnlockCondition switch
    {
        QuestUnlockCondition.None => true,
        QuestUnlockCondition.StageReach => _player.State<CampaignState>().ClearedStageId >= mission.QuestUnlockConditionValue,
        QuestUnlockCondition.UserLevelReach => _player.Level >= mission.QuestUnlockConditionValue,
        QuestUnlockCondition.JoinGuild => _player.Tally(QuestObject.GuildJoin) > 0,
        QuestUnlockCondition.SeasonPass => Track.IsBought,
        _ => throw new InvalidDataException($"quest_data {mission.Id}: a mission of the season pass cannot open by {mission.QuestUnlockCondition}."),
    };

    /// <summary>Some missions belong to a feast.</summary>
    private bool IsInItsDays(QuestData mission) =>
        (mission.QuestStartDate is not { } start || Calendar.TimeOf(start) <= _player.Call.NowMs)
        && (mission.QuestEndDate is not { } end || _player.Call.NowMs < Calendar.TimeOf(end));
}
