/*
 * Shows a helper's portrait with marks for being away and being selected. The portrait is a row of
 * its own with its own data, which ItemData builds from the same helper and index. Selection can
 * change without a new Show.
 */
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using HelperRow = QvMetaTable.Tables.HelperData;

namespace Game.Ui.Rows.Expeditions;

/// <summary>A helper who may go along on an expedition, or is on one.</summary>
public sealed class ExpeditionDeckHelperListItem : ListItem<ExpeditionDeckHelperListItem.ExpeditionDeckHelperListItemData>
{
    [Bind] private HelperPortraitListItem _helper;
    [Bind] private GameObject _goExploring;
    [Bind] private GameObject _goSelect;

    protected override void Show(ExpeditionDeckHelperListItemData data)
    {
        _helper.UpdateView(data.PortraitListItemData);
        _goExploring.SetActive(data.IsExploring);
        UpdateSelect(data.IsSelect);
    }

    /// <summary>
    /// Changes the mark only; IsSelect in the data has to be set too, since Show reads it again.
    /// </summary>
    public void UpdateSelect(bool isSelect) => _goSelect.SetActive(isSelect);

    public sealed class ExpeditionDeckHelperListItemData(HelperRow helper, bool isExploring, int index) : ListItemData
    {
        public int HelperId { get; } = helper.Id;

        public BirthGrade Grade { get; } = helper.BirthGrade;

        public HelperPortraitListItem.HelperPortraitListItemData PortraitListItemData { get; } = new(index, helper);

        /// <summary>
        /// Fixed when the data is made, so new data is needed after a helper leaves or returns.
        /// </summary>
        public bool IsExploring => isExploring;

        public bool IsSelect { get; set; }
    }
}
