/*
 * Gives the rows of event goals their common look: ShowGoal turns the state of the data into
 * marks, fading and a reward cell. Derived rows call it from UpdateView once they know their data
 * is of the right kind.
 */
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Events;

/// <summary>A goal of an event and what it brings: to be reached, to be collected, or done.</summary>
public abstract partial class EventRewardListItemBase : ListItem
{
    private const float DoneAlpha = 0.65f;

    [Bind] private RewardListItem? _reward;
    [Bind] private GameObject _goComplete;
    [Bind] private GameObject[] _goPossibleRewards = [];
    [Bind] private CanvasGroup? _canvasGroup;

    /// <summary>
    /// A locked row shows neither mark and stays at full strength, even when its reward was taken.
    /// </summary>
    protected void ShowGoal(EventViewItemDataBase data, bool isLocked = false)
    {
        bool isDone = data.IsComplete && !isLocked;
        foreach (var mark in _goPossibleRewards) mark.SetActive(data.CanReceive && !isLocked);
        _goComplete.SetActive(isDone);
        if (_canvasGroup != null) _canvasGroup.Alpha = isDone ? DoneAlpha : 1;
        if (_reward != null) RewardCells.Show(_reward, data.RewardData);
    }
}
