/*
 * Shows one brought-home item as a reward cell, joined by a diary icon when its data holds a diary
 * entry. Show takes both from the same ItemData, and CanvasGroup and RewardItem hand the bound
 * parts to outside callers.
 */
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Expeditions;

/// <summary>Something that was brought home. What the diary tells of has its finder.</summary>
public sealed class ExpeditionResultListItem : ListItem<ExpeditionResultListItem.ItemData>
{
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private RewardListItem _item;
    [Bind] private ExpeditionDiaryIcon _diaryIcon;

    public CanvasGroup CanvasGroup => _canvasGroup;

    public RewardListItem RewardItem => _item;

    protected override void Show(ItemData data)
    {
        RewardCells.Show(_item, data.ListItemData);
        // Set both ways on each pass, so a row that showed a diary entry before drops the icon
        // when its next data has none.
        _diaryIcon.GameObject.SetActive(data.Data != null);
        if (data.Data != null) _diaryIcon.UpdateView(data.Data, data.IconMetaId);
    }

    public sealed class ItemData : ListItemData
    {
        public RewardListItem.RewardListItemData? ListItemData { get; set; }

        public ExpeditionDiaryData? Data { get; set; }

        public int IconMetaId { get; set; }
    }
}
