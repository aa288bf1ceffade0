/*
 * Shows a costume on its hero's motionless figure, with marks for being locked or worn. The record
 * settles ownership, hero and worn state when it is built. Show picks background and figure from
 * it and then calls SetLock and SetEquip. Both can also be called alone: SetLock draws again from
 * the current record, while SetEquip changes only the mark and not the record's IsEquip.
 */
using Game.Services.Assets;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;
using QvValues;
using HeroRow = QvMetaTable.Tables.UnitData;

namespace Game.Ui.Rows.Heroes;

/// <summary>A costume, worn by its hero, who stands still in it.</summary>
public sealed class HeroCostumeListItem : ListItem<HeroCostumeListItem.HeroCostumeListItemData>
{
    /// <summary>What is not owned yet keeps enough of its colours to be wished for.</summary>
    private static readonly GreyEffect Faded = new() { Amount = .3f };

    [Bind] private Image _imgBg;
    [Bind] private SkeletonGraphic _skeleton;
    [Bind] private Text _txtName;
    [Bind] private GameObject _goLock;
    [Bind] private GameObject _goEquip;

    /// <summary>What is not owned yet is seen through this.</summary>
    public Color LockedColor { get; set; } = Color.White;

    protected override void Show(HeroCostumeListItemData data)
    {
        var costume = data.CostumeData;
        // The costume's own background goes first, then the one for the hero's colour; a costume
        // whose hero is not in the tables gets none.
        _imgBg.Sprite = !string.IsNullOrEmpty(costume.BgResourceName) ? AtlasService.GetUnitCostumeBg(costume.BgResourceName)
            : data.UnitData is { } hero ? AtlasService.GetUnitCostumeBg(hero.ColorType) : null;
        // A null result means that the costume's own figure could not be set, and the general one
        // takes its place.
        if (GameUtils.SetSpine(_skeleton, costume.SDSpineId, costume.CostumeType, UnitSpineViewType.None) == null)
            GameUtils.SetSomebodysSpine(_skeleton, UnitSpineViewType.None);
        _skeleton.TimeScale = 0;
        _txtName.Value = LocalText.GetString(costume.StrName);
        SetLock();
        SetEquip(data.IsEquip);
    }

    public void SetLock()
    {
        // Does nothing before the row has a record. A new LockedColor shows only once this runs
        // again.
        if (Data is not HeroCostumeListItemData data) return;
        _goLock.SetActive(data.IsLock);
        // Effect and colour are written in the owned case too, so a recycled row loses the look of
        // a locked costume. The rows share one Faded object, so a change to it would reach them
        // together.
        _imgBg.Effect = _skeleton.Effect = data.IsLock ? Faded : null;
        _imgBg.Color = _skeleton.Color = data.IsLock ? LockedColor : Color.White;
    }

    public void SetEquip(bool isEquip) => _goEquip.SetActive(isEquip);

    public sealed class HeroCostumeListItemData : ListItemData
    {
        /// <param name="equippedCostumeId">What the hero wears now.</param>
        public HeroCostumeListItemData(int index, UnitCostumeData costume, int equippedCostumeId)
        {
            (Index, CostumeData) = (index, costume);
            // Null means not owned, and both SlotId 0 and IsLock follow from it.
            var owned = DataManager.Hero.GetHeroInventoryCostumeMetaId(costume.Id);
            SlotId = owned?.Id ?? 0;
            UnitData = MetaTableManager.UnitRepository.Get(costume.UnitId);
            IsLock = owned == null;
            // Ownership is required as well: if the hero's equipped id is 12 and costume 12 is not
            // in the inventory, it is shown as locked and not as worn.
            IsEquip = !IsLock && equippedCostumeId == costume.Id;
            // Asked separately from the costume, so a costume can be owned while its hero is not.
            IsAcquiredHero = DataManager.Hero.ContainsUnitMetaId(costume.UnitId);
        }

        /// <summary>The costume's place in the inventory, 0 while it is not owned.</summary>
        public long SlotId { get; }

        public UnitCostumeData CostumeData { get; }

        public HeroRow? UnitData { get; }

        public bool IsEquip { get; set; }

        public bool IsLock { get; }

        public bool IsAcquiredHero { get; }
    }
}
