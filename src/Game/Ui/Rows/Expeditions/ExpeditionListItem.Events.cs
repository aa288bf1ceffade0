using Game.Ui.Rows.Rewards;
using QvApiModels.Expedition.Enums;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Expeditions;

/// <content>What the player can do with the place, and what the row shows of it.</content>
public sealed partial class ExpeditionListItem
{
    /// <summary>The expedition is welcomed back. Like the others below it tells the row's index and the place.</summary>
    [NotInLayout]
    public Action<int, int>? ClickEventDone { get; set; }

    [NotInLayout]
    public Action<ExpeditionListItemData>? ClickEventSkipWaiting { get; set; }

    /// <summary>Another errand is wanted.</summary>
    [NotInLayout]
    public Action<int, int>? ClickEventReset { get; set; }

    /// <summary>The new errand is read.</summary>
    [NotInLayout]
    public Action<int, int>? ClickEventResetDone { get; set; }

    [NotInLayout]
    public Action<ExpeditionListItemData>? ClickEventResetSkipWaiting { get; set; }

    /// <summary>The expedition is called back; with the time of its end.</summary>
    [NotInLayout]
    public Action<int, int, long>? ClickEventGiveUp { get; set; }

    /// <summary>What else may be found; with the id of the finds.</summary>
    [NotInLayout]
    public Action<int>? ClickEventRewardInfo { get; set; }

    [Bind]
    private void OnClick_Done() => Tell(data => ClickEventDone?.Invoke(data.Index, data.SlotId));

    [Bind]
    private void OnClick_SkipWaiting() => Tell(data => ClickEventSkipWaiting?.Invoke(data));

    [Bind]
    private void OnClick_Reset() => Tell(data => ClickEventReset?.Invoke(data.Index, data.SlotId));

    [Bind]
    private void OnClick_ResetDone() => Tell(data => ClickEventResetDone?.Invoke(data.Index, data.SlotId));

    [Bind]
    private void OnClick_ResetSkipWaiting() => Tell(data => ClickEventResetSkipWaiting?.Invoke(data));

    [Bind]
    private void OnClick_GiveUp() => Tell(data => ClickEventGiveUp?.Invoke(data.Index, data.SlotId, data.Time));

    [Bind]
    private void OnClick_RewardInfo() => Tell(data => ClickEventRewardInfo?.Invoke(data.MetaData?.ExpeditionRewardId ?? 0));

    private void Tell(Action<ExpeditionListItemData> tell)
    {
        if (Data is ExpeditionListItemData data) tell(data);
    }

    public sealed class ExpeditionListItemData : ListItemData
    {
        public int SlotId { get; set; }

        public ExpeditionData? MetaData { get; set; }

        public ExpeditionState State { get; set; }

        /// <summary>When the wait ends, in Unix seconds.</summary>
        public long Time { get; set; }

        public bool IsComplete { get; set; }

        public List<ExpeditionRewardListItem.ItemData> ListItemDatas { get; set; } = [];

        /// <summary>Who asks for help.</summary>
        public HelperPortraitListItem.HelperPortraitListItemData? PortraitListItemData { get; set; }
    }
}
