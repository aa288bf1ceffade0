using Game.Data;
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

    private RewardListItem.RewardListItemData? _reward;

    public void Initialize(RewardListItem.RewardListItemData reward, bool isHasCount, Action? doneClose)
    {
        SetDoneClose(doneClose);
        _reward = reward;
        _rewardItem.UpdateView(reward);
        _txtName.Value = reward.GetName();
        _txtDesc.Value = reward.GetDesc();

        // Experience is spent the moment it comes.
        bool isCounted = isHasCount && reward.MetaId != InventoryDataManager.UserExp;
        _imgHasCount.GameObject.SetActive(isCounted);
        _txtHasCount.Value = isCounted ? reward.GetHasCount() : "";
        _btnBoxItemInfo.GameObject.SetActive(isHasCount && reward.ItemData?.PopupType is ItemPopupType.ConsumableBox or ItemPopupType.ConsumableSelectBox);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnBoxItemInfo.Clicked += OnClick_BoxItemInfo;
    }

    private void OnClick_BoxItemInfo()
    {
        if (Manager != null && _reward is not null) Manager.OpenBoxItemInfoPopup(_reward);
    }
}
