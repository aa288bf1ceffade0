using Game.Data;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Popups;

/// <summary>What a thing is for, and how many the player has. Of a box also what is in it.</summary>
public sealed class CommonItemInfoPopup : InfoPopup
{
    [Bind] private RewardListItem _rewardItem;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtHasCount;
    [Bind] private Image _imgHasCount;
    [Bind] private Button _btnBoxItemInfo;
    [Bind] private Button _btnSource;

    private RewardListItem.RewardListItemData? _reward;
    private Action? _goToSource;

    public void Initialize(RewardListItem.RewardListItemData reward, bool isHasCount, Action? doneClose)
    {
        SetDoneClose(doneClose);
        _reward = reward;
        _rewardItem.UpdateView(reward);
        _txtName.Value = reward.GetName();
        _txtDesc.Value = reward.GetDesc();

        // Experience and the points of a pass are spent the moment they come.
        bool isCounted = isHasCount && reward.MetaId != InventoryDataManager.UserExp && reward.RewardType != RewardListItem.RewardType.QuestPoint;
        _imgHasCount.GameObject.SetActive(isCounted);
        _txtHasCount.Value = isCounted ? reward.GetOwnedNotice() : "";
        _goToSource = isHasCount ? FindSource(reward) : null;
        _btnSource.GameObject.SetActive(_goToSource != null);
        _btnBoxItemInfo.GameObject.SetActive(isHasCount && reward.ItemData?.PopupType is ItemPopupType.ConsumableBox or ItemPopupType.ConsumableSelectBox);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnBoxItemInfo.Clicked += OnClick_BoxItemInfo;
        _btnSource.Clicked += OnClick_Source;
    }

    /// <summary>Where one gets more of it, while the player is free to go there.</summary>
    private Action? FindSource(RewardListItem.RewardListItemData reward)
    {
        if (GameService.Instance.SceneController.LobbyScene is not { } lobby || lobby == null || lobby.FindSource(reward) is not var (place, go)) return null;
        _btnSource.Text = LocalText.GetStringFormat("Item_Source", LocalText.GetString(place));
        return go;
    }

    private void OnClick_Source()
    {
        var go = _goToSource;
        if (Manager != null) Manager.LeaveAll();
        go?.Invoke();
    }

    private void OnClick_BoxItemInfo()
    {
        if (Manager != null && _reward is not null) Manager.OpenBoxItemInfoPopup(_reward);
    }
}
