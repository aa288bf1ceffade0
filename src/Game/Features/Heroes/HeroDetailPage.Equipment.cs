using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Rows.Heroes;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <content>The hero's three pieces of equipment, of which one is chosen.</content>
public sealed partial class HeroDetailPage
{
    [Bind] private GameObject _goEquipInfo;
    [Bind] private GameObject _goNotAcquiredInfo;
    [Bind] private HeroDetailEquipSlot[] _equipSlots = [];
    [Bind] private Button _btnReinforceEquip;

    private int _selectEquipIndex;

    private void RefreshEquipment()
    {
        for (int i = 0; i < _equipSlots.Length; i++)
            _equipSlots[i].UpdateView(_content.Row.EquipListItemDatas.ElementAtOrDefault(i), i == _selectEquipIndex);
        _btnReinforceEquip.GameObject.SetActive(_content.IsAcquiredHero);
        _goNotAcquiredInfo.SetActive(!_content.IsAcquiredHero);
        if (Selected() is not { } piece) return;
        _btnReinforceEquip.LooksEnabled = piece.Step.Data is { CurrencyAmount1: > 0 };
        _btnReinforceEquip.Text = LocalText.GetString(!_btnReinforceEquip.LooksEnabled ? "Equipment_Reinforce_Done"
            : piece.ReinforceCount == _content.ReleaseLevel ? "Equipment_Release" : "Equipment_Btn_Reinforce_2");
    }

    public void OnResEquipCostume()
    {
        RefreshFigureUnit();
        _costumeObj.Show(_content.GetCostumeData());
    }

    private void StartEquipment()
    {
        foreach (var slot in _equipSlots) slot.ClickEvent = OnClick_EquipmentListItem;
        _btnReinforceEquip.Clicked += OnClick_ReinforceEquip;
    }

    private EquipListItem.EquipListItemData? Selected() => _content.Row.EquipListItemDatas.ElementAtOrDefault(_selectEquipIndex);

    private void OnClick_EquipmentListItem(ListItem.ListItemData data)
    {
        if (_selectEquipIndex == data.Index)
        {
            _content.OnEquipInfoPopup(data.Index);
            return;
        }

        _selectEquipIndex = data.Index;
        RefreshStat(false);
        RefreshEquipment();
    }

    private void OnClick_ReinforceEquip()
    {
        if (_btnReinforceEquip.LooksEnabled && Selected() is { } piece) _ = _content.OnHeroEquipInfoPopup(piece);
        else _content.OnEquipInfoPopup(_selectEquipIndex);
    }
}
