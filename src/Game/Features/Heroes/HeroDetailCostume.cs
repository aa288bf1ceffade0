using Game.Ui.Rows.Heroes;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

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
        if (!costume.IsAcquiredHero) ToastManager.ShowSystemMsgStringId("HeroInfo_NotEarnHero");
        else if (costume.IsLock) ToastManager.ShowSystemMsgStringId(costume.CostumeData.CostumeType == CostumeType.Awaken ? "HeroInfo_Costume_Awaken" : "HeroInfo_Costume_Event");
        else if (!costume.IsEquip) _content.OnReqEquipCostume(costume.SlotId);
    }
}
