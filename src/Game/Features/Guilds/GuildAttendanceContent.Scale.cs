using Game.Ui;
using Game.Ui.Rows.Guilds;
using static Game.Ui.Rows.Guilds.GuildAttendencePerBlockRewardListItem;

namespace Game.Features.Guilds;

/// <content>The scale of rewards above the board.</content>
public sealed partial class GuildAttendanceContent
{
    public List<GuildAttendencePerBlockRewardListItemData> RewardPerBlockListItemData { get; private set; } = [];

    /// <summary>Marks the steps that the burst blocks have reached. Returns the last one whose light has changed, or -1.</summary>
    public int RefreshReachedBlock()
    {
        int changed = GuildAttendencePerBlockRewardListItem.INVALID_INDEX, last = changed;
        foreach (var step in RewardPerBlockListItemData)
        {
            bool isReached = ViewData.DestroyBlocks >= step.BlockCount;
            if (isReached != step.Reached) changed = step.Index;
            if (isReached) last = step.Index;
            step.Reached = isReached;
        }

        foreach (var step in RewardPerBlockListItemData) step.LastReachedIndex = last;
        return changed;
    }

    /// <summary>The day is paid, and with it the steps that were reached.</summary>
    public void RefreshBlockGameCompleted(bool completed)
    {
        foreach (var step in RewardPerBlockListItemData) step.Completed = completed;
    }

    private void PerFromRewardPerBlockListItemData()
    {
        var rows = MetaTableManager.GuildAttendanceRepository.GetValues().ToList();
        RewardPerBlockListItemData = rows.ConvertAll(row => new GuildAttendencePerBlockRewardListItemData
        {
            BlockCount = row.BlockCount,
            RewardData = UIUtils.GetMainRewardItemData(row.RewardId, 0),
            Position = row == rows[^1] ? IndexPosition.Last : row == rows[0] ? IndexPosition.First : IndexPosition.Middle,
        });
        for (int i = 0; i < rows.Count; i++) RewardPerBlockListItemData[i].Index = i;
    }
}
