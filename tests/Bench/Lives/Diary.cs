using Game.Shell;
using QvApiModels.Common;
using QvApiModels.Inventory.Private;

namespace Bench.Lives;

/// <summary>What became of a player from day to day, and what went through his purse.</summary>
internal sealed class Diary(Habit habit, DateTimeOffset firstDay, int days)
{
    private readonly Page[] _pages = new Page[days];
    private readonly HashSet<(int Day, int Id)> _lacks = [];
    private readonly Dictionary<int, int> _daysAtStage = [];
    private List<(DateTimeOffset At, TransactionReason Reason, TransactionItemType Type, int Id, long Change)> _ledger = [];
    private List<KeyValuePair<string, int>> _refusals = [];

    public Habit Habit => habit;

    public int Days => days;

    public IReadOnlyList<Page> Pages => _pages;

    /// <summary>For each stage of the road, how likely he was to win it when he first came there.</summary>
    public IReadOnlyList<double> Chances { get; private set; } = [];

    public IEnumerable<KeyValuePair<string, int>> Refusals => _refusals;

    /// <summary>The stages before which he stood the longest, with the days from the first defeat to the victory.</summary>
    public IEnumerable<(string Stage, int Days)> Walls => _daysAtStage.OrderByDescending(static wall => wall.Value)
        .Select(static wall => (GameService.Instance.MetaTableManager.CampaignRepository.GetOrThrow(wall.Key).StageNum ?? "", wall.Value));

    public void Write(int day, Page page, Wall wall)
    {
        _pages[day] = page;
        if (wall.IsLost) _daysAtStage[wall.StageId] = day - wall.Since;
    }

    /// <summary>How much he reached for the first time on each day.</summary>
    public IEnumerable<double> Firsts => _pages.Select((page, day) => (double)(page.Firsts - (day == 0 ? 0 : _pages[day - 1].Firsts)));

    /// <summary>What held his troop back, with the days.</summary>
    public IEnumerable<(int Id, int Days)> Lacks => _lacks.CountBy(static lack => lack.Id).OrderByDescending(static lack => lack.Value).Select(static lack => (lack.Key, lack.Value));

    /// <summary>He would have made his troop stronger, but had too little of this.</summary>
    public void NoteLack(int day, int id) => _lacks.Add((day, id));

    public void Close(List<(DateTimeOffset, TransactionReason, TransactionItemType, int, long)> ledger, IReadOnlyList<double> chances, IEnumerable<KeyValuePair<string, int>> refusals)
    {
        (_ledger, Chances) = (ledger, chances);
        _refusals = [.. refusals];
    }

    public Flow FlowOf(Good good)
    {
        var flow = new Flow(new long[days], new long[days], new long[days], [], [.. Enumerable.Range(0, days).Select(day => _lacks.Any(lack => lack.Day == day && good.Holds(lack.Id)))]);
        foreach (var (at, reason, type, id, change) in _ledger)
        {
            if (type != good.Type || !good.Holds(id)) continue;
            int day = Math.Clamp((int)(at - firstDay).TotalDays, 0, days - 1);
            if (change > 0 && reason != TransactionReason.HeroResetLevel)
            {
                flow.In[day] += change;
                flow.Sources[reason] = flow.Sources.GetValueOrDefault(reason) + change;
            }
            else
            {
                // What a hero who starts afresh gives back was not spent after all.
                flow.Out[day] -= change;
            }
        }

        for (int day = 0; day < days; day++) flow.Purse[day] = (day == 0 ? 0 : flow.Purse[day - 1]) + flow.In[day] - flow.Out[day];
        return flow;
    }

    /// <param name="Stage">How many stages of the road he has won.</param>
    /// <param name="Raised">His heroes of level 40 and more.</param>
    /// <param name="Grown">Heroes, helpers, promotions, awakenings, achievements and player levels, all together.</param>
    /// <param name="Floor">The highest floor of the tower that he has ever won.</param>
    /// <param name="Energy">What was left of the campaign's energy when he went, as a share of what he can keep.</param>
    public readonly record struct Page(int Stage, int Level, long Power, double TroopLevel, int Heroes, int Raised, int Grown, int Floor, double Energy)
    {
        /// <summary>All that he has reached for the first time.</summary>
        public int Firsts => Stage + Grown + Floor;
    }

    /// <summary>The stage that comes next.</summary>
    /// <param name="Since">The day on which he first tried it.</param>
    public readonly record struct Wall(int StageId, int Since, bool IsLost, int LastTry = -1);

    /// <summary>All by day.</summary>
    public sealed record Flow(long[] In, long[] Out, long[] Purse, Dictionary<TransactionReason, long> Sources, bool[] IsLacking);
}
