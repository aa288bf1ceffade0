/*
 * Sorts the possible rewards of an errand into sure and uncertain ones and opens a popup with both
 * lists. SetData is the entry and calls OnStartContent itself.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Expeditions;
using QvMetaTable.Defines;

namespace Game.Features.Expeditions;

/// <summary>What an errand can bring.</summary>
public sealed class ExpeditionRewardConfirmContent : ContentBase
{
    /// <summary>What is sure.</summary>
    public List<ExpeditionRewardListItem.ItemData> MajorListItemDatas { get; } = [];

    /// <summary>What takes luck.</summary>
    public List<ExpeditionRewardListItem.ItemData> MinorListItemDatas { get; } = [];

    /// <summary>Opens, if there is anything to tell.</summary>
    public void SetData(int rewardMetaId)
    {
        // Cleared before the lookup, so an id without rewards leaves both lists empty and opens
        // nothing.
        MajorListItemDatas.Clear();
        MinorListItemDatas.Clear();
        if (MetaTableManager.ExpeditionRewardRepository.GetSameRewardOnlyOne(rewardMetaId) is not { Count: > 0 } finds) return;
        // Only the pick type Fix counts as sure; any other type goes to the minor list.
        foreach (var cell in ExpeditionContent.CellsOf(finds, ExpeditionRewardListItem.ViewType.Popup))
            (cell.ExpeditionRewardData.Type == ExpeditionPickType.Fix ? MajorListItemDatas : MinorListItemDatas).Add(cell);
        OnStartContent();
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.ExpeditionRewardConfirm, popup => ((ExpeditionRewardConfirmPopup)popup).OnInitialize(this));
}
