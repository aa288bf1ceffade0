/*
 * Shows one choice from a box with its name, count and selection mark. A tap on the reward chooses
 * it through ClickEvent, while the info button reports the same record through ClickEventInfo, so
 * the owner can tell the two wishes apart.
 */
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Items;

/// <summary>One of the things among which a box lets the player choose.</summary>
public sealed class InventoryItemSelectItem : ListItem<InventoryItemSelectItem.SelectItemData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text _txtName;
    [Bind] private Text _txtHasCount;
    [Bind] private GameObject _goSelected;
    [Bind] private Button _btnInfo;

    /// <summary>The player wants to know more about it.</summary>
    [NotInLayout]
    public Action<SelectItemData>? ClickEventInfo { get; set; }

    protected override void Show(SelectItemData data)
    {
        // Without a reward the row keeps its look, the selection mark included.
        if (data.ListItemData is not { } reward) return;
        _reward.UpdateView(reward);
        _txtName.Value = reward.GetName();
        // A notice takes the place of the count; the count appears only when the notice is null.
        _txtHasCount.Value = reward.GetNotice() ?? reward.GetHasCount();
        UpdateSelected(data.IsSelected);
    }

    /// <summary>
    /// Changes the mark alone. The owner must set IsSelected in the record too, or the next fill
    /// brings the old state back.
    /// </summary>
    public void UpdateSelected(bool isSelected) => _goSelected.SetActive(isSelected);

    protected override void OnStarted()
    {
        base.OnStarted();
        _reward.ClickEvent = _ => OnClick();
        _btnInfo.Clicked += () =>
        {
            if (Data is SelectItemData data) ClickEventInfo?.Invoke(data);
        };
    }

    public sealed class SelectItemData : ListItemData
    {
        /// <summary>How many one choice brings.</summary>
        public int DefaultAmount { get; set; }

        public int RewardNum { get; set; }

        public RewardListItem.RewardListItemData? ListItemData { get; set; }

        public bool IsSelected { get; set; }
    }
}
