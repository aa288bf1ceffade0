using Game.Shell;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvApiModels.Hero;

namespace Game.Features.Heroes;

/// <content>A hero in the list, which the hero's own page shares.</content>
public sealed partial class HeroesContent
{
    public sealed class HeroData
    {
        /// <summary>Where heroes can grow, apart from levels: those come and go with every coin.</summary>
        private const HeroBadgeFlag Growth = HeroBadgeFlag.CanPromote | HeroBadgeFlag.CanSkillUp
            | HeroBadgeFlag.CanEquipReinforce_Weapon | HeroBadgeFlag.CanEquipReinforce_Armor | HeroBadgeFlag.CanEquipReinforce_Acc;

        public HeroData(HeroInventoryUnitWithCostume hero, bool isAcquired, bool isNewCheck, int index) =>
            (ListItemData, SkillLevels) = (Row(hero, isAcquired, isNewCheck, index), hero.SkillLevels ?? []);

        public HeroListItemLarge.HeroListItemLargeData ListItemData { get; private set; }

        public int[] SkillLevels { get; private set; }

        /// <summary>Takes over what has become of the player's hero.</summary>
        public void Update(HeroInventoryUnitWithCostume hero) =>
            (ListItemData, SkillLevels) = (Row(hero, true, false, ListItemData.Index), hero.SkillLevels ?? []);

        private static HeroListItemLarge.HeroListItemLargeData Row(HeroInventoryUnitWithCostume hero, bool isAcquired, bool isNewCheck, int index) =>
            new(hero, GameService.Instance.DataManager.Hero.GetUnitPower(hero.UnitMetaId), isNewCheck, index)
            {
                IsAcquiredHero = isAcquired,
                Flag = isAcquired ? Growth : HeroBadgeFlag.None,
            };
    }
}
