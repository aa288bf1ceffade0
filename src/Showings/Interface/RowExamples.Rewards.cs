/*
 * Makes sample rewards of many kinds for the one reward row path, and holds the helpers that build
 * them. Rewards gathers currencies, items, heroes, costumes and helpers from the tables, then adds
 * a quest point row and a soul stone tied to a hero. Reward is the short way to
 * UIUtils.GetRewardData and is used for item, hero, tower and league rows as well.
 */
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvMetaTable.Defines;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;

namespace Showings.Interface;

/// <content>What players get.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Rewards()
    {
        // Currency amounts grow with the square of the index, 0, 17,000, 68,000 up to 425,000, to
        // try short and long numbers. Items are numbered across all categories, so their amounts
        // run 0, 3, 6 without starting over. An item of a time type may appear twice.
        yield return ("UI/Rows/RewardListItem",
        [
            .. Tables.CurrencyRepository.GetValues().Take(6).Select(static (row, i) => Reward(Kind.Currency, row.Id, i * i * 17_000)),
            .. Enum.GetValues<ItemCategory>().SelectMany(static category => Tables.ItemRepository.GetValues().Where(item => item.Category == category).Take(2))
                .Select(static (row, i) => Reward(Kind.Item, row.Id, i * 3)),
            .. Tables.ItemRepository.GetValues().Where(static item => SlotListItem.IsTimeType(item.ConsumeType)).Take(2).Select(static row => Reward(Kind.Item, row.Id, 2)),
            .. Tables.UnitRepository.GetValues().Take(5).Select(static (row, i) => Reward(Kind.Hero, row.Id, i)),
            .. Tables.UnitCostumeRepository.GetValues().Where(static row => row.CostumeType != CostumeType.Normal).TakeLast(2).Select(static row => Reward(Kind.HeroCostume, row.Id, 1)),
            .. Tables.HelperRepository.GetValues().Take(3).Select(static row => Reward(Kind.HelperPortrait, row.Id, 1)),
            new QuestPointListItem.QuestPointListItemData(0, Tables.QuestRepository.GetValues()[0].Id, 20),
            MadeFromHero(),
        ]);
    }

    /// <summary>
    /// The ! only quiets the compiler and checks nothing, so kind and id must name something
    /// GetRewardData can resolve, or a null goes into the row list.
    /// </summary>
    private static RewardListItem.RewardListItemData Reward(Kind kind, int id, int amount) => UIUtils.GetRewardData(kind, id, amount, 0, TransactionItemType.None, 0)!;

    /// <summary>
    /// Skips Reward because that always passes None and 0 as the source; here the source is the
    /// hero whose soul stone it is. Needs at least two units in the table.
    /// </summary>
    private static RewardListItem.RewardListItemData MadeFromHero()
    {
        var hero = Tables.UnitRepository.GetValues()[1];
        return UIUtils.GetRewardData(Kind.SoulStone, hero.SoulStoneId, 20, 0, TransactionItemType.Hero, hero.Id)!;
    }
}
