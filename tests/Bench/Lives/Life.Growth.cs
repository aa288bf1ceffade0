using LocalServer;
using LocalServer.Campaign;
using LocalServer.Heroes;
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.Hero;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;

namespace Bench.Lives;

/// <content>What he makes of his troop. He buys what brings the most power for its price, and saves up where only gold is lacking.</content>
internal sealed partial class Life
{
    /// <summary>What one is worth in diamonds. Things that serve nothing else count little.</summary>
    private static readonly Dictionary<int, double> Worth = new()
    {
        [Currencies.Gold] = 1 / 200.0,
        [Currencies.HeroExp] = 1 / 80.0,
        [Currencies.SoulDust] = 1,
    };

    private const double OtherWorth = 0.5;

    /// <summary>How much less he cares for heroes outside his troop.</summary>
    private const double ReserveInterest = 0.1;

    /// <summary>A promotion also lets the hero grow on.</summary>
    private const double RoomToGrow = 5;

    private const int MostSteps = 400;
    private const int PassiveStone = 9100024;
    private const int GoldToSpare = 150_000;
    private const int ResetFee = 50;
    private const int WorthResetting = 12;

    /// <summary>What he has too little of, with how much the nearest next step of his troop lacks, or else that of another hero.</summary>
    private readonly Dictionary<int, (bool IsForReserve, long Amount)> _missing = [];

    private void Grow(Diary diary)
    {
        for (int i = 0; i < MostSteps; i++)
        {
            var steps = _server.Look(FindSteps);
            Step? next = null;
            foreach (var step in steps.OrderByDescending(static step => step.Gain))
            {
                if (step.Lacks == 0) next = step;
                else if (step.IsForTroop) diary.NoteLack(Today, step.Lacks);
                if (next != null || (step.Lacks == Currencies.Gold && step.IsForTroop)) break;
            }

            if (next == null || !next.Take()) break;
        }

        // That may have fulfilled a fate, which makes all heroes stronger.
        _server.TellFates();
    }

    /// <summary>A better hero of a colour takes over what the old one was raised with.</summary>
    private void HandDown()
    {
        long old = _server.Look(static player =>
        {
            if (player.Bag.Currency(Currencies.Diamonds) < ResetFee) return 0;
            var favourites = FavouritesOf(player);
            return favourites.Select(best =>
            {
                if (best.Level >= Logics.Growth.GetMaxLevel(Tables, Unit(best), best.PromoteCount)) return 0;
                return player.Heroes.All.Where(hero => Unit(hero).ColorType == Unit(best).ColorType && !favourites.Contains(hero) && hero.Level > best.Level + WorthResetting)
                    .MaxBy(static hero => hero.Level)?.Id ?? 0;
            }).FirstOrDefault(static id => id != 0);
        });
        if (old != 0) _server.Send(HeroApi.HeroResetLevel, new HeroResetLevelRequest { SlotId = old, TransactionId = NewId });
    }

    /// <summary>Who has gold to spare tries for a better passive on his troop's gear.</summary>
    private void ChangePassives()
    {
        while (_server.Look(player => player.Bag.Currency(PassiveStone) == 0 || player.Bag.Currency(Currencies.Gold) < GoldToSpare ? default
            : FavouritesOf(player).SelectMany(static hero => hero.PassiveSkillIds!.Index().Where(static piece => piece.Item != 0).Select(piece => (hero.Id, piece.Index))).OrderBy(piece => (piece.Id + _battles) % 7).FirstOrDefault())
            is { Id: not 0 } piece)
        {
            var position = (EquipPosition)piece.Index;
            if (_server.Send(HeroApi.ChangeEquipPassiveSkill, new ChangeEquipPassiveSkillRequest { SlotId = piece.Id, EquipPosition = position }) == null) return;
            _server.Send(HeroApi.ConfirmEquipPassiveSkill, new ConfirmEquipPassiveSkillRequest { SlotId = piece.Id, EquipPosition = position, SelectNew = true });
        }
    }

    private List<Step> FindSteps(Player player)
    {
        List<Step> steps = [];
        _missing.Clear();
        var favourites = FavouritesOf(player).ToHashSet();
        bool canPromote = UnlockFeature.IsOpen(player, ContentsType.Promote), canLearn = UnlockFeature.IsOpen(player, ContentsType.SkillUp), canForge = UnlockFeature.IsOpen(player, ContentsType.Equip);
        foreach (var hero in player.Heroes.All)
        {
            var unit = Unit(hero);
            long id = hero.Id;
            if (hero.Level < Logics.Growth.GetMaxLevel(Tables, unit, hero.PromoteCount))
                Add(hero, Logics.Growth.GetLevelUpPrice(Tables, unit, hero.Level, 1), 1, static grown => grown.Level++, () => _server.Send(HeroApi.LevelUp, new LevelupRequest { SlotId = id, LevelupCount = 1 }) != null);
            if (canPromote && hero.PromoteCount < Tables.HeroRepository.MaxPromoteCount((int)unit.BirthGrade))
                Add(hero, Logics.Growth.GetPromotePrice(Tables, unit, hero.PromoteCount), RoomToGrow, static grown => grown.PromoteCount++, () => _server.Send(HeroApi.Promote, new PromoteRequest { SlotId = id }) != null);
            else if (canPromote && unit.CanAwaken && !hero.IsAwaken)
                Add(hero, Logics.Growth.GetAwakenPrice(Tables, unit), 1, static grown => grown.IsAwaken = true, () => _server.Send(HeroApi.Awake, new AwakeRequest { SlotId = id }) != null);
            if (canLearn && hero.SkillLevels!.Sum(static level => level - 1) < Logics.Growth.GetMaxSkillUps(Tables, unit))
                Add(hero, Logics.Growth.GetSkillUpPrice(Tables, unit, hero.SkillLevels!, 1), 1, static grown => grown.SkillLevels![^1]++, () => _server.Send(HeroApi.SkillUp, new SkillUpRequest { SlotId = id, SkillUpCount = 1 }) != null);
            int[] gear = Logics.EquipmentIds(unit, hero.EquipLevels!, Tables.EquipmentLvRepository);
            for (int i = 0; canForge && i < gear.Length; i++)
            {
                int piece = i;
                if (Tables.EquipmentReinforceRepository.Get(gear[i]) is { } row && Logics.Growth.GetReinforcePrice(row) is { Count: > 0 } price)
                    Add(hero, price, 1, grown => grown.EquipLevels![piece]++, () => _server.Send(HeroApi.EquipLevelUp, new EquipLevelupRequest { SlotId = id, EquipPosition = (EquipPosition)piece }) != null);
            }
        }

        return steps;

        void Add(HeroInventoryUnitWithCostume hero, List<Price>? price, double interest, Action<HeroInventoryUnitWithCostume> grow, Func<bool> take)
        {
            if (price is not { Count: > 0 }) return;
            var grown = HeroRules.Copy(hero);
            grow(grown);
            int gain = Logics.GetBattlePower(Tables, grown, null) - Logics.GetBattlePower(Tables, hero, null);
            bool isForTroop = favourites.Contains(hero);
            double cost = price.Sum(static part => part.Amount * Worth.GetValueOrDefault(part.Id, OtherWorth));
            var missing = price.Select(part => (part.Id, Amount: part.Amount - (part.Type == RewardType.Item ? player.Bag.Item(part.Id) : player.Bag.Currency(part.Id))))
                .Where(static part => part.Amount > 0).ToList();
            foreach (var (id, amount) in missing) _missing[id] = _missing.TryGetValue(id, out var nearest) && nearest.CompareTo((!isForTroop, amount)) <= 0 ? nearest : (!isForTroop, amount);
            steps.Add(new Step(gain * interest * (isForTroop ? 1 : ReserveInterest) / cost, isForTroop, missing.FirstOrDefault().Id, take));
        }
    }

    /// <param name="Gain">Power for its price.</param>
    /// <param name="Lacks">The id of what there is too little of, or 0.</param>
    private sealed record Step(double Gain, bool IsForTroop, int Lacks, Func<bool> Take);
}
