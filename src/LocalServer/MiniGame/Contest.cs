/*
 * Ties a running mini-game event to one player's stored state, and settles that state once its run
 * is over. Creating a Contest first closes an older run, then loads or creates the state and marks
 * it with the present event and start. Record adds results to the state and the shared scoreboard,
 * from which the ranking and its reward are worked out. The static methods take the event row and
 * start as arguments, so that an ended run can be settled as well.
 */
using LocalServer.Events;
using LocalServer.Inventory;
using LocalServer.Missions;
using LocalServer.People;
using QvApiModels.ErrorCodes;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using WireEventType = QvApiModels.Event.Enums.EventType;

namespace LocalServer.MiniGame;

/// <summary>The running mini-game as one player stands in it. One runs at a time, since the client keeps only one lobby.</summary>
internal sealed class Contest
{
    private readonly RunningEvent _running;
    private readonly Call _call;

    public Contest(RunningEvent running)
    {
        (_running, _call) = (running, running.Player.Call);
        Rules = RulesOf(_call, running.Row);
        // Must come before the state is loaded and stamped with the new event and start; after
        // that the old run could no longer be recognised and its unfetched rewards would be lost.
        CloseEndedRun(running.Player);
        State = running.Player.State<ContestState>();
        (State.EventId, State.Start) = (running.Row.Id, running.Period.Start);
        // A new day resets just the daily counters; Best and Total last for the whole run.
        if (State.Day < _call.Today) (State.Day, State.Plays, State.PlayRewards) = (_call.Today, 0, 0);
    }

    public EventMiniGameFindWayData Rules { get; }

    public ContestState State { get; }

    public Period Period => _running.Period;

    /// <summary>When the ranking closes and its rewards begin.</summary>
    public long RewardAt => _running.MissionEnd;

    /// <summary>
    /// The reward for points is due as soon as the sum is reached, the one for the rank only from
    /// RewardAt on and with a score above 0.
    /// </summary>
    public bool HasReward => PointRewardDue(_call, Rules, State) != null || (_call.NowMs >= RewardAt && State is { Best: > 0, IsRankRewardTaken: false });

    public static Contest Of(Call call, WireEventType type, int group)
    {
        Refusal.If(type != WireEventType.FindWay, QvErrorCode.ECM_MISSION_MINIGAME_GAMETYPE_NOT_MATCH);
        return new Contest(new EventBook(call.Player).Find(EventType.FindWay, group) ?? throw new Refusal(QvErrorCode.ECM_MISSION_MINIGAME_SCHEDULE_NOT_FOUND));
    }

    /// <summary>Mails what the player has earned and not fetched in a run that is over, and forgets that run.</summary>
    public static void CloseEndedRun(Player player)
    {
        Call call = player.Call;
        if (call.Find<ContestState>(player.Id) is not { } state) return;
        // If the event has no row any more, nothing can be worked out, so the state is dropped
        // without mail.
        if (call.Tables.EventRepository.Get(state.EventId) is { } row)
        {
            // A state from start 1000 is kept while the event's period starts at 1000 and closed
            // once it starts at 5000. Without a period the comparison with null is false, so the
            // run counts as over.
            if (EventSchedule.PeriodOf(player, row)?.Start <= state.Start) return;

            int pointRewardId = PointRewardDue(call, RulesOf(call, row), state)?.RewardId ?? 0;
            int rankRewardId = state is { Best: > 0, IsRankRewardTaken: false } ? RankRewardId(player, row, state.Start) : 0;
            List<Goods> leftovers = [.. Goods.OfReward(call.Tables, pointRewardId), .. Goods.OfReward(call.Tables, rankRewardId)];
            player.Mail.SendUnlessEmpty(MissionMails.MiniGameLeftovers, leftovers);
        }

        // With the state gone, a second call returns at the top and cannot mail the same rewards
        // again.
        call.Remove<ContestState>(player.Id);
    }

    public Ranking Rank() => Scoreboard.Rank(_call, _running.Row, Period.Start);

    public int RankRewardId() => RankRewardId(_running.Player, _running.Row, Period.Start);

    /// <summary>A play counts for the day on which it began.</summary>
    public void Record(long score, long start)
    {
        // A play begun yesterday and finished today still raises Total and Best, but uses up none
        // of today's plays.
        if (Calendar.DayOf(start) == State.Day) State.Plays++;
        State.Total += score;
        State.Best = Math.Max(State.Best, score);
        Scoreboard.Of(_call, _running.Row.Id, Period.Start).BestByUser[_running.Player.Id] = State.Best;
    }

    private static EventMiniGameFindWayData RulesOf(Call call, EventData row) =>
        call.Tables.EventMiniGameFindWayRepository.GetGroupData(row.GroupNum) ?? throw new Refusal(QvErrorCode.ECM_MISSION_MINIGAME_FIND_WAY_DATA_NOT_FOUND);

    /// <summary>
    /// Null when the group has no prize, the sum is too small or the prize is already taken. A sum
    /// equal to the required points is enough.
    /// </summary>
    private static EventMiniGamePointRewardData? PointRewardDue(Call call, EventMiniGameFindWayData rules, ContestState state) =>
        call.Tables.EventMiniGamePointRewardRepository.GetGroupData(rules.PointRewardGroupId) is { } prize
        && state.Total >= prize.AccumulatePoint && !state.PointRewardsTaken.Contains(prize.Id) ? prize : null;

    private static int RankRewardId(Player player, EventData row, long start)
    {
        Ranking ranking = Scoreboard.Rank(player.Call, row, start);
        int group = RulesOf(player.Call, row).RankingRewardGroupId;
        // The reward depends on the place and on how many are ranked; 0 means that no row fits.
        return player.Call.Tables.EventMiniGameRankingRewardRepository.GetData(group, ranking.OrderOf(player.Id), ranking.Count)?.RewardId ?? 0;
    }
}
