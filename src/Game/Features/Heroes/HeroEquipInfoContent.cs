using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;

namespace Game.Features.Heroes;

/// <summary>A piece of the hero's equipment, and the ways on from there: upgrading it, unleashing it, and another passive skill.</summary>
public sealed class HeroEquipInfoContent : ContentBase
{
    private HeroDetailContent _detail = null!;
    private int _index;
    private HeroEquipInfoPopup? _view;

    public EquipListItem.EquipListItemData Piece => _detail.Row.EquipListItemDatas[_index];

    public bool IsAcquiredHero => _detail.IsAcquiredHero;

    /// <summary>The level at which a piece is unleashed.</summary>
    public int ReleaseLevel => _detail.ReleaseLevel;

    public bool IsFull => Piece.ReinforceCount == ReleaseLevel;

    public bool HasStep => Piece.Step.Data is { CurrencyAmount1: > 0 };

    /// <param name="detail">Whose equipment it is.</param>
    /// <param name="index">Weapon, armour or accessory.</param>
    public void SetData(HeroDetailContent detail, int index) => (_detail, _index) = (detail, index);

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.HeroEquipInfo, popup =>
    {
        _view = (HeroEquipInfoPopup)popup;
        _view.OnInitialize(this);
    });

    public void OnReinforcePopup() => _ = _detail.OnHeroEquipInfoPopup(Piece);

    public void OnPassiveChangePopup() => _detail.OnEquipPassivePopup(_index);

    public void OnLock() => _detail.OnReqLockEquipPassiveSkill(_index, !Piece.IsPassiveSkillLocked);

    /// <summary>The piece has changed.</summary>
    public void UpdateView()
    {
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }
}
