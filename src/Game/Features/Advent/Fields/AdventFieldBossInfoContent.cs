using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Advent.Fields;

/// <summary>Everything about the parade's leader.</summary>
public sealed class AdventFieldBossInfoContent : ContentBase
{
    private AdventFieldBossInfoPopup? _popup;
    private Action<int>? _enter;

    public InfoData? Data { get; private set; }

    /// <param name="isFirstClear">The reward for the first win was taken.</param>
    /// <param name="clickEnter">Leads on to the troop.</param>
    /// <returns>False when the tables do not know this leader. Then nobody else is shown in their place.</returns>
    public bool SetData(AdventDifficulty difficulty, AdventBossData bossData, bool isFirstClear, Action<int> clickEnter)
    {
        Data = null;
        _enter = clickEnter;
        if (MetaTableManager.AdventBossListRepository.Get(bossData.BossGroupId) is not { } list) return false;
        Data = new InfoData(
            isFirstClear,
            bossData,
            MetaTableManager.MonsterCustomRepository.Get(bossData.MonsterId),
            UIUtils.GetMainRewardItemData(list.ClearRewardIdAt(difficulty), 0),
            UIUtils.GetMainRewardItemData(list.FirstClearRewardId, 0));
        return true;
    }

    public override Task OnStartContentAsync() => PopupManager.OpenPopupAsync(PopupId.AdventFieldBossInfo, popup =>
    {
        _popup = (AdventFieldBossInfoPopup)popup;
        _popup.OnInitialize(this);
    });

    public override void OnEndContent()
    {
        base.OnEndContent();
        if (_popup != null && _popup.IsOpened) _popup.Close();
    }

    public void OnEnter()
    {
        if (Data is { } data) _enter?.Invoke(data.BossData.BossGroupId);
    }

    /// <param name="MainRewardData">For every win, by the difficulty of the plan.</param>
    public sealed record InfoData(
        bool IsFirstClear, AdventBossData BossData, MonsterCustomData MonsterCustomData, RewardListItem.RewardListItemData? MainRewardData,
        RewardListItem.RewardListItemData? FirstRewardData);
}
