using LocalServer.Inventory;
using LocalServer.Missions;
using LocalServer.Store;
using QvApiModels.ErrorCodes;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Events;

/// <summary>The events that run for one player. Opening one starts its new run, when that is due, and counts the day's visit.</summary>
internal sealed class EventBook(Player player)
{
    private readonly Call _call = player.Call;
    private readonly EventRules _rules = EventRules.Of(player.Call);
    private readonly Dictionary<int, EventRun> _runs = player.State<EventState>().Runs;

    /// <summary>The monthly calendar is not among them: it has endpoints of its own, and the client lists it by itself.</summary>
    public List<RunningEvent> All() => [.. _call.Tables.EventRepository.GetValues().Select(Open).OfType<RunningEvent>()];

    /// <summary>The event of this kind and group, or the one that offers it as a choice.</summary>
    public RunningEvent? Find(EventType type, int group)
    {
        EventData? row = _call.Tables.EventRepository.GetEventData(type, group);
        if (row == null && _call.Tables.EventChoiceGroupRepository.GetData(type, group) is { } pick)
            row = _call.Tables.EventRepository.GetEventData(EventType.ChoiceGroup, pick.ChoiceGroup);
        return row == null ? null : Open(row);
    }

    /// <summary>Like <see cref="Find"/>, but an event that is only on offer is refused too.</summary>
    public RunningEvent Get(EventType type, int group) =>
        Find(type, group) is { } running && (running.Type, running.Group) == (type, group) ? running : throw new Refusal(QvErrorCode.ECM_MISSION_EVENT_NOT_FOUND);

    public void Note(Deed deed)
    {
        foreach (EventData row in _call.Tables.EventRepository.GetValues())
        {
            bool isItsPackage = deed.What == QuestObject.CashPurchase && deed.Subject == row.PackageShopId;
            if (!isItsPackage && !_rules.Goals(row, _runs.GetValueOrDefault(row.Id)).Exists(goal => goal.Hears(deed))) continue;
            if (Open(row) is { } running && _call.NowMs < running.MissionEnd) running.Run.Goals.Note(running.Goals, deed);
        }
    }

    /// <summary>Mails the coins that trade events have brought since the last time, and what was left lying at an event that is over.</summary>
    public void SendDues()
    {
        foreach ((int eventId, EventRun run) in _runs)
        {
            if (_call.Tables.EventRepository.Get(eventId) is { } row)
                SendDues(row, run, isOver: EventSchedule.PeriodOf(player, row)?.Start != run.Start);
        }
    }

    /// <summary>Lets a pass hold in the run before, if it was paid there and that has none: what it brings for the steps reached comes by mail.</summary>
    public bool AddLatePass(PackageShopData package, long paidAt)
    {
        if (_call.Tables.EventRepository.Get(package.PackageLayoutReferenceId) is not { EventType: EventType.EventSeasonPass } row) return false;
        EventRun? now = Open(row)?.Run, over = now == null ? _runs.GetValueOrDefault(row.Id) : now.Previous;
        if (over == null || paidAt < over.Start || paidAt >= over.Start + (row.CycleDays * Calendar.Day) || over.Pass is { IsBought: true }) return false;
        (over.Pass ??= new PassTrack()).IsBought = true;
        SendDues(row, over, isOver: true);
        return true;
    }

    private RunningEvent? Open(EventData row)
    {
        if (row.EventType == EventType.MonthlyAttendance || EventSchedule.PeriodOf(player, row) is not { } period) return null;
        if (!_runs.TryGetValue(row.Id, out EventRun? run) || run.Start < period.Start || run.Previous?.Start == period.Start)
            run = _runs[row.Id] = Begin(row, run, period.Start);

        if (row.EventType == EventType.EventSeasonPass) (run.Pass ??= new PassTrack()).IsBought |= EventSchedule.IsPaidFor(player, row);
        bool attends = EventRules.IsAttendance(row.EventType) && (row.EventType != EventType.PaymentAttendance || EventSchedule.IsPaidFor(player, row));
        if (attends && run.LastDay < _call.Today) (run.Days, run.LastDay) = (run.Days + 1, _call.Today);
        return new RunningEvent(player, row, period, run);
    }

    /// <param name="last">The run that ends, if there was one.</param>
    private EventRun Begin(EventData row, EventRun? last, long start)
    {
        if (last == null) return new EventRun { Start = start, FirstDay = _call.Today };
        SendDues(row, last, isOver: true);

        // A wrong date had begun the last one. What was paid for its pass holds in the true one.
        if (last.Previous is { } known && known.Start == start)
        {
            int passes = new[] { last, known }.Count(static run => run.Pass is { IsBought: true });
            if (passes == 0) return known;
            (known.Pass ??= new PassTrack()).IsBought = true;
            player.State<PackageState>().Counts[row.PackageShopId] = new PackageCount(start, passes);
            return known;
        }

        // Whoever has not heard a story's end hears on where they left, and not its beginning again.
        if (row.EventType == EventType.WeeklyAttendanceStory && last.Days < _rules.Goals(row, last).Count)
        {
            (last.Start, last.FirstDay) = (start, _call.Today);
            return last;
        }

        last.Previous = null;
        return new EventRun { Start = start, FirstDay = _call.Today, Previous = last };
    }

    private void SendDues(EventData row, EventRun run, bool isOver)
    {
        if (isOver) SendLeftovers(new RunningEvent(player, row, new Period(run.Start, _call.NowMs), run));
        if (!EventRules.IsTrade(row.EventType)) return;

        var coins = new List<Goods>();
        foreach (Goal goal in _rules.Goals(row, run))
        {
            int earned = run.Goals.CountOf(goal, player) / goal.Target, paid = run.Paid.GetValueOrDefault(goal.Id);
            if (earned <= paid) continue;
            run.Paid[goal.Id] = earned;
            coins.AddRange(Goods.OfReward(_call.Tables, goal.RewardId, earned - paid));
        }

        player.Mail.SendMore(MissionMails.EventCoins, coins);
    }

    private void SendLeftovers(RunningEvent over)
    {
        // What begins anew each day goes with its day, like the daily missions.
        if (over.Row.CycleDays == 1) return;

        // The points of finished missions may reach further steps of the pass, so they come first.
        // The reward of a whole part is due when all of its missions are claimed.
        List<Goods> leftovers = [];
        while (over.Goals.FindAll(over.IsDue) is { Count: > 0 } due) leftovers.AddRange(due.SelectMany(over.Claim));
        if (over.Run.Pass is { } pass) leftovers.AddRange(pass.Take(_call.Tables, over.Steps));
        player.Mail.SendUnlessEmpty(over.Run.Pass == null ? MissionMails.EventLeftovers : MissionMails.PassLeftovers, leftovers);
    }
}
