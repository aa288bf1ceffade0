/*
 * Fills the game's data managers with a made-up player, so that screens have something to show
 * without a server. Fill is the entry point and runs the private steps of the class one after
 * another. WearCostumes is separate and needs the heroes that Fill has set. Rows come from the
 * meta tables, so most ids follow the game's own data.
 */
using Game.Data;
using Game.Shell;
using QvApiModels.Hero;
using QvApiModels.Inventory;
using QvMetaTable.Defines;
using BagResponse = QvApiModels.Inventory.ListResponse;

namespace Showings.Interface;

/// <summary>Somebody who has played for a week.</summary>
internal static partial class ExamplePlayer
{
    /// <summary>
    /// The market, the raid, the war and the event pass aren't filled here; their own methods are
    /// called for that.
    /// </summary>
    public static void Fill(GameService game)
    {
        FillProfile(game);
        FillPostbox(game);
        var inventory = game.DataManager.Inventory;
        inventory.SetInventoryCurrencies([
            Money(InventoryDataManager.GoldId, 125400), Money(InventoryDataManager.FreeDiaId, 1280), Money(InventoryDataManager.MileageId, 40),
            Money(9100001, 182400), Money(9100019, 1280), Money(9100003, 340), Money(9100021, 37), Money(9100022, 60), Money(9100023, 80), Money(9100012, 214),
        ]);
        FillHeroes(game);
        // Counts up inside the query below and gives both the id and the amount. The id is set
        // first, which raises the count before the amount uses it: item 1 has 8 pieces, item 6 has
        // 3.
        int slot = 0;
        inventory.SetInventoryItems([.. game.MetaTableManager.ItemRepository.ItemDatas
            .Where(static item => item.IsDisplayInventory)
            .Select(item => new BagResponse.InventoryItem { Id = ++slot, ItemMetaId = item.Id, Count = (slot * 7 % 40) + 1 })]);
        FillRoad(game);
        FillTavern(game);
        FillModes(game);
        FillExpeditions(game);
        FillGuild(game);
        FillShops(game);
    }

    /// <summary>Whoever has a costume that can be won has won it, and wears it.</summary>
    public static void WearCostumes(GameService game)
    {
        foreach (var costume in game.MetaTableManager.UnitCostumeRepository.GetValues().Where(static row => row.CostumeType >= CostumeType.Costume_01))
        {
            // A hero the player doesn't have is skipped, so the heroes must be set before this
            // runs.
            if (game.DataManager.Hero.GetHeroInventoryUnitMetaId(costume.UnitId) is not { } hero) continue;
            game.DataManager.Hero.AddCostumeData(costume.Id, costume.Id, hero.Id, false);
            // With several such costumes for one hero, all are added and the last in table order
            // is worn.
            hero.CostumeMetaId = costume.Id;
        }
    }

    /// <summary>Most heroes, the first ones raised the most. One is new.</summary>
    private static void FillHeroes(GameService game)
    {
        // The player's own units are left out before counting, so every index below counts heroes
        // only.
        var units = game.MetaTableManager.UnitRepository.GetValues().Where(static unit => unit.SpeciesType != SpeciesType.Player).ToArray();
        game.DataManager.Hero.OnInitialize();
        // The last eight heroes stay unowned, though every unit has its normal costume listed.
        // Levels fall by 2 from 42 and stop at 1, which the 22nd hero reaches; the fourth is set
        // to 60. Equipment falls by 1 a hero and stops at 0, so the sixth has 7, 3 and 0. The
        // third and tenth are exceptions, with a first piece at 16 and all three at 10.
        game.DataManager.Hero.SetResponse(new ListWithCostumeResponse
        {
            Heroes = [.. units.Take(units.Length - 8).Select(static (unit, i) => new HeroInventoryUnitWithCostume
            {
                Id = i + 1,
                UnitMetaId = unit.Id,
                Level = i == 3 ? 60 : Math.Max(42 - (2 * i), 1),
                PromoteCount = i switch { 3 => 0, 4 or 5 => (int)unit.BirthGrade, _ => i % 3 },
                IsAwaken = i == 5 && unit.CanAwaken,
                SkillLevels = [.. HeroDataManager.GetNewSkillLevels((int)unit.BirthGrade).Select((_, skill) => i < 9 ? 3 - (skill % 2) : 1)],
                EquipLevels = i == 9 ? [10, 10, 10] : [i == 2 ? 16 : Math.Max(12 - i, 0), Math.Max(8 - i, 0), Math.Max(5 - i, 0)],
                PassiveSkillIds = [i == 2 ? 801 : 0, 0, 0],
                PassiveSkillLockedFlags = [false, false, false],
                CostumeMetaId = unit.NormalCostumeId,
            })],
            Costumes = [.. units.Select(static (unit, i) => new HeroInventoryCostume { Id = i + 1, CostumeMetaId = unit.NormalCostumeId, HeroSlotId = i + 1 })],
        });
    }

    /// <summary>
    /// The currency's id doubles as the entry's own id, so a currency should be listed only once.
    /// </summary>
    private static CurrencyResponse.InventoryCurrency Money(int id, long count) => new() { Id = id, CurrencyId = id, Count = count };
}
