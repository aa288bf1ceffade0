/*
 * Adds the level and one combined skill number to a unit row. UpdateView lets the base class draw
 * first and then writes the numbers from a HeroListItemData, which takes them from the inventory
 * hero when it is built. Later changes to Lv or the skill levels stay in the record until
 * UpdateView runs again.
 */
using System.Globalization;
using Game.Data;
using Game.Ui.Widgets;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Ui.Rows.Heroes;

/// <summary>A hero of the player, with level and how far the skills are.</summary>
public class HeroListItem : UnitListItem
{
    [Bind] private Text _txtLv;
    [Bind] private GameObject? _goSkillLv;
    [Bind] private Text? _txtSkillLv;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not HeroListItemData data) return;
        _txtLv.Value = data.Lv.ToString(CultureInfo.InvariantCulture);
        // The record holds only the trained levels, and the share that comes with the grade is
        // added here: 7 trained and 2 from the grade show as 9. A sum of 0 hides the skill part.
        int skillLv = data.SkillLv + HeroDataManager.GetHeroGradeSkillCount(data.Grade);
        SetActiveSkillLv(skillLv > 0);
        if (_txtSkillLv != null) _txtSkillLv.Value = skillLv.ToString(CultureInfo.InvariantCulture);
    }

    public void SetNumberColors(Color lv, Color skillLv)
    {
        _txtLv.Color = lv;
        if (_txtSkillLv != null) _txtSkillLv.Color = skillLv;
    }

    public void SetActiveSkillLv(bool active)
    {
        if (_goSkillLv != null) _goSkillLv.SetActive(active);
    }

    public class HeroListItemData : UnitListItemData
    {
        /// <summary>
        /// The base constructor runs first, so UnitData can already be asked for the grade; without
        /// a unit row the grade is 0.
        /// </summary>
        public HeroListItemData(HeroInventoryUnitWithCostume hero, int power, int index)
            : base(hero.UnitMetaId, hero.CostumeMetaId, hero.PromoteCount, hero.IsAwaken, index)
        {
            (Id, Lv, Power, Grade) = (hero.Id, hero.Level, power, (int)(UnitData?.BirthGrade ?? 0));
            SetSkillLv(hero.SkillLevels);
        }

        /// <summary>The hero's place in the inventory.</summary>
        public long Id { get; }

        public int Lv { get; set; }

        public int Grade { get; }

        public int SkillLv { get; private set; }

        public int Power { get; set; }

        /// <summary>What the hero's red mark may point to.</summary>
        public HeroBadgeFlag Flag { get; set; }

        /// <summary>
        /// Null counts as no skills. The total is kept and not the single levels, so a changed
        /// skill needs the whole array again.
        /// </summary>
        public void SetSkillLv(int[]? skillLevels) => SkillLv = HeroDataManager.GetTotalSkillLevel(skillLevels ?? []);
    }
}
