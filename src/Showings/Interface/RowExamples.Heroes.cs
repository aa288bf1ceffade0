/*
 * Makes sample rows for heroes, their equipment and costumes, and helpers, paired with their UI
 * paths. Heroes turns the unit table into an invented inventory, from which the hero cards,
 * equipment and rate rows are made; the helper rows start from the helper table. Within a list,
 * the row's index decides which state it shows, so one list covers several looks. Nothing is built
 * until the iterators are read, and the timed locks are counted from that moment.
 */
using Game.Data;
using Game.Ui.Rows;
using Game.Ui.Rows.Helpers;
using Game.Ui.Rows.Heroes;
using Game.Ui.Rows.Rewards;
using QvApiModels.Hero;
using QvMetaTable.Defines;
using static Game.Services.Util;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;

namespace Showings.Interface;

/// <content>Heroes and helpers.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> HeroCards()
    {
        var heroes = Heroes();
        // The second hero is new and the third is not acquired; the rest are plain.
        yield return ("UI/Rows/Hero/HeroListItemLarge",
        [
            .. heroes.Take(6).Select(static (hero, i) => new HeroListItemLarge.HeroListItemLargeData(hero, 0, false, i) { IsNew = i == 1, IsAcquiredHero = i != 2 }),
        ]);
        yield return ("UI/Rows/Hero/HeroListItem", [.. heroes.Take(5).Select(static (hero, i) => new HeroListItem.HeroListItemData(hero, 0, i))]);
        // Each of the five rows shows a different state: selected, locked, cursed twice, already
        // used in the guild war, and locked for a time. The lock ends 7,500,000 ms after the row
        // is built, which is 2 hours and 5 minutes.
        yield return ("UI/Rows/Hero/DeckHeroListItem",
        [
            .. heroes.Take(5).Select(static (hero, i) => new DeckHeroListItem.DeckHeroListItemData(hero, i)
            {
                IsSelected = i == 0, IsLock = i == 1, ClownCursedStack = i == 2 ? 2 : 0, IsGuildWarAlreadyUsed = i == 3, AdventLockEndTime = i == 4 ? GetCurrentTimeStampMilliseconds() + 7_500_000 : 0,
            }),
        ]);
        yield return ("UI/Rows/Hero/DeckHeroListItemLarge",
        [
            .. heroes.Take(2).Select(static (hero, i) => new DeckHeroListItemLarge.DeckHeroListItemLargeData(hero, i) { ClownCursedStack = i * 2, IsCursedBan = i == 1 }),
        ]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> HeroThings()
    {
        var hero = Heroes()[0];
        yield return ("UI/Rows/Hero/HeroCostumeListItem",
        [
            .. Tables.UnitCostumeRepository.GetValues().TakeLast(3).Select(static (row, i) => new HeroCostumeListItem.HeroCostumeListItemData(i, row, row.Id)),
        ]);
        // The equipment rows are not made here but read from the data of a large hero card, so
        // they follow whatever that class derives from the hero.
        yield return ("UI/Rows/Hero/EquipListItem", [.. new HeroListItemLarge.HeroListItemLargeData(hero, 0, false, 0).EquipListItemDatas]);
        // The reward itself is given amount 0, since the counts stand in Amount and NeedAmount.
        // The first row has more than it needs, 1,254,000 for 800, and the second too little, 12
        // for 40.
        yield return ("UI/Rows/Hero/HeroUpConsumeListItem",
        [
            new HeroUpConsumeListItem.HeroUpConsumeListItemData { ListItemData = Reward(Kind.Currency, InventoryDataManager.GoldId, 0), Amount = 1_254_000, NeedAmount = 800 },
            new HeroUpConsumeListItem.HeroUpConsumeListItemData { ListItemData = Reward(Kind.SoulStone, 9301001, 0), Amount = 12, NeedAmount = 40 },
        ]);
        yield return ("UI/Rows/Hero/EquipPassiveListItem",
        [
            .. Tables.PassiveSkillRepository.GetValues().Take(2).Select(static (row, i) => new EquipPassiveListItem.EquipPassiveListItemData(row) { IsSelect = i == 1 }),
        ]);
        yield return ("UI/Rows/Hero/HeroRateListItem",
            [.. Heroes().Take(2).Select(static (hero, i) => new HeroRateListItem.HeroRateListItemData(hero.UnitMetaId, 0, 0, false, 0.7125f * (i + 1), i))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Helpers()
    {
        var helpers = Tables.HelperRepository.GetValues();
        yield return ("UI/Rows/Helper/HelperListItem",
        [
            .. helpers.Take(4).Select(static (row, i) => new HelperListItem.HelperListItemData(i, row, true, i != 2) { IsSelected = i == 0, IsNew = i == 1 }),
        ]);
        yield return ("UI/Rows/Helper/HelperTavernListItem", [.. helpers.TakeLast(2).Select(static (row, i) => new HelperListItem.HelperListItemData(i, row, i == 0, i == 0))]);
        // This helper is made on the spot from the fourth table row, so the table needs at least
        // four. It is updated with null before the row receives it, so no record of a player's own
        // helper is used.
        var resting = new HelperDataManager.Helper(helpers[3].Id);
        resting.Update(null);
        yield return ("UI/Rows/Helper/HelperSetupListItem", [new HelperSetupListItem.ItemData(0, resting) { AdventLockEndTime = GetCurrentTimeStampMilliseconds() + 7_500_000 }]);
        yield return ("UI/Rows/Helper/HelperRateListItem", [new HelperRateListItem.HelperRateListItemData(new HelperPortraitListItem.HelperPortraitListItemData(0, helpers[0]), 12.5f)]);
    }

    /// <summary>
    /// Player units are left out and the highest birth grades come first; equal grades keep their
    /// table order, as the sort is stable. Numbering follows the sort, so the first hero is Id 1 at
    /// level 1 and the third Id 3 at level 15 with equipment 8, 3, 0. Each call converts the whole
    /// table into new objects, so a change to one result does not show in another. Indexing the
    /// result, as HeroThings does, needs at least one such unit.
    /// </summary>
    private static HeroInventoryUnitWithCostume[] Heroes() =>
    [
        .. Tables.UnitRepository.GetValues().Where(static row => row.SpeciesType != SpeciesType.Player).OrderByDescending(static row => row.BirthGrade).Select(static (row, i) =>
            new HeroInventoryUnitWithCostume
            {
                Id = i + 1, UnitMetaId = row.Id, Level = (i * 7) + 1, PromoteCount = i % 3, IsAwaken = i == 1, SkillLevels = [i + 1, 1, 1], EquipLevels = [i * 4, 3, 0],
            }),
    ];
}
