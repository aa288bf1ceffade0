/*
 * Draws a hero's large card: what HeroListItem shows, plus name, new mark, badge, equipment, plate
 * and crest. The record prepares the name and equipment records when it is built. UpdateView runs
 * the base class first, then fills these parts and settles the grey look last. The overrides of
 * SetGrayScale and SetUIEffectModeInGroup carry a change of look on to the plate, crest and
 * equipment.
 */
using Game.Data;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Heroes;

/// <summary>A hero on a large card, with name and equipment.</summary>
public sealed class HeroListItemLarge : HeroListItem
{
    [Bind] private Text? _txtName;
    [Bind] private Image _imgPlate;
    [Bind] private Image _imgCrest;
    [Bind] private GameObject? _goNew;
    [Bind] private UIHeroBadge? _badge;
    [Bind] private EquipListItem[] _equips = [];

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not HeroListItemLargeData data) return;
        if (_txtName != null) _txtName.Value = data.Name;
        if (_goNew != null) _goNew.SetActive(data.IsNew);
        ShowBadge(data);
        // Cells and records are matched by index. A cell without a record gets null and hides
        // itself, as do the cells of a hero who is not acquired.
        for (int i = 0; i < _equips.Length; i++) _equips[i].UpdateView(data.IsAcquiredHero ? data.EquipListItemDatas.ElementAtOrDefault(i) : null);
        // Needed for an acquired hero too, because this call chooses plate and crest; without it a
        // recycled card would keep those of the hero before.
        if (data.UnitData is { } unit) SetGrayScale(!data.IsAcquiredHero, unit.ColorType, unit.BirthGrade);
    }

    public override void SetUIEffectModeInGroup(UIEffectMode mode = UIEffectMode.None)
    {
        base.SetUIEffectModeInGroup(mode);
        foreach (var equip in _equips) equip.SetUIEffectModeInGroup(mode);
    }

    public override void SetGrayScale(bool isGray, ColorType color, BirthGrade grade)
    {
        base.SetGrayScale(isGray, color, grade);
        // A grey card takes the purple plate whatever the hero's colour; the crest depends on the
        // grade alone.
        _imgPlate.Sprite = AtlasService.GetCardPlate(isGray ? ColorType.Purple : color, grade);
        _imgCrest.Sprite = AtlasService.GetCardCrest(grade);
    }

    protected override Sprite? FaceOf(UnitData unit, CostumeType costume) => AtlasService.GetUnitLargeIcon(unit.ResourceId, ResourceType.Illust, costume, unit.SpecialDayId);

    private void ShowBadge(HeroListItemLargeData data)
    {
        if (_badge == null) return;
        _badge.SetFlag(data.Flag);
        // A badge needs both a flag and a known unit. Otherwise it is switched off, so that a
        // recycled card does not keep an old one.
        if (data is { Flag: not HeroBadgeFlag.None, UnitData: { } unit })
        {
            _badge.SetData(unit.Id);
            _badge.UpdateView();
        }
        else
        {
            _badge.SetActive(false);
        }
    }

    public sealed class HeroListItemLargeData : HeroListItemData
    {
        public HeroListItemLargeData(HeroInventoryUnitWithCostume hero, int power, bool isNewCheck, int index) : base(hero, power, index)
        {
            Name = LocalText.GetString(UnitData?.StrName);
            IsNew = isNewCheck && DataManager.Hero.IsNewBadgeHero(HeroDataManager.Page.Heroes, hero.UnitMetaId);
            SetEquipListItemDatas(hero);
        }

        /// <summary>Weapon, armour and accessory.</summary>
        public List<EquipListItem.EquipListItemData> EquipListItemDatas { get; } = [];

        public string Name { get; }

        /// <summary>
        /// True unless the caller says otherwise. It must be set before UpdateView to show a hero
        /// in grey and without equipment.
        /// </summary>
        public bool IsAcquiredHero { get; set; } = true;

        public bool IsNew { get; set; }

        /// <summary>
        /// Can be called again after a change to the hero: the list is emptied first, so pieces do
        /// not pile up, and it stays empty when the unit is unknown.
        /// </summary>
        public void SetEquipListItemDatas(HeroInventoryUnitWithCostume hero)
        {
            EquipListItemDatas.Clear();
            if (UnitData == null) return;
            // This order gives each piece its slot, and the hero's level, skill and lock arrays
            // are read by the same index.
            int[] pieces = [UnitData.EquipWeaponId, UnitData.EquipArmorId, UnitData.EquipAccessoryId];
            for (int i = 0; i < pieces.Length; i++)
                EquipListItemDatas.Add(new EquipListItem.EquipListItemData(
                    pieces[i], Of(hero.EquipLevels, i), Of(hero.PassiveSkillIds, i), Of(hero.PassiveSkillLockedFlags, i), i));

            // The arrays may be null or too short: levels of 5 and 3 give 5, 3 and 0, and a
            // missing lock flag counts as false.
            static T? Of<T>(T[]? values, int slot) => values == null ? default : values.ElementAtOrDefault(slot);
        }
    }
}
