/*
 * Draws one step of a pass from its ItemData: the free and the pass side, the step number with its
 * badge, and the buttons that pay for the step. Show sets all of this anew for each data, while
 * OnStarted connects the buttons. Accepting goes through the inherited OnClick; unlocking goes out
 * through ClickEventUnlock with the table row of the step.
 */
using System.Globalization;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>A step of an event's pass: free on one side, the pass on the other. The step itself is the key that takes both.</summary>
public sealed partial class EventSeasonpassRewardListItem : ListItem<EventSeasonpassRewardListItem.ItemData>
{
    private const float VIEW_ITEM_SIZE = 148;
    private const float VIEW_SPINE_SIZE = 280;

    [Bind] private PassRewardSide _free;
    [Bind] private PassRewardSide _cash;
    [Bind] private GameObject[] _goCashRewardLock = [];
    [Bind] private GameObject _goBadge;
    [Bind] private Image[] _imgSteps = [];
    [Bind] private Text _txtStep;
    [Bind] private Button _btnAccept;
    [Bind] private GameObject? _goReached;
    [Bind] private Button[] _btnUnlocks = [];
    [Bind] private Image[] _imgUnlockIcons = [];

    /// <summary>The player wants to pay for the step instead of waiting for it.</summary>
    [NotInLayout]
    public Action<EventSeasonPassRewardData>? ClickEventUnlock { get; set; }

    protected override void Show(ItemData data)
    {
        var row = data.MetaData;
        // A figure on either side makes the whole row tall: 280 instead of 148.
        bool hasFigure = row.FreeDisplayType != ItemDisplayType.Default || row.SeasonPassDisplayType != ItemDisplayType.Default;
        Transform.Height = hasFigure ? VIEW_SPINE_SIZE : VIEW_ITEM_SIZE;
        ShowStep(data);
        _free.Show(data.FreeReward, row.FreeDisplayType, data.FreeRewardState == RewardState.Done);
        // The pass side counts as done only while the pass is in use, whatever its state says.
        _cash.Show(data.CashReward, row.SeasonPassDisplayType, data.IsUsingPass && data.CashRewardState == RewardState.Done);
        foreach (var sign in _goCashRewardLock) sign.SetActive(!data.IsUsingPass);
        ShowUnlock(data);
    }

    /// <summary>The buttons of this row do different things, so it has none of its own.</summary>
    protected override void OnStarted()
    {
        // Connected here and not in Show, which runs for each new data and would add the handlers
        // again.
        _btnAccept.Clicked += OnClick;
        foreach (var button in _btnUnlocks) button.Clicked += OnClick_Unlock;
        LoadImageByAtlas();
    }

    private void ShowStep(ItemData data)
    {
        bool isFreeDone = data.FreeRewardState == RewardState.Done;
        bool canTakeCash = data.CashRewardState == RewardState.Possible;
        // One side that can be taken is enough for the badge.
        _goBadge.SetActive(canTakeCash || data.FreeRewardState == RewardState.Possible);
        // The button goes dead only when both sides are done. With the free side done and the pass
        // side at None it can still be pressed.
        _btnAccept.Interactable = !isFreeDone || data.CashRewardState != RewardState.Done;
        bool isReached = data.FreeRewardState != RewardState.None || data.CashRewardState != RewardState.None;
        // Only the look depends on the step being reached, so a button that looks disabled may
        // still answer a press.
        _btnAccept.LooksEnabled = isReached;
        if (_goReached != null) _goReached.SetActive(isReached);
        _txtStep.Value = data.MetaData.PointLv.ToString(CultureInfo.InvariantCulture);
        foreach (var image in _imgSteps) image.Sprite = AtlasService.GetEvent(data.StrStepIconName);
    }

    private void ShowUnlock(ItemData data)
    {
        var row = data.MetaData;
        // NextLvUnlockId has two meanings: for Item it is looked up in the item table, otherwise
        // it is taken as the id of a currency.
        var icon = row.NextLvUnlockType == NextLvUnlockType.Item
            ? AtlasService.GetItemMediumIcon(MetaTableManager.ItemRepository.Get(row.NextLvUnlockId)?.IconResource)
            : AtlasService.GetCurrencyMediumIcon(row.NextLvUnlockId);
        foreach (var image in _imgUnlockIcons) image.Sprite = icon;
        foreach (var button in _btnUnlocks) button.GameObject.SetActive(data.IsUnlockBtnActive);
    }

    /// <summary>
    /// Reads the data at the time of the click, so the step now in the row is the one that is told.
    /// </summary>
    private void OnClick_Unlock()
    {
        if (Data is ItemData data) ClickEventUnlock?.Invoke(data.MetaData);
    }
}
