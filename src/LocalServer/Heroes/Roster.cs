/*
 * Holds what a player owns in heroes, costumes and helpers, and keeps the values derived from it
 * in step. Lookups hand out the stored records, so a change made by a caller is a change to the
 * player's state, and Refresh must follow it if it touches fates or power. Add and AddCostume link
 * heroes and costumes to each other whichever comes first, and report to the quests as they go.
 */
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>A player's heroes, costumes and helpers. New ones come by <see cref="Player.Grant"/>.</summary>
internal sealed partial class Roster(Player player)
{
    public const int DeckSize = 5;
    private readonly RosterState _state = CallTheRoll(player);

    /// <summary>The stored records themselves: whoever keeps one in a state of their own takes a <see cref="HeroRules.Copy"/>.</summary>
    public IReadOnlyList<HeroInventoryUnitWithCostume> All => _state.Heroes;

    public IReadOnlyList<HeroInventoryCostume> Costumes => _state.Costumes;

    public IReadOnlyList<int> Helpers => _state.Helpers;

    public IReadOnlyList<int> FateLevels => _state.FateLevels;

    /// <summary>
    /// Worked out anew at each read, so a caller that needs it for many heroes should read it once,
    /// as Refresh does.
    /// </summary>
    public IReadOnlyDictionary<GlobalBuffType, float> FateBuffs => Fates.BuffsOf(player.Call.Tables, _state.FateLevels);

    /// <summary>The five strongest, the strongest first.</summary>
    public List<HeroInventoryUnitWithCostume> Best => HeroRules.Best(_state.Heroes);

    /// <summary>The power of those five, which is the player's.</summary>
    public int Power => Best.Sum(hero => hero.BattlePower);

    /// <summary>
    /// Takes the id of the player's own slot, not that of the unit; FindByUnit searches by the
    /// latter. Absent heroes are not found by either.
    /// </summary>
    public HeroInventoryUnitWithCostume? Find(long slotId) => _state.Heroes.Find(hero => hero.Id == slotId);

    public HeroInventoryUnitWithCostume Get(long slotId) => Find(slotId) ?? throw new Refusal(QvErrorCode.ECH_HERO_NOT_FOUND_IN_INVENTORY);

    public (HeroInventoryUnitWithCostume Hero, UnitData Unit) GetWithUnit(long slotId)
    {
        HeroInventoryUnitWithCostume hero = Get(slotId);
        return (hero, player.Call.Tables.UnitRepository.GetOrThrow(hero.UnitMetaId));
    }

    public HeroInventoryUnitWithCostume? FindByUnit(int unitId) => _state.Heroes.Find(hero => hero.UnitMetaId == unitId);

    public HeroInventoryCostume? FindCostume(int costumeId) => _state.Costumes.Find(costume => costume.CostumeMetaId == costumeId);

    public bool HasHelper(int helperId) => _state.Helpers.Contains(helperId);

    /// <summary>To be called after a hero has changed: fates and powers follow.</summary>
    public void Refresh()
    {
        // The order matters: the buffs are read from these levels, each hero's power from the
        // buffs, and the player's power from the heroes. Moving a step up would let it work with
        // stale values.
        _state.FateLevels = Fates.ReachedLevels(player.Call.Tables, _state.Heroes);
        IReadOnlyDictionary<GlobalBuffType, float> buffs = FateBuffs;
        foreach (HeroInventoryUnitWithCostume hero in _state.Heroes) hero.BattlePower = Logics.GetBattlePower(player.Call.Tables, hero, buffs);
        // Reports the new total, the sum of the five strongest, and not the difference.
        player.Reached(QuestObject.UserCombatPower, Power);
    }

    public HeroInventoryUnitWithCostume Add(UnitData unit)
    {
        HeroInventoryUnitWithCostume hero = HeroRules.Newborn(unit, player.NextSlotId(), player.Call.NowMs);
        // The hero must be in the list before AddCostume below, which finds the owner through
        // FindByUnit. Otherwise the new plain costume would get owner 0.
        _state.Heroes.Add(hero);
        // A costume may have come before its hero.
        foreach (HeroInventoryCostume costume in _state.Costumes)
            if (player.Call.Tables.UnitCostumeRepository.Get(costume.CostumeMetaId)?.UnitId == unit.Id) costume.HeroSlotId = hero.Id;
        // An owned normal costume is worn as it is; a new one is made only if there is none, so
        // the player gets no duplicate here.
        HeroInventoryCostume plain = FindCostume(unit.NormalCostumeId) ?? AddCostume(player.Call.Tables.UnitCostumeRepository.GetOrThrow(unit.NormalCostumeId));
        (hero.CostumeId, hero.CostumeMetaId) = (plain.Id, plain.CostumeMetaId);
        // One more hero can reach new fates, whose buffs change the power of the others too, so
        // the whole roster is reckoned again.
        Refresh();
        player.Did(QuestObject.HeroCollection, 1, unit.Id);
        player.Reached(QuestObject.HeroLevel, hero.Level, unit.Id);
        return hero;
    }

    public HeroInventoryCostume AddCostume(UnitCostumeData row)
    {
        // The owner is 0 while the player lacks the hero. Add fills it in when the hero arrives.
        var costume = new HeroInventoryCostume { Id = player.NextSlotId(), CostumeMetaId = row.Id, HeroSlotId = FindByUnit(row.UnitId)?.Id ?? 0 };
        _state.Costumes.Add(costume);
        return costume;
    }

    public void AddHelper(int helperId)
    {
        _state.Helpers.Add(helperId);
        player.Did(QuestObject.HelperCollection, 1, helperId);
    }
}
