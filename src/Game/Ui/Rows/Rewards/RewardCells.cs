using Game.Shell;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Rewards;

/// <summary>Side by side what a record brings: one cell for each thing, up to a limit. A tap explains the thing.</summary>
public sealed class RewardCells : Component
{
    [Bind] private RewardListItem _cell;

    private readonly List<RewardListItem> _cells = [];

    /// <summary>What comes after that many is not shown.</summary>
    public int MaxCount { get; set; } = 5;

    /// <summary>Shows one thing in a cell that tells about it when it is tapped. Without a thing the cell is hidden.</summary>
    public static void Show(RewardListItem cell, RewardListItem.RewardListItemData? reward)
    {
        cell.ClickEvent = Explain;
        cell.GameObject.SetActive(reward != null);
        if (reward == null) return;
        cell.UpdateView(reward);

        // Nobody reveals a cell: it shows what was gained, not what that was made from.
        cell.ClearReasonItem();
    }

    public void Show(IReadOnlyList<RewardListItem.RewardListItemData>? rewards)
    {
        // All are made before the first is filled: a copy of a filled one would bring its picture along.
        if (_cells.Count == 0)
            for (int i = 0; i < MaxCount; i++) _cells.Add(i == 0 ? _cell : _cell.Copy(GameObject));
        for (int i = 0; i < _cells.Count; i++) Show(_cells[i], i < rewards?.Count ? rewards[i] : null);
    }

    /// <summary>Tells what a thing is, and how many of it the player has.</summary>
    public static void Explain(ListItem.ListItemData? data)
    {
        if (data is RewardListItem.RewardListItemData reward) GameService.Instance.PopupManager.OpenItemInfoPopup(reward);
    }
}
