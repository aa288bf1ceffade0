/*
 * Checks the hero and helper state in Managers.Hero and Managers.Helper against the real tables.
 * The tests set an inventory through a server response or through single additions, then ask for
 * levels, costumes, growth and marks. Heroes are kept by slot but many questions are asked by unit
 * id, so the numbers in a test are one or the other. Costs and capacities are read from the tables
 * instead of being written down, which keeps the tests valid when the balance changes.
 */
using Game.Data;
using Game.Services;
using QvApiModels.Common;
using QvApiModels.Hero;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using static Game.Data.HeroDataManager;

namespace Game.Tests.Data;

/// <summary>Heroes and helpers, as the server lists them and as rewards bring them.</summary>
public sealed class HeroDataTest : DataTest
{
    private static HeroDataManager Heroes => Managers.Hero;

    private static UnitData FiveStars => Tables.UnitRepository.GetValues().First(unit => unit.BirthGrade == BirthGrade.Star5);

    /// <summary>
    /// The percentage is applied and rounded up before the constant is added, and the own value is
    /// taken off last. An own value of 101 gives 152 + 7 - 101 = 58.
    /// </summary>
    [Fact]
    public void What_others_add_to_a_value_is_the_total_without_the_heros_own()
    {
        int id = Tables.UnitStatRepository.GetValues()[0].Id;
        long own = Util.UnitStat(StatType.Hp, id, 10);
        Assert.Equal(MathF.Ceiling(own * 1.5f) + 7 - own, Util.AddedStat(StatType.Hp, id, 10, 0, equipStatPercent: 0.5f, equipStatConst: 7, 0, 0));
    }

    /// <summary>
    /// Slot 1 holds a unit that no table knows. It must count as 0 in stats and power and must not
    /// keep slot 2 from being completed and ranked.
    /// </summary>
    [Fact]
    public void An_unknown_hero_keeps_nobody_else_back()
    {
        Heroes.SetResponse(new() { Heroes = [Hero(1, 999_999), Hero(2, FiveStars.Id, level: 500)], Costumes = [new() { Id = 3, CostumeMetaId = FiveStars.NormalCostumeId, HeroSlotId = 2 }] });
        var hero = Heroes.GetHeroInventoryUnit(2)!;
        // Level 500 is cut down to the maximum for five stars without promotion. The costume is
        // found through its HeroSlotId of 2.
        Assert.Equal((GetHeroPromoteMaxLevel(5, 0), 3, FiveStars.NormalCostumeId), (hero.Level, hero.CostumeId, hero.CostumeMetaId));
        Assert.True(Heroes.GetUnitStat(2, StatType.Hp) > 0);
        Assert.Equal((0, 0), (Heroes.GetUnitStat(1, StatType.Hp), Heroes.GetUnitPower(999_999)));
        Assert.Equal([2L], Heroes.GetHighestPowers(1).Powers.Keys);
    }

    /// <summary>
    /// The hero arrives already wearing costume 4, while the costume list assigns number 3 to the
    /// same slot. What came with the hero wins.
    /// </summary>
    [Fact]
    public void What_a_hero_was_dressed_in_stays_on()
    {
        var dressed = Hero(1, FiveStars.Id);
        (dressed.CostumeId, dressed.CostumeMetaId) = (4, 9);
        Heroes.SetResponse(new() { Heroes = [dressed], Costumes = [new() { Id = 3, CostumeMetaId = FiveStars.NormalCostumeId, HeroSlotId = 1 }] });
        Assert.Equal((4, 9), (Heroes.GetHeroInventoryUnit(1)!.CostumeId, dressed.CostumeMetaId));
    }

    /// <summary>
    /// Starts with an empty bag, then adds exactly what the first promotion and the first level
    /// cost.
    /// </summary>
    [Fact]
    public void A_hero_can_grow_when_the_player_can_pay()
    {
        Heroes.SetResponse(new() { Heroes = [Hero(1, FiveStars.Id)] });
        Assert.False(Heroes.CanHeroesGrow() || Heroes.CanLevelUp(FiveStars.Id));
        var costs = GetHeroData(5, HeroGrowType.Promote, 1)!.Consumes.Concat(GetHeroData(5, HeroGrowType.LevelUp, 1)!.Consumes).Where(cost => cost.Type != HeroConsumeType.None);
        foreach (var cost in costs)
        {
            bool isCurrency = cost.Type == HeroConsumeType.Currency;
            // A soul stone cost does not name its item, since that depends on the hero; the id
            // comes from the unit.
            int id = cost.Type == HeroConsumeType.SameHeroSoulStone ? FiveStars.SoulStoneId : cost.Id;
            Managers.Inventory.UpdateReward(
                InventoryUpdateType.Acquires, new RewardItem { Type = isCurrency ? TransactionItemType.Currency : TransactionItemType.Item, MetaId = id, SlotId = id, Amount = cost.Amount });
        }

        Assert.True(Heroes.CanPromote(FiveStars.Id) && Heroes.CanHeroesGrow() && Heroes.CanLevelUp(FiveStars.Id));
        Assert.True(Managers.Badge.GetData(BadgeDataManager.Category.Hero) is BadgeDataManager.HeroData { HasPromotable: true });
        // At the highest promotion the answer is no, whatever the bag contains.
        Heroes.GetHeroInventoryUnit(1)!.PromoteCount = Tables.HeroRepository.MaxPromoteCount(5);
        Assert.False(Heroes.CanPromote(FiveStars.Id));
    }

    [Fact]
    public void A_new_hero_is_marked_where_heroes_are_shown()
    {
        int customer = Tables.FleaMarketCustomerRepository.GetReferenceHeroIds()[0];
        // A hero who is no customer is needed to show that the mark does not spill over to the
        // customer page.
        int other = Tables.UnitRepository.GetValues().First(unit => !Tables.FleaMarketCustomerRepository.GetReferenceHeroIds().Contains(unit.Id)).Id;
        Heroes.AddHeroData(1, other, 0, 0, true);
        Assert.Equal((true, false), (Heroes.IsNewBadgeHero(Page.Heroes, other), Heroes.HasNewBadgeHero(Page.FleaMarketCustomerCollect)));
        Heroes.AddHeroData(2, customer, 0, 0, true);
        // The same unit in another slot adds no further entry: three additions leave two heroes.
        Heroes.AddHeroData(3, customer, 0, 0, true);
        Assert.Equal((true, 2), (Heroes.IsNewBadgeHero(Page.FleaMarketCustomerCollect, customer), Heroes.GetHeroInventoryUnits().Count));
    }

    /// <summary>
    /// A count from the server is capped at the capacity, so two too many are shown as a full
    /// supply.
    /// </summary>
    [Fact]
    public void A_helper_takes_no_more_than_fits()
    {
        var row = Tables.HelperRepository.GetValues()[0];
        int capacity = row.Boosts[0].Capacity;
        Managers.Helper.SetAllHelperResponse(new() { Helpers = [new() { HelperId = row.Id, SupplyCounts = [capacity + 2] }] });
        Managers.Helper.SetSelectedHelper(row.Id);
        Assert.Equal($"{capacity}/{capacity}", Managers.Helper.SelectedHelper!.Boosts[0].GetCountString());

        // Without word of the server he takes what is in the bag.
        int item = Tables.BoostRepository.Get(row.Boosts[0].Id)!.ItemId;
        // The item must be in the bag before SetHelper, which here brings no SupplyCounts and so
        // falls back on the bag.
        Managers.Inventory.UpdateItemAmount(1, item, 1);
        Managers.Helper.SetHelper(new() { HelperId = row.Id });
        Assert.Equal(1, Managers.Helper.SelectedHelper.Boosts[0].Count);
        Assert.NotEqual(default, Managers.Helper.SelectedHelper.GetBonusBlockProperty());
        // An id of 0 clears the selection.
        Managers.Helper.SetSelectedHelper(0);
        Assert.Equal(0, Managers.Helper.SelectedMetaId);
    }

    private static HeroInventoryUnitWithCostume Hero(long slot, int unit, int level = 1) =>
        new() { Id = slot, UnitMetaId = unit, Level = level, SkillLevels = [1, 1, 1], EquipLevels = [0, 0, 0] };
}
