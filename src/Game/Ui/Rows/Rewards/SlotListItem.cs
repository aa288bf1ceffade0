using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Rewards;

/// <summary>A thing in a slot: its picture, how many there are, and for what gives a time, how long.</summary>
public abstract class SlotListItem : ListItem
{
    [Bind] private Image _imgIcon;
    [Bind] private Image? _imgFrame;
    [Bind] private Text? _txtCount;
    [Bind] private GameObject? _goTime;
    [Bind] private Text? _txtTime;

    /// <summary>Whether using up such an item brings what the heroes earn in a time.</summary>
    public static bool IsTimeType(ConsumeType type) => type is >= ConsumeType.FastAutoRewardAll and <= ConsumeType.FastAutoRewardCustomerGift;

    protected void ShowThing(Sprite? icon, Sprite? frame, ItemData? item = null)
    {
        GameObject.SetActive(true);
        _imgIcon.Sprite = icon;
        if (_imgFrame != null) _imgFrame.Sprite = frame;
        bool isTime = item != null && IsTimeType(item.ConsumeType);
        if (_goTime != null) _goTime.SetActive(isTime);
        if (isTime && _txtTime != null) _txtTime.Value = UIUtils.GetItemTimeString(item!.Value);
        SetUIEffectModeInGroup();
    }

    protected void ShowCount(long amount)
    {
        if (_txtCount != null) _txtCount.Value = amount < 1 ? "" : UIUtils.ToMonetary(amount);
    }

    /// <summary>A recycled row must not go on showing what it showed before.</summary>
    protected void ShowNothing()
    {
        ShowThing(null, null);
        ShowCount(0);
    }
}
