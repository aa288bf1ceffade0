using Game.Ui.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Events;

/// <summary>The steps of an event's pass, and where a number of points stands on them.</summary>
/// <param name="steps">From the first on, without a gap.</param>
public sealed class EventPassSteps(IReadOnlyList<EventSeasonPassRewardData> steps)
{
    /// <summary>The last step that is reached; 0 before the first.</summary>
    public int StepAt(int points) => steps.LastOrDefault(step => step.LvUpGoalPoint <= points)?.PointLv ?? 0;

    /// <summary>The one to which the bar leads. After the last it stays there, full.</summary>
    public int NextStep(int step) => Math.Min(step + 1, steps.Count);

    public PassGauge.Stretch At(int points) => On(StepAt(points), points, points);

    /// <summary>The way from some points to others: each step on it fills its bar, and the next bar begins empty. Nothing for a pass that was full before.</summary>
    public List<PassGauge.Stretch> Climb(int from, int to)
    {
        if (from >= steps[^1].LvUpGoalPoint || to <= from) return [];
        int end = StepAt(to);
        var way = new List<PassGauge.Stretch>();
        for (int step = StepAt(from); step < end; step++) way.Add(On(step, from, int.MaxValue));
        way.Add(On(end, from, to));
        return way;
    }

    private PassGauge.Stretch On(int step, int from, int to)
    {
        var next = steps[NextStep(step) - 1];
        int before = next.PointLv > 1 ? steps[next.PointLv - 2].LvUpGoalPoint : 0;
        // The last bar has nothing after it: it is full from the moment at which its step is reached.
        int Inside(int points) => step == steps.Count ? next.NextLvUnlockPoint : (int)Math.Clamp((long)points - before, 0, next.NextLvUnlockPoint);
        return new PassGauge.Stretch(step, Inside(from), Inside(to), next.NextLvUnlockPoint);
    }
}
