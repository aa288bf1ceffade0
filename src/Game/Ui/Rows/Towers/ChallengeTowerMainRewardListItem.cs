using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Towers;

/// <summary>What a special floor of the tower brings, as many things as there are.</summary>
public sealed class ChallengeTowerMainRewardListItem : ListItem<ChallengeTowerMainRewardListItem.ItemData>
{
    [Bind] private Text _txtFloor;
    [Bind] private ListView _list;
    [Bind] private GameObject _goEmpty;

    protected override void Show(ItemData data)
    {
        _txtFloor.Value = LocalText.GetStringFormat("UI_Label_Tower_Floor", data.Floor);
        _list.Init<RewardListItem>(data.RewardListItemDatas.Count, UpdateItem);
        _list.Refill();
        _goEmpty.SetActive(data.RewardListItemDatas.Count == 0);
    }

    private void UpdateItem(RewardListItem row, int index)
    {
        if (Data is ItemData data && index >= 0 && index < data.RewardListItemDatas.Count) RewardCells.Show(row, data.RewardListItemDatas[index]);
    }

    public sealed class ItemData : ListItemData
    {
        public int Floor { get; set; }

        public List<RewardListItem.RewardListItemData> RewardListItemDatas { get; set; } = [];
    }
}
