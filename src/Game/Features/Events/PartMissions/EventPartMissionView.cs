using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events.PartMissions;

/// <summary>Missions in parts, with a reward for each part and one for all of them. The page stands where something can be taken.</summary>
public sealed class EventPartMissionView : EventPartsViewBase
{
    [Bind] private ToggleGroup _groupTab;
    [Bind] private EventPartMissionTab _tab;
    [Bind] private Text _txtLastTitle;
    [Bind] private Text _txtLastCount;
    [Bind] private RewardListItem _lastReward;
    [Bind] private GameObject[] _goLastPossibles = [];
    [Bind] private GameObject _goLastComplete;
    [Bind] private Text _txtAllClear;
    [Bind] private RewardListItem _allClearReward;
    [Bind] private ProgressBar _allClearProgress;
    [Bind] private GameObject _btnAllClearReward;
    [Bind] private GameObject _goComplete;

    private readonly List<EventPartMissionTab> _btnTabs = [];

    public override void UpdateView()
    {
        base.UpdateView();
        if (Progress.AllClear is not { } all) return;
        ShowTabs();

        // The great prize stands in the scene above; below it the last part stays.
        OnClick_Tab(Math.Min(Progress.CurTabIndex, Progress.PartGroupCount - 1));
        (bool canTake, bool isTaken) = (all.Reward is { CanReceive: true }, all.Reward is { IsComplete: true });
        (int done, int parts) = (Progress.ClearCount, Progress.PartGroupCount);
        _txtAllClear.Value = LocalText.GetString(all.Whole.StrDesc);
        RewardCells.Show(_allClearReward, all.Reward?.RewardData);
        _allClearProgress.Text = $"{done}/{parts}";
        _allClearProgress.Value = parts > 0 ? (float)done / parts : 0;
        _btnAllClearReward.SetActive(canTake);
        _goComplete.SetActive(isTaken);
        _allClearProgress.GameObject.SetActive(!canTake && !isTaken);
    }

    /// <summary>The last part has no tab: it is the prize above.</summary>
    private void ShowTabs()
    {
        // All are made before the first is written: a copy takes over how its model stands.
        while (_btnTabs.Count < Progress.PartGroupCount) _btnTabs.Add(_btnTabs.Count == 0 ? _tab : _tab.Copy(_groupTab.GameObject));
        for (int i = 0; i < _btnTabs.Count; i++) _btnTabs[i].Show(i < Progress.PartGroupCount ? Progress.Parts[i] : null);
    }

    [Bind]
    private void OnClick_Tab(int index)
    {
        if (index < 0) return;
        _groupTab.SelectQuietly(index);
        ShowMissions(index, index == Progress.CurTabIndex ? Progress.CurRewardIndex : 0);
        var reward = CurPart.Reward;
        _txtLastTitle.Value = LocalText.GetString(CurPart.Whole.StrDesc);
        RewardCells.Show(_lastReward, reward?.RewardData);
        bool canReceive = reward is { CanReceive: true }, isTaken = reward is { IsComplete: true };
        foreach (var mark in _goLastPossibles) mark.SetActive(canReceive);
        _goLastComplete.SetActive(isTaken);
        _txtLastCount.Value = reward == null || canReceive || isTaken ? "" : $"{reward.QuestScore}/{reward.QuestGoal}";
    }

    [Bind] private void OnClick_LastReward() => OnClick_Reward(CurPart.Reward);

    [Bind] private void OnClick_ClearReward() => OnClick_Reward(Progress.AllClear?.Reward);
}
