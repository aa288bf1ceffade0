/*
 * Lights a dot when a hero has at least one of the chosen ways to grow. The owner sets the hero
 * and the flags, then calls UpdateView, since neither setter redraws and no event is followed
 * here.
 */
using Game.Data;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>The red mark of a hero who can grow. Its owner asks it anew whenever it redraws.</summary>
public sealed class UIHeroBadge : ContentViewBase
{
    [Bind] private GameObject _goDot;

    private int? _heroMetaId;

    public HeroBadgeFlag Flags1 { get; set; }

    public void SetData(int heroMetaId) => _heroMetaId = heroMetaId;

    public void SetFlag(HeroBadgeFlag flags) => Flags1 = flags;

    public void SetActive(bool active) => _goDot.SetActive(active);

    public void UpdateView() => SetActive(_heroMetaId is { } id && IsLit(DataManager.Hero, id));

    /// <summary>
    /// Only flagged checks are asked, and the first success ends the search. Equipment is asked by
    /// slot: 0 weapon, 1 armor, 2 accessory.
    /// </summary>
    private bool IsLit(HeroDataManager heroes, int id) =>
        (Flags1.HasFlag(HeroBadgeFlag.CanPromote) && heroes.CanPromote(id))
        || (Flags1.HasFlag(HeroBadgeFlag.CanSkillUp) && heroes.CanSkillReinforce(id))
        || (Flags1.HasFlag(HeroBadgeFlag.CanEquipReinforce_Weapon) && heroes.CanEquipmentReinforce(id, 0))
        || (Flags1.HasFlag(HeroBadgeFlag.CanEquipReinforce_Armor) && heroes.CanEquipmentReinforce(id, 1))
        || (Flags1.HasFlag(HeroBadgeFlag.CanEquipReinforce_Acc) && heroes.CanEquipmentReinforce(id, 2));
}
