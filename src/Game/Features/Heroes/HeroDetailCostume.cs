using Game.Ui.Rows.Heroes;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>What the hero may wear.</summary>
public sealed class HeroDetailCostume : HeroDetailObjectBase
{
    [Bind] private ListView _loopScroll;

    private List<HeroCostumeListItem.HeroCostumeListItemData> _datas = [];

    public void Show(List<HeroCostumeListItem.HeroCostumeListItemData> datas)
    {
        Show();
        _datas = datas;
        _loopScroll.Init<HeroCostumeListItem>(datas.Count, (row, i) => row.UpdateView(_datas[i]), (_, i) => OnClick_Item(_datas[i]));
        _loopScroll.Refill();
    }

    private void OnClick_Item(HeroCostumeListItem.HeroCostumeListItemData costume)
    {
        if (costume is { IsAcquiredHero: true, IsEquip: false, IsLock: false }) _content.OnReqEquipCostume(costume.SlotId);
    }
}
