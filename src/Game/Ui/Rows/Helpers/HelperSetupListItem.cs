/*
 * Puts a raid lock over a HelperListItem. ItemData reads the end of the rest when it is built, and
 * Show gives it to the lock together with a callback. That callback, WakeUp, clears the time,
 * takes the helper off the raid-locked ones and raises ActionDone.
 */
using Game.Data;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Helpers;

/// <summary>A helper who may come along into battle, or rests after a raid.</summary>
public sealed class HelperSetupListItem : ListItem<HelperSetupListItem.ItemData>
{
    [Bind] private HelperListItem _helper;
    [Bind] private AdventDeckLock _adventDeckLock;

    /// <summary>The helper has rested enough.</summary>
    [NotInLayout]
    public Action<ItemData>? ActionDone { get; set; }

    public HelperListItem Helper => _helper;

    protected override void Show(ItemData data)
    {
        _helper.UpdateView(data.HelperListItemData);
        // The callback holds on to this record instead of reading Data later, so it wakes the
        // right helper even if the row shows another by then.
        _adventDeckLock.UpdateView(data.AdventLockEndTime, () => WakeUp(data));
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _helper.ClickEvent = _ => OnClick();
    }

    private void WakeUp(ItemData data)
    {
        data.AdventLockEndTime = 0;
        DataManager.Advent.RemoveRaidLockedHelper(data.HelperListItemData.HelperId);
        ActionDone?.Invoke(data);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(int index, HelperDataManager.Helper helper)
        {
            Index = index;
            bool isRaid = DataManager.GameMode.GameMode == GameMode.Advent && DataManager.Advent.AttType == AdventDataManager.AttackType.Raid;
            if (isRaid) AdventLockEndTime = DataManager.Advent.RaidLockedEndTimeHelper(helper.HelperId);
            // Outside a raid the end time stays 0 and the helper counts as acquired. Any end time
            // from 1 up passes false, which draws the resting helper faded.
            HelperListItemData = new HelperListItem.HelperListItemData(index, helper, AdventLockEndTime < 1);
        }

        public HelperListItem.HelperListItemData HelperListItemData { get; }

        /// <summary>Unix milliseconds; 0 for a helper who does not rest.</summary>
        public long AdventLockEndTime { get; set; }
    }
}
