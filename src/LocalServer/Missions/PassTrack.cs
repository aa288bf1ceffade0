using LocalServer.Inventory;
using QvMetaTable;

namespace LocalServer.Missions;

/// <summary>A player's way along the steps of a pass, and which of their free and paid rewards are taken.</summary>
internal sealed class PassTrack
{
    public int Points { get; set; }

    /// <summary>Kept here because the shop forgets it when the pass ends, while rewards may still be due.</summary>
    public bool IsBought { get; set; }

    public List<int> FreeTaken { get; set; } = [];

    public List<int> PaidTaken { get; set; } = [];

    public int StepOn(IEnumerable<PassStep> steps) => steps.LastOrDefault(step => step.Points <= Points)?.Number ?? 0;

    public bool IsDue(PassStep step) => step.Points <= Points && (!FreeTaken.Contains(step.Id) || (IsBought && !PaidTaken.Contains(step.Id)));

    /// <summary>Marks what is due of these steps as taken, and returns it for the caller to give.</summary>
    public List<Goods> Take(MetaTableService tables, IEnumerable<PassStep> steps)
    {
        var goods = new List<Goods>();
        foreach (PassStep step in steps.Where(IsDue))
        {
            TakeFrom(FreeTaken, step.Id, step.FreeRewardId);
            if (IsBought) TakeFrom(PaidTaken, step.Id, step.PaidRewardId);
        }

        return goods;

        void TakeFrom(List<int> taken, int stepId, int rewardId)
        {
            if (taken.Contains(stepId)) return;
            taken.Add(stepId);
            goods.AddRange(Goods.OfReward(tables, rewardId));
        }
    }
}
